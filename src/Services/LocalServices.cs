using BrindleCove.Engine;
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>
/// Stand-ins for everything outside the game, inside the program: web backend, server clock, accounts, leaderboards, content. They keep what they
/// know in one file, which several running games may share; so two players on one machine can be friends.
/// </summary>
public static class LocalServices
{
    /// <summary>Puts the stand-ins into the running game.</summary>
    /// <param name="database">File with the stand-ins' memory; "" keeps it in this run.</param>
    /// <param name="contentFolder">Baked bundles that the content servers offer.</param>
    /// <param name="playerName">Name that the player has on this machine.</param>
    public static void Install(string database, string contentFolder, string playerName)
    {
        var host = GameHost.Current;
        var memory = new ServiceDatabase(database);
        var services = OutsideServices.Current;
        services.Web = new LocalWeb(memory, contentFolder, clock: host.Options.IsTest ? () => host.Clock.DeviceTime : () => DateTime.UtcNow,
            isBeside: !host.Options.IsTest);
        services.Network = new DeviceNetwork();
        services.GameService = new LocalAccounts(memory, DeviceId.Current, playerName);
        services.Leaderboards = new LocalLeaderboards(memory, DeviceId.Current);
    }
}
