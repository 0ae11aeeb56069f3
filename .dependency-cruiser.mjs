// The rooms of the house, from the ground up: a room imports only from rooms below it.
const rooms = [
  'keys',
  'i18n',
  'services',
  'devices',
  'protocol',
  'profiles',
  'store',
  'sync',
  'ui/artwork',
  'ui/kit',
  'ui/keyboard',
  'pages',
  'app',
];

/**
 * Each room except the last gets a rule against importing from any room later in the list, so the
 * order of the list decides what is allowed. For 'ui/kit' the target becomes
 * ^src/(ui/keyboard|pages|app)/, while nothing lies above 'app'.
 */
const upward = rooms.slice(0, -1).map((room, index) => ({
  name: `${room}-imports-only-from-below`,
  severity: 'error',
  from: { path: `^src/${room}/` },
  to: { path: `^src/(${rooms.slice(index + 1).join('|')})/` },
}));

/**
 * Because tsPreCompilationDeps keeps imports that vanish on compilation, the room rules also catch
 * an import of types alone. The rule no-circles is laxer: viaOnly applies to every step of a
 * circle, so a single type-only import in it is enough to allow it.
 */
export default {
  forbidden: [
    ...upward,
    {
      name: 'shell-shares-only-message-types',
      comment: 'The desktop process runs none of the page; it shares the messages between the two.',
      severity: 'error',
      from: { path: '^src/shell/' },
      to: { path: `^src/(${rooms.join('|')})/`, pathNot: '^src/services/platform/' },
    },
    {
      name: 'simulator-has-its-own-codecs',
      comment: 'With the codecs of the application an encoding error would cancel itself out.',
      severity: 'error',
      from: { path: '^simulator/' },
      to: { path: '^src/(protocol|store|sync|ui|pages|app)/' },
    },
    {
      name: 'no-circles',
      severity: 'error',
      from: {},
      to: { circular: true, viaOnly: { dependencyTypesNot: ['type-only'] } },
    },
    { name: 'resolvable', severity: 'error', from: {}, to: { couldNotResolve: true } },
  ],
  options: {
    doNotFollow: { path: 'node_modules' },
    tsPreCompilationDeps: true,
    tsConfig: { fileName: 'tsconfig.json' },
    parser: 'swc',
    enhancedResolveOptions: {
      extensions: ['.ts', '.tsx', '.js', '.json'],
      exportsFields: ['exports'],
      conditionNames: ['import', 'types', 'default'],
    },
  },
};
