/*
 * Covers the play guide of a chat: the collapsible text, its logged form among the messages, and a
 * tooltip that points to it. PlayGuideSummary wraps PlayGuideView and adds the analytics events.
 * PlayGuideTooltip decides from the user's profile whether it is wanted, then waits for
 * useTipQueue to give it a turn. That queue is a module-wide store shared by all tips, in which
 * the pending tip with the lowest order is at the front and is the one shown.
 */
import ChevronDown from "lucide-react-native/icons/chevron-down";
import { useEffect, useEffectEvent, useId, useRef, useState } from "react";
import { StyleSheet, type ViewStyle } from "react-native";
import { create } from "zustand";
import { useColors } from "@/components/common/design/hooks/useColors";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo, type TypoProps } from "@/components/common/design/Typo";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { View } from "@/components/common/design/View";
import { useLineOverflow } from "@/components/common/hooks/useLineOverflow";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { Tooltip } from "@/components/common/menus/Tooltip";
import { usePatchProfileAgreement, useUserProfileStore } from "@/features/userProfile/myProfile";
import type { ContentCategory } from "@/lib/contentCategory";
import { Analytics } from "@/services/analytics/Analytics";
import { useIsScreenFocused } from "@/services/navigation/useIsScreenFocused";

const MAX_LINES = 7;

const styles = StyleSheet.create({ collapsed: { maxHeight: 256, overflow: "hidden" } });

type VariantStyle = {
  frame: ViewStyle;
  borderColor: ColorToken;
  title: TypoProps;
  text: TypoProps;
  more: TypoProps;
  icon: number;
};

/**
 * Base of all three frames. The later spreads build on it, so a change here reaches the page,
 * story and character variants alike.
 */
const STRIP: ViewStyle = { borderTopWidth: 1, borderBottomWidth: 1, gap: 8 };
const FRAME: ViewStyle = { ...STRIP, marginTop: 28, padding: 20, paddingBottom: 16 };
const BRANDED: VariantStyle = {
  frame: FRAME,
  borderColor: "brandSecondary",
  title: { fontColor: "brand", mb: 4 },
  text: { size: "sm", weight: "medium" },
  more: { weight: "semibold", fontColor: "lineGray3" },
  icon: 20,
};

/**
 * The satisfies check keeps the literal keys, which is what lets the variant prop accept exactly
 * these names. PlayGuideSummary passes its content type straight in, so each content category
 * needs an entry here.
 */
const VARIANTS = {
  page: {
    frame: { ...STRIP, padding: 16 },
    borderColor: "border",
    title: {},
    text: { size: "md" },
    more: { weight: "medium", fontColor: "lineGray2" },
    icon: 16,
  },
  story: BRANDED,
  character: { ...BRANDED, frame: { ...FRAME, borderWidth: 1, borderRadius: 20 } },
} satisfies Record<string, VariantStyle>;

type PlayGuideViewProps = { playGuide?: string; variant?: keyof typeof VARIANTS; onPressMore?: () => void };

/** The creator's play guide, collapsed to its first lines. */
export function PlayGuideView({ playGuide, variant = "page", onPressMore }: PlayGuideViewProps) {
  const { colors } = useColors();
  const [isExpanded, setIsExpanded] = useState(false);
  // Runs before the empty check below because hooks may not be skipped between renders.
  const { isOverflow, textProps } = useLineOverflow(MAX_LINES);
  if (!playGuide) return null;
  // The line limit applies only once overflow is known. Until then, the collapsed frame's maximum
  // height of 256 is what bounds a long text.
  const isCut = isOverflow && !isExpanded;
  const { frame, borderColor, title, text, more, icon }: VariantStyle = VARIANTS[variant];
  return (
    <View style={[frame, { borderColor: colors[borderColor] }, !isExpanded && styles.collapsed]}>
      <Typo size="md" weight="semibold" role="heading" {...title}>
        플레이 가이드
      </Typo>
      <Typo
        leading="paragraph"
        fontColor="lineGray1"
        allowFontScaling
        numberOfLines={isCut ? MAX_LINES : undefined}
        {...text}
        {...textProps}
      >
        {playGuide}
      </Typo>
      {isCut ? (
        <Pressable
          role="button"
          pressedEffect
          hitSlop={10}
          onPress={() => {
            onPressMore?.();
            // Nothing sets this back to false, so the text stays open until the view unmounts.
            setIsExpanded(true);
          }}
        >
          <HStack alignItems="center" gap={4}>
            <Typo size="sm" {...more}>
              더보기
            </Typo>
            <ThemedIcon color={more.fontColor} width={icon}>
              <ChevronDown />
            </ThemedIcon>
          </HStack>
        </Pressable>
      ) : null}
    </View>
  );
}

type PlayGuideSummaryProps = {
  type: ContentCategory;
  playGuide?: string;
  characterId: string;
  characterName: string;
  chatId: string;
};

export function PlayGuideSummary({
  type,
  playGuide,
  characterId,
  characterName,
  chatId,
}: PlayGuideSummaryProps) {
  // A story is logged with the feature name "character", any other type with "single_character".
  const log = (eventName: string) =>
    Analytics.logEvent(eventName, {
      character_id: characterId,
      character_name: characterName,
      chat_id: chatId,
      feature_name: type === "story" ? "character" : "single_character",
      service_detail: "chat",
    });
  // The effect event reads the current props without making them dependencies, so the view is
  // logged on mount and not again when a prop changes. The void makes the effect return undefined,
  // since React would take a returned value for a cleanup function.
  const logView = useEffectEvent(() => void log("view_play_guide_summary"));
  useEffect(() => logView(), []);
  return (
    <PlayGuideView
      variant={type}
      playGuide={playGuide}
      onPressMore={() => log("click_chat_play_guide_more_btn")}
    />
  );
}

/** Order in which tips are shown when several are pending. */
const TIP_ORDER = { playGuide: 0, model: 1, shortcut: 2 };

type Tip = { id: string; order: number };
/**
 * Holds pending tips only, sorted by order. A tip leaves when it is no longer wanted, its screen
 * loses focus or its component unmounts.
 */
const useTipsStore = create<{ tips: Tip[] }>()(() => ({ tips: [] }));

/** Shows one tip at a time. Returns true when this one may be shown. */
export function useTipQueue(name: keyof typeof TIP_ORDER, isWanted: boolean): boolean {
  const id = useId();
  // The hook call comes first on purpose: with the operands swapped, a false isWanted would skip
  // it and break the hook order.
  const isPending = useIsScreenFocused() && isWanted;
  useEffect(() => {
    if (!isPending) return;
    const tip = { id, order: TIP_ORDER[name] };
    // Copies before sorting, so the stored array is not mutated. If model (1) is waiting and
    // playGuide (0) joins, the list becomes playGuide, model: the model tip yields at once and
    // returns when playGuide leaves. Equal orders keep their order of arrival, as the sort is
    // stable.
    useTipsStore.setState(({ tips }) => ({ tips: [...tips, tip].sort((a, b) => a.order - b.order) }));
    // Removes by object identity, so a cleanup takes out just the entry its own effect run added.
    return () => useTipsStore.setState(({ tips }) => ({ tips: tips.filter((each) => each !== tip) }));
  }, [id, name, isPending]);
  // False on the first render even with an empty queue, because the tip joins in an effect. An
  // empty list gives undefined, which matches no id.
  return useTipsStore(({ tips }) => tips[0]?.id === id);
}

type PlayGuideTooltipProps = { hasPlayGuide?: boolean };

/** Shown once per user: points to the menu with the play guide. */
export function PlayGuideTooltip({ hasPlayGuide = true }: PlayGuideTooltipProps) {
  const profileId = useUserProfileStore(({ userProfile }) => userProfile?._id);
  // Undefined while no profile is loaded, which reads as not done; the profileId check in the
  // effect keeps the tip from showing that early.
  const isDone = useUserProfileStore(({ userProfile }) =>
    userProfile?.agreements?.some(({ type, isAgreed }) => type === "PLAY_GUIDE" && isAgreed),
  );
  const { mutate } = usePatchProfileAgreement();
  const [isVisible, setIsVisible] = useState(false);
  // Guards against a second showing in this mount if the effect runs again before the profile
  // reports the agreement.
  const hasShown = useRef(false);
  const canShow = useTipQueue("playGuide", isVisible);

  // Visibility is local state, so the tip stays open when the saved agreement turns isDone true.
  // Closing it clears isVisible, which also takes it out of the queue.
  const showOnce = useEffectEvent((id: string) => {
    hasShown.current = true;
    setIsVisible(true);
    mutate({ profileId: id, isAgreed: true, type: "PLAY_GUIDE" });
  });
  useEffect(() => {
    if (profileId && !isDone && hasPlayGuide && !hasShown.current) showOnce(profileId);
  }, [profileId, isDone, hasPlayGuide]);

  if (!canShow) return null;
  return (
    <Tooltip
      content="플레이 가이드를 볼 수 있어요"
      position="top-right"
      onClose={() => setIsVisible(false)}
    />
  );
}
