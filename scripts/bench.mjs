// Prints the figures of all benchmarks, or of those whose file name contains an argument.
import { readdirSync } from 'node:fs';
import { installPackages, provideChromium, root } from './prepare.mjs';

// Has to run before the import of `tsx`, which is itself one of the installed packages.
installPackages();
process.env.CHROMIUM = provideChromium({ whole: true });
const { register } = await import('tsx/esm/api');
register();

const wanted = process.argv.slice(2);
for (const file of readdirSync(`${root}bench`).filter((name) => name.endsWith('.bench.ts'))) {
  if (wanted.length > 0 && !wanted.some((word) => file.includes(word))) continue;
  console.log(`\n${file.replace('.bench.ts', '')}`);
  // A failing benchmark is printed and turns the exit code to 1, but the remaining ones still run.
  try {
    const { measure } = await import(`../bench/${file}`);
    for (const [name, figure] of Object.entries(await measure()))
      console.log(`  ${name.padEnd(52)} ${figure}`);
  } catch (error) {
    console.error(error);
    process.exitCode = 1;
  }
}
// Ends the process even if a benchmark left a timer or server open, and keeps the exit code set
// above.
process.exit();
