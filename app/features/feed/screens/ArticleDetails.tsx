import { useNavigation } from '@react-navigation/native';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { pushScreen } from '../../../core/navigation/service';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch } from '../../../core/store/hooks';
import { Database } from '../../../data/database';
import { isIOS } from '../../../platform/device';
import { isWebPage, openLink } from '../../../platform/openLink';
import { DefaultText } from '../../../widgets';
import { IconButton } from '../../../widgets/Touchable';
import { TryAgain } from '../../../widgets/TryAgain';
import { useSingleTap } from '../../../widgets/useSingleTap';
import { clearDeepLinkData } from '../../children/kidsActions';
import { ArticlePage } from '../articles/ArticlePage';
import { useArticle } from '../articles/useArticle';

/** One article. Those that it leads to open on top of it. */
export function ArticleDetails() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { articleId } = useRouteParams<'ArticleDetails'>();
  const { article, lack, tryAgain } = useArticle(articleId);

  const push = useSingleTap((id: number) => pushScreen('ArticleDetails', { articleId: id }));
  const onLinkPress = async (target: string) => {
    if (isWebPage(target)) return openLink(target);
    const linked = await Database.getArticleDetails(target.split('=')[1] ?? '');
    if (linked) push(linked.id);
  };
  const onBackPress = () => {
    dispatch(clearDeepLinkData());
    navigation.goBack();
  };

  return (
    <View style={styles.screen}>
      {article ? (
        <ArticlePage key={article.id} article={article} onArticle={push} onLinkPress={onLinkPress} />
      ) : (
        <View style={styles.middle} role="status">
          {lack === 'failed' ? <TryAgain onPress={tryAgain} /> : <Lack isLoading={lack === 'loading'} />}
        </View>
      )}
      <BackButton onPress={onBackPress} />
    </View>
  );
}

const Lack = ({ isLoading }: { isLoading: boolean }) => (
  <>
    <DefaultText title={strings(isLoading ? 'loading_article' : 'article_not_found')} style={styles.text} />
    {isLoading && <ActivityIndicator size="small" color={COLORS.tick_color} aria-hidden />}
  </>
);

function BackButton({ onPress }: { onPress: () => void }) {
  const { top } = useSafeAreaInsets();
  return (
    <IconButton
      name="chevron-left"
      size={30}
      color={COLORS.titleText}
      label={strings('back')}
      onPress={onPress}
      style={[styles.back, { top: top + 8 }]}
    />
  );
}

const BACK_SIZE = isIOS ? 44 : 40;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: 'white' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12 },
  text: { fontSize: FONTSIZE.titleSizeHeading, color: COLORS.headerBlur },
  back: {
    position: 'absolute',
    left: 13,
    width: BACK_SIZE,
    height: BACK_SIZE,
    minWidth: BACK_SIZE,
    minHeight: BACK_SIZE,
    borderRadius: BACK_SIZE / 2,
    backgroundColor: 'white',
    boxShadow: '0 2px 6px rgba(41,51,64,0.25)',
  },
});
