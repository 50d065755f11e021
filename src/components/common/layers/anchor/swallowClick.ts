/** A phone takes the touch from the child by itself once a gesture has begun. */
export function swallowClick() {}
