using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_23.Solving_5;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

/// <summary>Twelve flowers on a wheel of brass. The one that is touched drops into the next window.</summary>
public sealed class FlowerDial : SolvingDesign
{
    private const int Flowers = 12, Radius = 230;

    /// <summary>Poppy, wild rose, bluebell, thistle.</summary>
    private static readonly int[] Wreath = [2, 11, 1, 5];

    private static readonly SKPoint Middle = new(630, 530);

    protected override void Arrange()
    {
        Put(Blank.View("dial-plate"));
        var board = Field.Add<CodeBoard>();
        (board.Marker, board.AudioManager, board.WinSound) = ("BG4DragSolvingCompleted", Audio(HouseSounds.LockNotch, InterfaceSounds.Refused), Use(HouseSounds.LockOpens));
        foreach (var (window, flower) in Wreath.Index())
        {
            var place = Spot($"window {window}", new(390 + window * 160, 130)).Add<CycleCell>();
            place.Looks = [.. Enumerable.Range(-1, Flowers + 1).Select(sign => Put($"in window {sign}", Blank.Part($"flower-{sign}", width: 90, height: 90), new(50, 50), on: place.Object))];
            place.Answer = flower + 1;
        }
        for (var flower = 0; flower < Flowers; flower++)
        {
            var (x, y) = MathF.SinCos(flower * MathF.Tau / Flowers);
            Put($"flower {flower}", Blank.Part($"on-the-dial-{flower}", width: 96, height: 96), new(Middle.X - Radius * x, Middle.Y - Radius * y), takesHits: true).Object.Add<CodeKey>().Sign = flower;
        }
    }
}

/// <summary>The mountain above the cove, drawn on dark glass from foot to foot, where a finger always goes.</summary>
public sealed class MountainLine : SolvingDesign
{
    private const int LeftFoot = 0, Peak = 1, Moon = 2, Saddle = 3, Hump = 4, Lake = 5, RightFoot = 6;

    private static readonly SKPoint[] Places = [new(342, 622), new(486, 248), new(660, 142), new(630, 440), new(774, 344), new(630, 660), new(918, 622)];

    private static readonly (int From, int To)[] Lines =
        [(LeftFoot, Peak), (LeftFoot, Saddle), (LeftFoot, Lake), (Peak, Moon), (Peak, Saddle), (Moon, Hump), (Saddle, Hump), (Saddle, Lake), (Saddle, RightFoot), (Hump, RightFoot), (Lake, RightFoot)];

    private static readonly (int From, int To)[] Ridge = [(LeftFoot, Peak), (Peak, Saddle), (Saddle, Hump), (Hump, RightFoot)];

    protected override void Arrange()
    {
        Put(Blank.View("dark-glass"));
        var board = Field.Add<DragButton>();
        (board.AudioManager, board.WinSound) = (Audio(Chimes.Notes), Use(HouseSounds.LockOpens));
        var nodes = Places.Select((place, i) => Node($"node {i}", place)).ToList();
        foreach (var line in Lines)
            Strokes.Segment(Field, nodes, line.From, line.To, Ridge.Contains(line));
        Strokes.Hand(board, Put("cursor", Blank.Part("fingertip", width: 80, height: 80), Places[LeftFoot], takesHits: true), LeftFoot, RightFoot);
    }
}
