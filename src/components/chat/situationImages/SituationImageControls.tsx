/*
 * Draws the row of buttons for an answer's pictures: the gallery on the left, the other actions on
 * the right. The state and the handlers come from `actions`, and nothing is kept here. The variant
 * decides which buttons appear on the right and in what order, while the state of the current
 * picture can still take some of them away.
 */
import Download from "lucide-react-native/icons/download";
import Images from "lucide-react-native/icons/images";
import RefreshCw from "lucide-react-native/icons/refresh-cw";
import Trash2 from "lucide-react-native/icons/trash-2";
import type { ReactNode } from "react";
import { View } from "react-native";
import { Pressable } from "@/components/common/design/Pressable";
import { HStack } from "@/components/common/design/stacks/HStack";
import type { ColorToken } from "@/components/common/design/tokens/colors";
import { ThemedIcon } from "@/components/common/icons/ThemedIcon";
import type { SituationImageActions } from "./useSituationImageActions";
import { LOOKS, type SituationImageVariant } from "./variants";

type Props = { actions: SituationImageActions; variant: SituationImageVariant; mayRegenerate: boolean };

const MOST_PICTURES = 5;
/** As far as the neighbour allows. */
const HIT_AREA = { top: 12, bottom: 12, left: 5, right: 5 };

type ControlProps = { label: string; color: ColorToken; onPress: () => void; children: ReactNode };

const Control = ({ label, color, onPress, children }: ControlProps) => (
  <Pressable role="button" accessibilityLabel={label} onPress={onPress} hitSlop={HIT_AREA}>
    <ThemedIcon color={color} width={20}>
      {children}
    </ThemedIcon>
  </Pressable>
);

/** What can be done with an answer's pictures. */
export function SituationImageControls({ actions, variant, mayRegenerate }: Props) {
  const { currentImage, successImages } = actions;
  const hasFailed = currentImage?.status === "failed";
  // The gallery needs something else to offer. A failed picture is not among the successes, so one
  // success is enough; a finished one is itself among them, so it takes two.
  const canChoose = successImages.length >= (hasFailed ? 1 : 2);
  // Only completed pictures count towards the limit: with four the button is shown, with five it
  // is gone.
  const canRegenerate = successImages.length < MOST_PICTURES && mayRegenerate;
  const { controls, row, isOverPicture } = LOOKS[variant];
  // White suits controls that lie on a picture. A failure leaves no picture beneath them, so the
  // grey is used there too.
  const color = isOverPicture && !hasFailed ? "whiteAllMode" : "lineGray1";

  // Looked up by the names in `controls`. An entry that is false renders nothing, and each element
  // has a key because the lookup yields an array.
  const drawings = {
    regenerate: canRegenerate && (
      <Control key="regenerate" color={color} label="이미지 다시 생성" onPress={actions.handleRegenerate}>
        <RefreshCw />
      </Control>
    ),
    delete: (
      <Control key="delete" color={color} label="이미지 삭제" onPress={actions.handleDelete}>
        <Trash2 />
      </Control>
    ),
    download: !hasFailed && (
      <Control key="download" color={color} label="이미지 저장" onPress={actions.handleDownload}>
        <Download />
      </Control>
    ),
  };

  // The empty View takes the gallery button's place, so `space-between` still pushes the other
  // buttons to the right.
  return (
    <HStack justifyContent="space-between" alignItems="center" style={row}>
      {canChoose ? (
        <Control label="이미지 모아 보기" color={color} onPress={actions.handleOpenLibrary}>
          <Images />
        </Control>
      ) : (
        <View />
      )}
      <HStack alignItems="center" gap={10}>
        {controls.map((name) => drawings[name])}
      </HStack>
    </HStack>
  );
}
