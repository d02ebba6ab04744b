import { type ReactNode, useRef, useState } from 'react';
import type { View } from 'react-native';
import { showAlert } from '../../platform/alert';
import { showToast } from '../../platform/toast';
import { BottomSheet } from '../BottomSheet';
import { Button } from '../Button';
import { Confetti } from '../Confetti';
import { DateTimeModal } from '../DateTimeModal';
import { ImagePickerOptions } from '../ImagePickerOptions';
import { Loader } from '../Loader';
import { useAnchor } from '../layers/anchor';
import { Popover } from '../Popover';
import { PopUpCard } from '../PopUpCard';
import { Popup } from '../Popup';
import { Touchable } from '../Touchable';
import { DefaultText } from '../texts';
import { LONG, Sample } from './Sample';

export function Overlays() {
  const anchor = useRef<View>(null);
  const popover = useAnchor(anchor);
  return (
    <>
      <Sample name="showAlert, showToast">
        <Button label="Two alerts" onPress={twoAlerts} />
        <Button label="Toast" onPress={() => showToast('Added to your calendar')} />
      </Sample>
      <Sample name="Popup">
        <Opened label="Popup">
          {(visible, close) => (
            <Popup visible={visible} onClose={close} label="A popup">
              <PopUpCard close onPressClose={close}>
                <DefaultText title={LONG} />
              </PopUpCard>
            </Popup>
          )}
        </Opened>
        <Opened label="Photo source">
          {(visible, close) => (
            <ImagePickerOptions
              isVisible={visible}
              takePhotoPress={close}
              chooseGalleryPress={close}
              modalClose={close}
            />
          )}
        </Opened>
      </Sample>
      <Sample name="BottomSheet, DateTimeModal">
        <Opened label="Sheet">
          {(visible, close) => (
            <BottomSheet
              visible={visible}
              onClose={close}
              label="A sheet"
              full
              header={<DefaultText title="A sheet" />}
            >
              <Button label="Close sheet" onPress={close} />
            </BottomSheet>
          )}
        </Opened>
        <Opened label="Time">
          {(visible, close) => (
            <DateTimeModal
              mode="time"
              isVisible={visible}
              header="Every day at"
              confirmText="Set"
              cancelText="Cancel"
              onConfirm={close}
              onCancel={close}
            />
          )}
        </Opened>
      </Sample>
      <Sample name="Popover">
        <Touchable ref={anchor} onPress={popover.open}>
          <DefaultText title="Leo, 8 months" />
        </Touchable>
        <Popover anchor={popover.frame} label="Children" onClose={popover.close}>
          <Touchable onPress={popover.close}>
            <DefaultText title="Mia" />
          </Touchable>
        </Popover>
      </Sample>
      <Sample name="Loader, Confetti">
        <Opened label="Loader for a second">{(visible) => <Loader loading={visible} />}</Opened>
        <Opened label="Confetti">{(visible) => visible && <Confetti />}</Opened>
      </Sample>
    </>
  );
}

function twoAlerts() {
  showAlert('Delete this child?', 'Everything that belongs to it goes, too.', [
    { text: 'No', style: 'cancel' },
    { text: 'Yes', style: 'destructive' },
  ]);
  showAlert('Second alert', 'It waited for the first.');
}

interface OpenedProps {
  label: string;
  children: (visible: boolean, close: () => void) => ReactNode;
}

/** A button that shows something. If that has no way out, it closes by itself. */
function Opened({ label, children }: OpenedProps) {
  const [visible, setVisible] = useState(false);
  const close = () => setVisible(false);
  const open = () => {
    setVisible(true);
    if (children.length < 2) setTimeout(close, 1500);
  };
  return (
    <>
      <Button label={label} onPress={open} />
      {children(visible, close)}
    </>
  );
}
