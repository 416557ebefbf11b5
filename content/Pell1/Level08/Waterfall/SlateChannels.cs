/*
 * Makes the channel puzzle: twelve slates that must be turned until water runs from the gutter at
 * the left to the one at the right. The table Slates holds the solved directions and the opening
 * turns, and the live board and the still pictures are both made from it. Arrange() gives each
 * slate a dry face and an unlit layer of water, and leaves it to the ChannelBoard to use them.
 * Slate() and Flow() draw these two layers along one curve, which Way() turns into an outline.
 * Mixed and Solved are for the view from farther off.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_8;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>Twelve slates with channels. The water shows how far they lead it.</summary>
public sealed class SlateChannels : SolvingDesign
{
    private const int Size = 196;

    /// <summary>Open sides of each slate in the end, and the quarters that it still lacks.</summary>
    private static readonly (Compass One, Compass Other, int Lacks)[] Slates =
    [
        (Compass.West, Compass.East, 0), (Compass.West, Compass.South, 1), (Compass.South, Compass.East, 1), (Compass.West, Compass.South, 2),
        (Compass.East, Compass.South, 1), (Compass.North, Compass.West, 2), (Compass.South, Compass.North, 1), (Compass.North, Compass.South, 0),
        (Compass.North, Compass.East, 3), (Compass.West, Compass.East, 1), (Compass.West, Compass.North, 2), (Compass.North, Compass.East, 1),
    ];

    private static readonly SKColor Water = new(120, 224, 226);

    private static readonly Painting Plate = BoardPlate.Of("slate-channels-plate", GardenLight.Waterfall, Ground);

    /// <summary>As they lie at first.</summary>
    internal static readonly Painting Mixed = Whole("slate-channels-mixed", runs: false);

    /// <summary>As the water runs.</summary>
    internal static readonly Painting Solved = Whole("slate-channels-solved", runs: true);

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<ChannelBoard>();
        (board.Marker, board.AudioManager, board.WinSound, board.Delay) =
            (LevelManager_8.SlateChannelsSolved, Audio(InterfaceSounds.WoodKnock), Use(HouseSounds.WaterDrop), 1);
        // Belongs to the live board alone, because Ground() draws the gutter at the right dry.
        board.Outflow = Unlit("outflow", Cutout.Piece("slate-channels-outflow", 220, 120, p =>
        {
            p.Sculpt(110, 60, (c, _) => c.Block(Wet, default, new(21, 4.2f, 1.2f), 0.6f));
        }, brightness: 1), new(1150, Place(11).Y));
        for (var i = 0; i < Slates.Length; i++)
        {
            var (one, other, lacks) = Slates[i];
            // Ends are the sides as solved, not as first seen; Home is the turn that leads from
            // there to the start.
            var slate = Put($"slate {i}", SlateOf(i, isWet: false), Place(i), takesHits: true).Object.Add<Channel>();
            (slate.Ends, slate.Home, slate.StandsAnywhere) = ([one, other], -lacks, false);
            // A child of the slate, so the water turns along with its channel.
            slate.Water = Unlit("water", SlateOf(i, isWet: true), new(Size / 2f, Size / 2f), slate.Object);
        }
    }

    private static Painting Whole(string name, bool runs) => Cutout.Piece(name, 1260, 860, p =>
    {
        Ground(p);
        if (runs)
            p.Sculpt((c, plan) => plan.Slab(c, Wet, new(1034, Place(11).Y - 21, 1280, Place(11).Y + 21), 3, 4.2f, 0.8f));
        for (var i = 0; i < Slates.Length; i++)
            using (p.At(Place(i).X, Place(i).Y, runs ? 0 : -90 * Slates[i].Lacks))
            {
                Slate(p, i);
                // Slate 0 lacks no turn and touches the gutter that feeds it, so it is wet even
                // before the puzzle is solved.
                if (runs || i == 0)
                    Flow(p, i);
            }
    }, brightness: 0.95f);

    /// <summary>
    /// Four in a row, 204 apart for slates of 196, which leaves joints of 8. Place 11 is (936,
    /// 634).
    /// </summary>
    private static SKPoint Place(int number) => new(324 + number % 4 * 204, 226 + number / 4 * 204);

    /// <summary>Canes, tied at their corners, and gutters of the same.</summary>
    private static void Ground(Painter p) => p.Sculpt((c, plan) =>
    {
        var frame = new SKRect(186, 88, 1074, 772);
        plan.Slab(c, GardenClay.Moss.Lit(-0.2f), frame, -1, 1.2f, 0.6f);
        foreach (var x in new[] { frame.Left, frame.Right })
            Pole(c, plan, new(x, 40), new(x, 820), 0.8f);
        // These lie at 3.4 and the upright poles at 0.8, so they cross in front.
        foreach (var y in new[] { frame.Top, frame.Bottom })
            Pole(c, plan, new(130, y), new(1130, y), 3.4f);
        // Five turns of cord at each corner, rising from depth 2 to 6.2 over the poles and down
        // again.
        foreach (var x in new[] { frame.Left, frame.Right })
            foreach (var y in new[] { frame.Top, frame.Bottom })
                for (var i = -2; i < 3; i++)
                    plan.Bend(c, GardenMaterials.Hemp.Lit(i % 2 * 0.1f), 4.6f, (x - 34 + i * 8, y + 34 + i * 8, 2), (x + i * 8, y + i * 8, 6.2f), (x + 34 + i * 8, y - 34 + i * 8, 2));
        // The gutters end where the slates begin: 324 - 98 is 226 at the left, 936 + 98 is 1034 at
        // the right. The groove goes 20 farther at both ends, so that no wall closes it.
        foreach (var (from, to, y) in new[] { (-20f, 226f, Place(0).Y), (1034, 1280, Place(11).Y) })
        {
            plan.Slab(c, Cane.Lit(0.1f), new(from, y - 44, to, y + 44), 1, 5.4f, 1.8f);
            plan.Slab(c, Dry, new(from - 20, y - 24, to + 20, y + 24), 3.3f, 9, 1, cut: true);
        }
        plan.Slab(c, Wet, new(-20, Place(0).Y - 21, 226, Place(0).Y + 21), 3, 4.2f, 0.8f);
    });

    private static void Pole(Clay c, Elevation plan, SKPoint from, SKPoint to, float z)
    {
        plan.Bend(c, Cane, 23, (from.X, from.Y, z), (to.X, to.Y, z));
        // Gives joints at 0.16, 0.385, 0.61 and 0.835 of the pole; the next would be past its end.
        // Each is a ring a little thicker than the cane and 0.005 of its length.
        for (var joint = 0.16f; joint < 1; joint += 0.225f)
        {
            var (x, y) = (from.X + (to.X - from.X) * joint, from.Y + (to.Y - from.Y) * joint);
            plan.Bend(c, Cane.Lit(0.24f), 25, (x, y, z), (x + (to.X - from.X) * 0.005f, y + (to.Y - from.Y) * 0.005f, z));
        }
    }

    private static Painting SlateOf(int number, bool isWet) =>
        Cutout.Piece($"slate-channels-{number}{(isWet ? "-wet" : "")}", Size, Size, p =>
    {
        using var place = p.At(Size / 2f, Size / 2f);
        // The wet picture holds the water alone, since it is laid over the dry slate. The suffix
        // keeps the two names apart.
        if (isWet)
            Flow(p, number);
        else
            Slate(p, number);
    }, brightness: 0.98f);

    private static readonly Material Dry = new(new(206, 148, 104), Grain.Stone, 0.5f, 0.5f), Wet = new(Water, Grain.None, 1, 0, 0.9f) { Glow = 0.18f }, Foam = new(new(232, 255, 250), Grain.None) { Glow = 0.3f },
        Cane = Makings.Glaze(WaterfallThings.Bamboo) with { Gloss = 0.3f };

    private static readonly SKColor[] Stones = [new(146, 186, 204), new(176, 170, 200), new(154, 192, 176), new(200, 190, 172)];

    /// <summary>What the slates remember of an older sea.</summary>
    private static readonly string[] Fossils = ["ammonite", "fern", "trilobite", "dragonfly"];

    /// <summary>With its channel.</summary>
    private static void Slate(Painter p, int number) => p.Sculpt(0, 0, (c, _) =>
    {
        // The stone depends on the column only, as number * 3 % 4 repeats every four slates; the
        // tint varies within a column.
        var stone = GardenMaterials.Slate.Of(Stones[number * 3 % 4].Lit(number * 5 % 7 * 0.02f - 0.04f)) with { Strength = 0.5f, Gloss = 0 };
        c.Block(stone, default, new(19, 19, 2.6f), 0.9f);
        c.Ball(stone.Lit(0.1f), new(number % 2 == 0 ? 9.8f : -9.8f, number % 3 == 0 ? -9.6f : 9.6f, 1.6f), new Vector3(2.6f, 1.9f, 1.8f), 0.2f, cut: true);      // broken, not sawn
        using (c.At(0, 0, 1.2f))
            c.Cut(stone.Lit(0.2f), Way(number, 68, 95), 1, 0.4f, 0.3f);
        // Reaches 104, past the slate's edge at 98, so that the channel is open at both ends. The
        // paler band beneath is wider and forms its banks.
        using (c.At(0, 0, 1.3f))
            c.Cut(Dry, Way(number, 46, 104), 2.4f, 0.3f, cut: true);
        var (one, other) = (At(Slates[number].One, 1), At(Slates[number].Other, 1));
        // Opposite sides add up to zero. A straight channel gets a fossil on either side, a bent
        // one a larger fossil in the corner that it leaves free: west and south give (4.9, -4.9).
        var isStraight = one + other == SKPoint.Empty;
        foreach (var side in isStraight ? AnimalParts.Sides : [1])
        {
            var place = isStraight ? new Vector3(one.Y * 6.2f * side + one.X * 3.4f * side, one.X * 6.2f * side + one.Y * 3.4f * side, 1.4f) : new(-(one.X + other.X) * 4.9f, -(one.Y + other.Y) * 4.9f, 1.4f);
            c.Sign(stone.Lit(-0.16f), Fossils[(number + side + 1) / 2 % 4], place, isStraight ? 5 : 6.6f, 0.5f);
        }
        // Moss grows at the same upper or lower edge as the broken corner, but at the other side,
        // left for even numbers and right for odd ones.
        for (var i = 0; i < 5; i++)
            c.Ball(GardenClay.Moss.Lit(0.24f + i % 2 * 0.1f), new((number % 2 * 2 - 1) * (8.4f - i * 0.9f), (number % 3 - 1 >= 0 ? 1 : -1) * (8.6f - i * i % 3 * 0.5f), 1.2f), new Vector3(1.1f, 0.8f, 0.7f), i == 0 ? 0 : 0.3f);
    });

    private static void Flow(Painter p, int number) => p.Sculpt(0, 0, (c, _) =>
    {
        c.Cut(Wet, Way(number, 35, 98), 1, 0.4f);
        var (one, other) = (At(Slates[number].One, 9.2f), At(Slates[number].Other, 9.2f));
        // Each streak follows a stretch of the channel, given by its start and end from 0 to 1,
        // and keeps a little to one side of the middle.
        foreach (var (from, to, aside) in new[] { (0.06f, 0.44f, 0.7f), (0.3f, 0.66f, -0.8f), (0.6f, 0.94f, 0.5f) })         // foam
            c.Bend(Foam, 0.24f, 0.1f, 0, [.. Enumerable.Range(0, 5).Select(i =>
            {
                var t = from + (to - from) * i / 4;
                // The same curve as in Way(), with its control point at (0, 0). The next lines
                // take its direction and step across it. That direction is never zero, because the
                // two ends of a slate differ.
                var (x, y) = (one.X * (1 - t) * (1 - t) + other.X * t * t, one.Y * (1 - t) * (1 - t) + other.Y * t * t);
                var (alongX, alongY) = (other.X * t - one.X * (1 - t), other.Y * t - one.Y * (1 - t));
                var length = MathF.Sqrt(alongX * alongX + alongY * alongY);
                return new Vector3(x - alongY / length * aside, y + alongX / length * aside, 0.5f);
            })]);
    });

    private static SKPoint At(Compass side, float reach) => side switch { Compass.North => new(0, -reach), Compass.East => new(reach, 0), Compass.South => new(0, reach), _ => new(-reach, 0) };

    /// <param name="reach">From the middle of the slate to the ends.</param>
    private static string Way(int number, float width, float reach)
    {
        // The reaches in use are whole numbers. A fraction would be written with the decimal mark
        // of the current culture, which path text may not understand.
        var (one, other) = (At(Slates[number].One, reach), At(Slates[number].Other, reach));
        using var way = Paths.Parse($"M{one.X} {one.Y}Q0 0 {other.X} {other.Y}", 0, 0, 1 / ClayPlates.Centimetre);
        using var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = width / ClayPlates.Centimetre };
        // The path is already scaled down to small units, so the 20 asks for a finer outline of
        // its curves.
        using var edge = Paths.Make(b => pen.GetFillPath(way, b, 20));
        return Letters.Outline(edge);
    }
}
