/*
 * Sets up a `MentionField` for a caption, joining its text and tags into one draft for `keep` and
 * locking it while the post is being sent.
 */
import type { ComponentProps } from 'react';

import { Strings } from '../../theme/strings';
import { MentionField } from './MentionField';
import type { Draft } from './mentions';

type CaptionProps = Pick<ComponentProps<typeof MentionField>, 'autoFocus' | 'style'> & {
  /**
   * Must follow what `keep` was given: the field takes over this text whenever it differs from its
   * own, so an old value would undo the typing.
   */
  words: Draft;
  keep: (words: Draft) => void;
  isSending: boolean;
};

/** A word of one's own for what one shares. */
export const Caption = ({ words, keep, isSending, ...look }: CaptionProps) => (
  <MentionField
    placeholder={Strings.enterCaption}
    written={words}
    perPage={5}
    readOnly={isSending}
    onChange={(text, tags) => keep({ text, tags })}
    {...look}
  />
);
