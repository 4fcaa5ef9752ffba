import { WebFrame } from '../../components/WebFrame';
import { apiEndpoints } from '../../config/endpoints';
import { Strings } from '../../theme/strings';

export const SignUpPrivacy = () => (
  <WebFrame url={apiEndpoints.privacyPolicyWebUrl} title={Strings.privacyPolicy} />
);
export const SignUpTerms = () => (
  <WebFrame url={apiEndpoints.termsAndConditionWebUrl} title={Strings.termsOfService} />
);
