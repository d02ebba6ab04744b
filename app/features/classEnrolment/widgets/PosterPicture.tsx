import { Image, type ImageProps } from 'react-native';
import { classPicture } from '../../../data/pictures';
import { usePicture } from '../../../data/usePicture';
import type { ShownClass } from '../../classCatalogue/cardRules';

interface PosterPictureProps extends Omit<ImageProps, 'source'> {
  classObj: Pick<ShownClass, 'mdate' | 'image_url'>;
}

/** The large picture of a class; a placeholder until it is there. */
export function PosterPicture({ classObj, ...image }: PosterPictureProps) {
  const address = usePicture(classPicture(classObj));
  return <Image source={address ? { uri: address } : PLACEHOLDER} resizeMode="cover" aria-hidden {...image} />;
}

const PLACEHOLDER = require('../../../../src/assets/images/v4/class_placeholder.png');
