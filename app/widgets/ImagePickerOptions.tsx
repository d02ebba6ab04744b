/*
 * Shows a popup with a heading and three choices: take a photo, choose one from the gallery, or
 * cancel. It keeps no state: each press goes straight to a callback, and the popup stays until the
 * caller passes a false `isVisible`.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import { COLORS, FONTS, FONTSIZE } from '../config/constants';
import { strings } from '../config/strings';
import { useWindowSize } from '../platform/device';
import { Popup } from './Popup';
import { Touchable } from './Touchable';
import { DefaultText } from './texts';

interface ImagePickerOptionsProps {
  isVisible: boolean;
  takePhotoPress: () => void;
  chooseGalleryPress: () => void;
  /**
   * Serves both the cancel button and the popup's own request to close, so it must bear being
   * called from either.
   */
  modalClose: () => void;
}

/** Asks where a photo comes from. The caller hides it in each of the three actions. */
export function ImagePickerOptions({
  isVisible,
  takePhotoPress,
  chooseGalleryPress,
  modalClose,
}: ImagePickerOptionsProps) {
  // The width is worked out at each render, since the style sheet is built only once: a window 400
  // wide gives a panel of 280.
  const { width } = useWindowSize();
  return (
    <Popup
      visible={isVisible}
      label={strings('select_a_Photo')}
      onClose={modalClose}
      style={[styles.panel, { width: width * 0.7 }]}
    >
      <DefaultText
        title={strings('select_a_Photo')}
        role="heading"
        aria-level={1}
        style={[styles.text, styles.heading]}
      />
      <Touchable onPress={takePhotoPress}>
        <DefaultText title={strings('take_photo')} style={styles.text} />
      </Touchable>
      <Touchable onPress={chooseGalleryPress}>
        <DefaultText title={strings('choose_from_gallery')} style={styles.text} />
      </Touchable>
      <Touchable onPress={modalClose} style={styles.cancel}>
        <DefaultText title={strings('302').toUpperCase()} style={styles.cancelText} />
      </Touchable>
    </Popup>
  );
}

/**
 * Shared by the heading and the two photo choices; the heading lays its bold font and margins over
 * it.
 */
const text: TextStyle = { color: COLORS.defaultText, fontSize: FONTSIZE.titleSize };

const styles = StyleSheet.create({
  panel: {
    minHeight: 250,
    padding: 15,
    justifyContent: 'space-between',
    backgroundColor: 'white',
    borderRadius: 8,
  },
  text,
  heading: { fontFamily: FONTS.fontDefaultBold, marginVertical: 10 },
  cancel: { alignSelf: 'flex-end', alignItems: 'flex-end' },
  cancelText: { color: COLORS.blueColor, fontSize: FONTSIZE.subTitleSize },
});
