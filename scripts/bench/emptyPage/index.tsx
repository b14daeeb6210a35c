import { AppRegistry, Text } from 'react-native';

// What the start of the app is measured against: the same toolchain with one text on the page.
const EmptyPage = () => <Text>Pusta strona</Text>;

AppRegistry.registerComponent('main', () => EmptyPage);
AppRegistry.runApplication('main', { rootTag: document.getElementById('root') });
