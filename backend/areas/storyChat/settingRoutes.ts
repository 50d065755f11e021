import type { Area } from "../../core/Area";
import { drawModel } from "./drawModel";
import { readMaxOutput } from "./readMaxOutput";
import { readUserNote } from "./readUserNote";

export const chatSettingRoutes: Area = ({ world: { chatSettings }, pictures, services: { gen } }) => {
  pictures.add("models", drawModel);
  for (const name of ["default-chat-setting", "global-chat-setting"] as const) {
    gen.get(`/v3/chats/${name}`, ({ user }) => chatSettings.read(user.id, name));
    gen.post(`/v3/chats/${name}`, ({ user, body }) => {
      const { userNote, maxOutputSettings, ...change } = body;
      chatSettings.save(user.id, name, {
        ...change,
        ...(userNote && { userNote: readUserNote(userNote) }),
        ...(maxOutputSettings && { maxOutputSettings: readMaxOutput(maxOutputSettings) }),
      });
    });
  }
};
