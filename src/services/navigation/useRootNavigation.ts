import {
  CommonActions,
  type NavigationAction,
  NavigationContext,
  type NavigationProp,
  type NavigationState,
  StackActions,
} from "@react-navigation/native";
import { pick } from "es-toolkit";
import { useContext, useMemo } from "react";
import { navigationRef } from "./navigationRef";
import type { AppParamList, BottomTabParamList, RootRouteName } from "./routes";
import { hasScreenId } from "./screenIds";

type ScreenParams = AppParamList & BottomTabParamList;

type Params<Name extends RootRouteName> = undefined extends AppParamList[Name]
  ? [params?: AppParamList[Name]]
  : [params: AppParamList[Name]];

type Dispatcher = Pick<NavigationProp<AppParamList>, "dispatch" | "canGoBack" | "isFocused"> & {
  getState?: () => NavigationState;
};

function createRootNavigation({ dispatch, canGoBack, isFocused, getState }: Dispatcher) {
  /** With a target, an action applies to the calling screen, also when another one lies above it by now. */
  function dispatchHere(action: NavigationAction) {
    const root = navigationRef.getRootState()?.key;
    dispatch(getState?.().key === root ? { ...action, target: root } : action);
  }
  return {
    navigate: <Name extends RootRouteName>(name: Name, ...[params]: Params<Name>) =>
      dispatch(CommonActions.navigate(name, params, { pop: hasScreenId(name) })),
    /** Closes all that lies above a screen. */
    returnTo: <Name extends RootRouteName>(name: Name, ...[params]: Params<Name>) =>
      dispatch(CommonActions.navigate(name, params, { pop: true })),
    push: <Name extends RootRouteName>(name: Name, ...[params]: Params<Name>) =>
      dispatch(StackActions.push(name, params)),
    replace: <Name extends RootRouteName>(name: Name, ...[params]: Params<Name>) =>
      dispatchHere(StackActions.replace(name, params)),
    /** Of the screen that asks. */
    setParams: <Name extends keyof ScreenParams>(_name: Name, params: Partial<ScreenParams[Name]>) =>
      dispatch(CommonActions.setParams(params ?? {})),
    canGoBack,
    isFocused,
    goBack: () => dispatchHere(CommonActions.goBack()),
    /** The root stack's state, also when asked by a tab. */
    getState: () => navigationRef.getRootState(),
    dispatch: (action: NavigationAction) => dispatch(action),
  };
}

export type RootNavigationActions = ReturnType<typeof createRootNavigation>;

/** The same for code outside screens; call it once the container is ready. */
export const rootNavigation = createRootNavigation(
  pick(navigationRef, ["dispatch", "canGoBack", "isFocused"]),
);

/** The root stack's navigation, from any screen and from sheets and dialogs, which lie outside of them. */
export function useRootNavigation(): RootNavigationActions {
  const navigation = useContext(NavigationContext) as NavigationProp<AppParamList> | undefined;
  return useMemo(() => (navigation ? createRootNavigation(navigation) : rootNavigation), [navigation]);
}
