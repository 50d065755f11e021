import { useEffect, useEffectEvent } from "react";
import { Typo } from "@/components/common/design/Typo";
import { View } from "@/components/common/design/View";
import { useUnconfirmedText } from "@/features/chatEngine/drafts/useUnconfirmedText";
import type { EngineMessage } from "@/features/chatEngine/records";
import { ChatBubbleView } from "./ChatBubbleView";

const READER = "user";
/** By then the list has taken in the new height. */
const SETTLE_MS = 250;
/** The notice of a cut line lies over the list's end. */
const NOTICE_HEIGHT = 30;

type Props = {
  draftKey: string;
  newestOwnMessage?: EngineMessage;
  /** Shows the list's newest end. */
  bring: () => void;
};

/** What the reader has sent into a line that doesn't answer: it stands here until it arrives or comes back. */
export function UnconfirmedMessage({ draftKey, newestOwnMessage, bring }: Props) {
  const text = useUnconfirmedText(draftKey, newestOwnMessage);
  const show = useEffectEvent(bring);
  useEffect(() => {
    if (!text) return;
    const timer = setTimeout(() => show(), SETTLE_MS);
    return () => clearTimeout(timer);
  }, [text]);
  if (!text) return null;
  return (
    <View ph={16} pt={12} pb={12 + NOTICE_HEIGHT} gap={4} style={{ opacity: 0.6 }} role="status">
      <ChatBubbleView role={READER}>
        <View pv={8}>
          <Typo size="sm" fontColor="white">
            {text}
          </Typo>
        </View>
      </ChatBubbleView>
      <View items="end">
        <Typo size="xs" fontColor="mutedForeground">
          보내는 중이에요
        </Typo>
      </View>
    </View>
  );
}
