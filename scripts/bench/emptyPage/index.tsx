import { AppRegistry, Text } from 'react-native';

// What the start of the app is measured against: the same toolchain with one text on the page.
AppRegistry.registerComponent('main', () => () => <Text>Pusta strona</Text>);
AppRegistry.runApplication('main', { rootTag: document.getElementById('root') });
