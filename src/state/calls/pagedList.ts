/**
 * A list with its further page. What is added elsewhere meanwhile pushes entries that stand here onto that page, so they
 * come twice. The next page begins behind all that came, and not where the list ends.
 */
export function withPage<Entry extends { id?: unknown }>(held: readonly Entry[], page: readonly Entry[]): Entry[] {
  const known = new Set(held.map(({ id }) => id));
  return [...held, ...page.filter(({ id }) => id == null || !known.has(id))];
}

/** Tells the pages of a list that are still part of it from those that a newer first page has overtaken. */
export class PagedList {
  private edition = 0;

  /** No page that is on its way belongs to the list any more. */
  startOver(): void {
    this.edition += 1;
  }

  /** Resolves what `load` does, nothing when the list has started over meanwhile. */
  async page<Page>(isFirst: boolean, load: () => Promise<Page>): Promise<Page | undefined> {
    if (isFirst) this.startOver();
    const asked = this.edition;
    const page = await load();
    if (asked !== this.edition) return undefined;
    // A further page that was asked for meanwhile continues the list that this one replaces.
    if (isFirst) this.startOver();
    return page;
  }
}
