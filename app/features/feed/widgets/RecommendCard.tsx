import { Image, StyleSheet } from 'react-native';
import { strings } from '../../../config/strings';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { isTablet } from '../../../platform/device';
import { Touchable } from '../../../widgets/Touchable';
import { useSingleTap } from '../../../widgets/useSingleTap';
import { shareApp } from '../share';

const PICTURES = {
  en: require('../../../../src/assets/images/v4/recommendCard-en.png'),
  es: require('../../../../src/assets/images/v4/recommendCard-es.png'),
};

/** Invites to recommend the app. */
export function RecommendCard() {
  const dispatch = useAppDispatch();
  const language = useAppSelector((state) => state.language.language);
  return (
    <Touchable label={strings('recommend_app')} onPress={useSingleTap(() => dispatch(shareApp()))}>
      <Image source={PICTURES[language]} resizeMode="contain" style={styles.picture} aria-hidden />
    </Touchable>
  );
}

const styles = StyleSheet.create({ picture: { width: '100%', height: isTablet ? 260 : 180 } });
