/*
 * Renders a short piece of html, a paragraph followed by loose text and a link, and opens the link
 * through the app's links module. The address comes from the build's configuration and is put into
 * the string once, when the module loads.
 */
import { about, controls, fn, style, text } from '@/catalogue/controls';
import type { Presentation, Story } from '@/catalogue/framework';
import { Html } from '@/components/texts/Html';
import { BuildEnvironment } from '@/core/config/BuildEnvironment';
import { links } from '@/platform/links';

export default {
  title: 'Atoms/Html',
  component: Html,
  parameters: about('A component to render html in the app'),
  argTypes: controls(
    text('html', 'The raw html to render', { required: true, defaultValue: 'undefined' }),
    style('tagsStyles', 'Override the styling of specific tags', { defaultValue: 'undefined' }),
    style('fontStyle', 'Override the default base font styles', { defaultValue: 'undefined' }),
    fn(
      'onLinkPress',
      'Function to be called when interacting with an anchor tag in the html content',
      { defaultValue: 'opens the address' },
    ),
  ),
} satisfies Presentation<typeof Html>;

export const Basic: Story<typeof Html> = {
  args: {
    html: `<p>This is some html</p> and this is a <a href="${BuildEnvironment.WEBSITE_HOST}">Link</a>`,
    // The first argument is not needed here; href is the address of the anchor, so a press on Link
    // opens WEBSITE_HOST.
    onLinkPress: (_, href) => links.openURL(href),
  },
};
