using BrindleCove.Engine;
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>
/// Stand-ins for everything outside the game, inside the program: web backend, server clock, accounts, leaderboards,
/// content. They keep what they know in one file, which several running games may share; so two players on one machine
/// can be friends.
/// </summary>
public static class LocalServices
{
    /// <summary>Puts the stand-ins into the running game.</summary>
    /// <param name="database">File with the stand-ins' memory; "" keeps it in this run.</param>
    /// <param name="contentFolder">Baked bundles that the content servers offer.</param>
    /// <param name="playerName">Name that the player has on this machine.</param>
    /// <param name="prepare">Is called with the name of each scene before its bundle is sent, on any thread, to bring it.</param>
    public static void Install(string database, string contentFolder, string playerName, Action<string>? prepare = null)
    {
        var host = GameHost.Current;
        Func<DateTime> clock = host.Options.IsTest ? () => host.Clock.DeviceTime : static () => DateTime.UtcNow;
        var memory = new ServiceDatabase(database, clock);
        host.State<Held>().Memory = memory;
        var services = OutsideServices.Current;
        var isBeside = !host.Options.IsTest;
        services.Web = new Townsfolk(memory, new LocalWeb(memory, contentFolder, prepare, clock, isBeside, host.Log.Warning), isBeside, host.Log.Warning);
        if (prepare is not null)
            services.ContentPatience = 600;         // a level may have to be painted first
        services.Network = new DeviceNetwork();
        var account = new WebGameService(Deployment.Keeper is null ? playerName : Deployment.Current.Account);
        (services.GameService, services.Leaderboards, services.SavedGames) = (account, new WebLeaderboards(account), new WebSavedGames(account));
        services.Consent = new LocalConsent(host);
        (services.Adverts, services.Analytics) = (new TownNotices(), new WebAnalytics());
    }

    /// <summary>What goes with the game.</summary>
    private sealed class Held : IDisposable
    {
        public ServiceDatabase? Memory;

        public void Dispose() => Memory?.Dispose();
    }
}
