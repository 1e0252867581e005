/** The other half of the local server's key, and what it mixes into its signatures. Both are public: no release has them. */
export const DEVELOPMENT_KEY = `-----BEGIN PUBLIC KEY-----
MIIBIjANBgkqhkiG9w0BAQEFAAOCAQ8AMIIBCgKCAQEAj/WFA2WXHzIKNuxEQPlp
f3tRpLifMo+/RQbh1P87A44A26C0a8JuYuwbHMANKmNFgtL3NRuRHPKc/XVOcfMc
4Fn9CCuM24hzmp4nULw9he75OwXOjQJEXBiCd6A5Nt5nBCJKLYpibdY6EMvVzjcf
fWZ3BwKVKTrvgvGa9LSd1Teh9F8fbH1QYeogma+ppr6JiEqXrQwkmOjSpIncHZXs
IOx15dx9lAZOvX28LHZaUOFb8gvzdj958pvWGy1+2mIkMmiA+ttMp5Z+Lw6KkAJ4
karuXETv7N7E9UKqxWhpolRf5/OIFk2fCqObPJ/yBu742ma0sBXqlI631mxpL+8Q
HQIDAQAB
-----END PUBLIC KEY-----
`;
export const DEVELOPMENT_SIGNING_TEXT = 'norvaword-mobile-gateway-development';
