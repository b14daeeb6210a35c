/** The views of all push alerts, as one bundle: it loads with the first of them. */
export { Badges } from '@/features/challenges/components/Badges';
export { ChatAlert } from './views/ChatAlert';
export { InfoAlert } from './views/InfoAlert';
export { IrrigationAlert } from './views/IrrigationAlert';
export { MeasurementsAlert } from './views/MeasurementsAlert';
export { PartnershipAlert } from './views/PartnershipAlert';
export { SocialAlert } from './views/SocialAlert';
