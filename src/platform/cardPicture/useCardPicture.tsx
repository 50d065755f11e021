import { useState } from "react";
import { type CardOrder, CardStage } from "./CardStage";
import { fetchPictures } from "./fetchPictures";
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
    async take(card) {
      const { items, forget } = await fetchPictures(card.items);
      const picture = await new Promise<string | undefined>((onEnd) =>
        setOrder({ card: { ...card, items }, onEnd }),
      );
      forget();
      return picture;
    },
  };
}
