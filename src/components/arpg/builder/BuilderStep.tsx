import { type ReactNode, useEffect } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { INDICATOR_TITLE } from "@/features/arpg/constants";
import { Analytics } from "@/services/analytics/Analytics";
import { ARPGCharacterBuilderStepIndicator } from "./ARPGCharacterBuilderStepIndicator";

type Props = {
  step: 1 | 2 | 3 | 4;
  /** What the page is called in events. */
  page: string;
  funnelId?: string;
  /** Stand above the keyboard. */
  buttons: ReactNode;
  children: ReactNode;
};

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingTop: 12, paddingBottom: 28, gap: 28 },
});

/** The frame of the character builder's four screens. */
export function BuilderStep({ step, page, funnelId, buttons, children }: Props) {
  useEffect(() => {
    Analytics.logEvent(`view_create_ARPG_character_${page}_page`, {
      feature_name: "",
      funnel_id: funnelId,
      service_detail: "ARPG",
    });
  }, [page, funnelId]);
  return (
    <KeyboardScreenLayout
      StickyBottomComponent={
        <HStack ph={20} pv={12} gap={8}>
          {buttons}
        </HStack>
      }
    >
      <TopNavigation back title="캐릭터 생성" />
      <ScrollView
        keyboardShouldPersistTaps="handled"
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.content}
      >
        <ARPGCharacterBuilderStepIndicator title={INDICATOR_TITLE[`STEP${step}`]} step={step} />
        {children}
      </ScrollView>
    </KeyboardScreenLayout>
  );
}
