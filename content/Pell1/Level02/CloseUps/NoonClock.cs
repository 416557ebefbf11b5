/*
 * Paints a wall with a pale round mark, a clock face and an open clock back, and an envelope as a
 * part of its own. The private instance View does the drawing: Ground comes from Background, and
 * Envelope from Part, whose name is the one given to Apart in Arrange. On the back wall the order
 * runs from behind to front, because later shapes cover earlier ones.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Level02.Things;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02.CloseUps;

/// <summary>The twelfth clock, taken from the wall: it stands at noon, and its back is open.</summary>
internal sealed class NoonClock() : CloseUp(SurgeryLight.Surgery)
{
    /// <summary>
    /// Static members are set in the order of the text, so View has to stand above the paintings
    /// that call it.
    /// </summary>
    private static readonly NoonClock View = new();

    public static Painting Ground { get; } = View.Background("noon-clock");
    public static Painting Envelope { get; } = View.Part("noon-clock-envelope", SKRectI.Create(291, 437, 464, 350));

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, SurgeryMaterials.Cream, depth: 0.4f);
            p.Hollow(Whole, 90, strength: 0.5f);
            using (var trace = Paths.Circle(330, 300, 212))       // where it hung, the wall is paler
                p.SoftFill(trace, SKColors.White.Fade(0.5f), 5);
            p.Knob(330, 130, 12, Material.Steel);
            // Inside this block 0, 0 means 1010, 330, so the face and the swallow move as one.
            using (p.At(1010, 330, 7))
            {
                p.ClockFace(0, 0, 196, 0, Material.Brass, new SKColor(252, 238, 200));
                p.Swallow(0, 84, 60, new(110, 80, 60), 2);
            }
            using (var back = Paths.Circle(520, 520, 310))
                p.Form(back, Material.Brass.Lit(-0.08f), 12, 24);
            // Radius 262 within 310 leaves a brass rim 48 wide. The cogs have to stay inside it:
            // the largest lies about 170 from the centre and reaches 82 further, to 252.
            using (var inside = Paths.Circle(520, 520, 262))
            {
                p.Shape(inside, Material.Walnut.Lit(-0.3f));
                p.Hollow(inside, 60);
                p.Sink(inside, 7);
            }
            foreach (var (x, y, radius, teeth) in new[] { (400f, 400f, 82f, 16), (640, 396, 60, 12), (520, 320, 44, 10) })
                p.Cog(x, y, radius, teeth, Material.Brass.Lit(-0.1f));
            p.Strand("M640 396C600 460 700 480 680 420C660 380 620 430 650 440", Material.Steel.Color, 6);
            using (var door = Paths.Oval(new SKRect(820, 440, 900, 860)))
                p.Form(door, Material.Brass, 8, 14);
            p.Hinge(new SKRect(790, 600, 826, 690));
        });
        s.Apart("noon-clock-envelope", p => p.Put(Items.Envelope with { Turn = -9 }, 520, 730, 260, Footing.Hanging));
    }
}
