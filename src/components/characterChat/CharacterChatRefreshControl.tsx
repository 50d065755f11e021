/*
 * Draws the pull indicator for the room, handing offset and height straight through and choosing
 * only the colour. That is the main colour of the current chat model's style, or the theme's
 * lineGray3 while no style is found for the model.
 */
import type { SharedValue } from "react-native-reanimated";
import { PullIndicator } from "@/components/common/chatList/PullIndicator";
import { useColors } from "@/components/common/design/hooks/useColors";
import { useCharacterChatLogic } from "@/features/characterChat/contexts/CharacterChatLogicContext";
import { ModelServiceType } from "@/features/chat/enums";
import { useGetChatModelStyle } from "@/features/chat/models/useGetChatModelStyle";

type Props = { offset: SharedValue<number>; height: number };

/** The ring that fills while the room's list is pulled up, in the chat mode's colour. */
export function CharacterChatRefreshControl(props: Props) {
  const { colors } = useColors();
  const { chatModelId } = useCharacterChatLogic();
  const style = useGetChatModelStyle({ chatModelId, serviceType: ModelServiceType.CHARACTER });
  return <PullIndicator {...props} color={style?.styleProperties.mainColor ?? colors.lineGray3} />;
}
