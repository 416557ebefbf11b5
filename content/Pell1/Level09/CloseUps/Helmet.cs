using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09.CloseUps;

/// <summary>A copper helmet. Something glints behind its window.</summary>
internal sealed class Helmet() : CloseUp(VillaLight.Hall)
{
    public static readonly SKPoint Window = new(630, 420);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Papered(Whole, VillaMaterials.Paper, 190);
            var copper = Material.Copper with { Gloss = 1 };
            p.Form("M130 900C180 740 1080 740 1130 900Z", copper, 14, 20);
            for (var i = 0; i < 8; i++)
                p.Ball(250 + i * 109, 830 - MathF.Abs(i - 3.5f) * -9, 19, Material.Brass);
            p.Ball(630, 400, 372, copper);
            foreach (var x in new[] { 250f, 1010 })
            {
                p.Ball(x, 420, 76, Material.Brass);
                p.Fill(Paths.Circle(x, 420, 46), new(40, 40, 58));
            }
            p.Form(Paths.Rect(566, 0, 128, 60), Material.Brass, 20);
            HallThings.HelmetWindow(p, Window.X, Window.Y, 226, hasWindow: false);
        });
        s.Apart("key-in-the-helmet", p => p.Put(new Prop(VillaThings.TinyKey) { Turn = -24 }, Window.X, Window.Y + 90, 74, Footing.Lying));
        s.Apart("helmet-window", p =>
        {
            HallThings.HelmetWindow(p, Window.X, Window.Y, 226, hasWindow: true);
            p.SoftFill(Paths.Circle(690, 500, 14), new SKColor(255, 226, 150).Fade(0.8f), 6);
        });
    }
}
