/** Whether a message from a page of the maker's site is, as a whole, a web address. */
export const isLink = (text: string) => /^(https?:\/\/)?[\w-]+\.[\w-][\w/\-.?=%&]*$/i.test(text);
