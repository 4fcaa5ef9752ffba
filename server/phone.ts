/*
 * Serves the page at /phone and the session request that goes with it. Usernames listed here are
 * looked up among the people of the world and become buttons while the page is built. In the
 * browser, a click then changes nothing but the iframe's address, to which it adds the chosen name
 * as ?as=.
 */
import { apiEndpoints } from '../src/config/endpoints';
import { signIn } from './areas/account';
import { escaped, publicRoutes, refuse, server } from './http';
import { people, type Person } from './world';

/**
 * The page that `npm start` opens: the app in a phone's frame, beside it the people one can be. A
 * click names one of them in the app's address, and the app asks here for a session of theirs.
 */

const named = (username: string) => people.find((person) => person.username === username);

// refuse ends the request, so signIn is reached with a person who exists.
publicRoutes.post(apiEndpoints.sampleSession, ({ username }) =>
  signIn(named(username) ?? refuse('Nobody here has this name.', 404)),
);

const faces = ['maya', 'theo', 'kofi', 'amina', 'iris', 'walt'];
/**
 * The keys are usernames and the values the words on their buttons. The buttons stand in the order
 * written here; a name that nobody has yields no button and no error.
 */
const specialCases = {
  newcomer: 'first log-in',
  asleep: 'deactivated',
  quinn: 'keeps all private',
  official: 'official account',
  holloway: 'verified athlete',
  sideline: 'the press',
  maximiliane: 'long name',
};

/**
 * What comes from a person is escaped, as it goes straight into HTML; look is one of two words
 * given below. Without a picture the first letter of the name is shown.
 */
const button = (person: Person, look: string, words: string) =>
  `<button class="${look}" data-name="${escaped(person.username)}">
    ${person.picture ? `<img src="${escaped(person.picture)}" alt="">` : `<i>${escaped(person.name[0])}</i>`}
    <b>${escaped(person.display_name || person.name)}</b><span>${escaped(words)}</span>
  </button>`;

/**
 * Unknown names must drop out before button reads their fields.
 */
const buttons = (look: string, names: string[], wordsFor: (person: Person) => string) =>
  names
    .map(named)
    .filter((person) => person !== undefined)
    .map((person) => button(person, look, wordsFor(person)))
    .join('\n');

const app = process.env.APP_URL ?? '/';

// The script sizes the phone once and scales it afterwards. In a window 700 high, 640 would fit,
// but the height is kept at 680 and the scale becomes 660 / 700, about 0.94. In one 900 high it is
// 812, unscaled.
server.get('/phone', (_request, reply) => {
  // The click on the second window returns !open(…): if the window opens, that is false and the
  // link is not followed. If the browser blocks it, open gives null, and the link opens as an
  // ordinary tab.
  reply.type('text/html').send(`<!doctype html>
<html lang="en">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width">
<title>Varno on a phone</title>
<link rel="stylesheet" href="/site/assets/phone.css">
<script>if (innerWidth < 500) location.replace(${JSON.stringify(app)})</script>
<div id="phone"><iframe title="Varno" allow="autoplay; camera; clipboard-write; fullscreen; microphone; screen-wake-lock"></iframe></div>
<main>
  <h1>Who are you today?</h1>
  <p>One click, and the phone is theirs.</p>
  <div id="faces">${buttons('face', faces, ({ bio }) => bio ?? '')}</div>
  <h2>Special cases</h2>
  <div id="cases">${buttons('case', Object.keys(specialCases), ({ username }) => specialCases[username as keyof typeof specialCases])}</div>
  <p class="small">To try a call: be Maya here, and <a id="second" target="_blank">Kofi in a second window</a>.
    In both, open the chat, then “Snack committee”, and press “Join”.</p>
  <p class="small">To log in by hand: <code>${escaped(people[0].email)}</code>, and likewise for everybody.
    The password is <code>${escaped(people[0].password)}</code>. The world starts anew with the server.</p>
</main>
<script>
  const app = ${JSON.stringify(app)};
  const phone = document.getElementById('phone');
  const frame = phone.firstChild;

  // The app measures its window once. So the phone is as high as fits when the page opens, within
  // what phones are; after that it only looks smaller.
  const height = Math.max(680, Math.min(812, innerHeight - 60));
  phone.style.setProperty('--height', height);
  const fit = () => phone.style.setProperty('--scale', Math.min(1, (innerHeight - 40) / (height + 20)));
  fit();
  addEventListener('resize', fit);

  frame.src = app;

  // The browser keeps a separate session for each of this machine's two names.
  const second = document.getElementById('second');
  second.href = app + '?as=kofi';
  second.hostname = second.hostname === 'localhost' ? '127.0.0.1' : 'localhost';
  second.onclick = () => !open(second.href, 'second', 'width=390,height=812');

  for (const button of document.querySelectorAll('button')) {
    button.onclick = () => {
      document.querySelector('[aria-current]')?.removeAttribute('aria-current');
      button.setAttribute('aria-current', 'true');
      frame.src = app + '?as=' + button.dataset.name;
    };
  }
</script>
</html>`);
});
