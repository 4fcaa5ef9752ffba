import { sampleSignIn } from './sampleSignIn';

export const signInWithGoogle = sampleSignIn('Google');
