using UTF;

namespace Orvel_Kestrin;

/// <summary>Where downloaded content comes from. All servers hold the same files under the same names, like the folder of a bake.</summary>
public static class AddressableLink
{
    private const string Folder = "/hollowmere/androidassets/";

    /// <summary>The addresses of a file in the order in which they are tried: the alternate server, then the makers' own.</summary>
    /// <param name="hasTwins">Some regions have twins of both servers; the stand-alone games don't lie there.</param>
    public static string[] AddressesOf(string file, bool hasTwins = true)
    {
        var here = Deployment.Current;
        var own = Array.Find(here.ChapterServers, servers => file.StartsWith($"{servers.Chapter}/", StringComparison.Ordinal)) ?? new();
        string[] servers = hasTwins && IsRegional
            ? [Either(own.RegionalAlternateContentServer, here.RegionalAlternateContentServer), Either(own.RegionalContentServer, here.RegionalContentServer)]
            : [Either(own.AlternateContentServer, here.AlternateContentServer), Either(own.ContentServer, here.ContentServer)];
        return [.. servers.Select(server => server + Folder + file)];

        static string Either(string own, string all) => own is "" ? all : own;
    }

    // Until this run has found out where the player is, the last one knows.
    private static bool IsRegional => UtilityData.isInRussia || DataManager.Instance.gameData.isInRussia;
}
