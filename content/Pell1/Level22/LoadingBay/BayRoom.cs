using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level22;

/// <summary>A wall with a face: the moon looks in through one eye, and a belt hangs out like a tongue. Beside its tip waits one crate.</summary>
internal sealed class BayRoom() : WideSet(centimetre: 2.95f, above: 8, far: 800)
{
    private const float Floor = 126, Back = -190;

    /// <summary>The lower left corner of the window's glass, in the wall.</summary>
    private static readonly SKRect Glass = new(-96, -176, 40, -52);

    private static readonly BayRoom View = new();
    public static Painting Ground { get; } = View.Background("loading-bay");
    public static Painting Crate { get; } = View.Detail("crate-48");
    public static Painting CrateLid { get; } = View.Part("lid-of-crate-48");
    public static Painting Table { get; } = View.Detail("guards-table");
    public static Painting Tides { get; } = View.Detail("table-of-tides");
    public static Painting Reader { get; } = View.Detail("card-reader");
    public static Painting Shutter { get; } = View.Part("shutter");
    public static Painting Mouth { get; } = View.Detail("mouth-of-the-house");
    public static Painting Moon { get; } = View.Detail("moon-in-the-window");
    public static Painting Helmets { get; } = View.Detail("helmets-on-their-hooks");
    public static Painting Clamp { get; } = View.Part("hose-clamp-on-the-floor");
    public static Painting Washer { get; } = View.Part("rubber-ring-on-the-floor");

    protected override Finish Finish { get; } = new(new SKColor(16, 22, 70), Contrast: 0.2f, Bloom: 0.55f, Corners: 0.45f);

    public static void Behind(Painter p, float x, float y, float nearer = 2.2f) => p.BlurredAround(Ground, x, y, nearer);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(74, 88, 132), new(56, 66, 104));
        s.Lamp(1000, 420, 560, new(220, 230, 250), 0.5f, reach: 400, size: 160);
        s.Lamp(905, 720, 190, new(255, 150, 130), 1.3f, reach: 330, size: 70);
        s.Lamp(1330, 520, 330, new(255, 108, 84), 0.5f, reach: 260, size: 40);
        s.Lamp(250, 480, 420, new(255, 196, 120), 2.2f, reach: 560, size: 60);          // through the door
        s.OnBack(p =>
        {
            p.Fill(Whole, new(16, 24, 64));
            p.Stars(new SKRect(500, 100, 1200, 460), 40, p.Dice(Whole));
            Lit(p, Whole, 0.9f);
        });
    }

    protected override void Build(Set set)
    {
        set.Reach = 24;
        set.Shape(Shell);
        set.Named("moon-in-the-window", new(FullMoon), 0, 0, 0);
        set.Shape(MoonOnTheFloor);
        set.Named("mouth-of-the-house", BayClay.Mouth, -28, Floor, Back);
        set.Named("crate-48", BayClay.Crate, 112, Floor, 56, -20);
        set.Apart("lid-of-crate-48", BayClay.CrateLid, 112, Floor, 56, -20);
        for (var i = 0; i < 4; i++)
            set.Put(BayClay.Stool(i), -156 + (i % 2 * 2 - 1) * 62 - i / 2 * 8, Floor, -78 + i / 2 * 96, i * 20 - 20);
        set.Named("guards-table", BayClay.GuardsTable, -162, Floor, -38, 8);
        set.Named("helmets-on-their-hooks", BayClay.Hooks, -180, -74, Back + 6, scale: 0.92f);
        set.Named("table-of-tides", TideBoard.Whole, 130, -92, Back + 8, scale: 0.86f);
        set.Named("card-reader", BayClay.Reader, 158, Floor, Back + 40, -8);
        set.Put(BayClay.YardOutside, 270, Floor, Back + 17);
        set.Put(BayClay.ShutterFrame, 270, Floor, Back + 20);
        set.Apart("shutter", BayClay.ShutterSlats, 270, Floor, Back + 20);
        set.Put(DockClay.TinsForTheStation, 138, Floor, -70, 24);
        set.Put(DockClay.TinsForTheStation, 134, Floor - 41, -70, 8);
        set.Put(Furniture.Barrel, -150, Floor, 330, 30, scale: 1.4f);                      // cut by the edge of the picture
        set.Put(Finds.Broom, 100, Floor, Back + 16, 0, 0, 8, 1.1f);
        set.Put(new(c =>
        {
            c.Glimpse(84, 216, new(152, 116, 104), new(112, 98, 112), 0.4f, glow: 0.1f);
            foreach (var side in AnimalParts.Sides)
                c.Block(BayClay.Slate.Lit(0.1f), new(side * 47, -110, 6), new(12, 222, 16), 2);
            c.Block(BayClay.Slate.Lit(0.1f), new(0, -222, 6), new(108, 12, 16), 2);
            for (var i = 0; i < 6; i++)        // a city of tins
                for (var high = 0; high < 2 + i * 5 % 4; high++)
                    c.Block(i % 2 == 0 ? BayClay.Red : BayClay.Slate, new(i * 13 - 33, -9 - high * 17, 4), new(12, 16, 5), 2);
        }), -300, Floor, Back + 6);
        set.Apart("hose-clamp-on-the-floor", Set.Lying(BayFinds.Clamp, 30), -138, Floor, 66, scale: 1.7f);
        set.Apart("rubber-ring-on-the-floor", Set.Lying(BayFinds.Washer), 4, Floor, 108, scale: 1.8f);
    }

    private static void Shell(Clay c)
    {
        for (var row = 0; row < 7; row++)
            for (var i = 0; i < 10; i++)
                c.Block(BayClay.Floor.Lit((row * 3 + i * 5) % 7 * 0.022f - 0.07f), new(i * 118 - 530 + row % 2 * 40, Floor + 5, Back + 36 + row * 74), new(116.6f, 10, 72.6f), 1.4f);
        foreach (var (x, wide) in new[] { (-96f - 230, 460f), (40 + 230, 460) })        // around the window
            for (var row = 0; row < 12; row++)
                c.Block((row < 3 ? BayClay.Dado : BayClay.Wall).Lit(row * 5 % 4 * 0.02f - 0.05f), new(x, Floor - 18 - row * 37, Back - 8), new(wide, 36.4f, 16), 1.4f);
        c.Block(BayClay.Wall, new(-28, (Floor - 52) / 2, Back - 8), new(140, Floor + 52, 16), 1);
        c.Block(BayClay.Wall, new(-28, -226, Back - 8), new(140, 100, 16), 1);
        foreach (var (y, thick) in new[] { (-196f, 7f), (-180, 4) })        // pipes, and one of them is warm
            c.Rod(y < -190 ? BayClay.Slate : BayClay.Tongue.Lit(-0.2f), thick, thick, 0, new(-480, y, Back + 8), new(-130, y, Back + 8));
    }

    private static readonly Material Frame = BayClay.Slate.Lit(0.1f);

    private static void FullMoon(Clay c)
    {
        c.Ball(new(new(170, 176, 176), Grain.Stone, 1, 0.4f) { Glow = 0.12f }, new(-20, -116, Back - 40), new Vector3(52, 52, 6));
        foreach (var (left, up, size) in new[] { (-26f, -18f, 11f), (16, 12, 15), (-14, 22, 8), (20, -24, 7) })
            c.Ball(new(new(136, 146, 160), Grain.Stone) { Glow = 0.1f }, new(-20 + left, -116 + up, Back - 35), new Vector3(size, size, 2));
        var (x, y) = (Glass.MidX, Glass.MidY);
        foreach (var side in AnimalParts.Sides)
        {
            c.Block(Frame, new(x + side * 71, y, Back + 2), new(10, 138, 14), 2);
            c.Block(Frame, new(x, y + side * 65, Back + 2), new(152, 10, 14), 2);
            c.Block(Frame, new(x + side * 23, y, Back), new(4, 126, 6), 1);
        }
        c.Block(Frame, new(x, y, Back), new(138, 4, 6), 1);
        c.Block(Frame.Lit(0.1f), new(x, y + 72, Back + 8), new(166, 6, 26), 2);
    }

    /// <summary>Six panes of it, long and white.</summary>
    private static void MoonOnTheFloor(Clay c)
    {
        Material light = new(new(206, 220, 250), Grain.Stone, 1.2f, 0.5f) { Glow = 0.2f, IsMatt = true };
        for (var row = 0; row < 2; row++)
            for (var i = 0; i < 3; i++)
            {
                var (near, far, wide) = (Back + 352 - row * 92, Back + 266 - row * 92, 64f);
                float At(int pane, float z) => -6 + (pane - 1.5f) * wide + (z - Back) * 0.16f;
                using (c.At(0, Floor - 0.2f, 0, 0, -90))
                    c.Cut(light, string.Create(System.Globalization.CultureInfo.InvariantCulture, $"M{At(i, near) + 2} {near}L{At(i + 1, near) - 2} {near}L{At(i + 1, far) - 2} {far}L{At(i, far) + 2} {far}Z"), 1.2f, 0.3f);
            }
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            using (var shaft = Paths.Polygon(new(760, 210), new(1010, 210), new(1300, 1010), new(700, 1010)))
                p.SoftFill(shaft, new SKColor(200, 216, 255).Fade(0.06f), 30);
            p.Glow(905, 280, 300, new(206, 220, 255), 0.16f);
        });
        s.Motes(new SKRect(700, 240, 1240, 960), 60, new(220, 230, 255));
    }
}
