using BrindleCove.Content.Kit;
using Pell_Common.Earned_Coins.P11;
using SkiaSharp;

namespace BrindleCove.Content.Toys.TubePost;

/// <summary>Brass tubes on red enamel, as they lie on the counter of the post office.</summary>
internal static class TubePaintings
{
    private const float Size = Tile.Size, Middle = Size / 2, Bore = 58;

    private static readonly Material Enamel = new(new(176, 40, 38), Grain.Metal, 0.25f, 0.25f, 0.3f), Tube = Material.Brass.Lit(-0.04f);

    private static readonly SKColor Slit = new(46, 60, 82);

    /// <summary>Every kind of tile that a level may have.</summary>
    public static IReadOnlyList<(string Kind, Painting Picture)> Tiles { get; } =
    [
        .. from ends in new[] { Ends.Left | Ends.Right, Ends.Up | Ends.Down, Ends.Up | Ends.Right, Ends.Right | Ends.Down, Ends.Down | Ends.Left, Ends.Left | Ends.Up }
           from mark in "-nr"
           select (TubeGrid.KindOf(ends, mark), Pipe(ends, mark)),
        .. from end in TubeGrid.Ways
           from mark in new[] { TubeGrid.Start, TubeGrid.Goal }
           select (TubeGrid.KindOf(end, mark), Station(end, mark == TubeGrid.Goal)),
        (TubeGrid.KindOf(Ends.None, '-'), Block(isNailed: false)), (TubeGrid.KindOf(Ends.None, 'n'), Block(isNailed: true)),
    ];

    public static Painting Stamp { get; } = Cutout.Of("stamp", 84, 84, p =>
    {
        var paper = new SKRect(10, 10, 74, 74);
        p.Shadow(paper, 4, 0.6f);
        p.Fill(paper, new(250, 240, 214));
        for (var i = 0; i < 8; i++)
            foreach (var (x, y) in new[] { (10f, 14 + i * 8f), (74, 14 + i * 8f), (14 + i * 8f, 10), (14 + i * 8f, 74) })
                using (var hole = Paths.Circle(x, y, 2.4f))
                    p.Fill(hole, Tube.Color);
        p.Fill(new SKRect(17, 17, 67, 67), new(58, 92, 160));
        p.Print("game-icons:round-star", 42, 42, 42, new(255, 222, 110));
    }, brightness: 1);

    public static Painting Capsule { get; } = Cutout.Of("capsule", 110, 76, p =>
    {
        var body = new SKRect(10, 16, 100, 60);
        p.Shadow(body, 5, 0.6f, 22);
        p.Shape(body, new Material(new(236, 226, 196), Grain.None, Gloss: 0.6f), 22);
        p.Raise(body, 8, 22);
        foreach (var x in new[] { 28f, 74 })
            p.Shape(Paths.Rect(x, 16, 10, 44), new Material(new(190, 50, 46), Grain.None, Gloss: 0.4f));
        p.Print("game-icons:envelope", 56, 38, 26, new(96, 60, 50));
    }, brightness: 1);

    /// <summary>Light around a cell that belongs to the way, and around the tile that goes next.</summary>
    public static Painting Ghost { get; } = Light("way-light", new(110, 226, 255, 190), new(206, 250, 255));
    public static Painting Next { get; } = Light("next-light", new(255, 196, 70, 230), new(255, 242, 190));

    /// <summary>Where it goes: to the right, or a quarter turn.</summary>
    public static Painting Along { get; } = Arrow("arrow-along", "M-54 -17L6 -17L6 -46L60 0L6 46L6 17L-54 17Z");
    public static Painting Round { get; } = Arrow("arrow-round", "M-50 6A50 50 0 0 1 25 -43L37 -64L58 -8L0 -2L13 -23A27 27 0 0 0 -26 6Z");

    private static Painting Light(string name, SKColor glow, SKColor edge) => Cutout.Of(name, (int)Size, (int)Size, p =>
    {
        using var cell = Paths.Box(new SKRect(14, 14, Size - 14, Size - 14), 20);
        p.SoftLine(cell, glow, 16, 6);
        p.Line(cell, edge, 5);
    }, brightness: 1);

    private static Painting Arrow(string name, string outline) => Cutout.Of(name, 160, 160, p =>
    {
        using var arrow = Paths.Parse(outline, 80, 80);
        p.SoftLine(arrow, new(40, 10, 20, 220), 14, 5);
        p.Blend(arrow, new SKPoint(40, 30), new SKPoint(110, 130), new(255, 252, 226), new(255, 206, 96));
        p.Line(arrow, new(110, 52, 20), 4);
    }, brightness: 1);

    public static void Plate(Painter p, SKRect r)
    {
        p.Shape(r, Enamel.Lit(-0.34f));
        p.Hollow(r, 24, 0.8f);
        var field = SKRect.Create(r.MidX - 398, r.MidY - 398, 796, 796);
        p.Shape(field, Enamel.Lit(-0.5f), 14);
        p.Hollow(field, 12, 1, 14);
    }

    private static Painting Pipe(Ends ends, char mark) => Cutout.Of($"tube-{(int)ends}{(mark == '-' ? "" : mark)}", (int)Size, (int)Size, p =>
    {
        Slab(p, Enamel, mark == 'n');
        if (mark == 'r')
        {
            using var disc = Paths.Circle(Middle, Middle, 88);
            p.Shadow(disc, 4, 0.6f);
            p.Shape(disc, Material.Steel.Lit(-0.12f));
            p.Raise(disc, 4);
            foreach (var turn in new[] { 0, 180 })
                using (p.At(Middle, Middle, turn + 45))
                    p.Print("game-icons:clockwise-rotation", 0, -66, 26, new(40, 46, 60));
        }
        using var way = Way(ends);
        Lay(p, way);
        foreach (var end in TubeGrid.Ways)
            if (ends.HasFlag(end))
                Collar(p, end);
    }, brightness: 1);

    private static Painting Station(Ends end, bool isGoal) => Cutout.Of($"{(isGoal ? "goal" : "start")}-{(int)end}", (int)Size, (int)Size, p =>
    {
        Slab(p, new(isGoal ? new(44, 86, 74) : new(52, 62, 116), Grain.Metal, 0.25f, 0.25f, 0.3f), isNailed: true);
        using var way = Way(end);
        Lay(p, way);
        Collar(p, end);
        using var pot = Paths.Circle(Middle, Middle, 56);
        p.Shadow(pot, 5, 0.6f);
        p.Shape(pot, Tube.Lit(0.1f));
        p.Raise(pot, 6);
        using var mouth = Paths.Circle(Middle, Middle, 40);
        p.Fill(mouth, Slit);
        p.Hollow(mouth, 8);
        if (isGoal)
            p.Print("game-icons:ringing-bell", Middle, Middle, 52, new(255, 216, 110));
    }, brightness: 1);

    private static Painting Block(bool isNailed) => Cutout.Of(isNailed ? "block-n" : "block", (int)Size, (int)Size, p =>
    {
        var wood = new SKRect(7, 7, Size - 7, Size - 7);
        p.Shadow(wood, 5, 0.6f, 12);
        p.Shape(wood, Material.Oak.Lit(-0.1f), 12);
        p.Raise(wood, 6, 12);
        p.Swallow(Middle, Middle, 104, new(96, 50, 40), 3);
        if (isNailed)
            Screws(p);
    }, brightness: 1);

    private static void Slab(Painter p, Material m, bool isNailed)
    {
        var slab = new SKRect(5, 5, Size - 5, Size - 5);
        p.Shadow(slab, 5, 0.55f, 12);
        p.Shape(slab, m, 12);
        p.Raise(slab, 4, 12);
        if (isNailed)
            Screws(p);
    }

    private static void Screws(Painter p)
    {
        foreach (var (x, y) in new[] { (22, 22), (178, 22), (22, 178), (178, 178) })
        {
            p.Rivet(x, y, 9, Material.Steel.Lit(0.1f));
            using (p.At(x, y, x + y))
                p.Line(-6, 0, 6, 0, new(40, 40, 52), 2.6f);
        }
    }

    /// <summary>The middle line of a tube, from edge to edge or to the middle.</summary>
    private static SKPath Way(Ends ends)
    {
        var places = new[] { (Ends.Up, new SKPoint(Middle, 4)), (Ends.Right, new(Size - 4, Middle)), (Ends.Down, new(Middle, Size - 4)), (Ends.Left, new(4, Middle)) }
            .Where(end => ends.HasFlag(end.Item1)).Select(end => end.Item2).ToArray();
        return Paths.Make(b =>
        {
            b.MoveTo(places[0]);
            if (places.Length == 2)
                b.QuadTo(new SKPoint(Middle, Middle), places[1]);
            else
                b.LineTo(new SKPoint(Middle, Middle));
        });
    }

    private static void Lay(Painter p, SKPath way)
    {
        p.SoftLine(way, SKColors.Black.Fade(0.55f), Bore + 12, 6);
        p.Line(way, Tube.Color.Lit(-0.55f), Bore + 4);
        for (var i = 0; i < 6; i++)
            p.Line(way, Tube.Color.Lit(-0.3f + i * 0.12f), Bore - i * 5);
        p.Line(way, Slit.Lit(-0.3f), 27);
        p.Line(way, Slit.Lit(0.15f), 22);
        p.SoftLine(way, SKColors.White.Fade(0.35f), 5, 2);
    }

    private static void Collar(Painter p, Ends end)
    {
        var (x, y) = end switch { Ends.Up => (Middle, 13f), Ends.Right => (Size - 13, Middle), Ends.Down => (Middle, Size - 13), _ => (13f, Middle) };
        var isUpright = end is Ends.Up or Ends.Down;
        var ring = isUpright ? SKRect.Create(x - Bore / 2 - 6, y - 9, Bore + 12, 18) : SKRect.Create(x - 9, y - Bore / 2 - 6, 18, Bore + 12);
        p.Shape(ring, Tube.Lit(0.12f), 5, upright: isUpright);
        p.Raise(ring, 4, 5);
    }
}
