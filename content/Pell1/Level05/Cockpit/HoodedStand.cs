using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

/// <summary>Something under leather. There is a cord to pull.</summary>
internal sealed class HoodedStand() : CloseUp(ShipLight.Cockpit)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => Ground(p));
        s.Apart("hooded-stand-hood", p => ShipFittings.Hood(p, new SKRect(150, 90, 1110, 830)));
    }

    /// <summary>Copper, and behind it the sky.</summary>
    internal static void Ground(Painter p)
    {
        p.Blend(Whole, new(120, 164, 218), new(206, 208, 226), new(246, 214, 182));
        using (var sky = Paths.Box(new SKRect(0, 0, 1260, 640)))
            p.Shining(sky, 0.7f);
        foreach (var x in new[] { 180f, 1080 })
            p.Form(Paths.Rect(x, -20, 26, 700), ShipLight.Copper, 8, upright: true);
        p.Form(new SKRect(-20, 640, 1280, 900), ShipLight.Copper.Lit(-0.08f), 10);
        p.Moulding(new SKRect(-20, 628, 1280, 664), Material.Brass);
    }
}
