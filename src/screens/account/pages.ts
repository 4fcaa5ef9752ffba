import { Login } from './Login';
import { SignUp } from './SignUp';
import { ForgotPassword } from './ForgotPassword';
import { CreatePage } from './CreatePage';
import { CreatePageForm } from './CreatePageForm';
import { SignUpPrivacy, SignUpTerms } from './LegalPages';
import { GetStarted } from './GetStarted';
import { PersonaliseAvatar } from './PersonaliseAvatar';
import { UserFavoriteSports } from './UserFavoriteSports';
import { UserFavoriteTeams } from './UserFavoriteTeams';

export const accountPages = {
  Login,
  SignUp,
  ForgotPassword,
  CreatePage,
  CreatePageForm,
  PrivacyWebView: SignUpPrivacy,
  TermsWebView: SignUpTerms,
  GetStarted,
  PersonaliseAvatar,
  UserFavoriteSports,
  UserFavoriteTeams,
};
