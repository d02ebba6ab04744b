import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { COLORS, FONTSIZE } from '../../../config/constants';
import { strings } from '../../../config/strings';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { showAlert } from '../../../platform/alert';
import { openSettings } from '../../../platform/openLink';
import { pickPhoto } from '../../../platform/photo';
import { DefaultText, ImagePickerOptions } from '../../../widgets';
import { Touchable } from '../../../widgets/Touchable';
import { useSingleTap } from '../../../widgets/useSingleTap';
import { purchaseCardScreen } from '../../classCatalogue/learnActions';
import { changeImage } from '../addChildActions';

const camera = require('../../../../src/assets/images/v4/icon-add-picture.png');
const plus = require('../../../../src/assets/images/v4/ico-add.png');

interface PhotoChoiceProps {
  /** The address of the photo that the server has. */
  stored?: string;
  disabled?: boolean;
}

/** The child's photo, which a tap replaces. The new one is sent with the form. */
export function PhotoChoice({ stored, disabled = false }: PhotoChoiceProps) {
  const dispatch = useAppDispatch();
  const picked = useAppSelector((state) => state.addChild.imageSource);
  const [choosing, setChoosing] = useState(false);
  const photo = picked ? picked.uri : stored;

  const open = () => {
    dispatch(purchaseCardScreen(true)); // camera and gallery send the app to the background: its return means nothing
    setChoosing(true);
  };
  const end = () => setTimeout(() => dispatch(purchaseCardScreen(false)), 2000);
  const close = () => {
    setChoosing(false);
    end();
  };
  const pick = useSingleTap(async (from: 'camera' | 'gallery') => {
    setChoosing(false);
    const picked = await pickPhoto(from);
    if (typeof picked === 'object') dispatch(changeImage(picked));
    else if (picked === 'barred') sayBarred();
    else if (picked === 'failed') showAlert('', strings('photo_failed'));
    end();
  });

  return (
    <>
      <Touchable label={strings('addPhoto')} onPress={open} disabled={disabled} style={styles.choice}>
        <View style={[styles.round, photo === undefined && styles.empty, disabled && !photo && styles.fixed]}>
          <Image source={photo ? { uri: photo } : camera} style={photo ? styles.photo : styles.camera} />
        </View>
        {!photo && !disabled && <Image source={plus} style={styles.plus} />}
        {!disabled && <DefaultText title={strings('addPhoto')} style={styles.label} />}
      </Touchable>
      <ImagePickerOptions
        isVisible={choosing}
        takePhotoPress={() => pick('camera')}
        chooseGalleryPress={() => pick('gallery')}
        modalClose={close}
      />
    </>
  );
}

const sayBarred = () =>
  showAlert(strings('camera_barred'), strings('camera_barred_details'), [
    { text: strings('later_text') },
    { text: strings('open_settings'), onPress: openSettings },
  ]);

const SIZE = 100;

const styles = StyleSheet.create({
  choice: { alignSelf: 'center', alignItems: 'center' },
  round: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    overflow: 'hidden',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.articleBg,
  },
  fixed: { opacity: 0.5 },
  empty: { borderWidth: 1, borderColor: COLORS.InputBorder },
  photo: { width: SIZE, height: SIZE },
  camera: { width: 50, height: 50 },
  plus: { position: 'absolute', top: SIZE - 28, right: 4, width: 26, height: 26 },
  label: { marginTop: 6, fontSize: FONTSIZE.subTitleSize, color: COLORS.slateGray },
});
