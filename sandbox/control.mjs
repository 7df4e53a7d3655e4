/*
 * Draws the sandbox's control page and carries out what its forms ask. The page is built anew for
 * each request from the shared context, and the POST handlers change that same context, so a
 * reload after each form shows the new state. The services read the same world and toggles, which
 * is how a switch here reaches them.
 */
import { FAULTS } from './faults.mjs';
import { escape, html, Reply } from './http.mjs';
import { PASSWORD } from './world/members.mjs';

/**
 * An empty value means no fault and reads "well". The refusal statuses come without `chosen`, so
 * none is marked and the browser offers the first, 401.
 */
const option = (value, chosen) =>
  `<option value="${value}"${value === chosen ? ' selected' : ''}>${value || 'well'}</option>`;

function overview({ world, requests, faults, services, toggles }) {
  const states = faults.current();
  const members = world.members
    .map(
      ({ email, user }) =>
        `<tr><td>${escape(user.firstName)} ${escape(user.lastName)}<td>${escape(email)}<td>${PASSWORD}`,
    )
    .join('');
  // "all" is no service but the entry that faults fall back on when a service has none of its own.
  // The sandbox is left out because faults are never applied to it.
  const switches = ['all', ...services.filter((name) => name !== 'sandbox')]
    .map(
      (name) =>
        `<tr><td>${name}<td><form method="post" action="/sandbox/fault"><input type="hidden" name="service" value="${name}"><select name="fault" aria-label="State of ${name}" onchange="send(this.form)">${['', ...FAULTS].map((fault) => option(fault, states[name] ?? '')).join('')}</select></form>`,
    )
    .join('');
  const flags = Object.entries(toggles)
    .map(
      ([name, on]) =>
        `<li><form method="post" action="/sandbox/toggle"><input type="hidden" name="name" value="${escape(name)}"><label><input type="checkbox" name="isOn"${on ? ' checked' : ''} onchange="send(this.form)"> ${escape(name)}</label></form>`,
    )
    .join('');
  // The log runs from oldest to newest, so its last 200 entries are turned round. Characters 11 to
  // 18 of the ISO time are the clock, such as 09:30:05. Status 0 marks a broken connection and
  // reads "away".
  const calls = requests
    .slice(-200)
    .reverse()
    .map(
      ({ at, service, method, path, body, status }) =>
        `<tr><td>${at.slice(11, 19)}<td>${status || 'away'}<td>${service}<td>${method} ${escape(path)}<td><code>${escape(JSON.stringify(body) ?? '').slice(0, 300)}</code>`,
    )
    .join('');
  // The page's `send` posts the fields as JSON, which the server parses whatever the content type.
  // `return false` keeps the browser from submitting the form itself as well.
  return html(`<!doctype html><html lang="en"><meta charset="utf-8"><title>quillbury sandbox</title><style>
body{font:14px/1.5 system-ui,sans-serif;color:#0c4758;margin:24px;max-width:1200px}td{padding:4px 12px 4px 0;vertical-align:top}h2{margin-top:32px}code{word-break:break-all;color:#5a7a85}</style>
<script>async function send(form){await fetch(form.action,{method:'POST',body:JSON.stringify(Object.fromEntries(new FormData(form)))});location.reload()}</script>
<h1>quillbury sandbox</h1><h2>Members</h2><table>${members}</table><h2>Services</h2><table>${switches}</table>
<form method="post" action="/sandbox/reset" onsubmit="send(this);return false"><button>Start afresh</button></form>
<form method="post" action="/sandbox/end-sessions" onsubmit="send(this);return false"><button>End every session</button> and refuse to renew it with <select name="status" aria-label="Status of the refusal">${[401, 400, 403].map((status) => option(status)).join('')}</select></form>
<h2>Feature toggles</h2><ul>${flags}</ul><h2>Requests, newest first</h2><table>${calls}</table>`);
}

export const controlPanel = {
  name: 'sandbox',
  routes: [
    ['GET ', overview],
    ['GET requests', ({ requests }) => requests],
    [
      'POST fault',
      ({ faults, body }) => {
        // "well" sends an empty string, which is no known fault, so `set` deletes the entry.
        faults.set(body.service, body.fault);
        return {};
      },
    ],
    [
      'POST toggle',
      ({ toggles, body }) => {
        // A ticked box arrives as "on" and an unticked one is missing from the form's data, so the
        // two become true and false.
        toggles[body.name] = Boolean(body.isOn);
        return {};
      },
    ],
    [
      'POST end-sessions',
      ({ world, body }) => {
        world.sessions.clear();
        // A missing, zero or unreadable status becomes undefined and not NaN.
        world.refusalStatus = Number(body?.status) || undefined;
        return {};
      },
    ],
    [
      'POST reset',
      ({ reset }) => {
        // This empties the log before the request itself is recorded, so the new log begins with
        // the reset.
        reset();
        return new Reply(200, {});
      },
    ],
  ],
};
