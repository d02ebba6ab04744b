import type { Game } from '../game';

// biome-ignore format: a stage reads best as a line of facts and a line for each language
export const booksAndStories: Game[] = [
  {
    motif: 'open-book',
    places: ['home', 'car', 'social'],
    groups: ['memory', 'symbolicThinking'],
    objective: { en: 'Grows vocabulary and the joy of books.', es: 'Aumenta el vocabulario y el gusto por los libros.' },
    materials: { en: 'Two or three picture books', es: 'Dos o tres libros con dibujos' },
    stages: [
      { id: 1101, month: 16, milestones: [428],
        en: ['Point and Name', 'Let your child open the book anywhere. Name what the finger points to and add one thing: "A dog. The dog runs." Five pages are a whole book today.'],
        es: ['Señala y Nombra', 'Deja que tu hijo abra el libro donde quiera. Nombra lo que señale y agrega algo: "Un perro. El perro corre". Hoy cinco páginas ya son un libro entero.'] },
      { id: 1099, month: 20, motif: 'open-book cat',
        en: ['Where Is the Cat?', 'Ask for something in the picture and wait for the finger. If it does not come, show it yourself and go on. Hide-and-seek pictures with few things on them work best.'],
        es: ['¿Dónde Está el Gato?', 'Pregunta por algo del dibujo y espera el dedito. Si no llega, muéstralo tú y sigan. Funcionan mejor los dibujos con pocas cosas.'] },
      { id: 1195, month: 24, milestones: [442],
        en: ['Finish My Sentence', 'Read a book that your child knows by heart. Stop before the last word of a page and look expectant. Any answer is welcome, even a giggle.'],
        es: ['Termina mi Frase', 'Lee un libro que tu hijo ya se sepa. Detente antes de la última palabra de la página y míralo con expectativa. Cualquier respuesta vale, hasta una risita.'] },
      { id: 1288, month: 28, milestones: [447], motif: 'open-book thinking-face',
        en: ['What Happens Next?', 'Before you turn the page, ask what might happen. Accept every idea and look together. With a new book, ask about one page only, or the story gets lost.'],
        es: ['¿Qué Sigue Ahora?', 'Antes de pasar la página, pregúntale qué podría pasar. Acepta todas las ideas y miren juntos. Con un libro nuevo pregunta solo en una página, para no perder el cuento.'] },
      { id: 2051, month: 32, milestones: [452], motif: 'notebook-with-decorative-cover leaf-fluttering-in-wind',
        en: ['The Book of Our Week', 'Glue a photo, a ticket or a leaf from each day on folded paper. Let your child tell what it was. Read your own book at bedtime like any other.'],
        es: ['El Libro de Nuestra Semana', 'Pega en hojas dobladas una foto, un boleto o una hoja de cada día. Deja que tu hijo cuente qué fue. Léanlo en la noche como cualquier otro libro.'] },
      { id: 2145, month: 36, motif: 'child open-book',
        en: ['You Read to Me', 'Swap roles: your child holds the book and tells the story from the pictures. Ask one curious question, such as who lives in the house. Listen without correcting.'],
        es: ['Ahora Léeme Tú', 'Cambien de papel: tu hijo sostiene el libro y cuenta la historia con los dibujos. Haz una pregunta curiosa, como quién vive en la casa. Escucha sin corregir.'] },
      { id: 2240, month: 40, motif: 'open-book bear',
        en: ['A New Ending', 'Read a favorite story up to the last page and close the book. Invent another ending together. What if the bear had not found the way home?'],
        es: ['Un Final Diferente', 'Lean su cuento favorito hasta la penúltima página y cierren el libro. Inventen otro final juntos. ¿Y si el oso no hubiera encontrado el camino a casa?'] },
    ],
  },
];
