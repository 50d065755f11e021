import { useInfiniteQuery } from "@tanstack/react-query";
import { View } from "react-native";
import { VerticalCardList } from "@/components/home/cards/VerticalCardList";
import { homeInfiniteQueries } from "@/features/home/homeInfiniteQueries";
import { usePressCharacterInfo } from "@/features/storyDetail/usePressCharacterInfo";

const LIST = homeInfiniteQueries.getStoriesByResourceUrl({ resourceUrl: "/home/stories" });

export default function HomeSection() {
  const { data, isLoading, isFetching, hasNextPage, fetchNextPage } = useInfiniteQuery(LIST);
  const { onPressCard, onPressCreator } = usePressCharacterInfo();
  return (
    <View style={{ height: 700, marginHorizontal: -20 }}>
      <VerticalCardList
        title="모든 이야기"
        characters={data?.pages.flatMap(({ stories = [] }) => stories)}
        isLoading={isLoading}
        isFetching={isFetching}
        hasNextPage={hasNextPage}
        fetchNextPage={fetchNextPage}
        onPressCard={onPressCard}
        onPressCreator={onPressCreator}
      />
    </View>
  );
}
