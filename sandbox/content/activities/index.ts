/*
 * Gathers the game lists of the sibling folders under their category numbers and flattens them,
 * once when the module loads, into a single catalogue of activities. The game files hold plain
 * data without a category; a game gets one only through the key it is listed under here. From
 * there `activitiesOf` turns each stage into its own entry, filling what the stage leaves out from
 * its game. Stages marked `public: false` stay in the result with that flag, so whoever reads the
 * array has to filter.
 */
import type { ActivityContent, CategoryId } from '../types';
import { causeAndEffect } from './cognitive/causeAndEffect';
import { hideAndFind } from './cognitive/hideAndFind';
import { lookingAndRemembering } from './cognitive/lookingAndRemembering';
import { numbersAndIdeas } from './cognitive/numbersAndIdeas';
import { sortingAndShapes } from './cognitive/sortingAndShapes';
import { cuttingAndSticking } from './fineMotor/cuttingAndSticking';
import { drawingAndPainting } from './fineMotor/drawingAndPainting';
import { fillingAndStacking } from './fineMotor/fillingAndStacking';
import { graspingAndHolding } from './fineMotor/graspingAndHolding';
import { openingAndThreading } from './fineMotor/openingAndThreading';
import { activitiesOf, type Game } from './game';
import { ballsAndTargets } from './grossMotor/ballsAndTargets';
import { carryingAndRiding } from './grossMotor/carryingAndRiding';
import { climbingAndBalance } from './grossMotor/climbingAndBalance';
import { lyingAndRolling } from './grossMotor/lyingAndRolling';
import { runningAndJumping } from './grossMotor/runningAndJumping';
import { sittingAndCrawling } from './grossMotor/sittingAndCrawling';
import { standingAndWalking } from './grossMotor/standingAndWalking';
import { healthAndNutrition } from './more/healthAndNutrition';
import { lightAndFunny } from './more/lightAndFunny';
import { parenting } from './more/parenting';
import { dressing } from './selfCare/dressing';
import { eatingAndDrinking } from './selfCare/eatingAndDrinking';
import { helpingAtHome } from './selfCare/helpingAtHome';
import { sleepAndCalm } from './selfCare/sleepAndCalm';
import { washingAndTeeth } from './selfCare/washingAndTeeth';
import { lightAndColor } from './sensory/lightAndColor';
import { movementAndBalance } from './sensory/movementAndBalance';
import { natureAndMess } from './sensory/natureAndMess';
import { skinAndFabrics } from './sensory/skinAndFabrics';
import { smellAndTaste } from './sensory/smellAndTaste';
import { soundsAndMusic } from './sensory/soundsAndMusic';
import { waterPlay } from './sensory/waterPlay';
import { celebratingAndFamily } from './socialEmotional/celebratingAndFamily';
import { dressUpAndPretend } from './socialEmotional/dressUpAndPretend';
import { facesAndSmiles } from './socialEmotional/facesAndSmiles';
import { playingWithChildren } from './socialEmotional/playingWithChildren';
import { togetherWithOthers } from './socialEmotional/togetherWithOthers';
import { booksAndStories } from './speech/booksAndStories';
import { firstConversations } from './speech/firstConversations';
import { songsAndRhymes } from './speech/songsAndRhymes';
import { wordsEveryDay } from './speech/wordsEveryDay';

/**
 * The `Record` type makes the compiler reject a category without a list, so a new `CategoryId`
 * needs a key here, even if its array is empty. Spread a list under one key only: under two, its
 * stages would come out twice with the same ids. Order within a list carries through to the
 * catalogue.
 */
const GAMES: Record<CategoryId, Game[]> = {
  1: [
    ...lyingAndRolling,
    ...ballsAndTargets,
    ...sittingAndCrawling,
    ...standingAndWalking,
    ...climbingAndBalance,
    ...runningAndJumping,
    ...carryingAndRiding,
  ],
  2: [
    ...graspingAndHolding,
    ...drawingAndPainting,
    ...fillingAndStacking,
    ...cuttingAndSticking,
    ...openingAndThreading,
  ],
  3: [...hideAndFind, ...sortingAndShapes, ...lookingAndRemembering, ...causeAndEffect, ...numbersAndIdeas],
  4: [...firstConversations, ...booksAndStories, ...songsAndRhymes, ...wordsEveryDay],
  5: [
    ...skinAndFabrics,
    ...waterPlay,
    ...lightAndColor,
    ...soundsAndMusic,
    ...movementAndBalance,
    ...smellAndTaste,
    ...natureAndMess,
  ],
  6: [...eatingAndDrinking, ...dressing, ...washingAndTeeth, ...sleepAndCalm, ...helpingAtHome],
  7: [...facesAndSmiles, ...dressUpAndPretend, ...togetherWithOthers, ...playingWithChildren, ...celebratingAndFamily],
  8: [...healthAndNutrition],
  9: [...parenting],
  10: [...lightAndFunny],
};

/**
 * `Object.entries` gives keys as strings, hence `Number`; the cast is unchecked and holds because
 * the keys of `GAMES` are typed. Integer keys come in ascending numeric order, so 10 follows 9,
 * not 1. Stage 320, for example, comes out with category 1 and, having no `views` of its own, 320
 * % 7 = 5, which picks 25,000.
 */
export const activities: ActivityContent[] = Object.entries(GAMES).flatMap(([category, games]) =>
  activitiesOf(Number(category) as CategoryId, games),
);
