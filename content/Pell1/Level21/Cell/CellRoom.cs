using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level21;

/// <summary>A low vault at noon. The sun stands in a window of twelve panes and lays golden stripes over everything.</summary>
internal sealed class CellRoom : Room
{
    private static readonly SKRect Glass = new(734, 176, 1096, 440);

    /// <summary>What can be looked at from near.</summary>
    public static readonly SKRectI Window = new(710, 152, 1136, 466), Picture = new(474, 296, 664, 436), Rules = new(1194, 272, 1324, 438), ShortLeg = new(826, 776, 900, 880);

    private static readonly SKColor Gold = new(255, 194, 98);

    private static readonly Beam Noon = new(Windows.Panes(Glass, 4, 3), Vector3.Normalize(new(-0.52f, 0.86f, 0.66f)), Gold, 1);

    private static readonly CellRoom View = new();
    public static Painting Ground { get; } = View.Background("cell");
    public static Painting DoorShut { get; } = View.Part("cell-door-shut");
    public static Painting TableStands { get; } = View.Part("cell-table-stands");
    public static Painting TableLimps { get; } = View.Part("cell-table-limps");
    public static Painting SheSits { get; } = View.Part("velmira-sits-on-the-bunk");
    public static Painting SheWalks { get; } = View.Part("velmira-walks-to-the-door");
    public static Painting ShePulls { get; } = View.Part("velmira-pulls-at-the-door");

    protected override Stage Stage { get; } = new(Left: 196, Ceiling: 30, Right: 1724, Floor: 770) { Eye = new SKPoint(960, 420), Distance = 1400 };

    protected override Finish Finish { get; } = new(new SKColor(44, 52, 104), Contrast: 0.18f, Bloom: 0.5f, Corners: 0.42f);

    /// <summary>What a close-up has behind it, from a place of the cell on.</summary>
    public static void Behind(Painter p, float x, float y, float nearer = 2.4f) => p.BlurredAround(Ground, x, y, nearer);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(104, 120, 168), new(92, 100, 146));
        s.Lamp(920, 300, 260, new(255, 214, 150), 0.5f, reach: 620, size: 140);
        s.Lamp(700, 330, 470, Gold, 0.9f, reach: 420, size: 60);        // the sun, on whoever sits on the bunk
        s.Lamp(430, 420, 420, new(206, 216, 240), 0.4f, reach: 300, size: 120);
        s.Lamp(1180, 330, 900, new(176, 196, 236), 0.36f, reach: 700, size: 160);
        s.Lamp(1500, 440, 330, new(255, 176, 112), 0.5f, reach: 320, size: 60);
        Shell(s);
        s.Window(Glass, CellFurniture.Iron.Lit(-0.1f), Outside, 4, 3);
        s.OnBack(p => Watercolours.FromBehind(p, new SKRect(474, 304, 664, 434)));
        s.HangIn(new SKRect(1196, 276, 1320, 436), CellFurniture.HouseRules);
        Marks(s);
        Stripes(s, new SKRect(100, 100, 1400, 900), Stage.Floor, 0.8f);
        s.OnBack(p => GuardroomRoom.Through(p, new SKRect(1386, 190, 1654, s.Stage.Floor + 1)));
        s.Furnish(CellFurniture.Portal, 1500, 60, -14);
        s.Apart("cell-door-shut", () => s.Furnish(CellFurniture.Leaf, 1500, 60, -14));
        s.Furnish(CellFurniture.BunkBoard, 480, 86);
        s.PutIn(CellFurniture.Chains, 480, Stage.Floor, 86);
        s.Furnish(Slippers, 560, 250, 24);
        s.Furnish(Bucket, 1270, 60, 10);
        foreach (var (name, limps) in new[] { ("cell-table-stands", 0f), ("cell-table-limps", 3.4f) })
            s.Apart(name, () =>
            {
                s.Furnish(CellFurniture.LimpingTable(limps), 1000, 270);
                Stripes(s, new SKRect(853, 202, 1147, 338), Stage.Floor - CellFurniture.Table * 2.25f, 0.5f);
            });
        s.Apart("velmira-sits-on-the-bunk", () => s.Furnish(Puppets.Velmira.In(Pose.Sitting with
        {
            Hips = new(0, -72, -6), LeftFoot = (new(-10, -24, 38), 0), RightFoot = (new(11, -22, 42), 0),        // the bunk is too high for her
            Lean = 4, IsLeaning = false, LeftHand = new(-24, -72, 8), RightHand = new(24, -72, 8), Look = 10, Face = Feeling.Worried,
        }), 530, 146, 42));
        s.Apart("velmira-walks-to-the-door", () => s.Furnish(Puppets.Velmira.In(Pose.Walking with { Face = Feeling.Worried }), 1130, 210, 72));
        s.Apart("velmira-pulls-at-the-door", () => s.Furnish(Puppets.Velmira.In(Pose.Standing with
        {
            Lean = -12, LeftFoot = (new(-9, -8, 14), 0), RightFoot = (new(9, -8, 26), 0), LeftHand = new(-7, -104, 42), RightHand = new(7, -110, 42), Grip = 0.95f, Face = Feeling.Worried,
        }), 1372, 150, 148));
        s.Furnish(LunchOnABarrel, 600, 800, 20, 2.15f);
        s.Shafts(Noon, 0.26f);
        s.Motes(new SKRect(420, 300, 1200, 900), 70, Gold);
    }

    /// <summary>What the guards look at all day.</summary>
    public static void Outside(Painter p, SKRect r)
    {
        p.MountainView(r, PeaMountain.Noon with { Foot = new(142, 146, 190), Light = new(226, 196, 206) }, new(96, 158, 206), new(226, 196, 160), new(84, 128, 172));
        p.Later(q =>
        {
            var (x, y) = (r.Left + r.Width * 0.885f, r.Top + r.Height * 0.15f);
            using var inside = q.Inside(r);
            q.Glow(x, y, r.Width * 0.3f, new(255, 226, 150), 0.9f);
            using var sun = Paths.Circle(x, y, r.Width * 0.045f);
            q.Fill(sun, new(255, 252, 232));
        });
    }

    private static void Shell(Scenery s)
    {
        var (sand, blue) = (CellFurniture.Sand, new Material(new(150, 168, 190), Grain.Plaster, 1, 0.8f));
        s.Floor((p, r) => p.Blocks(r, sand.Of(new(176, 154, 132)), 150, 112, 5, 0.5f, 0.12f, 6));
        s.Ceiling((p, r) => p.Blocks(r, blue.Lit(-0.2f), 110, 60, 4));
        s.Walls((p, r) =>
        {
            p.Blocks(r, blue, 118, 62, 2, 0.5f, 0.1f, 5);
            p.Blocks(new SKRect(r.Left, 616, r.Right, r.Bottom), sand.Lit(-0.06f), 118, 52, 2, 0.5f, 0.12f, 5);
        });
        foreach (var z in new[] { 60f, 420 })
            s.CrossArch(z, 80, s.Stage.FromPicture(new SKRect(0, 0, 0, z < 100 ? 118 : 52), z).Bottom, z < 100 ? 400 : 380, sand.Lit(-0.04f));
    }

    /// <summary>Somebody has counted the days here, in bowls.</summary>
    private static void Marks(Scenery s) => s.OnBack(p =>
    {
        for (var i = 0; i < 9; i++)
        {
            var (x, y) = (330 + i % 5 * 25f, 346 + i / 5 * 26f);
            using var bowl = Paths.Parse("M-9 -4L9 -4C8 4 4 7 0 7C-4 7 -8 4 -9 -4Z", x, y);
            p.Line(bowl, new SKColor(244, 240, 226).Fade(0.75f), 2.2f);
        }
    });

    /// <summary>The sun on something level, with the bars of the window.</summary>
    /// <param name="top">What lies in the sun, in x and z.</param>
    private static void Stripes(Scenery s, SKRect top, float y, float strength)
    {
        var level = s.Stage.Level(y);
        s.On(level, top, p => p.Later(q =>
        {
            using var inside = q.Inside(top);
            foreach (var pane in Noon.Panes)
            {
                SKPoint Thrown(float x, float high) => new(x + Noon.Way.X / Noon.Way.Y * (y - high), Noon.Way.Z / Noon.Way.Y * (y - high));
                using var patch = Paths.Polygon(Thrown(pane.Left, pane.Top), Thrown(pane.Right, pane.Top), Thrown(pane.Right, pane.Bottom), Thrown(pane.Left, pane.Bottom));
                using var paint = new SKPaint { IsAntialias = true, Color = Gold.Fade(strength), BlendMode = SKBlendMode.Plus, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 2) };
                q.Canvas.DrawPath(patch, paint);
            }
        }));
    }

    /// <summary>Nobody was told to take it away.</summary>
    private static Sculpture Slippers { get; } = new(c =>
    {
        foreach (var (x, turn) in new[] { (-9f, 166f), (8, 208) })
            using (c.At(x, 0, 0, turn))
            {
                c.Block(Makings.Cloth(new(238, 226, 200)), new(0, -1, 0), new(11, 2, 28), 1);
                c.Ball(Makings.Cloth(new(84, 140, 214)), new(0, -3, 4), new Vector3(6.4f, 5.4f, 10));
                c.Ball(Makings.Cloth(new(238, 226, 200)), new(0, -4.4f, -6), new Vector3(4.6f, 4, 7), cut: true);
                c.Ball(Makings.Cloth(new(250, 214, 96)), new(0, -8, 9), 2.4f);
            }
    });

    /// <summary>The third helping, and it is still noon.</summary>
    private static Sculpture LunchOnABarrel { get; } = new(c =>
    {
        c.Put(Furniture.Barrel);
        CellFurniture.SoupBowl(c, new(4, -72, -2), 1.5f);
        using (c.At(14, -86, -4, 20, roll: 58))
            c.Put(Finds.Spoon);
    });

    /// <summary>Bowls, as high as somebody could stack them.</summary>
    private static Sculpture Bucket { get; } = new(c =>
    {
        for (var i = 0; i < 7; i++)
            CellFurniture.SoupBowl(c, new(MathF.Sin(i * 2.1f) * 1.2f, -i * 5.4f, 0), 1.5f, isFull: false);
    });
}
