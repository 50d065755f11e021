/*
 * Makes test pictures inside the browser, uploads them through the crop dialog and reads pixels of
 * the result. One test sends a JPEG whose metadata asks for a rotation, the other a transparent
 * PNG. Both describe the shown picture in the same way, by its size, one pixel near the top and
 * one near the bottom.
 */
import type { Page } from "@playwright/test";
import { expect, test } from "./test";

const press = (page: Page, name: string) => page.getByRole("button", { name, exact: true }).click();

/** Three bands, red above green above blue, 200 by 300, as a camera stores them that was held upright. */
async function takePhoto(page: Page) {
  const stored = await page.evaluate(() => {
    const canvas = document.createElement("canvas");
    canvas.width = 300;
    canvas.height = 200;
    const context = canvas.getContext("2d");
    // Drawn lying on its side: the bands start at x 0, 100 and 200, and the clockwise turn puts
    // the left one, red, on top.
    for (const [index, color] of ["#f00", "#0f0", "#00f"].entries()) {
      if (!context) break;
      context.fillStyle = color;
      context.fillRect(index * 100, 0, 100, 200);
    }
    return canvas.toDataURL("image/jpeg", 1).replace(/^.*,/, "");
  });
  const jpeg = Buffer.from(stored, "base64");
  // The note "turn it clockwise", where cameras put it.
  const note = Buffer.from("ffe100224578696600004d4d002a00000008000101120003000000010006000000000000", "hex");
  // The note has to follow the two bytes that start a JPEG, ahead of the image data.
  return Buffer.concat([jpeg.subarray(0, 2), note, jpeg.subarray(2)]);
}

const describePicture = (page: Page) =>
  page.getByRole("img", { name: "올린 사진" }).evaluate(async (picture: HTMLImageElement) => {
    await picture.decode();
    const { naturalWidth: width, naturalHeight: height } = picture;
    const canvas = document.createElement("canvas");
    canvas.width = width;
    canvas.height = height;
    const context = canvas.getContext("2d");
    const copy = new Image();
    copy.crossOrigin = "anonymous";
    // The different query keeps a cached response without CORS headers from being reused; it would
    // make the canvas unreadable.
    copy.src = `${picture.src}?copy`;
    await copy.decode();
    context?.drawImage(copy, 0, 0);
    // Rounds each channel to 0 or 1, so that JPEG noise doesn't matter: 254, 2, 1 with alpha 255
    // becomes "1001", opaque red.
    const read = (y: number) =>
      [...(context?.getImageData(width / 2, y, 1, 1).data ?? [])]
        .map((part) => (part > 127 ? 1 : 0))
        .join("");
    return { width, height, top: read(3), bottom: read(height - 4) };
  });

test("the uploaded image is exactly the cropped region, also for rotated photos", async ({
  openSignedIn,
}) => {
  const page = await openSignedIn("/catalogue/popups");
  const photo = await takePhoto(page);
  // Listens before the press, as the event could otherwise pass unnoticed. Awaiting it here would
  // block the press.
  const chooser = page.waitForEvent("filechooser");
  await press(page, "사진 잘라 올리기");
  await (await chooser).setFiles({ name: "photo.jpg", mimeType: "image/jpeg", buffer: photo });

  const cropper = page.getByRole("dialog", { name: "표지로 쓸 부분을 골라주세요" });
  await cropper.getByLabel("확대").focus();
  await page.keyboard.press("End");
  const box = await cropper.getByLabel("자를 사진").boundingBox();
  if (!box) throw new Error("the photo is not shown");
  await page.mouse.move(box.x + box.width / 2, box.y + box.height / 2);
  await page.mouse.down();
  await page.mouse.move(box.x + box.width / 2, box.y + box.height / 2 + 400, { steps: 8 });
  await page.mouse.up();
  await cropper.getByRole("button", { name: "확인" }).click();
  await expect(cropper).toBeHidden();
  await expect(page.getByRole("img", { name: "올린 사진" })).toBeVisible();
  // A third of 200 by 300 is 67 by 100 after rounding, the size of the red band's share. Red at
  // both row 3 and row 96 shows that no green got in.
  expect(await describePicture(page)).toEqual({ width: 67, height: 100, top: "1001", bottom: "1001" });

  // Cancelled, the next one gives no address.
  await press(page, "올린 사진 다시 자르기");
  await cropper.getByRole("button", { name: "취소" }).click();
  await expect(page.getByRole("img", { name: "올린 사진" })).toBeHidden();
});

test("transparent pixels are white after the upload", async ({ openSignedIn }) => {
  const page = await openSignedIn("/catalogue/popups");
  // A canvas without any drawing is fully transparent, and PNG keeps that.
  const clear = await page.evaluate(() => {
    const canvas = document.createElement("canvas");
    return canvas.toDataURL("image/png").replace(/^.*,/, "");
  });
  const chooser = page.waitForEvent("filechooser");
  await press(page, "사진 잘라 올리기");
  const buffer = Buffer.from(clear, "base64");
  await (await chooser).setFiles({ name: "clear.png", mimeType: "image/png", buffer });
  await page.getByRole("dialog").getByRole("button", { name: "확인" }).click();
  await expect(page.getByRole("img", { name: "올린 사진" })).toBeVisible();
  // White and opaque gives "1111"; transparency flattened onto black would give "0001".
  expect(await describePicture(page)).toMatchObject({ top: "1111", bottom: "1111" });
});
