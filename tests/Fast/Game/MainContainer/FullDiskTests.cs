/*
 * Lets a disk held in memory refuse to write while coins come in, and follows the warning until
 * writing works again. The hook in disk.Before decides before each operation whether it fails; a
 * second game on a copy of the disk then shows what was really saved. The other test asks for a
 * save folder at an impossible place and reads the error.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using Orvel_Kestrin;
using UTF;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

public sealed class FullDiskTests
{
    private static readonly HostOptions content = PlannedScenes.Open(UtilityData.popSceneName);

    /// <summary>
    /// Error numbers of the system, Windows first and then Unix. They travel as the HResult of the
    /// IOException, which tells a full disk from a read-only one.
    /// </summary>
    private static readonly int noSpace = OperatingSystem.IsWindows() ? 112 : 28, readOnly = OperatingSystem.IsWindows() ? 19 : 30;

    /// <summary>Whoever plays on while nothing is saved reads why, once, and loses nothing when he has made room.</summary>
    [Theory]
    [InlineData(true, "Your disk is full.")]
    [InlineData(false, "The game may no longer write into its folder.")]
    public void ThePlayerIsTold(bool isFull, string words)
    {
        var disk = new MemoryDisk();
        using var game = new ShellGame(disk, content: content);
        game.Hand.Wait(1);
        // The second round shows that the warning comes again after a recovery. Each round earns 5
        // coins, hence 10 at the end.
        for (var time = 0; time < 2; time++)
        {
            disk.Before = (operation, _) =>
            {
                if (operation.StartsWith("Write"))
                    throw new IOException("The disk refuses.", isFull ? noSpace : readOnly);
            };
            game.Data.AddGoldCoinCount(5, -1);
            game.Hand.Wait(3);
            if (time == 1)          // nobody has read it yet
                game.Host.Scenes.Unload(game.Host.Scenes.Active!);
            game.Hand.Wait(1);
            var page = game.Host.Scenes.Find<PopUpPage>()!;
            Assert.Contains(page.Object.AllBelow<Label>(), label => label.Text.StartsWith(words));
            page.Close();
            // Writing still fails here, yet no second page may come up.
            game.Hand.Wait(3);
            Assert.Null(game.Host.Scenes.Find<PopUpPage>());

            disk.Before = null;
            game.Hand.Wait(2);
        }
        using var next = new ShellGame(disk.Copy());
        Assert.Equal(10, next.Data.gameData.GoldCoinCount);
    }

    /// <summary>A save folder that can't be had is named, with what the player can do.</summary>
    [Fact]
    public void ANameThatIsAFileIsNoFolder()
    {
        var file = Path.GetTempFileName();
        // A file stands where the parent folder should be, so the folder can't be made.
        var error = Assert.Throws<SaveFolderException>(() => new FolderDisk(Path.Combine(file, "Ada")));
        Assert.Contains(file, error.Message);
        Assert.DoesNotContain("Another running game", error.Message);
        File.Delete(file);
    }
}
