import { useMemo } from 'react';
import { tileOf } from '../../../config/catalogue/categoryLooks';
import { strings } from '../../../config/strings';
import { useAppDispatch } from '../../../core/store/hooks';
import type { RootState } from '../../../core/store/types';
import { useFrontSelector } from '../../../core/store/useFrontSelector';
import { updateSeletedCategory } from '../../program/exercisesActions';
import { useActivities, useListedFor } from '../useActivities';
import { usePageEvent } from '../usePageEvent';
import { CatalogueBrowser } from '../widgets/CatalogueBrowser';

const pageName = ({ kids }: RootState) =>
  kids.isFullCatalog ? 'wl_page_activities_categories' : 'wl_page_kids_activities_categories';

/** The catalogue by area of development. */
export function Categories() {
  const dispatch = useAppDispatch();
  const language = useFrontSelector((state) => state.language.language);
  const categories = useFrontSelector((state) => state.exercises.categories);
  const madeAt = useFrontSelector((state) => state.exercises.updateCategoryCount);
  const selected = useFrontSelector((state) => state.exercises.selectedCategory);
  const forKid = useListedFor();
  const activities = useActivities(
    selected.id === undefined ? undefined : { kind: 'category', item: selected },
    forKid,
  );
  usePageEvent(pageName);

  const cards = useMemo(
    () =>
      categories.flatMap(({ id, language: names }) => {
        const tile = tileOf(names[language]);
        return tile ? { id, name: names[language], picture: tile.imageUrl } : [];
      }),
    [categories, language],
  );
  const select = (id: number) => {
    const index = categories.findIndex((category) => category.id === id);
    const category = categories[index];
    if (category) dispatch(updateSeletedCategory(category, index));
  };
  return (
    <CatalogueBrowser
      label={strings('by_category')}
      cards={cards}
      madeAt={madeAt}
      selectedId={selected.id}
      onSelect={select}
      inactiveOpacity={0.1}
      activities={activities}
      numberOfLines={1}
      isShowActions={forKid !== undefined}
    />
  );
}
