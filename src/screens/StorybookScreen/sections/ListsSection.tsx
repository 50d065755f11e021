/*
 * Tries out three list and form behaviours: reordering by drag, a guard against leaving with
 * unsaved text, and rows with swipe actions. The examples share no state; each holds its own and
 * shows the outcome on the page. Reordering writes the new order back into state, swiping appends
 * to a log, and the guard asks through a dialog before the page is left.
 */
import BellOff from "lucide-react-native/icons/bell-off";
import GripVertical from "lucide-react-native/icons/grip-vertical";
import Pin from "lucide-react-native/icons/pin";
import Trash2 from "lucide-react-native/icons/trash-2";
import { useState } from "react";
import { StyleSheet } from "react-native";
import Animated, { useAnimatedRef } from "react-native-reanimated";
import { SwipeRow } from "@/components/chatList/SwipeRow";
import { Button } from "@/components/common/design/Button";
import { showDialog } from "@/components/common/design/dialog/showDialog";
import { Input } from "@/components/common/design/Input";
import { HStack } from "@/components/common/design/stacks/HStack";
import { ThemedIcon } from "@/components/common/design/ThemedIcon";
import { Typo } from "@/components/common/design/Typo";
import { useLeaveGuard } from "@/components/common/hooks/useLeaveGuard";
import { SortableList } from "@/components/common/lists/SortableList";
import { wait } from "@/lib/async";
import { useRootNavigation } from "@/services/navigation/useRootNavigation";
import { Example } from "./Example";

/**
 * The labels are unique, so they can serve as both key and spoken label in the sortable list.
 */
const EPISODES = Array.from({ length: 16 }, (_, index) => `${index + 1}화`);
const styles = StyleSheet.create({ page: { height: 400 } });

/**
 * The list sits inside a scroll view that also has text above and below it, and it gets that
 * scroll view's animated ref through `scroller`. Both must use the same ref. With 16 rows of 48
 * and 15 gaps of 8 the list is 888 high in a page of 400, so moving a row from one end to the
 * other involves scrolling. setEpisodes takes the new order directly, and the joined text at the
 * top shows it.
 */
function OrderExample() {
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

/**
 * Turns the dialog's answer into the boolean the guard awaits. Only the primary button, labelled
 * as leaving, gives true; any other answer counts as staying.
 */
async function ask() {
  const answer = await showDialog({
    title: "저장하지 않고 나갈까요?",
    description: "지금까지 고친 내용이 사라져요.",
    primaryLabel: "나가기",
    secondaryLabel: "계속 쓰기",
  });
  return answer === "primary";
}

/** The guard needs a second page, since the first can't go back. */
function LeaveExample() {
  const { push } = useRootNavigation();
  const [text, setText] = useState("");
  // The guard is on only while the field has text. Clearing the field turns it off again, since ""
  // is the starting value.
  const leave = useLeaveGuard({ isOn: text !== "", ask });
  // The text isn't cleared, so the guard is still on when the wait of 200 ms ends. Leaving
  // therefore goes through the guard's own `leave` and not through plain navigation.
  const save = async () => {
    await wait(200);
    leave();
  };
  return (
    <Example title="useLeaveGuard" column>
      <Button label="한 장 더 열기" variant="outline" onPress={() => push("StorybookScreen")} />
      <Input accessibilityLabel="소개" placeholder="소개" value={text} onChangeText={setText} />
      <Button label="저장" onPress={() => void save()} />
    </Example>
  );
}

const ROOMS = ["1번 대화방", "2번 대화방", "3번 대화방"];

function SwipeExample() {
  const [log, setLog] = useState<string[]>([]);
  // Takes the text first and returns the handler, so it can be called while rendering without
  // logging anything. The updater form keeps entries that arrive between renders.
  const addToLog = (text: string) => () => setLog((lines) => [...lines, text]);
  // A row has one action on the left, two on the right and a plain press, and each logs its verb
  // with the room's name. Deleting only writes a line such as "삭제 2번 대화방"; the row stays, because
  // ROOMS is a constant.
  return (
    <Example title="SwipeRow" column>
      <Typo testID="swipes" size="xs">
        {log.join(", ")}
      </Typo>
      {ROOMS.map((room) => (
        <SwipeRow
          key={room}
          label={room}
          left={[
            { id: "pin", label: "고정", icon: Pin, color: "lineGray3", onPress: addToLog(`고정 ${room}`) },
          ]}
          right={[
            {
              id: "mute",
              label: "알림",
              icon: BellOff,
              color: "lineGray2",
              onPress: addToLog(`알림 ${room}`),
            },
            {
              id: "delete",
              label: "삭제",
              icon: Trash2,
              color: "brandStroke",
              onPress: addToLog(`삭제 ${room}`),
            },
          ]}
          onPress={addToLog(`열기 ${room}`)}
        >
          <Typo p={16}>{room}</Typo>
        </SwipeRow>
      ))}
    </Example>
  );
}

export default function ListsSection() {
  return (
    <>
      <OrderExample />
      <LeaveExample />
      <SwipeExample />
    </>
  );
}
