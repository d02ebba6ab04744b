/*
 * Lays out buttons, checkboxes, cards and a dialog in blocks, each headed by the names of the
 * widgets in it. Variants stand next to each other, such as enabled, disabled and processing, or a
 * short label and LONG, so that a change of style can be compared at a glance. Only the first
 * checkbox has state behind it; the other samples get fixed props and a handler that does nothing,
 * or none.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { COLORS } from '../../config/constants';
import { strings } from '../../config/strings';
import { ActionBar } from '../ActionBar';
import { Button } from '../Button';
import { Card } from '../Card';
import { Checkbox } from '../Checkbox';
import { CloseIcon, TopCloseIcon } from '../closeIcons';
import { Dialog } from '../Dialog';
import { PopUpCard } from '../PopUpCard';
import { IconButton } from '../Touchable';
import { DefaultText } from '../texts';
import { LONG, Sample } from './Sample';

/**
 * Keeps a sample tappable without any effect. Leaving onPress out is not the same: Touchable then
 * sets no accessibility tap on iOS.
 */
const nothing = () => undefined;

export function Buttons() {
  // Checkbox is told its state from outside, so the tap has to flip this value for the tick to
  // change. The second box is given a constant and has nothing to flip.
  const [checked, setChecked] = useState(false);
  return (
    <>
      <Sample name="Button">
        <Button label={strings('save')} onPress={nothing} />
        <Button label={strings('save')} disabled />
        <Button label={strings('save')} isBraintreeProcessing disabled />
        <Button label={strings('next')} rightArrow />
        <Button label={LONG} textStyle={{ fontSize: 15 }} />
      </Sample>
      <Sample name="IconButton">
        <View style={styles.row}>
          <IconButton name="heart-outline" label="Like" onPress={nothing} />
          <IconButton name="heart" color={COLORS.red_text} label="Liked" onPress={nothing} />
          <IconButton name="share" label="Share" disabled />
        </View>
      </Sample>
      <Sample name="Checkbox">
        <Checkbox label={strings('delete_yes')} checked={checked} onPress={() => setChecked(!checked)} />
        <Checkbox label={LONG} checked onPress={nothing} />
        <Checkbox label="Disabled" disabled />
      </Sample>
      <Sample name="TopCloseIcon, CloseIcon, ActionBar">
        <TopCloseIcon onBackPress={nothing} />
        <View style={styles.corner}>
          <CloseIcon onPress={nothing} iconColor={COLORS.primary} />
        </View>
        <ActionBar title="Title" subtitle="Subtitle" isSubtitle onPress={nothing} />
      </Sample>
      <Sample name="Card, PopUpCard">
        <Card>
          <DefaultText title="A card" />
        </Card>
        <PopUpCard close onPressClose={nothing} header customHeader category="Speech" style={styles.popUp}>
          <DefaultText title="With a category" />
        </PopUpCard>
        <PopUpCard header customHeader isCustom name="height" color={COLORS.primary} style={styles.popUp}>
          <DefaultText title={LONG} />
        </PopUpCard>
      </Sample>
      <Sample name="Dialog">
        <Dialog title="Ana" baby="Leo" onYes={nothing} onNo={nothing} />
      </Sample>
    </>
  );
}

/**
 * The close icon is positioned absolutely and adds no height to its parent. The 60 makes room for
 * a touch area of 44 with a margin of 8 above and below; without it the icon would lie over the
 * bar that follows.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  corner: { height: 60 },
  popUp: { marginTop: 30, paddingBottom: 40 },
});
