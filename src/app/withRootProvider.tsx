/*
 * Wraps a component in the providers that the whole app relies on and returns the result as a new
 * component. The dialog and toast hosts are mounted beside the wrapped component, inside every
 * provider, so they share its theme and server data. Their refs come from getter functions rather
 * than from this component.
 */
import type { ComponentType } from "react";
import { StyleSheet } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { DialogHost } from "@/components/common/design/dialog/DialogHost";
import { getDialogRef } from "@/components/common/design/dialog/showDialog";
import { getToastRef } from "@/components/common/design/toast/showToast";
import { ToastHost } from "@/components/common/design/toast/ToastHost";
import { LayerHost } from "@/components/common/layers/LayerHost";
import { ThemeProvider } from "@/components/common/theme/ThemeProvider";
import { KeyboardProvider } from "@/platform/keyboard/KeyboardProvider";
import { DS4ThemeBridge } from "./DS4ThemeBridge";
import { RootQueryClientProvider } from "./RootQueryClientProvider";

/**
 * Without flex the gesture root would shrink to its content instead of filling the screen.
 */
const styles = StyleSheet.create({ fill: { flex: 1 } });

/** What stands before any screen: keyboard, theme, server data, safe areas and gestures. */
export function withRootProvider(Component: ComponentType) {
  // Each call creates a new component type. Calling it while rendering would remount the whole
  // tree, so wrap once, at module level.
  return function AppRootProvider() {
    return (
      <KeyboardProvider>
        <ThemeProvider>
          <DS4ThemeBridge>
            <RootQueryClientProvider>
              <SafeAreaProvider>
                <GestureHandlerRootView style={styles.fill}>
                  <LayerHost>
                    <Component />
                    <DialogHost ref={getDialogRef()} />
                    <ToastHost ref={getToastRef()} />
                  </LayerHost>
                </GestureHandlerRootView>
              </SafeAreaProvider>
            </RootQueryClientProvider>
          </DS4ThemeBridge>
        </ThemeProvider>
      </KeyboardProvider>
    );
  };
}
