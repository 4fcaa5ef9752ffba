import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';

import { Text } from '../../components/Text';
import { useErrand } from '../../components/useErrand';
import type { Picked } from '../../platform/pickMedia';
import { addPostActions } from '../../store/createPost';
import { useAsk } from '../../store/hooks';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { MediaType } from '../../types/records';
import type { NewPost } from '../../types/requests';
import type { ScreenProps } from '../../types/screens';
import { MediaTile } from '../media/MediaTile';
import { useMediaPicker } from '../media/useMediaPicker';
import { sendMedia } from './sendMedia';
import { SharePost } from './SharePost';
import { ToolButton } from './ToolButton';
import { WritePage } from './WritePage';

const MOST_MEDIA = 4;

/** What the page doesn't ask for. */
const plain = { privacy: 'Public', location: '', tags: [], type: '' } satisfies Partial<NewPost>;

export const AddPost = (page: ScreenProps<'AddPost'>) =>
  page.route.params.type === 'share' ? <SharePost {...page} /> : <Composer {...page} />;

/** The page stays until the post is out: if anything fails, it is all still there. */
function Composer({ route, navigation }: ScreenProps<'AddPost'>) {
  const { zone_id = '' } = route.params;
  const { width } = useWindowDimensions();
  const ask = useAsk();
  const { run, isRunning } = useErrand();
  const [text, setText] = useState('');
  const [media, setMedia] = useState<Picked[]>([]);
  const [progress, setProgress] = useState(0);
  const picker = useMediaPicker({
    most: MOST_MEDIA,
    tooMany: `You can post up to a maximum of ${MOST_MEDIA} medias`,
    onPicked: (picked) => setMedia((held) => [...held, ...picked]),
  });

  const pick = (type: MediaType) => picker.pick(type, media.length);
  const remove = (medium: Picked) => setMedia((held) => held.filter((one) => one !== medium));

  const post = () =>
    run(async () => {
      setProgress(0);
      const postArray = await sendMedia(media, setProgress);
      await ask(addPostActions.addNewPost, { ...plain, text, postArray, zone_id });
      return navigation.goBack;
    });

  return (
    <WritePage
      placeholder={Strings.whatsOnMind}
      text={text}
      onChange={setText}
      tools={
        isRunning && media.length > 0 ? (
          <Text
            role="status"
            style={styles.progress}
          >{`Uploading ${Math.round(progress * 100)} %`}</Text>
        ) : (
          <>
            <ToolButton icon="addImage" label="Add photos" onPress={() => pick('image')} />
            <ToolButton icon="addVideo" label="Add a video" onPress={() => pick('video')} />
          </>
        )
      }
      button={Strings.post}
      isEmpty={!text.trim() && media.length === 0}
      isSending={isRunning}
      onSend={post}
    >
      <View style={styles.media}>
        {media.map((medium, index) => (
          <MediaTile
            key={medium.url}
            media={media}
            index={index}
            size={(width - 60) / MOST_MEDIA}
            onDelete={isRunning ? undefined : () => remove(medium)}
          />
        ))}
      </View>
      {picker.sheet}
    </WritePage>
  );
}

const styles = StyleSheet.create({
  media: { flexDirection: 'row', gap: 10 },
  progress: { height: 40, lineHeight: 40, fontFamily: font.medium, fontSize: fontSize.average },
});
