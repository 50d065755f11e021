/*
 * Connects the API request list and its detail screen as a two-screen stack inside LoggerPanel,
 * starting at the list.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { LoggerPanel } from "@/components/devTools/LoggerPanel";
import { stackOptions } from "@/components/devTools/stackOptions";
import { ApiLoggerDetailScreen } from "./ApiLoggerDetailScreen";
import { ApiLoggerListScreen } from "./ApiLoggerListScreen";
import type { ApiLoggerParamList } from "./routes";

/**
 * Created outside the component so that its identity is stable; creating it during render would
 * remount the screens and lose the typed filter.
 */
const Stack = createNativeStackNavigator<ApiLoggerParamList>();

/** The requests to the services, below the app. */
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
