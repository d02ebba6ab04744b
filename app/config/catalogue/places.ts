import type { Names } from './names';

export interface PlaceEntry {
  id: number;
  /** The activities' flag for the place. */
  name: `key_${string}`;
  icon: string;
  language: Names;
}

export const _wl_places: readonly PlaceEntry[] = [
  { id: 1, name: 'key_home', icon: 'home', language: { en: 'At Home', es: 'En Casa' } },
  { id: 2, name: 'key_table', icon: 'edit', language: { en: 'At a Table', es: 'Trabajo en Mesa' } },
  {
    id: 3,
    name: 'key_outside',
    icon: 'globe',
    language: { en: 'Outside (Park, Beach)', es: 'Al Aire Libre (Parque, Playa)' },
  },
  { id: 4, name: 'key_car', icon: 'road', language: { en: 'Car', es: 'En el Carro' } },
  { id: 5, name: 'key_mealtime', icon: 'cutlery', language: { en: 'At Mealtime', es: 'Durante las Comidas' } },
  { id: 6, name: 'key_social', icon: 'users', language: { en: 'Social Gatherings', es: 'En Reuniones Sociales' } },
];
