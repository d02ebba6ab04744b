interface Relationship {
  value: number;
  language: { en: string; es: string };
}

const relationships: Relationship[] = [
  { value: 1, language: { en: 'Mother', es: 'Madre' } },
  { value: 2, language: { en: 'Father', es: 'Padre' } },
  { value: 3, language: { en: 'Grandfather', es: 'Abuelo' } },
  { value: 4, language: { en: 'Grandmother', es: 'Abuela' } },
  { value: 5, language: { en: 'Babysitter', es: 'Niñera' } },
  { value: 6, language: { en: 'Aunt', es: 'Tía' } },
  { value: 7, language: { en: 'Uncle', es: 'Tío' } },
  { value: 8, language: { en: 'Development Professional', es: 'Profesional en Desarrollo' } },
  { value: 9, language: { en: 'Other', es: 'Otro' } },
];

/** The user's own relationship to a child. Row 0 asks for it: nothing is chosen yet. */
export const _wl_relationship: Relationship[] = [
  { value: 0, language: { en: "I am the child's", es: '¿Tu relación con el niño?' } },
  ...relationships,
];

/** The relationship of somebody the child is shared with. */
export const _wl_relationship_to_child: Relationship[] = [
  { value: 0, language: { en: 'Relation to child', es: 'Relación con tu niño/a' } },
  ...relationships,
];

/** The server knows a relationship by its English name. */
export const relationshipArray = _wl_relationship.map(({ value, language }) => ({ id: value, name: language.en }));
