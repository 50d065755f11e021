import { NavigationContainer } from "@react-navigation/native";
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import type { ReactNode } from "react";
import { navigationRef } from "@/services/navigation/navigationRef";
import type { RootRouteName } from "@/services/navigation/routes";
import { TestRoot } from "./TestRoot";

const Stack = createNativeStackNavigator();

type Props = { routes: RootRouteName[]; children?: ReactNode };

/** The root container with these routes, the first one open; it shows `children` in each of them. */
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

/** The names of the open screens, the front one last. */
export const getOpenScreens = () => navigationRef.getRootState()?.routes.map(({ name }) => name);
