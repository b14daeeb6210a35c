import { nestedStack } from '@/components/screen/nestedStack';
import { OrderFormScreen } from './form/OrderFormScreen';
import { LandingScreen } from './landing/LandingScreen';

/** Whoever renews knows the plans: the price list alone will do. */
const RenewLandingScreen = () => <LandingScreen withLanding={false} />;

/** From the price list to the order. */
export default nestedStack({
  LandingPlan: { screen: LandingScreen, title: 'Plany dietetyczne i treningowe' },
  RenewLandingScreen: { screen: RenewLandingScreen, title: 'Plany dietetyczne i treningowe' },
  OrderForm: { screen: OrderFormScreen, title: 'W zdrowym ciele zdrowy duch!' },
});
