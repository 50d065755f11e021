import { chatModelChoice } from "@/features/chat/models/chatModelChoice";
import type { SocketAck } from "@/features/chat/records";

/** The choice's own failure has been told already. */
const NOT_SENT: SocketAck = { result: "fail", error: { statusCode: 409, message: "" } };

type Options = {
  roomId: string;
  /** The most that an answer may cost, as it stands in the room. */
  shownPrice: number;
  request: (event: string, payload: object) => Promise<SocketAck>;
};

/** Answers are written, and paid, by the mode that the reader chose last, at the price that stood there. */
export const sendAsChosen =
  ({ roomId, shownPrice, request }: Options) =>
  async (event: string, payload: object): Promise<SocketAck> =>
    (await chatModelChoice.whenSaved(roomId))
      ? request(event, { ...payload, shownPrice: String(shownPrice) })
      : NOT_SENT;
