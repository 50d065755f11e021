/** Native gestures cancel the child's touch. */
export function swallowClick() {}
