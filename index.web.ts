// A development page plays its own host; a release page is embedded by whoever serves it.
if (__DEV__) require('./standin/host/page');
require('./app/start');
