/** Where a row of tabs begins, and whether more of it lies behind its right edge, so that the user sees that it moves. */
interface Start {
  /** Room before the first tab, in pixels. */
  offset: number;
  hasMore: boolean;
}

/** Moves the row so far that the tab at its right edge is cut in its middle. */
export function startOfTabs(widths: readonly number[], room: number): Start {
  let left = room;
  for (const [index, width] of widths.entries()) {
    const before = widths[index - 1] ?? 0;
    if (index === widths.length - 1) {
      return left <= width / 2 ? { offset: left + before / 2, hasMore: true } : { offset: 0, hasMore: false };
    }
    if (left > width) left -= width;
    else if (left > width / 2) return { offset: left - width / 2, hasMore: true };
    else if (index === 1) return { offset: 0, hasMore: true };
    else if (index > 1) return { offset: left + before / 2, hasMore: true };
  }
  return { offset: 0, hasMore: false };
}
