import { useNavigation, useRoute } from '@react-navigation/native';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import { COLORS } from '../../config/colours';
import { FONTS } from '../../config/fonts';
import { strings } from '../../config/strings';

/** Stands for a screen that is not built yet. */
export function PlainPage() {
  const { name } = useRoute();
  const navigation = useNavigation();
  return (
    <View style={styles.page}>
      <Text role="heading" style={styles.name}>
        {name}
      </Text>
      {navigation.canGoBack() && (
        <Pressable role="button" onPress={navigation.goBack} style={styles.back}>
          <Text style={styles.backText}>{strings('back')}</Text>
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, backgroundColor: COLORS.whiteText },
  name: { fontFamily: FONTS.SFUITextSemiBold, fontSize: 20, color: COLORS.titleText },
  back: { minHeight: 44, minWidth: 88, alignItems: 'center', justifyContent: 'center' },
  backText: { fontFamily: FONTS.SFUITextMedium, fontSize: 17, color: COLORS.primary },
});
