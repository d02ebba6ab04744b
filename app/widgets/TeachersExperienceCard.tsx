/*
 * Draws a card with a round picture above a quote made from html. The picture's date and name go
 * through teacherPicture into usePicture, which gives the address to draw. Without an address the
 * coloured circle stays, so the quote keeps its place when the picture arrives.
 */
import { Image, StyleSheet, View } from 'react-native';
import { COLORS } from '../config/constants';
import { teacherPicture } from '../data/pictures';
import { usePicture } from '../data/usePicture';
import { Card } from './Card';
import { Quote } from './html/Quote';

interface TeachersExperienceCardProps {
  /** The date of the picture, which says which version is wanted. */
  teacherMdate?: string | null;
  teacher_image?: string | null;
  /** Html. */
  experienceText: string;
}

/** What an instructor says of a class. */
export function TeachersExperienceCard({ teacherMdate, teacher_image, experienceText }: TeachersExperienceCardProps) {
  const address = usePicture(teacherPicture({ mdate: teacherMdate, image: teacher_image }));
  return (
    <Card>
      <View style={styles.place}>{address && <Image source={{ uri: address }} style={styles.picture} />}</View>
      <Quote html={experienceText} />
    </Card>
  );
}

/**
 * The radius of 30 is half the side of 60, which makes a circle; without the hidden overflow the
 * picture's corners would stick out of it.
 */
const styles = StyleSheet.create({
  place: {
    width: 60,
    height: 60,
    marginBottom: 10,
    borderRadius: 30,
    overflow: 'hidden',
    backgroundColor: COLORS.separator,
  },
  picture: { width: '100%', height: '100%' },
});
