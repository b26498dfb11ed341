/** How a withdrawal stands, in the member's logs and in the back office alike. */
export function withdrawState(status: unknown): string {
  return ['审核中', '已审核', '已驳回', '已打款'][parseInt(String(status))] ?? ''
}
