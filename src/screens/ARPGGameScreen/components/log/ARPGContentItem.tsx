/*
 * Turns one log entry into the card that matches its content type. Optional content fields are
 * first given defaults, then a switch picks the component and passes on what that card needs. An
 * entry whose status is "start" is still being written, which the narration and dice cards receive
 * as isStreaming. Callbacks arrive together as the rest props and are handed just to the cards
 * that can trigger them. A type without a case renders nothing.
 */
import { StyleSheet, View } from "react-native";
import type { ARPGLogActions } from "@/components/arpg/ARPGLogActions";
import { Diamond } from "@/components/arpg/frames/gradients";
import { ARPGJudgeCard } from "@/components/arpg/judge/ARPGJudgeCard";
import { ARPGJudgeResultCard } from "@/components/arpg/judge/ARPGJudgeResultCard";
import { ARPGJudgeDeathCard, ARPGJudgeDeathResultCard } from "@/components/arpg/judge/deathCards";
import {
  ARPGInterveneJudgeCard,
  ARPGInterveneJudgeResultCard,
} from "@/components/arpg/judge/interventionCards";
import { ARPGMarkdownView } from "@/components/arpg/narration";
import {
  ARPGCharacterSpecialUpdateCard,
  ARPGCharacterUpdateCard,
  ARPGRespawnUpdateCard,
  ARPGReturnByDeathUpdateCard,
} from "@/components/arpg/updateCards";
import { useColors } from "@/components/common/design/hooks/useColors";
import { HStack } from "@/components/common/design/stacks/HStack";
import { Typo } from "@/components/common/design/Typo";
import LinearGradient from "@/components/common/visuals/LinearGradient";
import { ARPG_BUBBLE_COLOR, ARPG_GRADIENT_COLORS } from "@/features/arpg/colors";
import type { ARPGAgreement } from "@/features/arpg/records/game";
import type { ARPGGameHistory } from "@/features/arpg/records/history";

/**
 * A gradient from the left edge to the right at half height, shared by the accent lines and the
 * turn label.
 */
const HORIZONTAL = { start: { x: 0, y: 0.5 }, end: { x: 1, y: 0.5 } };
/**
 * The same red at an opacity of 0, 0.2 and 0 again, so the label's tint fades out towards both
 * sides.
 */
const LABEL_COLORS = ["rgba(255, 68, 50, 0.00)", "rgba(255, 68, 50, 0.20)", "rgba(255, 68, 50, 0.00)"];
/**
 * The diamond's row has no height, so the diamond overlaps the line without pushing the label
 * away, and its zIndex keeps it on top.
 */
const styles = StyleSheet.create({
  side: { flex: 1, height: 1 },
  line: { height: 1, width: "100%" },
  diamond: { alignItems: "center", height: 0, zIndex: 1 },
  label: { paddingVertical: 8, paddingHorizontal: 32, alignItems: "center" },
});

/**
 * Used above and below the turn label, so both edges stay identical.
 */
const Accent = () => (
  <>
    <LinearGradient {...HORIZONTAL} colors={[...ARPG_GRADIENT_COLORS.RED.LINE]} style={styles.line} />
    <View style={styles.diamond}>
      <Diamond color={ARPG_BUBBLE_COLOR.RED} style={{ top: -2.5 }} />
    </View>
  </>
);

/**
 * A divider that opens each turn. The flexible lines on both sides share the remaining width,
 * which keeps the label centred whatever its length.
 */
function ARPGTurnCount({ turnCount }: { turnCount?: number }) {
  const { colors } = useColors();
  // React elements are immutable descriptions, so this one can be placed twice and still produces
  // two views.
  const side = <View style={[styles.side, { backgroundColor: colors.border }]} />;
  return (
    <HStack alignItems="center" gap={12}>
      {side}
      <View>
        <Accent />
        <LinearGradient {...HORIZONTAL} colors={LABEL_COLORS} style={styles.label}>
          <Typo size="lg" weight="semibold" fontColor="brandStroke">
            {turnCount}턴
          </Typo>
        </LinearGradient>
        <Accent />
      </View>
      {side}
    </HStack>
  );
}

/**
 * The log actions are part of the props, so the list can spread its callbacks here without naming
 * them.
 */
type Props = ARPGLogActions & {
  history: ARPGGameHistory;
  gameId: string;
  agreement?: ARPGAgreement[];
  isLastMessage: boolean;
  /** Received by socket since the game was opened. */
  isSocketEvent: boolean;
};

/**
 * Expects an entry that has content, because its fields are read straight away. The list filters
 * out entries without a content type before rendering this.
 */
export function ARPGContentItem({ history, gameId, agreement, isLastMessage, isSocketEvent, ...on }: Props) {
  const { _id, turnId, status, updatedAt, content } = history;
  const { type, result } = content;
  // Streaming entries can arrive before they have text; the narration view then gets an empty
  // string.
  const text = content.text ?? "";
  // A missing difficulty is shown as the hardest label instead of breaking the card.
  const difficulty = content.difficulty ?? "impossible";
  // Grouped because the ordinary judgement and the death judgement both take these terms. The
  // intervention judgement doesn't, so its case leaves them out.
  const terms = {
    modifiers: content.modifiers ?? [],
    luck: content.luck ?? 0,
    difficultyDice: content.difficultyDice ?? 0,
  };
  const isStreaming = status === "start";
  // Converts text or a missing value to a number: "12" becomes 12, while undefined gives NaN and
  // then 0. The cards can therefore compare and print it without checks.
  const requiredDice = Number(content.requiredDice) || 0;
  const dice = Number(content.dice) || 0;

  switch (type) {
    // Both ways of starting a turn look the same in the log: a divider with the turn number,
    // without the intervention text.
    case "watch":
    case "intervene":
      return <ARPGTurnCount turnCount={content.turnCount} />;
    case "characterAction":
      return <ARPGMarkdownView contents={text} isStreaming={isStreaming} />;
    // These share the situation style of the narration, which sets them apart from the character's
    // own action above.
    case "firstSituation":
    case "situation":
    case "returnByDeathComplete":
      return <ARPGMarkdownView contents={text} isStreaming={isStreaming} isSituationMessage />;
    // The whole content is spread into the card. The type follows the spread so that the value
    // narrowed by this case is the one that counts.
    case "encounterEndedUpdate":
    case "levelUpdate":
      return <ARPGCharacterSpecialUpdateCard {...content} type={type} />;
    // These four share one card. Pressing it calls the update callback, which the game screen uses
    // to open the character sheet.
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
    // The roll and its result are separate entries, so this card gets no difficulty or required
    // value.
    case "judgeResult":
      return <ARPGJudgeResultCard result={result} dice={dice} />;
    case "judgeIntervene":
      return (
        <ARPGInterveneJudgeCard
          {...{ difficulty, requiredDice, isStreaming }}
          interventionContent={content.interventionContent ?? ""}
        />
      );
    // Needs more context than an ordinary result because the player can ask to change it:
    // historyId names the entry to change, isChanged tells whether that has happened, and
    // isSocketEvent separates a live result from one loaded with the log.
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
    // The time of death is the entry's updatedAt. The card also receives turnId and isLastMessage,
    // along with the callbacks for the two ways to continue.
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
    // The stat is passed on without a default, so here a missing value stays undefined and isn't
    // shown as 0.
    case "returnByDeathUpdate":
      return <ARPGReturnByDeathUpdateCard statType={content.statType} stat={content.stat} />;
    // An unknown type, such as one added by the server later, leaves an empty row instead of an
    // error.
    default:
      return null;
  }
}
