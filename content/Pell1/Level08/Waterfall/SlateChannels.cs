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
            p.Line(10, 60, 210, 60, Water.Lit(-0.2f), 44);
            p.Line(10, 60, 210, 60, Water, 32);
            p.Shining(Paths.Box(new SKRect(0, 30, 220, 90)), 0.5f);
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
            p.Line(1036, Place(11).Y, 1270, Place(11).Y, Water, 34);
        for (var i = 0; i < Slates.Length; i++)
            using (p.At(Place(i).X, Place(i).Y, runs ? 0 : -90 * Slates[i].Lacks))
            {
                Slate(p);
                Channel(p, i, new(58, 76, 86), 46);
                if (runs || i == 0)
                    Channel(p, i, Water, 34);
            }
    }, brightness: 0.95f);

    private static SKPoint Place(int number) => new(324 + number % 4 * 204, 226 + number / 4 * 204);

    private static void Ground(Painter p)
    {
        p.Plate(new SKRect(160, 70, 1092, 790), GardenMaterials.Slate.Of(new(96, 122, 130)), 30, 10);
        p.Fill(new SKRect(212, 114, 1048, 748), new(40, 58, 68), 12);
        foreach (var (from, to, y) in new[] { (-10f, 224f, Place(0).Y), (1036, 1270, Place(11).Y) })
        {
            p.Line(from, y, to, y, GardenMaterials.Slate.Color.Lit(0.2f), 78);
            p.Line(from, y, to, y, new(58, 76, 86), 46);
        }
        p.Line(-10, Place(0).Y, 222, Place(0).Y, Water, 34);
    }

    private static Painting SlateOf(int number, bool isWet) =>
        Cutout.Piece($"slate-channels-{number}{(isWet ? "-wet" : "")}", Size, Size, p =>
    {
        using var place = p.At(Size / 2f, Size / 2f);
        if (!isWet)
            Slate(p);
        Channel(p, number, isWet ? Water : new(58, 76, 86), isWet ? 34 : 46);
    }, brightness: 0.98f);

    private static void Slate(Painter p)
    {
        var slate = new SKRect(-95, -95, 95, 95);
        p.Form(slate, GardenMaterials.Slate.Of(new(152, 176, 180)), 10);
    }

    private static void Channel(Painter p, int number, SKColor colour, float width)
    {
        SKPoint At(Compass side) => side switch { Compass.North => new(0, -90), Compass.East => new(90, 0), Compass.South => new(0, 90), _ => new(-90, 0) };
        var (one, other) = (At(Slates[number].One), At(Slates[number].Other));
        using var way = Paths.Parse($"M{one.X} {one.Y}Q0 0 {other.X} {other.Y}");
        using var pen = new SKPaint { IsAntialias = true, Style = SKPaintStyle.Stroke, StrokeWidth = width, Color = colour };
        p.Canvas.DrawPath(way, pen);
    }
}
