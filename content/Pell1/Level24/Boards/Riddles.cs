using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_24;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>Four letters, as a swallow flies through the stars. Keys A to H.</summary>
public sealed class LettersBoard : SolvingDesign
{
    private const string Keys = "ABCDEFGH", Answer = "ADEF";

    protected override void Arrange()
    {
        Put(Blank.View("letters-plate"));
        var board = Field.Add<CodeBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = ("SolvingSBMACompleted", Audio(InterfaceSounds.SmallClick, InterfaceSounds.Refused), Use(HouseSounds.LockOpens));
        for (var i = 0; i < Answer.Length; i++)
        {
            var place = Spot($"place {i}", new(390 + i * 160, 220)).Add<CycleCell>();
            place.Looks = [.. $"-{Keys}".Select(letter => Put($"letter {letter}", Blank.Part($"{letter}", width: 90, height: 90), new(50, 50), on: place.Object))];
            place.Answer = Keys.IndexOf(Answer[i]) + 1;
        }
        foreach (var (i, letter) in Keys.Index())
            Put($"key {letter}", Blank.Part($"key-{letter}", width: 110, height: 110), new(390 + i % 4 * 160, 470 + i / 4 * 150), takesHits: true).Object.Add<CodeKey>().Sign = i;
    }
}

/// <summary>A house telephone. Grey cords lead from the lamps through the tangle to the sockets.</summary>
public sealed class SwitchboardWires() : WireDesign<Solving_1BG4>(Plate, ("red", new(206, 58, 48), 2), ("blue", new(64, 104, 206), 0), ("green", new(72, 160, 84), 3), ("yellow", new(230, 190, 80), 1))
{
    private static readonly Painting Plate = BoardPlate.Of("switchboard-plate", Mood.Lamplight, WirePaintings.Plate([.. Enumerable.Range(0, 4).Select(Terminal)], (_, _, _) => { }));
}

/// <summary>Seven six-sided mirrors with one swallow over all of them. Two change places.</summary>
public sealed class MirrorsBoard : PuzzleDesign
{
    private const int Between = 220;

    /// <summary>Which mirror lies in the middle at first, then from the top on clockwise.</summary>
    private static readonly int[] Start = [3, 4, 0, 1, 6, 2, 5];

    protected override void Arrange()
    {
        Put(Blank.View("mirrors-frame"));
        var board = Field.Add<SwapBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = ("BG2_PuzzleCompleted", Audio(HouseSounds.GlassClink, InterfaceSounds.SmallClick), Use(HouseSounds.LampOn));
        for (var place = 0; place < Start.Length; place++)
            Touchable($"place {place}", PlaceOf(place), 180, 180).Add<Slot>();
        foreach (var (place, number) in Start.Index())
        {
            var mirror = Put($"mirror {number}", Blank.Part($"mirror-{number}", width: 180, height: 180), PlaceOf(place), takesHits: true).Object.Add<Card>();
            (mirror.Home, mirror.Answer) = (place, number);
            Glows(mirror, Blank.Part("picked", width: 196, height: 196));
        }
    }

    private static SKPoint PlaceOf(int number)
    {
        var (x, y) = MathF.SinCos((number - 1) * MathF.Tau / 6);
        return number == 0 ? new(630, 430) : new(630 + Between * x, 430 - Between * y);
    }
}

/// <summary>Boxes in a frame. A swallow that comes to the open window flies out; its box stays.</summary>
public sealed class SwallowsBoard : PuzzleDesign
{
    private const int Columns = 4, Cell = 220;

    /// <summary>S sits in its box, b is an empty one.</summary>
    private const string Start = "Sb..bSbb.bS.";

    private static readonly SKPoint Inside = new((Cell - 24) / 2f, (Cell - 24) / 2f);

    private static readonly WayMap Frame = WayMap.Cells(new(300, 210), Cell, "....", "....", "....");

    protected override void Arrange()
    {
        Put(Blank.View("swallows-frame"));
        var board = Field.Add<SwallowsOut>();
        (board.Marker, board.FindsItsWay, board.MoveSeconds, board.Window) = ("Puzzle 3 Completed", true, 0.2f, Columns - 1);
        (board.AudioManager, board.WinSound) = (Audio(InterfaceSounds.WoodKnock), Use(HouseSounds.LockOpens));
        Put("open window", Blank.Part("open-window", width: Cell, height: Cell), Frame.Places[Columns - 1]);
        Nodes(Frame, Cell - 20);
        foreach (var (place, mark) in Start.Index())
        {
            if (mark == '.')
                continue;
            var box = Put($"box {place}", Blank.Part($"box-{place}", width: Cell - 24, height: Cell - 24), Frame.Places[place], takesHits: true).Object.Add<NestingBox>();
            (box.Home, box.Answer, box.StandsAnywhere) = (place, place, true);
            if (mark != 'S')
                continue;
            box.Swallow = box.Object.Add<CycleCell>();
            (box.Swallow.Looks, box.Swallow.Answer) = ([Put("sits", Blank.Part("swallow", width: 110, height: 80), Inside, on: box.Object), Put("has flown", Blank.Part("feather", width: 30, height: 30), Inside, on: box.Object)], 1);
        }
    }
}
