using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtCutlery()
    {
        breakfast.Area("forks", 562, 552, 488, 76).Says("Pell_L10_Forks");
        var cutlery = ZoomShot(6, breakfast.Area("cutlery", 562, 552, 488, 76), Cutlery.Ground);
        cutlery.Area("forks under blankets", 250, 170, 560, 460).Says("Pell_L10_Forks");
        cutlery.Collectable(Spoon, Cutlery.Spoon);
    }
}

/// <summary>Forks asleep in a row, and one spoon awake.</summary>
internal sealed class Cutlery() : CloseUp(PensionLight.Breakfast)
{
    private static readonly Cutlery View = new();
    public static Painting Ground { get; } = View.Background("cutlery");
    public static Painting Spoon { get; } = View.Part("cutlery-spoon");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.DrawerGround(Whole, PensionLight.Navy.Lit(0.2f), new(222, 166, 72));
            for (var i = 0; i < 5; i++)
                using (p.At(330 + i * 112, 410))
                {
                    var silver = Material.Steel.Lit(0.2f) with { Gloss = 0.8f };
                    p.Form("M-9 -50L9 -50L15 190C15 206 -15 206 -15 190Z", silver, 4, 6, upright: true);
                    p.Form("M-34 -210L-24 -210L-22 -120L-12 -120L-10 -210L10 -210L12 -120L22 -120L24 -210L34 -210"
                        + "L32 -110C28 -70 14 -60 9 -46L-9 -46C-14 -60 -28 -70 -32 -110Z",
                        silver, 4, 6, upright: true);
                    // A blanket, for the night.
                    p.Form(new SKRect(-44, 30, 44, 214),
                        new(i % 2 == 0 ? new SKColor(86, 124, 190) : new(206, 92, 86), Grain.Cloth), 12);
                    p.Fill(new SKRect(-44, 44, 44, 62), new(240, 232, 214));
                }
        });
        s.Apart("cutlery-spoon", p => p.Put(PensionThings.Spoon with { Turn = 12 }, 950, 640, 470, Footing.Lying));
    }
}
