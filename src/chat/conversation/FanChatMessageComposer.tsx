/*
 * Decides what stands at the foot of a conversation: nothing, a notice, the edit bar or the
 * writing bar. The checks run in a fixed order, from the feature switch through group membership
 * and editing to blocking, and the first that applies wins. The writing bar keeps its draft under
 * a place of its own, reports typing, and hands texts and photos to the send function that it gets
 * from the live conversation. What has failed is listed above the field.
 */
import { useState, type ReactNode } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';

import { RowButton } from '../../components/RowButton';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import type { Picked } from '../../platform/pickMedia';
import { Pressable } from '../../platform/pressable';
import { useMediaPicker } from '../../screens/media/useMediaPicker';
import { useDraft } from '../../screens/write/useDraft';
import { font, fontSize } from '../../theme/fonts';
import { disc } from '../../theme/styles';
import { useFeature } from '../features';
import { useOpenConversation, type Over } from '../openConversation';
import { isBlocked, isOutside, keyOf, receiverOf } from '../partner';
import { photoSources } from '../parts/photoSources';
import { chatTheme } from '../theme';
import { setBlocked } from './blocking';
import { EditBar } from './EditBar';
import { HeartButton } from './HeartButton';
import { NotSent } from './NotSent';
import { PhotoToSend } from './PhotoToSend';
import type { LiveConversation } from './useConversation';
import { useTypingNotices } from './useTyping';
import { WritingField } from './WritingField';

type BarProps = Pick<LiveConversation, 'send' | 'failed'>;
type ComposerProps = BarProps & { over?: Over };

/** The foot of a conversation or a thread: where one writes, or why one can't. */
export function FanChatMessageComposer({ over, ...bar }: ComposerProps) {
  // The partner comes from the open conversation, while send and failed come in as props and are
  // passed on to the bar untouched.
  const { partner, showOver } = useOpenConversation();
  // One switch for talks between two and one for groups; if it is off, the foot is left out
  // altogether.
  const isOn = useFeature(partner.type === 'user' ? 'isOneOnOneChatEnabled' : 'isGroupChatEnabled');
  if (!isOn) return null;
  if (isOutside(partner)) return <Notice words="You are not in this group any more." />;
  // Editing takes the place of the bar, which is unmounted meanwhile and loses a photo that was
  // picked but not sent.
  if (over?.shows === 'editMessage') {
    // The key gives another message a fresh edit bar, so no text is carried over from the one
    // before.
    return <EditBar key={over.message.id} message={over.message} close={() => showOver()} />;
  }
  if (!isBlocked(partner)) return <Bar {...bar} />;
  return (
    <Notice words="You can't continue this conversation because you have blocked this user. Unblock to chat.">
      <RowButton
        title="Unblock User"
        width="100%"
        height={44}
        onPress={() => setBlocked(receiverOf(partner).receiverId, false)}
      />
    </Notice>
  );
}

const Notice = ({ words, children }: { words: string; children?: ReactNode }) => (
  <View style={styles.notice}>
    <Text style={styles.words}>{words}</Text>
    {children}
  </View>
);

/** The field is empty as soon as "Send" is pressed, and free for the next message. */
function Bar({ send, failed }: BarProps) {
  const { partner, parentId } = useOpenConversation();
  // A conversation and each of its threads keep separate drafts. With the key k and the parent 12
  // this is "chat k 12"; without a parent, join puts nothing after the last space.
  const place = ['chat', keyOf(partner), parentId].join(' ');
  const { draft, keep } = useDraft(place, '');
  const { startTyping, endTyping } = useTypingNotices(partner, parentId);
  // Hearts belong to the conversation itself, so a thread shows none in its empty field.
  const hasLiveReactions = useFeature('isLiveReactionsEnabled') && parentId === undefined;
  const canSendPhotos = useFeature('isPhotosVideosEnabled');
  // Set by the picker and cleared when the photo's preview closes.
  const [photo, setPhoto] = useState<Picked>();
  const { pick, sheet } = useMediaPicker({
    place,
    most: 1,
    sources: photoSources,
    // At most one photo is asked for, so the first is all there is; an empty list would leave
    // photo undefined.
    onPicked: ([picked]) => setPhoto(picked),
  });

  const attach = () => {
    Keyboard.dismiss();
    pick('image');
  };
  // Runs on each change of the text, so the notice of typing starts again with each one.
  const write = (text: string) => {
    startTyping();
    keep(text);
  };
  // Blank text ends here before anything changes: the draft stays, and so does the notice of
  // typing. Otherwise "  hi " goes out as "hi", with the draft emptied before send is called.
  const sendText = () => {
    const text = draft.trim();
    if (!text) return;
    endTyping();
    keep('');
    send({ category: 'message', type: 'text', text });
  };
  // The draft is left alone, so words already written are still there after the photo has gone.
  // The file itself travels as the second argument.
  const sendPhoto = (picked: Picked) => {
    endTyping();
    send({ category: 'message', type: 'image' }, picked);
  };

  return (
    <>
      <NotSent {...failed} />
      <WritingField
        text={draft}
        onChangeText={write}
        onBlur={endTyping}
        send={sendText}
        whileEmpty={hasLiveReactions && <HeartButton />}
      >
        {canSendPhotos && (
          <Pressable role="button" aria-label="Attach" onPress={attach} style={styles.attach}>
            <SvgImage icon="messageAttach" width={20} height={20} />
          </Pressable>
        )}
      </WritingField>
      {sheet}
      <PhotoToSend photo={photo} close={() => setPhoto(undefined)} send={sendPhoto} />
    </>
  );
}

const styles = StyleSheet.create({
  attach: disc(44),
  notice: {
    gap: 12,
    padding: 16,
    borderTopWidth: 1,
    borderTopColor: chatTheme.borderColor.primary,
  },
  words: {
    textAlign: 'center',
    fontFamily: font.regular,
    fontSize: fontSize.average,
    color: chatTheme.color.helpText,
  },
});
