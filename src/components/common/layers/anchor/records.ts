export type Point = { x: number; y: number };
export type Size = { width: number; height: number };
/** Where a panel may stand: the window down to the keyboard, which covers the rest. */
export type Room = Size & { covered: number };
export type Rect = Point & Size;
export type Insets = { top: number; right: number; bottom: number; left: number };
