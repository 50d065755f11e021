/*
 * Demonstrates refreshing a list of thirty fixed rows. A refresh waits instead of fetching, then
 * raises the counter shown above the list, and the rows themselves stay the same.
 */
import { useState } from "react";
import { StyleSheet, View } from "react-native";
import { Typo } from "@/components/common/design/Typo";
import { CustomRefreshFlatList } from "@/components/common/lists/CustomRefreshFlatList";
import { wait } from "@/lib/wait";
import { Example } from "../Example";

const ROWS = Array.from({ length: 30 }, (_, index) => `${index + 1}번째 소식`);
/**
 * Bounds the list so that it has something to scroll: the padding of thirty rows alone, 30 × 24 =
 * 720, exceeds this height.
 */
const styles = StyleSheet.create({ list: { height: 240 } });

export function RefreshExample() {
  const [count, setCount] = useState(0);
  const [isRefreshing, setRefreshing] = useState(false);
  const refresh = async () => {
    // Set before the wait so that the refreshing state covers all of it, and cleared only once the
    // count has been raised.
    setRefreshing(true);
    await wait(800);
    setCount((before) => before + 1);
    setRefreshing(false);
  };
  return (
    <Example title="CustomRefreshFlatList" column>
      <Typo size="sm">{count}번 새로 고쳤어요</Typo>
      <View style={styles.list}>
        <CustomRefreshFlatList
          data={ROWS}
          keyExtractor={(name) => name}
          renderItem={({ item }) => <Typo p={12}>{item}</Typo>}
          refreshControl={{ refreshing: isRefreshing, onRefresh: () => void refresh() }}
        />
      </View>
    </Example>
  );
}
