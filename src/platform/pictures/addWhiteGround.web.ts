import type { ImageRef } from "expo-image-manipulator";

/** A JPEG knows no transparency: what is clear would turn black. */
export function addWhiteGround(picture: ImageRef) {
  const { canvas } = picture as ImageRef & { canvas?: HTMLCanvasElement };
  const context = canvas?.getContext("2d");
  if (!canvas || !context) return;
  context.globalCompositeOperation = "destination-over";
  context.fillStyle = "#FFFFFF";
  context.fillRect(0, 0, canvas.width, canvas.height);
}
