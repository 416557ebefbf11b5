using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtOfficeTelephone()
    {
        ZoomShot(28, records.Area("telephone", 470, 340, 110, 175), OfficeTelephone.Ground)
            .Collectable(Coin, OfficeTelephone.Coin);
    }
}

/// <summary>The foot of the wall telephone. Somebody's coin fell through.</summary>
internal sealed class OfficeTelephone() : CloseUp(QuayLight.Records)
{
    private static readonly OfficeTelephone View = new();
    public static Painting Ground { get; } = View.Background("telephone");
    public static Painting Coin { get; } = View.Part("telephone-coin");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            var black = new Material(new(46, 44, 58), Grain.None, Gloss: 0.45f);
            p.Planks(Whole, Material.Painted.Of(new(112, 76, 104)), 190, upright: true, length: 3000);
            p.Form(new SKRect(230, -80, 1030, 800), black, 60);
            p.Ball(630, 120, 330, Material.Steel.Lit(0.1f));
            for (var i = 0; i < 10; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 0.56f - 0.6f);
                using var hole = Paths.Circle(630 + cos * 236, 120 + sin * 236, 50);
                p.Fill(hole, new(30, 28, 42));
                p.Hollow(hole, 12);
            }
            p.Ball(630, 120, 120, black.Lit(0.1f));
            p.Plate(new SKRect(420, 490, 840, 750), Material.Brass.Lit(-0.08f), 24, 8);
            var cup = new SKRect(470, 540, 790, 710);
            p.Fill(cup, new(40, 28, 34), 18);
            p.Hollow(cup, 34, 18);
            p.Form("M470 520L790 520L810 566L450 566Z", Material.Brass.Lit(0.08f), 5, 12);
        });
        s.Apart("telephone-coin", p => p.Put(QuayProps.Coin, 630, 708, 96, Footing.Lying));
    }
}
