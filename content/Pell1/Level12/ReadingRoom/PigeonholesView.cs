/*
 * Shows the pigeonholes close up, lets the player hear about what lies in them and take the
 * envelope from the middle one. AtPigeonholes lays its areas with Hole, and Build sets the things
 * with Foot, from the same columns and rows, so words and pictures agree as long as both lists do.
 * Columns and rows count from the hole in the middle, rows growing downwards. Wood, things and
 * areas share the measures Wide, High and Centimetre.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private void AtPigeonholes()
    {
        // The small envelope seen from the room; it goes when the one in the close-up is taken.
        var waiting = readingRoom.Part(ReadingRoom.EnvelopeInItsHole);
        var holes = ZoomShot(2, readingRoom.Area("pigeonholes", 220, 190, 256, 256), PigeonholesView.Ground);
        // Each column and row here repeats the place of a thing in Build, so a thing that moves
        // must be moved in both. Hole (1, 0) lies 19 * 11 = 209 to the right of the middle and is
        // 191 wide, which keeps 18 free to the next. The middle hole is missing because the
        // envelope answers there itself.
        foreach (var (what, column, row, words) in new[]
        {
            ("books", -3, 0, "OthersPapers"), ("three rolls", -2, 0, "OthersPapers"), ("five rolls", 2, -1, "OthersPapers"), ("green cards", 1, 0, "OthersPapers"),
            ("red cards", -1, -1, "OthersPapers"), ("blue cards", -2, 1, "OthersPapers"), ("keys", 2, 0, "HouseKeys"), ("glasses", 1, 1, "ReadingGlasses"),
            ("apple", -1, 1, "Bookworm"), ("wool", 0, -1, "Wool"), ("stamp", 2, 1, "StarStamp"),
        })
            holes.Area(what, PigeonholesView.Hole(column, row)).Says($"Pell_L12_{words}");
        holes.Collectable(Envelope, PigeonholesView.EnvelopeForWhoeverTidies).Hides(waiting);
    }
}

/// <summary>Forty holes. In one lies a letter for whoever tidies.</summary>
internal sealed class PigeonholesView() : SmallSet(LibraryLight.ReadingRoom, Centimetre, above: 5, far: 130)
{
    private const float Wide = 19, High = 20, Deep = 17, Centimetre = 11;

    private static readonly Material Wood = Material.Walnut.Lit(0.1f), Paper = Material.Parchment;

    private static readonly PigeonholesView View = new();
    public static Painting Ground { get; } = View.Background("pigeonholes");
    public static Painting EnvelopeForWhoeverTidies { get; } =
        View.Part("envelope-for-whoever-tidies");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(Wood.Lit(-0.4f), new(0, 0, -Deep - 1), new(170, 120, 2), 0.2f);
            // Shelves lie half a row off the middle, at 10 and -10 and so on, so that hole 0 is
            // centred. Foot takes off 0.9, half their thickness, to reach the upper face: 9.1 for
            // row 0.
            for (var row = -3; row <= 3; row++)
                c.Block(Wood, new(0, (row + 0.5f) * High, -Deep / 2), new(170, 1.8f, Deep), 0.5f);
            for (var column = -4; column <= 4; column++)
                c.Block(Wood.Lit(0.03f), new((column + 0.5f) * Wide, 0, -Deep / 2 - 0.3f), new(1.6f, 120, Deep), 0.5f);
            for (var column = -3; column <= 3; column++)
                for (var row = -2; row <= 2; row++)
                {
                    // Its upper edge is 1.7 above the foot of the hole, so it hides the bottom of
                    // what stands behind, the envelope included.
                    c.Block(Wood.Lit(0.08f), new(column * Wide, Foot(row) - 0.6f, -0.6f), new(Wide - 1.6f, 2.2f, 1.2f), 0.4f);       // a lip
                    c.Block(Material.Brass, new(column * Wide, Foot(row) + 0.9f, 0.2f), new(6.4f, 1.5f, 0.5f), 0.2f);
                }
        });
        set.Shape(Rolls(-2, 0, 3));
        set.Shape(Rolls(2, -1, 5));
        set.Shape(Cards(1, 0, new(96, 150, 120)));
        set.Shape(Cards(-1, -1, new(206, 110, 84)));
        set.Shape(Cards(-2, 1, new(92, 118, 176)));
        set.Put(Finds.KeyRing, Wide * 2, Foot(0), -8, -16, scale: 0.8f);
        set.Put(Finds.Books, -Wide * 3, Foot(0), -9, 10, scale: 0.62f);
        set.Put(Finds.Spectacles, Wide, Foot(1), -7, -20, scale: 0.62f);
        set.Put(Finds.Apple, -Wide, Foot(1), -7, scale: 0.62f);
        set.Put(Finds.Yarn, 0, Foot(-1), -8, scale: 0.66f);
        set.Put(Finds.RubberStamp, Wide * 2, Foot(1), -8, 14, scale: 0.66f);
        // Apart from the ground, so that the hole is empty once the envelope is taken. At -4 it
        // stands behind the lip, which ends at -1.2.
        set.Apart("envelope-for-whoever-tidies", new(Letter), 0, Foot(0), -4, nod: -12, roll: -4);
    }

    /// <summary>One of the holes, from the one in the middle.</summary>
    public static SKRectI Hole(int column, int row) => SKRectI.Round(SKRect.Inflate(
        SKRect.Create(Whole.MidX + column * Wide * Centimetre, Whole.MidY + row * High * Centimetre, 0, 0), Wide * Centimetre / 2 - 9, High * Centimetre / 2 - 9));

    /// <summary>The ground of the holes in a row; 0 is the one in the middle.</summary>
    private static float Foot(int row) => (row + 0.5f) * High - 0.9f;

    /// <summary>
    /// Three rolls lie side by side and the next two in the dips above. Roll 3 sits at -0.5 * 4.6 =
    /// -2.3 and 4 higher, about 4.6 from both rolls below it, which is twice the radius of 2.3, so
    /// they touch. The places are worked out for five at most.
    /// </summary>
    private static Action<Clay> Rolls(int column, int row, int count) => c =>
    {
        for (var i = 0; i < count; i++)
            using (c.At(column * Wide + (i < 3 ? i - 1 : i - 3.5f) * 4.6f, Foot(row) - 2.3f - i / 3 * 4, -7, nod: 90))
            {
                c.Turned(Paper.Lit(i % 3 * 0.05f - 0.1f), "M0 -6L2.3 -6L2.3 6L0 6Z", 0.3f);
                // The tube begins at -6 and this hollow ends at -5, so the roll is bored just 1
                // deep, and its dark ground looks like a hole.
                c.Turned(Paper.Lit(-0.5f), "M0 -7L1.3 -7L1.3 -5L0 -5Z", 0.1f, cut: true);
                c.Hoop(Makings.Cloth(new(60, 122, 96)), -3, 2.4f, 0.35f);
            }
    };

    private static Action<Clay> Cards(int column, int row, SKColor colour) => c =>
    {
        // Each card leans 1.6 more than the one before, from 3 to 11, like a row that has slipped.
        // Cards 1 and 4 take the colour, the others are parchment in two shades.
        for (var i = 0; i < 6; i++)
            using (c.At(column * Wide - 5 + i * 1.9f, Foot(row), -8, roll: 3 + i * 1.6f))
                c.Block(i % 3 == 1 ? new(colour, Grain.Paper) : Paper.Lit(i % 2 * 0.06f - 0.1f), new(0, -5.4f, 0), new(0.9f, 10.8f, 11), 0.2f);
    };

    /// <summary>It stands behind the lip, a green seal on its flap.</summary>
    private static void Letter(Clay c)
    {
        c.Block(Paper.Lit(0.06f), new(0, -5, 0), new(14, 9.4f, 0.9f), 0.3f);
        // The flap's edges run from the upper corners to a point just below the middle of the
        // seal, which covers the place where they meet. They lie at 0.5, just before the paper's
        // face at 0.45, or they would sink into it.
        c.Rod(Paper.Lit(-0.26f), 0.16f, 0.16f, 0, new(-6.8f, -9.4f, 0.5f), new(0, -4.4f, 0.6f), new(6.8f, -9.4f, 0.5f));
        foreach (var side in new[] { -1, 1 })
            c.Rod(Paper.Lit(-0.18f), 0.12f, 0.12f, 0, new(side * 6.8f, -0.6f, 0.5f), new(side * 2, -4.6f, 0.5f));
        c.Ball(Makings.Glaze(new(52, 132, 88)), new(0, -4.6f, 0.7f), new Vector3(1.5f, 1.5f, 0.6f));
    }
}
