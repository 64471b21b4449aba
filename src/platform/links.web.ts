/** The path and query of the page's address, as a link of the public site; the bare address is none. */
export async function startLink(site: string): Promise<string | null> {
  const { pathname, search } = window.location;
  const path = pathname.replace(/^\/(index\.html)?/, '');
  return path || search ? `${site}${path}${search}` : null;
}

/** Another link is another page. */
export const onLink = (_open: (link: string) => void) => ({ remove() {} });
