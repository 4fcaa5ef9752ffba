import { useEffect, useState } from 'react';

import { firstScreenReady } from '../services/firstScreen';

/** For parts that would delay the first post: a web page inside the page, a decoration. */
export function useFirstScreenReady() {
  const [stands, setStands] = useState(false);
  useEffect(() => void firstScreenReady.then(() => setStands(true)), []);
  return stands;
}
