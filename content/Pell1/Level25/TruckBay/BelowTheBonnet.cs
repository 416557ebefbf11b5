/*
 * Models the engine bay from near, seen against the blurred room that BayView paints behind it.
 * Build sets up the body and lid, then the engine, then the battery and the duck, all measured
 * from Bottom. The charger is a piece of its own, so Ground can be shown with or without it.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>Below the bonnet: much brass, some string, and a battery that would rather not.</summary>
internal sealed class BelowTheBonnet() : BayView(800, 640, centimetre: 9.4f, above: 40, far: 260)
{
    /// <summary>
    /// The level on which everything stands; parts are placed at Bottom minus their height, as y
    /// grows downwards.
    /// </summary>
    private const float Bottom = 14;

    private static readonly BelowTheBonnet View = new();
    public static Painting Ground { get; } = View.Background("below-the-bonnet");
    public static Painting Charger { get; } = View.Part("charger-at-the-battery");
    public static Painting Duck { get; } = View.Detail("duck-behind-the-battery", Finds.RubberDuck);

    /// <summary>The battery and all around it.</summary>
    public static SKRectI BatteryAt { get; } = SKRectI.Create(560, 220, 560, 480);

    protected override void Build(Set set)
    {
        // Kept outside the lambda so that sides, front, back and lid get one and the same paint.
        var paint = Makings.Glaze(new(222, 152, 58));
        set.Shape(c =>
        {
            c.Block(BayClay.Rib.Lit(-0.3f), new(0, Bottom + 5, 0), new(150, 10, 96), 2);
            foreach (var side in AnimalParts.Sides)
                c.Block(paint, new(side * 71, Bottom - 16, 0), new(14, 40, 112), 6);
            c.Block(paint, new(0, Bottom - 2, 52), new(156, 16, 14), 5);
            c.Block(paint.Lit(-0.12f), new(0, Bottom - 22, -52), new(156, 52, 10), 5);
            // The lid is hinged at the back edge: the origin moves there and is tilted by -66
            // first, so the plate can be described as if it lay flat.
            using (c.At(0, Bottom - 48, -56, 0, -66))               // its lid, held up by a stick
                c.Block(paint, new(0, 0, -34), new(150, 5, 72), 2.4f);
            c.Rod(BayClay.Bench, 1.6f, 1.6f, 0, new(-58, Bottom - 30, 30), new(-55, Bottom - 90, -40));
        });
        set.Shape(c =>
        {
            // A block with ribs, four plugs on their cables, and a filter like a hat.
            var iron = BayClay.Steel.Lit(-0.1f);
            c.Block(iron, new(-30, Bottom - 10, -6), new(58, 20, 44), 3);
            // The ribs reach 2.4 before the front of the block, which ends at z 16.
            for (var i = 0; i < 7; i++)
                c.Block(iron.Lit(0.14f), new(-30, Bottom - 17 + i * 2.7f, 16.4f), new(54, 1.2f, 4), 0.4f);
            c.Block(iron.Lit(0.2f), new(-30, Bottom - 23, 1), new(52, 8, 26), 2);
            for (var i = 0; i < 4; i++)
            {
                // Plugs stand at -48.6, -36.2, -23.8 and -11.4. Plug, cap and the start of the
                // cable use the same x and so stay in line.
                var x = i * 12.4f - 48.6f;
                c.Rod(BayFinds.China, 1.7f, 1.7f, 0, new(x, Bottom - 26, 7), new(x, Bottom - 31, 8));
                c.Rod(BayFinds.Cherry, 2.5f, 2.3f, 0, new(x, Bottom - 31.6f, 8), new(x, Bottom - 35, 8.6f));
                // The last point spreads the four cables over a small square below the
                // distributor: i % 2 picks one of two x values, and i / 2, a whole-number
                // division, one of two depths. Cable 3 ends at x -5.4, z -6. The arc rises by i,
                // so the cables do not run through each other.
                c.Bend(BayFinds.Coal, 1, 1, 0, new(x, Bottom - 35, 8.6f), new(x + 1, Bottom - 41, 7), new((x - 6) / 2, Bottom - 43 - i, 0), new(-3.4f - i % 2 * 2, Bottom - 34, -10 + i / 2 * 4));
            }
            using (c.At(-4.4f, Bottom - 26, -8))                    // they all come from here
                c.Turned(BayFinds.Coal.Lit(0.1f), "M0 0L6 0L6 -6L4.6 -8L0 -8Z", 0.6f);
            using (c.At(-36, Bottom - 27, -17))
            {
                c.Turned(Makings.Glaze(new(70, 132, 168)), "M0 0L15 0L15 -8L13 -10L0 -10Z", 0.8f);
                c.Rod(Steel, 1.2f, 1.2f, 0, new(0, -10, 0), new(0, -13, 0));
                c.Block(Brass, new(0, -13.4f, 0), new(8, 2.6f, 1.4f), 0.6f);
            }
            c.Bend(BayFinds.Coal, 1.3f, 1.3f, 0, new(-8, Bottom - 16, 10), new(4, Bottom - 8, 18), new(12, Bottom - 3, 6), new(22, Bottom - 3, -10));
        });
        set.Put(BayClay.Battery, 28, Bottom, -22, -6, scale: 1.3f);
        set.Put(Finds.RubberDuck, 60, Bottom, -36, -30, scale: 1.1f);
        // It stands before the battery, at z 26 against -22, and is not part of Ground.
        set.Apart("charger-at-the-battery", BayFinds.Charger, 30, Bottom, 26, -4, scale: 0.9f);
    }
}
