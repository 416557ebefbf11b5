/*
 * Paints the close-up of a chalk board that tallies fish against weather. Arrange builds it from
 * back to front: wood, slate, wiped smears, the tally, then the ledge with its chalks. Marks and
 * DrawWeather are separate from it and take their place and size as arguments, so that the small
 * board in the store's room shows the same rows.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>How many fish the bear has eaten in sun, in snow, below clouds and in the wind.</summary>
internal sealed class ChalkView() : CloseUp(StationLight.FishStore)
{
    /// <summary>
    /// The rows stand on the board in this order, from the top. Each Sign has to be a key of Signs,
    /// or DrawWeather throws.
    /// </summary>
    private static readonly (string Sign, int Fish)[] Rows = [("snow", 2), ("wind", 5), ("cloud", 6), ("sun", 7)];

    private static readonly SKColor Chalk = new(232, 234, 226);

    private static readonly ChalkView View = new();
    public static Painting Ground { get; } = View.Background("chalk-view");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Plate(new SKRect(-30, -30, Width + 30, Height + 30), Material.Oak.Lit(-0.06f), 8, 4);
        var slate = new SKRect(48, 44, Width - 48, Height - 74);
        p.Shape(slate, Material.Granite.Of(new(54, 64, 86)));
        p.Sink(slate, 6);
        // The remainder scatters the smears the same way each time: their tops are 120, 391, 242,
        // 513 and 364.
        for (var i = 0; i < 5; i++)
        {
            using var wiped = Paths.Oval(Paths.Rect(140 + i * 190, 120 + i * 271 % 420, 330, 110));
            p.SoftFill(wiped, Chalk.Fade(0.05f), 26);
        }
        Marks(p, slate.Shrink(24), 5);
        p.Form(new SKRect(20, Height - 74, Width - 20, Height - 34), Material.Oak.Lit(0.08f), 6);
        p.Form(new SKRect(880, Height - 94, 990, Height - 72), new Material(Chalk, Grain.Stone), 8);
        p.Form(new SKRect(1010, Height - 90, 1060, Height - 72), new Material(new(236, 190, 120), Grain.Stone), 8);
    });

    /// <summary>
    /// The signs are drawn about 0, 0 and reach about 42 each way, which is why DrawWeather divides
    /// the size by 84.
    /// </summary>
    private static readonly Dictionary<string, string> Signs = new()
    {
        ["sun"] = "M-15 0C-15 -20 15 -20 15 0C15 20 -15 20 -15 0ZM0 -25L0 -42M18 -18L30 -30M25 0L42 0M18 18L30 30M0 25L0 42M-18 18L-30 30M-25 0L-42 0M-18 -18L-30 -30",
        ["snow"] = "M0 -42L0 42M-36 -21L36 21M-36 21L36 -21M-10 -36L0 -26L10 -36M-10 36L0 26L10 36M-36 -9L-22 -13L-26 -27M36 -9L22 -13L26 -27M-36 9L-22 13L-26 27M36 9L22 13L26 27",
        ["cloud"] = "M-28 22C-46 22 -46 -4 -28 -4C-30 -24 -6 -32 2 -16C12 -26 30 -16 26 -2C44 -4 46 22 28 22Z",
        ["wind"] = "M-42 -14L16 -14C34 -14 34 -38 18 -38C8 -38 6 -28 12 -24M-42 2L30 2C48 2 46 26 32 26C22 26 22 16 28 14M-42 18L4 18C20 18 18 40 4 38",
    };

    /// <summary>Its sign in chalk.</summary>
    public static void DrawWeather(Painter p, string weather, float x, float y, float size)
    {
        using var there = p.At(x, y, 0, size / 84);
        using var sign = Paths.Parse(Signs[weather]);
        p.Line(sign, Chalk.Fade(0.92f), 7);
    }

    /// <summary>A row for each weather.</summary>
    public static void Marks(Painter p, SKRect r, float size)
    {
        var high = r.Height / Rows.Length;
        foreach (var (i, (sign, fish)) in Rows.Index())
        {
            var y = r.Top + high * (i + 0.5f);
            DrawWeather(p, sign, r.Left + high * 0.5f, y, high * 0.74f);
            for (var k = 0; k < fish; k++)
            {
                // The 7 is the highest count in Rows; an eighth fish would run over the right
                // edge. With r 800 wide and rows 100 high, a step is (800 - 110) / 7 = 98.6.
                var step = (r.Width - high * 1.1f) / 7;
                // The remainders make the fish look drawn by hand: each sits up to 2 * size above
                // or below its line, and tilts between -8 and 7.
                using var there = p.At(r.Left + high * 1.1f + step * (k + 0.46f), y + k * 29 % 11 * size * 0.4f - size * 2, k * 37 % 16 - 8, step / 46);
                using var body = Paths.Parse("M-18 0C-10 -11 4 -10 12 0L20 -9L20 9L12 0C4 10 -10 11 -18 0Z");
                p.Line(body, Chalk.Fade(0.92f), 2.6f);
                p.Fill(Paths.Circle(-9, -2, 1.7f), Chalk);
            }
            // The line belongs to the gap above a row, so the first row has none.
            if (i > 0)
                p.Line(r.Left, y - high / 2, r.Right, y - high / 2 + size, Chalk.Fade(0.25f), size * 0.6f);
        }
    }
}
