using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>A grand piano from near. Above it hangs an empty hook.</summary>
internal sealed class PianoLegs() : CloseUp(QuayLight.Yard)
{
    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(new SKRect(0, 0, 1260, 700), QuayMaterials.Brick.Lit(-0.14f), 170, 70, 10);
            Door(p);
            p.FloorGround(new SKRect(0, 690, 1260, 860), 260, (q, r) => q.Blocks(r, Material.Granite.Of(new(98, 106, 128)), 150, 90, 9, 0.5f, 0.2f, 20));
            p.Put(QuayProps.Piano, 630, 810, 620);
            Hook(p, 640, 120);
        });
        s.Apart("piano-legs-strap", p =>
        {
            foreach (var x in new[] { 420f, 850 })
            {
                p.Strand($"M640 150L{x} 250", Material.Leather.Color.Lit(0.05f), 22);
                p.Form(Paths.Rect(x - 15, 236, 30, 280), Material.Leather.Lit(0.05f), 4, upright: true);
                p.Plate(Paths.Rect(x - 25, 330, 50, 44), Material.Brass, 6, 4);
            }
        });
    }

    /// <summary>The office door, as far as the piano lets it be seen.</summary>
    private static void Door(Painter p)
    {
        var door = new SKRect(350, -60, 910, 700);
        p.Plate(door.Shrink(-34), Material.Granite.Lit(-0.25f), 6, 8);
        p.Planks(door, Material.Painted.Of(new(54, 96, 108)), 140, upright: true, length: 3000);
        p.Hollow(door, 30);
    }

    private static void Hook(Painter p, float x, float y)
    {
        p.Strand($"M{x} -20L{x} {y - 60}", Material.Steel.Color, 14);
        p.Plate(Paths.Rect(x - 36, y - 90, 72, 70), new(new(206, 150, 62), Grain.Metal, 1, 0.4f, 0.3f), 12, 5);
        using var hook = Paths.Parse("M0 -22L0 16C30 22 34 60 0 62C-24 62 -34 44 -30 30", x, y);
        p.Line(hook, Tone.Shade.Fade(0.6f), 24);
        p.Line(hook, Material.Iron.Color.Lit(0.2f), 17);
        using (p.At(-2, -3))
            p.Line(hook, Material.Iron.Color.Lit(0.6f).Fade(0.7f), 4);
    }
}
