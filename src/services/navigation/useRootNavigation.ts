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
  /** With a target, the action applies to the calling screen, even if another one is focused. */
  function dispatchHere(action: NavigationAction) {
    const root = navigationRef.getRootState()?.key;
    dispatch(getState?.().key === root ? { ...action, target: root } : action);
  }
  return {
    navigate: <Name extends RootRouteName>(name: Name, ...[params]: Params<Name>) =>
      dispatch(CommonActions.navigate(name, params, { pop: hasScreenId(name) })),
    /** Goes back to a screen in the stack. */
    returnTo: <Name extends RootRouteName>(name: Name, ...[params]: Params<Name>) =>
      dispatch(CommonActions.navigate(name, params, { pop: true })),
    push: <Name extends RootRouteName>(name: Name, ...[params]: Params<Name>) =>
      dispatch(StackActions.push(name, params)),
    replace: <Name extends RootRouteName>(name: Name, ...[params]: Params<Name>) =>
      dispatchHere(StackActions.replace(name, params)),
    /** Of the calling screen. */
    setParams: <Name extends keyof ScreenParams>(_name: Name, params: Partial<ScreenParams[Name]>) =>
      dispatch(CommonActions.setParams(params ?? {})),
    canGoBack,
    isFocused,
    goBack: () => dispatchHere(CommonActions.goBack()),
    /** The root stack's state, also for tabs. */
    getState: () => navigationRef.getRootState(),
    dispatch: (action: NavigationAction) => dispatch(action),
  };
}

export type RootNavigationActions = ReturnType<typeof createRootNavigation>;

/** For code outside components. The container has to be ready. */
export const rootNavigation = createRootNavigation(
  pick(navigationRef, ["dispatch", "canGoBack", "isFocused"]),
);

/** Navigation in the root stack. Also works in sheets and dialogs, which are outside of screens. */
export function useRootNavigation(): RootNavigationActions {
  const navigation = useContext(NavigationContext) as NavigationProp<AppParamList> | undefined;
  return useMemo(() => (navigation ? createRootNavigation(navigation) : rootNavigation), [navigation]);
}
