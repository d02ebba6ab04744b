import type { Game } from '../game';

// biome-ignore format: a stage reads best as a line of facts and a line for each language
export const skinAndFabrics: Game[] = [
  {
    motif: 'baby feather',
    places: ['home', 'table', 'outside', 'social'],
    groups: ['propioception', 'scientificInquire'],
    objective: { en: 'Lets the skin learn to tell soft, rough, light and heavy.', es: 'Ayuda a la piel a distinguir entre suave, áspero, ligero y pesado.' },
    materials: { en: 'Clean cloths of different fabrics', es: 'Trapos limpios de telas distintas' },
    stages: [
      { id: 38, month: 1, milestones: [501], motif: 'baby scarf',
        en: ['Soft Cloth, Soft Words', "Stroke your baby's arms and legs with a silk scarf and say where you are. Try a cotton cloth afterward. Keep fabrics away from the face and put them out of reach when you finish."],
        es: ['Tela Suave, Palabras Suaves', 'Acaricia los brazos y las piernas de tu bebé con una mascada y dile por dónde vas. Luego prueba con algodón. No le cubras la cara y guarda las telas al terminar.'] },
      { id: 90, month: 3, milestones: [505], motif: 'foot page-with-curl',
        en: ['Kick the Crinkly Paper', "Hold baking paper at your baby's feet so that each kick makes it rustle. Then try bare feet on a towel. Take the paper away before it gets to the mouth."],
        es: ['Patear el Papel que Cruje', 'Sostén papel para hornear junto a los pies de tu bebé para que cruja con cada patada. Luego prueba los pies descalzos en una toalla. Quita el papel antes de que llegue a la boca.'] },
      { id: 139, month: 5, milestones: [505, 508], motif: 'scarf raised-hand',
        en: ['The Fabric Book', 'Let your baby feel corduroy, felt and towel one after the other. Wait at the one that the fingers scratch. Larger pieces that cannot be swallowed are best.'],
        es: ['El Libro de Telas', 'Deja que tu bebé toque pana, fieltro y toalla, una tras otra. Espera en la que rasque con los dedos. Usa pedazos grandes que no pueda tragar.'] },
      { id: 186, month: 7, milestones: [513, 514], motif: 'baby seedling',
        en: ['Grass Under the Hands', 'Sit on the lawn with your baby between your legs. Let the hands decide whether to touch. Some babies pull back at first; lay a blanket beside the grass and wait.'],
        es: ['Pasto Bajo las Manos', 'Siéntate en el pasto con tu bebé entre tus piernas. Deja que sus manos decidan si tocan. Algunos bebés las retiran al principio: pon una manta junto al pasto y espera.'] },
      { id: 235, month: 9, milestones: [517], motif: 'basket spoon',
        en: ['Treasures to Touch', 'Fill a basket with large household things: a wooden spoon, a brush, a cold metal bowl. Sit beside your baby and let them explore in peace. Check that nothing is small, sharp or loose.'],
        es: ['Canasta de Tesoros', 'Llena una canasta con cosas grandes de la casa: cuchara de madera, cepillo, un tazón de metal frío. Siéntate a su lado y deja que explore tranquilo. Revisa que nada sea pequeño, filoso o flojo.'] },
      { id: 283, month: 11, milestones: [517], motif: 'raised-hand teddy-bear',
        en: ['Sticky, Not Sticky', 'Fix a strip of wide tape to the table, sticky side up. Your baby pats it and wonders. Place a toy on it, too, and watch the effort to free it.'],
        es: ['Pega, No Pega', 'Fija en la mesa una tira de cinta ancha con el pegamento hacia arriba. Tu bebé le da palmaditas y se sorprende. Pon también un juguete y mira cómo se esfuerza por despegarlo.'] },
    ],
  },
];
