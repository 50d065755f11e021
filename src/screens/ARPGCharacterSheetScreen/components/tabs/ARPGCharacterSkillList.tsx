/*
 * Lists the skills of a character, each with a picture and badge for what it costs. SheetPage
 * receives the query and shows the rows once data has arrived.
 */
import { ARPGBadge } from "@/components/arpg/ARPGBadge";
import { Image } from "@/components/common/images/Image";
import { getARPGPictureUrl } from "@/features/arpg/pictures";
import { useGetARPGCharacterCardSkill } from "@/features/arpg/queries";
import type { ARPGCardParams, ARPGSkill } from "@/features/arpg/records/game";
import { getGradeColor } from "@/features/arpg/rules";
import { ARPGResourceBadge } from "./ARPGResourceBadge";
import { SheetEntry } from "./SheetEntry";
import { SheetPage } from "./SheetPage";

/**
 * These names are also the picture file names, so passive loads passive.webp. Other cost types
 * leave the icon out.
 */
const TYPES_WITH_PICTURE = ["hp", "mp", "passive"];

/**
 * Only passive and mp are tested; every other type ends up as the red HP badge.
 */
function Cost({ type }: ARPGSkill["cost"]) {
  if (type === "passive") return <ARPGBadge label="패시브" />;
  return type === "mp" ? (
    <ARPGResourceBadge type="blue" label="MP" />
  ) : (
    <ARPGResourceBadge type="red" label="HP" />
  );
}

/**
 * A missing grade becomes 0 and hides the badge, while grade 1 shows "1등급".
 */
const Skill = ({ name, description, grade = 0, cost }: ARPGSkill) => (
  <SheetEntry
    icon={
      TYPES_WITH_PICTURE.includes(cost.type) && (
        <Image uri={getARPGPictureUrl(`/tavio/arpg/skill/${cost.type}.webp`)} width={36} height={36} />
      )
    }
    name={name}
    badge={grade > 0 && <ARPGBadge colorType={getGradeColor(grade)} label={`${grade}등급`} />}
    description={description}
    kind={<Cost {...cost} />}
  />
);

export function ARPGCharacterSkillList(card: ARPGCardParams) {
  const query = useGetARPGCharacterCardSkill(card);
  return (
    <SheetPage query={query}>
      {query.data?.skills.map((skill) => (
        <Skill key={skill.name} {...skill} />
      ))}
    </SheetPage>
  );
}
