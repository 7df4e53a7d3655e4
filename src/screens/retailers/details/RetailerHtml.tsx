import { Html } from '@/components/texts/Html';
import { reportFailure } from '@/core/analytics/reportFailure';
import { sanitiseString } from '@/core/helpers/text';
import { openContentLink } from '@/core/links/destination';

import { tabText } from './tabText';

const openLink = async (href: string) => {
  try {
    await openContentLink(href);
  } catch (error) {
    reportFailure('Failed to open a link of a retailer page', error, { url: href });
  }
};

const tagsStyles = { p: tabText.body, span: tabText.body, a: tabText.body };

/** A text of the retailer's own. */
export const RetailerHtml = ({ html }: { html: string }) => (
  <Html
    html={sanitiseString(html)}
    fontStyle={tabText.body}
    tagsStyles={tagsStyles}
    onLinkPress={(_, href) => openLink(href)}
  />
);
