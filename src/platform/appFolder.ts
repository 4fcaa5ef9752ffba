import { Paths } from 'expo-file-system';

const FOLDER = /file:[^"]*?\/Containers\/Data\/Application\/[\w-]+/g;

/** Corrects addresses of the app's own files in a stored text: an iPhone moves them with every update. */
export function inPresentFolder(text: string) {
  const [folder] = Paths.cache.uri.match(FOLDER) ?? [];
  return folder ? text.replace(FOLDER, folder) : text;
}
