/*
 * Builds the signed-in stack from the shared `screens` table: guest-only routes are filtered out
 * once at module load, and the rest are registered in a loop. A screen added to the table
 * therefore appears here unless `GUEST_ONLY_ROUTES` names it.
 */
import { createNativeStackNavigator } from "@react-navigation/native-stack";
import { useRedirectAfterLogin } from "@/features/signIn/useRedirectAfterLogin";
import { getPagePath } from "@/platform/pagePath";
import { type AppParamList, GUEST_ONLY_ROUTES, type RootStackParamList } from "@/services/navigation/routes";
import { createGetScreenId } from "@/services/navigation/screenIds";
import { screens } from "./screens";
import { getStackOptions } from "./stackOptions";

const Stack = createNativeStackNavigator<RootStackParamList>();

const isForUsers = (name: keyof AppParamList): name is keyof RootStackParamList =>
  !(GUEST_ONLY_ROUTES as readonly string[]).includes(name);
/**
 * Key order matters: without an `initialRouteName`, the stack starts at the first route left here.
 */
const routes = (Object.keys(screens) as (keyof AppParamList)[]).filter(isForUsers);

/** The signed-in person's navigator. */
export function RootNavigation() {
  useRedirectAfterLogin();
  const isCatalogue = getPagePath().startsWith("/catalogue");
  return (
    <Stack.Navigator
      initialRouteName={isCatalogue ? "StorybookScreen" : undefined}
      screenOptions={getStackOptions}
    >
      {routes.map((name) => (
        <Stack.Screen key={name} name={name} component={screens[name]} getId={createGetScreenId(name)} />
      ))}
    </Stack.Navigator>
  );
}
