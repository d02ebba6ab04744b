import type { FastifyInstance } from 'fastify';
import type { Sandbox } from '../core/sandbox';
import { accountRoutes } from './account';
import { articleRoutes } from './articles';
import { assistantRoutes } from './assistant';
import { catalogueRoutes } from './catalogue';
import { classBrowseRoutes } from './classes/browse';
import { classChatRoutes } from './classes/chat';
import { classRoutes } from './classes/details';
import { enrolmentRoutes } from './classes/enrolment';
import { lessonRoutes } from './classes/lessons';
import { deviceRoutes } from './device';
import { feedRoutes } from './feed';
import { kidRecordRoutes } from './kidRecords';
import { kidRoutes } from './kids';
import { identityRoutes } from './outside/identity';
import { outsideRoutes } from './outside/services';
import { pollRoutes } from './polls';
import { reminderRoutes } from './reminders';
import { sharingRoutes } from './sharing';
import { signInRoutes } from './signIn';
import { surveyRoutes } from './surveys';
import { tipAndVideoRoutes } from './tipsAndVideos';

type Area = (app: FastifyInstance, sandbox: Sandbox) => void;

/** The product's REST API */
export const apiAreas: Area[] = [
  deviceRoutes,
  signInRoutes,
  accountRoutes,
  kidRoutes,
  kidRecordRoutes,
  sharingRoutes,
  reminderRoutes,
  catalogueRoutes,
  feedRoutes,
  articleRoutes,
  tipAndVideoRoutes,
  pollRoutes,
  classRoutes,
  classBrowseRoutes,
  enrolmentRoutes,
  lessonRoutes,
  classChatRoutes,
  assistantRoutes,
  surveyRoutes,
];

/** Services of others that the app speaks to */
export const outsideAreas: Area[] = [identityRoutes, outsideRoutes];
