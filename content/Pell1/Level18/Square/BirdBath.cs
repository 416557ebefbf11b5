/*
 * Sets up the bird bath in the square, with two moving sparrows, some things that talk and a brass
 * bird to collect. AtBirdBath hands Lives two pictures of each moving sparrow, with the times at
 * which the second takes over. BirdBath models the basin and places both pictures of a pair alike,
 * using InWater to sink each sparrow to its belly. The field square must be set before AtBirdBath
 * runs.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    private void AtBirdBath()
    {
        square.Area("bath of sparrows", SquareRoom.BirdBath.Area).Says(Line(60), "Pell_L18_Splashed").Sounds(SquareSounds.Splash);
        var bath = ZoomShot(10, square.Area("bird bath", SquareRoom.BirdBath.Area), BirdBath.Ground);
        // Four splashes of 0.15 with pauses of 0.15, then rest from 1.35 to 2.6. The other
        // sparrow's round is 3.4, so the two soon fall out of step.
        Lives(bath.Part(BirdBath.Washes), bath.Part(BirdBath.Splashes), 2.6f, (0.3f, 0.45f), (0.6f, 0.75f), (0.9f, 1.05f), (1.2f, 1.35f));
        Lives(bath.Part(BirdBath.Looks), bath.Part(BirdBath.Blinks), 3.4f, (1.6f, 1.8f), (2, 2.1f));
        bath.Area(BirdBath.Soap).Says("Pell_L18_Soap");
        bath.Area(BirdBath.Duck).Says("Pell_L18_Duck");
        bath.Area(BirdBath.Towel).Says("Pell_L18_Towel");
        bath.Collectable(BrassBird, BirdBath.Bird).Taken.Says("Pell_L18_BrassBird");
    }
}

/// <summary>Sparrows have a bath, with soap. One of them sits beside it, and doesn't get wet.</summary>
internal sealed class BirdBath() : SquareNear(720, 760, centimetre: 13, above: 27, far: 170)
{
    /// <summary>
    /// Birds, rings and things are placed from this height, but the basin and water below spell out
    /// their own, so changing it would part them.
    /// </summary>
    private const float Rim = 0;

    private static readonly BirdBath View = new();
    public static Painting Ground { get; } = View.Background("bird-bath-near");
    public static Painting Bird { get; } = View.Part("brass-bird");
    public static Painting Soap { get; } = View.Detail("soap-of-the-sparrows");
    public static Painting Duck { get; } = View.Detail("lifeguard");
    public static Painting Towel { get; } = View.Detail("towel-of-the-sparrows");
    public static Painting Washes { get; } = View.Part("sparrow-washes");
    public static Painting Splashes { get; } = View.Part("sparrow-splashes");
    public static Painting Looks { get; } = View.Part("sparrow-looks");
    public static Painting Blinks { get; } = View.Part("sparrow-blinks");

    /// <summary>Up to its belly, with foam round it.</summary>
    private static Sculpture InWater(Sculpture sparrow) => new(c =>
    {
        // Lowers the sparrow by 4.4. The shift ends with this statement, so the cut and the foam
        // are measured from the water's surface at 0.
        using (c.At(0, 4.4f, 0))
            c.Put(sparrow);
        // Takes off what hangs under the surface. It must come before the foam, whose balls are
        // centred on 0 and would lose their lower halves.
        c.CutBelow(0);
        for (var i = 0; i < 17; i++)
        {
            // Seventeen balls go once round an oval of 6.1 by 6.5, starting at the front. The
            // remainders vary their widths (1.5, 1.8, 2.1) and heights (0.8, 1.1) so the foam
            // looks uneven.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 17);
            c.Ball(SquareClay.Cream.Of(new(236, 250, 250)), new(sin * 6.1f, 0, cos * 6.5f), new Vector3(1.5f + i % 3 * 0.3f, 0.8f + i % 2 * 0.3f, 1.4f), join: i == 0 ? 0 : 0.5f);
        }
    });

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Turned(SquareClay.Stone, "M0 60L10 60L9 20L16 12L30 8L40 -1L40 -4L34 -4L30 1L0 4Z", 1.4f);
            c.Turned(SquareClay.Pool with { Clear = 0.2f }, "M0 4L30 1L33.4 -1.6L0 -1.6Z", 0.3f);
            // Ripples float 0.2 above the water, which lies at -1.6. The first two are centred on
            // the washing sparrow, the third on the other.
            foreach (var (x, z, r) in new[] { (-12f, 3f, 11f), (-12, 3, 15), (8, -9, 10), (16, 12, 3) })
                c.Hoop(SquareClay.Cream.Of(new(222, 246, 246)), Rim - 1.8f, r, 0.22f, x, z);
        });
        // Each pair shares position, turn and scale, otherwise the bird would jump at every
        // change.
        set.Apart("sparrow-washes", InWater(Sparrow.Real), -12, Rim - 1.6f, 3, 24, scale: 1.1f);
        set.Apart("sparrow-splashes", InWater(Sparrow.Splashing), -12, Rim - 1.6f, 3, 24, scale: 1.1f);
        set.Apart("sparrow-looks", InWater(Sparrow.Real), 8, Rim - 1.6f, -9, -34, scale: 1.05f);
        set.Apart("sparrow-blinks", InWater(Sparrow.Asleep), 8, Rim - 1.6f, -9, -34, scale: 1.05f);
        set.Put(Sparrow.Real, -33, Rim - 4, -14, 50);
        set.Named("soap-of-the-sparrows", Finds.Soap, 3, Rim - 4.4f, 36, 16, scale: 0.5f);
        set.Named("lifeguard", Finds.RubberDuck, 22, Rim - 1.6f, -14, -30, scale: 0.5f);
        set.Named("towel-of-the-sparrows", new(c =>
        {
            var towel = Makings.Cloth(new(250, 146, 140));
            // Places the whole towel from inside, which is why Named gets zeros.
            using var over = c.At(-30, Rim - 3.6f, 23, -52);
            c.Block(towel, new(0, -0.6f, -2), new(12, 1.2f, 9), 0.6f);
            c.Block(towel, new(0, 5, 3.4f), new(12, 12, 1.2f), 0.6f, 0.8f);
            // Wider than the cloth (12.2 to 12) and further forward (4.4 to 4), so the stripes
            // show on its face and edges.
            foreach (var y in new[] { 7f, 9 })
                c.Block(SquareClay.Cream, new(0, y, 3.9f), new(12.2f, 0.8f, 1), 0.3f);
        }), 0, 0, 0);
        set.Apart("brass-bird", Sparrow.Brass, 33, Rim - 4, 13, -24, scale: 1.12f);
    }
}
