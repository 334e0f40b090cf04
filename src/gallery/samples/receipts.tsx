/*
 * Supplies fixed states of the receipt components, as a record from component name to a list of
 * titled Preview functions. The VAT sums, payments, membership and PDF text are built once on
 * load, and the Previews that need them read the same objects, so a changed value shows up in more
 * than one place. Most prices arrive as finished text such as "595 kr", while the VAT sums and
 * payments carry a number with a currency code. No Preview here holds state, and the handlers do
 * nothing.
 */
import { View } from 'react-native';
import { AmountRow } from '@/ui-kit/receipts/AmountRow/AmountRow';
import { Detail } from '@/ui-kit/receipts/DetailsSection/Detail';
import { DetailRow } from '@/ui-kit/receipts/DetailsSection/DetailRow';
import { DetailsSection } from '@/ui-kit/receipts/DetailsSection/DetailsSection';
import { ExchangeRate } from '@/ui-kit/receipts/ExchangeRate/ExchangeRate';
import { MConfirmTotal } from '@/ui-kit/receipts/MConfirmTotal/MConfirmTotal';
import { MCustomer } from '@/ui-kit/receipts/MCustomer/MCustomer';
import { MDiscountInfo } from '@/ui-kit/receipts/MDiscountInfo/MDiscountInfo';
import { MDiscountLink } from '@/ui-kit/receipts/MDiscountLink/MDiscountLink';
import { MFacilityDetails } from '@/ui-kit/receipts/MFacilityDetails/MFacilityDetails';
import { MNoShowFeeDetails } from '@/ui-kit/receipts/MNoShowFeeDetails/MNoShowFeeDetails';
import { MOrderDetails } from '@/ui-kit/receipts/MOrderDetails/MOrderDetails';
import { MPaidInfo } from '@/ui-kit/receipts/MPaidInfo/MPaidInfo';
import { MPDFView } from '@/ui-kit/receipts/MPDFView/MPDFView';
import { MPersonalDetails } from '@/ui-kit/receipts/MPersonalDetails/MPersonalDetails';
import { MReceiptDetails } from '@/ui-kit/receipts/MReceiptDetails/MReceiptDetails';
import { MReceiptItem } from '@/ui-kit/receipts/MReceiptItem/MReceiptItem';
import { MReceiptItemList } from '@/ui-kit/receipts/MReceiptItemList/MReceiptItemList';
import { MReceiptTotalInfo } from '@/ui-kit/receipts/MReceiptTotalInfo/MReceiptTotalInfo';
import { MSellerDetails } from '@/ui-kit/receipts/MSellerDetails/MSellerDetails';
import { MTotalInfo } from '@/ui-kit/receipts/MTotalInfo/MTotalInfo';
import type { Samples } from '../types';

const noop = () => undefined;

/**
 * Passes the amount through unscaled, so callers give hundredths of a krona: sek(50000) stands for
 * 500 kr.
 */
const sek = (amount: number) => ({ amount, currency: 'SEK' });

/**
 * With 25 % VAT included in a total of 595 kr, the VAT part is 59500 × 25 / 125 = 11900, which is
 * the first amount.
 */
const vatSums = [
  { rate: 25, amount: sek(11900) },
  { rate: 6, amount: sek(1245) },
];

/**
 * The two amounts add up to 50000 + 9500 = 59500, which agrees with the "595 kr" that the
 * MPaidInfo sample passes as its total. Change them together.
 */
const payments = [
  { id: 1, paymentMethod: 'Swish', amount: sek(50000) },
  { id: 2, paymentMethod: 'Presentkort', amount: sek(9500) },
];

/**
 * Spread into MReceiptItem as props and also used as the first entry of MReceiptItemList, so its
 * keys must suit both.
 */
const membership = {
  title: 'All facilities, day and evening',
  description: '1 pcs',
  price: '499 kr',
  boundUntil: '03/01/2028',
};

/** The content of the sample PDF: one line of text. */
const pdfContent = 'BT /F1 24 Tf 20 90 Td (Invoice 7002) Tj ET';

/**
 * The objects refer to one another by number: the catalogue (1) leads to the page tree (2), that
 * to the page (3), and the page to its content (4) and font (5). Renumbering one means changing
 * its references too. Length must be the byte count of the stream; the string's length serves
 * because the content is plain ASCII, here 42 characters. The page is 300 by 200 points, and the
 * text starts 20 from the left and 90 from the bottom.
 */
const pdfText = `%PDF-1.4
1 0 obj<</Type/Catalog/Pages 2 0 R>>endobj
2 0 obj<</Type/Pages/Kids[3 0 R]/Count 1>>endobj
3 0 obj<</Type/Page/Parent 2 0 R/MediaBox[0 0 300 200]/Contents 4 0 R/Resources<</Font<</F1 5 0 R>>>>>>endobj
4 0 obj<</Length ${pdfContent.length}>>stream
${pdfContent}
endstream endobj
5 0 obj<</Type/Font/Subtype/Type1/BaseFont/Helvetica>>endobj
trailer<</Root 1 0 R>>`;

export const samples: Samples = {
  AmountRow: [
    {
      title: 'a sum',
      // One plain row and one total row. The alternative amount brings its own brackets, as part
      // of the text.
      Preview: () => (
        <View style={{ gap: 4 }}>
          <AmountRow label="Massage" amount="595 kr" />
          <AmountRow label="Total" amount="595 kr" alternativeAmount="(52 EUR)" isTotal />
        </View>
      ),
    },
  ],
  DetailsSection: [
    {
      title: 'two details that share a row',
      Preview: () => (
        <DetailsSection heading="Order">
          <DetailRow>
            <Detail label="Number" value="4711" />
            <Detail label="Date" value="1 March 2027" />
          </DetailRow>
        </DetailsSection>
      ),
    },
  ],
  ExchangeRate: [{ title: 'of the club', Preview: () => <ExchangeRate /> }],
  MConfirmTotal: [
    { title: 'an amount', Preview: () => <MConfirmTotal label="Total" total="1 299.5 kr" /> },
    { title: 'still reckoned', Preview: () => <MConfirmTotal label="price" total="" loading /> },
    {
      title: 'in two currencies',
      // Both amounts are finished text and nothing is converted here, so the pair has to be kept
      // in step by hand: 10 EUR at 7.5345 HRK gives 75.35 HRK.
      Preview: () => (
        <MConfirmTotal label="Total" total="75.35 HRK" totalInAlternativePrice="(10 EUR)" defaultCurrencyCode="HRK" />
      ),
    },
  ],
  MCustomer: [
    {
      title: 'who bought',
      // The long hyphenated name and e-mail address show how the rows cope with little width. The
      // customer number is a string here, while MPersonalDetails below gets a number.
      Preview: () => (
        <MCustomer
          name="Anna-Karin Lindström-Björkhagen"
          customerNumber="10042"
          email="anna-karin.lindstrom@otter.test"
          mobileNumber="+46 701234567"
          address="Ringvägen 100 118 60 Stockholm Sweden"
        />
      ),
    },
  ],
  MDiscountInfo: [
    { title: 'a coupon', Preview: () => <MDiscountInfo title="Coupon code MAY added Successfully" amount="-100 kr" /> },
  ],
  MDiscountLink: [
    {
      title: 'all ways',
      // Switches on the three flags together, so that the ways to get a discount appear side by
      // side.
      Preview: () => (
        <MDiscountLink
          valueCardEnabled
          valueCardBannerEnabled
          couponCodeEnabled
          onPressValueCardAdd={noop}
          onPressCouponCodeAdd={noop}
        />
      ),
    },
  ],
  MFacilityDetails: [
    { title: 'a facility', Preview: () => <MFacilityDetails facility={{ id: 1, name: 'Kobalune Södermalm' }} /> },
  ],
  MNoShowFeeDetails: [{ title: 'one fee', Preview: () => <MNoShowFeeDetails price="100 kr" quantity={1} /> }],
  MOrderDetails: [
    {
      title: 'an order to pay later',
      // Has neither a payment method nor a receipt number, unlike the MReceiptDetails sample, as
      // nothing has been paid yet.
      Preview: () => (
        <MOrderDetails date="03/01/2027 10:00 AM" orderNumber="100234" facilityName="Kobalune Södermalm" />
      ),
    },
  ],
  MPDFView: [
    {
      title: 'a page',
      // The PDF travels inside the URL as base64, so the sample needs neither a file nor a server.
      // btoa throws on characters above U+00FF, which limits what pdfText may contain. The box
      // gives the viewer a fixed height of 260.
      Preview: () => (
        <View style={{ height: 260 }}>
          <MPDFView url={`data:application/pdf;base64,${btoa(pdfText)}`} />
        </View>
      ),
    },
  ],
  MPaidInfo: [{ title: 'by two means', Preview: () => <MPaidInfo total="595 kr" payments={payments} /> }],
  MPersonalDetails: [
    {
      title: 'a member',
      Preview: () => (
        <MPersonalDetails
          name="Anna Otter"
          phone="+46 701740605"
          address="Medborgarplatsen 25 118 26 Stockholm Sweden"
          email="anna@otter.test"
          customerNumber={4711}
        />
      ),
    },
  ],
  MReceiptDetails: [
    {
      title: 'the top of a receipt',
      Preview: () => (
        <MReceiptDetails date="03/01/2027" orderNumber="100234" paymentMethod="Swish" receiptNumber="5512" />
      ),
    },
  ],
  MReceiptItem: [{ title: 'a membership', Preview: () => <MReceiptItem {...membership} /> }],
  MReceiptItemList: [
    {
      title: 'memberships',
      // The second entry leaves out boundUntil, so an item with a binding date stands next to one
      // without.
      Preview: () => (
        <MReceiptItemList
          heading="Subscriptions"
          receiptItems={[membership, { title: 'Towel', description: '2 pcs', price: '98 kr' }]}
        />
      ),
    },
  ],
  MReceiptTotalInfo: [
    { title: 'two rates', Preview: () => <MReceiptTotalInfo total="595 kr" vatSums={vatSums} /> },
    {
      title: 'with an alternative currency',
      Preview: () => (
        <MReceiptTotalInfo
          total="595 kr"
          vatSums={vatSums}
          totalInAlternativePrice="(4483.03 HRK)"
          defaultCurrencyCode="EUR"
        />
      ),
    },
  ],
  MSellerDetails: [
    {
      title: 'who sold',
      // The seller is given as a JavaScript string in braces, because \n in a plain quoted JSX
      // attribute would stay a backslash and an n instead of breaking the line.
      Preview: () => (
        <MSellerDetails
          seller={'Kobalune Friskvård AB \nGötgatan 78 118 30 Stockholm \nSweden '}
          vatNumber="556677-8899"
          email="receipts.and.invoices@kobalune.test"
          phoneNumber="+46 812345678"
        />
      ),
    },
  ],
  MTotalInfo: [
    { title: 'today', Preview: () => <MTotalInfo total="450 kr" /> },
    { title: 'today and in all', Preview: () => <MTotalInfo total="299 kr" totalCost="3588 kr" /> },
    {
      title: 'in another currency, too',
      // The total cost is twelve times the total, 12 × 30 = 360 EUR, just as 3588 kr is 12 × 299
      // kr in the sample before.
      Preview: () => (
        <MTotalInfo
          total="30 EUR"
          totalInAlternativePrice="(226.04 HRK)"
          totalCost="360 EUR"
          totalCostInAlternativePrice="(2712.42 HRK)"
          defaultCurrencyCode="EUR"
        />
      ),
    },
  ],
};
