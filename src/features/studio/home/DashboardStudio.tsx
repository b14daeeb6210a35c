/*
 * Draws the panel with the studio's name, address, map button and phone. It takes everything from
 * the dashboard's data, and only the map has a fallback, the position in the settings. The
 * invitation to call is shown only when there is a phone.
 */
import { View } from 'react-native';
import { PillButton } from '@/components/PillButton';
import { Text } from '@/components/Text';
import { TextSemiBold } from '@/components/TextSemiBold';
import { settings } from '@/core/settings';
import { makeStyles } from '@/core/theme/makeStyles';
import { openMap } from '@/platform/openMap';
import { CallButton } from '../parts/CallButton';
import type { StudioDashboardData } from '../records';

/** Where the studio is and how to reach it. */
export function DashboardStudio({ data }: { data: StudioDashboardData }) {
  const styles = useStyles();
  const { studioName = '', studioAddress, studioPhone } = data;
  // The setting is one text with latitude and longitude, in that order: '50.5,20.5' gives '50.5'
  // and '20.5', which stay strings until Number below.
  const [defaultLatitude, defaultLongitude] = settings.studioPosition.split(',');
  // With || an empty or zero coordinate falls back as well, not just a missing one. A map that
  // fails to open is passed over silently; without the catch its rejection would go unhandled.
  const showMap = () =>
    openMap(
      Number(data.studioAddressLat || defaultLatitude),
      Number(data.studioAddressLong || defaultLongitude),
      studioName,
    ).catch(() => undefined);
  return (
    <View style={styles.panel}>
      <View>
        <Text style={styles.heading}>Stacjonarne centrum</Text>
        <Text style={styles.heading}>Tervanta</Text>
      </View>
      <TextSemiBold style={styles.name}>{studioName}</TextSemiBold>
      <Text style={styles.text}>{studioAddress}</Text>
      <PillButton label="Zobacz na mapie" icon="map" iconSize={20} onPress={showMap} />
      {studioPhone ? <Text style={styles.text}>Masz pytania? zadzwoń:</Text> : null}
      <CallButton phone={studioPhone} />
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  panel: {
    alignItems: 'center',
    gap: 10,
    marginTop: 12,
    padding: 20,
    borderRadius: 16,
    backgroundColor: theme.mode === 'light' ? '#f3f5f8' : theme.bgLight,
  },
  heading: { fontSize: 22, lineHeight: 28, textAlign: 'center', color: theme.colorPrimary },
  name: { fontSize: 17, textAlign: 'center', color: theme.colorPrimary },
  text: { fontSize: 15, textAlign: 'center', color: theme.colorSecondary },
}));
