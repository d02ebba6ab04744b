import type { ImageSourcePropType } from 'react-native';
import { SAMPLE_FILMS_URL } from './settings';

export interface SampleVideo {
  /** The activity's id in the catalogue. */
  id: string;
  /** Place in the list, from 1. */
  val: number;
  title: string;
  title_es: string;
  descrption: string;
  descrption_es: string;
  image: ImageSourcePropType;
  video: string;
  video_es: string;
}

type Sample = Omit<SampleVideo, 'val' | 'video' | 'video_es'>;

const samples: Sample[] = [
  {
    id: '91',
    title: 'Head Lift - IV',
    title_es: 'Levantar la Cabeza  - IV',
    descrption: 'Increase head control',
    descrption_es: 'Mejorar su control de la cabeza',
    image: require('../../src/assets/images/thumbs/91.jpg'),
  },
  {
    id: '69',
    title: 'Rolling - II',
    title_es: 'Dar la Vuelta - II',
    descrption: 'Introduce rolling',
    descrption_es: 'Introducción a dar la vuelta',
    image: require('../../src/assets/images/thumbs/69.jpg'),
  },
  {
    id: '195',
    title: 'Object Permanence - IV',
    title_es: 'Permanencia del Objeto - IV',
    descrption: 'Stimulate the concept of object permanence',
    descrption_es: 'Estimular el concepto de permanencia del objeto',
    image: require('../../src/assets/images/thumbs/195.jpg'),
  },
  {
    id: '347',
    title: 'Fishing in the Bathtub',
    title_es: 'Pescar en la Bañera',
    descrption: 'Increase manual dexterity',
    descrption_es: 'Mejorar la destreza manual',
    image: require('../../src/assets/images/thumbs/347.jpg'),
  },
  {
    id: '1072',
    title: 'Open & Close Clothespins',
    title_es: 'Abrir & Cerrar Pinzas de Ropa',
    descrption: 'Improve fine hand movements',
    descrption_es: 'Ejercitar los movimientos adaptativos de la mano',
    image: require('../../src/assets/images/thumbs/1072.jpg'),
  },
  {
    id: '1157',
    title: 'Hitting a Target',
    title_es: 'Tiro al Blanco',
    descrption: 'Improve hand-eye coordination',
    descrption_es: 'Mejorar la coordinación mano-ojo',
    image: require('../../src/assets/images/thumbs/1157.jpg'),
  },
  {
    id: '1203',
    title: 'Walking Sideways',
    title_es: 'Caminar de Lado',
    descrption: 'Improve balance and ability to walk',
    descrption_es: 'Mejorar su equilibrio y habilidad para caminar',
    image: require('../../src/assets/images/thumbs/1203.jpg'),
  },
  {
    id: '1283',
    title: 'Jumping Like the Animals',
    title_es: 'Saltando Como los Animales',
    descrption: 'Develop the ability to jump',
    descrption_es: 'Desarrollar la habilidad para saltar',
    image: require('../../src/assets/images/thumbs/1283.jpg'),
  },
  {
    id: '2055',
    title: 'My New Wig',
    title_es: 'Mi Nueva Peluca',
    descrption: 'Improve ability to coordinate simultaneous arm, finger and wrist movements to achieve a goal',
    descrption_es: 'Mover de forma coordinada y simultánea sus manos, dedos y muñecas para lograr un fin',
    image: require('../../src/assets/images/thumbs/2055.jpg'),
  },
  {
    id: '2016',
    title: 'Laser Labyrinth',
    title_es: 'Laberinto Láser',
    descrption: 'Improve proprioception, or body awareness',
    descrption_es: 'Mejorar la propiocepción o la conciencia del movimiento de su cuerpo en el espacio',
    image: require('../../src/assets/images/thumbs/2016.jpg'),
  },
  {
    id: '2239',
    title: 'Playing with Shadows - II',
    title_es: 'Jugando con las Sombras - II',
    descrption: 'Work through fear',
    descrption_es: 'Disminuir miedos frecuentes',
    image: require('../../src/assets/images/thumbs/2239.jpg'),
  },
  {
    id: '2086',
    title: 'Cut Paper',
    title_es: 'Cortando Papel',
    descrption:
      'Learn to position a piece of paper with one hand to be able to cut it with scissors using the other hand',
    descrption_es: 'Posicionar el papel con la otra mano para poderlo cortar con tijeras',
    image: require('../../src/assets/images/thumbs/2086.jpg'),
  },
];

/** What the daily program offers: one activity for each three months of age, from birth on. */
export const videos: SampleVideo[] = samples.map((sample, index) => ({
  ...sample,
  val: index + 1,
  video: `${SAMPLE_FILMS_URL}${sample.id}-en.mp4`,
  video_es: `${SAMPLE_FILMS_URL}${sample.id}-es.mp4`,
}));
