using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>Where things from the bag are looked at: in the garden, on the workbench, beside the treatment chair.</summary>
internal static class Tables
{
    private static readonly SKRect Whole = new(0, 0, 1260, 860);

    public static void Garden(Painter p)
    {
        p.Planks(Whole, new Material(new(178, 112, 122), Grain.Wood, 1, 0.8f), 172, length: 4000);
        p.Lay(Finds.Rose, 1110, 300, 270, 38);
        p.Lay(Finds.Bee, 130, 770, 110, -24);
    }

    public static void Workbench(Painter p)
    {
        p.Planks(Whole, new Material(new(112, 156, 142), Grain.Wood, 1, 0.6f), 215, length: 4000);
        p.Lay(Finds.Spanner, 66, 560, 330, -14);
        p.Lay(Finds.NutAndBolt, 1190, 800, 120, 20);
    }

    public static void Surgery(Painter p)
    {
        p.Blocks(Whole, SurgeryMaterials.Cream.Lit(-0.2f), 157.5f, 143.4f, 5, 0, 0.05f, 6);
        p.Lay(Finds.Plaster, 1170, 200, 130, 30);
        p.Lay(Finds.Capsules, 84, 800, 110, 0);
    }
}
