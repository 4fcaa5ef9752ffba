import { useLayoutEffect, useState } from 'react';

import { useErrand } from '../../components/useErrand';
import { openPage } from '../../services/navigation';
import { showSnackbar } from '../../services/snackbar';
import { useAsk } from '../../store/hooks';
import { postCardActions } from '../../store/postCard';
import { Strings } from '../../theme/strings';
import type { ScreenProps } from '../../types/screens';
import { ShareCardLayout } from '../post/ShareCardLayout';
import { WritePage } from './WritePage';

/** Puts somebody's post on the home plate again, with a few words or without. */
export function SharePost({ route, navigation }: ScreenProps<'AddPost'>) {
  const { sharePostId = '', postcard, refreshPage } = route.params;
  const ask = useAsk();
  const { run, isRunning } = useErrand();
  const [text, setText] = useState('');

  useLayoutEffect(() => navigation.setOptions({ title: 'Share Post' }), [navigation]);

  const share = () =>
    run(async () => {
      const { message } = await ask(postCardActions.shareUserPostcard, {
        postcard: sharePostId,
        text,
        privacy: 'Public',
        tags: [],
        shareId: ['homeplate'],
      });
      showSnackbar(message);
      refreshPage?.();
      return navigation.goBack;
    });

  return (
    <WritePage
      placeholder={Strings.whatsOnMind}
      text={text}
      onChange={setText}
      button={Strings.share}
      isSending={isRunning}
      onSend={share}
    >
      {postcard && (
        <ShareCardLayout
          data={postcard}
          onPressShare={(shared) => openPage('FeedExpanded', { itemData: shared })}
          onPressUser={(user) => openPage('LockerRoom', { user, enableBack: true })}
        />
      )}
    </WritePage>
  );
}
