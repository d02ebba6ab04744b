/*
 * Turns compact rows, one list for each language, into full tip records. A row holds what has to
 * be written by hand; tipsIn adds the language, fills in a missing link and works out likes,
 * shares and the listed flag from the id. Both lists are built once, when the module loads, and
 * joined into one array. The same input gives the same records on each run, so tests can rely on
 * them.
 */
import type { CategoryId, Lang, TipContent } from './types';

/** id, category, icons of the picture, text, and where a tap leads */
type Row = [id: number, category: CategoryId, motif: string, text: string, link?: string];

// biome-ignore format: one row for each tip
const ROWS: Record<Lang, Row[]> = {
  en: [
    [201, 3, 'teddy-bear brick', 'Put half of the toys away and swap them in two weeks. Old toys come back as new ones.', '/articles/801'],
    [202, 1, 'baby flexed-biceps', 'Tummy time does not have to be long. Two minutes after each diaper change add up.', '/activities/91'],
    [203, 6, 'sleeping-face crescent-moon', 'The same three steps every evening tell your baby that the night is coming: wash, feed, sing.', '/classes/31'],
    [204, 9, 'speech-balloon owl', 'It is three in the morning and you wonder if that is normal? Ask Zuvi. For fever or pain, call your doctor.', '/ai_chat'],
    [205, 5, 'tear-off-calendar check-mark-button', 'Is your child on track? The free checklists of the CDC show what most children do at each age.', 'https://www.cdc.gov/act-early/'],
    [206, 4, 'speaking-head hourglass-done', 'Ask a question, then count silently to five. Small children need that long to answer.'],
    [207, 8, 'bowl-with-spoon avocado', 'New food on the plate? Serve one spoonful and say nothing about it. Some children need fifteen tries.', '/articles/999'],
    [208, 7, 'waving-hand school', 'Always say goodbye, even if there are tears. Slipping away makes the next parting harder.', '/classes/999'],
    [209, 8, 'grapes kitchen-knife', 'Grapes and cherry tomatoes are cut lengthwise into quarters until your child is four.'],
    [210, 8, 'baby bed', 'Back to sleep, every time: on a firm, flat mattress, with nothing else in the crib.'],
    [211, 9, 'hot-beverage warning', 'Put your coffee down before you pick up your child. Many burns at this age come from hot drinks.'],
    [212, 10, 'socks face-with-tears-of-joy', 'Bad mood at the diaper table? Put a sock on your ear and stay serious.'],
    [213, 2, 'mobile-phone-off hand-with-fingers-splayed', 'An empty tissue box and three scarves keep small hands busy for longer than most toys.'],
    [214, 1, 'foot footprints', 'Bare feet are the best shoes indoors. Toes that feel the floor find their balance sooner.'],
    [215, 4, 'open-book bear', 'Read the same book again. The ninth time is when the words stay.'],
    [216, 7, 'hugging-face loudly-crying-face', 'First the feeling, then the solution: "You are sad. You wanted to stay." Often that is half of it.'],
    [217, 6, 'toothbrush tooth', 'A smear of fluoride toothpaste as large as a grain of rice is enough until the third birthday.'],
    [218, 9, 'hot-beverage relieved-face', 'During the nap: first the tea, then the dishes.'],
    [219, 5, 'bucket droplet', 'A sponge and two fingers of water are a whole afternoon. Stay beside it, and pour the water away afterwards.'],
    [220, 3, 'eyes red-apple', 'Wait before you help. If your child looks at you, show only the next small step.'],
    [221, 8, 'pill locked', 'Handbags of visitors are full of medicine and coins. Hang them up high.'],
    [222, 6, 't-shirt alarm-clock', 'Plan five more minutes in the morning, and your toddler can pull up the pants alone.'],
    [223, 10, 'musical-notes cooking', 'Dance while the pasta cooks. Nobody is watching but your greatest fan.'],
    [224, 2, 'crayon page-facing-up', '"Tell me about it" is the best answer to any drawing. Guessing what it is can go wrong.'],
    [225, 9, 'two-hearts people-hugging', 'You shouted? Go back and say sorry. This is how children learn to make up.'],
    [226, 7, 'mobile-phone-off smiling-face-with-hearts', 'Look up from the phone when your child comes into the room. That smile lasts for an hour.'],
  ],
  es: [
    [251, 3, 'teddy-bear brick', 'Guarda la mitad de los juguetes y cámbialos en dos semanas. Los viejos regresan como nuevos.'],
    [252, 1, 'baby flexed-biceps', 'Ponerlo boca abajo no tiene que durar mucho. Dos minutos después de cada pañal también suman.'],
    [253, 6, 'sleeping-face crescent-moon', 'Los mismos tres pasos cada noche le avisan que ya toca dormir: lavarse, comer, cantar.'],
    [254, 9, 'people-hugging house', 'Cuando te pregunten "¿en qué ayudo?", pide algo concreto: una sopa, una lavadora, una hora de siesta.'],
    [255, 5, 'herb nose', 'Mientras cocinas, deja que tu hijo huela el cilantro, la canela y el limón.'],
    [256, 4, 'speaking-head hourglass-done', 'Pregúntale algo y cuenta hasta cinco en silencio. Necesita ese tiempo para contestarte.'],
    [257, 8, 'bowl-with-spoon avocado', '¿Comida nueva? Sírvele una cucharadita y no digas nada. Hay niños que la prueban al décimo intento.'],
    [258, 7, 'waving-hand school', 'Despídete siempre, aunque llore. Si te vas a escondidas, la próxima vez le costará más.'],
    [259, 8, 'grapes kitchen-knife', 'Hasta los cuatro años, las uvas se cortan a lo largo en cuartos.'],
    [260, 8, 'baby bed', 'A dormir, siempre boca arriba: colchón firme y plano, y nada más en la cuna.'],
    [261, 9, 'hot-beverage warning', 'Primero deja el café en la mesa y luego carga a tu hijo. Así se evitan muchas quemaduras.'],
    [262, 10, 'socks face-with-tears-of-joy', '¿No se deja cambiar el pañal? Ponte un calcetín en la oreja y no te rías.'],
    [263, 2, 'package hand-with-fingers-splayed', 'Una caja de pañuelos vacía con tres mascadas adentro entretiene más que muchos juguetes.'],
    [264, 1, 'foot footprints', 'En casa, descalzo. Los dedos que sienten el piso encuentran antes el equilibrio.'],
    [265, 4, 'open-book bear', 'Léele otra vez el mismo cuento. A la novena, las palabras ya son suyas.'],
    [266, 7, 'hugging-face loudly-crying-face', 'Primero el sentimiento y luego la solución: "Estás triste. Te querías quedar".'],
    [267, 6, 'toothbrush tooth', 'Hasta los tres años basta con pasta con flúor del tamaño de un grano de arroz.'],
    [268, 9, 'hot-beverage relieved-face', 'Cuando por fin se duerma: primero tu café, luego los trastes.'],
    [269, 5, 'bucket droplet', 'Una esponja y dos dedos de agua alcanzan para toda la tarde. Quédate a su lado y tira el agua al terminar.'],
    [270, 3, 'eyes red-apple', 'Antes de ayudarlo, espera. Si te mira, enséñale solo el siguiente pasito.'],
    [271, 8, 'pill locked', 'Las bolsas de las visitas traen medicinas y monedas. Cuélgalas donde tu hijo no alcance.'],
    [272, 6, 't-shirt alarm-clock', 'Pon la alarma cinco minutos antes y deja que se suba los pantalones solo.'],
    [273, 10, 'musical-notes cooking', 'Baila mientras hierve la sopa. Tu público es muy chiquito, pero te adora.'],
    [274, 2, 'crayon page-facing-up', 'Ante un dibujo, "cuéntame" funciona mejor que "¿qué es?".'],
    [275, 9, 'two-hearts people-hugging', '¿Gritaste? Regresa y pídele perdón. Así aprende cómo se hacen las paces.'],
  ],
};

/** Only found by its id */
const UNLISTED = 226;

/**
 * Likes and shares come from the id by remainder, so they look varied but never change: tip 201
 * gets 201 × 37 = 7437, modulo 160 that is 77 likes, and 201 × 13 = 2613, modulo 45 that is 3
 * shares. Likes stay within 0 to 159 and shares within 0 to 44. Likes differ for all ids in use,
 * while shares repeat after 45 ids, so 206 and 251 both have 23. Giving a tip a new id therefore
 * changes its counts too. A row without a link gets an empty string, so link is never undefined.
 */
const tipsIn = (lang: Lang): TipContent[] =>
  ROWS[lang].map(([id, category, motif, text, link = '']) => ({
    id,
    lang,
    text,
    category,
    link,
    motif,
    likes: (id * 37) % 160,
    shares: (id * 13) % 45,
    listed: id !== UNLISTED,
  }));

/**
 * English comes first, and reading.test.ts relies on it: it takes the first eight entries and
 * expects their links in row order, from '/articles/801' to '/classes/999'. New rows therefore
 * belong further down, and the id ranges in that test, 201 to 226 and 251 to 275, have to grow
 * with them. English can take 227 to 250 before it meets the Spanish ids. The unlisted tip 226 is
 * part of this array like the others, so a reader that shows a list has to check the flag itself.
 */
export const tips: TipContent[] = [...tipsIn('en'), ...tipsIn('es')];
