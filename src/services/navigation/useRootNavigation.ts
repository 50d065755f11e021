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
import { canDropInnerPages } from "@/platform/canDropInnerPages";
import { freePassage } from "./freePassage";
import { navigationRef } from "./navigationRef";
import type { AppParamList, BottomTabParamList, RootRouteName } from "./routes";
import { isBelow, toOpening } from "./toOpening";

type ScreenParams = AppParamList & BottomTabParamList;

type Params<Name extends RootRouteName> = undefined extends AppParamList[Name]
  ? [params?: AppParamList[Name]]
  : [params: AppParamList[Name]];

type Dispatcher = Pick<NavigationProp<AppParamList>, "dispatch" | "canGoBack" | "isFocused"> & {
  getState?: () => NavigationState;
  addListener?: (type: "focus", act: () => void) => () => void;
};

function createRootNavigation({ dispatch, canGoBack, isFocused, getState, addListener }: Dispatcher) {
  /** An answer may come late: what its screen does then must not happen to the one that lies on top by now. */
  function dispatchHere(getAction: () => NavigationAction) {
    const root = navigationRef.getRootState()?.key;
    if (getState?.().key !== root) return dispatch(getAction());
    const act = () => dispatch({ ...getAction(), target: root });
    if (isFocused() || canDropInnerPages) return act();
    const isFree = freePassage.isOpen();
    const stop = addListener?.("focus", () => {
      stop?.();
      if (isFree) freePassage.take(act);
      else act();
    });
  }
  const goBack = () => dispatchHere(CommonActions.goBack);
  return {
    /** Steps back when the reader has just come from there. */
    navigate: <Name extends RootRouteName>(name: Name, ...[params]: Params<Name>) =>
      dispatch(toOpening({ name, params }, { mayStepBack: true })),
    /** Closes all that lies above a screen. */
    returnTo: <Name extends RootRouteName>(name: Name, ...[params]: Params<Name>) =>
      dispatch(CommonActions.navigate(name, params, { pop: true })),
    push: <Name extends RootRouteName>(name: Name, ...[params]: Params<Name>) =>
      dispatch(StackActions.push(name, params)),
    /** Just closes when what comes in its place lies below. */
    replace: <Name extends RootRouteName>(name: Name, ...[params]: Params<Name>) =>
      dispatchHere(() =>
        isBelow({ name, params })
          ? CommonActions.navigate(name, params, { pop: true })
          : StackActions.replace(name, params),
      ),
    /** Of the screen that asks. */
    setParams: <Name extends keyof ScreenParams>(_name: Name, params: Partial<ScreenParams[Name]>) =>
      dispatch(CommonActions.setParams(params ?? {})),
    canGoBack,
    isFocused,
    goBack,
    /** Once a screen has done its work. Whoever has gone on meanwhile stays where they are. */
    leaveForHome() {
      if (!isFocused()) return goBack();
      dispatch(toOpening({ name: "BottomTabNavigator", params: { screen: "HomeScreen", params: {} } }));
    },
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
