import type { SocialSignIn } from '../types/requests';

/**
 * In a browser this stands for a provider's own page: it asks which sample person signs in, or in
 * which way it goes wrong.
 */
export const sampleSignIn =
  (provider: string): SocialSignIn =>
  () =>
    new Promise((resolve, reject) => {
      const person = (email?: string) => () =>
        resolve({ email, name: 'Sam', socialToken: `sample-${provider}` });
      const newcomer = `new.${provider.toLowerCase()}@varno.test`;
      const answers = {
        'maya@varno.test': person('maya@varno.test'),
        [newcomer]: person(newcomer),
        'An account without an address': person(),
        Cancel: () => resolve('cancelled'),
        'Let it fail': () => reject(new Error(`${provider} failed, as it was told to.`)),
      };

      const dialog = document.createElement('dialog');
      dialog.setAttribute('aria-label', `Sign in with ${provider}`);
      dialog.style.cssText =
        'width: 280px; padding: 20px; border: 0; border-radius: 16px; font: 15px sans-serif';
      dialog.append(`Sample accounts of ${provider}`);
      for (const [text, answer] of Object.entries(answers)) {
        const button = document.createElement('button');
        button.textContent = text;
        button.style.cssText =
          'display: block; width: 100%; margin-top: 10px; padding: 10px; font: inherit';
        button.onclick = () => {
          dialog.remove();
          answer();
        };
        dialog.append(button);
      }
      dialog.oncancel = () => {
        dialog.remove();
        resolve('cancelled');
      };
      document.body.append(dialog);
      dialog.showModal();
    });
