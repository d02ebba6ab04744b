import { animations } from './animations';
import { banners } from './banners';
import { brandPictures } from './brand';
import { illustrations } from './illustrations';
import { mediaPictures } from './media';
import { type Animation, type Picture, saveAnimation, savePicture } from './output';
import { symbolPictures } from './symbols';
import { thumbnails } from './thumbnails';
import { tilePictures } from './tiles';
import { topicPictures } from './topics';
import { tutorialPictures } from './tutorial';

/**
 * Draws the pictures that ship with the app and those of the sandbox.
 * `npm run make:pictures` makes them all, `npm run make:pictures brand tiles` some groups.
 */
const groups: Record<string, (Picture | Animation)[]> = {
  brand: brandPictures,
  symbols: symbolPictures,
  tiles: tilePictures,
  topics: topicPictures,
  illustrations,
  banners,
  tutorial: tutorialPictures,
  animations,
  thumbnails,
  media: mediaPictures,
};

async function main() {
  const wanted = process.argv.slice(2);
  for (const [name, pictures] of Object.entries(groups)) {
    if (wanted.length && !wanted.includes(name)) continue;
    for (const picture of pictures) await ('frames' in picture ? saveAnimation(picture) : savePicture(picture));
    console.log(`${name}: ${pictures.length} pictures`);
  }
}

main();
