/**
 * The fonts of `loadFonts.ts` as browsers take them: one file for all weights, which
 * `scripts/cutFonts.py` makes, and another for letters that few texts need.
 */
type Cut = { latin: string; otherLetters: string };

const upright: Cut = {
  latin: require('../assets/fonts/Inter-Latin.woff2'),
  otherLetters: require('../assets/fonts/Inter-OtherLetters.woff2'),
};
const italic: Cut = {
  latin: require('../assets/fonts/InterItalic-Latin.woff2'),
  otherLetters: require('../assets/fonts/InterItalic-OtherLetters.woff2'),
};

/** Brings a system font to the measures of Inter: a text keeps its place when its own font comes. */
const measures = {
  sizeAdjust: '107%',
  ascentOverride: '90.5%',
  descentOverride: '22.5%',
  lineGapOverride: '0%',
};
const systemFonts = ['Arial', 'Roboto'];

function addFace(name: string, source: string, descriptors?: FontFaceDescriptors) {
  const face = new FontFace(name, source, { display: 'swap', ...descriptors });
  (document.fonts as unknown as Set<FontFace>).add(face);
  return face;
}

/** Here the bundler gives a file's address. */
const fileOf = (address: string) => `url(${address})`;

/** Of one name, the browser asks the face that was added last first. */
function addInter(name: string, weight: number, { latin, otherLetters }: Cut) {
  const looks = weight > 500 ? ' Bold' : '';
  const locals = systemFonts.map((font) => `local("${font}${looks}")`).join();
  addFace(name, locals, { weight: `${weight}`, ...measures } as FontFaceDescriptors);
  // Sent for when a text holds such a letter.
  addFace(name, fileOf(otherLetters), {
    weight: `${weight}`,
    unicodeRange: 'U+180-52F, U+1D00-1FFF',
  });
  return addFace(name, fileOf(latin), { weight: `${weight}` }).load();
}

export const loadFonts = (): Promise<unknown> =>
  Promise.all([
    addInter('Inter-Regular', 400, upright),
    addInter('Inter-Medium', 500, upright),
    addInter('Inter-SemiBold', 600, upright),
    addInter('Inter-Bold', 700, upright),
    addInter('Inter-MediumItalic', 500, italic),
  ]);

export const loadOtherFonts = (): Promise<unknown> =>
  Promise.all([
    addInter('Inter-Italic', 400, italic),
    addInter('Inter-SemiBoldItalic', 600, italic),
    addInter('Inter-ExtraBoldItalic', 800, italic),
    addFace(
      'GRADUATE',
      fileOf(require('@expo-google-fonts/graduate/Graduate_400Regular.ttf')),
    ).load(),
    addFace(
      'segoeui',
      fileOf(require('@expo-google-fonts/open-sans/400Regular/OpenSans_400Regular.ttf')),
    ).load(),
  ]);
