import { Asset } from 'expo-asset';

/** Browsers tell by themselves when a font has come: nobody needs to watch for it. */
export const loadFaces = (faces: Record<string, number>): Promise<unknown> =>
  Promise.all(
    Object.entries(faces).map(([name, file]) => {
      const face = new FontFace(name, `url(${Asset.fromModule(file).uri})`, { display: 'swap' });
      (document.fonts as unknown as Set<FontFace>).add(face);
      return face.load();
    }),
  );
