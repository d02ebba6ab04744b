import { useEffect, useMemo, useState } from 'react';
import { getBrowseAgeClickEvent, getBrowseTopicEvent, getFeedBrowseTopicEvent } from '../../../config/classTopics';
import { strings } from '../../../config/strings';
import { report } from '../../../core/analytics/report';
import { type RouteParams, useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AgeEntry, TopicEntry } from '../records';
import { BrowseByAgeCard } from '../widgets/BrowseByAgeCard';
import { BrowseByTopicCard } from '../widgets/BrowseByTopicCard';
import { EntryClasses } from './topics/EntryClasses';

type AgeParams = Extract<RouteParams<'BrowseTopicDetails'>, { isBrowseByAge: true }>;
type TopicParams = Exclude<RouteParams<'BrowseTopicDetails'>, AgeParams>;

/** The classes of one topic or of one age, and the way to the others. */
export function BrowseTopicDetails() {
  const params = useRouteParams<'BrowseTopicDetails'>();
  return params.isBrowseByAge ? (
    <ClassesByAge key={params.browseByAge.id} {...params} />
  ) : (
    <ClassesByTopic key={params.browseTopic.classes_topic_id} {...params} />
  );
}

const NO_TOPICS: TopicEntry[] = [];

function ClassesByTopic({ browseTopic, topicsList = NO_TOPICS, parent }: TopicParams) {
  const tags = useAppSelector(({ learn }) => learn.topicTags);
  const tagOf = (topic: TopicEntry) => tags.find(({ id }) => id === topic.classes_topic_id);
  const eventOf = parent === 'feed' ? getFeedBrowseTopicEvent : getBrowseTopicEvent;
  const [shown, select] = useReportedChoice(browseTopic, ({ classes_topic_id: topic_id }) => ({
    events: ['wl_classes_topics', eventOf(topic_id)],
    properties: { topic_id },
  }));
  return (
    <EntryClasses
      title={strings('topic_detail')}
      entries={topicsList.filter(tagOf)}
      shown={shown}
      idOf={(topic) => topic.classes_topic_id}
      onSelect={select}
      cardSize={{ width: 300, height: 130 }}
      renderCard={(topic, onPress) => {
        const tag = tagOf(topic);
        return <>{tag && <BrowseByTopicCard topic={tag} browseTopic={topic} onPress={onPress} />}</>;
      }}
    />
  );
}

const NO_AGES: AgeEntry[] = [];

function ClassesByAge({ browseByAge, isBrowseByAgeSplash }: AgeParams) {
  const all = useAppSelector(({ learn }) => learn.lmsObj.classes_by_age ?? NO_AGES);
  const ages = useMemo(
    () => (isBrowseByAgeSplash ? [browseByAge].filter((age) => age !== undefined) : all),
    [isBrowseByAgeSplash, browseByAge, all],
  );
  const [shown, select] = useReportedChoice(browseByAge, ({ id: browse_age_id }) => ({
    events: ['wl_classes_age', getBrowseAgeClickEvent(browse_age_id)],
    properties: { browse_age_id },
  }));
  return (
    <EntryClasses
      title={strings('browse_age_detail')}
      entries={ages}
      shown={shown}
      idOf={(age) => age.id}
      onSelect={select}
      cardSize={{ width: 210, height: 100 }}
      renderCard={(age, onPress) => <BrowseByAgeCard item={age} onPress={onPress} isDetailScreen />}
    />
  );
}

interface ChoiceReport {
  events: string[];
  properties: object;
}

/** What the page shows. Each choice is reported, the first one included. */
function useReportedChoice<E>(first: E | undefined, reportOf: (choice: E) => ChoiceReport) {
  const dispatch = useAppDispatch();
  const [chosen, setChosen] = useState(first);
  const reportChoice = (choice: E) => {
    const { events, properties } = reportOf(choice);
    for (const event of events) dispatch(report(event, properties));
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when the page opens
  useEffect(() => {
    if (first) reportChoice(first);
  }, []);
  const choose = (choice: E) => {
    setChosen(choice);
    reportChoice(choice);
  };
  return [chosen, choose] as const;
}
