using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>A blanket, and below it a jack, curled up like a cat.</summary>
internal sealed class UnderTheBench() : CloseUp(DesertLight.Shed)
{
    private static readonly UnderTheBench View = new();
    public static Painting Ground { get; } = View.Background("under-the-bench-close-up");
    public static Painting Jack { get; } = View.Part("bench-jack");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Oak.Of(new(128, 116, 100)), 110);
            p.Form(Paths.Rect(-10, -10, 1280, 110), Material.Oak.Lit(0.1f), 6);
            p.Form(Paths.Rect(60, 90, 90, 800), Material.Oak, 8, upright: true);
            p.Drape("M230 420C320 360 520 330 760 350C960 360 1100 420 1120 560C1130 700 1040 790 840 800"
                + "C600 816 300 800 220 690C180 600 190 480 230 420Z",
                new(new(190, 96, 74), Grain.Cloth, 1.6f), 30,
                "M300 420C420 520 380 680 320 760", "M900 380C860 500 940 660 1000 760", "M600 350C560 420 700 440 760 360");
            for (var i = 0; i < 2; i++)
                p.Line(Paths.Parse($"M232 {480 + i * 44}C420 {420 + i * 44} 900 {420 + i * 44} 1112 {520 + i * 44}"),
                    new SKColor(244, 216, 160).Fade(0.75f), 18);
            p.Put(Finds.MouseTrap, 1010, 330, 120);
            Gleams(p, 14);
        });
        s.Apart("bench-jack", p => p.Put(DesertThings.JackOf(11), 650, 690, 270));
    }

    /// <summary>Sun through nail holes.</summary>
    internal static void Gleams(Painter p, int count)
    {
        var dice = p.Dice(Whole, count);
        var coins = Enumerable.Range(0, count)
            .Select(_ => (X: dice.Between(40, 1220), Y: dice.Between(30, 830), Size: dice.Between(12, 26))).ToArray();
        p.Later(q =>
        {
            foreach (var (x, y, size) in coins)
            {
                q.Glow(x, y, size * 2.4f, new(255, 206, 96), 0.5f);
                using var coin = Paths.Oval(Paths.Rect(x - size, y - size * 0.8f, size * 2, size * 1.6f));
                q.Fill(coin, new SKColor(255, 220, 140).Fade(0.55f));
            }
        });
    }
}
