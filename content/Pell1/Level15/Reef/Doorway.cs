using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>The first door, open. On its sill lies a knife, under a drawing, and far behind in the dark is an eye.</summary>
internal sealed class Doorway() : ReefGround(1160, 520, centimetre: 10.4f, above: 12, far: 170)
{
    private const float Sill = 18;

    private static readonly Doorway View = new();
    public static Painting Ground { get; } = View.Background("doorway");
    public static Painting Knife { get; } = View.Part("knife-on-the-sill");
    public static Painting Eye { get; } = View.Part("eye-in-the-dark");

    /// <summary>What they do.</summary>
    internal const string HandAndArm = "M-190 -2C-150 -34 -110 18 -64 -8C-40 -22 -6 -30 14 -18C34 -6 28 16 8 14M-190 34C-150 0 -112 52 -60 24C-44 16 -28 8 -12 10"
        + "M-160 14A5 5 0 1 0 -150 14A5 5 0 1 0 -160 14M-128 20A5 5 0 1 0 -118 20A5 5 0 1 0 -128 20M-96 20A5 5 0 1 0 -86 20A5 5 0 1 0 -96 20M-66 8A4 4 0 1 0 -58 8A4 4 0 1 0 -66 8"
        + "M190 -26L104 -20L102 34L190 38M102 -14C80 -30 56 -34 36 -24M102 28C80 40 40 44 14 34C2 28 2 20 12 20L44 22M30 8C14 8 12 20 24 20M52 -4C40 -10 34 -2 42 4L62 8";

    protected override float RippledFrom => 600;

    /// <summary>More isn't seen of him.</summary>
    private static Sculpture Watching { get; } = new(c =>
    {
        c.Ball(new(new(30, 52, 96), Grain.Leather, 1, 0.8f), new(0, 0, -7), new System.Numerics.Vector3(14, 13, 8));
        c.Ball(new(new(250, 190, 70), Grain.None, 1, 0, 0.5f) { Glow = 0.25f }, default, 9);
        c.Ball(Makings.Dark, new(-1.6f, 0.6f, 7.6f), new System.Numerics.Vector3(5.4f, 4.2f, 1.8f));
        c.Ball(Makings.White, new(-4, -1.6f, 9.2f), 1.5f);
        c.Ball(new(new(38, 56, 104), Grain.Leather, 1, 0.8f), new(0, -8.6f, 0.6f), new System.Numerics.Vector3(11, 4, 9));
    });

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(ReefClay.Rock.Of(new(28, 62, 104)), new(0, -20, -120), new(220, 200, 8), 1);
            for (var i = 0; i < 46; i++)
            {
                var turn = i / 45f * 2 - 1;
                var (sin, cos) = MathF.SinCos(turn * 2);
                c.Ball((i % 7 == 0 ? ReefClay.Rock.Of(new(128, 108, 160)) : ReefClay.Rock).Lit(i % 5 * 0.05f - 0.04f), new(sin * 66, 6 - cos * 56, -34 + i % 3 * 5), new Vector3(15 + i % 4 * 2, 14 + i % 3 * 3, 22), i == 0 ? 0 : 7);
            }
            c.Block(ReefClay.Rock.Lit(0.3f), new(0, Sill + 14, 0), new(130, 28, 40), 3);
            c.Block(ReefClay.Rock.Lit(0.1f), new(0, Sill + 40, 12), new(150, 30, 34), 4);
        });
        // What is left to see of the door: it has slid aside.
        set.Shape(c =>
        {
            c.Block(ReefClay.Brass, new(-57, -24, -26), new(13, 92, 5), 1.6f);
            c.Block(ReefClay.Patina, new(-58.6f, -24, -25), new(11, 84, 5), 1);
            c.Rod(ReefClay.Brass.Lit(0.2f), 1, 1, 0, new(-57, 4, -21), new(-57, -44, -21));
            c.Ball(ReefClay.Brass.Lit(0.2f), new(-57, -30, -19), 3.4f);
        });
        set.Put(ReefClay.Organ(21, 5, 28, 44, 3.6f), 54, Sill, 4);
        set.Put(ReefClay.Branches(ReefClay.Orange, 0.5f), -47, Sill, 8, 10);
        set.Put(ReefClay.Kelp(7, 200, 90, 4), -22, -62, -14, roll: 180, scale: 0.3f);
        set.Put(ReefClay.Star, 38, Sill, 10, 30, scale: 0.5f);
        set.Apart("eye-in-the-dark", Watching, 30, 4, -90, -4);
        set.Apart("knife-on-the-sill", Set.Lying(ReefClay.Knife, 64), -6, Sill - 0.6f, 6, scale: 1.3f);
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            // An arm and a hand, and what they do.
            Scratched(p, HandAndArm
                + "M-40 -62L-46 -44M0 -70L0 -50M40 -62L46 -44M-40 62L-46 50M40 66L46 54");
        });
        base.Air(s);
    }

    private static void Scratched(Painter p, string way)
    {
        using var lines = Paths.Parse(way, 640, 730, 1.42f);
        using (p.At(1.6f, 2))
            p.Line(lines, new(226, 255, 244, 190), 6);
        p.Line(lines, new(16, 38, 64, 245), 5.6f);
    }
}
