import { spawn } from 'node:child_process';

import { startServer } from './serve';

// Phones look for the demo server on port 8090 of the machine that serves their code.
async function dev() {
  const server = await startServer(8090);
  console.log(`Demo server: ${server.url}`);
  const expo = spawn('npx', ['expo', 'start', ...process.argv.slice(2)], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  expo.once('exit', (code) => process.exit(code ?? 0));
}

dev().catch((error: Error) => {
  console.error(error.message, 'Is port 8090 taken?');
  process.exit(1);
});
