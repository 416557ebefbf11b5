using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>What passes by while the lift goes from floor to floor: bricks, rails, and a lit door in between.</summary>
internal static class LiftShaft
{
    public const int Width = 640, Height = 720;

    private static readonly SKRect Door = new(230, 250, 410, 480);

    public static void Draw(Painter p)
    {
        p.Blocks(new SKRect(0, 0, Width, Height), HouseMaterials.CellarBrick.Lit(-0.35f), 62, 26);
        foreach (var x in new[] { 90f, 530 })
            p.Plate(Paths.Rect(x, -20, 20, Height + 40), Material.Iron.Lit(0.1f), 0, 3);
        p.Plate(new SKRect(-20, Door.Bottom, Width + 20, Door.Bottom + 34), Material.Iron, 0, 3);
        p.LiftGate(Door, HouseMaterials.KitchenWood);
        p.Later(q => q.Glow(Door.MidX, Door.MidY, 240, new(255, 190, 104), 0.75f));
    }
}
