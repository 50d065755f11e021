/*
 * Makes impression tracking visible for three kinds of scrolling content: a flat list, a
 * two-column list and a plain scroll view with tracked cards. Each example keeps its own array of
 * what was reported as seen and prints it as numbers above the content. The lists report an index,
 * while the cards report their name. The plain scroll view has to be wired by hand, through a
 * provider and a ref shared with it.
 */
import { useRef, useState } from "react";
import { ScrollView, StyleSheet, View } from "react-native";
import { Button } from "@/components/common/design/Button";
import { Typo } from "@/components/common/design/Typo";
import { ImpressionFlatList } from "@/components/common/impressions/ImpressionFlatList";
import { ImpressionLegendList } from "@/components/common/impressions/ImpressionLegendList";
import {
  ImpressionTrackingProvider,
  useImpressionTrackingContext,
} from "@/components/common/impressions/ImpressionTrackingProvider";
import { ImpressionTrackingView } from "@/components/common/impressions/ImpressionTrackingView";
import { Example } from "./Example";

/**
 * The number at the start of each text is one more than its index, so index 0 is row 1. The texts
 * are unique, which lets them serve as list keys, and the cards' log reads the number back out of
 * them.
 */
const ROWS = Array.from({ length: 300 }, (_, index) => `${index + 1}번째 줄`);

/**
 * Three rows of 100 fill the 300 high window, so the two-column list has room for six cells at a
 * time. The row height also matches the estimatedItemSize given to that list; change the two
 * together.
 */
const styles = StyleSheet.create({
  list: { height: 300 },
  row: { height: 100, justifyContent: "center" },
});

type CardsProps = { scrollRef: { current: ScrollView | null }; onSeen: (name: string) => void };

/**
 * This is a component of its own because the tracking context can only be read below
 * ImpressionTrackingProvider. All three handlers are passed on to the ScrollView, giving the
 * provider its scroll position, layout and content size. Twelve cards of 100 make 1200 of content
 * in a window of 300, so most cards have to be scrolled to. onChange reports both directions, and
 * only a change into view is passed to onSeen.
 */
function Cards({ scrollRef, onSeen }: CardsProps) {
  const { handleScroll, handleLayout, handleContentSizeChange } = useImpressionTrackingContext();
  return (
    <ScrollView
      ref={scrollRef}
      testID="cards"
      style={styles.list}
      scrollEventThrottle={16}
      onScroll={handleScroll}
      onLayout={handleLayout}
      onContentSizeChange={handleContentSizeChange}
    >
      {ROWS.slice(0, 12).map((name) => (
        <ImpressionTrackingView
          key={name}
          viewTime={1000}
          style={styles.row}
          onChange={(inView) => inView && onSeen(name)}
        >
          <Typo>{name}</Typo>
        </ImpressionTrackingView>
      ))}
    </ScrollView>
  );
}

/**
 * Impressions are appended and never deduplicated, so an item reported twice shows up twice. The
 * logs add 1 to an index, turning 4 into "5", and parse the leading digits of a card's name,
 * turning "5번째 줄" into 5.
 */
export function ImpressionExamples() {
  const [rows, setRows] = useState<number[]>([]);
  const [cells, setCells] = useState<number[]>([]);
  const [cards, setCards] = useState<string[]>([]);
  // Only the flat list reads this. Switching it off leaves the numbers already logged in place.
  const [isTracking, setTracking] = useState(true);
  // The provider and the ScrollView inside Cards must get this same ref, or the provider would
  // hold a ref that is never filled.
  const scrollRef = useRef<ScrollView>(null);
  return (
    <>
      <Example title="ImpressionFlatList" column>
        <Typo size="sm" numberOfLines={1}>
          본 줄: {rows.map((index) => index + 1).join(" ")}
        </Typo>
        <View style={styles.list}>
          <ImpressionFlatList
            testID="rows"
            data={ROWS}
            keyExtractor={(name) => name}
            trackingEnable={isTracking}
            onItemImpression={({ index }) => setRows((seen) => [...seen, index])}
            renderItem={({ item }) => (
              <View style={styles.row}>
                <Typo>{item}</Typo>
              </View>
            )}
          />
        </View>
        <Button
          label={isTracking ? "세기 멈추기" : "다시 세기"}
          size="small"
          variant="outline"
          onPress={() => setTracking(!isTracking)}
        />
      </Example>
      <Example title="ImpressionLegendList" column>
        <Typo size="sm" numberOfLines={1}>
          본 칸: {cells.map((index) => index + 1).join(" ")}
        </Typo>
        <View style={styles.list} testID="cells">
          <ImpressionLegendList
            data={ROWS}
            numColumns={2}
            estimatedItemSize={100}
            keyExtractor={(name) => name}
            onItemImpression={({ index }) => setCells((seen) => [...seen, index])}
            renderItem={({ item }) => (
              <View style={styles.row}>
                <Typo>{item}</Typo>
              </View>
            )}
          />
        </View>
      </Example>
      <Example title="ImpressionTrackingView" column>
        <Typo size="sm" numberOfLines={1}>
          본 카드: {cards.map((name) => Number.parseInt(name, 10)).join(" ")}
        </Typo>
        <ImpressionTrackingProvider scrollRef={scrollRef}>
          <Cards scrollRef={scrollRef} onSeen={(name) => setCards((seen) => [...seen, name])} />
        </ImpressionTrackingProvider>
      </Example>
    </>
  );
}
