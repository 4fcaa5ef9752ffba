/** Phones open their messages for such a link, and so do some computers. */
export async function writeSms(number: string, text: string): Promise<unknown> {
  const link = document.createElement('a');
  link.href = `sms:${encodeURIComponent(number)}?body=${encodeURIComponent(text)}`;
  link.click();
  return undefined;
}
