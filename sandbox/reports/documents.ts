import type { UserProfile } from '@orlavo/shared-types/profile';
import type { ReportGenerationStatus } from '@orlavo/shared-types/report';
import type { CreateReportPurchaseRequest } from '@orlavo/shared-types/report-purchase';
import { newId } from '../people/people';
import { type Store, shelf } from '../store';
import type { ReportType } from './catalog';

/** What a report's pages, or a portrait, are made from. */
export interface ReportDocument {
  id: string;
  code: string;
  personId: string;
  reportType: ReportType;
  profiles: UserProfile[];
  orderedAt: string;
  soulmateTargetGender?: CreateReportPurchaseRequest['soulmateTargetGender'];
  /** A portrait is fetched under the id of its purchase. Null for every other report. */
  resultId: string | null;
  generationStatus: ReportGenerationStatus;
}

export const reportDocuments = shelf(() => new Map<string, ReportDocument>());

type Commission = Pick<ReportDocument, 'personId' | 'reportType' | 'profiles' | 'soulmateTargetGender'>;

/** Every paid order gets its document here, as it turns "generating". `delivery.ts` then ends its generation. */
export function openReportDocument(store: Store, purchaseId: string, commission: Commission): ReportDocument {
  const document: ReportDocument = {
    ...commission,
    id: newId(),
    code: newId(),
    orderedAt: store.clock.iso(),
    resultId: commission.reportType === 'soulmate_portrait' ? purchaseId : null,
    generationStatus: 'processing',
  };
  store.get(reportDocuments).set(document.id, document);
  return document;
}
