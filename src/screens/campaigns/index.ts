export { CampaignLandingPage } from './CampaignLandingPage';
export { loadCampaign, loadModularCampaign } from './loadCampaign';
export { SinglePageMessage } from './message/SinglePageMessage';
export { ModularCampaignLandingPage } from './ModularCampaignLandingPage';
export { ModularTemplateScreen } from './ModularTemplateScreen';
export { HiddenTestPage } from './testPage/HiddenTestPage';
