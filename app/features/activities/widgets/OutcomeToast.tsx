import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FONTS, FONTSIZE } from '../../../config/constants';
import { LIVE, useAnnounced } from '../../../platform/announce';
import { DefaultText } from '../../../widgets';
import type { HistoryKind, Mark } from '../../children/marks';
import { outcomeText } from '../outcomes';

const SHOWN_FOR = 4000;

/** The last mark, as long as its message is shown. */
export function useOutcomeToast() {
  const [outcome, setOutcome] = useState<{ kind: HistoryKind; mark: Mark }>();
  useEffect(() => {
    if (!outcome) return;
    const timer = setTimeout(() => setOutcome(undefined), SHOWN_FOR);
    return () => clearTimeout(timer);
  }, [outcome]);
  return {
    text: outcome && outcomeText(outcome.kind, outcome.mark),
    show: (kind: HistoryKind, mark: Mark) => setOutcome({ kind, mark }),
  };
}

/** Confirms a mark, above everything in the sheet. */
export function OutcomeToast({ text }: { text: string | undefined }) {
  useAnnounced(text);
  return (
    <View style={styles.place} pointerEvents="none" role="status" {...LIVE}>
      {text !== undefined && (
        <View style={styles.box}>
          <DefaultText title={text} style={styles.text} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, bottom: '42%', alignItems: 'center', zIndex: 100 },
  box: {
    minWidth: 160,
    minHeight: 55,
    justifyContent: 'center',
    paddingHorizontal: 14,
    paddingVertical: 8,
    borderRadius: 8,
    backgroundColor: 'black',
  },
  text: { color: 'white', textAlign: 'center', fontSize: FONTSIZE.tabLabel, fontFamily: FONTS.SFUITextMedium },
});
