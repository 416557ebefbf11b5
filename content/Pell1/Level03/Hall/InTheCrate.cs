using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Wood wool, brass, and a steamer in eight pieces.</summary>
internal sealed class InTheCrate() : FullOfThings(QuayLight.Hall)
{
    private static readonly SKColor Wool = new(232, 196, 122);

    private static readonly InTheCrate View = new();
    public static Painting Ground { get; } = View.Background("in-the-crate");
    public static Painting[] Things { get; } =
    [
        View.Part("crate-hull"),
        View.Part("crate-funnel"),
        View.Part("crate-mast"),
        View.Part("crate-anchor"),
        View.Part("crate-wheelhouse"),
        View.Part("crate-propeller"),
        View.Part("crate-lifebuoy"),
        View.Part("crate-flag"),
    ];

    protected override void Fill(Scenery s)
    {
        s.OnBack(p =>
        {
            using var all = Paths.Box(new SKRect(0, 0, 1920, 1080));
            p.Straw(all, Wool.Lit(-0.1f), 70);
        });
        Wanted(s, "crate-hull", SteamerPieces.Hull, 1240, 720, 112, 14);
        Wanted(s, "crate-mast", SteamerPieces.Mast, 380, 330, 200, -38);
        Heap(s, new(214, 164, 78), ("bellhop-bell", 210, 250, 130, -10), ("postal-horn", 560, 640, 170, 24),
            ("trophy", 1620, 260, 190, 18), ("candle", 770, 250, 150, -30), ("mantelpiece-clock", 1450, 560, 170, -8),
            ("hourglass-done", 990, 520, 150, 60), ("compass", 1090, 230, 140, 0), ("telescope", 300, 800, 190, 10),
            ("nut-and-bolt", 820, 830, 120, 0), ("diya-lamp", 1660, 780, 130, 12), ("balance-scale", 690, 460, 160, -14));
        s.OnBack(p => Tuft(p, 330, 420, 230));
        s.OnBack(p => Tuft(p, 1360, 790, 260));
        Wanted(s, "crate-funnel", SteamerPieces.Funnel, 900, 340, 140, 64);
        Wanted(s, "crate-anchor", SteamerPieces.Anchor, 1790, 520, 140, 24);
        Wanted(s, "crate-wheelhouse", SteamerPieces.Wheelhouse, 470, 830, 110, -16);
        Wanted(s, "crate-propeller", SteamerPieces.Propeller, 1280, 370, 120, 10);
        Heap(s, new(206, 150, 70), ("gear", 1380, 250, 110, 10), ("old-key", 620, 880, 100, 30), ("bell", 1060, 880, 130, -20),
            ("saxophone", 150, 560, 230, -12), ("military-medal", 1560, 900, 120, 8), ("funeral-urn", 1180, 510, 140, -52));
        s.OnBack(p => Tuft(p, 940, 400, 170));
        s.OnBack(p => Tuft(p, 1800, 590, 190));
        s.OnBack(p => Tuft(p, 520, 900, 190));
        Wanted(s, "crate-lifebuoy", SteamerPieces.Lifebuoy, 660, 160, 110, 20);
        Wanted(s, "crate-flag", SteamerPieces.Flag, 1700, 960, 130, -60);
        s.OnBack(p => Tuft(p, 700, 210, 150));
        s.OnBack(p => Tuft(p, 1640, 1010, 180));
        s.OnBack(p => Tuft(p, 1120, 660, 220));
        s.OnBack(p => Tuft(p, 180, 940, 260));
        s.OnBack(p => p.Hollow(new SKRect(0, 0, 1920, 1080), 90));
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
}
