/*
 * Keeps one text with a two-letter code for each country and the names by which services call it,
 * and splits it into pairs of code and names. Entries end with a semicolon, and further names of
 * the same country follow after a slash, so neither sign can be part of a name; commas and
 * brackets can, as in the entry for bq. A caller who has a name from some service can look through
 * all spellings to find the code. To add a spelling, append it to its entry with a slash and no
 * spaces around it, because the single names are not trimmed.
 */
namespace BrindleCove.Content.Shell;

/// <summary>The countries that players come from.</summary>
internal static class Countries
{
    // The code of each, and all that services call it.
    private const string Names = """
        ad Andorra; ae United Arab Emirates; af Afghanistan; ag Antigua and Barbuda; ai Anguilla; al Albania; am Armenia; ao Angola;
        aq Antarctica; ar Argentina; as American Samoa; at Austria; au Australia; aw Aruba; ax Åland Islands/Aland Islands; az Azerbaijan;
        ba Bosnia and Herzegovina; bb Barbados; bd Bangladesh; be Belgium; bf Burkina Faso; bg Bulgaria; bh Bahrain; bi Burundi; bj Benin;
        bl Saint Barthélemy/Saint Barthelemy; bm Bermuda; bn Brunei/Brunei Darussalam; bo Bolivia;
        bq Caribbean Netherlands/Bonaire, Sint Eustatius, and Saba; br Brazil; bs Bahamas/The Bahamas; bt Bhutan; bv Bouvet Island; bw Botswana;
        by Belarus; bz Belize; ca Canada; cc Cocos (Keeling) Islands; cd DR Congo/Democratic Republic of the Congo; cf Central African Republic;
        cg Congo/Congo Republic/Republic of the Congo; ch Switzerland; ci Côte d'Ivoire/Ivory Coast; ck Cook Islands; cl Chile; cm Cameroon;
        cn China; co Colombia; cr Costa Rica; cu Cuba; cv Cape Verde/Cabo Verde/Capo Verde; cw Curaçao/Curacao; cx Christmas Island; cy Cyprus;
        cz Czechia/Czech Republic; de Germany; dj Djibouti; dk Denmark; dm Dominica; do Dominican Republic; dz Algeria; ec Ecuador; ee Estonia;
        eg Egypt; eh Western Sahara; er Eritrea; es Spain; et Ethiopia; fi Finland; fj Fiji; fk Falkland Islands;
        fm Micronesia/Federated States of Micronesia; fo Faroe Islands; fr France; ga Gabon; gb United Kingdom; gd Grenada; ge Georgia;
        gf French Guiana; gg Guernsey; gh Ghana; gi Gibraltar; gl Greenland; gm Gambia/The Gambia; gn Guinea; gp Guadeloupe;
        gq Equatorial Guinea; gr Greece; gs South Georgia and South Sandwich Islands/South Georgia and the South Sandwich Islands; gt Guatemala;
        gu Guam; gw Guinea-Bissau; gy Guyana; hk Hong Kong; hm Heard and McDonald Islands/Heard Island and McDonald Islands; hn Honduras;
        hr Croatia; ht Haiti; hu Hungary; id Indonesia; ie Ireland; il Israel; im Isle of Man; in India; io British Indian Ocean Territory;
        iq Iraq; ir Iran; is Iceland; it Italy; je Jersey; jm Jamaica; jo Jordan; jp Japan; ke Kenya; kg Kyrgyzstan; kh Cambodia; ki Kiribati;
        km Comoros; kn Saint Kitts and Nevis; kp North Korea; kr South Korea/Republic of Korea; kw Kuwait; ky Cayman Islands; kz Kazakhstan;
        la Laos/Lao; lb Lebanon; lc Saint Lucia; li Liechtenstein; lk Sri Lanka; lr Liberia; ls Lesotho; lt Lithuania; lu Luxembourg; lv Latvia;
        ly Libya; ma Morocco; mc Monaco; md Moldova; me Montenegro; mf Saint Martin/Saint Martin (French part); mg Madagascar;
        mh Marshall Islands; mk North Macedonia/Macedonia; ml Mali; mm Myanmar/Burma; mn Mongolia; mo Macao/Macau; mp Northern Mariana Islands;
        mq Martinique; mr Mauritania; ms Montserrat; mt Malta; mu Mauritius; mv Maldives; mw Malawi; mx Mexico; my Malaysia; mz Mozambique;
        na Namibia; nc New Caledonia; ne Niger; nf Norfolk Island; ng Nigeria; ni Nicaragua; nl Netherlands/The Netherlands;
        no Norway/Svalbard and Jan Mayen; np Nepal; nr Nauru; nu Niue; nz New Zealand; om Oman; pa Panama; pe Peru; pf French Polynesia;
        pg Papua New Guinea; ph Philippines; pk Pakistan; pl Poland; pm Saint Pierre and Miquelon; pn Pitcairn Islands; pr Puerto Rico;
        ps Palestine/Palestinian Territory/Palestinian Territories/State of Palestine; pt Portugal; pw Palau; py Paraguay; qa Qatar;
        re Réunion/Reunion; ro Romania; rs Serbia; ru Russia/Russian Federation; rw Rwanda; sa Saudi Arabia; sb Solomon Islands; sc Seychelles;
        sd Sudan; se Sweden; sg Singapore; sh Saint Helena; si Slovenia; sk Slovakia; sl Sierra Leone; sm San Marino; sn Senegal; so Somalia;
        sr Suriname; ss South Sudan; st São Tomé and Príncipe/Sao Tome and Principe; sv El Salvador; sx Sint Maarten/Sint Maarten (Dutch part);
        sy Syria; sz Eswatini/Swaziland; tc Turks and Caicos Islands/Turks and Caicos; td Chad; tf French Southern Territories; tg Togo;
        th Thailand; tj Tajikistan; tl Timor-Leste/Timor Leste/East Timor; tm Turkmenistan; tn Tunisia; to Tonga; tr Türkiye/Turkey;
        tt Trinidad and Tobago; tv Tuvalu; tw Taiwan; tz Tanzania; ua Ukraine; ug Uganda; um U.S. Outlying Islands;
        us United States/United States of America; uy Uruguay; uz Uzbekistan; va Vatican City/Holy See;
        vc Saint Vincent and Grenadines/Saint Vincent and the Grenadines; ve Venezuela; vg British Virgin Islands; vi U.S. Virgin Islands;
        vn Vietnam/Viet Nam; vu Vanuatu; wf Wallis and Futuna; ws Samoa; xk Kosovo; ye Yemen; yt Mayotte; za South Africa; zm Zambia;
        zw Zimbabwe
        """;

    /// <summary>
    /// "cv Cape Verde/Cabo Verde/Capo Verde" becomes cv with three names: two characters of code,
    /// one space skipped, the rest cut at the slashes. Trimming removes the line breaks between
    /// entries, but not one inside a name. The last entry has no semicolon, since an empty entry
    /// after it would fail at the first slice. The text is split once, while Select runs anew on
    /// each pass: every loop gets fresh lists, changes to them are lost, and a malformed entry
    /// throws only when a loop reaches it. Callers who search often should keep a copy.
    /// </summary>
    public static IEnumerable<(string Code, List<string> Names)> All { get; } =
        Names.Split(';', StringSplitOptions.TrimEntries).Select(country => (country[..2], country[3..].Split('/').ToList()));
}
