import type { ActivityContent, CategoryId } from '../types';
import { hideAndFind } from './cognitive/hideAndFind';
import { sortingAndShapes } from './cognitive/sortingAndShapes';
import { drawingAndPainting } from './fineMotor/drawingAndPainting';
import { graspingAndHolding } from './fineMotor/graspingAndHolding';
import { activitiesOf, type Game } from './game';
import { ballsAndTargets } from './grossMotor/ballsAndTargets';
import { lyingAndRolling } from './grossMotor/lyingAndRolling';
import { dressing } from './selfCare/dressing';
import { eatingAndDrinking } from './selfCare/eatingAndDrinking';
import { skinAndFabrics } from './sensory/skinAndFabrics';
import { waterPlay } from './sensory/waterPlay';
import { dressUpAndPretend } from './socialEmotional/dressUpAndPretend';
import { facesAndSmiles } from './socialEmotional/facesAndSmiles';
import { booksAndStories } from './speech/booksAndStories';
import { firstConversations } from './speech/firstConversations';

const GAMES: Record<CategoryId, Game[]> = {
  1: [...lyingAndRolling, ...ballsAndTargets],
  2: [...graspingAndHolding, ...drawingAndPainting],
  3: [...hideAndFind, ...sortingAndShapes],
  4: [...firstConversations, ...booksAndStories],
  5: [...skinAndFabrics, ...waterPlay],
  6: [...eatingAndDrinking, ...dressing],
  7: [...facesAndSmiles, ...dressUpAndPretend],
  8: [],
  9: [],
  10: [],
};

export const activities: ActivityContent[] = Object.entries(GAMES).flatMap(([category, games]) =>
  activitiesOf(Number(category) as CategoryId, games),
);
