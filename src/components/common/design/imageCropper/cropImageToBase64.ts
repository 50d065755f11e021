import { editPicture } from "@/platform/pictures/editPicture";
import type { CropState } from "./CropState";
import { getCropRegion } from "./cropGeometry";

const LONGEST_SIDE = 2048;

type Options = CropState & { base64: string; imageNativeWidth: number; imageNativeHeight: number };

/** The part of the picture that lay in the crop window, as base64 text; "" when it can't be cut. */
export async function cropImageToBase64({ base64, ...crop }: Options): Promise<string> {
  try {
    const within = { width: LONGEST_SIDE, height: LONGEST_SIDE };
    const source = `data:image/jpeg;base64,${base64}`;
    return (await editPicture(source, { region: getCropRegion(crop), within })).data;
  } catch {
    return "";
  }
}
