/*
 * Holds the short videos of the feed as fixed records, each with its name in both languages, a
 * category, icon names for the picture and starting counts.
 */
import type { FeedVideoContent } from './types';

/**
 * Link and shares are optional: video 1 has both, the others have neither, so a reader must cope
 * with undefined. The motif is split at single spaces and each name looked up in the icon set by
 * texts.test.ts.
 */
export const feedVideos: FeedVideoContent[] = [
  {
    id: 1,
    name: { en: 'Tummy time with a picture book', es: 'Boca abajo con un libro de dibujos' },
    category: 1,
    link: '/activities/91',
    motif: 'baby open-book',
    views: 1500,
    likes: 120,
    shares: 11,
  },
  {
    id: 2,
    name: { en: 'Three games with one scarf', es: 'Tres juegos con una mascada' },
    category: 3,
    motif: 'scarf baby',
    views: 999,
    likes: 80,
  },
  {
    id: 3,
    name: { en: 'Two songs for the bath', es: 'Dos canciones para el baño' },
    category: 4,
    motif: 'bathtub musical-notes',
    views: 420,
    likes: 35,
  },
  {
    id: 4,
    name: { en: 'Paint the wall with water', es: 'Pintar la pared con agua' },
    category: 2,
    motif: 'paintbrush droplet',
    views: 101,
    likes: 9,
  },
];
