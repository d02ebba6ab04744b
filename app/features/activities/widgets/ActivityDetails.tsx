import { useEffect, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE, TYPE_VIDEO } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { numFormatterActivity } from '../../../core/helpers/numbers';
import { navigate } from '../../../core/navigation/service';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { CategoryImage, DefaultText, TitleText } from '../../../widgets';
import { Popup } from '../../../widgets/Popup';
import { IconButton } from '../../../widgets/Touchable';
import type { HistoryKind, Mark } from '../../children/historyActions';
import { selectedKid } from '../../children/selectors';
import type { ExerciseRecord } from '../../program/exercises';
import { isActionsPerformed } from '../../program/exercisesActions';
import { beginActivity } from '../openActivity';
import { productsOf } from '../productsOf';
import { recordOutcome, reportFeedback } from '../recordOutcome';
import { _wl_page_activity_video, _wlDailyProgramAnalytics } from '../reports';
import { useNextActivity } from '../useNextActivity';
import { reportVisit } from '../visits';
import { AboutComponent } from './AboutComponent';
import { ActivityHelper } from './ActivityHelper';
import { ActivityOverlay } from './ActivityOverlay';
import { ActivityVideo } from './ActivityVideo';
import { DetailTabs } from './DetailTabs';
import { HowWasYourActivity } from './HowWasYourActivity';
import { OutcomeButtons } from './OutcomeButtons';
import { OutcomeToast, useOutcomeToast } from './OutcomeToast';
import { ProductRow } from './ProductRow';

export interface ActivityDetailsProps {
  /** What the end of the video offers to go on with. */
  activitiesCarouselData?: ExerciseRecord[];
  /** Opened from the daily program. */
  tp?: boolean;
  /** The activity can be marked for the child. */
  isShowActions?: boolean;
  /** Its milestones can be ticked. */
  showMilestoneActions?: boolean;
  /** Closes the sheet without asking how the activity went. */
  closeWithoutPopup: () => void;
}

/**
 * The open activity, drawn in a sheet of the screen that opened it. That screen names the activity (`setActivity`) and
 * the day that its marks belong to (`updateTdate`) first.
 */
export function ActivityDetails(props: ActivityDetailsProps) {
  const activity = useAppSelector((state) => state.exercises.activity);
  return activity.id === undefined ? null : <Details {...props} activity={activity} />;
}

function Details({
  activity,
  activitiesCarouselData = [],
  tp = false,
  isShowActions = false,
  closeWithoutPopup,
}: ActivityDetailsProps & { activity: ExerciseRecord }) {
  const dispatch = useAppDispatch();
  const language = useAppSelector((state) => state.language.language);
  const kid = useAppSelector(selectedKid);
  const entry = useAppSelector((state) => (kid ? state.kids._wl_history[kid.id]?.[activity.id] : undefined));
  const tdate = useAppSelector((state) => state.kids.tdate);
  const canMark = isShowActions && kid !== undefined;
  const next = useNextActivity({ tp, canMark });
  const toast = useOutcomeToast();

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each time the sheet opens
  useEffect(() => {
    dispatch(_wl_page_activity_video(activity.id)).catch(() => undefined);
    if (tp) dispatch(_wlDailyProgramAnalytics('wl_daily_program_view'));
    dispatch(beginActivity());
  }, []);

  const record = (kind: HistoryKind, mark: Mark) => {
    dispatch(reportFeedback(kind, mark));
    dispatch(isActionsPerformed(true));
    dispatch(recordOutcome(kind, mark, isShowActions));
    toast.show(kind, mark);
  };
  const rate = (kind: HistoryKind, mark: Mark) => {
    if (kind !== 'completed') next.rated();
    record(kind, mark);
  };
  const onPlay = (isFirst: boolean) => {
    if (tp && isFirst) dispatch(_wlDailyProgramAnalytics('wl_daily_program_play'));
    dispatch(reportVisit(activity.id, TYPE_VIDEO, isShowActions)).catch(() => undefined);
  };

  return (
    <View style={styles.sheet}>
      <OutcomeToast text={toast.text} />
      <ScrollView contentContainerStyle={styles.page}>
        <ActivityVideo
          key={next.position}
          activity={activity}
          isNext={next.position > 0}
          onPlay={onPlay}
          atEnd={(size) => (
            <ActivityOverlay
              {...size}
              activities={activitiesCarouselData}
              activityId={activity.id}
              tp={tp}
              onChoose={next.choose}
            />
          )}
        />
        {canMark && <OutcomeButtons entry={entry} day={tdate} onPress={rate} />}
        <InfoRow
          activity={activity}
          bookmark={canMark ? { isSet: (entry?.f ?? 0) > 0, onPress: (mark) => record('favorites', mark) } : undefined}
        />
        <TitleText role="heading" title={language === 'es' ? activity.title_es : activity.title} style={styles.title} />
        <Tabs activity={activity} closeWithoutPopup={closeWithoutPopup} />
      </ScrollView>
      <Popup visible={next.isAsking} label={strings('how_was_this_activity_description')} dim={0.56} entrance="drop">
        <HowWasYourActivity
          kidName={kid?.name ?? ''}
          entry={entry}
          onAnswer={(kind, mark) => {
            record(kind, mark);
            next.goOn();
          }}
          onClose={next.decline}
        />
      </Popup>
    </View>
  );
}

interface InfoRowProps {
  activity: ExerciseRecord;
  bookmark?: { isSet: boolean; onPress: (mark: Mark) => void };
}

function InfoRow({ activity, bookmark }: InfoRowProps) {
  const [isExplaining, setExplaining] = useState(false);
  const views = activity.view_count ? `${numFormatterActivity(activity.view_count)} ${strings('views')}` : '';
  return (
    <View style={styles.info}>
      <CategoryImage category={activity.category} size={15} />
      <DefaultText title={activity.category} style={styles.category} />
      <DefaultText title={views} style={styles.views} />
      <IconButton
        name="information-outline"
        color={COLORS.subHeaderBlur}
        label={strings('136')}
        onPress={() => setExplaining(true)}
      />
      {bookmark && (
        <IconButton
          name="bookmark-outline"
          color={bookmark.isSet ? COLORS.catSpeechTint : COLORS.subSideHeader}
          label={strings('bookmark')}
          aria-pressed={bookmark.isSet}
          onPress={() => bookmark.onPress(bookmark.isSet ? -1 : 1)}
        />
      )}
      <ActivityHelper
        activityLabel={activity.activity_label}
        showActivityHelper={isExplaining}
        _onClose={() => setExplaining(false)}
      />
    </View>
  );
}

function Tabs({ activity, closeWithoutPopup }: { activity: ExerciseRecord; closeWithoutPopup: () => void }) {
  const language = useAppSelector((state) => state.language.language);
  const affiliates = useAppSelector((state) => state.affiliates.affiliates);
  const products = useMemo(() => productsOf(activity.id, affiliates), [activity.id, affiliates]);
  const [chosen, setChosen] = useState<'about' | 'products'>('about');
  const tabs = products.length > 0 ? (['about', 'products'] as const) : (['about'] as const);
  const selected = products.length > 0 ? chosen : 'about';

  const go = (route: string) => () => {
    closeWithoutPopup();
    navigate(route);
  };
  return (
    <View>
      <DetailTabs tabs={tabs} selected={selected} onSelect={setChosen} />
      {selected === 'about' ? (
        <AboutComponent
          activity={activity}
          onPressMilestones={go('MilestonesTab')}
          onPressMaterials={go('MaterialsAndProductsStack')}
        />
      ) : (
        <View style={styles.products}>
          {products.map((product) => (
            <ProductRow key={product.id} product={product} language={language} />
          ))}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  sheet: { flex: 1 },
  page: { paddingBottom: 40, gap: 12 },
  info: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingLeft: 16, paddingRight: 8 },
  category: { fontSize: FONTSIZE.bodyText, color: COLORS.slateGray },
  views: { flex: 1, fontSize: FONTSIZE.bodyText, color: COLORS.subHeaderBlur },
  title: { marginHorizontal: 16, fontSize: FONTSIZE.headerTitle },
  products: { padding: 16, gap: 14 },
});
