/*
 * Handles the game's socket events: joining or leaving a card's room, asking for the open turn,
 * and acting on a turn. Each event passes through answer, which finds the card for the socket's
 * user and sends the result back through the acknowledgement. The turn logic itself sits in one
 * turnActions object that all connections of the namespace share.
 */
import type { Namespace } from "socket.io";
import type { SocketAck } from "@/features/chat/records";
import type { World } from "../../world";
import { failure, success } from "../chats/requests";
import { createCards, type GameCard } from "./cards";
import { createTurnActions } from "./turns/createTurnActions";

type Request = {
  characterCardId?: string;
  interventionContent?: string;
  changeJudgeResultHistoryId?: string;
  turnId?: string;
};
type Acknowledge = (ack: SocketAck) => void;

/** Socket events of the game. */
export function connectGames(namespace: Namespace, world: World) {
  const turnActions = createTurnActions(namespace, world);
  // These actions need no room handling, so they are registered in one loop, with the key as the
  // event name.
  const actions: Record<string, (card: GameCard, request: Request) => SocketAck> = {
    watch: (card) => turnActions.play(card, { type: "watch" }),
    intervene: (card, { interventionContent }) =>
      turnActions.play(card, { type: "intervene", text: interventionContent }),
    changeJudgeResult: (card, { changeJudgeResultHistoryId }) =>
      turnActions.changeResult(card, changeJudgeResultHistoryId),
    respawn: (card, { turnId }) => turnActions.respawn(card, turnId),
    returnByDeath: (card, { turnId }) => turnActions.returnByDeath(card, turnId),
  };

  namespace.on("connection", (socket) => {
    const userId: string = socket.data.userId;
    // The card is looked up again on each event, so a card that is removed while the socket stays
    // connected gives a 404 from then on. Another player's card gives the same 404 as an unknown
    // id.
    const answer =
      (work: (card: GameCard, request: Request) => SocketAck | Promise<SocketAck>) =>
      async (request?: Request, acknowledge?: Acknowledge) => {
        const card = world.part(createCards).find(userId, String(request?.characterCardId));
        // The optional call skips its arguments too: without an acknowledgement callback, work
        // does not run at all.
        acknowledge?.(card ? await work(card, request ?? {}) : failure(404, "캐릭터를 찾을 수 없어요"));
      };

    socket.on(
      "enter",
      answer((card) => {
        socket.join(card._id);
        return success({
          isGameOver: card.death !== undefined,
          isPlaying: turnActions.isPlaying(card),
        });
      }),
    );
    socket.on(
      "leave",
      answer((card) => {
        socket.leave(card._id);
        return success();
      }),
    );
    socket.on(
      "turn",
      answer((card) => {
        // While a turn is playing, the reply is the same empty object as when no turn is open.
        const turn = turnActions.isPlaying(card)
          ? undefined
          : card.turns.find(({ status }) => status === "open");
        return success({ turn: turn ? { turnType: turn.type, turnId: turn._id } : {} });
      }),
    );
    for (const [name, act] of Object.entries(actions)) socket.on(name, answer(act));
  });
}
