/*
 * Starts the app, then loads one more module in development.
 */
import './app/start';

if (__DEV__) require('./standin/host/standAlone');
