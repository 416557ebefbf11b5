using BrindleCove.Engine;
using Orvel_Kestrin;
using UTF;
using Xunit;
using static BrindleCove.Tests.Game.MainContainer.Mood;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>Levels on their way onto the device, over bad lines and through sudden ends.</summary>
public sealed class DownloadTests
{
    private const int PatienceFrames = 22 * 60;

    private readonly ContentServers servers = new ContentServers().Offer("Pell1/Level02", "Pell1/Level03", "Pell2/Level01");

    [Theory]
    [InlineData(Works, Refuses, DownloadEnd.Done, 1)]
    [InlineData(Refuses, Works, DownloadEnd.Done, 2)]
    [InlineData(IsGone, Works, DownloadEnd.Done, 2)]
    [InlineData(IsSilent, Works, DownloadEnd.Done, 2)]
    [InlineData(StopsHalfway, Works, DownloadEnd.Done, 2)]
    [InlineData(SendsRubbish, Works, DownloadEnd.Done, 2)]
    [InlineData(Refuses, IsSilent, DownloadEnd.Failed, 2)]
    [InlineData(SendsRubbish, StopsHalfway, DownloadEnd.Failed, 2)]
    public void TheOtherServerIsAskedOnce(Mood alternate, Mood orvel, DownloadEnd end, int requests)
    {
        (servers.Moods["alternate"], servers.Moods["orvel"]) = (alternate, orvel);
        using var game = Play();
        var download = Manager.OnStartDownloadPellLevel(2);
        game.Step(2 * PatienceFrames);

        Assert.Equal(end, download.End);
        Assert.Equal(new[] { "alternate Pell1/Level02.bundle", "orvel Pell1/Level02.bundle" }[..requests], servers.Requests);
        var isHere = end is DownloadEnd.Done;
        Assert.Equal(isHere, game.Disk.FileExists(AddressableBundleName.PathOf("Pell1/Level02")));
        Assert.Equal(isHere ? [2] : [], game.Data.gameData.DownloadedPellLevels);
        Assert.Empty(game.Data.gameData.DownloadingPellLevels);
        Assert.False(game.Disk.FolderExists("Unfinished"));
    }

    private static AddressableDownloadManager Manager => AddressableDownloadManager.Instance!;

    private ShellGame Play(IDisk? disk = null)
    {
        var game = new ShellGame(disk, _ => OutsideServices.Current.Web = servers);
        game.Step(5);
        return game;
    }
}
