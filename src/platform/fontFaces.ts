import { loadAsync } from 'expo-font';

/** Loads fonts under the names by which styles ask for them. Texts don't wait for them. */
export const loadFaces = (faces: Record<string, number>): Promise<unknown> => loadAsync(faces);
