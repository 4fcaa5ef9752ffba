/*
 * In a browser, a sample sign-in stands under the same names.
 */
import { sampleSignIn } from './sampleSignIn';

export const isAppleSetUp = true;
export const signInWithApple = sampleSignIn('Apple');
