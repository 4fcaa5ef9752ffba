import { useRef, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { uploadGroupIcon } from '../../api/uploads';
import { SvgImage } from '../../components/SvgImage';
import { TextInput } from '../../components/TextInput';
import type { NextStep } from '../../components/useAsyncAction';
import { PRESS_THROTTLE, useThrottledPress } from '../../components/useThrottledPress';
import type { Picked } from '../../platform/pickMedia';
import { Picture } from '../../platform/picture';
import { Pressable } from '../../platform/pressable';
import { useForm } from '../../screens/account/useForm';
import { useMediaPicker } from '../../screens/media/useMediaPicker';
import { chat } from '../../services/chatService';
import { showSnackbar } from '../../services/snackbar';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { ChatGroup } from '../../types/chat';
import { ChatPage } from '../parts/ChatPage';
import { photoSources } from '../parts/photoSources';
import { FootButton } from './FootButton';

/** The icon is told only if it is a new one. It has arrived by then. */
export type GroupLook = { name: string; icon?: string };

type GroupFormProps = {
  title: string;
  /** One that stands already. */
  group?: ChatGroup;
  /** What a name can't hold. */
  unwanted: RegExp;
  button: string;
  isComplete?: boolean;
  /** It is told how the group looked before, too, as the service has just said. */
  send: (look: GroupLook, before: GroupLook) => Promise<NextStep>;
  children?: ReactNode;
};

/** A group's name and picture. */
export function GroupForm({
  title,
  group,
  unwanted,
  button,
  isComplete = true,
  send,
  children,
}: GroupFormProps) {
  const place = `group ${group?.guid ?? ''}`;
  const picture = useNewPicture(place);
  const shown = picture.url ?? group?.icon;
  const form = useForm(
    { name: group?.name ?? '' },
    ({ name }) => ({ status: isComplete && name !== '' }),
    async ({ name }, { before, giveUp }) => {
      const icon = await picture.address;
      // Without the picture it wouldn't be what the person has seen.
      if (picture.url && !icon) return giveUp(undefined, () => {});
      return send({ name, icon }, before);
    },
    // Of a new group nothing comes back: the next one may be for others.
    group && {
      place,
      what: 'Your group wasn’t changed.',
      readLatest: async () => ({ name: (await chat.getGroup({ guid: group.guid })).name }),
    },
  );
  const { name } = form.texts;
  const isReady = isComplete && name !== '';
  // For so long after a press no other one counts, however soon the answer comes.
  const submitOnce = useThrottledPress(form.submit, PRESS_THROTTLE.request);

  return (
    <ChatPage title={title}>
      <View style={styles.line}>
        <Pressable
          role="button"
          aria-label="Group picture"
          disabled={form.isSending}
          onPress={picture.pick}
          style={styles.icon}
        >
          {shown ? (
            <Picture source={shown} style={styles.picture} />
          ) : (
            <SvgImage icon="camIcon" width={24} height={24} color={colors.blueDark} />
          )}
        </Pressable>
        <TextInput
          aria-label="Enter a group name"
          placeholder="Enter a group name"
          placeholderTextColor={colors.pickerLabel}
          autoComplete="off"
          maxLength={100}
          readOnly={form.isSending}
          value={name}
          onChangeText={(text) => form.write('name', text.replace(unwanted, ''))}
          style={styles.name}
        />
      </View>
      <View style={styles.content}>{children}</View>
      <FootButton title={button} isReady={isReady} isBusy={form.isSending} onPress={submitOnce} />
      {picture.sheet}
    </ChatPage>
  );
}

/** A picture shows as soon as it is picked, and is on its way by then. One that gets lost is taken back. */
function useNewPicture(place: string) {
  const [picked, setPicked] = useState<{ url: string; address: Promise<string | undefined> }>();
  const latest = useRef<Picked>(undefined);

  const take = ([photo]: Picked[]) => {
    latest.current = photo;
    const lose = (failure: unknown): undefined => {
      if (latest.current !== photo) return;
      setPicked(undefined);
      // A mere sign means that the session has ended.
      if (typeof failure !== 'symbol') showSnackbar(Strings.commonStrings.somethingWentWrong);
    };
    const { url, name, mimeType } = photo;
    setPicked({ url, address: uploadGroupIcon(url, name, mimeType).catch(lose) });
  };
  const { pick, sheet } = useMediaPicker({
    place,
    most: 1,
    sources: photoSources,
    onPicked: take,
  });
  return { ...picked, pick: () => pick('image'), sheet };
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20 },
  icon: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: 24,
    borderColor: colors.borderColor,
  },
  picture: { width: '100%', height: '100%' },
  name: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    borderBottomWidth: 1,
    borderColor: colors.borderColor,
    fontFamily: font.regular,
    fontSize: fontSize.medium,
    color: colors.black,
  },
  content: { flex: 1 },
});
