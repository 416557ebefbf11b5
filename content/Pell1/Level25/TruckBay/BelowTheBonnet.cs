using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>Below the bonnet: much brass, some string, and a battery that would rather not.</summary>
internal sealed class BelowTheBonnet() : BayView(800, 640, centimetre: 9.4f, above: 40, far: 260)
{
    private const float Bottom = 14;

    private static readonly BelowTheBonnet View = new();
    public static Painting Ground { get; } = View.Background("below-the-bonnet");
    public static Painting Charger { get; } = View.Part("charger-at-the-battery");

    /// <summary>The battery and all around it.</summary>
    public static SKRectI BatteryAt { get; } = SKRectI.Create(560, 220, 560, 480);

    protected override void Build(Set set)
    {
        var paint = Makings.Glaze(new(222, 152, 58));
        set.Shape(c =>
        {
            c.Block(BayClay.Rib.Lit(-0.3f), new(0, Bottom + 5, 0), new(150, 10, 96), 2);
            foreach (var side in AnimalParts.Sides)
                c.Block(paint, new(side * 71, Bottom - 16, 0), new(14, 40, 112), 6);
            c.Block(paint, new(0, Bottom - 2, 52), new(156, 16, 14), 5);
            c.Block(paint.Lit(-0.12f), new(0, Bottom - 22, -52), new(156, 52, 10), 5);
            using (c.At(0, Bottom - 48, -56, 0, -66))               // its lid, held up by a stick
                c.Block(paint, new(0, 0, -34), new(150, 5, 72), 2.4f);
            c.Rod(BayClay.Bench, 1.6f, 1.6f, 0, new(-58, Bottom - 30, 30), new(-55, Bottom - 90, -40));
        });
        set.Shape(c =>
        {
            // A heart of copper with six pipes, all of them wound round with string where they were late.
            c.Block(BayClay.Steel.Lit(-0.1f), new(-30, Bottom - 10, -6), new(56, 20, 44), 5);
            c.Ball(Material.Copper, new(-30, Bottom - 24, -8), new Vector3(24, 13, 18));
            for (var i = 0; i < 3; i++)
            {
                c.Bend(Makings.Glaze(new(220, 168, 78)), 2.6f, 2.6f, 0, new(-44 + i * 14, Bottom - 32, 4), new(-44 + i * 14, Bottom - 40, 14), new(-44 + i * 14, Bottom - 20, 30), new(-48 + i * 16, Bottom - 4, 36));
            }
            using (c.At(-30, Bottom - 36, -12, 0, 0))
                c.Turned(BayFinds.Cherry, "M0 0L8 0L8 -5L3 -7L0 -7Z", 0.6f);
            c.Bend(BayFinds.Coal, 1.3f, 1.3f, 0, new(-8, Bottom - 16, 10), new(4, Bottom - 8, 18), new(12, Bottom - 3, 6), new(22, Bottom - 3, -10));
        });
        set.Put(BayClay.Battery, 28, Bottom, -22, -6, scale: 1.3f);
        set.Put(Finds.RubberDuck, 60, Bottom, -36, -30, scale: 1.1f);
        set.Apart("charger-at-the-battery", BayFinds.Charger, 30, Bottom, 26, -4, scale: 0.9f);
    }
}
