import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS } from '../../config/colours';
import { HELP_CENTRE_URL } from '../../config/settings';
import { strings } from '../../config/strings';
import { WebPage } from '../../platform/WebPage';
import { Icon } from '../../widgets/icons/Icon';
import { Container } from '../../widgets/layout';

/** The help centre's own page. */
export function FrequentlyAskedQuestions() {
  const navigation = useNavigation();
  const { top } = useSafeAreaInsets();
  const [loaded, setLoaded] = useState(false);
  return (
    <Container style={styles.screen}>
      <WebPage
        address={`${HELP_CENTRE_URL}/hc/en-us`}
        title={strings('frequently_asked_questions')}
        onLoad={() => setLoaded(true)}
      />
      {!loaded && <ActivityIndicator size="large" color={COLORS.grossMotorTint} style={StyleSheet.absoluteFill} />}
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
