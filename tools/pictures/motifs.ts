/*
 * Chooses the emojis for a text in two stages: a word of the text decides if an entry of WORDS
 * fits, otherwise a list for the topic or the category does, with the id picking from it. Nothing
 * is random or remembered, so the same subject gets the same motif on every run. A motif is one to
 * three emoji names with blanks between them; arrange in scenes.ts throws on more.
 */
import type { CategoryId } from '../../sandbox/content/types';

/** Finds a motif for a text that names none of its own, by the words in it. The first entry that fits decides. */

const WORDS: [beginnings: string, motif: string][] = [
  ['first aid|primeros auxilios', 'adhesive-bandage baby'],
  ['massage|masaje', 'palms-up-together baby'],
  ['breast|lactan|nursing', 'breast-feeding'],
  ['twin|gemelos', 'baby baby-bottle baby-angel'],
  ['pregnan|embaraz|birth|parto', 'pregnant-woman'],
  ['potty|diaper|pañal|bacinica', 'toilet roll-of-paper'],
  ['nap|sleep|bedtime|night|crib|wak|lullab|sueño|dorm|siesta|noche|cuna', 'last-quarter-moon-face bed'],
  ['bath|tub|bañ|tina', 'bathtub bubbles'],
  ['teeth|tooth|dient', 'toothbrush tooth'],
  ['finger food|solid|papilla|sólid|feeding', 'bowl-with-spoon banana broccoli'],
  ['meal|eat|food|table|serve|comer|comida|cena', 'fork-and-knife-with-plate carrot'],
  ['sing|song|rhyme|music|canci|canta|música', 'musical-notes guitar'],
  ['book|read|story|libro|leer|cuento', 'open-book teddy-bear'],
  ['bilingual|language|idioma|bilingüe', 'globe-showing-americas speech-balloon'],
  ['word|speech|talk|say |palabra|habla', 'speech-balloon baby'],
  ['paint|crayon|draw|pint|dibuj', 'artist-palette crayon'],
  ['scissors|tijera', 'scissors'],
  ['cup|stack|lids|vaso|apil', 'bucket teacup-without-handle'],
  ['puzzle|rompecabezas', 'puzzle-piece'],
  ['mirror|espejo', 'mirror'],
  ['play mat|floor|piso|tummy time|boca abajo', 'baby teddy-bear'],
  ['ball|pelota', 'soccer-ball'],
  ['fishing|pesca', 'fishing-pole tropical-fish'],
  ['scarf|pañuelo', 'scarf baby'],
  ['water|sand|agua|arena', 'droplet bucket'],
  ['cry|tantrum|feeling|emotion|llan|rabieta|emocion|sentim', 'loudly-crying-face hugging-face'],
  ['sibling|friend|sharing|hermano|amig|compart', 'boy girl'],
  ['safe|segur|hogar', 'shield house'],
  ['yoga|calm|calma', 'lotus sun'],
  ['travel|trip|viaj', 'luggage automobile'],
  ['twice|work|trabajo', 'briefcase baby'],
  ['carry|wrap|carg|fular', 'scarf baby'],
  ['toy|homemade|play|juguete|jug', 'teddy-bear soccer-ball'],
  ['pediatric|doctor|health|salud|fever|fiebre|vaccin|vacuna', 'stethoscope baby'],
  ['walk|step|mov|balanc|camin|paso', 'footprints running-shoe'],
];

/**
 * The lists must not be empty: an id modulo 0 is NaN, and motifFor would then hand on undefined as
 * if it were a string. Adding or removing an alternative shifts the choice for many ids at once.
 */
const BY_CATEGORY: Record<CategoryId, string[]> = {
  1: ['soccer-ball baby', 'running-shoe footprints', 'playground-slide'],
  2: ['crayon raised-hand', 'spoon bowl-with-spoon', 'pinching-hand yarn'],
  3: ['puzzle-piece', 'magnifying-glass-tilted-left teddy-bear', 'wrapped-gift red-question-mark'],
  4: ['speech-balloon baby', 'open-book', 'telephone-receiver'],
  5: ['bubbles droplet', 'feather', 'leaf-fluttering-in-wind rock'],
  6: ['socks t-shirt', 'toothbrush soap', 'backpack'],
  7: ['hugging-face red-heart', 'boy girl', 'smiling-face-with-hearts baby'],
  8: ['broccoli red-apple carrot', 'glass-of-milk banana', 'stethoscope'],
  9: ['hot-beverage red-heart', 'woman-curly-hair baby', 'man-beard baby'],
  10: ['zany-face', 'top-hat', 'clown-face balloon'],
};

/** Class topics by their ids */
const BY_TOPIC: Record<number, string[]> = {
  1: ['baby baby-bottle'],
  2: ['shield baby'],
  3: ['hugging-face loudly-crying-face'],
  4: ['bowl-with-spoon banana broccoli'],
  5: ['hot-beverage lotus', 'woman-curly-hair sun'],
  6: ['woman-blonde-hair baby'],
  7: ['woman-curly-hair man-beard child'],
  8: ['toilet roll-of-paper'],
  9: ['last-quarter-moon-face bed'],
  10: ['abacus soccer-ball puzzle-piece', 'teddy-bear puzzle-piece'],
};

export interface Subject {
  /**
   * Must be a whole number from 0 up, since its remainder is used as an index.
   */
  id: number;
  text: string;
  category: CategoryId;
  /**
   * Without it, or with an id that BY_TOPIC lacks, the category's list is used.
   */
  topic?: number;
}

export function motifFor({ id, text, category, topic = 0 }: Subject): string {
  const motifs = BY_TOPIC[topic] ?? BY_CATEGORY[category];
  // The brackets make the word boundary hold for each alternative, so "eat" fits "eating" but not
  // "beat". Order matters: "Finger foods" reaches the entry with "finger food" before the wider
  // one with "food". The beginnings are regular expression source, so special characters in them
  // would count as such.
  const found = WORDS.find(([beginnings]) => new RegExp(`\\b(${beginnings})`, 'i').test(text));
  // For example, id 5 in category 1 with the text "Obstacle race" fits no word, and 5 % 3 = 2
  // gives "playground-slide".
  return found?.[1] ?? motifs[id % motifs.length]!;
}
