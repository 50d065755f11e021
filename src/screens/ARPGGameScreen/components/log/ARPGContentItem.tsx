import type { ARPGLogActions } from "@/components/arpg/ARPGLogActions";
import { ARPGJudgeDeathCard } from "@/components/arpg/death/ARPGJudgeDeathCard";
import { ARPGJudgeDeathResultCard } from "@/components/arpg/death/ARPGJudgeDeathResultCard";
import { ARPGInterveneJudgeCard } from "@/components/arpg/intervene/ARPGInterveneJudgeCard";
import { ARPGInterveneJudgeResultCard } from "@/components/arpg/intervene/ARPGInterveneJudgeResultCard";
import { ARPGJudgeCard } from "@/components/arpg/judge/ARPGJudgeCard";
import { ARPGJudgeResultCard } from "@/components/arpg/judge/ARPGJudgeResultCard";
import { ARPGMarkdownView } from "@/components/arpg/narration/ARPGMarkdownView";
import { ARPGCharacterSpecialUpdateCard } from "@/components/arpg/updates/ARPGCharacterSpecialUpdateCard";
import { ARPGCharacterUpdateCard } from "@/components/arpg/updates/ARPGCharacterUpdateCard";
import { ARPGRespawnUpdateCard } from "@/components/arpg/updates/ARPGRespawnUpdateCard";
import { ARPGReturnByDeathUpdateCard } from "@/components/arpg/updates/ARPGReturnByDeathUpdateCard";
import type { ARPGAgreement } from "@/features/arpg/records/game";
import type { ARPGGameHistory } from "@/features/arpg/records/history";
import { ARPGTurnCount } from "./ARPGTurnCount";

type Props = ARPGLogActions & {
  history: ARPGGameHistory;
  gameId: string;
  agreement?: ARPGAgreement[];
  isLastMessage: boolean;
  /** Received by socket since the game was opened. */
  isSocketEvent: boolean;
};

export function ARPGContentItem({ history, gameId, agreement, isLastMessage, isSocketEvent, ...on }: Props) {
  const { _id, turnId, status, updatedAt, content } = history;
  const { type, result } = content;
  const text = content.text ?? "";
  const difficulty = content.difficulty ?? "impossible";
  const terms = {
    modifiers: content.modifiers ?? [],
    luck: content.luck ?? 0,
    difficultyDice: content.difficultyDice ?? 0,
  };
  const isStreaming = status === "start";
  const requiredDice = Number(content.requiredDice) || 0;
  const dice = Number(content.dice) || 0;

  switch (type) {
    case "watch":
    case "intervene":
      return <ARPGTurnCount turnCount={content.turnCount} />;
    case "characterAction":
      return <ARPGMarkdownView contents={text} isStreaming={isStreaming} />;
    case "firstSituation":
    case "situation":
    case "returnByDeathComplete":
      return <ARPGMarkdownView contents={text} isStreaming={isStreaming} isSituationMessage />;
    case "encounterEndedUpdate":
    case "levelUpdate":
      return <ARPGCharacterSpecialUpdateCard {...content} type={type} />;
    case "itemUpdate":
    case "relationshipUpdate":
    case "skillUpdate":
    case "statUpdate":
      return (
        <ARPGCharacterUpdateCard
          type={type}
          relationship={content.relationship ?? ""}
          beforeStat={content.beforeStat}
          afterStat={content.afterStat}
          onPress={on.onPressCharacterUpdateCard}
        />
      );
    case "judge":
      return (
        <ARPGJudgeCard
          {...terms}
          {...{ difficulty, requiredDice, isStreaming }}
          statType={content.statType}
          stat={content.stat ?? 0}
        />
      );
    case "judgeResult":
      return <ARPGJudgeResultCard result={result} dice={dice} />;
    case "judgeIntervene":
      return (
        <ARPGInterveneJudgeCard
          {...{ difficulty, requiredDice, isStreaming }}
          interventionContent={content.interventionContent ?? ""}
        />
      );
    case "judgeInterveneResult":
      return (
        <ARPGInterveneJudgeResultCard
          {...{ gameId, agreement, result, dice, requiredDice, isLastMessage, isSocketEvent }}
          historyId={_id}
          isChanged={content.isChanged ?? false}
          onExpire={on.onExpire}
          onChangeResult={on.onChangeResult}
        />
      );
    case "judgeDeath":
      return (
        <ARPGJudgeDeathCard {...terms} {...{ requiredDice, isStreaming }} health={content.health ?? 0} />
      );
    case "judgeDeathResult":
      return (
        <ARPGJudgeDeathResultCard
          {...{ result, dice, turnId, isLastMessage }}
          deadTime={updatedAt}
          onRespawn={on.onRespawn}
          onReturnByDeath={on.onReturnByDeath}
        />
      );
    case "respawn":
      return <ARPGRespawnUpdateCard />;
    case "returnByDeathUpdate":
      return <ARPGReturnByDeathUpdateCard statType={content.statType} stat={content.stat} />;
    default:
      return null;
  }
}
