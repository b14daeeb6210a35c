/*
 * Puts the whole service together and gives back its Hono app: first the middlewares, then
 * pictures, fonts and features, then the demo people and at last the pages for what is left. Hono
 * runs what matches a request in the order it was added, so the order of calls here decides what
 * wraps what and which route wins. With the control entry open, a request to the API passes the
 * log, the steering, the sync headers and the refusals before it meets a feature; without it, only
 * the sync headers remain of these. Rules and log are made anew on each call, so steering one
 * service doesn't touch another.
 */
import type { Hono } from 'hono';
import { contextStorage } from 'hono/context-storage';
import { CallRules } from './control/CallRules';
import type { LoggedRequest } from './control/LoggedRequest';
import { logRequest } from './control/logRequest';
import { openControl } from './control/openControl';
import { refuseCalls } from './control/refuseCalls';
import { steerCalls } from './control/steerCalls';
import { answerFailures } from './core/answerFailures';
import { DemoService } from './core/DemoService';
import { serveFonts } from './core/fonts';
import { openToBrowsers } from './core/openToBrowsers';
import { servePictures } from './core/servePictures';
import type { ServiceEnv } from './core/ServiceEnv';
import { serveWebApp } from './core/serveWebApp';
import { stampSyncHeaders } from './core/stampSyncHeaders';
import { demoPeople } from './features/account/demoPeople';
import { registerAccount } from './features/account/registerAccount';
import { registerActivities } from './features/activities/registerActivities';
import { registerArticles } from './features/articles/registerArticles';
import { registerChallenges } from './features/challenges/registerChallenges';
import { registerChat } from './features/chat/registerChat';
import { registerDiet } from './features/diet/registerDiet';
import { registerDietLog } from './features/dietLog/registerDietLog';
import { registerDietPartner } from './features/dietPartner/registerDietPartner';
import { registerExercisesAtlas } from './features/exercisesAtlas/registerExercisesAtlas';
import { serveFoodPictures } from './features/food/serveFoodPictures';
import { registerGallery } from './features/gallery/registerGallery';
import { registerIrrigation } from './features/irrigation/registerIrrigation';
import { registerLegal } from './features/legal/registerLegal';
import { registerMeasurements } from './features/measurements/registerMeasurements';
import { registerMotivations } from './features/motivations/registerMotivations';
import { registerMovara } from './features/movara/registerMovara';
import { registerNotifications } from './features/notifications/registerNotifications';
import { registerOrders } from './features/orders/registerOrders';
import { servePlanPages } from './features/orders/servePlanPages';
import { registerPartnerProgram } from './features/partnerProgram/registerPartnerProgram';
import { registerProducts } from './features/products/registerProducts';
import { registerRecommendations } from './features/recommendations/registerRecommendations';
import { registerShoppingList } from './features/shoppingList/registerShoppingList';
import { registerSite } from './features/site/registerSite';
import { demoMembers } from './features/social/demoCommunity';
import { registerSocial } from './features/social/registerSocial';
import { registerSteps } from './features/steps/registerSteps';
import { registerStudio } from './features/studio/registerStudio';
import { registerSurvey } from './features/survey/registerSurvey';
import { registerTraining } from './features/training/registerTraining';
import { registerTrainingLog } from './features/trainingLog/registerTrainingLog';
import { registerTrainingLog23 } from './features/trainingLog23/registerTrainingLog23';

/** Every feature of the service. One that is not in this table doesn't exist. */
const features: ((service: DemoService) => void)[] = [
  registerAccount,
  registerSurvey,
  registerSite,
  serveFoodPictures,
  registerDiet,
  registerShoppingList,
  registerDietPartner,
  registerDietLog,
  registerProducts,
  registerRecommendations,
  registerArticles,
  registerMotivations,
  registerChat,
  registerLegal,
  registerExercisesAtlas,
  registerIrrigation,
  registerSteps,
  registerMeasurements,
  registerGallery,
  registerNotifications,
  registerTrainingLog23,
  registerActivities,
  registerTrainingLog,
  registerMovara,
  registerTraining,
  registerSocial,
  registerPartnerProgram,
  registerOrders,
  registerChallenges,
  registerStudio,
];

/**
 * With no options there is no control entry, and the plan pages take the place of the web app.
 */
export interface DemoServiceOptions {
  /** Opens the entry through which tests steer the service. */
  control?: boolean;
  /** Folder of the built web app, to be served at "/". */
  webRoot?: string;
  /**
   * Handed to the service as its source of time.
   */
  now?: () => Date;
}

/** A service of its own, with fresh demo data, each time it is called. */
export function createDemoService({
  control,
  webRoot,
  now,
}: DemoServiceOptions = {}): Hono<ServiceEnv> {
  const service = new DemoService(now);
  const { app } = service;
  answerFailures(service);
  // Ahead of everything that may answer by itself, so that a refused call has its cross-origin
  // headers too; without them a browser on another address couldn't read the refusal. Preflights
  // are answered here and go no further, so they are neither logged nor use up a rule meant for
  // the real call.
  openToBrowsers(service);
  app.use(contextStorage()); // pages name this service's address

  if (control) {
    // The control entry and the middlewares below hold the same two objects: what a test sets
    // there takes effect here, and what is logged here can be read there.
    const rules = new CallRules();
    const log: LoggedRequest[] = [];
    openControl(service, rules, log);
    // A path begins with only one of these, so a call is logged once. Calls to "/control" stay out
    // of the log.
    for (const base of ['/api/v1/*', '/v1/*']) {
      app.use(base, async (context, next) => {
        // Awaited before going on, so a call that is later refused, held or dropped is in the log
        // already. The time is the service's own, which tests can set.
        log.push(await logRequest(context.req, service.clock.now()));
        return next();
      });
    }
    // Outside the sync headers: by the time an answer comes back to this middleware, they are
    // stamped. A held answer therefore keeps the values from when it was made.
    app.use(steerCalls(rules));
    // A refusal carries the sync headers like any other answer, so these come in between.
    stampSyncHeaders(service);
    app.use(refuseCalls(rules));
  } else {
    stampSyncHeaders(service);
  }

  // The name in its route is a single part of a path, so "/media/food/a.jpg" passes it by and is
  // left to later routes.
  servePictures(service);
  serveFonts(service);
  // In the order of the table, which matters wherever two features' addresses overlap: the earlier
  // one answers.
  for (const register of features) register(service);
  for (const person of [...demoPeople, ...demoMembers]) service.accounts.add(person);
  // Last, since it answers every address that is left.
  if (webRoot) serveWebApp(service, webRoot);
  else servePlanPages(service);
  // Nothing listens on a port yet. The caller can serve the app or send requests straight to it.
  return app;
}
