import { useEffect, useRef } from 'react';
import { useAppSelector } from '../../../../core/store/hooks';
import type { TopicEntry } from '../../records';

interface TopicLink {
  browseTopic?: TopicEntry;
  topicSelected?: number;
}

/** Calls back when a link to another topic is opened while the page shows. */
export function useLinkedTopic(onLink: (topic: TopicEntry) => void) {
  const target = useAppSelector(({ kids }) => (kids.deepLinkDta || undefined) as TopicLink | undefined);
  const selected = target?.topicSelected;
  const last = useRef(selected);
  useEffect(() => {
    if (target?.browseTopic && selected !== last.current) onLink(target.browseTopic);
    last.current = selected;
  });
}
