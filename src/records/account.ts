/** The operator's look of the account pages. */
export interface LoginSettings {
  /** 1: the ground has a colour, otherwise a picture. */
  bgtype?: number | string
  bgcolor?: string
  bgimg?: string
  cardcolor?: string
  titlecolor?: string
  titletype?: string
  codecolor?: string
  /** 1: the theme's colour, 2: `btncolor`. */
  btntype?: number | string
  btncolor?: string
  btnwordcolor?: string
  regpwdbtncolor?: string
  /** The words before the names of the agreements, their colour, and the names' colour. */
  xytipword?: string
  xytipcolor?: string
  xycolor?: string
  wxicon?: string
  wxtext?: string
}

/** The member who invited the visitor. */
export interface Inviter {
  headimg?: string
  nickname?: string
  yqcode?: string
}

/** What the server says of login and registration. */
export interface AccountSettings {
  loginset_data?: LoginSettings
  /** By password, by code, through WeChat, Apple and Google. */
  logintype_1?: number | string
  logintype_2?: number | string
  logintype_3?: number | string
  logintype_4?: number | string
  logintype_6?: number | string
  google_client_id?: string
  xystatus?: number | string
  xyagree_type?: number | string
  xyname?: string
  xycontent?: string
  xyname2?: string
  xycontent2?: string
  logo?: string
  name?: string
  reg_invite_code?: number | string
  reg_invite_code_text?: string
  parent?: Inviter | ''
}

/** What an account that signed in elsewhere still lacks; 1 may be skipped. */
export interface MissingParts {
  login_bind?: number | string
  login_setnickname?: number | string
}
