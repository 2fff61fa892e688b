import { availableParallelism } from 'node:os';

/** How many cores a command may keep busy. */
export const cores = Number(process.env.WORKERS) || availableParallelism();
