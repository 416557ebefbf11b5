using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>Three columns of footprints, below a tub, a perch and a lamp.</summary>
public sealed class FootprintsBoard : SolvingDesign
{
    private const int Width = 200, Step = 170;

    private static readonly (string Below, string[] Prints, int Answer)[] Columns =
    [
        ("tub", ["paw", "boot", "three-toes", "eight-rounds", "hoof", "hand"], 3), ("perch", ["hand", "hoof", "eight-rounds", "boot", "three-toes", "paw"], 4),
        ("lamp", ["three-toes", "hand", "boot", "paw", "eight-rounds", "hoof"], 1),
    ];

    protected override void Arrange()
    {
        Put(Blank.View("columns-plate"));
        var board = Field.Add<UnitStepMover>();
        (board.Marker, board.Step, board.StepSeconds, board.Delay) = ("SolvingBg_1Completed", new(0, Step), 0.3f, 1);
        (board.AudioManager, board.WinSound) = (Audio(HouseSounds.LockNotch), Use(HouseSounds.LockOpens));
        foreach (var (i, (below, prints, answer)) in Columns.Index())
        {
            var middle = new SKPoint(630 + (i - 1) * 300, 470);
            Put(below, Blank.Part(below, width: 140, height: 100), new(middle.X, 120));
            var window = Touchable($"window {i}", middle, Width, 2 * Step);
            window.Add<ClipArea>();
            var strip = window.Area($"column {i}", SKRectI.Create(0, 0, Width, 2 * Step));
            strip.Add<Image>().Opacity = 0;
            strip.Box!.Anchor(0.5f, 0.5f).Offset = default;
            // The first one lies in the middle; it goes round at both ends.
            for (var place = -2; place <= prints.Length + 1; place++)
                Put($"print {place}", Blank.Part(prints[(place + 2 * prints.Length) % prints.Length], width: Width - 20, height: Step - 20), new(Width / 2f, Step * (place + 1)), on: strip);
            var column = strip.Add<StepPiece>();
            (column.Highest, column.GoesRound, column.Answer) = (prints.Length - 1, true, answer);
            Button(Knobs.Arrow($"footprints-up-{i}", 72), new(middle.X, middle.Y - Step - 50)).Clicked.Calls(column.Up);
            Button(Knobs.Arrow($"footprints-down-{i}", 72, 180), new(middle.X, middle.Y + Step + 50)).Clicked.Calls(column.Down);
        }
    }
}

/// <summary>Two who belong together. Six people whom she has met stand there as outlines, each in the light that is theirs; below them lie six things.</summary>
public sealed class HatsBoard : PuzzleDesign
{
    private static readonly string[] People = ["mum", "oriska", "driver", "quorl", "ilo", "dorric"], Things = ["telephone", "square-bag", "steering-wheel", "red-cup", "firefly", "green-flask"];

    /// <summary>Which thing lies below each of them.</summary>
    private static readonly int[] Start = [3, 5, 1, 4, 0, 2];

    protected override void Arrange()
    {
        Put(Blank.View("hats-plate"));
        var board = Field.Add<SwapBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = ("Puzzle1Completed", Audio(InterfaceSounds.BrassLatch, InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens));
        for (var place = 0; place < People.Length; place++)
        {
            Put(People[place], Blank.Part(People[place], width: 160, height: 260), new(PlaceOf(place).X, 270));
            Node($"place {place}", PlaceOf(place));
        }
        foreach (var (place, number) in Start.Index())
        {
            var thing = Put(Things[number], Blank.Part(Things[number], width: 150, height: 150), PlaceOf(place), takesHits: true).Object.Add<Card>();
            (thing.Home, thing.Answer) = (place, number);
        }
    }

    private static SKPoint PlaceOf(int place) => new(205 + 170 * place, 580);
}

/// <summary>Six round plates make a picture of the cove. In still water all of it stands there twice, so each looks nearly right on its head.</summary>
public sealed class PlatesBoard : SolvingDesign
{
    /// <summary>Quarter turns still to go, clockwise.</summary>
    private static readonly int[] Left = [2, 1, 2, 3, 2, 1];

    protected override void Arrange()
    {
        Put(Blank.View("painting-plate"));
        var board = Field.Add<DialBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = ("SolvingBg_2Completed", Audio(HouseSounds.GearTurns), Use(HouseSounds.LockOpens));
        foreach (var (i, turns) in Left.Index())
        {
            var picture = Put($"plate {i}", Blank.Part($"plate-{i}", width: 280, height: 280), new(300 + i % 3 * 330, 270 + i / 3 * 320), takesHits: true);
            picture.IsRound = true;
            var dial = picture.Object.Add<Dial>();
            (dial.StepDegrees, dial.Home) = (90, -turns);
        }
    }
}
