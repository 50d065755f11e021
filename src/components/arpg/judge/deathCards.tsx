/*
 * Shows a death check and its result, and lets the player choose between respawning and returning
 * while time remains. useDeathChoice owns the countdown and the pending choice; the result card
 * passes both to the offer and sends button presses back through choose. The timer and the buttons
 * share that one choice state, so a choice that is pending or accepted stops the automatic return.
 * The offer appears just for a result of "fail" on the last message.
 */
import { useEffect, useEffectEvent, useState } from "react";
import type { ARPGLogActions } from "@/components/arpg/ARPGLogActions";
import { DeathResistanceTopDecoration, DeathTopDecoration } from "@/components/arpg/frames/emblems";
import { ARPGGradientCard, getGradients } from "@/components/arpg/frames/gradients";
import { ARPGStreamingUI } from "@/components/arpg/narration";
import { Button } from "@/components/common/design/Button";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { PebbitIcon } from "@/components/common/icons/appIcons";
import type { ARPGModifier } from "@/features/arpg/records/history";
import { ARPG_AUTO_RETURN_TIME_LIMIT_SECONDS, ARPG_PEBBIT_COST } from "@/lib/arpg";
import { formatTimeInSeconds } from "@/lib/dates";
import { getPriceLabel } from "@/lib/prices";
import { ARPGJudgeResultCard } from "./ARPGJudgeResultCard";
import { CheckCard, MagicCircle } from "./CheckCard";
import { ARPGTimer, OfferPanel } from "./OfferPanel";

/**
 * The optional summands fall back to 0 and still get a row each. requiredDice is shown as given
 * and isn't recomputed from them.
 */
type ARPGJudgeDeathCardProps = {
  requiredDice: number;
  difficultyDice?: number;
  health?: number;
  modifiers: ARPGModifier[];
  luck?: number;
  isStreaming: boolean;
};

/**
 * While streaming, the judging indicator replaces the whole card, so unfinished numbers aren't
 * shown.
 */
export const ARPGJudgeDeathCard = ({
  requiredDice,
  difficultyDice = 0,
  health = 0,
  modifiers,
  luck = 0,
  isStreaming,
}: ARPGJudgeDeathCardProps) =>
  isStreaming ? (
    <ARPGStreamingUI thinkingState="judge" />
  ) : (
    <CheckCard
      color="GRAY"
      title={<Typo weight="medium">사망 판정</Typo>}
      requiredDice={requiredDice}
      terms={[
        ["기본 난이도", difficultyDice],
        ["체력 보정", health],
        ...modifiers.map(({ source, value }): [string, number] => [source, value]),
        ["행운 보너스", luck],
      ]}
    >
      <MagicCircle color="GRAY" />
    </CheckCard>
  );

type DeathChoice = "respawn" | "return";

type ARPGChangeDeathResultCardProps = {
  /** Remaining time from 0 to 1. */
  progress: number;
  /**
   * Already formatted by the caller; the timer adds the word for "left" after it.
   */
  formattedTime: string;
  /** The choice whose request is pending. */
  pending?: DeathChoice;
  /**
   * Both buttons are disabled while pending is set, and the loading state marks the one that was
   * chosen.
   */
  onPressRespawn: () => void;
  onPressReturn: () => void;
};

const NOTICE = ["5분이 지나면 캐릭터는", "모든 경험과 기억을 잃고 1 레벨로 회귀합니다."];

/** Choice between respawning and returning to level 1. */
const ARPGChangeDeathResultCard = ({
  progress,
  formattedTime,
  pending,
  onPressRespawn,
  onPressReturn,
}: ARPGChangeDeathResultCardProps) => (
  <OfferPanel notice={NOTICE} timer={<ARPGTimer progress={progress} formattedTime={formattedTime} />}>
    <Button
      fullWidth
      variant="brand"
      label="부활"
      accessibilityLabel={getPriceLabel("부활", ARPG_PEBBIT_COST.RESPAWN)}
      loading={pending === "respawn"}
      disabled={pending !== undefined}
      RightElement={
        <HStack alignItems="center" gap={2}>
          <PebbitIcon width={16} height={16} color="#FFFFFF" />
          <Typo size="sm" leading="none" weight="medium" fontColor="whiteAllMode">
            {ARPG_PEBBIT_COST.RESPAWN}
          </Typo>
        </HStack>
      }
      onPress={onPressRespawn}
    />
    <Button
      fullWidth
      variant="secondary"
      label="회귀"
      loading={pending === "return"}
      disabled={pending !== undefined}
      onPress={onPressReturn}
    />
  </OfferPanel>
);

/**
 * The callbacks resolve to whether the request was accepted; false makes the choice available
 * again.
 */
type Params = Pick<ARPGLogActions, "onRespawn" | "onReturnByDeath"> & {
  turnId: string;
  /** Time of death. */
  deadTime: string;
  isOpen: boolean;
};

/** Counts down to the automatic return. Allows a second choice only after the first was rejected. */
function useDeathChoice({ turnId, deadTime, isOpen, onRespawn, onReturnByDeath }: Params) {
  // Starts at 0, so the offer stays hidden until the effect's first count sets the real value.
  const [secondsLeft, setSecondsLeft] = useState(0);
  // Stays set after an accepted request, which keeps the buttons disabled for the rest of the
  // countdown.
  const [choice, setChoice] = useState<DeathChoice>();

  // Doesn't check for an earlier choice itself. The disabled buttons and returnAutomatically do
  // that, so a new caller needs its own check.
  async function choose(next: DeathChoice) {
    // Set before the request starts, so that both buttons are disabled while it runs.
    setChoice(next);
    const isAccepted = await (next === "respawn" ? onRespawn(turnId) : onReturnByDeath(turnId));
    if (!isAccepted) setChoice(undefined);
  }
  // An effect event reads the latest choice without being a dependency. If choice were a
  // dependency of the effect, each press would restart the interval and reset hadTimeLeft.
  const returnAutomatically = useEffectEvent(() => {
    if (!choice) void choose("return");
  });

  useEffect(() => {
    // A card that isn't open starts no timer and can't trigger a return.
    if (!isOpen) return;
    // Belongs to one run of the effect. It separates a deadline that passes while the card is open
    // from one that had passed before.
    let hadTimeLeft = false;
    function count() {
      // Recomputed from the clock on each tick instead of counted down, so delayed or missed ticks
      // don't add up to an error.
      const elapsed = Math.floor((Date.now() - Date.parse(deadTime)) / 1000);
      // With a limit of 300 seconds, a death 240 seconds ago leaves 60, and one 1200 seconds ago
      // leaves -900.
      const left = ARPG_AUTO_RETURN_TIME_LIMIT_SECONDS - elapsed;
      // The display stops at 0, while the unclamped left is still needed for the checks below.
      setSecondsLeft(Math.max(0, left));
      // The timer may skip zero while the phone sleeps. Deaths that expired earlier are handled when the game is entered.
      if (left >= 0) hadTimeLeft = true;
      if (left > 0) return;
      // Stops the interval before the return is sent, so a later tick can't send it again.
      clearInterval(ticking);
      // A death that is 360 seconds old on mount gives left = -60 at the first count, so
      // hadTimeLeft is still false and nothing is sent.
      if (hadTimeLeft) returnAutomatically();
    }
    const ticking = setInterval(count, 1000);
    // Counts at once instead of a second later. It has to follow the line above, because count may
    // clear ticking, which can't be read before it is initialised.
    count();
    return () => clearInterval(ticking);
  }, [deadTime, isOpen]);

  // The offer disappears when the seconds reach 0, even if a request is still pending.
  return { secondsLeft, choice, choose, isOffered: isOpen && secondsLeft > 0 };
}

type ARPGJudgeDeathResultCardProps = Pick<ARPGLogActions, "onRespawn" | "onReturnByDeath"> & {
  /**
   * "success" shows survival and any other value shows death, but the choice requires exactly
   * "fail".
   */
  result?: string;
  dice: number;
  turnId: string;
  /** Time of death; the choice expires five minutes later. */
  deadTime: string;
  isLastMessage: boolean;
};

/**
 * The colour keys are passed to getGradients as well as to the card.
 */
const OUTCOMES = {
  survived: { color: "YELLOW", title: "사망 저항", text: "캐릭터가 기적적으로 생존했습니다." },
  died: { color: "GRAY", title: "캐릭터 사망", text: "캐릭터가 사망했습니다." },
} as const;

/** Result of a death check, with the choice to respawn. */
export function ARPGJudgeDeathResultCard({
  result,
  dice,
  isLastMessage,
  ...death
}: ARPGJudgeDeathResultCardProps) {
  // The rest object carries turnId, deadTime and both callbacks. With 60 of 300 seconds left, the
  // ring further down gets a progress of 0.2.
  const { secondsLeft, choice, choose, isOffered } = useDeathChoice({
    ...death,
    isOpen: isLastMessage && result === "fail",
  });
  const hasSurvived = result === "success";
  const { color, title, text } = OUTCOMES[hasSurvived ? "survived" : "died"];
  return (
    <VStack gap={16}>
      <ARPGJudgeResultCard result={result} dice={dice} />
      <ARPGGradientCard
        color={color}
        {...getGradients(color)}
        TopDecorationSvg={hasSurvived ? <DeathResistanceTopDecoration /> : <DeathTopDecoration />}
        title={title}
        BottomElement={<Typo weight="medium">{text}</Typo>}
      />
      {isOffered && (
        <ARPGChangeDeathResultCard
          progress={secondsLeft / ARPG_AUTO_RETURN_TIME_LIMIT_SECONDS}
          formattedTime={formatTimeInSeconds(secondsLeft)}
          pending={choice}
          onPressRespawn={() => void choose("respawn")}
          onPressReturn={() => void choose("return")}
        />
      )}
    </VStack>
  );
}
