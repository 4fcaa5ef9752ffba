import { useState } from 'react';

import { WebPage } from '../../components/WebPage';
import { apiEndpoints } from '../../config/endpoints';
import { useStore } from '../../store/hooks';
import { WidgetPage } from './WidgetPage';

/** All scores. The page stays as it was opened, until the session ends. */
export function PressBoxWidget() {
  const token = useStore(({ auth }) => auth.userToken);
  const [openedWith, setOpenedWith] = useState(token);
  if (openedWith && !token) setOpenedWith('');

  return (
    <WidgetPage>
      <WebPage
        url={apiEndpoints.pressBoxWidget + (openedWith || 'varno')}
        title="Press box"
        androidLayerType="software"
      />
    </WidgetPage>
  );
}
