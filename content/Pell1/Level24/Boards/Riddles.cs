using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>A house telephone. Grey cords lead from the lamps through the tangle to the sockets.</summary>
public sealed class SwitchboardWires() : WireDesign<Solving_1BG4>(Plate, ("red", new(206, 58, 48), 2), ("blue", new(64, 104, 206), 0), ("green", new(72, 160, 84), 3), ("yellow", new(230, 190, 80), 1))
{
    private static readonly Painting Plate = BoardPlate.Of("switchboard-plate", Mood.Lamplight, WirePaintings.Plate([.. Enumerable.Range(0, 4).Select(Terminal)], (_, _, _) => { }));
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
