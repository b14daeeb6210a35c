/*
 * Shows one swipeable page for each row of `measurementTypes`, and over them a button that adds a
 * measurement of the type in view. `index` ties the two together: the tabs write it on a change,
 * and the button reads it to pick the type. A page gets no more than its type key and takes its
 * measurements from the store itself.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { HeaderIconBtn } from '@/components/header/HeaderIconBtn';
import { FloatingButton } from '@/components/FloatingButton';
import { Loaded } from '@/components/Loaded';
import { SwipeTabs } from '@/components/tabs/SwipeTabs';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { navigate } from '@/core/navigation/navigate';
import type { RouteParams } from '@/core/navigation/RouteParams';
import { useHeader } from '@/core/navigation/useHeader';
import { makeStyles } from '@/core/theme/makeStyles';
import { getAll } from '../actions';
import { measurementTypes } from '../measurementTypes';
import { TabContent } from './TabContent';

/**
 * Keeps the order of the table, so a tab's index is also its row there. Filtering or sorting here
 * would make the button add to the wrong type.
 */
const tabs = measurementTypes.map(({ key, title }) => ({ key, label: title }));

/** The measurements of each type on a tab of their own: the curve, the newest value, the history. */
export default function BrowseScreen({
  route,
}: {
  route: { params?: RouteParams['MeasurementsBrowse'] };
}) {
  const styles = useStyles();
  // The route gives the first tab at mount; later params don't move it. With no index, row 0
  // opens.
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
        <FloatingButton
          label="Dodaj pomiar"
          onPress={() => navigate('MeasurementsAdd', { type: measurementTypes[index]!.key })}
          style={styles.add}
        />
      </Loaded>
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  add: { position: 'absolute', right: 20, bottom: 20 },
}));
