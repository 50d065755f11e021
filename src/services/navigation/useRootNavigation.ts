import {
  CommonActions,
  type NavigationAction,
  NavigationContext,
  type NavigationProp,
  StackActions,
} from "@react-navigation/native";
import { useContext, useMemo } from "react";
import { navigationRef } from "./navigationRef";
import { openAbove } from "./openAbove";
import type { AppParamList, BottomTabParamList, RootRouteName } from "./routes";

type ScreenParams = AppParamList & BottomTabParamList;

type Params<Name extends RootRouteName> = undefined extends AppParamList[Name]
  ? [params?: AppParamList[Name]]
  : [params: AppParamList[Name]];

type Dispatcher = Pick<NavigationProp<AppParamList>, "dispatch" | "canGoBack" | "goBack">;

function createRootNavigation({ dispatch, canGoBack, goBack }: Dispatcher) {
  return {
    /** Returns to the route when the stack holds it already. */
    navigate: <Name extends RootRouteName>(name: Name, ...[params]: Params<Name>) =>
      dispatch(openAbove(CommonActions.navigate(name, params, { pop: true }))),
    push: <Name extends RootRouteName>(name: Name, ...[params]: Params<Name>) =>
      dispatch(StackActions.push(name, params)),
    replace: <Name extends RootRouteName>(name: Name, ...[params]: Params<Name>) =>
      dispatch(StackActions.replace(name, params)),
    /** Of the screen that asks. */
    setParams: <Name extends keyof ScreenParams>(_name: Name, params: Partial<ScreenParams[Name]>) =>
      dispatch(CommonActions.setParams(params ?? {})),
    canGoBack,
    goBack,
    /** The root stack's state, also when asked by a tab. */
    getState: () => navigationRef.getRootState(),
    dispatch: (action: NavigationAction) => dispatch(action),
  };
}

export type RootNavigationActions = ReturnType<typeof createRootNavigation>;

/** The same for code outside screens; call it once the container is ready. */
export const rootNavigation = createRootNavigation(navigationRef);

/** The root stack's navigation, from any screen and from sheets and dialogs, which lie outside of them. */
export function useRootNavigation(): RootNavigationActions {
  const navigation = useContext(NavigationContext) as NavigationProp<AppParamList> | undefined;
  return useMemo(() => (navigation ? createRootNavigation(navigation) : rootNavigation), [navigation]);
}
