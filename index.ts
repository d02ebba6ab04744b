import { registerApp } from './app/core/shell/register';

registerApp();
