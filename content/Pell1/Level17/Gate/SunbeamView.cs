/*
 * Wires the slab where the lens lights the torch, and paints it. Dropping the lens plays one clip
 * over four parts that lie ready: lens, ray, cold torch and burning torch. SunbeamView models slab
 * and leaves in Build and paints the light in Behind and Air, with the ray as a part of its own so
 * that the clip can show it alone.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    /// <summary>The wax, four fire bowls, the arrow.</summary>
    private const int TorchUses = 6;

    /// <summary>
    /// Null until AtSunbeam has run; it keeps the unlit torch within reach of the scene's other
    /// methods.
    /// </summary>
    private Thing coldTorch = null!;

    private void AtSunbeam()
    {
        var beam = ZoomShot(1, gate.Area(GateRoom.Slab), SunbeamView.Ground);
        var kindle = StepsIn(0, beam);
        var unlit = beam.Part(SunbeamView.ColdTorch);
        // Lies hidden from the start, so it can't be taken before the clip has lit it.
        var torch = beam.Collectable(Torch, SunbeamView.Torch, TorchUses).Hidden();
        var (lens, ray) = (beam.Part(SunbeamView.LensInTheSun).Hidden(), beam.Part(SunbeamView.Ray).Hidden());
        // The burning torch appears from 1.6 to 1.9 and the cold one fades from 1.7 to 2, so the
        // slab is never empty in between. Ray and lens go last and are gone by 2.5, inside the
        // clip's 2.6 seconds.
        kindle.Drop(Lens, new SKRectI(330, 60, 980, 760)).Says(Line(0)).Sounds(RuinSounds.Kindle)
            .Plays(2.6f, clip => clip.Appear(lens, 0, 0.4f).Appear(ray, 0.5f, 1.1f).Appear(torch, 1.6f, 1.9f).Vanish(unlit, 1.7f, 2).Vanish(ray, 1.9f, 2.3f).Vanish(lens, 2, 2.5f));
        gate.FromAfar(870, 594, 330, unlit, torch);
        coldTorch = unlit;
    }
}

/// <summary>A slab, a cold torch, and a hand's breadth beside it the only sun for miles.</summary>
internal sealed class SunbeamView() : GateView(1000, 640, centimetre: 9.4f, above: 24, far: 230)
{
    /// <summary>
    /// The height of the slab's upper side, from which everything on it is measured. The flag lies
    /// at Top + 36, just where the lower block ends at Top + 37.
    /// </summary>
    private const float Top = 27;

    private static readonly SunbeamView View = new();
    public static Painting Ground { get; } = View.Background("sunbeam-near");
    public static Painting ColdTorch { get; } = View.Part("cold-torch");
    public static Painting Torch { get; } = View.Part("burning-torch");
    public static Painting LensInTheSun { get; } = View.Part("lens-in-the-sun");
    public static Painting Ray { get; } = View.Part("gathered-sun");

    protected override void Behind(Painter p)
    {
        // The base goes first, since it paints the blurred room that this patch of sun has to lie
        // on.
        base.Behind(p);
        using var sun = Paths.Parse("M640 -60L1010 -60L1000 620L700 620Z");
        p.SoftFill(sun, new SKColor(176, 184, 140).Fade(0.62f), 44);
    }

    protected override void Build(Set set)
    {
        Flag(set, Top + 36, 260, 170);
        set.Shape(c =>
        {
            c.Block(RuinLight.Stone, new(0, Top + 19, 0), new(106, 36, 62), 4);
            c.Block(RuinLight.Stone.Lit(0.1f), new(0, Top + 3, 0), new(94, 8, 54), 3);
            for (var i = 0; i < 3; i++)        // a worn sun
                c.Hoop(RuinLight.Stone.Lit(-0.2f), Top - 0.6f, 6 + i * 5, 0.8f, 24);
            c.Ball(Makings.Dark, new(-20, Top - 1, 4), new Vector3(5, 1, 4));
            for (var i = 0; i < 30; i++)
                c.Ball(RuinLight.Moss.Lit(i % 3 * 0.08f), new(i * 0.618f % 1 * 96 - 48, Top + i * 5 % 4 * 1.4f, 27 + i % 2), new Vector3(2.6f + i % 4, 2 + i % 3, 2));
        });
        set.Put(Leaves, -68, Top + 36, -20);
        // Cold and burning torch share place and roll, so the change from one to the other shows
        // no jump.
        set.Apart("cold-torch", CampFinds.ColdTorch, -20, Top + 3, 4, roll: -7);
        set.Apart("burning-torch", CampFinds.Torch, -20, Top + 3, 4, roll: -7);
        set.Apart("lens-in-the-sun", CampFinds.Lens, 20, -12, 6, -30, -26, 0, 1.4f);
    }

    /// <summary>Smooth, and each with its rib.</summary>
    private static readonly Sculpture Leaves = new(c =>
    {
        for (var i = 0; i < 11; i++)
        {
            // (i * 7 + 4) % 5 is 4, 1, 3, 0, 2 in turn, so the stalks are 26 to 58 high and
            // neighbours differ. The turn of 137.5 degrees per leaf keeps one from standing right
            // over the last.
            var (green, high) = (RuinLight.Leaf.Lit(i % 4 * 0.07f - 0.16f), 26 + (i * 7 + 4) % 5 * 8f);
            using var way = c.At(0, 0, 0, i * 137.5f + 20);
            c.Bend(RuinLight.Creeper.Lit(-0.1f), 1.1f, 0.7f, 0, default, new(0, -high * 0.7f, 4), new(0, -high, 13));
            // Set inside way, so the leaf starts at the tip of its own stalk and tilts from there.
            // Both placements end with each round of the loop.
            using var leaf = c.At(0, -high, 13, nod: 56 + i % 3 * 13);
            c.Ball(green, new(0, -17, 0), new Vector3(12, 21, 1.5f));
            c.Bend(green.Lit(0.26f), 0.6f, 0.3f, 0, new(0, 3, 0.4f), new(0, -16, 1.6f), new(0, -36, 0.2f));
        }
    });

    protected override void Air(Scenery s)
    {
        s.OnBack(p => p.Later(q =>
        {
            using var beam = Paths.Parse("M700 -40L980 -40L990 500C940 530 800 530 752 500Z");
            q.SoftFill(beam, new SKColor(255, 246, 214).Fade(0.24f), 20);
            q.Glow(870, 500, 190, new(255, 240, 200), 0.2f);
        }));
        s.Apart("gathered-sun", p => p.Later(q =>
        {
            // Wide at the lens and almost a point at 404, 312, where the glow sits. If lens or
            // torch moves, these numbers have to be moved by hand.
            using var ray = Paths.Parse("M770 204L846 300L408 318L404 306Z");
            q.SoftFill(ray, new SKColor(255, 246, 190).Fade(0.8f), 4);
            q.Glow(406, 312, 90, new(255, 230, 140), 1);
        }));
        s.Motes(new SKRect(720, 20, 970, 480), 40, new SKColor(255, 246, 200), 2);
    }
}
