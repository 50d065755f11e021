/** Phones move their focus themselves. */
export function useLayerFocus(_topId: number) {}
