import { addressPart } from '../http/paths';
import { AppConfig } from '../config/AppConfig';
import { generateGuid } from '../helpers/ids';

/** The page that leads to a retailer's shop. The alert id tells the visits apart. */
export const retailerVisitUrl = (retailerUri: string, alertId: string) =>
  `${AppConfig.mainWebsiteUrl}/retailer/${addressPart(retailerUri)}/visit/?alertId=${addressPart(alertId)}`;

/** A visit of its own. */
export const makeRetailerDeeplinkUrl = (retailerUri: string) =>
  retailerVisitUrl(retailerUri, generateGuid());
