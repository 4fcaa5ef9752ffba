import { sampleSignIn } from './sampleSignIn';

export const signInWithApple = sampleSignIn('Apple');
