import { NavigationContext } from "@react-navigation/native";
import { useContext } from "react";
import { useIsLate } from "@/components/common/hooks/useIsLate";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { ListLoading } from "@/components/common/lists/ListLoading";

/** Stands while a screen's code is on its way. On a slow line it says so, and lets the reader go back. */
export function ScreenLoading() {
  const navigation = useContext(NavigationContext);
  const isLate = useIsLate();
  const isTab = navigation?.getState().type === "tab";
  return (
    <ScreenLayout>
      {isLate && !isTab && navigation?.canGoBack() && <TopNavigation back />}
      <ListLoading />
    </ScreenLayout>
  );
}
