import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { strings } from '../../../config/strings';
import { DefaultText } from '../../../widgets';
import { isPending } from '../people';
import type { SharedUserRecord } from '../sharedUsers';

type PersonNameProps = Omit<ComponentProps<typeof DefaultText>, 'title'> & { person: SharedUserRecord };

/** A name on one line. Where it is too long it is shortened, never the mark of an invitation that waits. */
export const PersonName = ({ person, style, ...rest }: PersonNameProps) => (
  <View style={styles.line}>
    {person.name !== '' && <DefaultText {...rest} title={person.name} numberOfLines={1} style={[style, styles.name]} />}
    {isPending(person) && <DefaultText title={`(${strings('pending')})`} style={style} />}
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', gap: 5 },
  name: { flexShrink: 1 },
});
