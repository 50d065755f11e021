/*
 * Renders the cards that announce changes to a character: level-ups, cleared encounters, sheet
 * changes, revival and a return to the start. The special, respawn and return cards fill an
 * ARPGGradientCard with a decoration, a title and a bottom element, while the blue update card
 * builds its own panel and can be pressed. Stat changes go from a before and an after map through
 * getStatChanges into StatUpdateList, which lays out one row per change. The return card skips the
 * maps and works out its single row from one number.
 */
import ChevronRight from "lucide-react-native/icons/chevron-right";
import { StyleSheet } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { ARPG_GRADIENT_COLORS } from "@/features/arpg/colors";
import type { ARPGStatKey, ARPGStatMap } from "@/features/arpg/records/history";
import { getStatChanges } from "@/features/arpg/rules";
import { ARPG_STAT_NAMES } from "@/lib/arpg";
import { DoubleColorArrow, type DoubleColorArrowType } from "./frames/DoubleColorArrow";
import {
  DeathResistanceTopDecoration,
  EncounterUpdateTopDecoration,
  LevelUpdateTopDecoration,
  ReturnByDeathTopDecoration,
} from "./frames/emblems";
import { ARPGGradientCard, GradientView, getGradients, TitleBand } from "./frames/gradients";

type ARPGStatUpdateItemProps = {
  /**
   * Left out, the name column stays blank but keeps its width.
   */
  statName?: string;
  beforeValue: number;
  afterValue: number;
  type: DoubleColorArrowType;
};

/**
 * The fixed name width and minimum value width keep the arrows of stacked rows in line while the
 * numbers fit in 40.
 */
const statUpdateItemStyles = StyleSheet.create({
  name: { width: 120 },
  value: { minWidth: 40, textAlign: "center" },
});

const ARPGStatUpdateItem = ({ statName, beforeValue, afterValue, type }: ARPGStatUpdateItemProps) => (
  <HStack alignItems="center" justifyContent="center" gap={12}>
    <Typo weight="medium" style={statUpdateItemStyles.name}>
      {statName}
    </Typo>
    <HStack alignItems="center" gap={8}>
      <Typo weight="medium" fontColor="lineGray1" style={statUpdateItemStyles.value}>
        {beforeValue}
      </Typo>
      <DoubleColorArrow type={type} />
      <Typo weight="medium" style={statUpdateItemStyles.value}>
        {afterValue}
      </Typo>
    </HStack>
  </HStack>
);

type StatUpdateListProps = { beforeStat?: ARPGStatMap; afterStat?: ARPGStatMap; type: DoubleColorArrowType };

/**
 * One type is handed to all the rows, so a list has a single arrow style. statKey is the React key
 * and must be unique among the changes; no changes leave an empty stack.
 */
const StatUpdateList = ({ beforeStat, afterStat, type }: StatUpdateListProps) => (
  <VStack gap={8}>
    {getStatChanges(beforeStat, afterStat).map(({ statKey, statName, beforeValue, afterValue }) => (
      <ARPGStatUpdateItem key={statKey} {...{ statName, beforeValue, afterValue, type }} />
    ))}
  </VStack>
);

type ARPGCharacterSpecialUpdateCardProps = {
  type: "levelUpdate" | "encounterEndedUpdate";
  /**
   * Read only for encounterEndedUpdate, just as the two stat maps are read only for levelUpdate.
   */
  exp?: number;
  beforeStat?: ARPGStatMap;
  afterStat?: ARPGStatMap;
};

export function ARPGCharacterSpecialUpdateCard({
  type,
  exp = 0,
  beforeStat,
  afterStat,
}: ARPGCharacterSpecialUpdateCardProps) {
  // Whatever is not a level-up is drawn as a cleared encounter, where a missing exp reads as +0.
  const isLevel = type === "levelUpdate";
  return (
    <ARPGGradientCard
      color="YELLOW"
      {...getGradients("YELLOW")}
      TopDecorationSvg={isLevel ? <LevelUpdateTopDecoration /> : <EncounterUpdateTopDecoration />}
      title={isLevel ? "레벨 업!" : "인카운터 클리어"}
      BottomElement={
        isLevel ? (
          <StatUpdateList beforeStat={beforeStat} afterStat={afterStat} type="yellow" />
        ) : (
          <Typo weight="medium">경험치 +{exp}</Typo>
        )
      }
    />
  );
}

const CHANGED = "상태 업데이트";
/**
 * Each key is an accepted type of the update card, and tab is what a press reports. The const
 * assertion keeps the tabs as literals; widened to string, they would not fit the parameter of
 * onPress.
 */
const CARDS = {
  itemUpdate: { title: CHANGED, message: "아이템 창에 변화가 생겼습니다.", tab: "item" },
  skillUpdate: { title: CHANGED, message: "캐릭터의 스킬에 변화가 생겼습니다.", tab: "skill" },
  statUpdate: { title: CHANGED, message: "캐릭터 능력치에 변화가 생겼습니다.", tab: "stats" },
  relationshipUpdate: {
    title: "성좌와의 관계 업데이트",
    message: "성좌와의 관계가 업데이트 되었습니다.",
    tab: undefined,
  },
} as const;

type ARPGCharacterUpdateCardProps = {
  type: keyof typeof CARDS;
  /**
   * Required for every type but shown only for relationshipUpdate, and then only when it is not
   * empty.
   */
  relationship: string;
  beforeStat?: ARPGStatMap;
  afterStat?: ARPGStatMap;
  /** Called with the changed tab of the character sheet. */
  onPress: (tab?: "item" | "skill" | "stats") => void;
};

/**
 * LINE[1] also colors the diamond of the title band, so LINE needs at least two entries.
 */
const { INNER, LINE, OUTER } = ARPG_GRADIENT_COLORS.BLUE;
const updateCardStyles = StyleSheet.create({
  panel: { flex: 1, alignItems: "center", gap: 12, paddingVertical: 12, paddingHorizontal: 16 },
});

export function ARPGCharacterUpdateCard({
  type,
  relationship,
  beforeStat,
  afterStat,
  onPress,
}: ARPGCharacterUpdateCardProps) {
  // A relationship update has no tab, so a press calls onPress with undefined and the handler must
  // accept that.
  const { title, message, tab } = CARDS[type];
  return (
    <HStack.Pressable role="button" accessibilityLabel={message} onPress={() => onPress(tab)}>
      <GradientView colors={OUTER} style={updateCardStyles.panel}>
        <TitleBand innerColors={INNER} lineColors={LINE} diamondColor={LINE[1]} padding={12}>
          <Typo size="lg" leading="none" weight="semibold" fontColor="blue">
            {title}
          </Typo>
        </TitleBand>
        <HStack alignItems="center" justifyContent="center" gap={4}>
          <Typo weight="medium">{message}</Typo>
          <ThemedIcon width={16}>
            <ChevronRight />
          </ThemedIcon>
        </HStack>
        {type === "relationshipUpdate" && relationship !== "" && (
          <Typo fontColor="lineGray1" textAlign="center">
            {relationship}
          </Typo>
        )}
        {type === "statUpdate" && (
          <StatUpdateList beforeStat={beforeStat} afterStat={afterStat} type="blue" />
        )}
      </GradientView>
    </HStack.Pressable>
  );
}

/**
 * Takes no props, as its text, color and decoration are fixed.
 */
export const ARPGRespawnUpdateCard = () => (
  <ARPGGradientCard
    color="YELLOW"
    {...getGradients("YELLOW")}
    TopDecorationSvg={<DeathResistanceTopDecoration />}
    title="부활 성공!"
    BottomElement={<Typo weight="medium">캐릭터가 성좌의 힘으로 부활했습니다.</Typo>}
  />
);

/** The character has returned to level 1 with one more stat point. */
export const ARPGReturnByDeathUpdateCard = ({
  statType,
  stat = 0,
}: {
  /**
   * Without it the row shows its numbers with no name.
   */
  statType?: ARPGStatKey;
  /**
   * The value after the gain; the one before is derived as one less, so 5 is shown as 4 and then
   * 5. Zero, which is also the default, is falsy and gives 0 on both sides instead of starting at
   * -1.
   */
  stat?: number;
}) => (
  <ARPGGradientCard
    color="RED"
    {...getGradients("RED")}
    TopDecorationSvg={<ReturnByDeathTopDecoration />}
    title="캐릭터 회귀"
    BottomElement={
      <VStack gap={12}>
        <Typo weight="medium" textAlign="center">
          캐릭터가 시간을 거슬러 처음으로 돌아갑니다.
        </Typo>
        <ARPGStatUpdateItem
          statName={statType && ARPG_STAT_NAMES[statType]}
          beforeValue={stat && stat - 1}
          afterValue={stat}
          type="red"
        />
      </VStack>
    }
  />
);
