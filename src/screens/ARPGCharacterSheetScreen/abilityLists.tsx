/*
 * Renders the items, skills and traits of a character as lists. Each list runs its own query for
 * the card and passes the whole result to SheetPage, which decides between rows, loader and
 * failure view. The rows are SheetEntry elements whose icons, badges and labels are picked from
 * the type, grade or cost of the record.
 */
import { StyleSheet } from "react-native";
import { ARPGBadge } from "@/components/arpg/ARPGBadge";
import { getItemArmorIcon, getItemWeaponIcon } from "@/components/arpg/itemIcons";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { Image } from "@/components/common/images/Image";
import { getARPGPictureUrl } from "@/features/arpg/pictures";
import {
  useGetARPGCharacterCardItem,
  useGetARPGCharacterCardSkill,
  useGetARPGCharacterCardTrait,
} from "@/features/arpg/queries";
import type { ARPGCardParams, ARPGItem, ARPGSkill, ARPGTrait } from "@/features/arpg/records/game";
import { getGradeColor } from "@/features/arpg/rules";
import { SheetEntry, SheetPage } from "./SheetPage";

/**
 * The keys form the set of types that ARPGResourceBadge accepts, and as const keeps the colour
 * names as literals instead of widening them to string.
 */
const COLORS = {
  red: { background: "brandForeground", text: "destructive" },
  blue: { background: "blueForeground", text: "blue" },
  yellow: { background: "yellowForeground", text: "yellow" },
} as const;

function ARPGResourceBadge({ type = "red", label = "" }: { type?: keyof typeof COLORS; label?: string }) {
  const { background, text } = COLORS[type];
  return (
    <VStack ph={4} pv={2} borderRadius={4} bgColor={background}>
      <Typo size="xs" leading="none" weight="medium" fontColor={text}>
        {label}
      </Typo>
    </VStack>
  );
}

/**
 * The negative offsets push the quantity badge 4 past the top left corner of the entry, so it
 * overlaps the border.
 */
const styles = StyleSheet.create({ quantity: { position: "absolute", top: -4, left: -4 } });

function Item({ name, type, description, grade = 0, quantity = 0 }: ARPGItem) {
  // Consumables show a quantity in place of icon, grade and kind. A missing quantity falls back to
  // 0 and reads x0.
  if (type === "consumable") {
    return (
      <VStack>
        <SheetEntry name={name} description={description} />
        <ARPGBadge label={`x${quantity}`} style={styles.quantity} />
      </VStack>
    );
  }
  // Anything that is neither consumable nor armor is drawn as a weapon. A weapon of grade 3 gets
  // the weapon icon for 3, the badge "3등급" and the label "무기"; a missing grade counts as 0 and is
  // still shown.
  const isArmor = type === "armor";
  return (
    <SheetEntry
      icon={<ThemedIcon icon={(isArmor ? getItemArmorIcon : getItemWeaponIcon)(grade)} size={36} />}
      name={name}
      badge={<ARPGBadge colorType={getGradeColor(grade)} label={`${grade}등급`} />}
      description={description}
      kind={<ARPGBadge label={isArmor ? "방어구" : "무기"} />}
    />
  );
}

export function ARPGCharacterItemList(card: ARPGCardParams) {
  // Rows are keyed by name below, so names need to be unique within one card's items. The same
  // holds for skills and traits.
  const query = useGetARPGCharacterCardItem(card);
  return (
    <SheetPage query={query}>
      {query.data?.items.map((item) => (
        <Item key={item.name} {...item} />
      ))}
    </SheetPage>
  );
}

/**
 * The cost type doubles as the file name, so mp loads mp.webp. A type missing from this list gets
 * no icon, and adding one here requires a picture of that name.
 */
const TYPES_WITH_PICTURE = ["hp", "mp", "passive"];

/**
 * Passive skills have no resource to pay and get a plain badge. Of the rest, mp is blue and
 * everything else falls through to the red HP badge.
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
 * The badge tests grade > 0 because that yields false for an ungraded skill, which React skips. A
 * bare 0 would be rendered as text.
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

/** Blessings reduce the stats, penalties increase them. */
const KINDS = {
  penalty: { picture: "penalty", sign: "+", color: "red", label: "패널티" },
  blessing: { picture: "blessing", sign: "-", color: "blue", label: "축복" },
} as const;

function Trait({ name, type, point, description }: ARPGTrait) {
  // Every type except penalty takes the blessing entry, so the lookup can't come back empty. With
  // a point of 2, a penalty shows "+2" and a red label, a blessing "-2" and a blue one.
  const { picture, sign, color, label } = KINDS[type === "penalty" ? "penalty" : "blessing"];
  return (
    <SheetEntry
      icon={<Image uri={getARPGPictureUrl(`/tavio/arpg/trait/${picture}.webp`)} width={36} height={36} />}
      name={name}
      badge={<ARPGBadge label={`${sign}${point}`} />}
      description={description}
      kind={<ARPGResourceBadge type={color} label={label} />}
    />
  );
}

export function ARPGCharacterTraitList(card: ARPGCardParams) {
  const query = useGetARPGCharacterCardTrait(card);
  // Also empty while loading or after a failure, but SheetPage leaves out its children until data
  // exists. The message below therefore appears only for a loaded card that has no traits.
  const traits = query.data?.traits ?? [];
  return (
    <SheetPage query={query}>
      {traits.map((trait) => (
        <Trait key={trait.name} {...trait} />
      ))}
      {traits.length === 0 && (
        <VStack flexGrow={1} alignItems="center" justifyContent="center">
          <Typo weight="medium" fontColor="lineGray2" textAlign="center">
            {"어떠한 축복도, 저주도 받지 않은 채\n세상에 내려왔습니다."}
          </Typo>
        </VStack>
      )}
    </SheetPage>
  );
}
