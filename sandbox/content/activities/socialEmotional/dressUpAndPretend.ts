import type { Game } from '../game';

// biome-ignore format: a stage reads best as a line of facts and a line for each language
export const dressUpAndPretend: Game[] = [
  {
    motif: 'top-hat child',
    places: ['home', 'social', 'outside'],
    groups: ['selfDefinition', 'symbolicThinking', 'associativePlay'],
    objective: { en: 'Plays with roles and discovers who "I" am.', es: 'Juega con papeles distintos y descubre quién soy "yo".' },
    materials: { en: 'Hats, scarves and a large mirror', es: 'Sombreros, mascadas y un espejo grande' },
    stages: [
      { id: 392, month: 15, milestones: [727], motif: 'top-hat teddy-bear',
        en: ['Whose Hat Is This?', "Put a hat on your head, then on your child's, then on the bear's. Look into the mirror after each change. Some children do not like it on the head; the bear does not mind."],
        es: ['¿De Quién Es el Sombrero?', 'Ponte un sombrero, luego pónselo a tu hijo y luego al oso. Mírense en el espejo cada vez. A algunos niños no les gusta en la cabeza; al oso no le molesta.'] },
      { id: 1085, month: 19, milestones: [729], motif: 'mans-shoe child',
        en: ["In Papa's Shoes", 'Set out two pairs of big shoes without heels. Your child climbs in and shuffles across the room. Clear the floor first and keep a hand free.'],
        es: ['En los Zapatos de Papá', 'Saca dos pares de zapatos grandes sin tacón. Tu hijo se mete y cruza el cuarto arrastrando los pies. Despeja el piso antes y ten una mano libre.'] },
      { id: 1181, month: 23, milestones: [735], motif: 'teddy-bear teapot',
        en: ['A Picnic for the Toys', 'Spread a cloth and invite all soft toys. Who gets the first plate? Ask for a cup yourself and let your child take care of you.'],
        es: ['Picnic Para los Juguetes', 'Extiende un mantel e invita a todos los peluches. ¿A quién le toca el primer plato? Pide tú también una taza y deja que tu hijo te atienda.'] },
      { id: 2055, month: 27, milestones: [745], motif: 'billed-cap person-curly-hair',
        en: ['My New Wig', 'Glue wide strips of crepe paper to an old cap. Put it on in front of the mirror: who is that with the green hair? Take a photo and ask your child who is in it.'],
        es: ['Mi Nueva Peluca', 'Pega tiras anchas de papel crepé en una gorra vieja. Pónganla frente al espejo: ¿quién es ese de pelo verde? Toma una foto y pregúntale quién sale en ella.'] },
      { id: 2037, month: 31, milestones: [745, 749], motif: 'stethoscope teddy-bear',
        en: ["At the Doctor's", 'The bear has a tummy ache. Your child listens, bandages and comforts. It is a good game before a checkup, as your child decides what happens.'],
        es: ['En el Consultorio', 'Al oso le duele la panza. Tu hijo lo escucha, lo venda y lo consuela. Es un buen juego antes de una consulta, porque tu hijo decide lo que pasa.'] },
      { id: 2131, month: 35, milestones: [749], motif: 'convenience-store red-apple',
        en: ['The Little Store', 'Build a counter from a box and put fruit and cans on it. Take turns selling and buying, with paper for money. A second child makes it livelier and needs a clear turn.'],
        es: ['La Tiendita', 'Hagan un mostrador con una caja y pongan fruta y latas. Túrnense para vender y comprar, con papelitos como dinero. Con otro niño es más divertido; acuerden los turnos.'] },
      { id: 2225, month: 39, motif: 'performing-arts',
        en: ['A Play for the Family', 'Choose a story that your child knows and share out the roles. A sheet is the curtain. Two sentences each are enough, and the applause is long.'],
        es: ['Una Obra Para la Familia', 'Elijan un cuento que tu hijo conozca y repartan los papeles. Una sábana es el telón. Con dos frases cada uno basta, y el aplauso es largo.'] },
    ],
  },
];
