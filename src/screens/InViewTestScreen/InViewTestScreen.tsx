/*
 * Lets a developer watch impression tracking at work: ten coloured boxes scroll past, and each
 * visibility change they report is added to a log over the lower part of the screen. The screen
 * owns the scroll ref and gives it to the tracking provider and to the scroll view, while the
 * content below passes its scroll and layout events to the provider's handlers. A switch changes
 * between single and repeated triggering and starts the test afresh.
 */
import { type RefObject, useRef, useState } from "react";
import { ScrollView, StyleSheet, Text, View } from "react-native";
import { HStack } from "@/components/common/design/stacks/HStack";
import { VStack } from "@/components/common/design/stacks/VStack";
import { Typo } from "@/components/common/design/Typo";
import { MONOSPACE } from "@/components/common/design/tokens/typography";
import {
  ImpressionTrackingProvider,
  useImpressionTrackingContext,
} from "@/components/common/impressions/ImpressionTrackingProvider";
import { ImpressionTrackingView } from "@/components/common/impressions/ImpressionTrackingView";
import { ScreenLayout } from "@/components/common/layouts/ScreenLayout";
import { TopNavigation } from "@/components/common/layouts/TopNavigation";

/**
 * One box is drawn per colour, and the colour is part of its React key, so no value may occur
 * twice.
 */
const COLORS = [
  "#FFD6D6",
  "#FFE7C7",
  "#FFF6BF",
  "#E3F8C4",
  "#C9F5D9",
  "#C4F1F1",
  "#CBE4FF",
  "#D6D9FF",
  "#EBD3FF",
  "#FFD3EE",
];
/**
 * Milliseconds. The "1000ms" shown on the screen is typed separately and has to be changed along
 * with it.
 */
const VIEW_TIME = 1000;
/**
 * The log's heading names this number in plain text as well.
 */
const MAX_ENTRIES = 15;
const TEXT_COLOR = "#171717";

/**
 * The log reaches at most 220 above the bottom edge (20 offset plus 200 height), so the content's
 * 240 of padding lets the end of the list scroll clear of it.
 */
const styles = StyleSheet.create({
  // Space for the log below the last box.
  content: { paddingBottom: 240 },
  box: {
    height: 200,
    marginHorizontal: 16,
    marginBottom: 8,
    borderRadius: 12,
    alignItems: "center",
    justifyContent: "center",
  },
  number: { fontSize: 32, fontWeight: "700", color: TEXT_COLOR },
  mode: { fontSize: 14, color: TEXT_COLOR },
  switch: {
    paddingHorizontal: 12,
    paddingVertical: 6,
    borderRadius: 6,
    overflow: "hidden",
    fontWeight: "700",
  },
  on: { backgroundColor: "#2DD4BF", color: TEXT_COLOR },
  off: { backgroundColor: "#737373", color: "#FFFFFF" },
  log: {
    position: "absolute",
    left: 16,
    right: 16,
    bottom: 20,
    maxHeight: 200,
    padding: 12,
    borderRadius: 12,
    backgroundColor: "rgba(0, 0, 0, 0.9)",
  },
  heading: { marginBottom: 6, color: "#FFFFFF", fontWeight: "700" },
  line: { color: "#FFFFFF", fontFamily: MONOSPACE, fontSize: 11, lineHeight: 16 },
});

type Entry = { id: string; message: string };

/**
 * Just the first eight characters of an id are shown: number 3, in view, with id "abcdefghijkl"
 * ends in "(ID: abcdefgh...)". Without an id the bracket is left out.
 */
const formatMessage = (number: number, isInView: boolean, id?: string) =>
  `Box ${number}: ${isInView ? "VISIBLE ✅" : "HIDDEN ❌"}${id ? ` (ID: ${id.slice(0, 8)}...)` : ""}`;

const Log = ({ entries }: { entries: Entry[] }) => (
  <View style={styles.log} role="log">
    <Text style={styles.heading}>Recent Events (최근 15개)</Text>
    <ScrollView>
      {entries.length === 0 && <Text style={styles.line}>이벤트를 기다리는 중...</Text>}
      {entries.map(({ id, message }) => (
        <Text key={id} style={styles.line}>
          {message}
        </Text>
      ))}
    </ScrollView>
  </View>
);

/**
 * A component of its own because the context hook has to run below the provider, which the screen
 * itself renders.
 */
function ScrollViewContent({ scrollRef }: { scrollRef: RefObject<ScrollView | null> }) {
  const { handleScroll, handleLayout, handleContentSizeChange } = useImpressionTrackingContext();
  const [isOnce, setOnce] = useState(true);
  const [entries, setEntries] = useState<Entry[]>([]);

  // Called during render with the box's index, it returns the handler that the box calls later
  // with its visibility.
  const report = (index: number) => (isInView: boolean, impressionId?: string) => {
    // The index keeps ids apart when several boxes report in the same millisecond. It counts from
    // 0, the message from 1.
    const entry = { id: `${Date.now()}-${index}`, message: formatMessage(index + 1, isInView, impressionId) };
    // The updater form matters when several boxes report before the next render: each entry is
    // added to the latest list, not to a stale copy. Newest comes first, and a sixteenth entry
    // pushes out the oldest.
    setEntries((known) => [entry, ...known].slice(0, MAX_ENTRIES));
  };
  function toggleTriggerOnce() {
    // `isOnce` is part of each box's key, so the switch makes React mount new boxes, and what the
    // old ones had already triggered doesn't carry over. The log is emptied so that it shows
    // events of one mode only.
    setOnce(!isOnce);
    setEntries([]);
  }

  return (
    <>
      <ScrollView
        ref={scrollRef}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        onLayout={handleLayout}
        onContentSizeChange={handleContentSizeChange}
        contentContainerStyle={styles.content}
      >
        <VStack alignItems="center" gap={4} p={20}>
          <Typo role="heading" size="lg" weight="bold">
            InView Test Screen
          </Typo>
          <Typo size="sm">Scroll down to test visibility detection</Typo>
          <Typo size="sm">viewTime: 1000ms</Typo>
          <HStack alignItems="center">
            <Typo size="sm">{"triggerOnce: "}</Typo>
            <Text
              accessibilityRole="switch"
              accessibilityLabel="triggerOnce"
              aria-checked={isOnce}
              style={[styles.switch, isOnce ? styles.on : styles.off]}
              onPress={toggleTriggerOnce}
            >
              {isOnce ? "ON" : "OFF"}
            </Text>
          </HStack>
          <Typo size="xs" fontColor="mutedForeground">
            {isOnce ? "(한 번만 트리거 - 다시 안 보임)" : "(반복 트리거 - 나갔다 들어오면 다시 보임)"}
          </Typo>
        </VStack>
        {COLORS.map((backgroundColor, index) => (
          <ImpressionTrackingView
            key={`${backgroundColor}-${isOnce}`}
            triggerOnce={isOnce}
            viewTime={VIEW_TIME}
            onChange={report(index)}
            style={[styles.box, { backgroundColor }]}
          >
            <Text style={styles.number}>{`Box ${index + 1}`}</Text>
            <Text style={styles.mode}>{isOnce ? "Trigger once" : "Trigger repeat"}</Text>
          </ImpressionTrackingView>
        ))}
        <Typo textAlign="center">End of list</Typo>
      </ScrollView>
      <Log entries={entries} />
    </>
  );
}

/** Demonstrates impression tracking. */
export default function InViewTestScreen() {
  // Created above the provider because provider and scroll view must refer to the same ref.
  const scrollRef = useRef<ScrollView>(null);
  return (
    <ScreenLayout>
      <TopNavigation back title="ImpressionTracking Test" />
      <ImpressionTrackingProvider scrollRef={scrollRef}>
        <ScrollViewContent scrollRef={scrollRef} />
      </ImpressionTrackingProvider>
    </ScreenLayout>
  );
}
