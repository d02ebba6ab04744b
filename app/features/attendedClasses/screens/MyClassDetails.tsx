/*
 * Builds the page of a booked class from the route's params, the store and the hooks of the class
 * page. MyClassDetails only keys the page by class and date; HeldClassPage holds the chosen tab
 * and whether the review sheet is open. Lessons decide whether there is a tab for resources, and
 * the type of the class whether there is a chat and which view the lessons get. A chat target can
 * switch the tab from outside, and for a 1on1 chat it opens the chat screen as well.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { ON_DEMAND } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { navigate } from '../../../core/navigation/service';
import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { navigateToChat } from '../../classCatalogue/learnActions';
import { ClassDetailTopView } from '../../classEnrolment/widgets/ClassDetailTopView';
import { ClassPage } from '../../classEnrolment/widgets/ClassPage';
import { Overview } from '../../classEnrolment/widgets/Overview';
import { RelatedClasses } from '../../classEnrolment/widgets/RelatedClasses';
import { Agenda } from '../agenda/Agenda';
import { attachmentsOf } from '../classPage/attachments';
import { ChatTab } from '../classPage/ChatTab';
import { useDates, useLessons, useTeacher } from '../classPage/heldClass';
import { leaveClass } from '../classPage/leaveClass';
import { OnDemandLessons } from '../classPage/OnDemandLessons';
import { PurchaseShareCard } from '../classPage/PurchaseShareCard';
import { ResourcesTab } from '../classPage/ResourcesTab';
import { unreadIn, useChatNews } from '../classPage/useChatNews';
import { useChatTarget } from '../classPage/useChatTarget';
import type { ClassPageParams } from '../records';
import { ClassReviewPopup } from '../reviews/ClassReviewPopup';
import { useOnDemandWay } from '../useOnDemandWay';

/** The page of a booked class. With another class or other dates it starts again. */
export function MyClassDetails() {
  const params = useRouteParams<'MyClassDetails'>();
  const dispatch = useAppDispatch();
  // Only the cleanup does anything, and it runs when the screen goes, not when new params merely
  // change the key below.
  useEffect(() => () => void dispatch(navigateToChat(false)), [dispatch]); // the next class has its own lessons
  // New params with the same two ids keep the chosen tab and an open review.
  return <HeldClassPage key={`${params.class.id} ${params.class.classes_schedule_id}`} {...params} />;
}

/**
 * The tab is remembered by name, as its index shifts: chat is the fourth tab when there are
 * attachments and the third without them.
 */
type Tab = 'overview' | 'lessons' | 'resources' | 'chat';

/**
 * The remaining params, gathered in origin, tell leaveClass where the way back leads.
 */
function HeldClassPage({ class: opened, scheduleSessions, myClassObj, ...origin }: ClassPageParams) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const teacher = useTeacher(opened);
  // The teacher from the hook replaces the one in the params. Overview, agenda, chat and review
  // get this object, the other parts the class as it was opened.
  const selectedClass = { ...opened, teacher };
  const lessons = useLessons(opened);
  const isOnDemand = opened.type === ON_DEMAND;
  useOnDemandWay(isOnDemand);
  // sendReview sets this flag in the store once a review has arrived, so the way to the review
  // goes without a reload.
  const isReviewed = useAppSelector(({ learn }) => learn.myClassesReviewStatus[opened.id]?.reviewFlag === 1);
  // Looks among the active enrolments only; for any other class it is undefined, and the params
  // have to do.
  const listed = useAppSelector(({ learn }) =>
    learn.myClassesObj.active?.find((held) => held.classes_schedule_id === opened.classes_schedule_id),
  );
  // A fresh booking is listed with registration id 0 until the server has told the real one. That
  // is why || is used: ?? would keep the 0 instead of taking the id from the params.
  const registrationId = listed?.classes_registrations_id || myClassObj?.classes_registrations_id;
  const dates = useDates(scheduleSessions, listed);
  const [isReviewing, setReviewing] = useState(false);
  const [tab, setTab] = useState<Tab>('lessons');
  const news = useChatNews(opened.classes_schedule_id);
  // The class chat is shown in the tab itself, whereas a 1on1 chat opens its own screen on top,
  // with the chat tab waiting beneath it.
  const forgetChat = useChatTarget(selectedClass, news.refreshStatus, (kind, chatStatus) => {
    setTab('chat');
    if (kind === '1on1') navigate('ChatComponent', { chatType: kind, selectedClass, chatStatus });
  });

  const attachments = attachmentsOf(lessons);
  const hasNews = unreadIn(news.status, opened.type === 'private') > 0;
  const tabs: { tab: Tab; title: string; isMarked?: boolean }[] = [
    { tab: 'overview', title: strings('overview') },
    { tab: 'lessons', title: strings('454') },
    ...(attachments.length > 0 ? [{ tab: 'resources' as const, title: strings('resources') }] : []),
    ...(isOnDemand ? [] : [{ tab: 'chat' as const, title: strings('chat'), isMarked: hasNews }]),
  ];
  // An on-demand class can be reviewed at any time, one with dates only if it was not opened as
  // still to come. A missing isActiveClasses counts as not to come.
  const canReview = !isReviewed && (isOnDemand || !origin.isActiveClasses);
  return (
    <>
      <ClassPage
        classObj={opened}
        onBack={() => dispatch(leaveClass(origin, navigation.goBack))}
        header={
          <ClassDetailTopView
            selectedClass={opened}
            classSessions={lessons}
            onReviewClick={canReview ? () => setReviewing(true) : undefined}
          />
        }
        tabs={tabs}
        index={tabs.findIndex((shown) => shown.tab === tab)}
        onIndexChange={(index) => {
          // Called when the tab changes on the page itself; the callback of useChatTarget sets the
          // tab without it.
          forgetChat();
          // An index outside the list falls back to the overview, which is there for every class.
          setTab(tabs[index]?.tab ?? 'overview');
        }}
        bottomSpace={isOnDemand ? 50 : 150}
      >
        {tab === 'overview' && <Overview selectedClass={selectedClass} />}
        {tab === 'lessons' && isOnDemand && <OnDemandLessons selectedClass={opened} lessons={lessons} />}
        {tab === 'lessons' && !isOnDemand && (
          <Agenda
            selectedClass={selectedClass}
            scheduleSessions={dates}
            classSessions={lessons}
            registrationId={registrationId}
          />
        )}
        {tab === 'resources' && <ResourcesTab attachments={attachments} materials={opened.materials} />}
        {tab === 'chat' && <ChatTab selectedClass={selectedClass} {...news} />}
        {tab !== 'chat' && <RelatedClasses selectedClass={opened} />}
      </ClassPage>
      <ClassReviewPopup
        isDismissible
        selectedClass={isReviewing ? selectedClass : undefined}
        onClose={() => setReviewing(false)}
      />
      <PurchaseShareCard selectedClass={opened} />
    </>
  );
}
