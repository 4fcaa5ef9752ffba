/*
 * Collects a title, and if wanted a description and photos, in a draft kept under `place`, and
 * sends it with the function its caller gives. Typing and picking both change that draft, and
 * submitting checks it before it goes out. Success leads to a notice and closes the window, while
 * a failure offers the way back through `reopen`. Closing always takes two steps: first the window
 * is hidden, then an effect tells the parent.
 */
import { useEffect, useEffectEvent, useId, useRef, useState } from 'react';
import { Keyboard, ScrollView, StyleSheet, View, type TextInput as Field } from 'react-native';

import { AnimatedButton } from '../../components/AnimatedButton';
import { DoneBar } from '../../components/DoneBar';
import { CARD_WIDTH, CardWindow } from '../../components/sheets/CardWindow';
import { SvgImage } from '../../components/SvgImage';
import { Text } from '../../components/Text';
import { TextInput } from '../../components/TextInput';
import { unsent, useAsyncAction } from '../../components/useAsyncAction';
import { filePart } from '../../platform/filePart';
import type { Picked } from '../../platform/pickMedia';
import { Picture } from '../../platform/picture';
import { Pressable } from '../../platform/pressable';
import { showSnackbar } from '../../services/snackbar';
import { colors } from '../../theme/colors';
import { Dimension } from '../../theme/designFrame';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import { trophyRoomValidation } from '../account/formValidators';
import { useMediaPicker } from '../media/useMediaPicker';
import { useDraft } from '../write/useDraft';

/**
 * Both the limit of the picker and the number of photos that share the width of a row.
 */
const MOST_PHOTOS = 4;

export type NewEntry = { title: string; description: string; photos: Picked[] };
/**
 * The draft to begin with, and what discarding goes back to. It is shared by all forms, so changes
 * are made on copies.
 */
const nothing: NewEntry = { title: '', description: '', photos: [] };

type EntryFormProps = {
  title: string;
  /** What its button says. */
  action?: string;
  /** If it can't be sent, it waits here for another try. */
  place: string;
  /**
   * If `false`, the field is left out, isn't needed for a complete entry, and can't hold up
   * sending with a complaint.
   */
  hasDescription?: boolean;
  /** Without it, there are words only. */
  photos?: { least: number; tooMany: string };
  /**
   * It has to reject if the entry didn't arrive, since that is how the form learns of it. What it
   * resolves to isn't used.
   */
  send: (entry: NewEntry) => Promise<unknown>;
  /** What is said once it has arrived. */
  added: string;
  /**
   * Called after the window was told to hide, not at the press itself.
   */
  close: () => void;
  /** From anywhere, for whoever had closed it when it got lost. */
  reopen: () => void;
};

/** Adds to an album or to the sports history. While that goes out, one may close the form and read on. */
export function EntryForm({
  title,
  action = Strings.add,
  place,
  hasDescription = true,
  photos,
  send,
  added,
  close,
  reopen,
}: EntryFormProps) {
  const { draft, keep, send: sendDraft } = useDraft(place, nothing);
  const [errors, setErrors] = useState({ titleError: '', descriptionError: '' });
  const { run, isRunning } = useAsyncAction();
  // Lets the return key of the title move on to the description. Where that field is left out this
  // stays null, and the key does nothing.
  const description = useRef<Field>(null);
  // Ties the bar to the description, whose return key starts a new line and so can't put the
  // keyboard away.
  const doneBar = useId();
  // A window that is just left out fades away, and an iPhone opens no other one meanwhile.
  const [isOpen, setIsOpen] = useState(true);
  // Calls the newest `close` without making it a dependency. Parents may pass a new function with
  // each render, and the effect below would then run again for each of them.
  const leave = useEffectEvent(close);
  useEffect(() => {
    // Nothing happens on the first run, as the form starts open.
    if (!isOpen) leave();
  }, [isOpen]);

  // Decides whether the button can be pressed. With `least: 1`, a title and a description without
  // a photo aren't enough, as 0 >= 1 is false. Without `photos` the last line reads 0 >= 0 and the
  // words decide alone.
  const isComplete =
    draft.title !== '' &&
    (draft.description !== '' || !hasDescription) &&
    draft.photos.length >= (photos?.least ?? 0);

  // For changes made by hand in the form. Each takes both complaints away, until the next submit
  // checks again.
  const write = (change: Partial<NewEntry>) => {
    keep((now) => ({ ...now, ...change }));
    setErrors({ titleError: '', descriptionError: '' });
  };
  const picker = useMediaPicker({
    place,
    most: MOST_PHOTOS,
    tooMany: photos?.tooMany ?? '',
    // Adds to the draft as it is when the pictures arrive, not as it was when the picker opened,
    // so words written in between aren't lost. With two photos there and one picked, it holds
    // three, the new one last.
    onPicked: (picked) => keep((now) => ({ ...now, photos: [...now.photos, ...picked] })),
  });

  // Returns `false` if the check finds something, and then nothing is sent.
  const submit = () => {
    Keyboard.dismiss();
    const found = trophyRoomValidation(draft);
    // The check looks at the description in any case. Its complaint has to go before the errors
    // are read, or a form without that field could never be sent.
    if (!hasDescription) found.descriptionError = '';
    setErrors(found);
    if (found.titleError || found.descriptionError) return false;
    run(async () => {
      try {
        // Sends the draft as it was when the button was pressed. The fields are read-only
        // meanwhile, so what is seen is what goes out.
        await sendDraft(() => send(draft));
      } catch (failure) {
        // Leaves before the notice and the closing, so an open form stays open with its words
        // after a failure.
        return unsent(failure, `“${draft.title}” wasn’t added.`, reopen);
      }
      showSnackbar(added);
      // Closing is handed back to `run` as a function instead of being done here, because the form
      // may have been left by now.
      return () => setIsOpen(false);
    });
  };
  // What is on its way stays as it is: if it gets lost, it is back the next time.
  const discard = () => {
    keep(nothing);
    // Hides the window only. The effect above calls `close` once this has been rendered.
    setIsOpen(false);
  };

  return (
    <CardWindow isShown={isOpen} staysOpen title={title} close={discard}>
      <ScrollView
        keyboardShouldPersistTaps="handled"
        style={styles.scroll}
        contentContainerStyle={styles.form}
      >
        <TextInput
          aria-label={Strings.title}
          placeholder={Strings.title}
          placeholderTextColor={colors.pickerLabel}
          maxLength={100}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => description.current?.focus()}
          readOnly={isRunning}
          value={draft.title}
          onChangeText={(text) => write({ title: text })}
          style={styles.field}
        />
        <Complaint text={errors.titleError} />
        {hasDescription && (
          <>
            <TextInput
              ref={description}
              multiline
              aria-label={Strings.description}
              placeholder={Strings.description}
              placeholderTextColor={colors.pickerLabel}
              maxLength={1000}
              inputAccessoryViewID={doneBar}
              readOnly={isRunning}
              value={draft.description}
              onChangeText={(text) => write({ description: text })}
              style={[styles.field, styles.description]}
            />
            <Complaint text={errors.descriptionError} />
          </>
        )}
        {photos && (
          <Photos
            photos={draft.photos}
            add={() => picker.pick('image', draft.photos.length)}
            change={isRunning ? undefined : (kept) => write({ photos: kept })}
          />
        )}
      </ScrollView>
      <View style={styles.foot}>
        <AnimatedButton
          title={action}
          height={40}
          borderRadius={30}
          btnColor={isComplete ? colors.primary : colors.mediumGray}
          borderColor="transparent"
          disabled={!isComplete}
          isLoading={isRunning}
          onPress={submit}
        />
      </View>
      <DoneBar id={doneBar} />
      {picker.sheet}
    </CardWindow>
  );
}

type PhotosProps = {
  photos: Picked[];
  /**
   * The form tells the picker how many photos there are already, next to the limit it was given.
   */
  add: () => void;
  /** Without it they are on their way. */
  change?: (photos: Picked[]) => void;
};

/**
 * Without `change` the photos can only be looked at: the button is disabled and the crosses are
 * gone. The keys join position and address, so a picture chosen twice still gets two different
 * ones.
 */
const Photos = ({ photos, add, change }: PhotosProps) => (
  <>
    <Pressable
      role="button"
      aria-label={Strings.addImage}
      disabled={!change}
      onPress={add}
      style={styles.addImage}
    >
      <SvgImage icon="addImage" width={28} height={28} color={colors.white} />
      <Text style={styles.addImageText}>{Strings.addImage}</Text>
    </Pressable>
    {photos.length > 0 && (
      <View style={styles.photos}>
        {photos.map(({ url }, index) => (
          <View key={index + url} role="group" aria-label={`${index + 1} of ${photos.length}`}>
            <Picture source={url} style={styles.photo} />
            {change && (
              <Pressable
                role="button"
                aria-label={Strings.remove}
                onPress={() => change(photos.filter((photo) => photo.url !== url))}
                style={styles.remove}
              >
                <SvgImage icon="closeCrossFilled" width={20} height={20} />
              </Pressable>
            )}
          </View>
        ))}
      </View>
    )}
  </>
);

/** As a form takes them, in their order. */
export const partsOf = (photos: Picked[], ending: 'jpeg' | 'jpg') =>
  Promise.all(
    photos.map(({ url }, index) => filePart(url, `filename${index}.${ending}`, 'image/jpeg')),
  );

const Complaint = ({ text }: { text: string }) =>
  text ? (
    <Text role="alert" style={styles.complaint}>
      {text}
    </Text>
  ) : null;

/**
 * Used for the sides of the form as well as in the sum below, so the row of photos fits exactly
 * between them.
 */
const PADDING = 20;
/**
 * Four photos have three gaps, so the 3 in the sum below has to follow if `MOST_PHOTOS` changes.
 * On a card 340 wide, 340 - 40 - 24 leaves 276, which makes each photo 69 wide.
 */
const GAP = 8;
/** Four stand in a row. */
const PHOTO = (CARD_WIDTH - 2 * PADDING - 3 * GAP) / MOST_PHOTOS;

/**
 * The scrolling part may shrink but not grow, so a short form stays small and a long one leaves
 * room for the button below. The description takes up to a fifth of the screen: 160 on one 800
 * high, and never more than 250.
 */
const styles = StyleSheet.create({
  scroll: { flexGrow: 0, flexShrink: 1 },
  form: { gap: 10, paddingHorizontal: PADDING, paddingVertical: 4 },
  field: {
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 10,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.borderColor,
    fontFamily: font.regular,
    fontSize: fontSize.average,
    color: colors.black3,
  },
  // On a small phone both fields have room above the keyboard.
  description: {
    minHeight: 80,
    maxHeight: Math.min(250, Dimension.height / 5),
    textAlignVertical: 'top',
  },
  complaint: { color: colors.primary, fontFamily: font.regular, fontSize: fontSize.small },
  addImage: { flexDirection: 'row', alignItems: 'center', gap: 8, height: 40 },
  addImageText: { color: colors.secondary, fontFamily: font.medium, fontSize: fontSize.average },
  photos: { flexDirection: 'row', gap: GAP },
  photo: {
    width: PHOTO,
    height: PHOTO,
    borderRadius: 8,
    backgroundColor: colors.borderImg,
  },
  remove: { position: 'absolute', top: -4, right: -4 },
  foot: { padding: PADDING, paddingTop: 10 },
});
