/**
 * All views of the alerts, as one bundle that loads with the first alert: in bundles of their own,
 * the parts they share would load with the app's start.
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
