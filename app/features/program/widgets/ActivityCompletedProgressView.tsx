import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { badges } from '../../../config/catalogue/badges';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppSelector } from '../../../core/store/hooks';
import { DefaultText, ProgressSpinner } from '../../../widgets';
import { Popup } from '../../../widgets/Popup';

interface ActivityCompletedProgressViewProps {
  visibleActivityCompleted: boolean;
  /** Today's completion in per cent. */
  todayCompletionValue: number;
  /** The place of the child's badge in the table of badges. */
  badgeStatus: number;
  onClose: () => void;
  /** Drawn above the popup. */
  over?: ReactNode;
}

type Words = [heading: string, ...further: string[]];

function wordsFor(value: number, badgeStatus: number, language: string): Words | undefined {
  if (value === 100) return [strings('Well_Done'), strings('completed_5_activities')];
  const badge = badges[badgeStatus];
  if (value !== 40 || !badge) return undefined;
  return language === 'en'
    ? [badge.heading, badge.title, badge.description]
    : [badge.heading_es, badge.title_es, badge.description_es];
}

/** Praises a parent for the second and for the fifth activity of the day. A tap anywhere ends it. */
export function ActivityCompletedProgressView(props: ActivityCompletedProgressViewProps) {
  const { visibleActivityCompleted, todayCompletionValue: value, badgeStatus, onClose, over } = props;
  const language = useAppSelector((state) => state.language.language);
  const [heading = '', ...further] = wordsFor(value, badgeStatus, language) ?? [];
  return (
    <Popup
      visible={visibleActivityCompleted}
      label={heading || `${value}%`}
      dim={0.56}
      entrance="drop"
      onClose={onClose}
      over={over}
    >
      <Pressable style={styles.box} onPress={onClose} role="button">
        <View style={styles.disc}>
          <ProgressSpinner
            value={value}
            valueString={`${value}%`}
            radius={47}
            borderWidth={7}
            shadowColor="#D3D3D3"
            style={styles.value}
          />
        </View>
        {heading !== '' && <DefaultText role="heading" aria-level={1} title={heading} style={styles.heading} />}
        {further.filter(Boolean).map((text) => (
          <DefaultText key={text} title={text} style={styles.text} />
        ))}
      </Pressable>
    </Popup>
  );
}

const DISC = 120;

const styles = StyleSheet.create({
  box: {
    width: 285,
    marginTop: DISC / 2,
    paddingTop: DISC / 2 + 14,
    paddingBottom: 24,
    paddingHorizontal: 20,
    borderRadius: 14,
    backgroundColor: 'white',
    alignItems: 'center',
    gap: 10,
  },
  disc: {
    position: 'absolute',
    top: -DISC / 2,
    width: DISC,
    height: DISC,
    borderRadius: DISC / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'white',
    boxShadow: '0 2px 8px rgba(41,51,64,0.2)',
  },
  value: { fontSize: FONTSIZE.fontSize18, fontFamily: FONTS.SFUITextBold, color: COLORS.titleText },
  heading: {
    fontFamily: FONTS.SFUITextBold,
    color: COLORS.primary,
    fontSize: FONTSIZE.fontSize18,
    textAlign: 'center',
  },
  text: { color: COLORS.sidetitle, fontSize: FONTSIZE.categoryText, textAlign: 'center' },
});
