import type { ChatExtensions, ChatMessage } from '../types/chat';

/** What one of the service's extensions has to say about a message. */
export const checkMessageForExtensionsData = <Name extends keyof ChatExtensions>(
  { metadata }: ChatMessage,
  name: Name,
) => metadata?.['@injected']?.extensions?.[name];
