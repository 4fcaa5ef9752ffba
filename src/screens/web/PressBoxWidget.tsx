import { WebPage } from '../../components/WebPage';
import { apiEndpoints } from '../../config/endpoints';
import { WidgetPage } from './WidgetPage';

/** All scores. */
export const PressBoxWidget = () => (
  <WidgetPage>
    <WebPage
      url={(token) => apiEndpoints.pressBoxWidget + (token || 'varno')}
      title="Press box"
      androidLayerType="software"
    />
  </WidgetPage>
);
