/*
 * Lays out one step of the character builder: navigation bar, step indicator and the step's own
 * content scroll area, with buttons held at the bottom. The step number picks the indicator's
 * title and highlights its mark. BuilderStep takes any buttons as a node; BuilderButtons supplies
 * the usual cancel and next pair and tracks its own loading state, so the screen only says whether
 * going on is allowed and what it does.
 */
import { type ReactNode, useEffect, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import { leaveBuilder } from "@/features/arpg/characterBuilder";
import { Analytics } from "@/services/analytics/Analytics";

type ARPGCharacterBuilderStepIndicatorProps = {
  title: string;
  /** From 1. */
  step: number;
  totalSteps?: number;
};

const LINE = { light: "rgba(97, 96, 90, 0.6)", dark: "rgba(255, 255, 255, 0.6)" };
/**
 * Same RGB as LINE with zero alpha, so the line fades out without shifting towards another colour.
 */
const TRANSPARENT_LINE = { light: "rgba(97, 96, 90, 0)", dark: "rgba(255, 255, 255, 0)" };

const builderStepIndicatorStyles = StyleSheet.create({
  line: { height: 1, alignSelf: "stretch" },
  mark: { width: 7, height: 7, borderWidth: 1, transform: [{ rotate: "45deg" }] },
});

function FadingLine() {
  // The gradient runs from left to right at half height: clear at both ends, strongest in the
  // middle.
  const theme = useColors().isDark ? "dark" : "light";
  return (
    <LinearGradient
      colors={[TRANSPARENT_LINE[theme], LINE[theme], TRANSPARENT_LINE[theme]]}
      start={{ x: 0, y: 0.5 }}
      end={{ x: 1, y: 0.5 }}
      style={builderStepIndicatorStyles.line}
    />
  );
}

function ARPGCharacterBuilderStepIndicator({
  title,
  step,
  totalSteps = 4,
}: ARPGCharacterBuilderStepIndicatorProps) {
  // Only the current mark is filled; earlier steps look the same as later ones. For step 2 of 4
  // that is the second mark, and the row is read out as one image labelled "4단계 중 2단계".
  const { colors } = useColors();
  return (
    <VStack alignItems="center" gap={16}>
      <FadingLine />
      <Typo size="lg" leading="paragraph" weight="medium" textAlign="center" role="heading">
        {title}
      </Typo>
      <HStack gap={12} role="img" aria-label={`${totalSteps}단계 중 ${step}단계`}>
        {Array.from({ length: totalSteps }, (_, index) => index + 1).map((stepNumber) => (
          <View
            key={stepNumber}
            style={[
              builderStepIndicatorStyles.mark,
              stepNumber === step
                ? { backgroundColor: colors.primary, borderColor: colors.primary }
                : { backgroundColor: colors.primaryForeground, borderColor: colors.lineGray3 },
            ]}
          />
        ))}
      </HStack>
      <FadingLine />
    </VStack>
  );
}

/**
 * Keys are looked up as STEP plus the step number, so a further step needs an entry here as well
 * as a wider step type.
 */
const INDICATOR_TITLE = {
  STEP1: "성좌가 된 당신,\n이제 한 필멸자와 인연의 끈이 이어집니다.",
  STEP2: "대붕괴 이후, 다양한 종족과 능력을 갖춘\n이세계의 존재들이 소환되고 있습니다.",
  STEP3: "필멸자는 저마다의\n배경과 성격을 갖고 있습니다.",
  STEP4: "선택은 자유입니다.\n하지만, 운명이 달라질 수도 있습니다.",
} as const;

type BuilderStepProps = {
  step: 1 | 2 | 3 | 4;
  /** Page name in analytics events. */
  page: string;
  funnelId?: string;
  /** Stay visible above the keyboard. */
  buttons: ReactNode;
  children: ReactNode;
};

const builderStepStyles = StyleSheet.create({
  content: { paddingHorizontal: 20, paddingTop: 12, paddingBottom: 28, gap: 28 },
});

/** Layout of the character builder's screens. */
export function BuilderStep({ step, page, funnelId, buttons, children }: BuilderStepProps) {
  // Logs on mount and again if page or funnelId changes. The page becomes part of the event name:
  // "name" gives view_create_ARPG_character_name_page. Renaming a page therefore starts a
  // different event.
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
        contentContainerStyle={builderStepStyles.content}
      >
        <ARPGCharacterBuilderStepIndicator title={INDICATOR_TITLE[`STEP${step}`]} step={step} />
        {children}
      </ScrollView>
    </KeyboardScreenLayout>
  );
}

type BuilderButtonsProps = {
  gameId: string;
  funnelId?: string;
  isNextEnabled: boolean;
  /**
   * Must return a promise that settles, because the button keeps loading until then.
   */
  onPressNext: () => Promise<void>;
};

export function BuilderButtons({ gameId, funnelId, isNextEnabled, onPressNext }: BuilderButtonsProps) {
  const [isLoading, setIsLoading] = useState(false);

  return (
    <>
      <Button
        flex={1}
        variant="secondary"
        label="취소"
        onPress={() =>
          void leaveBuilder({ name: "ARPGCharacterCardListScreen", params: { funnelId, gameId } })
        }
      />
      <Button
        flex={1}
        label="다음"
        disabled={!isNextEnabled}
        loading={isLoading}
        onPress={() => {
          // Set before the call, so the button shows loading from the start of the work.
          setIsLoading(true);
          // Clears loading after success and failure alike, so the user can try again. A rejection
          // isn't caught by finally, so onPressNext has to handle its own errors.
          void onPressNext().finally(() => setIsLoading(false));
        }}
      />
    </>
  );
}
