import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { DefaultText, InputValidator } from '../../../widgets';

type LabelledFieldProps = Omit<ComponentProps<typeof InputValidator>, 'placeholder' | 'style'> & { label: string };

/** A bordered field under its name. */
export const LabelledField = ({ label, editable = true, ...rest }: LabelledFieldProps) => (
  <>
    <DefaultText title={label} aria-hidden style={styles.label} />
    <InputValidator
      {...rest}
      editable={editable}
      placeholder={label}
      style={[styles.field, !editable && styles.fixed]}
    />
  </>
);

const styles = StyleSheet.create({
  label: { fontSize: FONTSIZE.subTitleSize, color: COLORS.slateGray, marginBottom: 6 },
  field: { marginBottom: 14 },
  fixed: { opacity: 0.5 },
});
