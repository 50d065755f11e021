import type { Area } from "../../core/Area";
import { HttpError } from "../../core/HttpError";

const refuse = (userMessage: string) => new HttpError(400, "The picture was refused", { userMessage });

export const uploadRoutes: Area = ({ world, pictures, services: { tavio } }) => {
  tavio.post("/common/image-upload", ({ body }) => {
    const { image, serviceType, skipModeration } = body;
    if (typeof image !== "string" || !image) throw refuse("이미지를 선택해 주세요");
    // Evidence in a report may show what it reports; nothing else goes unchecked.
    const isChecked = !(skipModeration === true && String(serviceType).endsWith("Report"));
    if (isChecked && world.operator.state.refusesPictures) throw refuse("등록할 수 없는 이미지예요");
    const url = world.uploads.add(Buffer.from(image, "base64"));
    if (!url) throw refuse("지원하지 않는 이미지 형식이에요");
    return { url };
  });

  pictures.add("uploads", world.uploads.find);
};
