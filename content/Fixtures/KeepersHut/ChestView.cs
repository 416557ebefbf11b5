using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Fixtures.KeepersHut;

/// <summary>The sea chest from above: ropes, a net, and a box of iron.</summary>
internal sealed class ChestView : CloseUp
{
    public static SKRectI BoxArea { get; } = SKRectI.Create(420, 250, 440, 330);

    protected override void Arrange(Scenery s) => s.OnBack(p =>
    {
        var wood = Material.Walnut;
        p.Planks(Whole, wood.Lit(-0.1f), 120);
        var inside = Whole.Shrink(80);
        p.Planks(inside, wood.Lit(-0.45f), 90);
        p.Sink(inside, 8);
        p.Hollow(inside, 90);
        p.Coil(240, 430, 130);
        p.Put(new Prop("anchor") { Turn = 24, Tint = new SKColor(120, 124, 132) }, 1020, 640, 250, Footing.Lying);
        p.Put(new Prop("spiral-shell") { Turn = -16 }, 1030, 300, 120, Footing.Lying);
        var box = (SKRect)BoxArea;
        var iron = Material.Iron.Lit(0.24f);
        p.Plate(box, iron, 14, 7);
        p.Rivets(box, 24, 8, iron);
        p.Fill(Paths.Rect(box.Left, box.Top + 96, box.Width, 7), Tone.Shade.Fade(0.7f));
        p.NumberLock(new SKRect(box.MidX - 90, box.Top + 130, box.MidX + 90, box.Top + 210), "000");
        p.Handle(box.MidX, box.Top + 40, 130);
    });
}
