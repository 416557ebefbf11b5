using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// A lock with wheels of digits or signs, something above each that says which it is, and a button that tries them. A level derives its
/// own: the answer, what its records know it by, and the plate.
/// </summary>
/// <param name="code">A digit for each wheel: the number, or the places of the signs from 0.</param>
/// <param name="marker">Stored when it opens.</param>
/// <param name="hint">The hint that opening it answers.</param>
/// <param name="clues">How many clues the player has to see first.</param>
public abstract class Keypad(string code, string marker, int hint, int clues = 1) : WheelsDesign
{
    internal const int ArrowSize = 64;

    private const float WindowY = 478;

    /// <summary>Made by <see cref="PlateOf"/>.</summary>
    protected abstract Painting Plate { get; }

    /// <summary>What stands on each wheel, in its order.</summary>
    protected virtual IReadOnlyList<Painting> Faces => KeypadPaintings.Digits;

    /// <summary>The same for one of them, if they differ.</summary>
    protected virtual IReadOnlyList<Painting> FacesOf(int wheel) => Faces;

    /// <summary>Nothing rolls behind its windows: what stands in them rises and falls, see <see cref="KeypadPaintings.Columns"/>.</summary>
    protected virtual bool HasColumns => false;

    /// <summary>Of its windows. What stands in wider ones is a thing of its own, and the plate a place for it.</summary>
    protected virtual int Wide => KeypadPaintings.Width;

    /// <summary>Signs of clay, of one colour or each in its own.</summary>
    protected static Action<Painter, int, float, float> Raised(SKColor? paint, params string[] signs) => (p, i, x, y) => p.Sculpt(x, y, (c, _) => c.Emblem(signs[i], default, 7.4f, paint));

    /// <param name="sign">Paints what stands above a wheel, about a place.</param>
    /// <inheritdoc cref="KeypadPaintings.Plate"/>
    protected static Painting PlateOf(string name, Mood mood, Material metal, int wheels, Action<Painter, int, float, float> sign, SKColor? floor = null, string? relief = null, KeypadBody body = KeypadBody.Plain) =>
        BoardPlate.Of(name, mood, KeypadPaintings.Plate(metal, [.. Enumerable.Range(0, wheels).Select(i => Wheel(i, wheels))], Lock(wheels), sign, floor is { } enamel ? Makings.Glaze(enamel) : null, relief, body));

    protected override void Arrange()
    {
        Put(Plate).TakesHits = true;
        Lay(marker, hint, HouseSounds.LockNotch, HouseSounds.LockOpens, new bool[clues]);
        for (var i = 0; i < code.Length; i++)
            Board.ObjButtons.Add(WheelButtons(i));
        var place = Lock(code.Length);
        Board.LockButton = Button(KeypadPaintings.LockButton, place);
        Board.LockImage = Put("shut", KeypadPaintings.Padlock(isOpen: false), place).Object;
        Board.UnlockImage = Put("open", KeypadPaintings.Padlock(isOpen: true), place).Object;
        Board.UnlockImage.Hide();
        Board.Bolt = Bolt();
    }

    /// <summary>Between the rows of signs, so that all can be read.</summary>
    private WheelBolt Bolt()
    {
        var (first, last) = (Wheel(0, code.Length).X, Wheel(code.Length - 1, code.Length).X);
        var bolt = Put("bolt", KeypadPaintings.Bolt((int)(last - first) + 2 * 84), new((first + last) / 2, WindowY - KeypadPaintings.Step / 2f)).Object.Add<WheelBolt>();
        bolt.AudioManager = bolt.Object.Add<AudioManager>();
        bolt.AudioManager.AudioClips.AddRange([Use(InterfaceSounds.Refused), Use(InterfaceSounds.BrassLatch)]);
        return bolt;
    }

    /// <summary>The middle of a wheel, for what a plate has beside it.</summary>
    internal static SKPoint Wheel(int number, int count) => new(KeypadPaintings.Inside.Left + Gap(count) + KeypadPaintings.Beside + number * Step(count), WindowY);

    /// <summary>The middle of the button that tries the wheels.</summary>
    internal static SKPoint Lock(int wheels) => new(KeypadPaintings.Inside.Right - Gap(wheels) - KeypadPaintings.Collar, WindowY);

    /// <summary>The same before the wheels, behind them, and behind the lock.</summary>
    private static float Gap(int wheels) =>
        (KeypadPaintings.Inside.Width - (wheels - 1) * Step(wheels) - 2 * (KeypadPaintings.Beside + KeypadPaintings.Collar)) / 3;

    private static float Step(int wheels) => wheels > 4 ? 138 : 166;

    private ClickingButton WheelButtons(int number)
    {
        var place = Wheel(number, code.Length);
        var buttons = new ClickingButton
        {
            upButton = Button(Knobs.Arrow($"keypad-up-{number}", ArrowSize), new(place.X, place.Y - 166)),
            downButton = Button(Knobs.Arrow($"keypad-down-{number}", ArrowSize, 180), new(place.X, place.Y + 166)),
        };
        buttons.thisObjects.winIndex = code[number] - '0';
        var window = Field.Area($"wheel {number}", SKRectI.Round(KeypadPaintings.Window(place, Wide)));
        window.Add<ClipArea>();
        window.Add<Image>().Opacity = 0;
        var wheel = window.Add<NumberWheel>();
        (wheel.Number, wheel.Step, wheel.ShowsNeighbours) = (number, HasColumns ? KeypadPaintings.Line : KeypadPaintings.Step, !HasColumns);
        var drum = window.AddChild("faces");
        drum.AddBox().Stretch();
        drum.Add<RollingWheel>().Step = HasColumns ? 0 : KeypadPaintings.Step;
        var middle = new SKPoint(Wide / 2f, KeypadPaintings.Height / 2f);
        foreach (var face in FacesOf(number))
            buttons.thisObjects.objectsToChange.Add(Put(face.Name, face, middle, on: drum).Object);
        if (!HasColumns)
            Put("shade", KeypadPaintings.Shade, middle, on: window);
        return buttons;
    }
}
