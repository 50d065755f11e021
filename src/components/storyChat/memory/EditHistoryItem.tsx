/*
 * Shows one saved version of a summary as a card whose header carries its time and toggles the
 * height. The header is drawn at once, while the text is mounted a moment later by a timer.
 * Opening and closing change only the height limit and the chevron, not whether the text is
 * mounted.
 */
import dayjs from "dayjs";
import ChevronDown from "lucide-react-native/icons/chevron-down";
import ChevronUp from "lucide-react-native/icons/chevron-up";
import { useEffect, useState } from "react";
import { StyleSheet } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import type { ChatSummaryV1 } from "@/features/storyChat/records";

/** Long texts wait until the sheet has begun to move. */
const TEXT_WAIT_MS = 100;

/**
 * The closed limit of 176 covers the header as well as the text, and the hidden overflow is what
 * cuts the rest off. A shorter card looks the same open or closed.
 */
const styles = StyleSheet.create({ card: { overflow: "hidden" }, closed: { maxHeight: 176 } });

/** An earlier version of a room's memory; closed, it shows only its beginning. */
export function EditHistoryItem({ editHistory: { createdAt, summary } }: { editHistory: ChatSummaryV1 }) {
  const [isOpen, setIsOpen] = useState(false);
  const [isTextReady, setIsTextReady] = useState(false);
  // The empty dependency list starts the timer once per mount. The cleanup cancels it, so a card
  // removed within the 100 ms does not set state afterwards.
  useEffect(() => {
    const timer = setTimeout(() => setIsTextReady(true), TEXT_WAIT_MS);
    return () => clearTimeout(timer);
  }, []);
  // Minutes are the finest unit, so two versions saved within the same minute carry the same
  // label; the list tells them apart by id, not by this text.
  const time = dayjs(createdAt).format("YYYY-MM-DD HH:mm");
  return (
    <VStack bgColor="accent" borderRadius={12} style={[styles.card, !isOpen && styles.closed]}>
      <HStack.Pressable
        accessibilityRole="button"
        accessibilityLabel={time}
        aria-expanded={isOpen}
        alignItems="center"
        justifyContent="space-between"
        p={16}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Typo weight="semibold">{time}</Typo>
        <ThemedIcon color="lineGray2" width={24}>
          {isOpen ? <ChevronUp /> : <ChevronDown />}
        </ThemedIcon>
      </HStack.Pressable>
      {isTextReady ? (
        <Typo selectable leading="paragraph" fontColor="lineGray1" ph={16} pb={16}>
          {summary}
        </Typo>
      ) : null}
    </VStack>
  );
}
