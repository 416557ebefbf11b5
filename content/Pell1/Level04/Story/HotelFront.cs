using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>The Grand Hotel at noon: a white palace with a red awning. Its door is made to come back to.</summary>
internal sealed class HotelFront : Room
{
    private static readonly Material White = new(new(224, 212, 196), Grain.Plaster, 1, 0.3f),
        Roof = new(new(96, 120, 132), Grain.Metal, 1, 0.3f, 0.2f);
    private static readonly HotelFront View = new();
    public static Painting Ground { get; } = View.Background("hotel-front");
    public static Painting Velmira { get; } = View.Part("hotel-front-velmira");
    public static Painting Doors { get; } = View.Part("hotel-front-doors");
    public static Painting Car { get; } = View.Part("hotel-front-car");

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(70, 70, 130), Contrast: 0.2f, Bloom: 0.5f, Corners: 0.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(206, 212, 230), new(190, 186, 200));
        s.Lamp(300, -200, 900, new(255, 240, 206), 0.6f, reach: 2400, size: 100);
        s.OnBack(p =>
        {
            p.Blend(SKRect.Create(1920, 900), new(96, 160, 220), new(170, 210, 236), new(244, 232, 206));
            p.Clouds(new SKRect(0, 20, 1920, 300), 7, new(255, 255, 255, 200), 330, p.Dice(SKRect.Create(9, 9)));
            Palace(p);
            Awning(p);
            Pavement(p);
        });
        s.Apart("hotel-front-velmira", p => p.Put(Leaving, 960, 934, 262));
        s.Apart("hotel-front-doors", p =>
        {
            for (var i = 0; i < 4; i++)
            {
                var r = new SKRect(856 + i * 53, 640, 904 + i * 53, 886);
                p.Blend(r, new(210, 232, 244, 150), new(150, 180, 206, 120), new(232, 220, 200, 150));
                p.Line(r.Left, r.Top, r.Left, r.Bottom, HotelMaterials.Gold.Color, 8);
                p.Line(r.Right, r.Top, r.Right, r.Bottom, HotelMaterials.Gold.Color, 8);
            }
        });
        s.Apart("hotel-front-car", p => p.Put(Machines.TurquoiseCarAtNoon.Seen(turned: 24), 440, 1020, 270));
    }

    private static readonly Sculpture Leaving = Puppets.Velmira.In(Pose.Walking).Seen(turned: 176, above: 6);

    /// <summary>Slabs that run away towards the door, and a carpet on them.</summary>
    private static void Pavement(Painter p)
    {
        const float kerb = 884, far = 560;
        float Out(float x, float y) => 960 + (x - 960) * (y - far) / (kerb - far);
        p.Shape(new SKRect(0, kerb, 1920, 1080), HotelMaterials.PaleMarble.Lit(-0.14f));
        var joint = HotelMaterials.PaleMarble.Color.Lit(-0.45f).Fade(0.5f);
        foreach (var y in new[] { 908f, 940, 984, 1044 })
            p.Line(0, y, 1920, y, joint, (y - far) / 110);
        for (var x = 0; x <= 1920; x += 120)
            p.Line(x, kerb, Out(x, 1080), 1080, joint, 3);
        foreach (var (half, cloth) in new[] { (200f, HotelMaterials.Gold), (188, HotelMaterials.Plush) })
            p.Form(Paths.Polygon(new(960 - half, kerb), new(960 + half, kerb), new(Out(960 + half, 1090), 1090),
                new(Out(960 - half, 1090), 1090)), cloth, 2);
        p.Blend(new SKRect(0, kerb, 1920, kerb + 40), Tone.Shade.Fade(0.5f), Tone.Shade.Fade(0));
    }

    private static void Palace(Painter p)
    {
        p.Form(new SKRect(180, 170, 1740, 890), White, 4);
        p.Form("M160 176L240 60L1680 60L1760 176Z", Roof, 4);
        p.Form("M780 70C800 -30 1120 -30 1140 70Z", Roof.Lit(0.1f), 4);
        p.Line(960, 4, 960, -40, HotelMaterials.Gold.Color, 9);
        p.Text("GRAND HOTEL", 960, 228, 66, HotelMaterials.Gold.Color.Lit(-0.2f));
        for (var row = 0; row < 3; row++)
            for (var i = 0; i < 11; i++)
            {
                var r = Paths.Rect(236 + i * 134, 262 + row * 148, 74, 104);
                if (row == 2 && i is > 3 and < 7)
                    continue;
                p.Form(r.Shrink(-10), White.Lit(0.1f), 3);
                p.Blend(r, new(110, 146, 190), new(226, 226, 220));
                p.Fill(Paths.Rect(r.Left, r.Top, 16, r.Height), new SKColor(206, 80, 80).Fade(0.9f));
                p.Fill(Paths.Rect(r.Right - 16, r.Top, 16, r.Height), new SKColor(206, 80, 80).Fade(0.9f));
                p.Form(Paths.Rect(r.Left - 18, r.Bottom + 6, r.Width + 36, 9), HotelMaterials.Gold.Lit(-0.2f), 3);
            }
        foreach (var x in new[] { 300f, 500, 1420, 1620 })
        {
            p.Form(Paths.Rect(x - 24, 800, 48, 90), new(new(186, 96, 74), Grain.Stone), 6);
            p.Ball(x, 750, 62, new(new(82, 146, 84), Grain.Leather));
        }
    }

    private static void Awning(Painter p)
    {
        p.Fill(new SKRect(830, 620, 1090, 890), new(92, 34, 46));
        for (var i = 0; i < 10; i++)
        {
            var (top, foot) = (770f + i * 38, 700f + i * 52);
            using var stripe =
                Paths.Polygon(new(top, 540), new(top + 38, 540), new(foot + 52, 650), new(foot + 26, 676), new(foot, 650));
            p.Form(stripe, i % 2 == 0 ? HotelMaterials.Plush.Lit(0.1f) : White, 2);
        }
        foreach (var x in new[] { 724f, 1186 })
            p.Form(Paths.Rect(x, 650, 14, 240), HotelMaterials.Gold, 5, upright: true);
    }
}
