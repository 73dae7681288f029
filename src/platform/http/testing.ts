export { sendHttpRequest } from './index.web';
