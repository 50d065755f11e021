/*
 * Lists the recent search words as wrapping chips, under a header that deletes all of them when
 * pressed. The words come from a query hook and the deletions from two mutation hooks. No copy is
 * kept here, so the chips change only when the query hook returns another list.
 */
import { StyleSheet, View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { Typo } from "@/components/common/design/Typo";
import {
  useDeleteAllRecentSearchKeywords,
  useDeleteRecentSearchKeyword,
  useRecentSearchKeywords,
} from "@/features/search/keywords";
import { RecentSearchKeyword } from "./RecentSearchKeyword";

const styles = StyleSheet.create({
  block: { gap: 24, paddingVertical: 20 },
  header: { flexDirection: "row", alignItems: "center", justifyContent: "space-between" },
  // As high as a row of words, which may still be on its way.
  words: { flexDirection: "row", flexWrap: "wrap", gap: 8, minHeight: 36 },
  empty: { flex: 1, alignSelf: "center" },
});

type Props = { onPressSearchKeyword: (keyword: string) => void };

export function RecentSearch({ onPressSearchKeyword }: Props) {
  // Each word is its chip's key, so the list must not hold one twice. While isLoading is true an
  // empty list leaves a blank row, and the text for no words waits until loading has ended.
  const { keywords, isLoading } = useRecentSearchKeywords();
  // Wrapped in a function at the press, as the mutation would otherwise take the press event for
  // its variables.
  const { mutate: forgetAll } = useDeleteAllRecentSearchKeywords();
  const { mutate: forget } = useDeleteRecentSearchKeyword();
  return (
    <View style={styles.block}>
      <Pressable
        role="button"
        accessibilityLabel="최근 검색어 전체 삭제"
        hitSlop={8}
        style={styles.header}
        onPress={() => forgetAll()}
      >
        <Typo size="base" weight="semibold" leading="none">
          최근 검색어
        </Typo>
        <Typo size="sm" weight="medium" leading="none" fontColor="lineGray1">
          전체 삭제
        </Typo>
      </Pressable>
      <View style={styles.words}>
        {keywords.map((keyword) => (
          <RecentSearchKeyword
            key={keyword}
            keyword={keyword}
            onPress={onPressSearchKeyword}
            onDelete={(word) => forget({ keyword: word })}
          />
        ))}
        {keywords.length === 0 && !isLoading && (
          <Typo size="sm" fontColor="lineGray1" textAlign="center" style={styles.empty}>
            최근 검색어가 없어요.
          </Typo>
        )}
      </View>
    </View>
  );
}
