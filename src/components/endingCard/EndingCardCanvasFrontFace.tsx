import { type Ref, useImperativeHandle, useRef } from "react";
import { View } from "react-native";
import { useCardPicture } from "@/platform/cardPicture/useCardPicture";
import type { CardFace } from "./CardFace";
import { EndingCardFrontFace } from "./EndingCardFrontFace";
import { getCardPicture, STAT_FONT_SIZE } from "./getCardPicture";
import { RankAcquisitionLabel } from "./RankAcquisitionLabel";

export type EndingCardHandle = {
  /** The front as a PNG in Base64; nothing while it isn't there. */
  captureAsImage: () => Promise<string | undefined>;
};

type Props = CardFace & { height: number; canvasRef?: Ref<EndingCardHandle> };

/** The front of the card that turns: it can become a picture. */
export function EndingCardCanvasFrontFace({ canvasRef, ...face }: Props) {
  const statWidths = useRef<number[]>([]);
  const { stage, take } = useCardPicture();
  useImperativeHandle(canvasRef, () => ({
    captureAsImage: () =>
      take(getCardPicture({ ...face, statWidths: statWidths.current })).catch(() => undefined),
  }));
  return (
    <View>
      {stage}
      <EndingCardFrontFace
        {...face}
        statSize={STAT_FONT_SIZE}
        onStatWidth={(index, width) => {
          statWidths.current[index] = width;
        }}
      />
      <RankAcquisitionLabel rank={face.rank?.value} />
    </View>
  );
}
