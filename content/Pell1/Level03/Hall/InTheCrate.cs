using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Wood wool, the brass of a whole office, and a steamer in eight pieces.</summary>
internal sealed class InTheCrate(int visit = 1) : CrowdedPlace(QuayLight.Hall, centimetre: 11.2f, above: 36, wanted: 13, visit)
{
    private static readonly SKColor Wool = new(232, 196, 122);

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
            p.Straw(all, Wool.Lit(-0.1f), 70);
        });
        c.Front(960, 1096, 74, edge => edge.Block(oak, new(0, -6, 0), new(190, 12, 5), 1));
        c.Heap(new SKRect(70, 220, 1850, 920),
            Finds.Suitcase, Finds.Typewriter, Finds.Telephone, Finds.Lantern, Finds.Globe, Finds.Saxophone,
            Finds.MantelClock, Finds.LetterScale,
            Finds.Telescope, Finds.Urn, Finds.Binoculars, Finds.Lighthouse, Finds.Hook, Finds.OilCan, Finds.Trophy,
            Finds.Compass, Finds.NutAndBolt, Finds.Inkwell, Finds.RubberStamp, Finds.Envelope, Finds.Medal,
            Finds.DeskBell.Wanted("crate-desk-bell"), Finds.BottlePost.Wanted("crate-bottle-post"),
            Finds.Knot.Wanted("crate-knot"),
            Finds.Gear.Wanted("crate-gear"), Finds.PostHorn.Wanted("crate-post-horn"),
            Wanted(0), Wanted(1), Wanted(2), Wanted(3), Wanted(4), Wanted(5), Wanted(6), Wanted(7));
    }

    /// <summary>Wood wool that half hides what lies there.</summary>
    internal static void Tuft(Painter p, float x, float y, float width)
    {
        var dice = p.Dice(Paths.Rect(x, y, width, 1));
        for (var i = 0; i < 34; i++)
        {
            using var stalk = Paths.Make(b =>
            {
                var (from, to) = (new SKPoint(x + dice.Between(-0.5f, 0.5f) * width, y + dice.Between(-0.2f, 0.2f) * width),
                    new SKPoint(x + dice.Between(-0.5f, 0.5f) * width, y + dice.Between(-0.2f, 0.2f) * width));
                b.MoveTo(from);
                b.QuadTo(x + dice.Between(-0.3f, 0.3f) * width, y + dice.Between(-0.3f, 0.3f) * width, to.X, to.Y);
            });
            p.Line(stalk, Tone.Shade.Fade(0.4f), 8);
            p.Line(stalk, Wool.Lit(dice.Between(-0.2f, 0.16f)), 5);
        }
    }

    private static Belonging Wanted(int piece) => SteamerPieces.All[piece].Thing.Wanted($"crate-{SteamerPieces.All[piece].Name}");
}
