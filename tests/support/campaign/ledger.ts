import { expect } from 'vitest';

/** Path of a single value in the result of `shown` and `held`, such as "keys.KeyA.actions.0". */
type Place = string;

/**
 * Path of a value that an operation sets, even if the page showed the same value before; "" stands for all values. With
 * `restored`, the device has to return to its factory value.
 */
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

const isWithin = (place: Place, within: Place) =>
  !within || place === within || place.startsWith(`${within}.`);

interface Wish {
  place: Place;
  value: unknown;
  /** Onboard layer of the value; undefined if all layers share it. */
  layer: unknown;
}

/** Remembers the values that the user chose last: those that the page showed right after each operation. */
export class Ledger {
  readonly #wishes = new Map<string, Wish>();

  readonly #factory: ReadonlyMap<Place, unknown>;

  /**
   * `held` is a device's state with factory settings. `perLayer` lists places that each onboard layer has separately.
   */
  constructor(
    held?: unknown,
    private readonly perLayer: readonly Place[] = [],
  ) {
    this.#factory = new Map(placesIn(held));
  }

  /**
   * Notes the values that an operation changed, and those in `about` even if unchanged. `isBinding` is false if the
   * page would have blocked the operation: then its result is unknown, and the places are forgotten.
   */
  note(before: unknown, after: unknown, about: readonly Asked[], isBinding = true): void {
    const [old, now] = [new Map(placesIn(before)), new Map(placesIn(after))];
    const restored = about.flatMap((one) => (typeof one === 'object' ? one.restored : []));
    for (const [place, value] of this.#factory) {
      if (restored.some((one) => isWithin(place, one))) now.set(place, value);
    }
    const layer = now.get('profile');
    // After a layer change, note only the new layer's number: the page still shows the old layer's keys.
    const hasMoved = old.get('profile') !== layer;
    const named = about.map((one) => (typeof one === 'string' ? one : one.restored));
    if (!hasMoved) this.#dropUnseen(now, named);
    for (const place of new Set([...old.keys(), ...now.keys()])) {
      if (hasMoved && place !== 'profile') continue;
      const isAsked = old.get(place) !== now.get(place) || named.some((one) => isWithin(place, one));
      const key = this.#keyOf(place, layer);
      // Forget the place on all layers: during a layer change, either layer may have got the value.
      if (isAsked && !isBinding) this.forget(place);
      else if (!now.has(place)) this.#wishes.delete(key);
      else if (isAsked)
        this.#wishes.set(key, { place, value: now.get(place), layer: this.#layerOf(place, layer) });
    }
    this.#partPairs();
  }

  /**
   * Drops earlier wishes for the operation's keys or tables if the page shows other values now. `note` doesn't notice
   * these changes if the page hadn't read the earlier values.
   */
  #dropUnseen(now: ReadonlyMap<Place, unknown>, named: readonly Place[]): void {
    const things = named.map((place) => place.split('.', 2).join('.'));
    for (const [key, { place, value }] of this.#wishes) {
      const isOnShow = key === this.#keyOf(place, now.get('profile'));
      if (isOnShow && value !== now.get(place) && things.some((thing) => isWithin(place, thing))) {
        this.#wishes.delete(key);
      }
    }
  }

  /** Forgets a key whose partner has got another binding: this ended the pair, even if the page doesn't show it yet. */
  #partPairs(): void {
    for (const { place, value, layer } of [...this.#wishes.values()]) {
      const [, key, part] = place.split('.');
      const other =
        part === 'partner' && value ? this.#wishes.get(`${layer}/keys.${value}.partner`) : undefined;
      if (other && other.value !== key) this.forget(`keys.${key}`);
    }
  }

  /** Forgets what the user chose for a place on any layer, or everything. */
  forget(within: Place = ''): void {
    for (const [key, { place }] of this.#wishes) if (isWithin(place, within)) this.#wishes.delete(key);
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
    return this.perLayer.some((one) => isWithin(place, one)) ? layer : undefined;
  }

  #keyOf(place: Place, layer: unknown): string {
    return `${this.#layerOf(place, layer)}/${place}`;
  }
}
