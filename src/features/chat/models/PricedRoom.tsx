import type { ReactNode } from "react";
import { SteadyPriceContext } from "@/components/common/hooks/SteadyPriceContext";
import { useIsSteady } from "@/components/common/hooks/useIsSteady";
import type { AnswerPrice } from "@/lib/answerPrice";

type Props = { price: AnswerPrice; children: ReactNode };

/** Around all that asks for answers: what an answer costs belongs to the meaning of each button. */
export const PricedRoom = ({ price: { usual, most }, children }: Props) => (
  <SteadyPriceContext value={useIsSteady(`${usual} ${most}`)}>{children}</SteadyPriceContext>
);
