import type { Area } from "../../core/Area";
import { HttpError, notFound } from "../../core/HttpError";
import type { Account } from "../accounts/accounts";
import { createPainter } from "./createPainter";
import { drawSituation } from "./drawSituation";

type Address = { chatId: string; messageId: string };

/** The pictures drawn for single answers. */
export const situationImageRoutes: Area = ({ world, pictures, services: { gen } }) => {
  pictures.add("situations", drawSituation);
  const paint = createPainter(world);

  const findAnswer = (user: Account, { chatId, messageId }: Address) => {
    const room = world.chats.find(user.id, chatId);
    const message = room?.messages.find(({ _id, role }) => _id === messageId && role === "assistant");
    if (!room || !message) throw notFound("message");
    return { room, message };
  };

  gen.post("/situation-images/generate", ({ user, body }) => {
    const { room, message } = findAnswer(user, body);
    if (room.story.isAdult) throw new HttpError(403, "이미지를 만들 수 없는 작품이에요");
    return { requestId: paint(room, message).requestId };
  });

  gen.get("/situation-images/status", ({ user, query }) => {
    const { message } = findAnswer(user, query);
    const image = message.situationImages.find(({ requestId }) => requestId === query.requestId);
    if (!image) throw notFound("image");
    return { status: image.status };
  });

  gen.post("/situation-images/delete", ({ user, body }) => {
    const { message } = findAnswer(user, body);
    const index = message.situationImages.findIndex(({ imageId }) => imageId && imageId === body.imageId);
    if (index < 0) throw notFound("image");
    message.situationImages.splice(index, 1);
  });
};
