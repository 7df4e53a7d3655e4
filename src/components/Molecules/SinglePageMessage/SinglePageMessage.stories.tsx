import { boolean, choice, controls, fn, text } from '@/catalogue/controls';
import { inFullArea, type Presentation, type Story } from '@/catalogue/framework';
import { paragraph, pictureUrl, words } from '@/catalogue/sampleData';
import { LogoWithTitleVariant } from '@/components/illustrations/LogoWithTitleVariant';
import { SinglePageMessageLayout } from '@/screens/campaigns';

const { PrimaryInk, PrimaryWhite, Ink, White } = LogoWithTitleVariant;

export default {
  title: 'Molecules/SinglePageMessage',
  component: SinglePageMessageLayout,
  decorators: [inFullArea({ style: { minHeight: 640 } })],
  argTypes: controls(
    text('title'),
    text('paragraph'),
    text('secondaryParagraph'),
    boolean('isCentredMedia'),
    text('mainButtonText'),
    text('dismissButtonText'),
    text('dismissButtonColor'),
    boolean('logoVisible', undefined, { defaultValue: true }),
    choice('logoVariant', [PrimaryInk, PrimaryWhite, Ink, White]),
    text('backgroundColor'),
    text('titleColor'),
    text('paragraphColor'),
    text('secondaryParagraphColor'),
    fn('onButtonPress'),
    fn('onDismissPress'),
  ),
} satisfies Presentation;

type SampleProps = {
  title: string;
  paragraph: string;
  secondaryParagraph: string;
  isCentredMedia?: boolean;
  mainButtonText: string;
  dismissButtonText: string;
  dismissButtonColor?: string;
  logoVisible?: boolean;
  logoVariant?: LogoWithTitleVariant;
  backgroundColor?: string;
  titleColor?: string;
  paragraphColor?: string;
  secondaryParagraphColor?: string;
  onButtonPress: () => void;
  onDismissPress: () => void;
};

const image = { phone: { url: pictureUrl() } };

/** The layout takes a message as the content service gives it: here its parts are changed one by one. */
export const Basic: Story<(props: SampleProps) => null> = {
  args: {
    title: words(4),
    paragraph: paragraph(2),
    secondaryParagraph: paragraph(1),
    mainButtonText: words(2),
    dismissButtonText: words(2),
  },
  render: (args) => (
    <SinglePageMessageLayout
      content={{
        isCentred: args.isCentredMedia ?? false,
        isLogoVisible: args.logoVisible ?? true,
        logoVariant: args.logoVariant ?? PrimaryInk,
        texts: {
          title: args.title,
          paragraph: args.paragraph,
          secondaryParagraph: args.secondaryParagraph,
          htmlParagraph: '',
          secondaryHtmlParagraph: '',
        },
        mainButton: args.mainButtonText,
        destination: '',
        dismissButton: args.dismissButtonText,
        dismissColour: args.dismissButtonColor,
        colours: {
          background: args.backgroundColor,
          title: args.titleColor,
          paragraph: args.paragraphColor,
          secondaryParagraph: args.secondaryParagraphColor,
        },
        mediaType: 'image',
        image,
      }}
      onButtonPress={args.onButtonPress}
      onDismissPress={args.onDismissPress}
      onLinkPress={() => {}}
    />
  ),
};
