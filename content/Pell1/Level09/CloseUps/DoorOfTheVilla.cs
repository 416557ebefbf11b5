/*
 * Paints a front door seen close, with its fittings as separate pieces. OnBack draws the leaf, the
 * square hole and the lock plate, while Apart receives the knocker, the handle, the rod in two
 * positions and the light at the edge. Hole, Plate and Knocker anchor these pieces, so moving a
 * point moves the fitting and what belongs to it.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level09.CloseUps;

/// <summary>A knocker like a fish, a square hole for a handle, and a lock that looks at feet.</summary>
internal sealed class DoorOfTheVilla() : CloseUp(VillaLight.Garden)
{
    public static readonly SKPoint Hole = new(270, 560), Plate = new(810, 560), Knocker = new(560, 70);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, VillaMaterials.Trim, 130, upright: true);
            var leaf = new SKRect(120, -40, 1130, 900);
            p.Fill(leaf.Shrink(-10), Tone.Shade);
            p.Shape(leaf, FrontDoor.Blue, upright: true);
            p.Raise(leaf, 10);
            foreach (var field in new[] { new SKRect(190, -60, 450, 420), new SKRect(680, -60, 1060, 340), new SKRect(190, 690, 1060, 960) })
                p.SunkField(field, FrontDoor.Blue, FrontDoor.Blue.Lit(-0.08f));
            p.Plate(Paths.Rect(Hole.X - 62, Hole.Y - 80, 124, 160), Material.Brass, 20, 6);
            p.Fill(Paths.Rect(Hole.X - 21, Hole.Y - 21, 42, 42), Tone.Shade, 4);
            using (p.At(Plate.X, Plate.Y, 0, 1.15f))
                FrontDoor.Plate(p);
        });
        s.Apart("knocker", p =>
        {
            using var place = p.At(Knocker.X, Knocker.Y, 0, 1.7f);
            FrontDoor.Fish(p);
        });
        s.Apart("handle-on-the-door", p => p.Put(new Prop(VillaThings.Handle), Hole.X + 82, Hole.Y + 62, 124, Footing.Free));
        s.Apart("rod-in-the-glass", p => Rod(p, -52));
        s.Apart("rod-pushed-home", p => Rod(p, 32));
        s.Apart("gap-of-light", p =>
        {
            var gap = Paths.Rect(1112, -20, 46, 900);
            p.Blend(gap, new(255, 206, 128), new(255, 168, 84));
            using (var all = Paths.Box(gap))
                p.Shining(all);
            p.Later(q => q.Glow(1134, 430, 400, new(255, 182, 96), 0.5f));
        });
    }

    /// <summary>
    /// The rod is clipped to a window 392 wide and 88 high, so its ends never show beyond the
    /// glass. Going from -52 to 32 slides it 84 to the right. The white streak is painted after the
    /// clip has ended and lies over the rod like a reflection.
    /// </summary>
    private static void Rod(Painter p, float shift)
    {
        using (p.Inside(Paths.Rect(Plate.X - 196, Plate.Y - 144, 392, 88)))
            p.Put(new Prop(VillaThings.Rod), Plate.X + shift, Plate.Y - 76, 46, Footing.Free);
        p.SoftLine(Paths.Parse($"M{Plate.X - 150} {Plate.Y - 128}L{Plate.X + 150} {Plate.Y - 128}"), SKColors.White.Fade(0.5f), 9, 3);
    }
}
