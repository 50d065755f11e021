import { Platform, type ViewProps } from "react-native";
import type { ContextMenuAction } from "./records";

/** Phones' screen readers offer the actions of a menu without opening it. */
export const getSpokenActions = (actions: ContextMenuAction[]): ViewProps =>
  Platform.OS === "web"
    ? {}
    : {
        accessible: true,
        accessibilityActions: actions.map(({ id, label }) => ({ name: id, label })),
        onAccessibilityAction: ({ nativeEvent }) =>
          actions.find(({ id }) => id === nativeEvent.actionName)?.onPress(),
      };
