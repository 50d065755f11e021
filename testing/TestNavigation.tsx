/*
 * Renders a native stack for tests, inside the providers of TestRoot. The container receives the
 * app's own navigationRef, so code that navigates through that ref moves this stack, and
 * getOpenScreens reads the result from the same ref. The first name in routes is the screen shown
 * at the start.
 */
import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import type { ReactNode } from "react";
import { navigationRef } from "@/services/navigation/navigationRef";
import type { RootRouteName } from "@/services/navigation/routes";
import { TestRoot } from "./TestRoot";

/**
 * Created once, outside the component: a navigator created during render would be a new component
 * type each time and would remount its screens.
 */
const Stack = createNativeStackNavigator();

type Props = { routes: RootRouteName[]; children?: ReactNode };

/** Navigation container whose routes all render `children`. */
export const TestNavigation = ({ routes, children }: Props) => (
  <TestRoot>
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        {routes.map((name) => (
          <Stack.Screen key={name} name={name}>
            {() => children}
          </Stack.Screen>
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  </TestRoot>
);

/** Names of the screens in the stack. */
export const getOpenScreens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
