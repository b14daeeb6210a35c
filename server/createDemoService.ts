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
import { registerAtlas } from './features/atlas/registerAtlas';
import { registerChallenges } from './features/challenges/registerChallenges';
import { registerChat } from './features/chat/registerChat';
import { registerClassicLog } from './features/classicLog/registerClassicLog';
import { registerDiet } from './features/diet/registerDiet';
import { registerDiary } from './features/diary/registerDiary';
import { serveFoodPictures } from './features/food/serveFoodPictures';
import { registerLegal } from './features/legal/registerLegal';
import { registerMotivations } from './features/motivations/registerMotivations';
import { registerGallery } from './features/gallery/registerGallery';
import { registerMeasurements } from './features/measurements/registerMeasurements';
import { registerMovara } from './features/movara/registerMovara';
import { registerNotifications } from './features/notifications/registerNotifications';
import { registerOrders } from './features/orders/registerOrders';
import { servePlanPages } from './features/orders/servePlanPages';
import { registerPartnership } from './features/partnership/registerPartnership';
import { registerRecommendations } from './features/recommendations/registerRecommendations';
import { registerSite } from './features/site/registerSite';
import { demoMembers } from './features/social/demoCommunity';
import { registerSocial } from './features/social/registerSocial';
import { registerStudio } from './features/studio/registerStudio';
import { registerSteps } from './features/steps/registerSteps';
import { registerSurvey } from './features/survey/registerSurvey';
import { registerTraining } from './features/training/registerTraining';
import { registerWater } from './features/water/registerWater';
import { registerWorkoutLog } from './features/workoutLog/registerWorkoutLog';

/** Every feature of the service. One that is not in this table doesn't exist. */
const features: ((service: DemoService) => void)[] = [
  registerAccount,
  registerSurvey,
  registerSite,
  serveFoodPictures,
  registerDiet,
  registerPartnership,
  registerDiary,
  registerRecommendations,
  registerArticles,
  registerMotivations,
  registerChat,
  registerLegal,
  registerAtlas,
  registerWater,
  registerSteps,
  registerMeasurements,
  registerGallery,
  registerNotifications,
  registerWorkoutLog,
  registerActivities,
  registerClassicLog,
  registerMovara,
  registerTraining,
  registerSocial,
  registerOrders,
  registerChallenges,
  registerStudio,
];

export interface DemoServiceOptions {
  /** Opens the entry through which tests steer the service. */
  control?: boolean;
  /** Folder of the built web app, to be served at "/". */
  webRoot?: string;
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
  openToBrowsers(service);
  app.use(contextStorage()); // pages name this service's address

  if (control) {
    const rules = new CallRules();
    const log: LoggedRequest[] = [];
    openControl(service, rules, log);
    for (const base of ['/api/v1/*', '/v1/*']) {
      app.use(base, async (context, next) => {
        log.push(await logRequest(context.req, service.clock.now()));
        return next();
      });
    }
    app.use(steerCalls(rules));
    // A refusal carries the sync headers like any other answer, so these come in between.
    stampSyncHeaders(service);
    app.use(refuseCalls(rules));
  } else {
    stampSyncHeaders(service);
  }

  servePictures(service);
  serveFonts(service);
  for (const register of features) register(service);
  for (const person of [...demoPeople, ...demoMembers]) service.accounts.add(person);
  // Last, since it answers every address that is left.
  if (webRoot) serveWebApp(service, webRoot);
  else servePlanPages(service);
  return app;
}
