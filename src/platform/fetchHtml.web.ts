import { apiEndpoints } from '../config/endpoints';

/** Other sites let no page of ours read them: the local server does it. */
export async function fetchHtml(address: string): Promise<string> {
  const reply = await fetch(apiEndpoints.otherSite + encodeURIComponent(address));
  if (!reply.ok) throw new Error('The page doesn’t answer.');
  return reply.text();
}
