import { NavigationContext } from "@react-navigation/native";
import { useContext, useEffect, useState } from "react";
import { View } from "@/components/common/design/View";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListLoading } from "@/components/common/lists/ListLoading";

/** Most screens come sooner: they would flicker. */
const MOMENT_MS = 400;

/** Stands while a screen's code is on its way. On a slow line it says so, and lets the reader go back. */
export function ScreenLoading() {
  const navigation = useContext(NavigationContext);
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setSlow, MOMENT_MS, true);
    return () => clearTimeout(timer);
  }, []);
  if (!isSlow) return <View flex bg="background" />;
  const isTab = navigation?.getState().type === "tab";
  return (
    <ScreenLayout>
      {!isTab && navigation?.canGoBack() && <TopNavigation back />}
      <ListLoading />
    </ScreenLayout>
  );
}
