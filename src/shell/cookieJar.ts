function pairOf(text: string): [name: string, value: string] {
  const [name = '', ...value] = text.split('=');
  return [name.trim(), value.join('=').trim()];
}

/** Returns when a cookie expires, in milliseconds since 1970; NaN if it has no expiry date. */
function endOf(attributes: string[]): number {
  const values = new Map(attributes.map(pairOf).map(([name, value]) => [name.toLowerCase(), value]));
  const maxAge = values.get('max-age');
  return maxAge ? Date.now() + Number(maxAge) * 1000 : Date.parse(values.get('expires') ?? '');
}

/** Separates the cookies in a joined header. Dates contain a comma too, but no name and "=" follow it. */
const nextCookie = /,\s*(?=[^\s;,=]+=)/;

/** The cookies of one service, in memory only. */
export class CookieJar {
  readonly #cookies = new Map<string, { value: string; end: number }>();

  /** Stores the cookies of a reply's "Set-Cookie" headers, which may be joined into one header. */
  store(headers: string[]): void {
    for (const cookie of headers.flatMap((header) => header.split(nextCookie))) {
      const [pair = '', ...attributes] = cookie.split(';');
      const [name, value] = pairOf(pair);
      this.#cookies.set(name, { value, end: endOf(attributes) });
    }
  }

  /** Returns the "Cookie" header. The jar's cookies override `stored`, which is outdated during a sign-in. */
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
