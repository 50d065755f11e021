/*
 * Shows intervention checks and their results, and offers to turn a failed result into a success
 * for a price. The result card decides whether the offer is open and closes it on confirmation or
 * expiry; the offer below it handles the countdown, the agreement dialog and the press. A press
 * leads straight to the change if an agreement exists, and otherwise goes through the dialog,
 * during which the countdown is paused. Once the result is marked as changed, a separate card
 * replaces everything.
 */
import WandSparkles from "lucide-react-native/icons/wand-sparkles";
import { useEffect, useEffectEvent, useState } from "react";
import { StyleSheet } from "react-native";
import type { ARPGLogActions } from "@/components/arpg/ARPGLogActions";
import { ARPGBoxBubble, ARPGLineBubble } from "@/components/arpg/frames/bubbles";
import { ChangedJudgeResultTopDecoration } from "@/components/arpg/frames/emblems";
import { GradientView, TitleBand } from "@/components/arpg/frames/gradients";
import { ARPGStreamingUI } from "@/components/arpg/narration";
import { Button } from "@/components/common/design/Button";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { useTimer } from "@/components/common/hooks/useTimer";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import Markdown from "@/components/common/markdown/Markdown";
import { Dialog } from "@/components/common/popups/Dialog";
import { ARPG_BUBBLE_COLOR, ARPG_GRADIENT_COLORS } from "@/features/arpg/colors";
import { usePatchARPGAgreement } from "@/features/arpg/mutations";
import type { ARPGAgreement } from "@/features/arpg/records/game";
import { announce } from "@/platform/announce";
import { ARPGJudgeResultCard } from "./ARPGJudgeResultCard";
import { ARPGRequiredDice, CheckIcon, Difficulty, MagicCircle } from "./CheckCard";
import { ARPGTimer, OfferPanel } from "./OfferPanel";

/**
 * A difficulty that isn't a key here yields undefined, which Difficulty prints as empty brackets.
 */
const INTERVENE_DIFFICULTY_CONFIG = {
  veryEasy: "경미함",
  easy: "쉬움",
  normal: "보통",
  hard: "어려움",
  veryHard: "아주 어려움",
  impossible: "불가능",
  worldChange: "세계관적 변화",
} as const;

type ARPGInterveneJudgeCardProps = {
  difficulty?: string;
  requiredDice: number;
  interventionContent: string;
  isStreaming: boolean;
};

const interveneJudgeCardStyles = StyleSheet.create({
  bubble: { alignItems: "center", gap: 12, paddingVertical: 20, paddingHorizontal: 16 },
});

/**
 * The content is rendered as Markdown, and while streaming the indicator takes the place of the
 * whole bubble.
 */
export const ARPGInterveneJudgeCard = ({
  difficulty,
  requiredDice,
  interventionContent,
  isStreaming,
}: ARPGInterveneJudgeCardProps) =>
  isStreaming ? (
    <ARPGStreamingUI thinkingState="judgeIntervene" />
  ) : (
    <ARPGLineBubble
      bgColor="brandForeground"
      color={ARPG_BUBBLE_COLOR.RED}
      style={interveneJudgeCardStyles.bubble}
    >
      <Markdown contents={interventionContent} />
      <ARPGRequiredDice
        requiredDice={requiredDice}
        color={ARPG_BUBBLE_COLOR.RED}
        linearGradientColors={ARPG_GRADIENT_COLORS.RED.LINE}
      />
      <Difficulty
        name="개입"
        difficulty={INTERVENE_DIFFICULTY_CONFIG[difficulty as keyof typeof INTERVENE_DIFFICULTY_CONFIG]}
      />
    </ARPGLineBubble>
  );

/**
 * The timer counts hundredths of a second, so 500 make five seconds.
 */
const OFFER_CENTISECONDS = 500;

/** Countdown of five seconds. It renders 100 times a second, so it is a component of its own. */
function OfferTimer({ isPaused, onExpire }: { isPaused: boolean; onExpire: () => void }) {
  // useTimer reports the share that has passed, while ARPGTimer wants the share that remains: 0.25
  // becomes 0.75.
  const { progress, formattedTime, pause } = useTimer({ duration: OFFER_CENTISECONDS, onExpire });
  // Lets the effect call the current pause without listing it as a dependency, so the frequent
  // renders don't run the effect again.
  const pauseTimer = useEffectEvent(pause);
  useEffect(() => {
    // There is no resume: going back to false does nothing. Both dialog buttons end the offer, so
    // none is needed for them.
    if (isPaused) pauseTimer();
  }, [isPaused]);
  return <ARPGTimer progress={1 - progress} formattedTime={formattedTime} />;
}

type ARPGChangeJudgeResultCardProps = {
  historyId: string;
  gameId: string;
  /**
   * The missing points, requiredDice - dice: a roll of 9 against 15 costs 6.
   */
  pebbitCost: number;
  onConfirm: (result: { historyId: string }) => void;
  onExpire: () => void;
  agreement?: ARPGAgreement[];
};

/**
 * Used both to look up an earlier agreement and to store a new one; the two must match, or the
 * dialog would come back each time.
 */
const AGREEMENT_TYPE = "CHANGE_JUDGE_RESULT";
const NOTICE = [
  "개입 결과가 능력치나 시스템에",
  "반영 되지 않을 수도 있습니다.",
  "어떠한 경우에도 페빗는 환불되지 않습니다.",
];

/** Offers for five seconds to pay for a success. The timer pauses while the user is asked to agree. */
function ARPGChangeJudgeResultCard({
  historyId,
  gameId,
  pebbitCost,
  onConfirm,
  onExpire,
  agreement = [],
}: ARPGChangeJudgeResultCardProps) {
  // Set once and not reset here. It goes away with the component when the offer closes.
  const [isDialogShown, setIsDialogShown] = useState(false);
  const label = `${pebbitCost} 페빗로 판정 결과 바꾸기`;
  // Announces the offer when it appears, and again if the cost changes the label.
  useEffect(() => announce(label), [label]);
  const { mutate: agree } = usePatchARPGAgreement();

  function press() {
    // An entry of this type with isAgreed false doesn't count, so the dialog is shown again.
    if (agreement.some(({ type, isAgreed }) => type === AGREEMENT_TYPE && isAgreed)) {
      onConfirm({ historyId });
      return;
    }
    // Pauses the countdown, so the offer can't expire while the user reads the dialog.
    setIsDialogShown(true);
    void Dialog.show({
      title: "성좌의 힘이 개입합니다",
      description: "개입하기 결과의 반영이 불안정할 수 있어요.\n페빗는 환불되지 않아요.",
      primaryActionLabel: "확인",
      // Stores the agreement and changes the result without waiting for the first to finish. The
      // cancel button runs onExpire instead, so declining ends the offer for good.
      onPressPrimaryAction() {
        agree({ gameId, isAgreed: true, type: AGREEMENT_TYPE });
        onConfirm({ historyId });
      },
      secondaryActionLabel: "취소",
      onPressSecondaryAction: onExpire,
    });
  }

  return (
    <OfferPanel notice={NOTICE} timer={<OfferTimer isPaused={isDialogShown} onExpire={onExpire} />}>
      <Button
        fullWidth
        variant="brandOpacity"
        label={label}
        RightElement={
          <ThemedIcon width={14} color="brandStroke">
            <WandSparkles />
          </ThemedIcon>
        }
        onPress={press}
      />
    </OfferPanel>
  );
}

/**
 * Unpacked once at module level because the yellow set doesn't depend on props. OUTER colours the
 * panel, INNER and LINE the title band.
 */
const { INNER, LINE, OUTER } = ARPG_GRADIENT_COLORS.YELLOW;
const changedJudgeResultCardStyles = StyleSheet.create({
  panel: { alignItems: "center", gap: 12, paddingTop: 24, paddingBottom: 20, paddingHorizontal: 16 },
});

/**
 * Takes no props: a changed result always reads as a success, without the original roll.
 */
const ARPGChangedJudgeResultCard = () => (
  <ARPGBoxBubble
    color={ARPG_BUBBLE_COLOR.YELLOW}
    TopCenterDecorationSvg={<ChangedJudgeResultTopDecoration />}
  >
    <GradientView colors={OUTER} style={changedJudgeResultCardStyles.panel}>
      <CheckIcon name="changed" />
      <TitleBand innerColors={INNER} lineColors={LINE} diamondColor={ARPG_BUBBLE_COLOR.YELLOW}>
        <Typo size="lg" leading="none" weight="semibold">
          성공으로 판정 변경
        </Typo>
      </TitleBand>
    </GradientView>
    <MagicCircle color="YELLOW" height={104} />
  </ARPGBoxBubble>
);

type ARPGInterveneJudgeResultCardProps = Pick<ARPGLogActions, "onChangeResult" | "onExpire"> & {
  result?: string;
  dice: number;
  requiredDice: number;
  /**
   * Takes precedence over result and hides the roll as well as the offer.
   */
  isChanged: boolean;
  historyId: string;
  gameId: string;
  agreement?: ARPGAgreement[];
  /** Received by socket; only such results can be changed. */
  isSocketEvent: boolean;
  isLastMessage: boolean;
};

/** Result of an intervention check, with the offer to change a failure. */
export function ARPGInterveneJudgeResultCard({
  result,
  dice,
  requiredDice,
  isChanged,
  isSocketEvent,
  isLastMessage,
  onChangeResult,
  onExpire,
  ...offer
}: ARPGInterveneJudgeResultCardProps) {
  // Once false it stays false while this card is mounted, so an expired offer doesn't return. This
  // hook must stay above the early return below, since hooks have to run in the same order on each
  // render.
  const [isOfferOpen, setIsOfferOpen] = useState(true);
  if (isChanged) return <ARPGChangedJudgeResultCard />;
  return (
    <VStack gap={16}>
      <ARPGJudgeResultCard result={result} dice={dice} />
      {isSocketEvent && result === "fail" && isOfferOpen && isLastMessage && (
        <ARPGChangeJudgeResultCard
          {...offer}
          pebbitCost={requiredDice - dice}
          onConfirm={(change) => {
            // Closing first unmounts the timer, so onExpire can't follow a confirmation. The offer
            // doesn't reopen if onChangeResult reports a failure.
            setIsOfferOpen(false);
            void onChangeResult(change);
          }}
          onExpire={() => {
            // Hides the offer locally before the parent is told, so it disappears even if the
            // parent changes no props.
            setIsOfferOpen(false);
            onExpire();
          }}
        />
      )}
    </VStack>
  );
}
