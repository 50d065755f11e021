import { useEffect } from "react";
import { NetworkErrorBoundary } from "@/components/common/errors/NetworkErrorBoundary";
import { useCheckPartyChatGuideline } from "@/components/partyChat/guideline/PartyChatGuidelineBottomSheetContent";
import { Analytics } from "@/services/analytics/Analytics";
import { PartyChatManagerForm } from "./components/PartyChatManagerForm";

/** Opens a party for a story, led by whoever fills this in. */
export default function PartyChatManagerFormScreen() {
  useCheckPartyChatGuideline();
  useEffect(
    () =>
      Analytics.logEvent("view_partychat_creating", { feature_name: "party_chat", service_detail: "tavio" }),
    [],
  );
  return (
    <NetworkErrorBoundary>
      <PartyChatManagerForm />
    </NetworkErrorBoundary>
  );
}
