import type { Game } from '../game';

// biome-ignore format: a stage reads best as a line of facts and a line for each language
export const waterPlay: Game[] = [
  {
    motif: 'droplet bucket',
    places: ['home', 'outside'],
    groups: ['emptying', 'causeEffect', 'scientificInquire'],
    objective: { en: 'Explores water with all the senses and learns what pouring does.', es: 'Explora el agua con todos los sentidos y aprende qué pasa al vaciarla.' },
    materials: { en: 'A shallow bowl of lukewarm water and cups', es: 'Una bandeja baja con agua tibia y vasos' },
    stages: [
      { id: 333, month: 13, milestones: [520, 523],
        en: ['Splash in the Bowl', "Put a finger's depth of water into a wide bowl on the floor. Splash with your palm and invite your child. Stay within arm's reach and pour the water out right after the game."],
        es: ['Chapoteo en la Bandeja', 'Pon un dedo de agua en una bandeja ancha en el piso. Chapotea con la palma e invita a tu hijo. Quédate al alcance del brazo y tira el agua al terminar.'] },
      { id: 1032, month: 17, milestones: [529], motif: 'sponge droplet',
        en: ['Squeeze the Sponge', 'Show how a big sponge drinks water and how a fist makes it rain. Carry it from one bowl to another. Stay next to your child, also when the water is shallow.'],
        es: ['Exprimir la Esponja', 'Muéstrale cómo una esponja grande bebe agua y cómo el puño la hace llover. Llévenla de una bandeja a otra. No te apartes de tu hijo, aunque haya poca agua.'] },
      { id: 1127, month: 21, milestones: [532], motif: 'paintbrush bucket sun',
        en: ['Paint With Water', 'Give your child a wide brush and a small bucket with a little water. Paint the wall, the fence or the floor outside and watch the sun erase it. Empty the bucket when you go in.'],
        es: ['Pintar con Agua', 'Dale a tu hijo una brocha ancha y una cubetita con un poco de agua. Pinten la pared, la reja o el piso de afuera y miren cómo el sol lo borra. Vacía la cubeta al entrar.'] },
      { id: 1221, month: 25, milestones: [535, 536], motif: 'elephant soap bubbles',
        en: ['Wash the Toy Animals', 'Muddy animals need a bath. Set up one bowl with soap and one without, and a towel at the end. Which animal feels smooth when it is wet? Stay beside the water.'],
        es: ['Bañar a los Animales', 'Los animales con lodo necesitan un baño. Prepara una bandeja con jabón, otra sin jabón y una toalla al final. ¿Cuál animal se siente liso mojado? Quédate junto al agua.'] },
      { id: 1315, month: 29, milestones: [546], motif: 'droplet bowl-with-spoon',
        en: ['Rain Through a Sieve', "Offer a sieve, a funnel and a bottle. Which one keeps the water, which one lets it run? Move the game outdoors or lay a towel down, and keep within arm's reach."],
        es: ['Lluvia con Colador', 'Ofrécele un colador, un embudo y una botella. ¿Cuál guarda el agua y cuál la deja pasar? Jueguen afuera o pon una toalla en el piso, siempre al alcance de tu brazo.'] },
      { id: 2078, month: 33, milestones: [551], motif: 'water-wave rock',
        en: ['A River in the Yard', "Lay a tray at a slant and pour water down it. Build dams of stones bigger than your child's fist. What must change so that the river turns? Watch your child and the water the whole time."],
        es: ['Un Río en el Patio', 'Pon una charola inclinada y deja correr agua. Hagan presas con piedras más grandes que el puño de tu hijo. ¿Qué hay que mover para que el río dé vuelta? Vigila a tu hijo y el agua todo el tiempo.'] },
      { id: 2172, month: 37, motif: 'red-circle green-circle tumbler-glass',
        en: ['Colored Water Laboratory', 'Color water in three clear cups with beet juice, spinach juice and nothing. Your child mixes with a large spoon and tells what changed. Stay at the table and pour everything out afterward.'],
        es: ['Laboratorio de Agua de Colores', 'Pinta agua en vasos transparentes con jugo de betabel y de espinaca, y deja uno sin color. Tu hijo mezcla con una cuchara grande y cuenta qué cambió. Quédate en la mesa y tira todo al final.'] },
    ],
  },
];
