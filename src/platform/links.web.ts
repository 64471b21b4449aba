/** The path and query of the page's address, as a link of the public site; the bare address is none. */
export async function startLink(site: string): Promise<string | null> {
  const { pathname, search } = window.location;
  const path = pathname.replace(/^\/(index\.html)?/, '');
  return path || search ? `${site}${path}${search}` : null;
}

/** In a browser a new link loads a new page, so there is nothing to listen to. */
export const onLink = (_open: (link: string) => void) => ({ remove() {} });
