import GripVertical from "lucide-react-native/icons/grip-vertical";
import { useState } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedRef } from "react-native-reanimated";
import { HStack } from "@/components/common/design/stacks/HStack";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { SortableList } from "@/components/common/lists/SortableList";
import { Example } from "../Example";

const EPISODES = Array.from({ length: 16 }, (_, index) => `${index + 1}화`);
const styles = StyleSheet.create({ page: { height: 400 } });

export function OrderExample() {
  const scroller = useAnimatedRef<Animated.ScrollView>();
  const [episodes, setEpisodes] = useState(EPISODES);
  return (
    <Example title="SortableList" column>
      <Animated.ScrollView ref={scroller} style={styles.page} nestedScrollEnabled testID="page">
        <Typo testID="order" size="xs" pv={16}>
          {episodes.join(" ")}
        </Typo>
        <SortableList
          scroller={scroller}
          gap={8}
          data={episodes}
          getKey={(episode) => episode}
          getLabel={(episode) => episode}
          renderItem={(episode, isDragged) => (
            <HStack
              alignItems="center"
              justifyContent="space-between"
              height={48}
              ph={16}
              borderRadius={8}
              bgColor={isDragged ? "hover" : "accent"}
            >
              <Typo size="sm" weight="medium">
                {episode}
              </Typo>
              <ThemedIcon icon={GripVertical} color="mutedForeground" />
            </HStack>
          )}
          onOrder={setEpisodes}
        />
        <Typo pv={16}>여기까지예요.</Typo>
      </Animated.ScrollView>
    </Example>
  );
}
