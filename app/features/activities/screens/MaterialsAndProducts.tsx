import { useNavigation } from '@react-navigation/native';
import { useEffect, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { _wl_max_age, COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/types';
import { Container, CustomText, DefaultText, Line } from '../../../widgets';
import { ContentAwaited } from '../../../widgets/ContentAwaited';
import { PageScroll } from '../../../widgets/layout';
import { IconButton } from '../../../widgets/Touchable';
import { _wl_calculateAge } from '../../children/ages';
import { selectedKid } from '../../children/selectors';
import { affiliatesKind, materialsKind } from '../../program/contentKinds';
import { filterByMonth } from '../../program/materialsActions';
import { productsOfMonth } from '../products';
import { DetailTabs } from '../widgets/DetailTabs';
import { MaterialRow } from '../widgets/MaterialRow';
import { ProductRow } from '../widgets/ProductRow';

/** The selected child's month of age, as far as there are materials. */
function monthOfKid(state: RootState): number | undefined {
  const kid = selectedKid(state);
  if (!kid) return undefined;
  const record = state.kids._wl_kids[kid.id] ?? kid;
  return Math.min(Math.max(_wl_calculateAge(record.dob, record.id, record), 0), _wl_max_age);
}

/** What the activities of the child's month need, to be ticked off, and what the app recommends to buy. */
export function MaterialsAndProducts() {
  const navigation = useNavigation();
  const month = useAppSelector(monthOfKid);
  const [tab, setTab] = useState<'materials' | 'products'>('materials');
  return (
    <Container scrolls style={styles.screen}>
      <View style={styles.bar}>
        <IconButton name="chevron-left" label={strings('back')} onPress={navigation.goBack} style={styles.back} />
        <DefaultText role="heading" aria-level={1} title={strings('materials_&_products')} style={styles.title} />
        <View style={styles.opposite} />
      </View>
      <DetailTabs tabs={['materials', 'products']} selected={tab} onSelect={setTab} />
      <PageScroll key={tab} contentContainerStyle={styles.page}>
        <DefaultText role="heading" aria-level={2} title={strings('want_to_Plan_Ahead')} style={styles.heading} />
        <DefaultText
          title={strings(tab === 'materials' ? 'material_description' : 'product_description')}
          style={styles.description}
        />
        <Line />
        {tab === 'materials' ? <Materials month={month} /> : <Products month={month} />}
      </PageScroll>
    </Container>
  );
}

/** The heading of a group of products. */
const AfffiliateHeader = ({ title }: { title: string }) => (
  <CustomText role="heading" aria-level={2} label={title} style={styles.group} />
);

interface OfMonth {
  month: number | undefined;
}

function Materials({ month }: OfMonth) {
  const dispatch = useAppDispatch();
  const catalogue = useAppSelector((state) => state.materials.materials);
  const language = useAppSelector((state) => state.language.language);
  const sections = useAppSelector((state) => state.materials.finalData);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the sections are made from the catalogue, in the language
  useEffect(() => {
    if (month !== undefined) dispatch(filterByMonth(month));
  }, [dispatch, month, catalogue, language]);
  const isAwaited = useAppSelector((state) => state.materials.lastFetchDatetime === '');
  if (isAwaited) return <ContentAwaited kind={materialsKind} />;
  return sections.map(({ title, index, data }) => (
    <View key={title}>
      <AfffiliateHeader title={title} />
      {data.map((material) => (
        <MaterialRow key={material.id} material={material} />
      ))}
      {index === 0 && <Line />}
    </View>
  ));
}

function Products({ month }: OfMonth) {
  const language = useAppSelector((state) => state.language.language);
  const affiliates = useAppSelector((state) => state.affiliates.affiliates);
  const products = useMemo(() => (month === undefined ? [] : productsOfMonth(month, affiliates)), [month, affiliates]);
  const isAwaited = useAppSelector((state) => state.affiliates.lastFetchDatetime === '');
  if (isAwaited) return <ContentAwaited kind={affiliatesKind} />;
  return products.map((product) => <ProductRow key={product.id} product={product} language={language} />);
}

const styles = StyleSheet.create({
  screen: { backgroundColor: 'white' },
  bar: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 8, paddingVertical: 6 },
  back: { width: 44, height: 44, borderRadius: 22, backgroundColor: COLORS.topBackground },
  title: {
    flex: 1,
    textAlign: 'center',
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: FONTSIZE.headerTitle,
    color: COLORS.titleText,
  },
  opposite: { width: 44 },
  page: { gap: 16, padding: 16, paddingTop: 24, paddingBottom: 40 },
  heading: {
    textAlign: 'center',
    fontFamily: FONTS.SFUITextSemiBold,
    fontSize: FONTSIZE.headerTitle,
    color: COLORS.headerBlur,
  },
  description: { textAlign: 'center', fontSize: FONTSIZE.subTitleSize, color: COLORS.slateGray },
  group: {
    marginVertical: 10,
    textAlign: 'left',
    color: COLORS.headerBlur,
    fontFamily: FONTS.SFUITextBold,
    fontSize: FONTSIZE.categoryText,
  },
});
