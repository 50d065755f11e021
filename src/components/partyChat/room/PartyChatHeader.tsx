/*
 * Fits the shared chat header to a party's room, with the menu button as its only child.
 */
import { ChatHeaderView, ChatMenuButton } from "@/components/chat/ChatHeaderView";

type Props = { title: string; onPressBack: () => void; onPressMenu: () => void };

export const PartyChatHeader = ({ title, onPressBack, onPressMenu }: Props) => (
  <ChatHeaderView title={title} onPressBack={onPressBack}>
    <ChatMenuButton onPress={onPressMenu} />
  </ChatHeaderView>
);
