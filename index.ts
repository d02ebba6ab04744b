import { registerApp } from './app/shell/register';

registerApp();
