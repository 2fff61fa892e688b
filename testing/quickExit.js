/*
 * Jest gives a worker half a second to end, and Node can need longer to take a large heap apart. This skips that, and only
 * once nothing is left to wait for: a timer or connection that a test leaves behind is still reported.
 */
function end() {
  // Registered last, so that all others have cleaned up. To end by itself, Node would need several times as long.
  process.once('exit', () => process.kill(process.pid, 'SIGKILL'));
  process.exit();
}

if (process.send) process.once('beforeExit', end);
