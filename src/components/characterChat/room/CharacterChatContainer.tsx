/*
 * Arranges header, list and input in a layout that follows the keyboard, and adds a panel of
 * suggestions below the input. The panel and the layer that closes it both depend on hasPanel, so
 * they appear and go together.
 */
import type { ReactNode } from "react";
import { Pressable, View } from "react-native";
import { CharacterChatSuggestion } from "@/components/characterChat/suggestions/CharacterChatSuggestion";
import { getInertProps } from "@/components/common/layers/LayerContext";
import { KeyboardScreenLayout } from "@/components/common/layouts/KeyboardScreenLayout";
import { layout } from "@/components/common/layouts/layout";
import { useKeyboardStore } from "@/components/common/layouts/useKeyboardStore";
import {
  useCharacterChatLogicAction,
  useCharacterChatSuggestion,
} from "@/features/characterChat/contexts/CharacterChatLogicContext";

const MOST_PANEL_HEIGHT = 320;

type Props = { header: ReactNode; list: ReactNode; input: ReactNode };

/** The room's layout. What the reader may say next stands under the input, where the keyboard would be. */
export function CharacterChatContainer({ header, list, input }: Props) {
  const { suggestion, isSuggestionLoading } = useCharacterChatSuggestion();
  const { removeSuggestion } = useCharacterChatLogicAction();
  // Selects the one flag, so other changes in the keyboard store do not draw the room again.
  const isKeyboardOpen = useKeyboardStore(({ keyboardVisible }) => keyboardVisible);
  // Loading is enough to open the panel, which then gets a null suggestion until there is one.
  // Opening the keyboard only hides the panel: the suggestion is not removed here, so the panel
  // can return when the keyboard closes.
  const hasPanel = (isSuggestionLoading || suggestion !== null) && !isKeyboardOpen;
  // While the panel is open the list is inert and an unseen button covers it, so a press on the
  // list calls removeSuggestion and does not reach a message. The header and the input lie outside
  // that layer.
  return (
    <KeyboardScreenLayout
      stickyBottomBgColor="background"
      StickyBottomComponent={
        <>
          {input}
          {hasPanel && (
            <CharacterChatSuggestion
              suggestion={suggestion}
              isLoading={isSuggestionLoading}
              defaultHeight={MOST_PANEL_HEIGHT}
            />
          )}
        </>
      }
    >
      {header}
      <View style={layout.flex}>
        <View {...getInertProps(hasPanel)} style={layout.flex}>
          {list}
        </View>
        {hasPanel && (
          <Pressable
            aria-label="추천 답변 닫기"
            role="button"
            onPress={removeSuggestion}
            style={layout.absoluteFill}
          />
        )}
      </View>
    </KeyboardScreenLayout>
  );
}
