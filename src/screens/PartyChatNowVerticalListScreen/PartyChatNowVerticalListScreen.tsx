import { useEffect } from "react";
import { CurationLayout } from "@/components/home/CurationLayout";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { PartyChatNowVerticalList } from "./components/PartyChatNowVerticalList";

/** All parties that wait for people. */
export default function PartyChatNowVerticalListScreen() {
  const { params } = useRootRoute<"PartyChatNowVerticalListScreen">();
  useEffect(
    () =>
      Analytics.logEvent("view_partychat_now_list", {
        feature_name: "party_chat",
        service_detail: "party_chat_home",
      }),
    [],
  );
  return (
    <CurationLayout title={params.title}>
      <PartyChatNowVerticalList />
    </CurationLayout>
  );
}
