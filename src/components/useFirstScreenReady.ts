import { useEffect, useState } from 'react';

import { firstScreenReady } from '../services/firstScreen';

/** For what would hold up the first post: a page inside the page, a picture that only adorns. */
export function useFirstScreenReady() {
  const [stands, setStands] = useState(false);
  useEffect(() => void firstScreenReady.then(() => setStands(true)), []);
  return stands;
}
