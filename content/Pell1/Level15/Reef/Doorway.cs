using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>The first door, open. On its sill lies a knife, under a drawing, and far behind in the dark is an eye.</summary>
internal sealed class Doorway() : ReefGround(1160, 520, centimetre: 10.4f, above: 12, far: 170)
{
    private const float Sill = 18;

    private static readonly Doorway View = new();
    public static Painting Ground { get; } = View.Background("doorway");
    public static Painting Knife { get; } = View.Part("knife-on-the-sill");
    public static Painting Eye { get; } = View.Part("eye-in-the-dark");

    protected override float RippledFrom => 600;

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
        set.Put(ReefClay.Kelp(6, 52, 30, 4, 4), 8, -62, -14, roll: 180);
        set.Put(ReefClay.Star, 38, Sill, 10, 30, scale: 0.5f);
        set.Apart("eye-in-the-dark", Octopus.With(new(1.4f, 0.4f, 5, 16)), 16, 8, -104, -6, scale: 0.86f);
        set.Apart("knife-on-the-sill", Set.Lying(ReefClay.Knife, 64), -6, Sill - 0.6f, 6, scale: 1.3f);
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            // An arm and a hand, and what they do.
            Scratched(p, "M-170 14C-130 -22 -90 26 -46 0C-30 -10 -14 -8 -6 4M-170 34C-130 2 -96 48 -46 22C-30 14 -16 14 -6 18M-140 18L-140 19M-112 22L-112 23M-84 24L-84 25M-56 16L-56 17"
                + "M170 -10L70 -2C50 -10 30 -14 8 -6C-6 0 -10 8 2 10L26 6M170 30L72 28C50 34 20 32 4 22C-4 16 0 10 8 12M26 18L4 18M28 24L10 24"
                + "M-30 -34L-34 -22M0 -40L0 -26M30 -34L34 -22");
        });
        base.Air(s);
    }

    private static void Scratched(Painter p, string way)
    {
        using var lines = Paths.Parse(way, 640, 716, 1.1f);
        using (p.At(1.6f, 2))
            p.Line(lines, new(226, 255, 244, 170), 4);
        p.Line(lines, new(20, 46, 70, 235), 4);
    }
}
