import { useState } from 'react';

import { WebPage } from '../../components/WebPage';
import { apiEndpoints } from '../../config/endpoints';
import { useStore } from '../../store/hooks';
import { WidgetPage } from './WidgetPage';

/** All scores. The web page stays as it was opened: a new token would load it anew. */
export function PressBoxWidget() {
  const [token] = useState(useStore(({ auth }) => auth.userToken));
  return (
    <WidgetPage>
      <WebPage
        url={apiEndpoints.pressBoxWidget + (token || 'varno')}
        title="Press box"
        androidLayerType="software"
      />
    </WidgetPage>
  );
}
