import { useState } from "react";
import { type CardOrder, CardStage } from "./CardStage";
import type { CardPicture } from "./records";

export function useCardPicture(): CardPicture {
  const [order, setOrder] = useState<CardOrder>();
  return {
    stage: order && (
      <CardStage
        {...order}
        onEnd={(picture) => {
          setOrder(undefined);
          order.onEnd(picture);
        }}
      />
    ),
    take: (card) => new Promise((onEnd) => setOrder({ card, onEnd })),
  };
}
