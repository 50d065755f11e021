/**
 * Builds a Lottie animation as a plain object that lasts 60 frames at 30 a second, so two seconds.
 * Both layers share one centre and one way of growing: the disc starts at frame 0 and settles at
 * 24, the star starts at 8 and settles at 32. The star's layer comes first because Lottie paints
 * earlier layers on top.
 */
const SIZE = 100;

const still = <Value>(k: Value) => ({ a: 0, k });
/**
 * Channels run from 0 to 1, so 1, 0.267, 0.196 is #FF4432.
 */
const paint = (r: number, g: number, b: number) => ({
  ty: "fl",
  c: still([r, g, b, 1]),
  o: still(100),
  r: 1,
});
const place = {
  ty: "tr",
  p: still([0, 0]),
  a: still([0, 0]),
  s: still([100, 100]),
  r: still(0),
  o: still(100),
};

/** Grows from nothing, a little too far, and settles. */
const pop = (from: number) => ({
  a: 1,
  k: [
    { t: from, s: [0, 0, 100], i: { x: [0.2], y: [1] }, o: { x: [0.4], y: [0] } },
    { t: from + 14, s: [116, 116, 100], i: { x: [0.5], y: [1] }, o: { x: [0.5], y: [0] } },
    { t: from + 24, s: [100, 100, 100] },
  ],
});

const layer = (ind: number, from: number, shape: object, fill: object) => ({
  ty: 4,
  ind,
  ip: 0,
  op: 60,
  st: 0,
  ks: { o: still(100), r: still(0), p: still([62, 38, 0]), a: still([0, 0, 0]), s: pop(from) },
  shapes: [{ ty: "gr", it: [shape, fill, place] }],
});

const STAR = {
  ty: "sr",
  sy: 1,
  d: 1,
  pt: still(5),
  p: still([0, 0]),
  r: still(0),
  ir: still(8),
  is: still(20),
  or: still(17),
  os: still(20),
};

/** A star on a red ground, for stories that everybody talks about, as an animation. */
export const drawBadge = () => ({
  v: "5.7.0",
  fr: 30,
  ip: 0,
  op: 60,
  w: SIZE,
  h: SIZE,
  assets: [],
  layers: [
    layer(1, 8, STAR, paint(1, 1, 1)),
    layer(2, 0, { ty: "el", d: 1, p: still([0, 0]), s: still([56, 56]) }, paint(1, 0.267, 0.196)),
  ],
});
