import groups from './emojis.json';

export type Emoji = {
  sign: string;
  /** The names by which the service knows it. The first one goes out. */
  codes: string[];
  hasTones: boolean;
};

/** In the order in which phones offer them. A plus stands before those that come in skin tones. */
export const allEmojis = once(() =>
  Object.entries(groups).map(([title, lines]) => ({
    title,
    emojis: lines.map((line): Emoji => {
      const [sign, ...codes] = line.split(' ');
      const hasTones = sign.startsWith('+');
      return { sign: hasTones ? sign.slice(1) : sign, codes, hasTones };
    }),
  })),
);

const byCode = once(
  () =>
    new Map(
      allEmojis().flatMap(({ emojis }) =>
        emojis.flatMap((emoji) => emoji.codes.map((code) => [code, emoji] as const)),
      ),
    ),
);

export const emojiWith = (code: string) => byCode().get(code);

/** As the service counts them, from the lightest to the darkest. Without one, an emoji is yellow. */
export const tones = [2, 3, 4, 5, 6];
const LIGHTEST = 0x1f3fb;

export function signOf({ sign, hasTones }: Emoji, tone?: number) {
  if (!tone || !hasTones) return sign;
  const [person] = sign;
  // The tone stands in place of the mark that asks for a picture.
  const rest = sign.slice(person.length).replace(/^\uFE0F/, '');
  return person + String.fromCodePoint(LIGHTEST + tone - tones[0]) + rest;
}

/** What the service is told: ":+1:", or ":+1::skin-tone-2:". */
export const colonsOf = ({ codes: [code], hasTones }: Emoji, tone?: number) =>
  tone && hasTones ? `:${code}::skin-tone-${tone}:` : `:${code}:`;

/** The emoji for what the service says. One that only others know is named. */
export function fromColons(colons: string) {
  const [code, tone] = colons.slice(1, -1).split('::skin-tone-');
  const emoji = emojiWith(code);
  return emoji ? signOf(emoji, Number(tone)) : code;
}

/** Worked out when it is first asked for: a conversation without reactions never does. */
function once<Result>(make: () => Result) {
  let made: Result | undefined;
  return () => (made ??= make());
}
