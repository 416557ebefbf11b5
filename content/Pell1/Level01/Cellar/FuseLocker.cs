using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The iron locker, open: two pairs of clips for fuses, a sign that asks for gloves, and below them the wire box.</summary>
internal sealed class FuseLocker() : CloseUp(HouseLight.Cellar)
{
    /// <summary>The box with the wires, which opens nearer.</summary>
    public static readonly SKRect WireBoxLid = new(340, 500, 920, 770);

    private static readonly SKRect Body = new(260, 24, 1000, 836), Inside = new(296, 60, 964, 800);
    private static readonly Material Iron = HouseMaterials.CellarIron;

    private static SKRect Holder(int number) => SKRect.Create(340, 110 + number * 190, 330, 130);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, HouseMaterials.CellarBrick, 210, 92, 12);
            p.Strand("M560 -20L560 40M700 -20L700 40", new(70, 74, 84), 26);
            p.Plate(Body, Iron, 12, 7);
            p.Shape(Inside, Iron.Lit(-0.55f), 6);
            p.Hollow(Inside, 40);
            p.Strand("M380 90C330 180 330 420 420 510M640 90C700 200 690 400 640 510", new(146, 62, 50), 14);
            for (var i = 0; i < 2; i++)
                Clips(p, Holder(i));
            GloveSign.Paint(p, new SKRect(730, 100, 920, 400));
            p.Plate(WireBoxLid, Iron.Lit(0.14f), 12, 6);
            p.Rivets(WireBoxLid, 22, 8, Material.Steel);
            p.Sink(WireBoxLid.Shrink(40), 4, 8);
            p.Engrave("game-icons:power-lightning", 630, 626, 130, new(214, 176, 74));
            p.Handle(630, 712, 120, Material.Steel);
        });
        for (var i = 0; i < 2; i++)
        {
            var holder = Holder(i);
            s.Apart($"fuse-locker-fuse-{i + 1}", p => p.Put(Items.Fuse, holder.MidX, holder.MidY + 42, 84, Footing.Lying));
        }
        s.Apart("fuse-locker-gloves", p => p.Put(Items.Gloves, 826, 392, 214, Footing.Hanging));
        s.Apart("fuse-locker-door", p =>
        {
            p.FuseLocker(Body, Iron);
            p.Plate(new SKRect(860, 392, 1030, 452), Material.Steel, 10, 5);
            p.Fill(new SKRect(936, 404, 962, 440), Tone.Shade, 6);
        });
        s.Apart("fuse-locker-door-open", p =>
        {
            using var leaf = Paths.Polygon(new(Body.Left + 6, Body.Top + 6), new(60, -50), new(60, 920), new(Body.Left + 6, Body.Bottom - 6));
            p.Form(leaf, Iron.Lit(0.06f), 7, 26);
            using var field = Paths.Polygon(new(232, 110), new(96, 60), new(96, 800), new(232, 750));
            p.Sink(field, 5);
            foreach (var y in new[] { 170f, 620 })
                p.Hinge(Paths.Rect(Body.Left - 10, y, 26, 84), Material.Steel);
        });
        s.Apart("fuse-locker-padlock", p => p.Put(Padlocks.Heavy(Material.Brass.Lit(-0.06f)), 948, 622, 214, Footing.Hanging));
    }

    /// <summary>Two copper springs on porcelain that hold a fuse between them.</summary>
    private static void Clips(Painter p, SKRect r)
    {
        p.Plate(r, new Material(new(224, 220, 206), Grain.Plaster, 1, 0.25f, 0.15f), 16, 4);
        foreach (var x in new[] { r.Left + 24, r.Right - 64 })
        {
            p.Form(new SKRect(x, r.Top + 18, x + 40, r.Bottom - 18), Material.Copper, 6, upright: true);
            p.Fill(new SKRect(x + 4, r.MidY - 20, x + 36, r.MidY + 20), Tone.Shade.Fade(0.6f), 8);
            p.Screw(x + 20, r.Top + 28, 7, Material.Steel);
            p.Screw(x + 20, r.Bottom - 28, 7, Material.Steel, 80);
        }
    }
}
