/*
 * Lets the reader choose between camera and library and hands the chosen files to the page. `pick`
 * sets what is wanted and opens the sheet; a choice there closes it and leads through `bring` to
 * `take`, which sorts out refused files and passes on the rest. A lost photo enters at `take`
 * directly, without the sheet. Failures end in a snackbar, a missing permission in an alert, so
 * `sheet` has to be drawn for both the question and the alert to appear.
 */
import { useRef, useState } from 'react';

import { AlertView, type AlertHandle } from '../../components/sheets/AlertView';
import {
  CameraPickerOptions,
  type PickerOption,
} from '../../components/sheets/CameraPickerOptions';
import { useAfterSheet } from '../../components/sheets/useAfterSheet';
import { log } from '../../platform/log';
import { openSettings } from '../../platform/openSettings';
import { pickMedia, type MediaSource, type Picked } from '../../platform/pickMedia';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { ImagePickerOptions } from '../../theme/constants';
import { Strings } from '../../theme/strings';
import type { MediaType } from '../../types/records';
import { forgetCamera, noteCamera, useLostPhoto } from './lostPhoto';
import { refusalOf } from './refusalOf';

const say = (message: string) => showSnackbar(message, { duration: SNACKBAR.long });

type Options = {
  /** What they are for. */
  place: string;
  /** So many may be held in all. */
  most: number;
  tooMany?: string;
  /** The camera and the library, in words of the page's own. */
  sources?: PickerOption[];
  onPicked: (picked: Picked[]) => void;
  /** The sheet was closed without a choice. */
  onClosed?: () => void;
};

/** Asks where a photo or video comes from, and brings it. The page draws `sheet`. */
export function useMediaPicker({
  place,
  most,
  tooMany = '',
  sources,
  onPicked,
  onClosed,
}: Options) {
  const { afterSheet } = useAfterSheet();
  // Set by `pick`, given to the sheet as its `type`, and handed back by `onSelect`, so the room
  // counted at opening is the one `bring` checks against.
  const [wanted, setWanted] = useState<{ type: MediaType; room: number }>();
  const [isOpen, setIsOpen] = useState(false);
  const dialog = useRef<AlertHandle>(null);

  /** `held` are there already. */
  const pick = (type: MediaType, held = 0) => {
    // Nothing is set before this check, so the sheet stays closed when no room is left.
    if (held >= most) return say(tooMany);
    // Videos come one at a time.
    setWanted({ type, room: type === 'video' ? 1 : most - held });
    setIsOpen(true);
  };

  const bring = async (source: MediaSource, type: MediaType, room: number) => {
    const isOnly = source === 'library' && most === 1;
    // Only a library pick where a single file is allowed gets the compressing quality; the camera
    // and picks of several pass 1.
    const quality = isOnly ? ImagePickerOptions.compressImageQuality : 1;
    if (source === 'camera') await noteCamera(place, type);
    // `finally` forgets the camera note after success and failure alike, and a failure still
    // travels on to the `catch` in `onSelect`.
    const picked = await pickMedia(source, type, room, quality).finally(forgetCamera);
    // No result at all counts as a missing permission. An empty list is something else: it passes
    // both checks and `take` then does nothing.
    if (!picked) return tellOfNoPermission(dialog.current, source, type);
    // Too many files are turned down together, not cut to fit: 3 for a room of 2 brings none.
    if (picked.length > room) return say(tooMany);
    take(picked, source);
  };

  const take = (picked: Picked[], source: MediaSource) => {
    // One entry per file in the same order, because the filter below looks refusals up by index.
    // Of several refusals only the first is told, while the accepted files still go through.
    const refusals = picked.map((file) => refusalOf(file, source));
    const refusal = refusals.find(Boolean);
    if (refusal) say(refusal);
    const taken = picked.filter((_file, index) => !refusals[index]);
    if (taken.length > 0) onPicked(taken);
  };

  useLostPhoto(place, (photo) => {
    setIsOpen(false);
    // Nobody has told how long a video is.
    take([photo], 'library');
  });

  const sheet = (
    <>
      <CameraPickerOptions
        type={wanted}
        showPicker={isOpen}
        options={sources}
        closePicker={() => {
          setIsOpen(false);
          onClosed?.();
        }}
        onSelect={({ value, type: chosen }) => {
          setIsOpen(false);
          // Before the first `pick` nothing is wanted, and there is no type or room to go by.
          if (!chosen) return;
          afterSheet(() =>
            bring(value as MediaSource, chosen.type, chosen.room).catch((failure) => {
              log('Nothing was picked:', failure);
              say(Strings.commonStrings.somethingWentWrong);
            }),
          );
        }}
      />
      <AlertView ref={dialog} />
    </>
  );
  return { pick, sheet };
}

function tellOfNoPermission(dialog: AlertHandle | null, source: MediaSource, type: MediaType) {
  const words = Strings.permission;
  // Indexed by the source: the camera has its own description for videos, the library one for both
  // types.
  const [title, description] = {
    camera: [
      words.noPermissionCamera,
      type === 'video' ? words.noPermissionVideoCameraDesc : words.noPermissionCameraDesc,
    ],
    library: [words.noPermissionGallery, words.noPermissionGalleryDesc],
  }[source];
  dialog?.setValues('alert', title, description, [
    { title: words.cancel },
    { title: words.allow, onPress: openSettings },
  ]);
}
