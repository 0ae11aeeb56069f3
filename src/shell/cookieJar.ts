function pairOf(text: string): [name: string, value: string] {
  const [name = '', ...value] = text.split('=');
  return [name.trim(), value.join('=').trim()];
}

/** When a cookie with these attributes ends; NaN when it has no end. */
function endOf(attributes: string[]): number {
  const values = new Map(attributes.map(pairOf).map(([name, value]) => [name.toLowerCase(), value]));
  const maxAge = values.get('max-age');
  return maxAge ? Date.now() + Number(maxAge) * 1000 : Date.parse(values.get('expires') ?? '');
}

/** Where the next cookie begins in a joined line. Dates have a comma too, but no name and "=" after it. */
const nextCookie = /,\s*(?=[^\s;,=]+=)/;

/** The cookies of one service, in memory only. */
export class CookieJar {
  readonly #cookies = new Map<string, { value: string; end: number }>();

  /** Takes the "Set-Cookie" headers of a reply, which may come joined to one. */
  store(headers: string[]): void {
    for (const cookie of headers.flatMap((header) => header.split(nextCookie))) {
      const [pair = '', ...attributes] = cookie.split(';');
      const [name, value] = pairOf(pair);
      this.#cookies.set(name, { value, end: endOf(attributes) });
    }
  }

  /** The "Cookie" header. The jar wins by name: in the middle of a sign-in the stored session is still the old one. */
  header(stored: string): string {
    const merged = new Map(stored.split(';').map(pairOf));
    for (const [name, { value, end }] of this.#cookies) {
      if (end <= Date.now()) this.#cookies.delete(name);
      else merged.set(name, value);
    }
    merged.delete('');
    return [...merged].map((pair) => pair.join('=')).join('; ');
  }
}
