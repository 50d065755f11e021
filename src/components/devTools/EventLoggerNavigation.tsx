import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { LoggerPanel } from "@/components/devTools/LoggerPanel";
import { stackOptions } from "@/components/devTools/stackOptions";
import { EventLoggerDetailScreen } from "./eventLogger/EventLoggerDetailScreen";
import { EventLoggerListScreen } from "./eventLogger/EventLoggerListScreen";
import type { EventLoggerParamList } from "./eventLogger/routes";

const Stack = createNativeStackNavigator<EventLoggerParamList>();

/** Panel with analytics events. */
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
