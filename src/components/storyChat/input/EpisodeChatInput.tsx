import { Button } from "@/components/common/design/Button";
import { Input } from "@/components/common/design/Input";
import {
  useEpisodeChatAction,
  useEpisodeChatActionState,
} from "@/features/storyChat/contexts/EpisodeChatActionContext";
import { useEpisodeChatSocketState } from "@/features/storyChat/contexts/EpisodeChatSocketContext";

type Props = { isShortcutPanelVisible: boolean; onPressTriggerShortcut: () => void };

/** Where the reader writes the next message. */
export function EpisodeChatInput(_props: Props) {
  const { input } = useEpisodeChatActionState();
  const { inputRef, setInput, onPressSend } = useEpisodeChatAction();
  const { streamingStatus } = useEpisodeChatSocketState();
  const isGenerating = streamingStatus === "loading" || streamingStatus === "streaming";
  return (
    <Input
      ref={inputRef}
      multiline
      borderRadius={20}
      clearable={false}
      focusShadow={false}
      placeholder="메시지 보내기"
      value={input}
      onChangeText={setInput}
      rightElement={
        <Button label={isGenerating ? "중단" : "보내기"} size="small" onPress={() => onPressSend()} />
      }
    />
  );
}
