/*
 * Two pages show the privacy policy and the terms, each as a web page with its own title.
 */
import { WebPage } from '../../components/WebPage';
import { apiEndpoints } from '../../config/endpoints';
import { Strings } from '../../theme/strings';

export const SignUpPrivacy = () => (
  <WebPage url={apiEndpoints.privacyPolicyWebUrl} title={Strings.privacyPolicy} />
);
export const SignUpTerms = () => (
  <WebPage url={apiEndpoints.termsAndConditionWebUrl} title={Strings.termsOfService} />
);
