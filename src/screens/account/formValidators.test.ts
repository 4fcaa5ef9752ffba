/*
 * Pins down the form rules through tables of inputs and expected results: addresses, the two
 * password patterns, and the error texts of whole forms. One further test guards the time that the
 * address check takes on very long input. The error texts are written out here, not read from the
 * shared strings, so a changed wording fails a test too.
 */
import {
  PASSWORD_REG,
  PASSWORD_REG_WITHOUTLENGTH,
  changePasswordValidation,
  jerseyValidation,
  loginValidation,
  registerValidation,
  registerValidationWithoutSports,
  signUpValidation,
  trophyRoomValidation,
  validateEmail,
} from './formValidators';

// These touch the limits of the rule: a single letter before the "@", a last part of 2 and one of
// 63 characters, a digit in the last part, and "_" inside a word.
test.each([
  'm@varno.co',
  'maya.b-rooks@varno.test',
  'maya@under_score-hyphen.test',
  'MAYA@varno.t3',
  'maya@mail.varno.us',
  `maya@varno.${'t'.repeat(63)}`,
])('%s is an address', (email) => expect(validateEmail(email)).toBe(true));

// Titles use %j, which quotes and escapes, so the empty text and the line break at the end stay
// visible. The last address is one character over the limit of 63.
test.each([
  '',
  'maya',
  '@varno.test',
  'maya@varno',
  'maya@varno.t',
  'maya@.test',
  'maya@varno..test',
  '-maya@varno.test',
  'maya-@varno.test',
  'maya@varno.te-st',
  'maya+news@varno.test',
  'maya@varno@varno.test',
  ' maya@varno.test',
  'maya@varno.test\n',
  'mayá@varno.test',
  `maya@varno.${'t'.repeat(64)}`,
])('%j is none', (email) => expect(validateEmail(email)).toBe(false));

test('a long text is judged at once, whatever it holds', () => {
  const long = 100_000;
  // The lengths of the parts divide 100,000 evenly, so repeat() gets a whole number. The five
  // shapes put the long text alone, after the "@" and before it, some with an ending that spoils
  // the match at the very last character.
  const texts = ['a', 'a.', 'a-a.', '@', 'a@a.', '.'].flatMap((part) => {
    const text = part.repeat(long / part.length);
    return [text, `${text}a`, `a@${text}`, `a@${text}a!`, `${text}a@varno.test`];
  });
  // Measures the processor time of this process, in microseconds, so the limit is five seconds and
  // waiting for other programs doesn't count.
  const start = process.cpuUsage();
  // The three are the long local parts made of "a", "a." and "a-a.", each closed by a letter and
  // followed by a valid domain.
  expect(texts.filter(validateEmail)).toHaveLength(3);
  // All thirty together. A pattern that tries every way to cut would outlive the stadium.
  expect(process.cpuUsage(start).user).toBeLessThan(5_000_000);
});

// The second pattern holds only the first character to the permitted set, so "Varno 12!" passes it
// and "~Varno1!" doesn't. The long password has 7 + 14 = 21 characters, one too many for the
// first.
test.each([
  // password, all rules, all but the length
  ['Varno1!', true, true],
  ['Va1!', false, true],
  ['varno123!', false, false],
  ['Varno1234', false, false],
  ['Varno 12!', false, true],
  [`Varno1!${'x'.repeat(14)}`, false, true],
  ['~Varno1!', false, false],
])('the password %j', (password, isStrong, hasAllKinds) => {
  expect(PASSWORD_REG.test(password)).toBe(isStrong);
  expect(PASSWORD_REG_WITHOUTLENGTH.test(password)).toBe(hasAllKinds);
});

/**
 * A form that passes as it stands, so a case can spoil one field and expect no other error. The
 * phone number needs only to be present.
 */
const page = {
  userName: 'gulls',
  name: 'Gulls',
  email: 'gulls@varno.test',
  phoneNo: '555',
  password: 'Varno1!',
  confirmPassword: 'Varno1!',
};

// The validators run while the table is built; the test body merely compares. Blanks around a text
// matter in a comparison, so the repeated password with a blank at its end is a mismatch, while
// the log-in takes " x" because it asks only for some password.
test.each([
  // what is judged, its result, the error texts that aren't empty
  [
    'an empty log-in',
    loginValidation({}),
    { emailError: 'Please enter your email id', passwordError: 'Please enter your password' },
  ],
  ['a log-in in capitals', loginValidation({ email: 'MAYA@VARNO.TEST', password: ' x' }), {}],
  [
    'a sign-up with blanks',
    signUpValidation({ name: ' ', email: ' \n', password: '' }),
    {
      emailError: 'Please enter your email id',
      nameError: 'Please enter your name',
      passwordError: 'Please enter a new password',
    },
  ],
  [
    'a sign-up with a weak password',
    signUpValidation({ name: 'Maya', email: 'm@varno.test', password: 'abc' }),
    { passwordError: 'Please enter a strong password' },
  ],
  ['a whole page', registerValidationWithoutSports(page), {}],
  [
    'a page without its sport, the password repeated with a blank',
    registerValidation({ ...page, confirmPassword: 'Varno1! ' }),
    { confirmPasswordError: 'Password mismatch', sportsError: 'Please select favorite sports' },
  ],
  [
    'a jersey with a letter for a number',
    jerseyValidation({ userName: 'a b', jerseyName: 'B', jerseyNumber: '12a' }),
    { userNameError: 'username is invalid ', jerseyNumberError: 'Jersey number must be numeric' },
  ],
  [
    'a jersey with leading zeros',
    jerseyValidation({ userName: 'a-b_1', jerseyName: 'B', jerseyNumber: '007' }),
    {},
  ],
  [
    'an empty new password',
    changePasswordValidation({ password: '' }),
    { passwordError: 'Please enter a valid password' },
  ],
  [
    'an album with a blank title',
    trophyRoomValidation({ title: '  ', description: 'x' }),
    { titleError: 'Please enter a valid title.' },
  ],
])('%s', (_title, { status, ...errors }, expected) => {
  // Empty texts mean that a field passed. Dropping them lets a case list just its errors, and an
  // unexpected one still fails the comparison.
  expect(Object.fromEntries(Object.entries(errors).filter(([, error]) => error))).toEqual(expected);
  // The status must agree with the errors: true exactly when the case expects none.
  expect(status).toBe(Object.keys(expected).length === 0);
});
