import { StyleSheet } from 'react-native';

import { showPictures } from '../../components/PictureViewer';
import { openPage } from '../../services/navigation';
import { Strings } from '../../theme/strings';
import type { MediaType, PostMedia } from '../../types/records';
import { useMediaPicker } from '../media/useMediaPicker';
import { MediaPreview } from '../post/MediaPreview';
import { MentionField } from './MentionField';
import type { WriterProps } from './postDraft';
import { ToolButton } from './ToolButton';
import { WritePage } from './WritePage';

const MOST_MEDIA = 4;

/** A post of one's own words, photos and videos. */
export function TextPost({ place, draft, keep, post, ...page }: WriterProps) {
  const { text, tags, media } = draft;
  const picker = useMediaPicker({
    place,
    most: MOST_MEDIA,
    tooMany: `You can post up to a maximum of ${MOST_MEDIA} medias`,
    onPicked: (picked) => keep((now) => ({ ...now, media: [...now.media, ...picked] })),
  });

  const pick = (type: MediaType) => picker.pick(type, media.length);
  const remove = (gone: PostMedia) =>
    keep((now) => ({ ...now, media: now.media.filter((medium) => medium !== gone) }));
  const crop = ({ url, croppedUrl }: PostMedia) =>
    keep((now) => ({
      ...now,
      media: now.media.map((medium) => (medium.url === url ? { ...medium, croppedUrl } : medium)),
    }));

  return (
    <WritePage
      {...page}
      tools={
        <>
          <ToolButton icon="addImage" label="Add photos" onPress={() => pick('image')} />
          <ToolButton icon="addVideo" label="Add a video" onPress={() => pick('video')} />
          <ToolButton
            icon="addLink"
            label="Post a link"
            onPress={() => keep((now) => ({ ...now, text: '', tags: [], media: [], link: '' }))}
          />
        </>
      }
      isReady={text.trim() !== '' || media.length > 0}
      onPost={() => post({ text, tags, type: '' })}
    >
      <MentionField
        placeholder={Strings.whatsOnMind}
        written={{ text, tags }}
        perPage={5}
        readOnly={page.isSending}
        onChange={(words, named) => keep((now) => ({ ...now, text: words, tags: named }))}
        // A tap into the empty page means the text.
        style={media.length === 0 && styles.alone}
      />
      {media.length > 0 && (
        <MediaPreview
          media={media}
          mediaSelect={({ mediaItem }) => open(mediaItem)}
          removeImage={page.isSending ? undefined : remove}
          onImageCropCallBack={page.isSending ? undefined : crop}
        />
      )}
      {picker.sheet}
    </WritePage>
  );
}

const open = ({ type, url }: PostMedia) =>
  type === 'video' ? openPage('FullScreenVideo', { videoUrl: url }) : showPictures([url]);

const styles = StyleSheet.create({ alone: { minHeight: 150 } });
