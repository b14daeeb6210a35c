import { startServices } from '@/core/start/startServices';
import { ThemeApp } from '@/core/start/ThemeApp';
import { registerApp } from '@/platform/registerApp';

startServices();
registerApp(ThemeApp);
