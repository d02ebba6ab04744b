import { brandPictures } from './brand';
import { type Picture, save } from './output';

/**
 * Draws the pictures that ship with the app and those of the sandbox.
 * `npm run make:pictures` makes them all, `npm run make:pictures brand` one group.
 */
const groups: Record<string, Picture[]> = {
  brand: brandPictures,
};

async function main() {
  const wanted = process.argv.slice(2);
  for (const [name, pictures] of Object.entries(groups)) {
    if (wanted.length && !wanted.includes(name)) continue;
    for (const picture of pictures) await save(picture);
    console.log(`${name}: ${pictures.length} pictures`);
  }
}

main();
