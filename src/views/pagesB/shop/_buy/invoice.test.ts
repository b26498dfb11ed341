/*
 * Checks that checkInvoice names the first fault of a request, or gives false when there is none.
 */
import { expect, it } from 'vitest'
import { checkInvoice, newInvoice } from './invoice'

/**
 * Each request builds on the one before it, so a row can spoil one field and know that nothing
 * else is at fault.
 */
const person = { ...newInvoice, invoice_name: '林晓夏', mobile: '13812345678' }
const company = { ...person, name_type: 2, tax_no: '91330100' }
const special = {
  ...company,
  invoice_type: 2,
  address: '路',
  tel: '0571',
  bank_name: '行',
  bank_account: '1',
}

it.each([
  [false, person],
  [false, special],
  ['请填写抬头名称', { ...person, invoice_name: '' }],
  ['请填写公司税号', { ...company, tax_no: '' }],
  ['请填写注册地址', { ...special, address: '' }],
  ['请填写银行账号', { ...special, bank_account: '' }],
  [['手机号码有误，请重填', '接收手机'], { ...person, mobile: '138' }],
  [['邮箱有误，请重填', '接收邮箱'], { ...person, email: 'a@b' }],
  [['手机号和邮箱请填写其中一个', '接收手机'], { ...person, mobile: '' }],
])('%s', (fault, request) => expect(checkInvoice(request)).toEqual(fault))
