import { toList } from '@/app'
import type { CommentRecord } from '@/records/discussion'
import type { CommentPart, VideoComment } from '@/records/short-video'

const signs: Record<string, string> = { '&': '&amp;', '<': '&lt;', '"': '&quot;' }
const escaped = (text = '') => text.replace(/[&<"]/g, (sign) => signs[sign])

/** The words and small pictures of a comment as rich text; what somebody has typed stays text. */
export function partsToHtml(parts: CommentPart[] | string): string {
  if (typeof parts === 'string') return escaped(parts)
  return toList(parts)
    .map(({ type, content }) =>
      type === 'image' ? `<img src="${escaped(content)}" alt="">` : escaped(content),
    )
    .join('')
}

/** Whether somebody has typed this; the faces in it may have become pictures. */
export function isWritten(parts: CommentPart[] | string, typed: string): boolean {
  if (typeof parts === 'string') return parts === typed
  return toList(parts).every(({ type, content }) => type === 'image' || typed.includes(content))
}

export function withHtml({ replylist, ...comment }: VideoComment): CommentRecord {
  return {
    ...comment,
    content: partsToHtml(comment.content),
    replylist: toList(replylist).map((reply) => ({ ...reply, content: partsToHtml(reply.content) })),
  }
}

/** Somebody in the line of newest comments: "***cd". */
export const veiled = (nickname = '') => `***${[...nickname].slice(2).join('')}`
