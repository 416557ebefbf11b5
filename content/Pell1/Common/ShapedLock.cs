using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;
using SkiaSharp;
using CloseUp = BrindleCove.Content.Kit.CloseUp;

namespace BrindleCove.Content.Pell1.Common;

/// <summary>A lock that is a thing of its own, by the rules of all number locks: each of its parts shows its next side at a touch, and one of them tries the rest.</summary>
/// <inheritdoc cref="Keypad"/>
public abstract class ShapedLock(string code, string marker, int hint) : WheelsDesign
{
    private const int ArrowSize = 60;

    private static readonly Painting ToTheLeft = Knobs.Arrow("turns-to-the-left", ArrowSize, -90), ToTheRight = Knobs.Arrow("turns-to-the-right", ArrowSize, 90);

    /// <summary>What all of it is made on, if its close-up doesn't show that.</summary>
    protected virtual Painting? Plate => null;

    /// <summary>Which side of a part shows when it is found.</summary>
    protected virtual int FoundAt(int part) => 0;

    /// <summary>What a part can show, from 0.</summary>
    protected abstract IReadOnlyList<Painting> SidesOf(int part);

    protected abstract SKPoint PlaceOf(int part);

    /// <summary>Where its arrows are, back and on, from its middle.</summary>
    protected abstract (SKPoint Back, SKPoint On) ArrowsOf(int part);

    /// <summary>It is pressed to try them.</summary>
    protected abstract (Painting Look, SKPoint Place) Latch { get; }

    protected virtual SoundRecipe Turns => HouseSounds.LockNotch;

    protected virtual SoundRecipe Opens => HouseSounds.LockOpens;

    protected override void Arrange()
    {
        if (Plate is { } plate)
            Put(plate).TakesHits = true;
        else
            Touchable("all of it", new(CloseUp.Width / 2f, CloseUp.Height / 2f), 960, 720);
        Lay(marker, hint, Turns, Opens, false);
        for (var i = 0; i < code.Length; i++)
            Board.ObjButtons.Add(Part(i));
        Board.LockButton = Press("keypad-lock-button", Latch.Look, Latch.Place);
    }

    private ClickingButton Part(int number)
    {
        var (place, (back, on), sides) = (PlaceOf(number), ArrowsOf(number), SidesOf(number));
        var part = Touchable($"wheel {number}", place, sides[0].Width, sides[0].Height);
        (part.Add<NumberWheel>().Number, part.Require<NumberWheel>().Step, part.Require<NumberWheel>().IsUpright) = (number, 90, true);
        var buttons = new ClickingButton
        {
            upButton = Press($"keypad-up-{number}", ToTheRight, new(place.X + on.X, place.Y + on.Y)),
            downButton = Press($"keypad-down-{number}", ToTheLeft, new(place.X + back.X, place.Y + back.Y)),
        };
        var found = FoundAt(number);
        buttons.thisObjects.winIndex = (code[number] - '0' - found + sides.Count) % sides.Count;
        foreach (var side in sides.Skip(found).Concat(sides.Take(found)))
            buttons.thisObjects.objectsToChange.Add(Put(side.Name, side, new(side.Width / 2f, side.Height / 2f), on: part).Object);
        return buttons;
    }

    /// <summary>For a page of help: as it is when it opens.</summary>
    /// <param name="under">What lies below its parts in the close-up.</param>
    internal Painting Solved(string name, params Painting[] under) => Page(name, 0.8f, 0.8f, [.. under.Select(Layer), .. Right()]);

    /// <summary>Its plate with all that is on it, to slide away when it opens.</summary>
    internal Painting Front(string name) => Page(name, 1, 0.87f, [Layer(Plate!), .. Right()]);

    private IEnumerable<(Painting, SKPoint)> Right() => code.Select((digit, i) => Around(SidesOf(i)[digit - '0'], PlaceOf(i)));

    private static (Painting, SKPoint) Layer(Painting layer) => (layer, new(layer.Area.Left, layer.Area.Top));

    private static (Painting, SKPoint) Around(Painting look, SKPoint middle) => (look, new(middle.X - look.Width / 2f, middle.Y - look.Height / 2f));

    private static Painting Page(string name, float size, float brightness, (Painting Look, SKPoint Corner)[] layers)
    {
        return Cutout.Piece(name, (int)(CloseUp.Width * size), (int)(CloseUp.Height * size), p =>
        {
            foreach (var (look, corner) in layers)
                p.Copy(look, corner.X * size, corner.Y * size, size);
        }, brightness);
    }

    private PushButton Press(string name, Painting look, SKPoint middle)
    {
        var button = Put(name, look, middle, takesHits: true).Object.Add<PushButton>();
        button.Object.Add<StateTint>().Hover = new(1, 0.96f, 0.88f);
        return button;
    }
}
