import { typeOf } from './http/answers';
import type { Routes } from './http/types';

/** Asks one question, and remembers the answer where the page may keep anything. */
const script = `(function () {
  var domain = document.currentScript.dataset.domain;
  var listeners = [];
  var answer = null;
  try { answer = localStorage.getItem('consent'); } catch (error) {}
  function tell(status) {
    listeners.forEach(function (listener) { listener({ tcString: answer, eventStatus: status }, true); });
  }
  function ask() {
    document.body.insertAdjacentHTML('beforeend',
      '<main style="font: 17px/1.5 system-ui, sans-serif; padding: 1.5rem; background: #fff; color: #1c1c1c">' +
      '<h1 style="font: 700 1.5rem Georgia, serif">Wir und unsere Partner</h1><p></p>' +
      '<button style="font: inherit; padding: .7rem 1.2rem">Zustimmen</button></main>');
    var page = document.querySelector('main');
    page.querySelector('p').textContent = domain + ' möchte wissen, welche Anzeigen Sie sehen.';
    page.querySelector('button').onclick = function () {
      answer = 'yes';
      try { localStorage.setItem('consent', answer); } catch (error) {}
      page.remove();
      tell('useractioncomplete');
    };
    tell('cmpuishown');
  }
  window.__tcfapi = function (command, version, callback) {
    if (command === 'showUi') return ask();
    if (command !== 'addEventListener') return;
    listeners.push(callback);
    if (answer) tell('tcloaded');
    else ask();
  };
})();`;

/** Stands in for the platform on which other publishers have their consent page. */
export const consentPlatformRoutes: Routes = {
  'GET /einwilligung/cmp.js': () => ({ type: typeOf('.js'), body: script }),
};
