/*
 * Paints the open doorway in the reef, with the knife and the octopus's open eyes as pieces of
 * their own. Build models the rock, the remains of the door, the growth and the sleeping octopus;
 * Air adds the drawing scratched above the sill. The sleeper belongs to the background, and the
 * piece with open eyes is laid over him, so the two must keep matching places and sizes.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>The first door, open. On its sill lies a knife, under a drawing, and far behind in the dark is an eye.</summary>
internal sealed class Doorway() : ReefGround(1160, 520, centimetre: 10.4f, above: 12, far: 170)
{
    /// <summary>
    /// The height on which the things in the doorway stand. Down is positive, so a block that is to
    /// end here has its middle half its height further down.
    /// </summary>
    private const float Sill = 18;

    private static readonly Doorway View = new();
    public static Painting Ground { get; } = View.Background("doorway");
    public static Painting Knife { get; } = View.Part("knife-on-the-sill");
    public static Painting Eye { get; } = View.Part("eye-in-the-dark");

    /// <summary>What they do: a small octopus holds out an arm with a curl, and takes an open hand.</summary>
    internal const string HandAndArm = "M-124 -12C-118 -52 -180 -56 -182 -14C-182 -4 -178 4 -172 8C-178 22 -194 20 -192 8M-172 8C-166 26 -178 38 -188 32M-156 12C-152 32 -162 44 -172 42M-140 12C-132 30 -138 44 -150 46M-124 10C-112 26 -118 42 -130 44"
        + "M-164 -16A4 4 0 1 0 -156 -16A4 4 0 1 0 -164 -16M-146 -16A4 4 0 1 0 -138 -16A4 4 0 1 0 -146 -16M-157 -4C-153 1 -148 1 -144 -4"
        + "M-124 -12C-104 -34 -80 -22 -62 -8C-46 4 -28 8 -18 -2C-10 -12 -16 -24 -26 -22C-34 -20 -34 -12 -28 -11M-124 10C-104 -10 -86 2 -70 14C-48 30 -16 30 -4 8C6 -14 -8 -38 -30 -35C-48 -31 -50 -10 -36 -3"
        + "M-105 -10A4 4 0 1 0 -97 -10A4 4 0 1 0 -105 -10M-85 -2A4 4 0 1 0 -77 -2A4 4 0 1 0 -85 -2M-64 10A4 4 0 1 0 -56 10A4 4 0 1 0 -64 10M-41 17A3.6 3.6 0 1 0 -34 17A3.6 3.6 0 1 0 -41 17M-19 13A3 3 0 1 0 -13 13A3 3 0 1 0 -19 13"
        + "M108 -17L84 -18C74 -20 68 -37 58 -43C50 -47 43 -40 47 -32L56 -15L28 -15C18 -15 18 -5 28 -5L56 -5M28 -5L18 -5C8 -5 8 5 18 5L56 5M18 5L22 5C13 6 13 15 22 15L56 15M32 15C24 16 24 25 33 25L70 26C82 27 88 22 108 22M108 -25L108 31L190 35M108 -25L190 -29M122 -25L122 31";

    protected override float RippledFrom => 600;

    /// <summary>Where he sits, and the same place a little nearer to the viewer, where his open eyes cover the shut ones.</summary>
    private static readonly (Vector3 At, float Size) Far = (new(8, 40, -90), 1.04f), Near = (new(7.8f, 38.5f, -85), 1.02f);

    /// <summary>
    /// Lash: -1 belongs to the shut eyes and is the part that the open-eyed piece replaces. The
    /// arms are added here by hand, mirrored through side, two on each side.
    /// </summary>
    private static Sculpture Asleep { get; } = new(c =>
    {
        c.Put(Octopus.With(new(Lash: -1)));
        foreach (var side in AnimalParts.Sides)
        {
            Octopus.Reaches(c, new(0, 0.5f, 1), new(side * 9, -8, 8), new(side * 26, -4, 24), new(side * 40, -14, 36), new(side * 43, -32, 38), new(side * 34, -38, 38), new(side * 32, -29, 38));
            Octopus.Reaches(c, new(0, 0, 1), new(side * 11, -7, -2), new(side * 34, -10, 0), new(side * 46, -34, 4), new(side * 38, -56, 8), new(side * 48, -64, 10));
        }
    });

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(ReefClay.Rock.Of(new(28, 62, 104)), new(0, -20, -120), new(220, 200, 8), 1);
            // An arch of stones, open at the bottom: turn runs from -1 to 1, and the angle from -2
            // to 2 radians, with 0 at the top. The first stone is near (-60, 29), the highest ones
            // near -50. Dividing by 45, one less than the count, lets the last stone reach the
            // other end.
            for (var i = 0; i < 46; i++)
            {
                var turn = i / 45f * 2 - 1;
                var (sin, cos) = MathF.SinCos(turn * 2);
                c.Ball(ReefClay.Rock, new(sin * 66, 6 - cos * 56, -34 + i % 3 * 5), new Vector3(15 + i % 4 * 2, 14 + i % 3 * 3, 22), i == 0 ? 0 : 7);
            }
            for (var i = 0; i < 30; i++)         // what has settled there
            {
                // The fraction of i * 0.618 spreads the clusters along the arch without an even
                // rhythm: the first three angles are about -1.7, 0.4 and -0.9. The limit of 1.7
                // keeps them short of the ends of the stones at 2.
                var (sin, cos) = MathF.SinCos((i * 0.618f % 1 * 2 - 1) * 1.7f);
                // Looks for the surface of the clay from inside the arch, towards the viewer and
                // the opening, so the stones have to be there first.
                var at = c.Skin(new(sin * 66, 6 - cos * 56, -34), new(-sin * 0.3f, cos * 0.3f + i % 3 * 0.1f, 1));
                for (var bud = 0; bud < 3; bud++)
                    c.Ball(new[] { ReefClay.Pink, ReefClay.Orange, ReefClay.Violet }[i % 3].Lit(bud * 0.1f - 0.2f), at + new Vector3(bud * 1.5f - 1.5f, bud % 2 * 1.3f, 0.2f), 0.8f + (i + bud) % 3 * 0.22f);
            }
            // The middle is 14 below Sill and the height 28, so the top is exactly at Sill. The
            // next block tops out 25 lower and further forward, as a step.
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
        set.Put(Asleep, Far.At.X, Far.At.Y, Far.At.Z, scale: Far.Size);
        // Five units nearer and a little smaller, so that he looks as large as the sleeper: with
        // the viewer at 170, the distances are 260 and 255, and 1.04 * 255 / 260 = 1.02. Change
        // Far and Near together, or the shut eyes may show beside the open ones.
        set.Apart("eye-in-the-dark", Octopus.With(new(-1, 1.4f, 4)), Near.At.X, Near.At.Y, Near.At.Z, scale: Near.Size);
        set.Apart("knife-on-the-sill", Set.Lying(ReefClay.Knife, 64), -6, Sill - 0.6f, 6, scale: 1.3f);
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p =>
        {
            Scratched(p, HandAndArm);
        });
        base.Air(s);
    }

    private static void Scratched(Painter p, string way)
    {
        // The path is used for two strokes and released when the method ends. The pale one goes
        // first, shifted right and down, and the dark one covers most of it; the rim that is left
        // makes the line look cut into the stone.
        using var lines = Paths.Parse(way, 640, 730, 1.42f);
        using (p.At(1.6f, 2))
            p.Line(lines, new(226, 255, 244, 190), 6);
        p.Line(lines, new(16, 38, 64, 245), 5.6f);
    }
}
