import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { Card, DefaultText, Line } from '../../../widgets';

interface ReportPageProps {
  /** Past the age of the program a report only looks back. */
  isOlder: boolean;
  /** What the summary covers. */
  period: string;
  children: ReactNode;
}

export const ReportPage = ({ isOlder, period, children }: ReportPageProps) => (
  <ScrollView
    tabIndex={0}
    style={styles.page}
    contentContainerStyle={styles.content}
    showsVerticalScrollIndicator={false}
  >
    <View style={styles.header}>
      <DefaultText
        role="heading"
        aria-level={1}
        fontScaling={false}
        title={strings(isOlder ? 'historical_Progress_Summary' : 'progress_summary')}
        style={styles.title}
      />
      {!isOlder && <DefaultText fontScaling={false} title={period} style={styles.period} />}
    </View>
    {children}
  </ScrollView>
);

export const Separator = () => <Line color={COLORS.lineShade} customStyle={styles.separator} />;

interface ChartCardProps {
  title: string;
  subtitle: string;
  /** What the chart's lower axis says. */
  footer: string;
  children: ReactNode;
}

export const ChartCard = ({ title, subtitle, footer, children }: ChartCardProps) => (
  <Card>
    <DefaultText role="heading" aria-level={2} title={title} style={styles.cardTitle} />
    <DefaultText title={subtitle} style={styles.subtitle} />
    {children}
    <DefaultText title={footer} style={styles.footer} />
  </Card>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.background },
  content: { paddingHorizontal: 10, paddingBottom: 110 },
  header: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'baseline', gap: 6, padding: 12, paddingHorizontal: 4 },
  title: { fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.headerTitle, color: COLORS.titleText },
  period: { fontSize: FONTSIZE.subTitleSize, color: COLORS.subtext },
  separator: { height: 1, marginVertical: 20 },
  cardTitle: { fontFamily: FONTS.SFUITextSemiBold, fontSize: FONTSIZE.titleSize, color: COLORS.primary },
  subtitle: { marginTop: 4, marginBottom: 14, fontSize: FONTSIZE.bodyText, color: COLORS.subtext },
  footer: { marginTop: 8, textAlign: 'center', fontSize: FONTSIZE.bodyText, color: COLORS.subtext },
});
