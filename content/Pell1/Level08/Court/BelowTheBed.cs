/*
 * Lets the player pull a quilt out of a mossy hollow between the rails and find a key. Hollow sets
 * up the zoom, whose area in the court starts hidden, and returns it to its caller. One click on
 * the quilt shows the key, takes the quilt away and removes the far quilt too. The BelowTheBed
 * class models the hollow and gives key and quilt as parts of their own.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private ZoomShot Hollow()
    {
        var quiltFar = court.Part(CourtRoom.QuiltInHollow);
        var hollow = ZoomShot(17, court.Area("hollow", 846, 796, 134, 62).Hidden(), BelowTheBed.Ground);
        var wake = StepsIn(39, hollow);
        var key = hollow.Collectable(WhiteKey, BelowTheBed.HollowKey).Hidden();
        var quilt = hollow.Part(BelowTheBed.HollowQuilt);
        // The key is shown as the clip begins, while the quilt still covers it, so it seems to
        // have lain there all along. The quilt fades only from 0.6 on, when it is well on its way.
        wake.Click(quilt).Sounds(HouseSounds.Cloth)
            .Plays(0.9f, clip => clip.Show(key)
                .Shift(quilt, 90, -330, ease: Ease.InOutSine).Vanish(quilt, 0.6f))
            .Hides(quiltFar).Completed.Says("Pell_L8_KeyInBed");
        return hollow;
    }
}

/// <summary>Between the rails a hollow lined with moss. Something was kept warm here.</summary>
internal sealed class BelowTheBed() : CourtNear(centimetre: 14, above: 62)
{
    /// <summary>
    /// Comes first because the paintings below are made from it during the same static
    /// initialisation.
    /// </summary>
    private static readonly BelowTheBed View = new();
    public static Painting Ground { get; } = View.Background("below-the-bed-close-up");
    public static Painting HollowKey { get; } = View.Part("hollow-key");
    public static Painting HollowQuilt { get; } = View.Part("hollow-quilt");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            // Paving with an oval left out, about 24.7 by 18.3 from the middle. The stone at row
            // 3, i = 0 lies at (8, 6) and gives 0.17, so it is skipped; row 0, i = 0 at (0, -36)
            // gives 3.09 and is laid. The 40 in the shade keeps the remainder from being negative.
            for (var row = 0; row < 6; row++)
                for (var i = -4; i <= 4; i++)
                {
                    var (x, z) = (i * 17 + row % 2 * 8f, row * 14 - 36f);
                    if (x * x / 760 + z * z / 420 > 0.8f)
                        c.Block(Stone.Lit((row * 3 + i * 5 + 40) % 4 * 0.05f - 0.14f), new(x, 6, z), new(16.4f, 8, 13.4f), 1.2f);
                }
            c.Block(Stone.Lit(-0.5f), new(0, 14, 0), new(140, 6, 100), 1);
            foreach (var z in new[] { -29f, 29 })
            {
                c.Block(Makings.Steel.Lit(-0.2f), new(0, 1.4f, z), new(140, 1.4f, 5), 0.4f);
                c.Block(Makings.Steel, new(0, -0.4f, z), new(140, 2.6f, 2), 0.7f);
            }
        });
        set.Shape(c =>
        {
            var dice = new Dice(new SKRect(0, 0, 27, 19));
            // A turn of 2.4 radians for each tuft and a root for the distance spread the moss
            // evenly, without rows. The height makes a bowl: y is 10 in the middle, which is
            // deeper, and about 4 at the rim.
            for (var i = 0; i < 90; i++)
            {
                var ((sin, cos), far) = (MathF.SinCos(i * 2.4f), MathF.Sqrt((i + 0.5f) / 90));
                c.Ball(new(Moss.Lit(dice.Between(-0.3f, 0.04f)), Grain.Cloth),
                    new(sin * far * 24, 10 - far * far * 6, cos * far * 16),
                    new Vector3(4.2f, 2.4f, 3.6f) * dice.Between(0.7f, 1.1f), i % 9 == 0 ? 0 : 0.4f);
            }
        });
        Petals(set, 1.4f, 96, 60, 14);
        set.Apart("hollow-key", Set.Lying(CourtThings.WhiteKey, 14), 0, 5.4f, 1, scale: 1.5f);
    }

    protected override void Air(Scenery s) => s.Apart("hollow-quilt", p =>
    {
        using var place = p.At(630, 440);
        CourtThings.Quilt(p);
    });
}
