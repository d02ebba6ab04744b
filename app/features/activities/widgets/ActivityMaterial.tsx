import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { COLORS } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { WebPage } from '../../../platform/WebPage';
import { Container } from '../../../widgets';
import { FullPage } from '../../../widgets/layers/FullPage';
import { IconButton } from '../../../widgets/Touchable';

interface ActivityMaterialProps {
  /** Shows nothing without one. */
  url: string | undefined;
  goBack: () => void;
}

/** The page of a toy or material, inside the app. */
export const ActivityMaterial = ({ url, goBack }: ActivityMaterialProps) => (
  <FullPage visible={url !== undefined} label={strings('toys_and_materials')} onClose={goBack}>
    {url !== undefined && <Page url={url} goBack={goBack} />}
  </FullPage>
);

function Page({ url, goBack }: { url: string; goBack: () => void }) {
  const [isLoading, setLoading] = useState(true);
  return (
    <Container style={styles.page}>
      <IconButton
        name="close"
        size={32}
        color={COLORS.grayColor}
        label={strings('close')}
        onPress={goBack}
        style={styles.close}
      />
      <WebPage address={url} title={strings('toys_and_materials')} onLoad={() => setLoading(false)} />
      {isLoading && (
        <View style={styles.loading} pointerEvents="none">
          <ActivityIndicator size="large" color={COLORS.grossMotorTint} aria-label={strings('loading')} />
        </View>
      )}
    </Container>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  close: { alignSelf: 'flex-end', margin: 6 },
  loading: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
