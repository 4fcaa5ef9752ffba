const PHONE =
  /\s*(?:\+?(\d{1,3}))?([-. (]*(\d{3})[-. )]*)?((\d{3})[-. ]*(\d{2,4})(?:[-.x ]*(\d+))?)\s*/g;
const EMAIL = /[A-Z0-9a-z._%+-]+@[A-Za-z0-9.-]+\.[A-Za-z]{2,6}/gi;
const ADDRESS =
  /(^|[\s.:;?\-\]<(])((https?:\/\/|www\.|pic\.)[-\w;/?:@&=+$|_.!~*|'()[\]%#,☺]+[\w/#](\(\))?)(?=$|[\s',|().:;?\-[\]>)])/gi;

const linkTo = (scheme = '') =>
  `<a target='blank' rel='noopener noreferrer' href='${scheme}$&'>$&</a>`;

/** Marks up phone numbers and addresses. The text stays as it is: a web view must never be given it. */
export const linkify = (text: string) =>
  text.replace(PHONE, linkTo('tel:')).replace(EMAIL, linkTo('mailto:')).replace(ADDRESS, linkTo());
