// biome-ignore lint/style/noRestrictedImports: nothing of ours is in the app that ours is compared with
import { AppRegistry, Text } from 'react-native';

AppRegistry.registerComponent('Empty', () => () => <Text testID="word">안녕하세요.</Text>);
