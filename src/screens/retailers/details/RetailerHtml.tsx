/*
 * Passes a retailer's HTML through sanitiseString before Html renders it, with one body style for
 * paragraphs, spans and links.
 */
import { Html } from '@/components/texts/Html';
import { sanitiseString } from '@/core/helpers/text';

import { tabText } from './tabText';

const tagsStyles = { p: tabText.body, span: tabText.body, a: tabText.body };

/** A text of the retailer's own. */
export const RetailerHtml = ({ html }: { html: string }) => (
  <Html html={sanitiseString(html)} fontStyle={tabText.body} tagsStyles={tagsStyles} />
);
