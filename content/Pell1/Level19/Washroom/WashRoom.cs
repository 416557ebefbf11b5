using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level19;

/// <summary>Mint tiles, a mirror with fourteen suns, and a bath on lion's feet that a pony could lie in.</summary>
internal sealed class WashRoom : Room
{
    private const float BathAt = 556, BathNear = 250, ArchAt = 1612;

    private static readonly SKRect WayOut = new(56, 252, 262, 738), Arch = new(ArchAt - 106, 258, ArchAt + 106, 880);

    private static readonly SKPoint Mirror = new(1206, 286);

    private static readonly WashRoom View = new();
    public static Painting Ground { get; } = View.Background("washroom");
    public static Painting BathFull { get; } = View.Part("bath-full");
    public static Painting TowelsShut { get; } = View.Part("towel-cabinet-shut");
    public static Painting TowelsOpen { get; } = View.Part("towel-cabinet-open");
    public static Painting LockerShut { get; } = View.Part("steel-locker-shut");
    public static Painting LockerOpen { get; } = View.Part("steel-locker-open");
    public static Painting Fire { get; } = View.Part("fire-in-the-copper-boiler");
    public static Painting Remote { get; } = View.Part("remote-in-the-coat");
    public static Painting Jug { get; } = View.Part("jug-in-the-row");
    public static Painting Trolley { get; } = View.Part("trolley-before-the-arch");
    public static Painting Parked { get; } = View.Part("trolley-has-parked", new(1636, 384, 2080, 878));     // it rolls there as a whole
    public static Painting Steamed { get; } = View.Part("mirror-steamed");

    public static readonly Mood Near = new(new(176, 192, 194), new(148, 166, 174), new(255, 230, 186), new(28, 54, 84), 0.9f);

    protected override Stage Stage { get; } = new(Left: 300, Ceiling: 24, Right: 1776, Floor: 738) { Eye = new SKPoint(960, 430) };

    protected override Finish Finish { get; } = new(new SKColor(18, 48, 84), Contrast: 0.2f, Bloom: 0.5f, Corners: 0.48f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(138, 146, 160), new(128, 138, 156));
        s.Lamp(Mirror.X, Mirror.Y + 30, 230, new(255, 212, 150), 1.25f, reach: 620, size: 110);
        s.Lamp(760, 160, 860, new(255, 236, 220), 0.85f, reach: 760, size: 150);
        s.Lamp(1250, 260, 1060, new(255, 230, 190), 0.7f, reach: 330, size: 90);
        s.Lamp(330, 480, 200, new(168, 140, 255), 0.7f, reach: 300, size: 60);
        s.Lamp(ArchAt, 520, 60, new(255, 180, 100), 0.8f, reach: 240, size: 60);

        s.Floor(Chequers);
        s.Ceiling((p, r) => p.Planks(r, Material.Painted.Of(new(58, 92, 96)), 110));
        s.Walls((p, r) =>
        {
            p.Shape(r, Material.Plaster.Of(new(206, 204, 194)), depth: 0.4f);
            p.Blocks(new SKRect(r.Left, 196, r.Right, r.Bottom), Material.Tile.Of(new(150, 194, 178)), 44, 44, 4, shift: 0);
            p.Blocks(new SKRect(r.Left, 176, r.Right, 198), Material.Tile.Of(new(214, 182, 82)), 44, 22, 3);
        });
        BackDoor(s);
        TheArch(s);
        s.On(s.Stage.FloorPlane, new SKRect(400, 0, 1776, 900), p => p.Later(q =>
        {
            using var warm = Paths.Polygon(new(ArchAt - 100, 10), new(ArchAt + 100, 10), new(ArchAt - 160, 800), new(ArchAt - 760, 800));
            q.SoftFill(warm, new SKColor(255, 160, 84).Fade(0.48f), 36);
        }));
        s.On(s.Stage.FloorPlane, new SKRect(400, 0, 1776, 900), Spilt);
        s.Apart("towel-cabinet-shut", () => s.PutIn(WashroomClay.TowelCabinet, 480, 420, 36, 2.1f, hangs: true));
        s.Apart("towel-cabinet-open", () => s.PutIn(WashroomClay.TowelCabinetOpen, 480, 420, 36, 2.1f, hangs: true));
        s.PutIn(Pipes, 700, 150, 20, 2.2f, hangs: true);
        s.Furnish(WashroomClay.Boiler, 866, 76, 0, 2.2f);
        s.Apart("fire-in-the-copper-boiler", () => s.PutIn(WashroomClay.BoilerFire, 866, s.Stage.Floor, 76, 2.2f));
        s.PutIn(WashroomClay.Mirror, Mirror.X, Mirror.Y, 12, 2.1f, hangs: true);
        s.OnBack(p => p.Later(q =>
        {
            q.Glow(Mirror.X, Mirror.Y, 330, new(255, 214, 140), 0.16f);
            for (var i = 0; i < 14; i++)
            {
                var (sin, cos) = MathF.SinCos((i + 0.5f) * MathF.Tau / 14);
                q.Glow(Mirror.X + sin * 97, Mirror.Y - cos * 97, 27, new(255, 236, 190), 0.8f);
            }
        }));
        s.Apart("mirror-steamed", () => s.PutIn(MirrorNear.SteamOnly, Mirror.X, Mirror.Y, 24, 2.1f, hangs: true));
        s.Furnish(Furniture.Washbasin, Mirror.X, 70, 0, 2.3f);
        s.ApartBehind("steel-locker-shut", () => s.Furnish(WashroomClay.Locker, 1410, 56, 0, 2.1f));
        s.ApartBehind("steel-locker-open", () => s.Furnish(WashroomClay.LockerOpen, 1410, 56, 0, 2.1f));
        s.Apart("remote-in-the-coat", () => s.PutIn(WashroomClay.RemoteInTheCoat, 1040, s.Stage.Floor, 190, 2.1f, -8));
        s.Furnish(WashroomClay.CoatStand, 1040, 190, -8, 2.1f);
        s.Furnish(WashroomClay.Bath, BathAt, BathNear, 0, 2.3f);
        s.Apart("bath-full", () => s.PutIn(WashroomClay.BathWater, BathAt, s.Stage.Floor, BathNear, 2.3f));
        s.Furnish(WashroomClay.Mat, 620, 470, 4, 2.1f);
        foreach (var (i, size) in new[] { 2.2f, 1.8f, 1.4f, 1.1f, 0.8f }.Index())
            if (i != 2)
                s.Furnish(WashroomClay.JugOf(size), 838 + i * 52 - i * i * 3, 330, 0, 1.9f);
            else
                s.Apart("jug-in-the-row", () => s.Furnish(WashroomClay.JugOf(size), 838 + i * 52 - i * i * 3, 330, 0, 1.9f));
        s.Apart("trolley-has-parked", () => s.Furnish(WashroomClay.Trolley, 1640, 330, -72, 1.9f));
        s.Apart("trolley-before-the-arch", () => s.Furnish(WashroomClay.Trolley, ArchAt - 6, 110, 0, 2.2f));
        s.Furnish(Towels, 612, 860, 14, 1.7f);
        s.Motes(new SKRect(700, 120, 1600, 800), 40, new(255, 240, 210));
    }

    /// <summary>Copper, from the boiler to everybody who is cold.</summary>
    private static Sculpture Pipes { get; } = new(c =>
    {
        foreach (var (i, y) in new[] { 0f, 9 }.Index())
        {
            c.Rod(Material.Copper, 2, 2, 0, new(-170, y, 0), new(75 - i * 12, y, 0), new(75 - i * 12, y, 25), new(75 - i * 12, 62 + i * 24, 25));
            for (var x = -150; x < 60; x += 50)
                c.Block(Makings.Brass, new(x, y, 0), new(4, 6, 6), 1);
        }
    });

    /// <summary>Somebody large has got out of the bath.</summary>
    private static void Spilt(Painter p)
    {
        using var water = Paths.Parse("M760 520C830 450 930 520 1000 500C1120 490 1170 580 1090 630C1040 680 1110 760 1010 790C900 820 860 740 780 760C690 770 650 690 710 640C760 600 710 570 760 520Z");
        p.SoftFill(water, new SKColor(150, 214, 224).Fade(0.42f), 3);
        using (p.Inside(water))
            for (var i = 0; i < 7; i++)
                p.SoftLine(Paths.Parse(FormattableString.Invariant($"M{790 + i * 37 % 90} {530 + i * 38}L{940 + i * 53 % 120} {530 + i * 38}")), new SKColor(236, 250, 250).Fade(0.5f), 5, 2);
        for (var i = 0; i < 17; i++)        // bubbles
        {
            var (x, y, size) = (790 + (i * 0.755f % 1) * 280, 530 + (i * 0.57f % 1) * 220, 8 + i * 5 % 7 * 3f);
            using var bubble = Paths.Circle(x, y, size);
            p.Fill(bubble, new SKColor(226, 244, 250).Fade(0.26f));
            p.Line(bubble, (i % 3 == 0 ? new SKColor(255, 214, 236) : new SKColor(240, 252, 255)).Fade(0.8f), 2);
            using var glint = Paths.Circle(x - size * 0.34f, y - size * 0.36f, size * 0.24f);
            p.Fill(glint, SKColors.White);
        }
        using var paw = Paths.Paw(44);
        for (var step = 0; step < 6; step++)        // and gone to where it is warm
            using (p.At(1190 + step * 82, 660 - step * 66 + step % 2 * 74, 52))
                p.SoftFill(paw, new SKColor(190, 236, 246).Fade(0.55f), 1.4f);
    }

    /// <summary>For whoever is next.</summary>
    private static Sculpture Towels { get; } = new(c =>
    {
        c.Put(Furniture.Stool);
        foreach (var (i, colour) in new SKColor[] { new(118, 140, 206), new(236, 214, 160), new(110, 186, 176), new(224, 140, 160) }.Index())
            c.Block(Makings.Cloth(colour), new(i % 2 * 2 - 1, -48 - i * 7, 0), new(44 - i * 2, 7.6f, 30), 3.4f);
    });

    private static void Chequers(Painter p, SKRect r)
    {
        const float size = 92;
        p.Blocks(r, Material.Tile.Of(new(150, 166, 166)), size, size, 4, shift: 0);
        for (var row = 0; row * size < r.Height; row++)
            for (var column = row % 2; column * size < r.Width; column += 2)
                p.Fill(SKRect.Create(r.Left + column * size + 3, r.Top + row * size + 3, size - 6, size - 6), new SKColor(34, 84, 92).Fade(0.55f), 4);
    }

    /// <summary>Behind it an elephant sleeps in violet light.</summary>
    private static void BackDoor(Scenery s) => s.LeftWall((p, _) =>
    {
        p.Plate(WayOut.Shrink(-20), Material.Steel.Lit(-0.1f), 70, 6);
        using var opening = Paths.Box(WayOut, 60);
        p.Blend(opening, new(0, WayOut.Top), new(0, WayOut.Bottom), new(92, 74, 142), new(134, 108, 176), new(96, 74, 140));
        using (p.Inside(opening))
        {
            foreach (var (i, colour) in ChemistryClay.Clear.Index())
            {
                using var bar = Paths.Polygon(new(80 + i * 46, 640), new(104 + i * 46, 640), new(100 + i * 66, 740), new(60 + i * 66, 740));
                p.SoftFill(bar, colour.Fade(0.7f), 5);
            }
            p.PutAt(ChemistryClay.Hood.Seen(-14, 4), 176, 690, 1.5f, Footing.Free);
        }
        p.Shining(opening, 0.75f);
        p.Later(q => q.Glow(WayOut.MidX, WayOut.MidY, 220, new(170, 140, 255), 0.2f));
    });

    /// <summary>A warm room, full of collars.</summary>
    private static void TheArch(Scenery s) => s.OnBack(p =>
    {
        using var aboveTheFloor = p.Inside(new SKRect(0, 0, 1920, s.Stage.Floor));
        p.Plate(Arch.Shrink(-22), Material.Tile.Of(new(222, 214, 190)), 108, 6);
        using var opening = Paths.Box(Arch, 100);
        p.Blend(opening, new(0, Arch.Top), new(0, Arch.Bottom), new(92, 56, 88), new(196, 120, 84), new(96, 58, 78));
        using (p.Inside(opening))
        {
            p.Line(Arch.Left, 330, Arch.Right, 344, new(60, 34, 58), 7);
            for (var i = 0; i < 9; i++)
                p.Line(Paths.Oval(SKRect.Create(Arch.Left + 4 + i * 24, 338 + i * 2, 17, 46 + i * 7 % 22)), new(66, 36, 56), 6);
            p.Fill(new SKRect(Arch.Left, 640, Arch.Right, 740), new(110, 64, 74));
        }
        p.Shining(opening, 0.8f);
        p.Later(q => q.Glow(Arch.MidX, 480, 170, new(255, 190, 110), 0.4f));
    });
}

/// <summary>A place of the washroom, seen from near.</summary>
/// <param name="x">With <paramref name="y"/>: which place lies behind its middle.</param>
internal abstract class WashroomNear(float x, float y, float centimetre, float above, float far) : SmallSet(WashRoom.Near, centimetre, above, far)
{
    protected override void Behind(Painter p)
    {
        p.BlurredAround(WashRoom.Ground, x, y);
        p.Recede(Whole, new SKColor(24, 70, 100), 0.14f);
    }
}
