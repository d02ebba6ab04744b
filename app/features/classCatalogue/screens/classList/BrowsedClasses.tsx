import { useAppDispatch } from '../../../../core/store/hooks';
import { usePager } from '../../../../widgets/lists/usePager';
import type { ListRequest } from '../../classLists';
import type { OpenedClass } from '../../records';
import { UpcomingClassCard } from '../../widgets/UpcomingClassCard';
import { useClassActions } from '../useClassActions';
import { ClassListPage } from './ClassListPage';
import { CLASSES_A_PAGE, fetchListPage } from './listPages';

interface BrowsedClassesProps {
  title: string;
  request: ListRequest;
  /** Shown while the server's list cannot be had. */
  known: OpenedClass[];
  /** On a list of one instructor's classes the cards need not name the instructor. */
  ofInstructor: boolean;
}

/** A list of the server, page by page. */
export function BrowsedClasses({ title, request, known, ofInstructor }: BrowsedClassesProps) {
  const dispatch = useAppDispatch();
  const actions = useClassActions();
  const { rows, loading, failed, loadMore } = usePager({
    list: JSON.stringify(request),
    pageSize: CLASSES_A_PAGE,
    load: (offset) => dispatch(fetchListPage(request, offset)),
  });
  return (
    <ClassListPage
      title={title}
      classes={failed && rows.length === 0 ? known : rows}
      loading={loading}
      failed={failed}
      onMore={loadMore}
      renderClass={(classObj) => (
        <UpcomingClassCard classObj={classObj} look={ofInstructor ? 'profile' : 'list'} {...actions} />
      )}
    />
  );
}
