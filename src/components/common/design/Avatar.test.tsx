/*
 * Checks what an avatar puts into the DOM: the fallback after a load error, the number of images
 * with `imageBlur`, and the computed size and corners of the frame.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { ENV } from "@/platform/env";
import { Avatar, type AvatarProps } from "./Avatar";

const uri = `${ENV.IMAGE_URL}/a.webp`;
const getPictures = () => [...document.querySelectorAll("img")].map(({ src }) => src);

test("shows the fallback after a failed load, until the source changes", () => {
  const { rerender } = render(<Avatar source={{ uri }} />);
  fireEvent.error(document.querySelector("img") as HTMLElement);
  expect(screen.getByLabelText("Avatar fallback")).toBeTruthy();
  // A different query makes a different uri, which is enough for a new try.
  rerender(<Avatar source={{ uri: `${uri}?2` }} />);
  expect(screen.queryByLabelText("Avatar fallback")).toBeNull();
  expect(getPictures()).toEqual([`${uri}?2`]);
});

// Two images are the blurred backdrop and the picture itself. The other rows each miss one
// condition for the backdrop: a fixed size, the rectangle shape, or a uri that has a blurred
// version.
test.each<[AvatarProps, number]>([
  [{ shape: "Rectangle", size: "md" }, 2],
  [{ shape: "Rectangle", size: "full" }, 1],
  [{ shape: "Square", size: "md" }, 1],
  [{ shape: "Rectangle", source: { uri: "https://example.com/a.webp" } }, 1],
])("%p with `imageBlur` renders %p images", (props, count) => {
  render(<Avatar source={{ uri }} imageBlur {...props} />);
  expect(getPictures()).toHaveLength(count);
});

// Without a source the fallback frame is measured. `full` sets an aspect ratio instead of a
// height, so its height is empty.
test.each<[AvatarProps, Partial<CSSStyleDeclaration>]>([
  [{ size: "lg" }, { width: "48px", height: "48px", borderTopLeftRadius: "24px" }],
  [
    { size: "md", shape: "Rectangle" },
    { width: "40px", height: "60px", borderTopLeftRadius: "6px" },
  ],
  [
    { size: "full", shape: "Square" },
    { width: "100%", height: "", borderTopLeftRadius: "12px" },
  ],
])("frame styles of %p", (props, expected) => {
  render(<Avatar {...props} />);
  expect(getComputedStyle(screen.getByLabelText("Avatar fallback"))).toMatchObject(expected);
});
