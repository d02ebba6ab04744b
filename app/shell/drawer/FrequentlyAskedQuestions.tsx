import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '../../config/colours';
import { HELP_CENTRE_URL } from '../../config/settings';
import { strings } from '../../config/strings';
import { Icon } from '../../widgets/icons/Icon';
import { Container } from '../../widgets/layout';
import { PageOfTheWeb } from '../../widgets/PageOfTheWeb';

/** The help centre's own page. */
export function FrequentlyAskedQuestions() {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  return (
    <Container style={styles.screen}>
      <PageOfTheWeb address={`${HELP_CENTRE_URL}/hc/en-us`} title={strings('frequently_asked_questions')} />
      <Pressable
        role="button"
        aria-label={strings('close')}
        hitSlop={{ top: 50, bottom: 50, left: 50, right: 100 }}
        style={[styles.close, { top: top + 8 }]}
        onPress={navigation.goBack}
      >
        <Icon name="close" size={32} color={COLORS.grayColor} />
      </Pressable>
    </Container>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: COLORS.whiteText },
  close: { position: 'absolute', right: 12, width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
});
