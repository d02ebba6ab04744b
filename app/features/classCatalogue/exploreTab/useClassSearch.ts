import { useRef, useState } from 'react';
import { report } from '../../../core/analytics/report';
import { useAppDispatch } from '../../../core/store/hooks';
import type { ClassType } from '../../../data/database/records';
import type { JoinedClass } from '../records';
import { type FoundClass, searchClasses } from '../requests';
import { firstTypeFound, matchingClasses } from './matchingClasses';

/** The server's answer names the instructor in fields of its own, with both names in one. */
function withTeacher(found: FoundClass) {
  const [first_name, ...last] = (found.teacher_name ?? '').trim().split(' ');
  const teacher = first_name ? { first_name, last_name: last.join(' '), image: found.teacher_image } : undefined;
  return { ...found, teacher };
}

export type SearchResult = JoinedClass | ReturnType<typeof withTeacher>;

interface Results {
  classes: SearchResult[];
  isFromServer: boolean;
  type: ClassType;
}

/**
 * The search by keyword. The server does it; if that fails, the classes of the tab are searched.
 *
 * @param loadedClasses the classes of the tab
 * @param onToggle called when the results appear or go away
 */
export function useClassSearch(loadedClasses: () => JoinedClass[], onToggle: () => void) {
  const dispatch = useAppDispatch();
  const [text, setText] = useState('');
  const [isOpen, setOpen] = useState(false);
  const [isSearching, setSearching] = useState(false);
  const [results, setResults] = useState<Results>({ classes: [], isFromServer: false, type: 'live' });
  const latest = useRef({ text, loadedClasses });
  latest.current = { text, loadedClasses };
  const searches = useRef(0);

  const search = async () => {
    searches.current += 1;
    const number = searches.current;
    setSearching(true);
    const answer = await dispatch(searchClasses(text));
    if (number !== searches.current) return;
    const isFromServer = answer !== 'FAILED';
    const candidates = isFromServer ? answer.map(withTeacher) : latest.current.loadedClasses();
    const classes = matchingClasses<SearchResult>(candidates, latest.current.text);
    dispatch(report('wl_explore_search'));
    setSearching(false);
    setResults({ classes, isFromServer, type: firstTypeFound(classes) });
  };

  const toggle = () => {
    if (isOpen) setText('');
    else if (text) search();
    else return;
    setOpen(!isOpen);
    onToggle();
  };
  /** The keyboard's search key also repeats a search, and ends it when nothing is left to look for. */
  const submit = () => (isOpen && text ? search() : toggle());

  return {
    text,
    setText,
    isOpen,
    isSearching,
    results,
    selectType: (type: ClassType) => setResults((shown) => ({ ...shown, type })),
    toggle,
    submit,
  };
}

export type ClassSearch = ReturnType<typeof useClassSearch>;
