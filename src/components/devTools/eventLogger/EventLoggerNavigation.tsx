/*
 * Puts a native stack with a list and a detail screen inside the logger panel, starting on the
 * list. The params of the detail route are a whole event, not an id.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { LoggerPanel } from "@/components/devTools/LoggerPanel";
import { stackOptions } from "@/components/devTools/stackOptions";
import { EventLoggerDetailScreen } from "./EventLoggerDetailScreen";
import { EventLoggerListScreen } from "./EventLoggerListScreen";
import type { EventLoggerParamList } from "./routes";

/**
 * Created once for the module: a navigator created during a render would be a new component type
 * and remount its screens.
 */
const Stack = createNativeStackNavigator<EventLoggerParamList>();

/** The analytics events, below the app. */
export default function EventLoggerNavigation() {
  return (
    <LoggerPanel>
      <Stack.Navigator initialRouteName="EventLoggerListScreen" screenOptions={stackOptions}>
        <Stack.Screen name="EventLoggerListScreen" component={EventLoggerListScreen} />
        <Stack.Screen name="EventLoggerDetailScreen" component={EventLoggerDetailScreen} />
      </Stack.Navigator>
    </LoggerPanel>
  );
}
