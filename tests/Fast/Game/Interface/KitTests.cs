/*
 * Builds interface parts on an empty page of a test host, works them with a simulated pointer and
 * keyboard, and checks what was clicked, shown or laid out. The constructor opens the page before
 * a test adds anything, so the parts join a scene that is already running. xUnit makes a new
 * instance for each test case, so host, hand and page are not shared between cases. Panels, tips
 * and counters take host time to change, which is why waits stand between an action and its check.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Playthrough;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Pages that are built from the interface's parts.</summary>
public sealed class KitTests : IDisposable
{
    /// <summary>
    /// Field initialisers run before the constructor body, so the host exists by the time the hand
    /// is made for it.
    /// </summary>
    private readonly GameHost host = new(new() { IsTest = true, Fonts = TestFonts.Book });
    private readonly Hand hand;
    private readonly SceneObject page = new("page");

    public KitTests()
    {
        hand = new Hand(host);
        var camera = new SceneObject("camera");
        camera.Add<Camera>();
        page.Add<Canvas>();
        host.Scenes.Open("test", camera, page);
    }

    [Fact]
    public void APopUpCoversThePageUntilItIsClosed()
    {
        // One log for all handlers, so the asserts check the order of events as well as their
        // number.
        var clicks = new List<string>();
        page.Button("Play", plate: Plate.Main).At(Side.BottomEnd, 48, 48, 400, 90).Clicked.Add(() => clicks.Add("play"));
        var question = page.Question("Leave?", "Your place is kept.", "Leave", "Stay");
        question.Go!.Clicked.Add(() => clicks.Add("leave"));
        question.Stay!.Clicked.Add(() => clicks.Add("stay"));
        question.Panel!.Closed.Add(() => clicks.Add("closed"));

        hand.Tap(Key.Enter);
        question.Ask();
        // The first Enter gives "stay", so the question opens with Stay in focus. Left moves to
        // Leave and the second Enter gives "leave". These handlers only write to the log, and
        // neither answer closes the question by itself.
        hand.Wait(0.5f).Tap(Key.Enter).Tap(Key.Left).Tap(Key.Enter);
        hand.Click(question.Panel.CloseButton!.Object);
        Assert.Equal(["play", "stay", "leave"], clicks);
        // "closed" is not yet in the log right after the click on the close button; it comes
        // during this wait. Only then does Enter reach Play on the page again.
        hand.Wait(0.5f).Tap(Key.Enter);
        Assert.Equal(["play", "stay", "leave", "closed", "play"], clicks);
        Assert.False(question.Object.IsShown);
    }

    [Fact]
    public void APanelWithMoreRowsThanTheScreenScrolls()
    {
        var panel = page.Panel(600, 0, "Rows");
        var rows = panel.FittedColumn(14, new(56));
        var clicks = 0;
        for (var i = 0; i < 20; i++)
            rows.Button($"{i}").Sized(400, 80);
        rows.Button("last").Sized(400, 80).Clicked.Add(() => clicks++);
        // The last row can be clicked only after the wheel has brought it into view, and the wait
        // lets the scrolling finish.
        hand.Wait(0.1f).PointAt(panel.Object).Wheel(-20).Wait(1).Click(rows.Children[^1]);
        Assert.Equal(1, clicks);
        // The panel was given no height of its own. Its 21 rows of 80 make 1,680 before any
        // spacing, yet it has to end at least 80 short of the screen's height.
        Assert.InRange(panel.Object.Box!.Height, 900, host.Screen.Size.Y - 80);
    }

    [Fact]
    public void OnlyTheInnermostTipSpeaks()
    {
        var track = page.Button("Gold").At(Side.Middle, 0, 0, 600, 400).Object.Tells("Gold");
        var button = track.Button("×3").At(Side.Middle, 0, 0, 100, 80).Object.Tells("Three times");
        // The track reaches 300 to each side of the middle and the button on it only 50, so 200 to
        // the right is still on the track but clear of the button.
        hand.Wait(0.1f).PointAt(track).MoveBy(200, 0).Wait(1);
        Assert.Equal("Gold", Said());
        hand.PointAt(button).Wait(1);
        Assert.Equal("Three times", Said());
        // Leaves both parts and then lands straight on the button, so the result does not depend
        // on having rested on the track first.
        hand.MoveTo(default).Wait(1).PointAt(button).Wait(1);
        Assert.Equal("Three times", Said());

        // Looks through the roots of all scenes, wherever the bubble is kept, and fails on no
        // bubble as well as on two.
        string Said() => Assert.Single(host.Scenes.All.SelectMany(scene => scene.Roots).SelectMany(root => root.AllBelow<Bubble>())).Text!.Text;
    }

    /// <summary>A click ends it, and what comes under the pointer by that waits until the player moves.</summary>
    [Fact]
    public void ATipSpeaksOnlyToWhoHasAsked()
    {
        var door = page.Button("Store").At(Side.Middle, 0, 0, 400, 100);
        door.Object.Tells("All is free.");
        // The click puts a second button with the same box over the door, so another part with a
        // tip lies under a pointer that has not moved.
        door.Clicked.Add(() => page.Button("Gold").At(Side.Middle, 0, 0, 400, 100).Object.Tells("Gold"));
        hand.Wait(0.1f).PointAt(door.Object).Wait(1);
        Assert.NotNull(host.Scenes.Find<Bubble>());
        hand.Press().Release().Wait(1);
        Assert.Null(host.Scenes.Find<Bubble>());
        // 20 to the side is still on the 400 wide button, so it is the movement and not a new
        // target that brings the tip.
        hand.MoveBy(20, 0).Wait(1);
        Assert.Equal("Gold", host.Scenes.Find<Bubble>()!.Text!.Text);
    }

    /// <summary>Under its thing if there is room, else over it, else at the end of the row.</summary>
    [Theory]
    [InlineData(300, "", 0, -1)]
    [InlineData(300, "under", 0, 1)]
    [InlineData(40, "", 0, -1)]
    [InlineData(40, "under", -1, 0)]
    public void ATipCoversNoButton(float fromTop, string button, int across, int up)
    {
        var row = page.Row(16).At(Side.TopEnd, 100, fromTop, 400, 56);
        row.Button("Coins").Sized(150, 56);
        var thing = row.AddChild("keys").Sized(150, 56).Tells("Neighbours lose their keys.");
        thing.Require<Tip>().Row = row;
        // The row is 56 high and this button begins 70 below the row's top, which leaves only 14
        // between them, so the place under the thing is taken.
        if (button != "")
            page.Button("Close").At(Side.TopEnd, 100, fromTop + 70, 400, 60);
        // Makes the tip speak directly, without a pointer resting on the thing.
        thing.Require<Tip>().Say(5);
        hand.Wait(1);
        var bubble = host.Scenes.Find<Bubble>()!.Object;
        var way = bubble.Box!.Centre - thing.Box!.Centre;
        // Reduces the way from thing to bubble to signs, with up as positive: (0, -1) is under it,
        // (0, 1) over it and (-1, 0) beside it at the same height. Across, an offset below the
        // bubble's width / 200 counts as 0, so a bubble that is shifted a little still passes as
        // under or over.
        Assert.Equal((across, up), (Math.Abs(way.X) < bubble.Box.Width / 200 ? 0 : Math.Sign(way.X), Math.Abs(way.Y) < 0.01f ? 0 : Math.Sign(way.Y)));
    }

    [Theory]
    [InlineData(false, 0)]      // the second half of a double click
    [InlineData(true, 1)]
    public void WhoHasGoneBackMeansWhatLiesThereNow(bool goesBack, int clicks)
    {
        var clicked = 0;
        var (below, above) = (page.Button("Below").At(Side.Middle, 0, 0, 400, 100), page.Button("Above").At(Side.Middle, 0, 0, 400, 100));
        below.Clicked.Add(() => clicked++);
        hand.Click(above.Object);
        // Both buttons have the same box and the later one gets the click. Once it is hidden, the
        // next click at that spot falls on the one below, where it counts only if a right click
        // came in between.
        above.Object.Hide();
        if (goesBack)
            hand.RightClick();
        hand.Click(below.Object);
        Assert.Equal(clicks, clicked);
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.4f)]      // the panel is up by then
    public void ADoubleClickOpensAPanelAndPressesNothingOnIt(float pause)
    {
        var question = page.Question("Leave?", "Your place is kept.", "Leave", "Stay");
        var (opened, left) = (0, 0);
        question.Go!.Clicked.Add(() =>
        {
            left++;
            question.Panel!.Close();
        });
        var door = page.Button("Home").At(Side.Middle, 0, 0, 1200, 900);
        // The door fills the middle of the page, so it goes behind the question. While the
        // question is hidden, a click at the place of its Go button lands on the door.
        door.Object.MoveToBack();
        door.Clicked.Add(() =>
        {
            opened++;
            question.Ask();
        });

        for (var i = 0; i < 2; i++)     // the second time it is shown again
        {
            // The first click opens the question and the second hits Go too soon to count. In the
            // first round that gives (1, 0), in the second (2, 1).
            hand.Click(question.Go!.Object).Wait(pause).Click(question.Go.Object);
            Assert.Equal((i + 1, i), (opened, left));
            Assert.Same(question.Stay, host.Focus.Control);
            // After half a second the same click counts. Its handler closes the panel, and the
            // last wait lets it vanish so that the next round starts on the door again.
            hand.Wait(0.5f).Click(question.Go.Object).Wait(0.5f);
            Assert.Equal(i + 1, left);
        }
    }

    [Fact]
    public void QuickClicksOnNeighboursAllCount()
    {
        var typed = "";
        // The buttons span -25 to -1 and 1 to 25, so only 2 lie between them.
        foreach (var (key, x) in new[] { ("1", -13), ("2", 13) })
            page.Button(key).At(Side.Middle, x, 0, 24, 24).Clicked.Add(() => typed += key);
        var keys = page.AllBelow<PushButton>().ToArray();
        foreach (var key in new[] { 0, 1, 1, 0 })
            hand.Click(keys[key].Object);
        Assert.Equal("1221", typed);
    }

    [Fact]
    public void PagesChangeInTheDark()
    {
        var changes = 0;
        var button = page.Button("Play").At(Side.Middle, 0, 0, 400, 90);
        button.Clicked.Add(() => PageChange.Through(host, () =>
        {
            changes++;
            return null;
        }));
        // The second click comes while the change is under way and must not start another. Its
        // action has not run at this point either.
        hand.Click(button.Object).Click(button.Object);
        Assert.Equal(0, changes);
        hand.Wait(0.5f);
        Assert.Equal((1, 0), (changes, host.Scenes.Lasting.Roots.Count));
    }

    [Theory]
    [InlineData("Continue", 1, 30)]
    [InlineData("Untersuchung fortsetzen", 1, 24)]
    [InlineData("Untersuchung jetzt gleich fortsetzen", 2, 24)]
    [InlineData("متابعة اللعب", 1, 30)]
    public void AButtonShrinksItsTextThenTakesTwoLinesAndNeverCuts(string text, int lines, float smallest)
    {
        foreach (var sign in new[] { null, Signs.House })
        {
            var button = page.Button(text, sign).At(Side.Middle, 0, 0, sign is null ? 380 : 440, 88);
            var label = button.Object.GetBelow<Label>()!;
            Assert.Equal(lines, label.LineCount);
            // Height divided by lines and by 1.12 is compared with the allowed sizes: two lines
            // that are 53.76 high together give 24.
            Assert.InRange(label.TextSize.Y / lines / 1.12f, smallest - 0.01f, 30.01f);
            Assert.True(label.TextSize.X <= label.Object.Box!.Width && label.TextSize.Y <= 88);
            var (left, right) = (label.Object.Position.X - label.Object.Box.Width / 192, label.Object.Position.X + label.Object.Box.Width / 192);
            Assert.True(left > -2.2f && right < 2.2f);
            button.Object.Destroy();
        }
    }

    [Fact]
    public void PartsWorkThatAreAddedToARunningPage()
    {
        var panel = page.Panel(900, 600, "Sort", closes: true);
        var choice = panel.Field!.Choice(["new", "old"]).At(Side.Top, 0, 60, 300, 60);
        var tabs = panel.Field!.Tabs("a", "b").At(Side.Top, 0, 200, 400, 60);
        var sound = panel.Field!.Column(padding: new(60)).At(Side.Bottom, 0, 0, 800, 200).SliderRow(Signs.Music, "Music", 0.5f);
        // The rows of the choice are clicked after the choice itself has opened them. Index 1 is
        // the second entry, both there and among the tabs.
        hand.Wait(0.3f).Click(choice.Object).Click(choice.Rows!.Children[1]).Click(tabs.Buttons[1].Object);
        Assert.Equal((1, 1), (choice.Selected, tabs.Selected));

        // On its name the slider moves along with the pointer instead of jumping to it.
        hand.PointAt(sound.Object.Children[1]).Press().MoveBy(-20, 0).MoveBy(-84, 0).Release();
        Assert.Equal(0.25f, sound.Value, 2);
        hand.Click(panel.CloseButton!.Object).Wait(0.3f);
        Assert.False(panel.Object.IsShown);
    }

    [Fact]
    public void CountersAndBarsRunToTheirValues()
    {
        var chip = page.Chip(Things.Coin, 950);
        var bar = page.ProgressBar(0.2f);
        // One frame lays the chip out, so the width read next is that of "950".
        hand.Frame();
        var width = chip.Object.Box!.Width;
        chip.Count!.RunTo(1250);
        bar.RunTo(1);
        hand.Wait(0.2f);
        // Partway there, the bar has left 0.2 and not reached 1. After 0.8 seconds in all, both
        // must show their exact goal.
        Assert.InRange(bar.Value, 0.3f, 0.9f);
        Assert.NotEqual("1,250", chip.Count.Text!.Text);
        hand.Wait(0.6f);
        Assert.Equal(("1,250", 1f), (chip.Count.Text.Text, bar.Value));
        Assert.True(chip.Object.Box.Width > width);
    }

    public void Dispose() => host.Dispose();
}
