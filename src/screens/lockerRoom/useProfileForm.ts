import { fetchUserProfileInfo } from '../../api/people';
import { useTimeouts } from '../../components/useTimeouts';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { authActions } from '../../store/auth';
import { CANCELLED, useRequest } from '../../store/hooks';
import { lockerRoomActions } from '../../store/lockerRoom';
import { useChangeOwnProfile } from '../../store/ownProfile';
import { result } from '../../store/request';
import type { UserProfile } from '../../types/records';
import { profileValidation } from '../account/formValidators';
import { NAME_TAKEN, useUserNameCheck } from '../account/UserNameField';
import { useForm } from '../account/useForm';
import { forServer, returnDateString, turned } from './birthday';

/** Those with rules. */
const ruled = ['userName', 'name', 'email'] as const;
type Ruled = (typeof ruled)[number];

/** What is picked comes first: "next" leads only to what is typed. */
const textsOf = (profile: UserProfile) => ({
  country: profile.country ?? '',
  birthday: turned(returnDateString(profile.dob)),
  gender: profile.gender ?? '',
  userName: profile.display_name ?? '',
  name: profile.name ?? '',
  email: profile.email ?? '',
  jerseyName: profile.jersey_name ?? '',
  jerseyNumber: profile.jersey_number ?? '',
});

/** The first letters of a user name are none yet. In milliseconds. */
const TYPING_PAUSE = 300;

type Options = {
  profile: UserProfile;
  /** A new address has to be confirmed by mail. */
  tellOfLink: (goOn: () => void) => void;
};

export const LINK_SENT =
  'A verification link is sent to the email. Please check your email to verify.';

/** The texts of the own profile, what is wrong with them, and the way to save them. */
export function useProfileForm({ profile, tellOfLink }: Options) {
  const ask = useRequest();
  const change = useChangeOwnProfile();
  const { answerFor, check } = useUserNameCheck();
  const { after, cancel } = useTimeouts();
  const own = textsOf(profile);

  /** What the profile holds already is no mistake, whatever the rules say today. */
  const errorOf = (field: Ruled, text: string) =>
    text === own[field] ? '' : profileValidation({ [field]: text })[`${field}Error`];
  const firstWrong = (texts: typeof own) =>
    answerFor(texts.userName) === 'taken'
      ? 'userName'
      : ruled.find((field) => errorOf(field, texts[field]));

  const isEmailTaken = (email: string) =>
    ask(authActions.checkEmailExist, { email }).then(
      ({ result: isFree }) => isFree === false,
      (failure) => {
        // The session has ended, and with it the action.
        if (failure === CANCELLED) throw failure;
        return false;
      },
    );

  const form = useForm(
    own,
    (texts) => ({
      userNameError: errorOf('userName', texts.userName),
      nameError: errorOf('name', texts.name),
      emailError: errorOf('email', texts.email),
      status: !firstWrong(texts),
    }),
    async (texts, { before, markSaved, giveUp, refuse }) => {
      const hasNewName = texts.userName !== before.userName;
      const isFree = !hasNewName || answerFor(texts.userName) === 'free';
      // The last letters may have been typed a moment ago.
      const answer = isFree ? 'free' : await check(texts.userName);
      if (!answer) throw CANCELLED;
      if (answer === 'taken') return refuse('userName', NAME_TAKEN);
      // To a mailbox capitals are as good as small letters.
      const hasNewEmail = texts.email.toLowerCase() !== before.email.toLowerCase();
      if (hasNewEmail && (await isEmailTaken(texts.email))) {
        return refuse('email', 'Email already exists');
      }

      const changes = {
        name: texts.name,
        bio: profile.bio,
        dob: forServer(turned(texts.birthday)),
        gender: texts.gender || profile.gender,
        country: texts.country || profile.country,
        display_name: texts.userName,
        email: texts.email,
        jersey_name: texts.jerseyName,
        jersey_number: texts.jerseyNumber,
      };
      try {
        await ask(lockerRoomActions.editUser, changes);
      } catch (failure) {
        if (failure === CANCELLED) throw failure;
        // Somebody else may have been quicker.
        if (hasNewName) check(texts.userName);
        return giveUp(failure, () =>
          showSnackbar('Error updating your profile', { duration: SNACKBAR.long }),
        );
      }
      change(changes);
      markSaved(texts);

      const tell = () =>
        showSnackbar('Successfully updated your profile', { duration: SNACKBAR.long });
      if (!hasNewEmail) return tell();
      return {
        here: () => tellOfLink(tell),
        elsewhere: () => showSnackbar(LINK_SENT, { duration: SNACKBAR.long }),
      };
    },
    {
      place: 'profile',
      what: 'Your profile wasn’t saved.',
      readLatest: async () =>
        textsOf(result(await fetchUserProfileInfo(profile.username)).user as UserProfile),
    },
  );

  const fields = Object.keys(own) as (keyof typeof own)[];
  const safe = form.sent ?? own;

  return {
    form,
    hasUnsaved: fields.some((field) => form.texts[field] !== safe[field]),
    answer: answerFor(form.texts.userName),
    /** To be called with each letter. */
    test(field: Ruled, text: string) {
      const error = errorOf(field, text);
      if (field !== 'userName') return form.blame({ [`${field}Error`]: error });
      cancel();
      after(TYPING_PAUSE, () => {
        form.blame({ userNameError: error });
        if (!error && text !== own.userName) check(text);
      });
    },
    /** The button stands below the fields: what is wrong may be out of sight. */
    update() {
      if (form.submit() !== false) return;
      form.enter(firstWrong(form.texts)!);
      return false;
    },
  };
}
