import { sampleSignIn } from './sampleSignIn';

export const signInWithFacebook = sampleSignIn('Facebook');
