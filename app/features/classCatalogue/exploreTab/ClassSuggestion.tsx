import { useState } from 'react';
import { report } from '../../../core/analytics/report';
import { useAppDispatch } from '../../../core/store/hooks';
import { SuggestClassButton } from '../widgets/SuggestClassButton';
import { SuggestClassPopup } from '../widgets/SuggestClassPopup';
import { SuggestThankFeedback, useThanks } from '../widgets/SuggestThankFeedback';

/** For parents who have not found their class: asks which one it is. */
export function ClassSuggestion() {
  const dispatch = useAppDispatch();
  const [isAsking, setAsking] = useState(false);
  const thanks = useThanks();
  const suggestClass = () => {
    dispatch(report('wl_classes_suggest_view'));
    setAsking(true);
  };
  return (
    <>
      <SuggestClassButton suggestClass={suggestClass} />
      <SuggestClassPopup visible={isAsking} onClose={() => setAsking(false)} onSent={thanks.show} />
      <SuggestThankFeedback {...thanks} />
    </>
  );
}
