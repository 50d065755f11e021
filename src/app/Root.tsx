/*
 * Wraps the app in its global providers and puts the dialog and toast hosts beside it. Each
 * provider serves what is nested below it, so their order matters. The wrapped component is built
 * once when the module loads, and the exported entry renders it unless the process was started
 * headless.
 */
import { QueryClientProvider } from "@tanstack/react-query";
import type { ComponentType, ReactNode } from "react";
import { LogBox, StyleSheet } from "react-native";
import { GestureHandlerRootView } from "react-native-gesture-handler";
import { SafeAreaProvider } from "react-native-safe-area-context";
import { DialogHost } from "@/components/common/design/dialog/DialogHost";
import { getDialogRef } from "@/components/common/design/dialog/showDialog";
import { getToastRef } from "@/components/common/design/toast/showToast";
import { ToastHost } from "@/components/common/design/toast/ToastHost";
import { LayerHost } from "@/components/common/layers/LayerHost";
import { ThemeProvider } from "@/components/common/theme/ThemeProvider";
import { KeyboardProvider } from "@/platform/keyboard";
import { rootQueryClient } from "@/services/query/rootQueryClient";
import { App } from "./App";
import { DS4ThemeBridge } from "./DS4ThemeBridge";

const styles = StyleSheet.create({ fill: { flex: 1 } });

/**
 * The client lives in a module outside React, so a remount of the tree keeps the cached queries.
 */
function RootQueryClientProvider({ children }: { children: ReactNode }) {
  return <QueryClientProvider client={rootQueryClient}>{children}</QueryClientProvider>;
}

/**
 * Call it at module level: each call returns a new component type, and React would remount the
 * whole app if that happened during a render. DS4ThemeBridge reads the theme context and must stay
 * inside ThemeProvider. The two hosts follow the component so that they are drawn over it.
 */
function withRootProvider(Component: ComponentType) {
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

// Hides the in-app log overlays in development; messages still reach the console.
LogBox.ignoreAllLogs();

const Root = withRootProvider(App);

/** The system may start the app without a screen to handle a push message. */
export function HeadlessCheck({ isHeadless }: { isHeadless?: boolean }) {
  // An undefined flag counts as having a screen.
  return isHeadless ? null : <Root />;
}
