import { useState } from 'react';
import { View } from 'react-native';
import { HeaderIconBtn } from '@/components/header/HeaderIconBtn';
import { Icon } from '@/components/Icon';
import { Loaded } from '@/components/Loaded';
import { PressableOpacity } from '@/components/PressableOpacity';
import { SwipeTabs } from '@/components/tabs/SwipeTabs';
import { TextSemiBold } from '@/components/TextSemiBold';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { navigate } from '@/core/navigation/navigate';
import type { RouteParams } from '@/core/navigation/RouteParams';
import { useHeader } from '@/core/navigation/useHeader';
import { makeStyles } from '@/core/theme/makeStyles';
import { getAll } from '../actions';
import { routes } from '../measurementTypes';
import { TabContent } from './TabContent';

const tabs = routes.map(({ key, title }) => ({ key, label: title }));

/** The measurements of each type on a tab of their own: the curve, the newest value, the history. */
export default function BrowseScreen({
  route,
}: {
  route: { params?: RouteParams['MeasurementsBrowse'] };
}) {
  const styles = useStyles();
  const [index, setIndex] = useState(route.params?.index ?? 0);
  const measurements = useLoadedPart((state) => state.measurements, getAll);
  useHeader({
    headerRight: () => (
      <HeaderIconBtn
        icon="information-circle-outline"
        size={28}
        label="Jak dokonać pomiarów ciała?"
        handlePress={() => navigate('MeasurementsInfo')}
      />
    ),
  });

  return (
    <View style={styles.screen}>
      <Loaded of={measurements}>
        <SwipeTabs
          tabs={tabs}
          scrollingBar
          index={index}
          onChange={setIndex}
          renderPage={(type) => <TabContent type={type} />}
        />
        <PressableOpacity
          accessibilityLabel="Dodaj pomiar"
          onPress={() => navigate('MeasurementsAdd', { type: routes[index]!.key })}
          style={styles.add}
        >
          <TextSemiBold style={styles.addLabel}>Dodaj pomiar</TextSemiBold>
          <Icon name="add" size={24} color="#fff" />
        </PressableOpacity>
      </Loaded>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  add: {
    position: 'absolute',
    right: 20,
    bottom: 20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    height: 54,
    paddingHorizontal: 22,
    borderRadius: 27,
    backgroundColor: '#0057ba',
    boxShadow: '0px 2px 8px #00000040',
  },
  addLabel: { fontSize: 17, fontWeight: 'bold', color: '#fff' },
}));
