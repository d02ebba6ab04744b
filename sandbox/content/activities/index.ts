import type { ActivityContent, CategoryId } from '../types';
import { activitiesOf, type Game } from './game';
import { ballsAndTargets } from './grossMotor/ballsAndTargets';
import { booksAndStories } from './speech/booksAndStories';
import { carryingAndRiding } from './grossMotor/carryingAndRiding';
import { causeAndEffect } from './cognitive/causeAndEffect';
import { celebratingAndFamily } from './socialEmotional/celebratingAndFamily';
import { climbingAndBalance } from './grossMotor/climbingAndBalance';
import { cuttingAndSticking } from './fineMotor/cuttingAndSticking';
import { drawingAndPainting } from './fineMotor/drawingAndPainting';
import { dressUpAndPretend } from './socialEmotional/dressUpAndPretend';
import { dressing } from './selfCare/dressing';
import { eatingAndDrinking } from './selfCare/eatingAndDrinking';
import { facesAndSmiles } from './socialEmotional/facesAndSmiles';
import { fillingAndStacking } from './fineMotor/fillingAndStacking';
import { firstConversations } from './speech/firstConversations';
import { graspingAndHolding } from './fineMotor/graspingAndHolding';
import { healthParentingFun } from './more/healthParentingFun';
import { helpingAtHome } from './selfCare/helpingAtHome';
import { hideAndFind } from './cognitive/hideAndFind';
import { laughingTogether } from './more/laughingTogether';
import { lightAndColor } from './sensory/lightAndColor';
import { lookingAndRemembering } from './cognitive/lookingAndRemembering';
import { lyingAndRolling } from './grossMotor/lyingAndRolling';
import { movementAndBalance } from './sensory/movementAndBalance';
import { natureAndMess } from './sensory/natureAndMess';
import { numbersAndIdeas } from './cognitive/numbersAndIdeas';
import { openingAndThreading } from './fineMotor/openingAndThreading';
import { parentingTopics } from './more/parentingTopics';
import { playingWithChildren } from './socialEmotional/playingWithChildren';
import { runningAndJumping } from './grossMotor/runningAndJumping';
import { sittingAndCrawling } from './grossMotor/sittingAndCrawling';
import { skinAndFabrics } from './sensory/skinAndFabrics';
import { sleepAndCalm } from './selfCare/sleepAndCalm';
import { smellAndTaste } from './sensory/smellAndTaste';
import { songsAndRhymes } from './speech/songsAndRhymes';
import { sortingAndShapes } from './cognitive/sortingAndShapes';
import { soundsAndMusic } from './sensory/soundsAndMusic';
import { standingAndWalking } from './grossMotor/standingAndWalking';
import { togetherWithOthers } from './socialEmotional/togetherWithOthers';
import { washingAndTeeth } from './selfCare/washingAndTeeth';
import { waterPlay } from './sensory/waterPlay';
import { wordsEveryDay } from './speech/wordsEveryDay';

const GAMES: Record<CategoryId, Game[]> = {
  1: [...lyingAndRolling, ...ballsAndTargets, ...sittingAndCrawling, ...standingAndWalking, ...climbingAndBalance, ...runningAndJumping, ...carryingAndRiding],
  2: [...graspingAndHolding, ...drawingAndPainting, ...fillingAndStacking, ...cuttingAndSticking, ...openingAndThreading],
  3: [...hideAndFind, ...sortingAndShapes, ...lookingAndRemembering, ...causeAndEffect, ...numbersAndIdeas],
  4: [...firstConversations, ...booksAndStories, ...songsAndRhymes, ...wordsEveryDay],
  5: [...skinAndFabrics, ...waterPlay, ...lightAndColor, ...soundsAndMusic, ...movementAndBalance, ...smellAndTaste, ...natureAndMess],
  6: [...eatingAndDrinking, ...dressing, ...washingAndTeeth, ...sleepAndCalm, ...helpingAtHome],
  7: [...facesAndSmiles, ...dressUpAndPretend, ...togetherWithOthers, ...playingWithChildren, ...celebratingAndFamily],
  8: [...healthParentingFun],
  9: [...parentingTopics],
  10: [...laughingTogether],
};

export const activities: ActivityContent[] = Object.entries(GAMES).flatMap(([category, games]) =>
  activitiesOf(Number(category) as CategoryId, games),
);
