import { ODD_SIGNS } from '../../theme/constants';
import { Strings } from '../../theme/strings';

/**
 * The rules of the account's forms. A rule tests all its fields at once and gives an error text
 * for each, empty when the field passes. What is tested is the text as typed; only whether it is
 * empty is judged without the blanks around it.
 */

const USERNAME_REG = /^[a-zA-Z0-9_-]{3,20}$/;
export const isUserName = (text: string) => USERNAME_REG.test(text);
export const PASSWORD_REG =
  /^(?=.*[0-9])(?=.*[a-z])(?=.*[A-Z])(?=.*[!@#$%^&*])[a-zA-Z0-9!@#$%^&*]{6,20}$/;
/** Has all four kinds of character, whatever its length. */
export const PASSWORD_REG_WITHOUTLENGTH =
  /^(?=.*[0-9])(?=.*[a-z])(?=.*[A-Z])(?=.*[!@#$%^&*])[a-zA-Z0-9!@#$%^&*]/;

/** Words of letters, digits and "_" with single dots or hyphens between them. */
const isChainOfWords = (text: string) => text.split(/[.-]/).every((word) => /^\w+$/.test(word));

/**
 * Takes the address apart instead of matching it as a whole: one pattern for all of it would try
 * every way to cut a long text into words, and hang the app.
 */
export function validateEmail(email: string) {
  const [local, domain = '', ...others] = email.split('@');
  const lastDot = domain.lastIndexOf('.');
  return (
    others.length === 0 &&
    lastDot > 0 &&
    /^\w{2,63}$/.test(domain.slice(lastDot + 1)) &&
    isChainOfWords(local) &&
    isChainOfWords(domain)
  );
}

// The tests of a field: each gives its error text.

type Text = string | null | undefined;

const isEmpty = (text: Text) => !text?.trim();
const present = (text: Text, error: string) => (isEmpty(text) ? error : '');
const filled = (text: Text, emptyError: string, isValid: boolean, error: string) =>
  present(text, emptyError) || (isValid ? '' : error);

const testEmail = (email: Text) =>
  filled(email, Strings.enterEmail, validateEmail(email ?? ''), Strings.incorrectEmail);
const testUserName = (name: Text) =>
  filled(name, Strings.enterUserName, USERNAME_REG.test(name ?? ''), Strings.validUserName);
const testNewPassword = (password: Text) =>
  filled(
    password,
    Strings.enterNewPassword,
    PASSWORD_REG.test(password ?? ''),
    Strings.validPassword,
  );

/** The error texts, and whether there is none. */
const judged = <Errors extends Record<string, string>>(errors: Errors) => ({
  ...errors,
  status: Object.values(errors).every((error) => error === ''),
});

type Form<Field extends string> = { [name in Field]?: Text };

export const loginValidation = ({ email, password }: Form<'email' | 'password'>) =>
  judged({
    emailError: testEmail(email),
    passwordError: present(password, Strings.enterPassword),
  });

export const emailValidation = ({ email }: Form<'email'>) =>
  judged({ emailError: testEmail(email) });

export const signUpValidation = ({ name, email, password }: Form<'name' | 'email' | 'password'>) =>
  judged({
    emailError: testEmail(email),
    nameError: present(name, Strings.enterName),
    passwordError: testNewPassword(password),
    confirmPasswordError: '',
  });

type PageForm = Form<'userName' | 'name' | 'email' | 'phoneNo' | 'password' | 'confirmPassword'>;

const pageErrors = (form: PageForm) => ({
  userNameError: testUserName(form.userName),
  emailError: testEmail(form.email),
  phoneNumberError: present(form.phoneNo, Strings.enterPhoneNumber),
  nameError: present(form.name, Strings.enterName),
  passwordError: testNewPassword(form.password),
  confirmPasswordError: filled(
    form.confirmPassword,
    Strings.renterPassword,
    form.confirmPassword === form.password,
    Strings.passwordMismatch,
  ),
});

/** For a page of a team or an athlete, who play some sport. */
export const registerValidation = (form: PageForm & Form<'sports'>) =>
  judged({ ...pageErrors(form), sportsError: present(form.sports, Strings.chooseSports) });

export const registerValidationWithoutSports = (form: PageForm) => judged(pageErrors(form));

export const trophyRoomValidation = ({ title, description }: Form<'title' | 'description'>) =>
  judged({
    titleError: present(title, Strings.titleError),
    descriptionError: present(description, Strings.descriptionError),
  });

export const zoneValidation = ({ name, privacy }: Form<'name' | 'privacy'>) =>
  judged({
    nameError: present(name, Strings.createFanZone.nameValidationError),
    privacyError: present(privacy, Strings.createFanZone.privacyValidationError),
  });

export const jerseyValidation = (form: Form<'userName' | 'jerseyName' | 'jerseyNumber'>) =>
  judged({
    userNameError: testUserName(form.userName),
    jerseyNameError: present(form.jerseyName, Strings.enterJerseyName),
    jerseyNumberError: filled(
      form.jerseyNumber,
      Strings.enterJerseyNumber,
      /^\d+$/.test(form.jerseyNumber ?? ''),
      Strings.validJNo,
    ),
  });

export const profileValidation = ({ userName, name, email }: Form<'userName' | 'name' | 'email'>) =>
  judged({
    userNameError: filled(
      userName,
      Strings.enterUsername,
      USERNAME_REG.test(userName ?? ''),
      Strings.validUserName,
    ),
    nameError: filled(
      name,
      Strings.entertheName,
      (name ?? '').search(ODD_SIGNS) < 0,
      Strings.inValidNameError,
    ),
    emailError: testEmail(email),
  });

export const changePasswordValidation = ({ password }: Form<'password'>) =>
  judged({ passwordError: PASSWORD_REG.test(password ?? '') ? '' : Strings.invalidPassword });
