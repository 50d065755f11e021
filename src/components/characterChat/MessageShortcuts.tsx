/*
 * Lays out the shortcut buttons of an answer: delete stands alone on one side, while edit and the
 * optional reroll and image buttons share the other. It keeps no state; flags and handlers come
 * from the caller.
 */
import Image from "lucide-react-native/icons/image";
import Pencil from "lucide-react-native/icons/pencil";
import RefreshCw from "lucide-react-native/icons/refresh-cw";
import Trash2 from "lucide-react-native/icons/trash-2";
import type { ReactNode } from "react";
import { HStack } from "@/components/common/design/stacks/HStack";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import { CircleButton } from "./CircleButton";

type Props = {
  showRegenerateButton: boolean;
  showSituationImageButton: boolean;
  /**
   * Dims the image button without removing it; `showSituationImageButton` decides whether it is
   * there at all.
   */
  situationImageButtonDisabled: boolean;
  onPressDelete: () => void;
  onPressEdit: () => void;
  onPressReroll: () => void;
  onPressSituationImage: () => void;
};

type ButtonProps = { label: string; isInactive?: boolean; onPress: () => void; children: ReactNode };

/**
 * `isInactive` changes nothing but the icon colour. It isn't passed on as `disabled`, so there is
 * no cover and presses still arrive; the caller has to ignore them.
 */
const Button = ({ label, isInactive = false, onPress, children }: ButtonProps) => (
  <CircleButton accessibilityLabel={label} size={28} bgColor="background" onPress={onPress}>
    <ThemedIcon color={isInactive ? "lineGray3" : "lineGray1"} width={14}>
      {children}
    </ThemedIcon>
  </CircleButton>
);

/** Actions of the newest answer. */
export const MessageShortcuts = ({
  showRegenerateButton,
  showSituationImageButton,
  situationImageButtonDisabled,
  onPressDelete,
  onPressEdit,
  onPressReroll,
  onPressSituationImage,
}: Props) => (
  <HStack justifyContent="space-between" gap={16}>
    <Button label="답변 삭제" onPress={onPressDelete}>
      <Trash2 />
    </Button>
    <HStack gap={8}>
      <Button label="답변 수정" onPress={onPressEdit}>
        <Pencil />
      </Button>
      {showRegenerateButton && (
        <Button label="다른 답변 받기" onPress={onPressReroll}>
          <RefreshCw />
        </Button>
      )}
      {showSituationImageButton && (
        <Button
          label="상황별 이미지 생성"
          isInactive={situationImageButtonDisabled}
          onPress={() => {
            // The button still receives presses when dimmed, so this check is what stops the
            // request.
            if (!situationImageButtonDisabled) onPressSituationImage();
          }}
        >
          <Image />
        </Button>
      )}
    </HStack>
  </HStack>
);
