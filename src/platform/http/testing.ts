export { sendHttpRequest } from './index';
