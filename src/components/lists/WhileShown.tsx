/** Phones lay out a page that another one covers. Browsers don't: see the other half. */
export { Fragment as WhileShown } from 'react';
