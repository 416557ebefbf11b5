using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The twelfth clock, which stands at noon. Its face is a door, and the door is open.</summary>
internal sealed class NoonClock() : CloseUp(SurgeryLight.Surgery)
{
    private static readonly SKPoint Middle = new(440, 430);
    private static readonly NoonClock View = new();

    public static Painting Ground { get; } = View.Background("noon-clock");
    public static Painting Envelope { get; } = View.Part("noon-clock-envelope", SKRectI.Create(205, 400, 464, 350));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, SurgeryMaterials.Cream, depth: 0.4f);
            p.Hollow(Whole, 90, strength: 0.5f);
            using (var back = Paths.Circle(Middle.X, Middle.Y, 310))
                p.Form(back, Material.Brass.Lit(-0.08f), 12, 24);
            using (var inside = Paths.Circle(Middle.X, Middle.Y, 262))
            {
                p.Shape(inside, Material.Walnut.Lit(-0.3f));
                p.Hollow(inside, 60);
                p.Sink(inside, 7);
            }
            foreach (var (x, y, radius, teeth) in new[] { (320f, 310f, 82f, 16), (560, 306, 60, 12), (440, 230, 44, 10) })
                p.Cog(x, y, radius, teeth, Material.Brass.Lit(-0.1f));
            Face(p);
        });
        s.Apart("noon-clock-envelope", p => p.Put(Items.Envelope with { Turn = -9 }, Middle.X - 6, 690, 244, Footing.Hanging));
    }

    /// <summary>Swung open to the right, as one sees it from the front.</summary>
    private static void Face(Painter p)
    {
        foreach (var (offset, m) in new[] { (26f, Material.Brass.Lit(-0.3f)), (0, Material.Brass) })
            using (p.In(new SKMatrix(0.5f, 0, Middle.X + 466 + offset, 0.07f, 1, Middle.Y + 10, 0, 0, 1)))
            {
                using var rim = Paths.Circle(0, 0, 306);
                p.Form(rim, m, 8, 14);
                if (offset > 0)
                    continue;
                p.ClockFace(0, 0, 306, 0, Material.Brass, new SKColor(252, 238, 200));
                p.Swallow(0, 128, 96, new(110, 80, 60), 2);
            }
        foreach (var y in new[] { -90f, 50 })
            p.Hinge(new SKRect(Middle.X + 292, Middle.Y + y, Middle.X + 332, Middle.Y + y + 60));
    }
}
