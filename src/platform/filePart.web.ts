/** A browser's forms take the file itself. */
export async function filePart(uri: string, name: string, type: string) {
  const bytes = await (await fetch(uri)).blob();
  return new File([bytes], name, { type });
}
