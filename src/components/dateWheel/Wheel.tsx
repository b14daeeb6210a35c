import { View } from 'react-native';
import { makeStyles } from '@/core/theme/makeStyles';
import { WheelColumn, type Column } from './WheelColumn';

/** Android's own wheel comes only in a dialog and in the phone's language: this one is drawn here. */
export function Wheel({ columns }: { columns: readonly Column[] }) {
  const styles = useStyles();
  return (
    <View style={styles.wheel}>
      <View style={styles.chosenRow} />
      {columns.map((column) => (
        <WheelColumn key={column.label} {...column} />
      ))}
    </View>
  );
}

const useStyles = makeStyles((theme) => ({
  wheel: { flexDirection: 'row', justifyContent: 'center', marginHorizontal: 25 },
  chosenRow: {
    position: 'absolute',
    top: 80,
    left: 0,
    right: 0,
    height: 40,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: theme.borderColorLight,
  },
}));
