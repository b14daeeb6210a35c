/**
 * All views of the alerts, as one bundle: it loads with the first alert, and then an alert of any
 * kind has its view at hand.
 */
export { Badges } from '@/features/challenges/components/Badges';
export { BaseInfo } from './views/BaseInfo';
export { ChatAlert } from './views/ChatAlert';
export { DefaultInfo } from './views/DefaultInfo';
export { InfoAlert } from './views/InfoAlert';
export { IrrigationAlert } from './views/IrrigationAlert';
export { MeasurementsAlert } from './views/MeasurementsAlert';
export { PartnershipAlert } from './views/PartnershipAlert';
export { PpSuccess } from './views/PpSuccess';
export { SocialAlert } from './views/SocialAlert';
export { SocialSuccess } from './views/SocialSuccess';
