import { expect } from 'vitest';

/** A value of its own in what `shown` and `held` answer, such as "keys.KeyA.actions.0". */
type Place = string;

/** What an operation was about: the device has to get it even if the page showed it before. An empty place is all. */
export type Asked = Place | { restored: Place };

function* placesIn(value: unknown, place: Place = ''): Generator<[Place, unknown]> {
  if (typeof value !== 'object' || value === null || 'asymmetricMatch' in value) yield [place, value];
  else {
    if (Array.isArray(value)) yield [`${place}.length`, value.length];
    for (const [name, inner] of Object.entries(value)) {
      yield* placesIn(inner, place ? `${place}.${name}` : name);
    }
  }
}

const lies = (place: Place, within: Place) => !within || place === within || place.startsWith(`${within}.`);

interface Wish {
  place: Place;
  value: unknown;
  /** The onboard layer that it is about, where each has a value of its own. */
  layer: unknown;
}

/** What the user asked for last, by what the page showed right after each operation. */
export class Ledger {
  readonly #wishes = new Map<string, Wish>();

  readonly #factory: ReadonlyMap<Place, unknown>;

  /** From a device that is as good as new. `perLayer` are the places of which every onboard layer has its own. */
  constructor(
    held?: unknown,
    private readonly perLayer: readonly Place[] = [],
  ) {
    this.#factory = new Map(placesIn(held));
  }

  /**
   * Notes what an operation changed, and the places that it was about even if they had that value before. Of one that
   * the page wouldn't have let the user do, only that nobody knows what became of it.
   */
  note(before: unknown, after: unknown, about: readonly Asked[], isBinding = true): void {
    const [old, now] = [new Map(placesIn(before)), new Map(placesIn(after))];
    const restored = about.flatMap((one) => (typeof one === 'object' ? one.restored : []));
    for (const [place, value] of this.#factory) {
      if (restored.some((one) => lies(place, one))) now.set(place, value);
    }
    const layer = now.get('profile');
    // The page goes on showing the last layer's keys until it has those of the new one.
    const hasMoved = old.get('profile') !== layer;
    const named = about.map((one) => (typeof one === 'string' ? one : one.restored));
    if (!hasMoved) this.#dropUnseen(now, named);
    for (const place of new Set([...old.keys(), ...now.keys()])) {
      if (hasMoved && place !== 'profile') continue;
      const isAsked = old.get(place) !== now.get(place) || named.some((one) => lies(place, one));
      const key = this.#keyOf(place, layer);
      // Between two layers nobody knows which of them got it.
      if (isAsked && !isBinding) this.forget(place);
      else if (!now.has(place)) this.#wishes.delete(key);
      else if (isAsked)
        this.#wishes.set(key, { place, value: now.get(place), layer: this.#layerOf(place, layer) });
    }
    this.#partPairs();
  }

  /**
   * An operation takes the place of what was asked for its key or table before. Of that the page shows no change if it
   * hadn't read it.
   */
  #dropUnseen(now: ReadonlyMap<Place, unknown>, named: readonly Place[]): void {
    const things = named.map((place) => place.split('.', 2).join('.'));
    for (const [key, { place, value }] of this.#wishes) {
      const isOnShow = key === this.#keyOf(place, now.get('profile'));
      if (isOnShow && value !== now.get(place) && things.some((thing) => lies(place, thing))) {
        this.#wishes.delete(key);
      }
    }
  }

  /** A pair ends with what one of its keys gets later, even if the page hadn't read it and shows no change of the other. */
  #partPairs(): void {
    for (const { place, value, layer } of [...this.#wishes.values()]) {
      const [, key, part] = place.split('.');
      const other =
        part === 'partner' && value ? this.#wishes.get(`${layer}/keys.${value}.partner`) : undefined;
      if (other && other.value !== key) this.forget(`keys.${key}`);
    }
  }

  /** Forgets what is said about a place, or everything. */
  forget(within: Place = ''): void {
    for (const [key, { place }] of this.#wishes) if (lies(place, within)) this.#wishes.delete(key);
  }

  demand(held: unknown, story: string): void {
    const now = new Map(placesIn(held));
    const due = [...this.#wishes.values()].filter(
      ({ layer }) => layer === undefined || layer === now.get('profile'),
    );
    const asked = Object.fromEntries(due.map(({ place, value }) => [place, value]));
    const given = Object.fromEntries(due.map(({ place }) => [place, now.get(place)]));
    expect(given, `what was asked for, after ${story}`).toEqual(asked);
  }

  #layerOf(place: Place, layer: unknown): unknown {
    return this.perLayer.some((one) => lies(place, one)) ? layer : undefined;
  }

  #keyOf(place: Place, layer: unknown): string {
    return `${this.#layerOf(place, layer)}/${place}`;
  }
}
