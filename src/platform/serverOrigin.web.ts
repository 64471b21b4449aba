/** In a browser the server that gave the page also answers its requests. */
export function serverOrigin(): string {
  return typeof window === 'undefined' ? 'http://localhost:8090' : window.location.origin;
}
