using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void SearchLaundry()
    {
        var search = Search(1, "Hidded Gameplay Custom Complete", laundry, EmptiedBag.Ground);
        foreach (var group in Enumerable.Range(0, 8).Chunk(4))
            search.Group([.. group.Select(thing => (EmptiedBag.Things[thing], EmptiedBag.Icons[thing], $"{thing}"))]);
        search.Completed.Calls(script.AfterCompleteHiddenGameplay).Says(Line(44));
        script.hiddenGameManager = search.Manager;
    }
}

/// <summary>What was in the laundry bag, by the light of a red lantern. One thing isn't laundry.</summary>
internal sealed class EmptiedBag : Room
{
    private static readonly EmptiedBag View = new();

    /// <summary>In the order in which they are searched for, four at a time.</summary>
    private static readonly (string Name, float X, float Y, float Height, float Turn)[] Wanted =
    [
        ("hot-water-bottle", 470, 330, 210, -24), ("roller-skate", 1660, 330, 150, 16), ("rolling-pin", 980, 800, 70, 34),
        ("nightcap", 1330, 520, 160, -12),
        ("egg-hat", 760, 560, 104, 18), ("opera-glasses", 300, 720, 110, -8), ("tin-whistle", 1540, 760, 40, -52),
        ("valve-wheel", 1110, 300, 150, 0),
    ];

    private static readonly (string Icon, float X, float Y, float Height, float Turn)[] Below =
    [
        ("kimono", 260, 270, 260, -14), ("t-shirt", 720, 220, 230, 8), ("jeans", 1460, 260, 270, -20),
        ("lab-coat", 1010, 520, 280, 12), ("running-shirt", 420, 560, 220, -18), ("dress", 1700, 610, 270, 14),
        ("kimono", 1260, 760, 260, 22), ("t-shirt", 700, 800, 220, -10), ("violin", 1500, 560, 240, 40),
        ("skis", 960, 180, 230, 70), ("drum", 200, 500, 150, 0), ("balloon", 1780, 200, 150, 16),
        ("mantelpiece-clock", 600, 420, 150, -8), ("teapot", 1190, 640, 120, 14), ("teddy-bear", 880, 360, 150, -12),
        ("closed-umbrella", 540, 740, 230, 62),
    ];

    private static readonly (string Icon, float X, float Y, float Height, float Turn)[] Above =
    [
        ("socks", 330, 430, 120, 20), ("socks", 1240, 400, 110, -30), ("socks", 880, 680, 116, 60), ("socks", 1620, 480, 110, 8),
        ("socks", 560, 180, 100, -50), ("socks", 1080, 860, 104, 12),
        ("trumpet", 1390, 660, 150, -26), ("scarf", 1020, 420, 130, 30), ("gloves", 620, 650, 120, -14),
        ("briefs", 1560, 180, 90, 10), ("yarn", 840, 480, 90, 0), ("alarm-clock", 1760, 420, 110, 12),
        ("feather", 420, 820, 110, -40), ("yo-yo", 1450, 420, 70, 20), ("boomerang", 220, 840, 100, 0),
        ("books", 1730, 800, 110, -8), ("crown", 190, 620, 80, 14),
    ];

    public static Painting Ground { get; } = View.Background("emptied-bag");

    public static IReadOnlyList<Painting> Things { get; } =
    [
        View.Part("find-hot-water-bottle"), View.Part("find-roller-skate"), View.Part("find-rolling-pin"),
        View.Part("find-nightcap"), View.Part("find-egg-hat"), View.Part("find-opera-glasses"),
        View.Part("find-tin-whistle"), View.Part("find-valve-wheel"),
    ];

    public static IReadOnlyList<Painting> Icons { get; } = [.. Wanted.Select(thing => ItemIcon.Of($"find-{thing.Name}-icon",
        ThingOf(thing.Name) with { Turn = thing.Name is "tin-whistle" or "rolling-pin" ? -40 : 0 }))];

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(PensionLight.Stairs.Shadows, Contrast: 0.22f, Bloom: 0.35f, Corners: 0.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(190, 156, 166), new(176, 142, 156));
        s.Lamp(560, 60, 700, new(255, 170, 140), 0.9f, reach: 1500, size: 90);
        s.OnBack(p =>
        {
            p.Planks(new SKRect(-30, -30, 1960, 1120), PensionLight.DarkWood.Of(new(126, 66, 54)), 150);
            // A hill of sheets.
            foreach (var (x, y, width, height, color) in new[] { (120f, 110f, 900f, 560f, new SKColor(232, 222, 206)),
                (860, 90, 980, 620, new(196, 206, 226)), (240, 460, 820, 480, new(238, 200, 150)),
                (980, 470, 840, 460, new(226, 212, 222)) })
                p.Drape($"M{x} {y + 60}C{x + width * 0.3f} {y - 40} {x + width * 0.7f} {y + 70} {x + width} {y + 20}C{x + width + 40} {y + height * 0.5f} {x + width - 50} {y + height * 0.8f} {x + width - 10} {y + height}C{x + width * 0.6f} {y + height + 50} {x + width * 0.3f} {y + height - 40} {x + 20} {y + height}C{x - 50} {y + height * 0.7f} {x + 40} {y + height * 0.3f} {x} {y + 60}Z",
                    new(color, Grain.Cloth), 40,
                    $"M{x + width * 0.24f} {y + 40}C{x + width * 0.3f} {y + height * 0.4f} {x + width * 0.16f} {y + height * 0.7f} {x + width * 0.26f} {y + height - 20}",
                    $"M{x + width * 0.66f} {y + 50}C{x + width * 0.6f} {y + height * 0.4f} {x + width * 0.74f} {y + height * 0.7f} {x + width * 0.62f} {y + height - 10}");
            Lay(p, Below);
        });
        foreach (var thing in Wanted)
            s.ApartBehind($"find-{thing.Name}", () => s.OnBack(p => Lay(p, [thing])));
        s.OnBack(p => Lay(p, Above));
    }

    private static void Lay(Painter p, (string Icon, float X, float Y, float Height, float Turn)[] things)
    {
        foreach (var (icon, x, y, height, turn) in things)
            p.Put(ThingOf(icon) with { Turn = turn }, x, y + height / 2, height, Footing.Lying);
    }

    private static Prop ThingOf(string name) => name switch
    {
        "hot-water-bottle" => new Figure(new SKRect(-58, -190, 58, 0), p =>
        {
            var rubber = new Material(new(206, 62, 62), Grain.None, Gloss: 0.25f);
            p.Form("M-16 -160L16 -160L18 -136C52 -130 56 -110 54 -84L54 -24C54 -6 44 0 28 0L-28 0C-44 0 -54 -6 -54 -24"
                + "L-54 -84C-56 -110 -52 -130 -18 -136Z",
                rubber, 5, 5);
            for (var i = -3; i <= 3; i++)
                p.Line(i * 13, -104, i * 13, -18, rubber.Color.Lit(-0.4f).Fade(0.6f), 4);
            p.Form(new SKRect(-20, -188, 20, -158), new(new(238, 222, 190), Grain.None, Gloss: 0.3f), 7);
        }),
        "rolling-pin" => new Figure(new SKRect(-150, -30, 150, 30), p =>
        {
            foreach (var x in new[] { -148f, 104 })
                p.Form(new SKRect(x, -11, x + 44, 11), PensionLight.Enamel, 10);
            p.Form(new SKRect(-106, -28, 106, 28), Material.Oak.Of(new(226, 178, 116)), 14);
        }),
        "nightcap" => new Figure(new SKRect(-80, -130, 110, 0), p =>
        {
            p.Form("M-66 -20C-70 -90 -20 -130 30 -122C80 -112 100 -70 96 -40C80 -60 60 -66 52 -50L62 -20Z",
                Material.Linen.Of(new(112, 148, 206)), 5, 5);
            for (var i = 0; i < 4; i++)
                p.Line(-50 + i * 30, -26, -34 + i * 28, -104 - i % 2 * 10, new(240, 232, 214), 7);
            p.Form(new SKRect(-76, -28, 72, 0), Material.Linen.Lit(0.4f), 12);
            p.Ball(94, -30, 15, Material.Brass);
        }),
        "egg-hat" => new Figure(new SKRect(-52, -56, 52, 50), p => Furnishings.EggHat(p, 0, 0, 0, 100)),
        "opera-glasses" => new Figure(new SKRect(-84, -96, 84, 0), p =>
        {
            foreach (var x in new[] { -44f, 44 })
            {
                p.Form($"M{x - 22} -88L{x + 22} -88L{x + 38} -6L{x - 38} -6Z", new(new(60, 52, 76), Grain.Leather, 0.5f), 4, 5);
                p.Form(new SKRect(x - 40, -16, x + 40, 0), Material.Brass, 5);
                p.Form(new SKRect(x - 26, -96, x + 26, -82), Material.Brass, 5);
            }
            p.Form(new SKRect(-22, -64, 22, -48), Material.Brass, 5);
        }),
        "tin-whistle" => new Figure(new SKRect(-160, -16, 160, 16), p =>
        {
            p.Form("M-158 -14L-100 -14L-100 -11L158 -9L158 9L-100 11L-100 14L-158 6Z",
                Material.Steel.Lit(0.3f) with { Gloss = 0.9f }, 3, 4);
            for (var i = 0; i < 6; i++)
                p.Fill(Paths.Circle(-30 + i * 28, 0, 5.4f), Tone.Shade);
            p.Fill(Paths.Rect(-118, -8, 14, 10), Tone.Shade, 2);
        }),
        "valve-wheel" => PensionThings.ValveWheel,
        _ => new Prop(name) { Saturation = 0.6f },
    };
}
