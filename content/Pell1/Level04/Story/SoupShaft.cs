using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The shaft behind the kitchen wall, cut open: a box for plates, and in it somebody who is no plate.</summary>
internal sealed class SoupShaft : Room
{
    /// <summary>What is seen of the shaft.</summary>
    public static readonly SKRectI Opening = SKRectI.Create(540, 0, 840, 1080);

    private static readonly SoupShaft View = new();
    public static Painting Ground { get; } = View.Background("soup-shaft");
    public static Painting Car { get; } = View.Part("soup-car");

    /// <summary>Those that pass, the second to the fourth.</summary>
    public static IReadOnlyList<Painting> Floors { get; } = [.. Enumerable.Range(2, 3).Select(floor => View.Part($"soup-floor-{floor}"))];

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(46, 24, 52), Contrast: 0.22f, Bloom: 0.5f, Corners: 0.7f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(150, 130, 138), new(128, 108, 124));
        s.Lamp(960, 420, 320, new(255, 206, 140), 1.1f, reach: 620, size: 80);
        s.OnBack(p =>
        {
            p.Blocks(new SKRect(0, 0, 1920, 1080), Material.Brick.Lit(-0.24f), 150, 70, 7, vary: 0.12f);
            p.Fill(new SKRect(540, 0, 1380, 1080), new(44, 32, 48));
            p.Blocks(new SKRect(560, 0, 1360, 1080), Material.Tile.Of(new(92, 78, 86)), 160, 110, 5, vary: 0.08f);
            p.Hollow(new SKRect(540, 0, 1380, 1080), 60, strength: 0.8f);
            foreach (var x in new[] { 552f, 1368 })
                p.Form(new SKRect(x - 14, -20, x + 14, 1100), Material.Steel.Lit(-0.1f), 6, upright: true);
            foreach (var x in new[] { 830f, 1090 })
                p.Line(x, -10, x, 400, new SKColor(186, 160, 114), 13);
        });
        for (var floor = 2; floor <= 4; floor++)
        {
            var number = floor;
            s.Apart($"soup-floor-{floor}", p => Floor(p, number));
        }
        s.Apart("soup-car", p =>
        {
            var car = new SKRect(650, 330, 1270, 960);
            p.Form(car, Material.Oak.Lit(0.08f), 16);
            using (var inside = Paths.Box(car.Shrink(30), 8))
            {
                p.Shape(inside, Material.Oak.Lit(-0.34f));
                p.Hollow(inside, 40);
            }
            p.PutAt(Squeezed, 900, 938, 5.4f, Footing.Free);
            p.PutAt(Finds.Pot, 1146, 926, 6.6f, Footing.Free);
            p.Later(q =>
            {
                for (var i = 0; i < 7; i++)
                    q.Glow(1140 + i % 3 * 18 - 18, 730 - i * 34, 30 + i * 5, new(255, 244, 226), 0.16f);
            });
            p.Form(new SKRect(car.Left, car.Bottom - 34, car.Right, car.Bottom + 6), Material.Oak.Lit(0.14f), 8);
            p.Form(new SKRect(car.Left - 10, car.Top - 24, car.Right + 10, car.Top + 20), Material.Steel, 8);
        });
    }

    /// <summary>A beam, and a hatch with light behind it.</summary>
    private static void Floor(Painter p, int number)
    {
        p.Form(new SKRect(556, 520, 1364, 574), Material.Oak.Lit(-0.1f), 8);
        foreach (var x in new[] { 600f, 1320 })
            p.Screw(x, 547, 12, Material.Brass, x);
        p.Plate(Paths.Rect(1284, 590, 70, 76), HotelMaterials.Gold, 10, 5);
        p.Text($"{number}", 1319, 650, 60, new(84, 44, 40));
        var hatch = new SKRect(574, 600, 634, 860);
        p.Fill(hatch, new(255, 222, 150), 6);
        p.Shining(Paths.Box(hatch));
        p.Later(q => q.Glow(600, 730, 190, new(255, 206, 130), 0.5f));
    }

    /// <summary>Her knees are where the plates are meant to be.</summary>
    private static readonly Sculpture Squeezed = Puppets.Velmira.In(new Pose
    {
        Hips = new(0, -15, 0), Lean = 12, LeftFoot = (new(-13, -8, 26), 0), RightFoot = (new(13, -8, 28), 0),
        LeftHand = new(-15, -42, 30), RightHand = new(16, -42, 30), Grip = 0.4f, IsLeaning = true, Nod = 4, Tilt = 16, Look = 14, Face = Feeling.Glad,
    }).Seen(16, 4);
}
