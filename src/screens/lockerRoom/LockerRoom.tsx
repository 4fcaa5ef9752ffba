import { useNavigation } from '@react-navigation/native';
import { useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { AnimatedButton } from '../../components/AnimatedButton';
import { ListEmptyComponent } from '../../components/lists/ListEmptyComponent';
import { Choice } from '../../components/sheets/Choice';
import { askToLogIn } from '../../components/sheets/LoginPrompt';
import { Text } from '../../components/Text';
import { pushPage } from '../../services/navigation';
import { useUserId } from '../../store/hooks';
import { useRelationChanges } from '../../store/relations';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { UserProfile } from '../../types/records';
import { PostFeed } from '../feed/PostFeed';
import { RelationSheet } from '../people/RelationSheet';
import { ProfileBlock } from './ProfileBlock';
import { ProfileButtons } from './ProfileButtons';
import { ProfileSections } from './ProfileSections';
import { useProfile } from './useProfile';
import { filters, useTimeline, type PostFilter } from './useTimeline';

/** Without a user name it is the viewer's own. */
type LockerRoomProps = {
  route: { name: string; params?: { user?: string | null; enableBack?: boolean } };
};

/** A person's page: who they are, and what they have posted. One's own is a tab, too. */
export function LockerRoom({ route }: LockerRoomProps) {
  const viewer = useUserId();
  const { user = null, enableBack } = route.params ?? {};
  const { bottom } = useSafeAreaInsets();
  return (
    // Below a tab's page lies the bar.
    <View style={[styles.page, route.name === 'LockerRoom' && { paddingBottom: bottom }]}>
      {/* Nothing that was loaded for one pair of people may show to another. */}
      <Room key={`${viewer} ${user}`} user={user} isPlain={enableBack} />
    </View>
  );
}

function Room({ user, isPlain }: { user: string | null; isPlain?: boolean }) {
  const navigation = useNavigation();
  const viewer = useUserId();
  const person = useProfile(user);
  const { profile, isWhole, isOwn, hasLeft } = person;
  const [filter, setFilter] = useState<PostFilter>('Own Posts');
  const feed = useTimeline(person, filter);
  const [isResponding, setIsResponding] = useState(false);
  // Somebody may show a teammate more than others.
  useRelationChanges(({ user: changed }) => {
    if (changed === profile?._id) feed.renew();
  });

  useLayoutEffect(() => {
    navigation.setOptions({
      title: profile?.name ?? '',
      ...(isPlain && { headerRight: undefined }),
    });
  }, [navigation, profile?.name, isPlain]);

  const emptyWords = !isOwn
    ? Strings.noFeed
    : filter === 'All Posts'
      ? Strings.emptyMessage.refreshToSeeFeeds
      : Strings.emptyFeed;

  if (hasLeft) return <ListEmptyComponent icon="feedEmpty" title="This profile is unavailable." />;

  return (
    <>
      <PostFeed
        feed={feed}
        place="lockerRoom"
        newPost={isOwn ? {} : undefined}
        openUser={(username) => {
          if (username !== profile?.username) {
            pushPage('LockerRoom', { user: username, enableBack: true });
          }
        }}
        header={
          <>
            <ProfileBlock profile={profile} isWhole={isWhole} />
            {viewer !== '' && (
              <>
                <ProfileButtons
                  profile={profile}
                  isOwn={isOwn}
                  isAwaited={feed.state === 'loading'}
                  openSheet={() => setIsResponding(true)}
                />
                <ProfileSections profile={profile} />
              </>
            )}
            <View style={styles.title}>
              <Text role="heading" style={styles.snapshots}>
                {Strings.snapshots}
              </Text>
              {isOwn && (
                <Choice
                  options={filters}
                  chosen={filter}
                  onChoose={setFilter}
                  backgroundColor={colors.white}
                  textColor={colors.black}
                  arrowColor={colors.black}
                  containerStyle={styles.filter}
                />
              )}
            </View>
          </>
        }
        empty={viewer ? <ListEmptyComponent icon="feedEmpty" title={emptyWords} /> : <GuestNote />}
      />
      <RelationSheet
        person={isResponding ? (profile as UserProfile) : undefined}
        close={() => setIsResponding(false)}
      />
    </>
  );
}

/** Posts are for members. */
const GuestNote = () => (
  <View style={styles.guest}>
    <ListEmptyComponent title={Strings.loginAlert} />
    <AnimatedButton title={Strings.login} onPress={() => askToLogIn()} />
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  // The right edge is for the "+", which rises to here above short posts.
  title: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    height: 56,
    paddingHorizontal: 15,
  },
  snapshots: { color: colors.black, fontFamily: font.bold, fontSize: fontSize.large },
  filter: {
    minWidth: 120,
    borderWidth: 1,
    borderColor: colors.lightBlue,
  },
  guest: { paddingHorizontal: 40, gap: 20 },
});
