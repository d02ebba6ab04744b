import { Image, type ImageSourcePropType, type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../config/constants';
import { Circle, Svg } from '../platform/svg';
import { DefaultText } from './texts';

interface ProgressSpinnerProps {
  value?: number;
  valueString?: string;
  radius?: number;
  borderWidth?: number;
  progressColor?: string;
  shadowColor?: string;
  bgcolor?: string;
  /** Above the text. */
  picture?: ImageSourcePropType;
  style?: StyleProp<TextStyle>;
}

/** A ring filled to a percentage. Zero and empty texts count as not given. */
export function ProgressSpinner({ value, valueString = '60%', style, ...look }: ProgressSpinnerProps) {
  const percent = Math.min(Math.max(value || 0, 0), 100);
  const radius = look.radius || 28;
  const width = look.borderWidth || 4;
  const middle = radius - width / 2;
  const length = 2 * Math.PI * middle;
  const ring = { cx: radius, cy: radius, r: middle, strokeWidth: width };
  return (
    <View
      accessible
      role="progressbar"
      aria-label={valueString}
      aria-valuenow={percent}
      aria-valuemin={0}
      aria-valuemax={100}
      style={[styles.box, { width: radius * 2, height: radius * 2 }]}
    >
      <Svg width={radius * 2} height={radius * 2} style={StyleSheet.absoluteFill}>
        <Circle {...ring} stroke={look.shadowColor || '#999'} fill={look.bgcolor || '#fff'} />
        {percent > 0 && (
          <Circle
            {...ring}
            stroke={look.progressColor || '#97C940'}
            fill="none"
            strokeDasharray={[(length * percent) / 100, length]}
            transform={`rotate(-90 ${radius} ${radius})`}
          />
        )}
      </Svg>
      {look.picture && <Image source={look.picture} style={{ width: radius * 0.7, height: radius * 0.7 }} />}
      <DefaultText title={valueString} fontScaling={false} style={[styles.text, style]} />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: FONTSIZE.titleSize, color: COLORS.bodyText, fontFamily: FONTS.SFUITextRegular },
});
