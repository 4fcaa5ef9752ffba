import { sampleSignIn } from './sampleSignIn';

export const isGoogleSetUp = true;
export const signInWithGoogle = sampleSignIn('Google');
