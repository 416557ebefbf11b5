using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Shell.Loading;

/// <summary>A hall at night with a door that stands ajar. The brighter it is behind the door, the nearer is the level.</summary>
internal sealed class LoadingHall(bool isBright) : Room
{
    private const float Rail = 530, DoorTop = 96;

    private static readonly SKRect Opening = new(784, DoorTop, 1136, 736), Shelf = new(1540, 346, 1780, 368);
    private static readonly Material Wood = Material.Walnut;

    protected override Stage Stage { get; } = new(Left: -400, Ceiling: -200, Right: 2320, Floor: 736);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(74, 76, 124), new(60, 52, 84));
        s.Lamp(860, 420, 60, new(255, 196, 116), isBright ? 1.25f : 0.35f, reach: isBright ? 420 : 240, size: 120);
        foreach (var x in new[] { 560f, 1360f })
            s.Lamp(x, 250, 70, new(255, 176, 96), 0.62f, reach: 170, size: 12);

        s.Floor((p, r) => p.Planks(r, Wood.Lit(-0.08f), 74, upright: true, length: 460));
        s.BackWall((p, r) =>
        {
            p.Papered(new SKRect(r.Left, r.Top, r.Right, Rail + 6), Material.Wallpaper.Of(new(92, 84, 148)));
            p.Wainscot(new SKRect(r.Left, Rail, r.Right, r.Bottom), Wood, 214);
        });
        s.OnBack(p =>
        {
            Doorway(p);
            p.Harbour(p.Frame(new SKRect(146, 152, 366, 352), Material.Gilt, 20));
            foreach (var x in new[] { 560f, 1360f })
                Bracket(p, x);
            p.Moulding(Shelf, Wood.Lit(0.08f));
        });
        s.Stand("mantelpiece-clock", 1660, 20, 160, Shelf.Top);
        s.On(s.Stage.Hinged(Opening.Right, 128), new SKRect(-20, Opening.Top - 20, Opening.Width + 20, Opening.Bottom + 20), DoorLeaf);
        s.Lamp(1330, 420, 420, new(190, 196, 255), 0.45f, reach: 260, size: 60);
        s.PottedPlant(1330, 110, 250, new(104, 150, 84), isNotched: true);
        s.InAir(p =>
        {
            LightOnFloor(p);
            Dusk(p);
        });
    }

    private void Doorway(Painter p)
    {
        var frame = new SKRect(Opening.Left - 36, Opening.Top - 38, Opening.Right + 36, Opening.Bottom);
        p.Shadow(frame, 18, 0.7f);
        p.Shape(frame, Wood.Lit(0.08f), 8, upright: true);
        p.Raise(frame, 5, 8);
        using var light = Paths.Box(Opening);
        p.Fill(light, isBright ? new(214, 122, 62) : new(96, 50, 40));
        p.Shining(light);
        using (p.Inside(Opening))
        {
            foreach (var (reach, color) in new[] { (1f, new SKColor(255, 180, 104)), (0.66f, new SKColor(255, 216, 164)), (0.36f, new SKColor(255, 242, 220)) })
            {
                using var heart = Paths.Oval(new SKRect(880 - 170 * reach, 440 - 330 * reach, 880 + 170 * reach, 440 + 330 * reach));
                p.SoftFill(heart, color.Fade(isBright ? 0.85f : 0.3f), 50);
            }
        }
        p.Later(q => q.Glow(866, 440, isBright ? 460 : 240, new(255, 130, 76), isBright ? 0.26f : 0.12f));
    }

    private static void Bracket(Painter p, float x)
    {
        var plate = Paths.Rect(x - 13, 330, 26, 74);
        p.Shadow(plate, 6);
        p.Shape(plate, Material.Brass, 8);
        p.Raise(plate, 2, 8);
        var wax = Paths.Rect(x - 15, 252, 30, 78);
        p.Shadow(wax, 5);
        using (var candle = Paths.Box(wax, 5))
        {
            p.Blend(candle, new SKPoint(wax.Left, 0), new SKPoint(wax.Right, 0), new(196, 176, 148), new(250, 240, 216), new(206, 184, 156));
            p.Shining(candle, 0.4f);
        }
        p.Later(q => q.Flame(x, 250, 46, 4));
    }

    private void DoorLeaf(Painter p)
    {
        var leaf = new SKRect(0, Opening.Top, Opening.Width, Opening.Bottom);
        p.Shape(leaf, Wood.Lit(0.02f), upright: true);
        p.Raise(leaf, 5);
        for (var i = 0; i < 2; i++)
            p.Panel(leaf.Shrink(34).Cell(i, 1, 2, 26), Wood.Lit(0.04f), 11, upright: true);
        p.Knob(leaf.Right - 20, leaf.MidY + 6, 17);
        p.Later(q =>
        {
            // Light comes round the free edge.
            using var front = Paths.Box(leaf);
            q.Blend(front, new SKPoint(leaf.Right, 0), new SKPoint(leaf.Left, 0), new(255, 168, 84, isBright ? (byte)84 : (byte)20), new(255, 150, 80, 10), new(0, 0, 0, 30));
        });
    }

    private void LightOnFloor(Painter p)
    {
        using var beam = Paths.Polygon(new(788, 738), new(930, 784), new(1010, 1080), new(330, 1080));
        p.SoftFill(beam, new SKColor(255, 190, 110).Fade(isBright ? 0.55f : 0.12f), 16);
    }

    // The words stand here.
    private static void Dusk(Painter p) =>
        p.Blend(new SKRect(0, 700, 1920, 1080), new(13, 15, 36, 0), new(13, 15, 36, 150), new(13, 15, 36, 226));
}
