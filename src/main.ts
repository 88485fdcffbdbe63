import { init } from './shell/shell.ts';

addEventListener('load', init);
