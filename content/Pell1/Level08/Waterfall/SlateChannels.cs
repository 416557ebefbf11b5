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
        board.Outflow = Unlit("outflow", Cutout.Piece("slate-channels-outflow", 220, 120, p =>
        {
            p.Sculpt(110, 60, (c, _) => c.Block(Wet, default, new(21, 4.2f, 1.2f), 0.6f));
        }, brightness: 1), new(1150, Place(11).Y));
        for (var i = 0; i < Slates.Length; i++)
        {
            var (one, other, lacks) = Slates[i];
            var slate = Put($"slate {i}", SlateOf(i, isWet: false), Place(i), takesHits: true).Object.Add<Channel>();
            (slate.Ends, slate.Home, slate.StandsAnywhere) = ([one, other], -lacks, false);
            slate.Water = Unlit("water", SlateOf(i, isWet: true), new(Size / 2f, Size / 2f), slate.Object);
        }
    }

    private static Painting Whole(string name, bool runs) => Cutout.Piece(name, 1260, 860, p =>
    {
        Ground(p);
        if (runs)
            p.Sculpt((c, plan) => plan.Slab(c, Wet, new(1036, Place(11).Y - 21, 1280, Place(11).Y + 21), 2.2f, 3.4f, 0.8f));
        for (var i = 0; i < Slates.Length; i++)
            using (p.At(Place(i).X, Place(i).Y, runs ? 0 : -90 * Slates[i].Lacks))
            {
                Slate(p, i);
                if (runs || i == 0)
                    Flow(p, i);
            }
    }, brightness: 0.95f);

    private static SKPoint Place(int number) => new(324 + number % 4 * 204, 226 + number / 4 * 204);

    private static void Ground(Painter p) => p.Sculpt((c, plan) =>
    {
        var plate = new SKRect(160, 62, 1092, 798);
        plan.Tray(c, new(new(236, 186, 122), Grain.Wood, 1, 0.4f), plate, 46, Makings.Glaze(new(40, 84, 104)));
        plan.Screws(c, plate, 22, 12, 4.1f);
        foreach (var (from, to, y) in new[] { (-20f, 216f, Place(0).Y), (1036, 1280, Place(11).Y) })
        {
            plan.Slab(c, Makings.Glaze(WaterfallThings.Bamboo), new(from, y - 40, to, y + 40), 1.4f, 4.6f, 1);        // gutters of bamboo
            plan.Slab(c, Dry, new(from - 20, y - 24, to + 20, y + 24), 2.6f, 9, 1, cut: true);
        }
        plan.Slab(c, Wet, new(-20, Place(0).Y - 21, 218, Place(0).Y + 21), 2.2f, 3.4f, 0.8f);
    });

    private static Painting SlateOf(int number, bool isWet) =>
        Cutout.Piece($"slate-channels-{number}{(isWet ? "-wet" : "")}", Size, Size, p =>
    {
        using var place = p.At(Size / 2f, Size / 2f);
        if (isWet)
            Flow(p, number);
        else
            Slate(p, number);
    }, brightness: 0.98f);

    private static readonly Material Dry = Makings.Glaze(new(52, 84, 104)), Wet = new(Water, Grain.None, 1, 0, 0.9f) { Glow = 0.18f };

    /// <summary>With its channel.</summary>
    private static void Slate(Painter p, int number) => p.Sculpt(0, 0, (c, _) =>
    {
        c.Block(GardenMaterials.Slate.Of(new SKColor(176, 208, 230).Lit(number * 5 % 7 * 0.02f - 0.06f)) with { Strength = 0.4f, Gloss = 0 }, default, new(19, 19, 2.6f), 0.9f);
        using (c.At(0, 0, 1.3f))
            c.Cut(Dry, Way(number, 46, 104), 2.4f, 0.3f, cut: true);
    });

    private static void Flow(Painter p, int number) => p.Sculpt(0, 0, (c, _) => c.Cut(Wet, Way(number, 35, 98), 1, 0.4f));

    /// <param name="reach">From the middle of the slate to the ends.</param>
    private static string Way(int number, float width, float reach)
    {
        SKPoint At(Compass side) => side switch { Compass.North => new(0, -reach), Compass.East => new(reach, 0), Compass.South => new(0, reach), _ => new(-reach, 0) };
        var (one, other) = (At(Slates[number].One), At(Slates[number].Other));
        using var way = Paths.Parse($"M{one.X} {one.Y}Q0 0 {other.X} {other.Y}", 0, 0, 1 / ClayPlates.Centimetre);
        using var pen = new SKPaint { Style = SKPaintStyle.Stroke, StrokeWidth = width / ClayPlates.Centimetre };
        using var edge = Paths.Make(b => pen.GetFillPath(way, b, 20));
        return Letters.Outline(edge);
    }
}
