import { isByte } from '#base/checks';
import { isRecord } from '#base/unknownData';
import { isMagnetismOption } from '#keys/keyChecks';
import { type KeyConfig, type KeyIdentity, noAction, samePhysicalKey } from '#keys/keyConfigs';
import type { MagnetismMode } from '#keys/magnetism';
import { decodeBuffer } from '../jsonPayload';
import { newSharedConfig, type SharedConfig } from '../sharedConfig';
import { readKeyConfig, readKeyIdentity } from './keyConfig';
import { type Fields, finite, idText, type Reader, readable, text } from './values';

/** Maximum number of keys in a list: twice the slots of any device. */
const MAX_KEYS = 256;
const SUB_LAYERS = 4;

const measures = [
  'travel',
  'liftTravel',
  'deadZoneTravel',
  'topDeadZoneTravel',
  'dynamicTravel',
  'firePressTravel',
  'fireLiftTravel',
  'mt_time',
] as const;

/** Accepts all finite travels and times: their limits depend on the keyboard that the configuration is applied to. */
function readMode(fields: Fields): MagnetismMode | undefined {
  const { option, fire, triggerModes } = fields;
  const key = readKeyIdentity(fields.original, fields.index);
  if (!key || !isMagnetismOption(option)) return undefined;
  const partner = readKeyIdentity(fields.bindKeyOriginal, fields.bindKeyIndex);
  const mode: MagnetismMode = {
    ...key,
    mode: 'normal',
    option,
    fire: fire === true,
    轴体: text(fields.轴体),
    bindKeyOriginal: partner?.original,
    bindKeyIndex: partner?.index,
  };
  for (const name of measures) mode[name] = finite(fields[name]);
  if (Array.isArray(triggerModes)) {
    mode.triggerModes = triggerModes.slice(0, SUB_LAYERS).map((stages) => (isByte(stages) ? stages : 0));
  }
  return mode;
}

/** Reads a list with one element per key. If a key has several elements, the last one counts, as on the device. */
function perKey<T extends KeyIdentity>(list: unknown, read: Reader<T>): T[] | undefined {
  if (!Array.isArray(list)) return undefined;
  const elements = readable(list.slice(0, MAX_KEYS), read);
  // If no element can be read, this is another kind of list, not an empty layer.
  if (elements?.length === 0 && list.length > 0) return undefined;
  return elements?.filter((one, _, all) => all.findLast((other) => samePhysicalKey(other, one)) === one);
}

/** If a key's action is unknown, disables the key: without an entry, it would get its own action on the sub-layer. */
function readSubLayerKey(fields: Fields): KeyConfig | undefined {
  const key = readKeyIdentity(fields.original, fields.index);
  return readKeyConfig(fields) ?? (key && noAction(key));
}

function readAuthor({ id, name }: Fields): SharedConfig['user'] {
  return typeof id === 'number' ? { id, name: text(name) ?? '' } : undefined;
}

const readModel = ({ company, id, displayName, name }: Fields): SharedConfig['deviceType'] => ({
  company: text(company),
  id: finite(id),
  displayName: text(displayName),
  name: text(name),
});

/** Reads a key configuration without its invalid fields and elements. Returns undefined if it isn't a configuration. */
export function readConfig(payload: Uint8Array): SharedConfig | undefined {
  const fields = decodeBuffer(payload);
  if (!isRecord(fields)) return undefined;
  const { configValuesForAllSonProfiles: lists, deviceType, user } = fields;
  const subLayers = Array.isArray(lists) ? lists.slice(0, SUB_LAYERS) : undefined;
  // If both lists are missing, this is another kind of work, such as a macro. Applying it would reset the whole layer.
  const value = perKey(fields.value, readKeyConfig) ?? perKey(subLayers?.[0], readKeyConfig);
  if (!value) return undefined;
  return newSharedConfig({
    localId: idText(fields.localId),
    name: text(fields.name) ?? '',
    reportRate: finite(fields.reportRate),
    value,
    configValuesForAllSonProfiles: subLayers?.map((list) => perKey(list, readSubLayerKey) ?? []),
    magnetismModes: perKey(fields.magnetismModes, readMode),
    deviceType: isRecord(deviceType) ? readModel(deviceType) : undefined,
    fn: fields.fn === true,
    isShared: fields.isShared === true,
    user: isRecord(user) ? readAuthor(user) : undefined,
  });
}
