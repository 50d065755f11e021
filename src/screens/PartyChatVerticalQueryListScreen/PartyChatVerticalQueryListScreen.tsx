import { useEffect } from "react";
import { CurationLayout } from "@/components/home/CurationLayout";
import { Analytics } from "@/services/analytics/Analytics";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { PartyChatVerticalQueryList } from "./components/PartyChatVerticalQueryList";

const PLACE = { feature_name: "party_chat", service_detail: "party_chat_list" };

/** All stories that parties play. */
export default function PartyChatVerticalQueryListScreen() {
  const { name, params } = useRootRoute<"PartyChatVerticalQueryListScreen">();
  useEffect(() => Analytics.logEvent("view_partychat_character_list", PLACE), []);
  return (
    <CurationLayout title={params.title}>
      <PartyChatVerticalQueryList
        {...params}
        screenName={name}
        serviceDetail={PLACE.service_detail}
        featureName={PLACE.feature_name}
      />
    </CurationLayout>
  );
}
