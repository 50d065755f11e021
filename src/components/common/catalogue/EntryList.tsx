/*
 * Lists the entries under the headings of their groups and narrows them down while a name is
 * typed. The search runs first and the groups are taken from what it found, so a group without a
 * match disappears. Titles carry the grouping: the part after the last slash names the entry, and
 * what stands before it is the group. The selection belongs to the parent, which is told of each
 * press.
 */
import { useState } from "react";
import { ScrollView, StyleSheet } from "react-native";
import { Input } from "@/components/common/design/Input";
import { Pressable } from "@/components/common/design/Pressable";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import type { Entry } from "./records";

type Props = { entries: Entry[]; selected?: Entry; onSelect: (entry: Entry) => void };

const styles = StyleSheet.create({
  list: { paddingHorizontal: 20, paddingBottom: 40 },
  row: { minHeight: 44, justifyContent: "center" },
});

/**
 * "Design System/Avatar" belongs to "Design System". A title without a slash gives an empty
 * heading.
 */
const toGroup = ({ title }: Entry) => title.split("/").slice(0, -1).join(" / ");
const toName = ({ title, label }: Entry) => {
  const name = title.split("/").at(-1);
  // The label is left out if it only repeats the name: "Chip" stays "Chip", but with the label
  // "Light" it reads "Chip · Light".
  return name === label ? name : `${name} · ${label}`;
};

export function EntryList({ entries, selected, onSelect }: Props) {
  const [wanted, setWanted] = useState("");
  const word = wanted.trim().toLowerCase();
  // Title and label are searched as one text, so a group's name finds its entries too. An empty
  // word is part of every text and keeps the whole list.
  const found = entries.filter(({ title, label }) => `${title} ${label}`.toLowerCase().includes(word));
  // A set keeps the order of insertion, so groups appear in the order of their first entries.
  const groups = [...new Set(found.map(toGroup))];
  return (
    <VStack flex={1} gap={8}>
      <VStack ph={20}>
        <Input
          accessibilityLabel="찾기"
          placeholder="이름으로 찾기"
          value={wanted}
          onChangeText={setWanted}
        />
      </VStack>
      <ScrollView contentContainerStyle={styles.list} keyboardShouldPersistTaps="handled">
        {found.length === 0 && <Typo fontColor="mutedForeground">그런 이름은 없어요.</Typo>}
        {groups.map((group) => (
          <VStack key={group} mb={16}>
            <Typo role="heading" size="xs" weight="semibold" fontColor="mutedForeground">
              {group}
            </Typo>
            {found
              .filter((entry) => toGroup(entry) === group)
              .map((entry) => (
                <Pressable
                  key={entry.id}
                  accessibilityRole="button"
                  aria-selected={entry === selected}
                  style={styles.row}
                  onPress={() => onSelect(entry)}
                >
                  <Typo
                    weight={entry === selected ? "bold" : "regular"}
                    fontColor={entry === selected ? "brand" : "foreground"}
                  >
                    {toName(entry)}
                  </Typo>
                </Pressable>
              ))}
          </VStack>
        ))}
      </ScrollView>
    </VStack>
  );
}
