/*
 * Frames one of the four builder screens: navigation bar, scrolling content headed by the step
 * indicator, and a button row handed to the keyboard layout as its sticky bottom. It also logs a
 * page view whose event name is built from `page`.
 */
import { type ReactNode, useEffect } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import { Analytics } from "@/services/analytics/Analytics";
import { ARPGCharacterBuilderStepIndicator } from "./ARPGCharacterBuilderStepIndicator";

/**
 * Keys are derived from the step number, so step 2 reads `STEP2`. A further step needs an entry
 * here as well as a wider `step` union.
 */
const INDICATOR_TITLE = {
  STEP1: "성좌가 된 당신,\n이제 한 필멸자와 인연의 끈이 이어집니다.",
  STEP2: "대붕괴 이후, 다양한 종족과 능력을 갖춘\n이세계의 존재들이 소환되고 있습니다.",
  STEP3: "필멸자는 저마다의\n배경과 성격을 갖고 있습니다.",
  STEP4: "선택은 자유입니다.\n하지만, 운명이 달라질 수도 있습니다.",
} as const;

type Props = {
  step: 1 | 2 | 3 | 4;
  /** Page name in analytics events. */
  page: string;
  funnelId?: string;
  /** Stay visible above the keyboard. */
  buttons: ReactNode;
  children: ReactNode;
};

const styles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingTop: 12, paddingBottom: 28, gap: 28 },
});

/** Layout of the character builder's screens. */
export function BuilderStep({ step, page, funnelId, buttons, children }: Props) {
  // Depends on the page and funnel alone, so re-renders while the user types or scrolls don't log
  // further views.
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
