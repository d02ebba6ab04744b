import { useRouteParams } from '../../../core/navigation/useRouteParams';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import type { AppThunk, RootState } from '../../../core/store/types';
import type { Page } from '../../../widgets/lists/pager';
import { usePager } from '../../../widgets/lists/usePager';
import { customPages } from '../browse';
import { customClassesByIds } from '../loadClasses';
import { wholePage } from '../missingRecords';
import type { JoinedClass } from '../records';
import { UpcomingClassCard } from '../widgets/UpcomingClassCard';
import { ClassListPage } from './classList/ClassListPage';
import { useClassActions } from './useClassActions';

const pagesOf = ({ learn }: RootState) => customPages(learn.lmsObj);

/** The pages are counted here, not the classes: the list itself comes with the catalogue. */
const fetchCustomPage =
  (page: number): AppThunk<Promise<Page<JoinedClass> | undefined>> =>
  async (dispatch, getState) => {
    const pages = pagesOf(getState());
    const ids = pages[page] ?? [];
    const rows = await wholePage(ids.length, () => dispatch(customClassesByIds(ids)));
    return rows && { rows, received: 1, more: page + 1 < pages.length };
  };

/** The classes that have been chosen by hand. */
export function CustomClassesList() {
  const { title, classes } = useRouteParams<'CustomClassesList'>();
  const dispatch = useAppDispatch();
  const actions = useClassActions();
  const hasMore = useAppSelector((state) => pagesOf(state).length > 1);
  const { rows, loading, failed, loadMore } = usePager({
    list: 'custom',
    pageSize: 1,
    load: (page) => dispatch(fetchCustomPage(page)),
    first: classes.length > 0 ? { rows: classes, received: 1, more: hasMore } : undefined,
  });
  return (
    <ClassListPage
      title={title}
      classes={rows}
      loading={loading}
      failed={failed}
      onMore={loadMore}
      renderClass={(classObj) => <UpcomingClassCard classObj={classObj} {...actions} />}
    />
  );
}
