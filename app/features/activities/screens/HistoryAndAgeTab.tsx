import { useAppSelector } from '../../../core/store/hooks';
import { hasHistoryTab } from '../selectors';
import { Ages } from './Ages';
import { History } from './History';

/** The last tab of the catalogue. */
export const HistoryAndAgeTab = () => (useAppSelector(hasHistoryTab) ? <History /> : <Ages />);
