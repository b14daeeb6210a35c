/*
 * Starts the services first, then registers the root component ThemeApp.
 */
import { startServices } from './src/app/startServices';
import { ThemeApp } from './src/app/ThemeApp';
import { registerApp } from '@/platform/registerApp';

startServices();
registerApp(ThemeApp);
