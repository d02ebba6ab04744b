import { useIsFocused } from '@react-navigation/native';
import { useEffect, useMemo, useRef } from 'react';
import { shallowEqual } from 'react-redux';
import { strings } from '../../../config/strings';
import { useAppDispatch } from '../../../core/store/hooks';
import { getFullCatalogClicked } from '../../../core/store/sessionFlags';
import type { RootState } from '../../../core/store/types';
import { useFrontSelector } from '../../../core/store/useFrontSelector';
import { showToast } from '../../../platform/toast';
import { selectedKid } from '../../children/selectors';
import { updateSeletedPlace } from '../../program/exercisesActions';
import { byCategory } from '../catalogueLists';
import { placeTiles } from '../placeTiles';
import { useActivities, useListedFor } from '../useActivities';
import { usePageEvent } from '../usePageEvent';
import { CatalogueBrowser } from '../widgets/CatalogueBrowser';

const pageName = () => (getFullCatalogClicked() ? 'wl_page_activities_places' : 'wl_page_kids_activities_places');

/** The catalogue by places of everyday life. */
export function Places() {
  const dispatch = useAppDispatch();
  const language = useFrontSelector((state) => state.language.language);
  const places = useFrontSelector((state) => state.exercises.places);
  const madeAt = useFrontSelector((state) => state.exercises.updatePlaceCount);
  const selected = useFrontSelector((state) => state.exercises.selectedPlace);
  const forKid = useListedFor();
  const found = useActivities(selected.id === undefined ? undefined : { kind: 'places', item: selected }, forKid);
  const activities = useMemo(() => byCategory(found).flatMap(({ data }) => data), [found]);
  usePageEvent(pageName);
  useCarWarning();

  const cards = useMemo(
    () =>
      places.flatMap(({ id, name, language: names }) => {
        const picture = placeTiles[name]?.[language];
        return picture ? { id, name: names[language], picture } : [];
      }),
    [places, language],
  );
  const select = (id: number) => {
    const index = places.findIndex((place) => place.id === id);
    const place = places[index];
    if (place) dispatch(updateSeletedPlace(place, index));
  };
  return (
    <CatalogueBrowser
      label={strings('by_places')}
      cards={cards}
      madeAt={madeAt}
      selectedId={selected.id}
      onSelect={select}
      inactiveOpacity={0.2}
      activities={activities}
      isShowActions={forKid !== undefined}
    />
  );
}

/** A change of any of these brings a new list. */
const listMadeFor = (state: RootState) => ({
  place: state.exercises.selectedPlaceIndex,
  outcome: state.exercises.actionsPerformed,
  catalogue: state.exercises.mdate,
  isForAllAges: state.kids.isFullCatalog,
  kid: selectedKid(state)?.id,
});

/** A warning not to play while driving, shown with each new list of games for the car. */
function useCarWarning() {
  const isCar = useFrontSelector(
    ({ exercises: { selectedPlace: place } }) => place.id !== undefined && place.name === 'key_car',
  );
  const list = useFrontSelector(listMadeFor, shallowEqual);
  const isFocused = useIsFocused();
  /** The list in view; none while another screen is, as the way back brings no warning. */
  const known = useRef<typeof list>(undefined);
  useEffect(() => {
    if (isCar && known.current !== undefined && known.current !== list) showToast(strings('220'), 'middle');
    known.current = isFocused ? list : undefined;
  }, [isCar, list, isFocused]);
}
