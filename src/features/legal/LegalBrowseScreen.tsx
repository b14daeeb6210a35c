/*
 * Lists the legal pages as menu entries, each of which opens LegalPage with its id and title. The
 * list comes from the store, while the load state decides through Loaded what is shown around it.
 */
import { ScrollView } from 'react-native';
import { Loaded } from '@/components/Loaded';
import { MenuBasicList } from '@/components/MenuBasicList';
import { useLoadedPart } from '@/core/loading/useLoadedPart';
import { useAppSelector } from '@/core/store/useAppSelector';
import { makeStyles } from '@/core/theme/makeStyles';
import { getLegal } from './actions';
import { getPages } from './selectors';

/** The legal pages by their titles. */
export default function LegalBrowseScreen() {
  const styles = useStyles();
  const pages = useAppSelector(getPages);
  // Pairs the slice with its loader just as LegalPageScreen does, so both screens share one load
  // state and one list.
  const legal = useLoadedPart((state) => state.legal, getLegal);
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <Loaded of={legal}>
        <MenuBasicList
          items={pages.map(({ id, title }) => ({
            id,
            title,
            navigate: { routeName: 'LegalPage', params: { id, title } },
          }))}
        />
      </Loaded>
    </ScrollView>
  );
}

const useStyles = makeStyles((theme) => ({
  screen: { flex: 1, backgroundColor: theme.bg },
  content: { flexGrow: 1, padding: 16 },
}));
