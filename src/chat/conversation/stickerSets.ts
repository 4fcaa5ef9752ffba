export type StickerItem = {
  stickerName: string;
  stickerUrl: string;
  /** Its place in the set. */
  stickerOrder: number;
  stickerSetName: string;
  /** The set's place among the default or the custom ones. */
  stickerSetOrder: number;
};

export type StickerReply = { defaultStickers?: StickerItem[]; customStickers?: StickerItem[] };

/** The sets in which stickers are offered: the service's own come before those made for the app. */
export function stickerSets({ defaultStickers = [], customStickers = [] }: StickerReply) {
  const sets = new Map<string, StickerItem[]>();
  for (const sticker of [...inOrder(defaultStickers), ...inOrder(customStickers)]) {
    const set = sets.get(sticker.stickerSetName) ?? [];
    sets.set(sticker.stickerSetName, [...set, sticker]);
  }
  return [...sets.values()].map((set) => set.sort((a, b) => a.stickerOrder - b.stickerOrder));
}

const inOrder = (stickers: StickerItem[]) =>
  [...stickers].sort((a, b) => a.stickerSetOrder - b.stickerSetOrder);
