import { StyleSheet } from 'react-native';
import { COLORS } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { Container } from '../../../widgets';
import { FullPage } from '../../../widgets/layers/FullPage';
import { PageOfTheWeb } from '../../../widgets/PageOfTheWeb';
import { IconButton } from '../../../widgets/Touchable';

interface ActivityMaterialProps {
  /** Shows nothing without one. */
  url: string | undefined;
  goBack: () => void;
}

/** The page of a toy or material, inside the app. */
export const ActivityMaterial = ({ url, goBack }: ActivityMaterialProps) => (
  <FullPage visible={url !== undefined} label={strings('toys_and_materials')} onClose={goBack}>
    {url !== undefined && (
      <Container style={styles.page}>
        <IconButton
          name="close"
          size={32}
          color={COLORS.grayColor}
          label={strings('close')}
          onPress={goBack}
          style={styles.close}
        />
        <PageOfTheWeb address={url} title={strings('toys_and_materials')} />
      </Container>
    )}
  </FullPage>
);

const styles = StyleSheet.create({
  page: { backgroundColor: 'white' },
  close: { alignSelf: 'flex-end', margin: 6 },
});
