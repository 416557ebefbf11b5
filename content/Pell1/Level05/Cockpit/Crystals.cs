using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>Honey from very near: four crystals, each with its number of corners.</summary>
internal sealed class Crystals() : CloseUp(ShipLight.Cockpit)
{
    /// <summary>Colour and corners: yellow 4, red 3, pink 6, green 5.</summary>
    private static readonly (int Corners, SKPoint Place, float Turn)[] All =
        [(4, new(440, 270), 18), (3, new(820, 270), -12), (6, new(420, 580), 8), (5, new(840, 590), 20)];

    private static readonly Crystals View = new();
    public static Painting Ground { get; } = View.Background("crystals");

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        p.Fill(Whole, new(18, 16, 28));
        using var rim = Paths.Circle(630, 430, 424);
        p.Form(rim, Material.Brass.Lit(-0.3f), 10);
        using var field = Paths.Circle(630, 430, 396);
        p.Blend(field, new SKPoint(0, 30), new SKPoint(0, 830), new(255, 236, 190), new(250, 212, 140), new(226, 158, 76));
        p.Shining(field, 0.5f);
        using (p.Inside(field))
            Honey(p);
        for (var i = 0; i < All.Length; i++)
            p.PutAt(Crystal(All[i].Corners, All[i].Turn, ShipThings.Honeys[i]), All[i].Place.X, All[i].Place.Y, 13, Footing.Free);
        p.PutAt(Finds.Bee.Seen(30, 20), 640, 800, 130 / Finds.Bee.Bounds.Height, Footing.Free);          // it is hers, after all
        p.Hollow(field, 26);
    });

    /// <summary>It has run, and it has bubbles.</summary>
    private static void Honey(Painter p)
    {
        foreach (var run in new[] { "M180 360C330 420 520 380 640 440C780 510 900 400 1080 470", "M330 740C460 690 520 760 660 700C760 660 860 760 960 700", "M420 90C520 130 640 70 800 120" })
            using (var way = Paths.Parse(run))
            {
                p.SoftLine(way, new SKColor(206, 124, 44).Fade(0.4f), 46, 12);
                p.SoftLine(way, new SKColor(255, 244, 206).Fade(0.6f), 9, 4);
            }
        var dice = p.Dice(Whole);
        for (var i = 0; i < 22; i++)
        {
            var (x, y, radius) = (dice.Between(260, 1000), dice.Between(60, 800), dice.Between(5, 17));
            using var bubble = Paths.Circle(x, y, radius);
            p.Fill(bubble, new SKColor(255, 246, 214).Fade(0.35f));
            p.Line(bubble, new SKColor(176, 100, 40).Fade(0.6f), 2.4f);
            p.Fill(Paths.Circle(x - radius * 0.35f, y - radius * 0.35f, radius * 0.26f), SKColors.White);
        }
    }

    /// <summary>As thick as a finger, and cut by one.</summary>
    private static Sculpture Crystal(int corners, float turn, SKColor colour)
    {
        var ways = Enumerable.Range(0, corners).Select(i => MathF.SinCos((i + turn / 360 * corners) * MathF.Tau / corners)).ToArray();
        string Outline(float radius) => FormattableString.Invariant($"M{string.Join('L', ways.Select(way => FormattableString.Invariant($"{way.Sin * radius:0.##} {-way.Cos * radius:0.##}")))}Z");
        return new Sculpture(c =>
        {
            var sugar = new Material(colour, Grain.None, 1, 0.3f, 0.7f);
            for (var step = 0; step < 12; step++)
                c.Cut(sugar.Lit(step * 0.018f - 0.1f), Outline(10.8f - step * 0.42f), 3 + step * 0.75f, 0.4f, join: step == 0 ? 0 : 0.8f);
            foreach (var (sin, cos) in ways)
                c.Rod(sugar.Lit(0.3f), 0.5f, 0.5f, 0, new Vector3(sin * 10.4f, -cos * 10.4f, 1.7f), new Vector3(sin * 6.2f, -cos * 6.2f, 5.5f));
        }).Seen(-12, 14);
    }
}
