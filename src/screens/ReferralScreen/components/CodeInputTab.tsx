/*
 * Lays out the tab for entering a friend's code, and swaps the entry card for the expired one once
 * the countdown reports its end. A refCode in the route pulls this tab to the front.
 */
import { useEffect, useState } from "react";
import { View } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { useRootRoute } from "@/services/navigation/useRootRoute";
import { useReportTabHeight } from "../useReportTabHeight";
import { ExpiredCodeCard } from "./ExpiredCodeCard";
import { ReferralCodeCard } from "./ReferralCodeCard";
import { UsageGuide } from "./UsageGuide";

/** Where somebody new enters a friend's code. */
export function CodeInputTab({ jumpTo }: { jumpTo: (key: string) => void }) {
  const { refCode } = useRootRoute<"ReferralScreen">().params ?? {};
  // Goes from false to true and isn't set back, so the entry card doesn't return while this tab
  // stays mounted.
  const [isExpired, setExpired] = useState(false);
  const reportHeight = useReportTabHeight("codeInput");
  // Also covers a link opened while the screen is already up: a new refCode jumps here again. A
  // missing or empty one leaves the tab as it is.
  useEffect(() => {
    if (refCode) jumpTo("codeInput");
  }, [refCode, jumpTo]);
  return (
    <View onLayout={reportHeight}>
      <VStack gap={48} ph={20} pt={24} pb={48}>
        {isExpired ? <ExpiredCodeCard /> : <ReferralCodeCard onExpire={() => setExpired(true)} />}
        <UsageGuide />
      </VStack>
    </View>
  );
}
