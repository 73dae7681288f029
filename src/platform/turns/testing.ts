export { nextTurn, pause } from './index.web';
