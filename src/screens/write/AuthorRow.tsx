/*
 * Finds out who is writing and draws them as a row with avatar and name. `useAuthor` merges the
 * store with the user saved in the session. The parent calls it and passes the result to
 * `AuthorRow`, so it can use the author elsewhere too, as `AddPost` does with the country.
 */
import { useEffect, useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

import { Avatar } from '../../components/Avatar';
import { NameText } from '../../components/NameText';
import { getUserData, type StoredUser } from '../../services/session';
import { useStore } from '../../store/hooks';
import { ApplicationStyles } from '../../theme/styles';

/** Who writes. What the app has learned of them in this run comes before what the phone remembers. */
export function useAuthor() {
  const current = useStore(({ lockerRoom }) => lockerRoom.loginedUserInfo);
  // Null on the first render, so until the saved user is read a field that the store lacks is
  // empty.
  const [stored, setStored] = useState<StoredUser | null>(null);
  // Runs once per mount. `void` drops the promise, since an effect may return only a cleanup
  // function or nothing.
  useEffect(() => void getUserData().then(setStored), []);
  // `||` passes over empty strings as well: '' in the store and "Maya" in the session give "Maya".
  // The verified mark comes from the session alone and is NaN, which is falsy, until that is read.
  return {
    name: current.display_name || stored?.DISPLAY_NAME || '',
    picture: current.picture || stored?.USER_IMAGE || undefined,
    country: current.country || stored?.USER_COUNTRY || '',
    isVerified: Number(stored?.VERIFIED_USER),
  };
}

type AuthorRowProps = {
  author: ReturnType<typeof useAuthor>;
  /** Stands under the name. */
  children?: ReactNode;
  /**
   * Stands at the right edge, beside the column of name and children, which takes up the remaining
   * width.
   */
  end?: ReactNode;
};

/** Under whose name the post will stand. */
export const AuthorRow = ({ author, children, end }: AuthorRowProps) => (
  <View style={styles.row}>
    <Avatar
      title={author.name}
      source={author.picture}
      containerStyle={ApplicationStyles.images.avatarBorder}
    />
    <View style={styles.texts}>
      <NameText name={author.name} isVerified={author.isVerified} />
      {children}
    </View>
    {end}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingTop: 15,
    paddingLeft: 20,
    paddingRight: 15,
  },
  texts: { flex: 1 },
});
