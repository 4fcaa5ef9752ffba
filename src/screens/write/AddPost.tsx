import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { useErrand } from '../../components/useErrand';
import type { Picked } from '../../platform/pickMedia';
import { Pressable } from '../../platform/pressable';
import { addPostActions } from '../../store/createPost';
import { useAsk } from '../../store/hooks';
import { Strings } from '../../theme/strings';
import type { ScreenProps } from '../../types/screens';
import { MediaTile } from '../media/MediaTile';
import { useMediaPicker } from '../media/useMediaPicker';
import { sendMedia } from './sendMedia';
import { SharePost } from './SharePost';
import { WritePage } from './WritePage';

const MOST_MEDIA = 4;

export const AddPost = (page: ScreenProps<'AddPost'>) =>
  page.route.params.type === 'share' ? <SharePost {...page} /> : <NewPost {...page} />;

/** The page stays until the post is out: if anything fails, it is all still there. */
function NewPost({ route, navigation }: ScreenProps<'AddPost'>) {
  const { zone_id = '' } = route.params;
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

  const remove = (medium: Picked) => setMedia((held) => held.filter((one) => one !== medium));

  const post = () =>
    run(async () => {
      setProgress(0);
      const postArray = await sendMedia(media, setProgress);
      await ask(addPostActions.addNewPost, {
        ...{ text, postArray, zone_id },
        ...{ privacy: 'Public', location: '', tags: [], type: '' },
      });
      return navigation.goBack;
    });

  return (
    <WritePage
      placeholder={Strings.whatsOnMind}
      text={text}
      onChange={setText}
      tools={
        isRunning && media.length > 0 ? (
          <Text role="status">{`Uploading ${Math.round(progress * 100)} %`}</Text>
        ) : (
          <>
            <Pressable
              role="button"
              aria-label="Add photos"
              onPress={() => picker.pick('image', media.length)}
            >
              <SvgImage icon="addImage" width={41} height={40} color="none" />
            </Pressable>
            <Pressable
              role="button"
              aria-label="Add a video"
              onPress={() => picker.pick('video', media.length)}
            >
              <SvgImage icon="addVideo" width={41} height={40} color="none" />
            </Pressable>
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
            size={80}
            onDelete={isRunning ? undefined : () => remove(medium)}
          />
        ))}
      </View>
      {picker.sheet}
    </WritePage>
  );
}

const styles = StyleSheet.create({ media: { flexDirection: 'row', flexWrap: 'wrap', gap: 10 } });
