/*
 * Plays the download controls for chapters and single levels against a set of content servers that
 * offers just two levels of Pell2. The constructor hands these servers and a network to a new
 * game, then opens a bare page with a camera and a canvas, on which each test puts the widget it
 * needs. The tests click through the game's hand, answer the question that comes up, and compare
 * which of the widget's three buttons is shown.
 */
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>The controls with which players keep levels on their device.</summary>
public sealed class DownloadWidgetTests : IDisposable
{
    /// <summary>
    /// Static, so the scenes are planned once for the class. The fields below belong to one test,
    /// since xunit makes a new instance for each, and a held download can't reach the next one.
    /// </summary>
    private static readonly HostOptions content = PlannedScenes.Open(LocalizationManager.ShellWords, InterfaceBook.Template);

    private readonly ContentServers servers = new ContentServers().Offer("Pell2/Level01", "Pell2/Level02");
    private readonly ShellGame game;
    private readonly SceneObject page;

    public DownloadWidgetTests()
    {
        game = new(prepare: _ => (OutsideServices.Current.Web, OutsideServices.Current.Network) = (servers, new Cable()), content: content);
        var scene = game.Host.Scenes.Open("page");
        scene.AddRoot("camera").Add<Camera>();
        page = scene.AddRoot("canvas").Add<Canvas>().Object;
        game.Step(5);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void AChapterComesAndGoesAsThePlayerLikes()
    {
        var widget = page.ChapterDownload();
        widget.SetCurrentLevelCategory((int)EnumLevelCategory.Pell2);
        game.Step();
        AssertShown(widget, "download");

        // Held back, the download stays unfinished, so that the cancel button and a progress can
        // be seen. The second round, with the same waits but nothing held, is already at "remove".
        servers.IsHolding = true;
        game.Hand.Click(widget.DownloadButton!.Object).Wait(0.5f);
        // The click alone starts nothing; only the yes does.
        AssertShown(widget, "download");
        Answer(yes: true);
        AssertShown(widget, "cancel");
        Assert.Equal(0.25f, widget.DownloadProgress!.Value, 0.05f);

        game.Hand.Click(widget.CancelButton!.Object).Wait(0.2f);
        AssertShown(widget, "download");
        // Let go only after the cancelling, so the next download has to start anew and asks its
        // question again.
        servers.LetGo();
        game.Hand.Click(widget.DownloadButton.Object).Wait(0.5f);
        Answer(yes: true);
        AssertShown(widget, "remove");
        // The two offered levels of Pell2 are kept under their running numbers, 26 and 27.
        Assert.Equal([26, 27], game.Data.gameData.DownloadedPellLevels);
    }

    [Fact]
    public void WhoeverDoesNotWantToBeAskedIsNotAsked()
    {
        var widget = page.LevelDownload();
        widget.SetCurrentLevelNumber(26);
        game.Hand.Frame().Click(widget.DownloadButton!.Object).Wait(0.5f);
        // The toggle counts even though the answer is no: nothing is loaded now, but the next
        // click downloads without an answer.
        game.Hand.Click(Question.Middle!.GetBelow<Toggle>()!.Object);
        Answer(yes: false);
        AssertShown(widget, "download");

        game.Hand.Click(widget.DownloadButton.Object).Wait(0.5f);
        AssertShown(widget, "remove");
        Assert.True(game.Data.gameData.DontShowDownloadLevelPanel);
    }

    [Theory]
    [InlineData(EnumLevelCategory.Pell1, false)]        // has only the level that comes with the game
    [InlineData(EnumLevelCategory.Pell2, true)]
    [InlineData(EnumLevelCategory.Pell3, false)]
    public void OnlyAChapterWithLevelsOnTheServersHasControls(EnumLevelCategory chapter, bool isShown)
    {
        var widget = page.ChapterDownload();
        widget.SetCurrentLevelCategory((int)chapter);
        Assert.Equal(isShown, widget.DownloadButton!.Object.IsShown);
    }

    [Theory]
    [InlineData(1, false)]      // comes with the game
    [InlineData(28, false)]     // is still to come
    [InlineData(27, true)]
    public void OnlyWhatCanBeDownloadedHasControls(int level, bool isShown)
    {
        var widget = page.LevelDownload();
        widget.SetCurrentLevelNumber(level);
        Assert.Equal(isShown, widget.DownloadButton!.Object.IsShown);
    }

    private Question Question => game.Host.Scenes.Find<Question>()!;

    /// <summary>
    /// Looks the question up at the moment of the call and fails with an exception if none is open,
    /// so each answer also proves that the player was asked.
    /// </summary>
    private void Answer(bool yes) => game.Hand.Click((yes ? Question.Go : Question.Stay)!.Object).Wait(0.5f);

    private static void AssertShown(AddressableDownloadProgress widget, string button)
    {
        // Joins the names of all shown buttons, so a second visible one fails too, as in "download
        // cancel". A button that is null counts as hidden.
        var shown = new Dictionary<string, PushButton?> { ["download"] = widget.DownloadButton, ["cancel"] = widget.CancelButton, ["remove"] = widget.RemoveButton };
        Assert.Equal(button, string.Join(' ', shown.Where(part => part.Value?.Object.IsShown == true).Select(part => part.Key)));
    }
}
