import { DarkTheme, DefaultTheme, NavigationContainer } from "@react-navigation/native";
import { type ReactNode, useEffect, useLayoutEffect, useMemo, useRef, useState } from "react";
import { useColors } from "@/components/common/design/hooks/useColors";
import { getPageTitle } from "@/components/common/layers/focus";
import { setAppLinkOpener } from "@/services/links/openExternal";
import { navigationRef } from "@/services/navigation/navigationRef";
import { getLinkingConfig } from "./linking/getLinkingConfig";
import { openAppLink } from "./linking/openAppLink";
import { useScreenTiming } from "./useScreenTiming";

type Props = { children: ReactNode; userId: string | null };

/** The container listens on phones only; links that come while the app runs are opened here instead. */
const subscribe = () => () => {};

function useLinks(userId: string | null) {
  const latestUserId = useRef(userId);
  useLayoutEffect(() => {
    latestUserId.current = userId;
  }, [userId]);
  const [linking] = useState(() => getLinkingConfig(() => latestUserId.current));

  useEffect(() => {
    const open = (address: string) => openAppLink(linking, address);
    setAppLinkOpener(open);
    const stop = linking.subscribe(open);
    return () => {
      setAppLinkOpener(() => false);
      stop();
    };
  }, [linking]);

  return useMemo(() => ({ ...linking, subscribe }), [linking]);
}

function useNavigationTheme() {
  const { colors, isDark } = useColors();
  return useMemo(() => {
    const base = isDark ? DarkTheme : DefaultTheme;
    return { ...base, colors: { ...base.colors, background: colors.background } };
  }, [colors, isDark]);
}

/** The one navigation container, for guests and users alike. */
export function RootNavigationProvider({ children, userId }: Props) {
  const { onReady, onStateChange } = useScreenTiming();
  const linking = useLinks(userId);
  const theme = useNavigationTheme();

  return (
    <NavigationContainer
      ref={navigationRef}
      linking={linking}
      documentTitle={{ formatter: getPageTitle }}
      theme={theme}
      onReady={onReady}
      onStateChange={onStateChange}
    >
      {children}
    </NavigationContainer>
  );
}
