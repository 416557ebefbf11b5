using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private void AtToolBox()
    {
        var far = platform.Part(PlatformRoom.Rasp);
        var box = ZoomShot(25, platform.Area(PlatformRoom.ToolBox), ToolBoxNear.Ground);
        box.Area("lunch", 800, 300, 240, 250).Says("Pell_L20_Lunch");
        box.Area("spanner, bolt and cog", 200, 540, 560, 160).Says("Pell_L20_Tools").AlsoTouchedAt(SkiaSharp.SKRectI.Create(860, 550, 170, 120));
        box.Collectable(Rasp, ToolBoxNear.Rasp).Hides(far);
    }
}

/// <summary>Whoever worked here went to lunch, and left it behind as well.</summary>
internal sealed class ToolBoxNear() : PlatformNear(650, 980, centimetre: 15, above: 58, far: 150)
{
    private static readonly ToolBoxNear View = new();
    public static Painting Ground { get; } = View.Background("tool-box-near");
    public static Painting Rasp { get; } = View.Part("rasp-in-the-tool-box");

    protected override void Build(Set set)
    {
        var (red, felt) = (Makings.Glaze(new(206, 74, 74)), Makings.Cloth(new(76, 92, 140)));
        set.Stones(PlatformClay.Wet, 0, 13, 0, 130, 110, 30);
        set.Box(red, 0, 12, 0, 58, 34, 11, 2, felt);
        set.Shape(c =>
        {
            c.Block(red.Lit(-0.1f), new(12, 8, 0), new(1.6f, 7, 34), 0.6f);
            c.Block(red.Lit(-0.1f), new(-9, 8, 6), new(40, 7, 1.6f), 0.6f);
            foreach (var side in AnimalParts.Sides)
                c.Block(Makings.Steel, new(side * 30.4f, 6, 0), new(1.6f, 8, 9), 0.8f);
        });
        set.Apart("rasp-in-the-tool-box", Set.Lying(PlatformFinds.Rasp, 82), -9, 9, -7, scale: 1.02f);
        set.Put(Finds.Sandwich, 20.6f, 10, -6, 24, scale: 0.9f);
        set.Shape(c =>        // of last week, at least
        {
            for (var i = 0; i < 9; i++)
                c.Ball(Makings.Cloth(new(150, 196, 160)), new(17 + i * 5 % 9, 2.4f + i % 3, -2 + i * 3 % 7), 0.9f + i % 3 * 0.3f);
        });
        set.Put(Set.Lying(Finds.Spanner, 70), -16, 10, 11.4f, scale: 0.62f);
        set.Put(Finds.NutAndBolt, 2, 10, 11, 30, scale: 0.5f);
        set.Put(Finds.Gear, 21, 10, 9, -20, scale: 0.6f);
        set.Put(Set.Lying(Finds.Glove, 30), 44, 13, 12, scale: 0.8f);
        set.Put(Set.Lying(Finds.Torch, 30), -42, 13, -10, scale: 0.9f);
    }
}
