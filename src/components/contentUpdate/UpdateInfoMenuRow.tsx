import Layers from "lucide-react-native/icons/layers";
import { ChatRoomSettingItemMenu } from "@/components/chat/ChatRoomSettingRows";

type Props = { version: number; hasUpdate: boolean; onPress: () => void };

/** A work's version, and whether a newer one waits. */
export const UpdateInfoMenuRow = ({ version, hasUpdate, onPress }: Props) => (
  <ChatRoomSettingItemMenu title={`V${version}`} Icon={Layers} hasNew={hasUpdate} onPress={onPress} />
);
