/*
 * Makes up any number of player records from fixed tables, the same ones on each call, to test
 * layouts with awkward names.
 */
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>Players for pictures of pages: with names in many scripts, short and long.</summary>
internal static class Crowd
{
    private static readonly string[] names =
    [
        "Mira", "Old Tobias", "جمانة", "さくら", "Σοφία", "Каролина Белозерская", "The lighthouse keeper's grand-daughter", "דניאל", "소라", "ฟ้าใส",
        "李小龙", "अनन्या", "Łucja", "Þór", "W",
    ];

    private static readonly string[] places = ["Brindle Cove", "Saltmarsh", "", "Llanfairpwllgwyngyll", "東町"];

    /// <summary>
    /// Names repeat after 15 and places after 5, but ids follow i and stay distinct. For i = 1 it
    /// gives TOWN0001, Old Tobias, Saltmarsh.
    /// </summary>
    public static List<PlayerRecord> Of(int count) =>
    [
        .. Enumerable.Range(0, count).Select(i => new PlayerRecord(
            i % 4 == 1 ? $"TOWN{i:0000}" : $"PLAY{i:0000}", names[i % names.Length], i, "", i * 7 % 900, i * 3 % 60, "Kestrin Isles", "Hollowmere", places[i % places.Length])),
    ];
}
