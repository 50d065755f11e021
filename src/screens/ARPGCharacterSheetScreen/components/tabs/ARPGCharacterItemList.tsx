/*
 * Lists the items of a character. The query result goes to SheetPage as a whole, which handles
 * loading and failure, while Item turns each record into a row according to its type.
 */
import { StyleSheet } from "react-native";
import { ARPGBadge } from "@/components/arpg/ARPGBadge";
import { getItemArmorIcon } from "@/components/arpg/icons/getItemArmorIcon";
import { getItemWeaponIcon } from "@/components/arpg/icons/getItemWeaponIcon";
import { VStack } from "@/components/common/design/stacks/VStack";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { useGetARPGCharacterCardItem } from "@/features/arpg/queries";
import type { ARPGCardParams, ARPGItem } from "@/features/arpg/records/game";
import { getGradeColor } from "@/features/arpg/rules";
import { SheetEntry } from "./SheetEntry";
import { SheetPage } from "./SheetPage";

const styles = StyleSheet.create({ quantity: { position: "absolute", top: -4, left: -4 } });

function Item({ name, type, description, grade = 0, quantity = 0 }: ARPGItem) {
  // Consumables are counted, not graded, so they return early with a quantity badge over the
  // corner and no icon. Without a quantity the badge reads x0.
  if (type === "consumable") {
    return (
      <VStack>
        <SheetEntry name={name} description={description} />
        <ARPGBadge label={`x${quantity}`} style={styles.quantity} />
      </VStack>
    );
  }
  // Past the early return, whatever isn't armor counts as a weapon. This one flag picks both the
  // icon function and the label, so armor of grade 2 shows the armor icon for 2, "2등급" and "방어구".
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
  const query = useGetARPGCharacterCardItem(card);
  return (
    <SheetPage query={query}>
      {query.data?.items.map((item) => (
        <Item key={item.name} {...item} />
      ))}
    </SheetPage>
  );
}
