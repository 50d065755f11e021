/*
 * Holds what the two referral tabs share: contexts for the active tab and for reporting heights,
 * hooks that read them, and common pieces of layout. Heights go up from a tab's layout event to
 * the provider, while the active key comes down to the tabs.
 */
import { createContext, type ReactNode, use } from "react";
import type { LayoutChangeEvent } from "react-native";
import { VStack } from "@/components/common/design/stacks/VStack";
import { BulletList } from "@/components/common/popups/BulletList";
import { REFERRAL_REWARD_PEBBIT } from "@/features/referral/referral";

export type ReferralTabKey = "myCode" | "codeInput";

/** Key of the selected tab. */
export const ActiveTabContext = createContext<ReferralTabKey | undefined>(undefined);
/** Reports a tab's height to the shared scroll view. */
export const TabHeightContext = createContext<((key: ReferralTabKey, height: number) => void) | undefined>(
  undefined,
);

/** Returns the `onLayout` handler of a tab's root. */
export function useReportTabHeight(key: ReferralTabKey) {
  const report = use(TabHeightContext);
  // Without a provider the context is undefined and the measurement is dropped without an error.
  return ({ nativeEvent }: LayoutChangeEvent) => report?.(key, nativeEvent.layout.height);
}

/**
 * Outside a provider the value is undefined, which equals neither key, so the result is false.
 */
export const useIsTabFocused = (key: ReferralTabKey) => use(ActiveTabContext) === key;

export const ReferralCard = ({ children, gap = 16 }: { children: ReactNode; gap?: number }) => (
  <VStack bgColor="muted" borderRadius={12} ph={20} pv={24} gap={gap} alignItems="center">
    {children}
  </VStack>
);

/**
 * Built once when the module loads; the reward amount is taken from the shared constant, whereas
 * the day, count and hour limits are plain text and must be changed by hand.
 */
const GUIDE_LINES = [
  `초대받은 친구가 추천인 코드를 입력 후 본인인증을 하면, 추천인과 피추천인 모두에게 페빗 ${REFERRAL_REWARD_PEBBIT}개가 지급됩니다.`,
  "초대링크는 출석체크 또는 친구초대 본인인증을 처음 완료한 계정에서만 확인할 수 있습니다.",
  "지급된 페빗의 유효기간은 수령일 포함 3일입니다.",
  "초대는 월 50회까지 가능하며, 매월 1일 초기화됩니다.",
  "초대받은 친구는 가입 후 24시간 이내에 코드를 입력해야 합니다.",
  "다계정 사용 시 제재를 받을 수 있습니다.",
  "본 기능은 당사 사정에 따라 사전 고지 없이 변경되거나 종료될 수 있습니다.",
];

export const UsageGuide = () => (
  <BulletList
    title="이용 안내"
    titleSize="sm"
    titleWeight="semibold"
    bullets={GUIDE_LINES}
    bulletSize="xs"
    bulletWeight="regular"
    bulletColor="mutedForeground"
  />
);
