/*
 * Registers a root component with a native stack whose only screen shows one line of text, giving
 * a baseline for the cost of the libraries themselves.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { registerRootComponent } from "expo";
import { Text } from "react-native";

const Stack = createNativeStackNavigator();
const Screen = () => <Text>첫 화면</Text>;

/** Empty app with the same libraries, for comparison. */
registerRootComponent(() => (
  <NavigationContainer>
    <Stack.Navigator>
      <Stack.Screen name="Screen" component={Screen} />
    </Stack.Navigator>
  </NavigationContainer>
));
