import { useEffect } from "react";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { Tabs } from "@/components/common/tabs/Tabs";
import { blockTypeMap } from "@/features/blocks/blocks";
import { BlockCategory } from "@/features/blocks/records";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { BlockList } from "./components/BlockList";

const tabs = Object.values(BlockCategory).map((category) => ({
  key: category,
  title: blockTypeMap[category],
  renderComponent: () => <BlockList blockCategory={category} />,
}));

/** All that the reader has blocked, and the way to take it back. */
export default function BlockCenterScreen() {
  const { initialTabKey } = useRootRoute<"BlockCenterScreen">().params ?? {};
  useEffect(() => {
    Analytics.logEvent("view_blockcenter_page", { feature_name: "", service_detail: "my_character" });
  }, []);
  return (
    <ScreenLayout>
      <TopNavigation back title="차단 관리" />
      <Tabs
        lazy
        showTabSeparator
        tabSize="sm"
        tabWeight="semibold"
        tabs={tabs}
        initialIndex={Math.max(
          0,
          tabs.findIndex(({ key }) => key === initialTabKey),
        )}
      />
    </ScreenLayout>
  );
}
