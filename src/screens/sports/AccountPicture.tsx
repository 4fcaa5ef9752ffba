import type { ComponentProps } from 'react';

import { Avatar } from '../../components/Avatar';
import { colors } from '../../theme/colors';
import type { UserRow } from '../../types/records';

type AccountPictureProps = Pick<ComponentProps<typeof Avatar>, 'size' | 'onClose'> & {
  account: Pick<UserRow, 'role' | 'name' | 'picture'>;
};

/** The picture of a team, of an athlete or of a fan. */
export const AccountPicture = ({
  account: { role, name, picture },
  ...look
}: AccountPictureProps) => (
  <Avatar
    {...look}
    title={name}
    source={picture || undefined}
    // Not every crest is round: this shows around it.
    bgColors={role === 'team' && picture ? [colors.lightBlue] : undefined}
  />
);
