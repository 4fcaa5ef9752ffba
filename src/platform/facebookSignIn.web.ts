import { sampleSignIn } from './sampleSignIn';

export const isFacebookSetUp = true;
export const signInWithFacebook = sampleSignIn('Facebook');
