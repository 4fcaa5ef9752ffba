import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { AnimatedButton } from '../../components/AnimatedButton';
import { CustomCheckButton } from '../../components/CheckBoxes';
import { Text } from '../../components/Text';
import { SNACKBAR, showSnackbar } from '../../services/snackbar';
import { colors } from '../../theme/colors';
import { font, fontSize } from '../../theme/fonts';
import { Strings } from '../../theme/strings';
import type { PageCategory } from '../../types/routes';
import type { ScreenProps } from '../../types/screens';
import { AccountFooter } from './AccountFooter';
import { StadiumPage } from './StadiumPage';

const categories: PageCategory[] = [
  { id: '1', title: Strings.team, icon: 'teamIcon', showSports: true, value: 'team' },
  { id: '2', title: Strings.athletes, icon: 'athletesIcon', showSports: true, value: 'celebrity' },
  { id: '3', title: Strings.press, icon: 'pressIcon', showSports: false, value: 'media' },
];

/** Where a team, an athlete or a journalist begins to apply for a page. */
export function CreatePage({ navigation }: ScreenProps<'CreatePage'>) {
  const [pageCategory, setPageCategory] = useState<PageCategory>();

  const goOn = () => {
    if (!pageCategory) {
      showSnackbar(Strings.chooseCategory, { duration: SNACKBAR.long });
      return false;
    }
    navigation.navigate('CreatePageForm', { pageCategory });
  };

  return (
    <StadiumPage>
      <Text style={styles.greeting}>{Strings.getStarted}</Text>
      <Text role="heading" style={styles.heading}>
        {Strings.createYourPage}
      </Text>
      <View style={styles.categories}>
        {categories.map((category) => (
          <CustomCheckButton
            key={category.id}
            id={category.id}
            data={category}
            label={category.title}
            icon={category.icon}
            active={category.id === pageCategory?.id}
            onPress={() => setPageCategory(category)}
          />
        ))}
      </View>
      <AnimatedButton title={Strings.createPageBtn} onPress={goOn} />
      <AccountFooter
        question={Strings.alreadyHaveAccount}
        answer={Strings.login}
        answerColor={colors.primary}
        onPress={() => navigation.navigate('Login')}
      />
    </StadiumPage>
  );
}

const styles = StyleSheet.create({
  greeting: { color: colors.white, fontFamily: font.regular, fontSize: fontSize.veryLarge },
  heading: { color: colors.white, fontFamily: font.bold, fontSize: fontSize.largest },
  categories: { marginVertical: 20, gap: 12 },
});
