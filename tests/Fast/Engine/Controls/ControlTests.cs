/*
 * Works buttons, sliders, text fields, scroll views and lists through simulated input. The
 * constructor opens a scene with a camera and an empty canvas, and each test adds its controls to
 * that canvas with Element and Button. Hand sends the mouse and keys to the host, handlers write
 * what happened into the shared log, and Expect compares the log and empties it. The order of the
 * steps matters, because focus, selection and scroll place carry over from one to the next.
 */
using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Playthrough;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Controls, worked with the mouse and with keys.</summary>
public sealed class ControlTests : IDisposable
{
    private readonly GameHost host = new(new() { IsTest = true, Fonts = TestFonts.Book });
    private readonly Hand hand;
    private readonly SceneObject canvas = new("canvas");
    private readonly List<string> log = [];

    public ControlTests()
    {
        hand = new Hand(host);
        var camera = new SceneObject("camera");
        camera.Add<Camera>();
        canvas.Add<Canvas>();
        host.Scenes.Open("test", camera, canvas);
    }

    [Fact]
    public void KeysReachWhatAClickWouldReach()
    {
        Button("low", 0, -300);
        Button("main", 0, 0).IsMain = true;
        Button("off", 0, 100).IsInteractable = false;
        hand.Tap(Key.Enter);
        Expect("main");
        // Tab goes to low, the button added first, and Up from there to main. The button that is
        // switched off is never clicked.
        hand.Tap(Key.Tab).Tap(Key.Enter).Tap(Key.Up).Tap(Key.Space);
        Expect("low", "main");
        Assert.True(host.Focus.IsVisible);

        // A pop-up covers the page; its safe answer has the focus at once.
        var popUp = Element(canvas, "pop-up", 0, 0, 1920, 1080);
        var leave = Button("leave", -200, 0, popUp);
        Button("stay", 200, 0, popUp).TakeFocus();
        // Tab goes round between the two buttons of the pop-up and never gets to the covered page.
        hand.Tap(Key.Enter).Tap(Key.Tab).Tap(Key.Enter).Tap(Key.Tab).Tap(Key.Enter);
        Expect("stay", "leave", "stay");

        // The mouse takes over: now Enter finds no main button.
        hand.Click(leave.Object).Tap(Key.Enter);
        Expect("leave");
        popUp.Destroy();
        hand.Tap(Key.Enter);
        Expect("main");
    }

    [Fact]
    public void ChangesAreToldOnceAndOnlyWhenReal()
    {
        var toggle = Element(canvas, "toggle", 0, 0, 100, 50).Add<Toggle>();
        // Pages set a control back inside its own handler.
        toggle.Changed.Add(isSet => log.Add($"toggle {isSet}"));
        // A new toggle is not set, so this changes nothing and must not be logged.
        toggle.IsSet = false;
        hand.Click(toggle.Object);
        Expect("toggle True");

        var slider = Element(canvas, "slider", 0, 200, 400, 60).Add<Slider>();
        slider.Changed.Add(value => log.Add($"{value:0.##}"));
        // The press in the middle gives 0.5. The key after it does nothing, since a press with the
        // mouse doesn't give the slider the focus for keys.
        hand.PointAt(slider.Object).Press().Release().Tap(Key.Right);
        Expect("0.5");
        slider.TakeFocus();
        hand.Tap(Key.Right);
        Expect("0.55");
        slider.Step = 0.25f;
        // With steps of 0.25 the press goes from 0.55 back to 0.5. Moving by 20 of 400 gives 0.55,
        // which rounds to 0.5 and is not told again; the far move stops at 1.
        hand.PointAt(slider.Object).Press().MoveBy(20, 0).MoveBy(900, 500).Release();
        Expect("0.5", "1");
        host.Language = new("ar");
        // Arabic runs from right to left, so 100 to the right of the middle is 0.25 and not 0.75.
        hand.PointAt(slider.Object).MoveBy(100, 0).Press().Release();
        Expect("0.25");
    }

    /// <summary>Somebody pastes this into a field for five characters, and is told what became of it.</summary>
    [Theory]
    [InlineData("hello", "hello", "")]
    [InlineData("hello you", "hello", "overflowed")]
    [InlineData("helle\u0301", "hell", "overflowed")]
    [InlineData("h\U000FFFFDi", "hi", "unreadable")]
    public void ATextFieldTakesWholeLettersThatCanBeRead(string pasted, string taken, string told)
    {
        var field = Element(canvas, "field", 0, 0, 400, 60).Add<TextField>();
        // The accent in the third row is a character of its own, the sixth. Cutting after five
        // would leave a bare e, so the whole letter is dropped and hell remains.
        field.MaxLength = 5;
        field.Overflowed.Add(() => log.Add("overflowed"));
        field.Unreadable.Add(() => log.Add("unreadable"));
        hand.Click(field.Object).Type(pasted);
        Assert.Equal((taken, told), (field.Text, string.Join(' ', log)));
    }

    [Fact]
    public void ATextFieldTakesTheKeysWhileItHasTheFocus()
    {
        var field = Element(canvas, "field", 0, 0, 400, 60).Add<TextField>();
        (field.MaxLength, field.Filter) = (5, char.IsAsciiLetterOrDigit);
        field.Submitted.Add(() => log.Add(field.Text));
        // The filter drops the hyphen and the limit drops the f, which leaves abcde. Delete at the
        // start and Backspace at the end make it bcd.
        hand.Click(field.Object).Type("a-b").Type("cdef").Tap(Key.Home).Tap(Key.Delete).Tap(Key.End).Tap(Key.Backspace);
        host.Input.KeyPressed(Key.H);
        hand.Frame();
        // The field keeps the key to itself, so the game doesn't see it as held.
        Assert.False(host.Keyboard.IsHeld(Key.H));
        hand.Tap(Key.Enter);
        Expect("bcd");

        field.ChooseAll();
        hand.Tap(Key.N).Type("new").Type("er").Tap(Key.Enter);          // the key is reported before its letter
        field.ChooseAll();
        // End gives up the selection, so Backspace takes one letter and not the whole text.
        hand.Tap(Key.End).Tap(Key.Backspace).Tap(Key.Enter);
        Expect("newer", "newe");

        // The first Escape is used up by the field; only the second reaches the game as a step
        // back.
        host.Input.KeyPressed(Key.Escape);
        hand.Frame();
        Assert.False(host.Keyboard.BackPressed);
        host.Input.KeyPressed(Key.Escape);
        hand.Frame();
        Assert.True(host.Keyboard.BackPressed);
    }

    [Fact]
    public void AScrollViewFollowsTheHandTheWheelAndCode()
    {
        var view = Element(canvas, "view", 0, 0, 400, 300).Add<ScrollView>();
        view.Object.Add<ClipArea>();
        var content = Element(view.Object, "content", 0, 0, 400, 0);
        (content.Box!.Pivot, view.Content) = (new(0.5f, 1), content);
        content.Box.Anchor(0.5f, 1).Offset = default;
        var rows = content.Add<Stack>();
        (rows.IsVertical, rows.FitsLength) = (true, true);
        for (var i = 0; i < 10; i++)
            Button($"row {i}", 0, 0, content);

        // Filled and scrolled in one frame.
        Assert.Equal(new Vector2(0, 1), view.Position);
        view.Position = new(0, 0);
        // The top of the view lies 150 above its middle, and the content is pushed up by 700
        // beyond that.
        Assert.Equal(150 + 700, content.LocalPosition.Y, 1);
        view.Reveal(content.Child("row 0")!);
        Assert.Equal(1, view.Position.Y, 3);

        // A drag on a row scrolls and doesn't click; a throw goes on and comes to rest.
        hand.PointAt(content.Child("row 1")!).Press().MoveBy(0, 30).MoveBy(0, 30).MoveBy(0, 30).Release();
        var thrown = view.Position.Y;
        // The drag by 90 alone would give 1 - 90 / 700 = 0.87.
        Assert.InRange(thrown, 0.5f, 0.95f);
        hand.Wait(3);
        Assert.True(view.Position.Y < thrown && view.Velocity == default);
        Expect();

        // Pulled out beyond the top it follows less, and comes back.
        view.Position = new(0, 1);
        hand.PointAt(view.Object).Press().MoveBy(0, -15).MoveBy(0, -100);
        // If the content followed fully, 115 would give about 1.16.
        Assert.InRange(view.Position.Y, 1.05f, 1.08f);
        hand.Release().Wait(1);
        Assert.Equal(1, view.Position.Y, 3);

        hand.PointAt(view.Object).Wheel(-1).Wait(1);
        // One notch of the wheel moves the content by 120.
        Assert.Equal(1 - 120 / 700f, view.Position.Y, 3);

        // The focus scrolls to what it reaches.
        content.Child("row 9")!.Get<Control>()!.TakeFocus();
        Assert.Equal(0, view.Position.Y, 3);
    }

    [Fact]
    public void ALongListHasFewRows()
    {
        var view = Element(canvas, "view", 0, 0, 400, 300).Add<ScrollView>();
        var content = Element(view.Object, "content", 0, 0, 400, 0);
        (content.Box!.Pivot, view.Content) = (new(0.5f, 1), content);
        content.Box.Anchor(0.5f, 1);
        var list = content.Add<RowList>();
        (list.Template, list.RowHeight) = (new SceneObject("row"), 100);
        // The name tells which index a row shows at the moment, since rows are used again for
        // others.
        list.RowWanted += (row, index) => row.Name = $"{index}";
        list.Fill(100);
        Assert.Equal("0 1 2 3", Rows());
        view.Position = new(0, 0.5f);
        hand.Frame();
        // Of 10000 in height 9700 can be scrolled, and half of that is 4850. The view then reaches
        // from 48.5 to 51.5 rows, which touches rows 48 to 51.
        Assert.Equal("48 49 50 51", Rows());
        Assert.True(content.Children.Count < 9);
        list.Fill(2);
        Assert.Equal("0 1", Rows());

        // Spare rows stay among the children but are hidden, so only the shown ones count.
        string Rows() => string.Join(' ', content.Children.Where(row => row.SelfShown).Select(row => row.Name).Order());
    }

    [Fact]
    public void AnOptionListOpensChoosesAndCloses()
    {
        var options = Element(canvas, "options", 0, 300, 300, 60).Add<OptionList>();
        options.Options = ["new", "old", "easy"];
        options.List = Element(options.Object, "list", 0, -150, 300, 200);
        // The wide margin lets the open list catch clicks far outside it, which is how the last
        // click closes it.
        options.List.Get<Image>()!.HitMargin = 5000;
        options.Rows = Element(options.List, "rows", 0, 0, 300, 200);
        (options.Rows.Add<Stack>().IsVertical, options.RowTemplate) = (true, Button("row", 0, 0).Object);
        // The template is taken out of the canvas and hidden, so that only the rows made from it
        // can be seen.
        options.RowTemplate.SetParent(null, keepPlace: false);
        options.RowTemplate.Hide();
        options.List.Hide();
        options.Changed.Add(value => log.Add($"{value}"));

        // The row is looked up only after the first click has opened the list, which is when the
        // rows exist.
        hand.Click(options.Object).Click(options.Rows.Children[1]);
        Expect("1");
        Assert.False(options.IsOpen);
        // The list opens at the chosen row 1, so one step down is enough for 2.
        hand.Tap(Key.Tab).Tap(Key.Space).Tap(Key.Down).Tap(Key.Enter);
        Expect("2");
        hand.Click(options.Object).MoveBy(700, 0).Press().Release();
        Assert.False(options.IsOpen);
        // There are only three options, so 7 becomes -1, which means none is chosen.
        options.Selected = 7;
        Expect("-1");
    }

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Emptying the log makes each call cover only what happened since the last one; without
    /// arguments it demands that nothing happened.
    /// </summary>
    private void Expect(params string[] expected)
    {
        Assert.Equal(expected, log);
        log.Clear();
    }

    /// <summary>
    /// The height of 100 is what the scrolling sums rely on.
    /// </summary>
    private PushButton Button(string name, float x, float y, SceneObject? parent = null)
    {
        var button = Element(parent ?? canvas, name, x, y, 300, 100).Add<PushButton>();
        button.Clicked.Add(() => log.Add(name));
        return button;
    }

    private static SceneObject Element(SceneObject parent, string name, float x, float y, float width, float height)
    {
        var item = parent.AddChild(name);
        item.AddBox().Size = new(width, height);
        item.Box!.Offset = new(x, y);
        item.Add<Image>();
        return item;
    }
}
