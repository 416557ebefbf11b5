using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Wood wool, the brass of a whole office, and a steamer in eight pieces.</summary>
internal sealed class InTheCrate(int visit = 1) : CrowdedPlace(QuayLight.Hall, centimetre: 11.2f, above: 36, wanted: 13, visit)
{
    private static readonly SKColor Wool = new(236, 214, 166);

    private static readonly Sculpture SmallHull = new(c =>
    {
        using (c.At(0, 0, 0, scale: 0.7f))
            c.Put(SteamerPieces.Hull);
    });

    public static InTheCrate View { get; } = new();
    public static Painting Ground { get; } = View.Background("in-the-crate");
    public static Painting[] Things { get; } = [.. SteamerPieces.All.Select(piece => View.Find($"crate-{piece.Name}"))];

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(150, 154, 184), new(132, 130, 158));
        s.Lamp(620, 160, 700, new(255, 222, 176), 1.2f, reach: 1500, size: 90);
    }

    protected override void Fill(Crowd c)
    {
        var oak = Material.Oak;
        c.Deep = 64;
        c.OnBack(p =>
        {
            using var all = Paths.Box(new SKRect(0, 0, 1920, 1080));
            p.Straw(all, Wool.Lit(0.14f), 70);
            p.Hollow(all, 260, 0.5f);
        });
        c.Front(960, 1096, 74, edge => edge.Block(oak, new(0, -6, 0), new(190, 12, 5), 1));
        // Four heaps side by side, so that nothing lies all in one corner.
        c.Heap(new SKRect(50, 220, 570, 930),
            Finds.Fan, Finds.Lantern, Finds.MantelClock, Finds.Urn, Finds.Hook, Finds.Envelope, Finds.RubberStamp,
            Finds.BottlePost.Wanted("crate-bottle-post"), Finds.Gear.Wanted("crate-gear"), Wanted(2));
        c.Heap(new SKRect(480, 220, 1010, 930),
            Finds.Globe, Finds.Saxophone, Finds.Telescope, Finds.NutAndBolt, Finds.Padlock,
            QuayThings.Knot.Wanted("crate-knot"), Wanted(0), Wanted(7));
        c.Heap(new SKRect(920, 220, 1440, 930),
            Finds.Projector, Finds.Trophy, Finds.Thermometer, Finds.Goggles,
            Finds.PostHorn.Wanted("crate-post-horn"), Wanted(3), Wanted(4));
        c.Heap(new SKRect(1350, 220, 1870, 930),
            Finds.Lighthouse, Finds.OilCan, Finds.Compass, Finds.Medal, Finds.Magnifier,
            Finds.DeskBell.Wanted("crate-desk-bell"), Wanted(1), Wanted(5), Wanted(6));
    }

    /// <summary>Some of the wood wool lies over what is in it.</summary>
    protected override void Air(Scenery s) => s.OnBack(p =>
    {
        var dice = p.Dice(new SKRect(0, 0, 1920, 1080));
        for (var row = 0; row < 5; row++)
            for (var i = 0; i < 11; i++)
                Tuft(p, 90 + i * 174 + row % 2 * 80 + dice.Between(-40, 40), 250 + row * 156 + dice.Between(-40, 40),
                    dice.Between(90, 150));
    });

    /// <summary>Wood wool that half hides what lies there.</summary>
    private static void Tuft(Painter p, float x, float y, float width)
    {
        var dice = p.Dice(Paths.Rect(x, y, width, 1));
        for (var i = 0; i < 9; i++)
        {
            using var stalk = Paths.Make(b =>
            {
                var (from, to) = (new SKPoint(x + dice.Between(-0.5f, 0.5f) * width, y + dice.Between(-0.2f, 0.2f) * width),
                    new SKPoint(x + dice.Between(-0.5f, 0.5f) * width, y + dice.Between(-0.2f, 0.2f) * width));
                b.MoveTo(from);
                b.QuadTo(x + dice.Between(-0.3f, 0.3f) * width, y + dice.Between(-0.3f, 0.3f) * width, to.X, to.Y);
            });
            p.Line(stalk, Tone.Shade.Fade(0.3f), 6);
            p.Line(stalk, Wool.Lit(dice.Between(-0.3f, 0.04f)), 3.4f);
        }
    }

    /// <summary>All of one size, though the hull is as long as the rest together.</summary>
    private static Belonging Wanted(int piece)
    {
        var (name, thing) = SteamerPieces.All[piece];
        return (name == "hull" ? SmallHull : thing).Wanted($"crate-{name}");
    }
}
