import { request, type ClientRequest, type IncomingMessage } from 'node:http';

/** The requests of a phone, sent for real by Node: as much of them as the app's HTTP client uses. */
export class HttpRequest {
  onload?: () => void;
  onerror?: () => void;
  onabort?: () => void;
  status = 0;
  responseText = '';
  responseURL = '';
  private headers: Record<string, string> = {};
  private request?: ClientRequest;
  private answer?: IncomingMessage;
  private isAborted = false;

  private method = '';

  open(method: string, url: string) {
    this.method = method;
    this.responseURL = url;
  }

  setRequestHeader(name: string, value: string) {
    this.headers[name] = value;
  }

  getAllResponseHeaders() {
    const headers = Object.entries(this.answer?.headers ?? {});
    return headers.map(([name, value]) => `${name}: ${value}`).join('\r\n');
  }

  send(body?: string) {
    const { method, headers } = this;
    // A kept connection may be one that the sandbox is just closing.
    const options = { method, headers, agent: false };
    this.request = request(this.responseURL, options, (answer) => {
      this.answer = answer;
      this.status = answer.statusCode ?? 0;
      answer.setEncoding('utf8');
      answer.on('data', (part: string) => (this.responseText += part));
      answer.on('end', () => this.onload?.());
    });
    this.request.on('error', () => !this.isAborted && this.onerror?.());
    this.request.end(body);
  }

  abort() {
    this.isAborted = true;
    this.request?.destroy();
    this.onabort?.();
  }
}
