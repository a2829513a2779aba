// Each section of the page has a function that draws it from the state of the market's back ends (see `sections`).

const find = selector => document.querySelector(selector);

/**
 * The rest of the script waits here, since the choice of market and the address of each later
 * request depend on this list.
 */
const markets = await (await fetch('/bench/markets')).json();
const wanted = new URLSearchParams(location.search).get('market');
/**
 * A market in the address counts only if the bench knows it; without one, or with an unknown name,
 * Poland is taken. It stays the same for as long as the page lives, as choosing another loads the
 * page anew.
 */
const market = markets.includes(wanted) ? wanted : 'Poland';

/** What the bench answers for this market; nothing when no answer came, which the page then says. */
async function ask(path = '', options = {}) {
  // A timeout after 10 seconds, a lost connection and an error status all end alike: #trouble
  // shows and the caller gets undefined, so callers need no catch of their own. The answer stays
  // text because refresh compares it with the one before.
  try {
    const answer = await fetch(`/bench/${market}${path}`, { signal: AbortSignal.timeout(10_000), ...options });
    find('#trouble').hidden = answer.ok;
    return answer.ok ? await answer.text() : undefined;
  } catch {
    find('#trouble').hidden = false;
    return undefined;
  }
}

async function putJson(path, value) {
  // The change has to be answered before the refresh asks for the state, or the old state could be
  // drawn once more.
  await ask(path, {
    method: 'PUT',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(value),
  });
  await refresh();
}

function element(tag, properties = {}, ...children) {
  // These are properties of the node and not attributes, hence className and ariaLabel. Strings
  // among the children become text nodes, so markup inside a message or a name is shown as
  // written.
  const node = Object.assign(document.createElement(tag), properties);
  node.append(...children);
  return node;
}

/** One node for each item, in order. Nodes that are there already stay untouched, with what is open or selected in them. */
function drawList(list, items, keyOf, create) {
  // Nodes are matched by data-key. With A and B in the list and C and A as items, A is kept, C is
  // created and put ahead of it, and B is left over in known and removed. A kept node is not
  // redrawn, so callers whose rows show changing values use JSON.stringify as the key: a changed
  // item then has a new key and gets a new node.
  const known = new Map([...list.children].map(node => [node.dataset.key, node]));
  const nodes = items.map(item => {
    const key = keyOf(item);
    const node = known.get(key) ?? create(item);
    // A node is used once; a second item with the same key gets a node of its own.
    known.delete(key);
    node.dataset.key = key;
    return node;
  });
  for (const gone of known.values()) gone.remove();
  // Only nodes that are out of place are moved, because moving a node in the document can take the
  // focus from it. Past the end of the list there is undefined, and null makes insertBefore
  // append.
  nodes.forEach((node, place) => {
    const there = list.children[place];
    if (there !== node) list.insertBefore(node, there ?? null);
  });
  return nodes;
}

const timeOf = at => element('time', { dateTime: at }, new Date(at).toLocaleTimeString('en-GB'));

// Phone

const phone = find('#app');
const appAddress = `/${market}/app/`;

function loadApp() {
  // Requests that wait for a silent endpoint hold the browser's few connections, and the new page would wait for one.
  phone.contentWindow.stop();
  phone.src = appAddress;
}

function pressBack() {
  // From the document it passes open dialogs first and then reaches the window, as a real key does.
  phone.contentDocument.dispatchEvent(new KeyboardEvent('keyup', { key: 'Escape', bubbles: true }));
}

/** As when the user turns to another app, and comes back. */
function setAway(isAway) {
  const button = find('#away');
  button.ariaPressed = String(isAway);
  button.textContent = isAway ? 'Bring back' : 'Put away';
  phone.style.opacity = isAway ? 0.3 : 1;
  const page = phone.contentDocument;
  // visibilityState comes from the document's prototype and can't be assigned, so a property on
  // the document itself hides it. It has to be configurable for the next call to define it again,
  // and it is set before the event because listeners read it when they are called.
  Object.defineProperty(page, 'visibilityState', { value: isAway ? 'hidden' : 'visible', configurable: true });
  page.dispatchEvent(new Event('visibilitychange'));
}

function setUpPhone() {
  // The button's aria-pressed is the only record of whether the app is away, so a click asks for
  // the opposite of it.
  find('#away').addEventListener('click', ({ target }) => setAway(target.ariaPressed !== 'true'));
  // A newly loaded page has a new document that doesn't carry the changed visibilityState, so the
  // button is put back to match it.
  phone.addEventListener('load', () => find('#away').ariaPressed === 'true' && setAway(false));
  find('#own-tab').href = appAddress;
  find('#reload').addEventListener('click', loadApp);
  find('#back').addEventListener('click', pressBack);
  loadApp();
}

// Market

function setUpMarket() {
  const choice = find('#market');
  choice.append(...markets.map(name => new Option(name)));
  choice.addEventListener('change', () => {
    // Changing the search part loads the page anew, so all of the script starts over with the
    // chosen market.
    location.search = new URLSearchParams({ market: choice.value });
  });
  choice.value = market;
  // The browser's back button may bring this page back as it was left, with the other market chosen.
  addEventListener('pageshow', () => {
    choice.value = market;
  });

  find('#start-over').addEventListener('click', async () => {
    // The site is reset before the app loads, so the app doesn't start on the old data.
    await ask('/reset', { method: 'POST' });
    loadApp();
    await refresh();
  });
}

// Messages sent

function codeButton(code) {
  const button = element('button', { type: 'button', className: 'code', title: 'Copy' }, code);
  button.addEventListener('click', async () => {
    await navigator.clipboard.writeText(code);
    button.classList.add('copied');
    setTimeout(() => button.classList.remove('copied'), 1500);
  });
  return button;
}

/** The text with a button to copy in place of each code. */
function withCodes(text) {
  // The group in the pattern keeps the codes in the result, at the odd places: "Code 1234 now"
  // gives "Code ", "1234" and " now". The checks on both sides leave a run of 9 or more digits
  // alone instead of cutting a code out of it.
  const parts = text.split(/(?<!\d)(\d{4,8})(?!\d)/);
  return parts.map((part, place) => (place % 2 ? codeButton(part) : part));
}

function messageRow({ kind, to, subject, text, at }) {
  const heading = element('div', { className: 'about' }, kind === 'sms' ? 'SMS' : 'Mail', ' to ', element('b', {}, to));
  const row = element('li', {}, heading, timeOf(at));
  if (subject) row.append(element('h3', {}, subject));
  row.append(element('p', {}, ...withCodes(text)));
  return row;
}

function drawOutbox({ outbox }) {
  // Numbers are given before the order is turned, so a message keeps its number when later ones
  // come in above it. With the time it makes a lasting key, also for two messages of the same
  // moment.
  const numbered = outbox.map((message, number) => ({ ...message, number }));
  drawList(find('#outbox ul'), numbered.reverse(), ({ at, number }) => `${at} ${number}`, messageRow);
}

// Who can sign in

const identityForm = find('#people form');

function personRow({ name, phone, password, about }) {
  const row = element('li', {}, element('b', {}, name), codeButton(phone));
  if (password) row.append(codeButton(password));
  row.append(element('p', { className: 'about' }, about));
  return row;
}

function drawPeople({ people, identity }) {
  drawList(find('#people ul'), people, JSON.stringify, personRow);
  const { tokenLifetime, clearingFails } = identityForm.elements;
  // The state is drawn again while someone may be typing here, so a field with the focus keeps its
  // text.
  if (document.activeElement !== tokenLifetime) tokenLifetime.value = identity.tokenLifetime;
  clearingFails.checked = identity.clearingFails;
}

function setUpPeople() {
  identityForm.addEventListener('submit', event => event.preventDefault());
  identityForm.addEventListener('change', async () => {
    const { tokenLifetime, clearingFails } = identityForm.elements;
    // Stops at a value the form doesn't accept and lets the browser say why.
    if (!identityForm.reportValidity()) return;
    await putJson('/identity', { tokenLifetime: tokenLifetime.valueAsNumber, clearingFails: clearingFails.checked });
  });
}

// Orders and card payments

const losesPart = find('#orders input');

function settleButton(id, title, outcome) {
  const button = element('button', { type: 'button', className: 'quiet' }, title);
  button.addEventListener('click', async () => {
    await ask(`/orders/${id}/${outcome}`, { method: 'POST' });
    await refresh();
  });
  return button;
}

function orderRow({ name, amount, about, openId }) {
  const row = element('li', {}, element('b', {}, name), ` ${amount}`, element('p', { className: 'about' }, about));
  // Only an order that is still open brings an openId; card authorisations have none and so get no
  // buttons.
  if (openId)
    row.append(settleButton(openId, 'Deliver', 'delivered'), ' ', settleButton(openId, 'Cancel', 'cancelled'));
  return row;
}

function drawOrders({ orders }) {
  drawList(find('#orders ul'), [...orders.authorisations, ...orders.placed], JSON.stringify, orderRow);
  // Hides the box together with the element around it in markets without split rules.
  losesPart.parentElement.hidden = !orders.canSplit;
  losesPart.checked = orders.losesNextSecondPart;
}

function setUpOrders() {
  losesPart.addEventListener('change', () => putJson('/ordering', { losesNextSecondPart: losesPart.checked }));
}

// Reports about suggested orders

const reportsForm = find('#reports form');

function drawReports({ reports }) {
  // The records go through orderRow as well, so they need the same name, amount and about as an
  // order.
  drawList(find('#reports ul'), reports.records, JSON.stringify, orderRow);
  reportsForm.elements.mode.value = reports.mode;
  reportsForm.elements.itemStatus.value = reports.itemStatus;
}

function setUpReports() {
  const { mode, itemStatus } = reportsForm.elements;
  // Both choices are sent whichever changed. A form control gives text, so the item status is made
  // a number again.
  reportsForm.addEventListener('change', () =>
    putJson('/reports', { mode: mode.value, itemStatus: Number(itemStatus.value) }),
  );
}

// Checks of papers

function enrolmentRow({ taxId, owner, status, choices }) {
  const options = choices.map(choice => element('option', { selected: choice === status }, choice));
  const select = element('select', { ariaLabel: `Status of ${taxId}` }, ...options);
  select.addEventListener('change', () => putJson('/enrolments', { taxId, status: select.value }));
  return element('li', {}, taxId, element('span', { className: 'about' }, owner), select);
}

function drawEnrolments({ enrolments }) {
  // The bench sends an empty list for markets that don't check papers, and the section then
  // disappears.
  find('#enrolments').hidden = enrolments.length === 0;
  // The status is part of the key, so a changed one brings a new row with the right option
  // selected.
  drawList(find('#enrolments ul'), enrolments, JSON.stringify, enrolmentRow);
}

// Photos to judge

function verdictButton(id, verdict) {
  const button = element('button', { type: 'button', className: 'quiet' }, verdict);
  button.addEventListener('click', async () => {
    // ask gives undefined when the request failed; '{}' then takes its place, so push is undefined
    // and nothing is posted.
    const { push } = JSON.parse((await ask(`/reviews/${id}/${verdict}`, { method: 'POST' })) ?? '{}');
    // The browser delivers the message only while the frame shows a page of this same origin.
    if (push) phone.contentWindow.postMessage({ type: 'push', message: push }, location.origin);
    await refresh();
  });
  return button;
}

function reviewRow({ id, storeId, name, verdicts }) {
  const buttons = verdicts.flatMap(verdict => [verdictButton(id, verdict), ' ']);
  return element(
    'li',
    {},
    element('b', {}, name),
    element('p', { className: 'about' }, `store ${storeId}`),
    ...buttons,
  );
}

function drawReviews({ reviews }) {
  find('#reviews').hidden = reviews.length === 0;
  drawList(find('#reviews ul'), reviews, JSON.stringify, reviewRow);
}

// Support tickets and feedback

function supportRow({ title, about, text, openId }) {
  const row = element(
    'li',
    {},
    element('b', {}, title),
    element('p', { className: 'about' }, about),
    element('p', {}, text),
  );
  // An entry without openId has nothing to close and ends here without a button.
  if (!openId) return row;
  const close = element('button', { type: 'button', className: 'quiet' }, 'Close the ticket');
  close.addEventListener('click', async () => {
    await ask(`/tickets/${openId}/closed`, { method: 'POST' });
    await refresh();
  });
  row.append(close);
  return row;
}

function drawSupport({ support }) {
  find('#support').hidden = support.length === 0;
  drawList(find('#support ul'), support, JSON.stringify, supportRow);
}

// Wheel of fortune

function drawWheel({ wheel: { slices, nextSlice = 0 } }) {
  // "By chance" takes place 0, so the slices count from 1: with slices of 10 and 20 points, index
  // 2 is "20 points (slice 2)". The slice number also keeps the texts apart as keys when two
  // slices give the same points.
  const choices = ['by chance', ...slices.map((points, place) => `${points} points (slice ${place + 1})`)];
  const select = find('#wheel select');
  drawList(select, choices, String, choice => new Option(choice));
  select.selectedIndex = nextSlice;
  // This runs on each redraw, and assigning onchange replaces the handler where addEventListener
  // would add one more. Index 0 becomes undefined, which JSON leaves out, and the bench then
  // clears its choice.
  select.onchange = () => putJson('/wheel', { nextSlice: select.selectedIndex || undefined });
}

// Catalogue

const catalogueForm = find('#catalogue form');

function drawCatalogue({ catalogue }) {
  const { product, basePrice, outStock, isLarge } = catalogueForm.elements;
  // The options come first: on the first draw the browser selects one as they are added, and
  // product.value below needs it. Later draws keep the options by id, and with them the selection.
  drawList(
    product,
    catalogue.products,
    ({ id }) => id,
    ({ id, name }) => new Option(name, id),
  );
  const chosen = catalogue.products.find(({ id }) => id === product.value);
  // A price being typed stays as it is, as the state may be drawn in the middle of it.
  if (document.activeElement !== basePrice) basePrice.value = chosen.basePrice;
  outStock.checked = chosen.outStock;
  isLarge.checked = catalogue.isLarge;
}

function setUpCatalogue() {
  const { product, basePrice, outStock, isLarge } = catalogueForm.elements;
  catalogueForm.addEventListener('submit', event => event.preventDefault());
  catalogueForm.addEventListener('change', async ({ target }) => {
    // Picking another product changes nothing on the server; its price and stock are drawn from
    // the last state. Any other field but isLarge sends price and stock together for the chosen
    // product, once the form accepts them.
    if (target === product) drawCatalogue(state);
    else if (target === isLarge) await putJson('/catalogue', { isLarge: isLarge.checked });
    else if (catalogueForm.reportValidity()) {
      await putJson('/catalogue', {
        product: { id: product.value, basePrice: basePrice.valueAsNumber, outStock: outStock.checked },
      });
    }
  });
}

// Legal documents

function documentRow({ id, title, version }) {
  const raise = element('button', { type: 'button', className: 'quiet' }, 'New version');
  raise.title = 'Users who sign in have to accept it';
  raise.addEventListener('click', async () => {
    // The new version is part of the row's key, so the refresh replaces the row, button included.
    await ask(`/documents/${id}/versions`, { method: 'POST' });
    await refresh();
  });
  return element('li', {}, title, element('span', { className: 'about' }, `version ${version}`), raise);
}

function drawDocuments({ documents }) {
  drawList(find('#documents ul'), documents, JSON.stringify, documentRow);
}

// Faults

const faultForm = find('#faults form');
/**
 * A fault without a method shows its path alone. The same text serves as the key of an endpoint
 * and to tell whether two faults concern the same one.
 */
const endpointText = ({ method, path }) => (method ? `${method} ${path}` : path);

function faultText(fault) {
  if (fault.kind === 'fail') return `answers with ${fault.status}`;
  if (fault.kind === 'late') return `is late by ${fault.seconds} s`;
  return fault.kind === 'lost' ? 'loses its answer' : 'does not answer';
}

const putFaults = faults => putJson('/faults', faults);

/**
 * Compares method and path but not the kind, so a new fault on an endpoint replaces the one it
 * had, even if that was of another kind.
 */
const faultsBut = endpoint => state.faults.filter(fault => endpointText(fault) !== endpointText(endpoint));

function chosenFault() {
  const { endpoint, kind, status, seconds } = faultForm.elements;
  const words = endpoint.value.trim().split(/\s+/);
  const path = words.pop().replace(/^\//, '');
  const fault = { method: words[0]?.toUpperCase(), path, kind: kind.value };
  // Only the number that belongs to the kind is sent along: a status for fail, seconds for late,
  // and none for the others.
  if (fault.kind === 'fail') return { ...fault, status: status.valueAsNumber };
  return fault.kind === 'late' ? { ...fault, seconds: seconds.valueAsNumber } : fault;
}

function faultRow(fault) {
  const remove = element('button', { type: 'button', className: 'quiet' }, 'Take back');
  remove.addEventListener('click', () => putFaults(faultsBut(fault)));
  return element('li', {}, element('code', {}, endpointText(fault)), element('span', {}, faultText(fault)), remove);
}

function drawFaults({ faults, endpoints }) {
  drawList(find('#faults ul'), faults, JSON.stringify, faultRow);
  drawList(find('#endpoints'), endpoints, endpointText, endpoint =>
    element('option', { value: endpointText(endpoint) }),
  );
}

function setUpFaults() {
  const { kind, status, seconds } = faultForm.elements;
  kind.addEventListener('change', () => {
    // A field that doesn't belong to the chosen kind is disabled, which also keeps it out of the
    // form's validation.
    status.disabled = kind.value !== 'fail';
    seconds.disabled = kind.value !== 'late';
  });
  faultForm.addEventListener('submit', event => {
    event.preventDefault();
    const fault = chosenFault();
    // The first one that fits an endpoint holds, so the latest goes to the front.
    putFaults([fault, ...faultsBut(fault)]);
  });
}

// Push message

const pushForm = find('#push form');
const extraRows = pushForm.querySelector('ul');

function addExtra() {
  const name = element('input', { placeholder: 'Name', ariaLabel: 'Name of the extra' });
  // list is a read-only property on an input, so it can't go through element and is set as an
  // attribute.
  name.setAttribute('list', 'extra-names');
  const value = element('input', { className: 'wide', placeholder: 'Value', ariaLabel: 'Value of the extra' });
  const remove = element('button', { type: 'button', className: 'quiet' }, 'Remove');
  const row = element('li', {}, name, value, remove);
  remove.addEventListener('click', () => row.remove());
  extraRows.append(row);
  name.focus();
}

function chosenExtras() {
  // Each row gives a pair of trimmed name and value. Rows without a name are left out, and if a
  // name stands there twice the later row wins.
  const pairs = [...extraRows.children].map(row => [...row.querySelectorAll('input')].map(input => input.value.trim()));
  return Object.fromEntries(pairs.filter(([name]) => name));
}

function setUpPush() {
  find('#add-extra').addEventListener('click', addExtra);
  pushForm.addEventListener('submit', async event => {
    event.preventDefault();
    const { title, alert } = pushForm.elements;
    const message = { title: title.value, alert: alert.value, extras: chosenExtras() };
    // The bench is told first and the app after it, so whatever the app asks for because of the
    // push comes once the PUT has ended.
    await putJson('/pushes', message);
    phone.contentWindow.postMessage({ type: 'push', message }, location.origin);
  });
}

/** The app reads and changes the two choices themselves, so they show what a request made of the permission. */
function setUpPermission() {
  const { status, answer } = find('#permission').elements;
  for (const choice of [status, answer]) {
    choice.append(...['granted', 'limited', 'denied', 'blocked', 'unavailable'].map(name => new Option(name)));
  }
  // Each load gives the frame a new window, so the object has to be put there again. Its getters
  // read the choices at the moment the app asks, so a change on the bench holds without a reload.
  phone.addEventListener('load', () => {
    phone.contentWindow.deviceNotifications = {
      get status() {
        return status.value;
      },
      set status(value) {
        status.value = value;
      },
      get answer() {
        return answer.value;
      },
    };
  });
}

// Requests

const filter = find('#log input');
const pause = find('#pause');
/**
 * The entries on show, newest first. While paused they stay as they were, though state goes on
 * changing.
 */
let shownLog = [];

const isPaused = () => pause.ariaPressed === 'true';

function passesFilter({ method, path, status }) {
  // Each word has to occur somewhere in the method, path or status, in any order: "404 get" shows
  // the GETs answered with 404. An empty filter splits into one empty word, which is in every
  // text, so all rows pass.
  const text = `${method} ${path} ${status ?? ''}`.toLowerCase();
  return filter.value
    .toLowerCase()
    .split(/\s+/)
    .every(word => text.includes(word));
}

function detail(name, value) {
  const text = typeof value === 'string' ? value : JSON.stringify(value, null, 2);
  return [element('h3', {}, name), element('pre', {}, text)];
}

function entryRow({ at, method, path, query, headers, body }) {
  const cells = [
    timeOf(at),
    element('span', { className: 'method' }, method),
    element('span', { className: 'path' }, path),
    element('span', { className: 'status' }),
    element('span', { className: 'duration' }),
  ];
  const details = element('details', {}, element('summary', {}, ...cells));
  // The details are built when the row is first opened, so a long log stays light. The toggle
  // event also comes on closing, and once keeps the parts from being added again.
  const fill = () => {
    if (Object.keys(query).length > 0) details.append(...detail('Query', query));
    details.append(...detail('Headers', headers));
    if (body !== undefined) details.append(...detail('Body', body));
  };
  details.addEventListener('toggle', fill, { once: true });
  return element('li', {}, details);
}

/**
 * An entry can be listed before it is answered, and drawList keeps its row by time and id, so
 * these parts are filled in on each draw. Without a status the comparison is false, and the row
 * says "waiting" without being marked as failed.
 */
function showOutcome(row, { status, milliseconds }) {
  row.classList.toggle('failed', status >= 400);
  row.querySelector('.status').textContent = status ?? 'waiting';
  row.querySelector('.duration').textContent = status ? `${milliseconds} ms` : '';
}

function drawLog({ log }) {
  // toReversed makes a copy, so the log in state keeps its own order. drawList returns its nodes
  // in the order of the items, which is why rows and shownLog can share a place below.
  if (!isPaused()) shownLog = log.toReversed();
  const rows = drawList(find('#log ul'), shownLog, ({ at, id }) => `${at} ${id}`, entryRow);
  shownLog.forEach((entry, place) => {
    showOutcome(rows[place], entry);
    rows[place].hidden = !passesFilter(entry);
  });
}

function setUpLog() {
  filter.addEventListener('input', () => drawLog(state));
  pause.addEventListener('click', () => {
    pause.ariaPressed = String(!isPaused());
    pause.textContent = isPaused() ? 'Go on' : 'Pause';
    // Draws at once, so going on shows what came in during the pause without waiting for the next
    // answer.
    drawLog(state);
  });
}

// State

const sections = [
  drawOutbox,
  drawPeople,
  drawOrders,
  drawReports,
  drawEnrolments,
  drawReviews,
  drawSupport,
  drawWheel,
  drawCatalogue,
  drawDocuments,
  drawFaults,
  drawLog,
];
/**
 * Stands in until the first answer, with the lists that the filter, the pause button and the fault
 * form may read before then.
 */
let state = { outbox: [], faults: [], endpoints: [], log: [] };
let lastAnswer;

async function refresh() {
  const answer = await ask();
  // Nothing is drawn when the request failed or the text is the same as before, so the last good
  // state stays on the page and unchanged rounds cost no redraw.
  if (!answer || answer === lastAnswer) return;
  lastAnswer = answer;
  state = JSON.parse(answer);
  for (const draw of sections) draw(state);
}

async function keepFresh() {
  if (!document.hidden) await refresh();
  // The next round is timed from the end of this one, so two rounds don't overlap however slow the
  // answer. A hidden page asks for nothing, but its timer goes on and it catches up once it is
  // seen again.
  setTimeout(keepFresh, 1000);
}

setUpMarket();
// This already starts loading the app, while setUpPermission adds its load listener further down.
// Nothing is awaited between them, so the load event can't come before that listener is there.
setUpPhone();
setUpPeople();
setUpCatalogue();
setUpOrders();
setUpReports();
setUpFaults();
setUpPush();
setUpPermission();
setUpLog();
// Comes last, so the handlers are in place before the first state is asked for and drawn.
keepFresh();
