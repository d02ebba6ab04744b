import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { HtmlElement } from './safeHtml';

type HtmlPictureProps = Pick<HtmlElement, 'address' | 'alt' | 'width' | 'height'>;

/** A picture in its own proportions, never wider than the text. */
export function HtmlPicture({ address = '', alt, width, height }: HtmlPictureProps) {
  const [proportions, setProportions] = useState(width && height ? width / height : undefined);

  useEffect(() => {
    let wanted = true;
    Image.getSize(
      address,
      (itsWidth, itsHeight) => wanted && itsHeight > 0 && setProportions(itsWidth / itsHeight),
      () => undefined,
    );
    return () => {
      wanted = false;
    };
  }, [address]);

  if (!proportions) return null;
  return (
    <View style={[styles.place, { maxWidth: width }]}>
      <Image
        source={{ uri: address }}
        {...(alt && { alt, 'aria-label': alt, role: 'img' })}
        resizeMode="contain"
        style={{ width: '100%', aspectRatio: proportions }}
      />
    </View>
  );
}

const styles = StyleSheet.create({ place: { width: '100%', marginBottom: 10 } });
