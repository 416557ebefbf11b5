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

    private const float Middle = 511, WindowY = 474;

    private static readonly SKPoint Lock = new(972, WindowY);

    /// <summary>Made by <see cref="PlateOf"/>.</summary>
    protected abstract Painting Plate { get; }

    /// <summary>What stands on each wheel, in its order.</summary>
    protected virtual IReadOnlyList<Painting> Faces => KeypadPaintings.Digits;

    /// <summary>The same for one of them, if they differ.</summary>
    protected virtual IReadOnlyList<Painting> FacesOf(int wheel) => Faces;

    /// <summary>Nothing rolls behind its windows: what stands in them rises and falls, see <see cref="KeypadPaintings.Columns"/>.</summary>
    protected virtual bool HasColumns => false;

    /// <summary>Signs of clay, of one colour or each in its own.</summary>
    protected static Action<Painter, int, float, float> Raised(SKColor? paint, params string[] signs) => (p, i, x, y) => p.Sculpt(x, y, (c, _) => c.Emblem(signs[i], default, 7.4f, paint));

    /// <param name="sign">Paints what stands above a wheel, about a place.</param>
    /// <inheritdoc cref="KeypadPaintings.Plate"/>
    protected static Painting PlateOf(string name, Mood mood, Material metal, int wheels, Action<Painter, int, float, float> sign, SKColor? floor = null, string? relief = null, KeypadBody body = KeypadBody.Plain) =>
        BoardPlate.Of(name, mood, KeypadPaintings.Plate(metal, [.. Enumerable.Range(0, wheels).Select(i => Wheel(i, wheels))], Lock, sign, floor is { } enamel ? Makings.Glaze(enamel) : null, relief, body));

    protected override void Arrange()
    {
        Put(Plate).TakesHits = true;
        Lay(marker, hint, HouseSounds.LockNotch, HouseSounds.LockOpens, new bool[clues]);
        for (var i = 0; i < code.Length; i++)
            Board.ObjButtons.Add(WheelButtons(i));
        Board.LockButton = Button(KeypadPaintings.LockButton, Lock);
        Board.LockImage = Put("shut", KeypadPaintings.Padlock(isOpen: false), Lock).Object;
        Board.UnlockImage = Put("open", KeypadPaintings.Padlock(isOpen: true), Lock).Object;
        Board.UnlockImage.Hide();
        Board.Bolt = Bolt();
    }

    /// <summary>Between the rows of signs, so that all can be read.</summary>
    private WheelBolt Bolt()
    {
        var length = (int)(Wheel(code.Length - 1, code.Length).X - Wheel(0, code.Length).X) + 2 * 84;
        var bolt = Put("bolt", KeypadPaintings.Bolt(length), new(Middle, WindowY - KeypadPaintings.Step / 2f)).Object.Add<WheelBolt>();
        bolt.AudioManager = bolt.Object.Add<AudioManager>();
        bolt.AudioManager.AudioClips.AddRange([Use(InterfaceSounds.Refused), Use(InterfaceSounds.BrassLatch)]);
        return bolt;
    }

    private static SKPoint Wheel(int number, int count) => new(Middle + (number - (count - 1) / 2f) * (count > 4 ? 138 : 166), WindowY);

    private ClickingButton WheelButtons(int number)
    {
        var place = Wheel(number, code.Length);
        var buttons = new ClickingButton
        {
            upButton = Button(Knobs.Arrow($"keypad-up-{number}", ArrowSize), new(place.X, place.Y - 166)),
            downButton = Button(Knobs.Arrow($"keypad-down-{number}", ArrowSize, 180), new(place.X, place.Y + 166)),
        };
        buttons.thisObjects.winIndex = code[number] - '0';
        var window = Field.Area($"wheel {number}", SKRectI.Round(KeypadPaintings.Window(place)));
        window.Add<ClipArea>();
        window.Add<Image>().Opacity = 0;
        var wheel = window.Add<NumberWheel>();
        (wheel.Number, wheel.Step, wheel.ShowsNeighbours) = (number, HasColumns ? KeypadPaintings.Line : KeypadPaintings.Step, !HasColumns);
        var drum = window.AddChild("faces");
        drum.AddBox().Stretch();
        drum.Add<RollingWheel>().Step = HasColumns ? 0 : KeypadPaintings.Step;
        var middle = new SKPoint(KeypadPaintings.Width / 2f, KeypadPaintings.Height / 2f);
        foreach (var face in FacesOf(number))
            buttons.thisObjects.objectsToChange.Add(Put(face.Name, face, middle, on: drum).Object);
        if (!HasColumns)
            Put("shade", KeypadPaintings.Shade, middle, on: window);
        return buttons;
    }
}
