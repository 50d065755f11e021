/*
 * Tests the image components, the ratio cache and the addresses of blurred copies through what
 * ends up in the DOM: heights, image sources and background colours. Loading is simulated: `show`
 * renders an image and returns helpers that fire its events and read its state. The cache is a
 * single shared instance, so it is cleared before each test to keep ratios from carrying over.
 */
import { fireEvent, render } from "@testing-library/react";
import { ThemeProvider } from "@/components/common/design/theme/ThemeProvider";
import { DEFAULT_CHARACTER_IMAGE_URL } from "@/services/links/images";
import { getBlurImageUrl } from "@/services/links/imageUrls";
import { CommonImage, type CommonImageProps } from "./CommonImage";
import { ExternalImageAspectRatioCache } from "./ExternalImageAspectRatioCache";
import { PortraitThumbnail } from "./PortraitThumbnail";

const cache = ExternalImageAspectRatioCache.getInstance();
beforeEach(() => cache.clear());

/**
 * `change` renders with the defaults and its own props only; those first given to `show` are not
 * kept.
 */
const show = (props: Partial<CommonImageProps>) => {
  const element = (more: Partial<CommonImageProps>) => (
    <CommonImage uri="a.png" width={300} noAnimation {...more} />
  );
  const { container, rerender } = render(element(props));
  // Looked up anew on each call, as a rerender may replace the element.
  const picture = () => container.querySelector("img") as HTMLImageElement;
  return {
    change: (more: Partial<CommonImageProps>) => rerender(element(more)),
    getHeight: () => getComputedStyle(container.firstElementChild as Element).height,
    // The fallback is an SVG.
    isWaiting: () => Boolean(picture().nextElementSibling) && !container.querySelector("svg"),
    isReplaced: () => container.querySelector("svg") !== null,
    // The natural size has to be in place before the event fires. The properties can't be
    // redefined, so a second `load` with another size on the same element would throw.
    load: (naturalWidth: number, naturalHeight: number) => {
      Object.defineProperties(picture(), {
        naturalWidth: { value: naturalWidth },
        naturalHeight: { value: naturalHeight },
      });
      fireEvent.load(picture());
    },
    fail: () => fireEvent.error(picture()),
  };
};

// At a width of 300, the height 168.8 fits a ratio of 16:9, as 300 × 9 / 16 = 168.75. Metadata of
// 2 × 1 gives 300 / 2 = 150, a metadata height of 0 falls back to the default, and a fixed ratio
// of 1 beats the metadata with 300.
test.each<[Partial<CommonImageProps>, string]>([
  [{}, "168.8px"],
  [{ height: 0 }, "0px"],
  [{ metadata: { width: 2, height: 1 } }, "150px"],
  [{ metadata: { width: 2, height: 0 } }, "168.8px"],
  [{ metadata: { width: 2, height: 1 }, useFixedAspectRatio: true, defaultAspectRatio: 1 }, "300px"],
])("before loading, an image with %j has the height %s", (props, height) => {
  expect(show(props).getHeight()).toBe(height);
});

test("an image gets its own height, and has it from the start next time", () => {
  const first = show({});
  expect(first.isWaiting()).toBe(true);
  first.load(1000, 1000);
  expect(first.getHeight()).toBe("300px");
  expect(first.isWaiting()).toBe(false);

  // This one has the same `uri` and never loads, so its height of 100 can come only from what the
  // first one left behind.
  const second = show({ width: 100 });
  expect(second.getHeight()).toBe("100px");
});

test("a recycled cell resets its aspect ratio", () => {
  const cell = show({});
  cell.load(1000, 1000);
  // The component stays and only its `uri` changes. If the ratio of 1 stayed too, the height would
  // be 300.
  cell.change({ uri: "b.png" });
  expect(cell.getHeight()).toBe("168.8px");
  expect(cell.isWaiting()).toBe(true);
  cell.fail();
  expect([cell.isWaiting(), cell.isReplaced()]).toEqual([false, true]);
});

test("the cache keeps 500 aspect ratios, drops the oldest and ignores empty images", () => {
  const size = { width: 200, height: 100 };
  for (let index = 0; index < 500; index++) cache.set(`${index}`, size, 100);
  // Reading must not make an entry younger: `0` still has to be the first to go below.
  cache.get("0");
  // `499` is already stored with the ratio 2, so the square is ignored and the height is 100 / 2 =
  // 50.
  expect(cache.set("499", { width: 1, height: 1 }, 100)).toEqual({ width: 100, height: 50 });
  // Were this stored, it would push out `0`, which the next line rules out.
  cache.set("flat", { width: 200, height: 0 }, 100);
  expect(cache.get("0")).toEqual({ aspectRatio: 2 });
  // One key more than the limit: `0` leaves, the size stays 500, and `0` gets the answer for
  // unknown keys.
  cache.set("500", size, 100);
  expect(cache.size).toBe(500);
  expect(cache.get("0")).toMatchObject({ height: 0 });
});

// Where two sources are expected, the first is the blurred copy. `profile` is no address on the
// app's host, so the default image takes its place.
test.each([
  [{ portraitImage: { w600: "portrait" }, profileImage: { w600: "profile" } }, ["portrait"]],
  [{ profileImage: { w600: "profile", gif: "moving" } }, [DEFAULT_CHARACTER_IMAGE_URL, "profile"]],
  [
    { profileImage: { w600: "profile", gif: "moving" }, useGif: true },
    [DEFAULT_CHARACTER_IMAGE_URL, "moving"],
  ],
  [{}, [DEFAULT_CHARACTER_IMAGE_URL]],
])("a thumbnail with %j shows %j", (props, expected) => {
  const { container } = render(<PortraitThumbnail {...props} width={96} height={144} />);
  expect([...container.querySelectorAll("img")].map((picture) => picture.getAttribute("src"))).toEqual(
    expected,
  );
});

test("only images of the app's own host have a blurred copy", () => {
  // The host is taken from the default image, so the test holds when that address changes.
  const { origin } = new URL(DEFAULT_CHARACTER_IMAGE_URL);
  // The query `?v=1` is dropped, and the path follows the image options.
  expect(getBlurImageUrl({ w200: `${origin}/cdn/a.webp?v=1` }, { width: 300 })).toBe(
    `${origin}/cdn-cgi/image/blur=40,quality=90,format=auto,width=300/cdn/a.webp`,
  );
  // A foreign host, an empty text and an unreadable address all lead to the default image, even
  // though `w600` would be on the right host.
  for (const w200 of ["https://elsewhere.example/a.webp", "", "no address"]) {
    expect(getBlurImageUrl({ w200, w600: `${origin}/cdn/b.webp` })).toBe(DEFAULT_CHARACTER_IMAGE_URL);
  }
});

test("placeholders use the theme's colours", () => {
  const { container } = render(
    <ThemeProvider mode="dark">
      <CommonImage uri="c.png" width={100} />
    </ThemeProvider>,
  );
  // Looks through all boxes, so the test doesn't depend on how deep the placeholder lies. The
  // expected colour is `#42413d`, the dark bone.
  const colours = [...container.querySelectorAll("div")].map((box) => getComputedStyle(box).backgroundColor);
  expect(colours).toContain("rgb(66, 65, 61)");
});
