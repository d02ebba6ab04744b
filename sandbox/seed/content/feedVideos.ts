/*
 * Lists the short videos of the feed as plain data, with names in both languages.
 */
import type { FeedVideoContent } from '../../content/types';

/**
 * Link and shares are optional: only the first video has them, so the others show an entry without
 * either.
 */
export const feedVideos: FeedVideoContent[] = [
  {
    id: 1,
    name: { en: 'Three games with a scarf', es: 'Tres juegos con un pañuelo' },
    category: 3,
    link: '/activities/91',
    views: 1500,
    likes: 120,
    shares: 11,
  },
  {
    id: 2,
    name: { en: 'Tummy time without tears', es: 'Boca abajo sin lágrimas' },
    category: 1,
    views: 999,
    likes: 80,
  },
  { id: 3, name: { en: 'Songs for the bath', es: 'Canciones para el baño' }, category: 4, views: 420, likes: 35 },
  { id: 4, name: { en: 'Paint with water', es: 'Pintar con agua' }, category: 2, views: 101, likes: 9 },
];
