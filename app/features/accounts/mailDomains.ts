/** Domains of the mail providers that most families use, the commonest first. */
export const MAIL_DOMAINS = `
  gmail.com yahoo.com hotmail.com outlook.com icloud.com aol.com live.com msn.com me.com comcast.net mac.com att.net
  sbcglobal.net verizon.net ymail.com rocketmail.com bellsouth.net cox.net charter.net earthlink.net optonline.net
  googlemail.com mail.com email.com gmx.com gmx.net gmx.de gmx.at gmx.ch gmx.us gmx.es web.de t-online.de freenet.de
  proton.me protonmail.com pm.me hey.com zoho.com fastmail.com fastmail.fm tutanota.com yandex.com yandex.ru mail.ru
  qq.com 163.com 126.com naver.com hanmail.net aim.com juno.com netzero.net frontier.com frontiernet.net
  windstream.net centurylink.net embarqmail.com roadrunner.com twc.com suddenlink.net mindspring.com prodigy.net
  prodigy.net.mx outlook.es hotmail.es yahoo.es live.com.mx yahoo.com.mx hotmail.com.mx outlook.com.mx telefonica.net
  terra.es yahoo.com.ar hotmail.com.ar live.com.ar fibertel.com.ar yahoo.com.co hotmail.co yahoo.com.br uol.com.br
  bol.com.br terra.com.br hotmail.co.uk yahoo.co.uk live.co.uk outlook.co.uk btinternet.com virginmedia.com sky.com
  talktalk.net hotmail.fr yahoo.fr live.fr orange.fr free.fr laposte.net hotmail.it yahoo.it libero.it virgilio.it
  yahoo.ca hotmail.ca live.ca rogers.com shaw.ca sympatico.ca telus.net yahoo.com.au bigpond.com optusnet.com.au
  xtra.co.nz yahoo.co.in rediffmail.com
`
  .trim()
  .split(/\s+/);
