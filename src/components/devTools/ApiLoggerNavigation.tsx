import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { LoggerPanel } from "@/components/devTools/LoggerPanel";
import { stackOptions } from "@/components/devTools/stackOptions";
import { ApiLoggerDetailScreen } from "./apiLogger/ApiLoggerDetailScreen";
import { ApiLoggerListScreen } from "./apiLogger/ApiLoggerListScreen";
import type { ApiLoggerParamList } from "./apiLogger/routes";

const Stack = createNativeStackNavigator<ApiLoggerParamList>();

/** Panel with the app's requests. */
export default function ApiLoggerNavigation() {
  return (
    <LoggerPanel>
      <Stack.Navigator initialRouteName="ApiLoggerListScreen" screenOptions={stackOptions}>
        <Stack.Screen name="ApiLoggerListScreen" component={ApiLoggerListScreen} />
        <Stack.Screen name="ApiLoggerDetailScreen" component={ApiLoggerDetailScreen} />
      </Stack.Navigator>
    </LoggerPanel>
  );
}
