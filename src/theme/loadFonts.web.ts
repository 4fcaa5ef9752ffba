import { firstScreenReady } from '../services/firstScreen';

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

/**
 * Holds the place of Inter until it has come: a system font, brought to the width and the line height
 * of Inter, so that no text moves then.
 */
function addStandIn(name: string, weight: number) {
  const isBold = weight > 500;
  const scale = isBold ? 1.03 : 1.07;
  const sources = ['Arial', 'Roboto'].map((font) => `local("${font}${isBold ? ' Bold' : ''}")`);
  addFace(name, sources.join(), {
    weight: `${weight}`,
    sizeAdjust: `${100 * scale}%`,
    ascentOverride: `${96.9 / scale}%`,
    descentOverride: `${24.1 / scale}%`,
    lineGapOverride: '0%',
  });
}

// The compiler's list lacks one that browsers know.
type Descriptors = FontFaceDescriptors & { sizeAdjust?: string };

function addFace(name: string, source: string, descriptors?: Descriptors) {
  const face = new FontFace(name, source, { display: 'swap', ...descriptors });
  (document.fonts as unknown as Set<FontFace>).add(face);
  return face;
}

/** Here the bundler gives a file's address. */
const fileOf = (address: string) => `url(${address})`;

/** Of one name, the browser asks the face that was added last first. */
function addInter(name: string, weight: number, { latin, otherLetters }: Cut) {
  addStandIn(name, weight);
  // Sent for when a text holds such a letter.
  addFace(name, fileOf(otherLetters), {
    weight: `${weight}`,
    unicodeRange: 'U+180-52F, U+1D00-1FFF',
  });
  return addFace(name, fileOf(latin), { weight: `${weight}` }).load();
}

const loadFirstFonts = () =>
  Promise.all([
    addInter('Inter-Regular', 400, upright),
    addInter('Inter-Medium', 500, upright),
    addInter('Inter-SemiBold', 600, upright),
    addInter('Inter-Bold', 700, upright),
    addInter('Inter-MediumItalic', 500, italic),
  ]);

const loadOtherFonts = () =>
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

/** No text waits for them: a browser draws it anew when its font has come. */
export async function loadFonts() {
  loadFirstFonts().catch(() => {});
  firstScreenReady.then(loadOtherFonts).catch(() => {});
}
