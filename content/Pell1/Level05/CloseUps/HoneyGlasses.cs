using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05.CloseUps;

/// <summary>Four empty bulbs with coloured rims. Each has a note of its own.</summary>
internal sealed class HoneyGlasses() : CloseUp(ShipLight.Cockpit)
{
    /// <summary>Colours from the left: red, green, yellow, pink.</summary>
    private static readonly int[] Order = [1, 3, 0, 2];

    /// <summary>The place of a glass.</summary>
    public static SKRect Glass(int number) => Paths.Rect(130 + number * 262, 210, 214, 440);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            HoodedStand.Ground(p);
            p.Form(new SKRect(70, 640, 1190, 740), ShipLight.Copper.Lit(0.1f), 24);
            for (var i = 0; i < Order.Length; i++)
                Bulb(p, i, null);
        });
        for (var i = 0; i < Order.Length; i++)
        {
            var number = i;
            s.Apart($"honey-glass-{i + 1}", p => Bulb(p, number, ShipThings.Honeys[Order[number]]));
        }
    }

    private static void Bulb(Painter p, int number, SKColor? honey)
    {
        var r = Glass(number);
        using var glass = Paths.Parse("M-30 -200L30 -200L34 -120C96 -90 106 -20 106 40C106 130 60 196 0 196C-60 196 -106 130 -106 40C-106 -20 -96 -90 -34 -120Z", r.MidX, r.MidY);
        p.Fill(glass, new SKColor(206, 226, 238).Fade(0.45f));
        if (honey is { } colour)
            using (p.Inside(glass))
            {
                p.Fill(new SKRect(r.Left, r.MidY - 70, r.Right, r.Bottom), colour);
                p.Later(q => q.Glow(r.MidX, r.MidY + 40, 170, colour, 0.5f));
            }
        p.Hollow(glass, 26, 0.5f);
        p.Line(glass, SKColors.White.Fade(0.7f), 5);
        p.Form(Paths.Rect(r.MidX - 48, r.Top + 6, 96, 34), new(ShipThings.Honeys[Order[number]], Grain.None, Gloss: 0.5f), 14);
        p.SoftLine(Paths.Parse("M-70 30C-70 -20 -50 -60 -26 -76", r.MidX, r.MidY), SKColors.White.Fade(0.85f), 14, 5);
    }
}
