import { useState } from 'react';
import type { OpenedClass } from '../../records';
import { UpcomingClassCard } from '../../widgets/UpcomingClassCard';
import { useClassActions } from '../useClassActions';
import { ClassListPage } from './ClassListPage';

interface OwnClassesProps {
  title: string;
  classes: OpenedClass[];
  /** A class that is taken off the user's list leaves it at once. */
  isBookmarks: boolean;
}

/** A list that the app itself keeps. */
export function OwnClasses({ title, classes, isBookmarks }: OwnClassesProps) {
  const [shown, setShown] = useState(classes);
  const { onPress, updateBookmark } = useClassActions();
  const bookmark = (favorite: 0 | 1, classObj: OpenedClass) => {
    const others = shown.filter(({ id }) => id !== classObj.id);
    if (isBookmarks) setShown(favorite ? [classObj, ...others] : others);
    updateBookmark(favorite, classObj);
  };
  return (
    <ClassListPage
      title={title}
      classes={shown}
      renderClass={(classObj) => <UpcomingClassCard classObj={classObj} onPress={onPress} updateBookmark={bookmark} />}
    />
  );
}
