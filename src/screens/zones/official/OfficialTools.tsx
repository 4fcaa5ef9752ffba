import { StyleSheet, View } from 'react-native';

import { IconWithCount } from '../../../components/IconWithCount';
import { colors } from '../../../theme/colors';
import { Strings } from '../../../theme/strings';

export type OfficialTool = 'requests' | 'editor' | 'menu';

type OfficialToolsProps = {
  /** So many ask to come in. */
  requests?: number;
  open: (tool: OfficialTool) => void;
};

/** What an official account does with its fan zone: let people in, change what it says, and the rest. */
export function OfficialTools({ requests, open }: OfficialToolsProps) {
  const look = { size: 18, color: colors.black };
  return (
    <View style={styles.tools}>
      <IconWithCount
        {...look}
        label={Strings.fanzone.requests}
        icon="mail"
        count={requests}
        onPress={() => open('requests')}
      />
      <IconWithCount
        {...look}
        label={Strings.fanzone.editDetails}
        icon="editProfile"
        onPress={() => open('editor')}
      />
      <IconWithCount
        {...look}
        label="Fan zone options"
        icon="dotMenu"
        onPress={() => open('menu')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  tools: { flexDirection: 'row', alignItems: 'center', gap: 20 },
});
