using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>How many fish the bear has eaten in sun, in snow, below clouds and in the wind.</summary>
internal sealed class ChalkView() : CloseUp(StationLight.FishStore)
{
    private static readonly (string Sign, int Fish)[] Rows = [("snowflake-1", 2), ("windy-stripes", 5), ("fluffy-cloud", 6), ("sun", 7)];

    private static readonly SKColor Chalk = new(232, 234, 226);

    private static readonly ChalkView View = new();
    public static Painting Ground { get; } = View.Background("chalk-view");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Plate(new SKRect(-30, -30, Width + 30, Height + 30), Material.Oak.Lit(-0.06f), 8, 4);
        var slate = new SKRect(48, 44, Width - 48, Height - 74);
        p.Shape(slate, Material.Granite.Of(new(54, 64, 86)));
        p.Sink(slate, 6);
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

    /// <summary>A row for each weather.</summary>
    public static void Marks(Painter p, SKRect r, float size)
    {
        var high = r.Height / Rows.Length;
        foreach (var (i, (sign, fish)) in Rows.Index())
        {
            var y = r.Top + high * (i + 0.5f);
            p.Cut(sign, r.Left + high * 0.5f, y, high * 0.72f, Chalk.Fade(0.9f), 0);
            for (var k = 0; k < fish; k++)
            {
                var step = (r.Width - high * 1.1f) / 7;
                using var there = p.At(r.Left + high * 1.1f + step * (k + 0.46f), y + k * 29 % 11 * size * 0.4f - size * 2, k * 37 % 16 - 8, step / 46);
                using var body = Paths.Parse("M-18 0C-10 -11 4 -10 12 0L20 -9L20 9L12 0C4 10 -10 11 -18 0Z");
                p.Line(body, Chalk.Fade(0.92f), 2.6f);
                p.Fill(Paths.Circle(-9, -2, 1.7f), Chalk);
            }
            if (i > 0)
                p.Line(r.Left, y - high / 2, r.Right, y - high / 2 + size, Chalk.Fade(0.25f), size * 0.6f);
        }
    }
}
