/*
 * Shows the outcome of a death check and, while the offer is open, the choice between respawning
 * and returning. `useDeathChoice` owns the countdown and the pending choice; this component turns
 * them into props for the choice card. The offer opens only for a failed check in the last
 * message, so older log entries neither count down nor send anything.
 */
import type { ARPGLogActions } from "@/components/arpg/ARPGLogActions";
import { ARPGGradientCard } from "@/components/arpg/frames/ARPGGradientCard";
import { getGradients } from "@/components/arpg/frames/getGradients";
import { ARPGJudgeResultCard } from "@/components/arpg/judge/ARPGJudgeResultCard";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ARPG_AUTO_RETURN_TIME_LIMIT_SECONDS } from "@/lib/arpg";
import { formatTimeInSeconds } from "@/lib/countdown";
import { ARPGChangeDeathResultCard } from "./ARPGChangeDeathResultCard";
import { DeathResistanceTopDecoration } from "./DeathResistanceTopDecoration";
import { DeathTopDecoration } from "./DeathTopDecoration";
import { useDeathChoice } from "./useDeathChoice";

type Props = Pick<ARPGLogActions, "onRespawn" | "onReturnByDeath"> & {
  /**
   * Only "success" shows survival and only "fail" can open the choice; a missing or different
   * value shows the death card without buttons.
   */
  result?: string;
  dice: number;
  turnId: string;
  /** Time of death; the choice expires five minutes later. */
  deadTime: string;
  isLastMessage: boolean;
};

const OUTCOMES = {
  survived: { color: "YELLOW", title: "사망 저항", text: "캐릭터가 기적적으로 생존했습니다." },
  died: { color: "GRAY", title: "캐릭터 사망", text: "캐릭터가 사망했습니다." },
} as const;

/** Result of a death check, with the choice to respawn. */
export function ARPGJudgeDeathResultCard({ result, dice, isLastMessage, ...death }: Props) {
  // `death` carries the turn id, the time of death and both callbacks. A false `isOpen` keeps the
  // hook from starting its timer.
  const { secondsLeft, choice, choose, isOffered } = useDeathChoice({
    ...death,
    isOpen: isLastMessage && result === "fail",
  });
  const hasSurvived = result === "success";
  const { color, title, text } = OUTCOMES[hasSurvived ? "survived" : "died"];
  // With a limit of 300 seconds, 60 seconds left give a progress of 0.2.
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
