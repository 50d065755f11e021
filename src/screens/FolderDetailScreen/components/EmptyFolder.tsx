/*
 * Placeholder for a folder without chats, built as a list with no rows so that pull-to-refresh
 * still works; its message and button are drawn through `ListEmptyComponent`.
 */
import { StyleSheet, View } from "react-native";
import { EmptyCase } from "@/components/common/design/EmptyCase";
import { CustomRefreshFlatList } from "@/components/common/lists/CustomRefreshFlatList";

type Props = { isRefreshing: boolean; onRefresh: () => void; onPressShowChatList: () => void };

/**
 * `content` grows to the height of the list and `middle` grows inside it; without both, the
 * message would have no spare height to be centred in.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  middle: { flexGrow: 1, alignItems: "center", justifyContent: "center" },
});

/** It can be pulled, too: chats may have come from another device. */
export const EmptyFolder = ({ isRefreshing, onRefresh, onPressShowChatList }: Props) => (
  <CustomRefreshFlatList
    data={[]}
    renderItem={null}
    refreshControl={{ refreshing: isRefreshing, onRefresh }}
    contentContainerStyle={styles.content}
    ListEmptyComponent={
      <View style={styles.middle}>
        <EmptyCase
          title="채팅 목록이 없어요"
          description="보관함에 채팅 목록을 추가해보세요"
          buttonLabel="채팅 목록 보기"
          buttonVariant="secondary"
          onPressButton={onPressShowChatList}
        />
      </View>
    }
  />
);
