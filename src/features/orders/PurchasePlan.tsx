import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { customBackHeaderOptions } from '@/components/header/headerPresets';
import { useStackOptions } from '@/components/header/useStackOptions';
import { screenLayout } from '@/components/screen/screenLayout';
import { goBack } from '@/core/navigation/navigate';
import { OrderFormScreen } from './form/OrderFormScreen';
import { LandingScreen } from './landing/LandingScreen';

const Stack = createNativeStackNavigator();

/** Whoever renews knows the plans: the price list alone will do. */
const RenewLandingScreen = () => <LandingScreen withLanding={false} />;

/** From the price list to the order. */
export default function PurchasePlan() {
  const landing = customBackHeaderOptions({
    title: 'Plany dietetyczne i treningowe',
    handleBack: goBack,
  });
  return (
    <Stack.Navigator screenOptions={useStackOptions()} screenLayout={screenLayout}>
      <Stack.Screen name="LandingPlan" component={LandingScreen} options={landing} />
      <Stack.Screen name="RenewLandingScreen" component={RenewLandingScreen} options={landing} />
      <Stack.Screen
        name="OrderForm"
        component={OrderFormScreen}
        options={{ title: 'W zdrowym ciele zdrowy duch!' }}
      />
    </Stack.Navigator>
  );
}
