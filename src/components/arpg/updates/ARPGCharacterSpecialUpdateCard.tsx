/*
 * Announces a level-up with its stat changes, or a cleared encounter with the experience gained,
 * in the same yellow gradient frame. Only type decides which decoration, title and bottom element
 * go in.
 */
import { ARPGGradientCard } from "@/components/arpg/frames/ARPGGradientCard";
import { getGradients } from "@/components/arpg/frames/getGradients";
import { Typo } from "@/components/common/design/Typo";
import type { ARPGStatMap } from "@/features/arpg/records/history";
import { EncounterUpdateTopDecoration } from "./EncounterUpdateTopDecoration";
import { LevelUpdateTopDecoration } from "./LevelUpdateTopDecoration";
import { StatUpdateList } from "./StatUpdateList";

type Props = {
  type: "levelUpdate" | "encounterEndedUpdate";
  /**
   * Ignored for a level-up; when omitted, an encounter card reads +0.
   */
  exp?: number;
  /**
   * Both maps matter only for levelUpdate, which passes them on to StatUpdateList.
   */
  beforeStat?: ARPGStatMap;
  afterStat?: ARPGStatMap;
};

export function ARPGCharacterSpecialUpdateCard({ type, exp = 0, beforeStat, afterStat }: Props) {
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
