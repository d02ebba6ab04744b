import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { navigate } from '../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { ActivityArticles, useArticlesOf } from '../../feed/widgets/ActivityArticles';
import { productsOf } from '../products';
import { reportActivityLoadTime } from '../reports';
import { AboutComponent, type AboutComponentProps } from './AboutComponent';
import { DetailTabs } from './DetailTabs';
import { ProductRow } from './ProductRow';

const TABS = ['about', 'articles', 'products'] as const;
type Tab = (typeof TABS)[number];

interface ActivityTabsProps extends Omit<AboutComponentProps, 'onPressMilestones' | 'onPressMaterials'> {
  /** When the sheet was opened, in milliseconds. */
  openedAt: number;
  closeWithoutPopup: () => void;
}

/** What is known about an activity, a tab for each kind. */
export function ActivityTabs({ activity, openedAt, closeWithoutPopup, ...rights }: ActivityTabsProps) {
  const dispatch = useAppDispatch();
  const language = useAppSelector((state) => state.language.language);
  const affiliates = useAppSelector((state) => state.affiliates.affiliates);
  const products = useMemo(() => productsOf(activity.id, affiliates), [activity.id, affiliates]);
  const found = useArticlesOf(activity.id);
  const articles = found ?? [];
  const [chosen, setChosen] = useState<Tab>('about');
  const counts = { about: 1, articles: articles.length, products: products.length };
  const tabs = TABS.filter((tab) => counts[tab] > 0);
  const selected = counts[chosen] > 0 ? chosen : 'about';

  const isLoaded = found !== undefined;
  useEffect(() => {
    if (isLoaded) dispatch(reportActivityLoadTime(Date.now() - openedAt));
  }, [dispatch, isLoaded, openedAt]);

  const go = (route: 'MilestonesTab' | 'MaterialsAndProductsStack') => () => {
    closeWithoutPopup();
    navigate(route);
  };
  return (
    <View>
      <DetailTabs tabs={tabs} selected={selected} onSelect={setChosen} />
      {selected === 'about' && (
        <AboutComponent
          activity={activity}
          {...rights}
          onPressMilestones={go('MilestonesTab')}
          onPressMaterials={go('MaterialsAndProductsStack')}
        />
      )}
      {selected === 'articles' && <ActivityArticles articles={articles} onLeave={closeWithoutPopup} />}
      {selected === 'products' && (
        <View style={styles.products}>
          {products.map((product) => (
            <ProductRow key={product.id} product={product} language={language} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({ products: { padding: 16, gap: 14 } });
