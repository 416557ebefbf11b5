/*
 * Sets up the close view of the mat at the back door, where a click on its curled corner uncovers
 * a tooth. AtDoormat ties clicks, sounds and clips to paintings that DoormatView hands out, and
 * DoormatView models the mat so that its loose pieces are separate paintings. The two halves meet
 * by name: a string given to View.Part has to equal one given to set.Apart in Build.
 */
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtDoormat()
    {
        var mat = ZoomShot(43, backDoor.Area("doormat", 800, 746, 380, 74).AlsoTouchedAt(SKRectI.Create(824, 700, 104, 60)).SaysAfterwards("Pell_L10_Boots"), DoormatView.Ground);
        mat.Area("boots", DoormatView.Boots).Says("Pell_L10_Boots");
        var lift = StepsIn(37, mat);
        // The folded corner, the tooth and the folded mat in the room start hidden, and the one
        // click below brings out all three. Until then the tooth can't be taken.
        var lifted = mat.Part(DoormatView.Lifted).Hidden();
        var first = mat.Collectable(Tooth, DoormatView.Tooth).Hidden();
        var foldedFar = backDoor.Part(BackDoorRoom.MatFolded).Hidden();
        var corner = mat.Part(DoormatView.Corner);
        lift.Click(corner).Sounds(HouseSounds.Cloth)
            .Plays(0.6f, clip => clip.Show(first).Appear(lifted, 0, 0.3f).Vanish(corner, 0, 0.3f)).Shows(foldedFar);
    }
}

/// <summary>Bristles. One corner curls.</summary>
internal sealed class DoormatView() : SmallSet(PensionLight.BackDoor, centimetre: 11.6f, above: 52, far: 150)
{
    /// <summary>
    /// Static members are set from top to bottom, so View has to stay above the paintings that are
    /// asked of it.
    /// </summary>
    private static readonly DoormatView View = new();
    public static Painting Ground { get; } = View.Background("doormat-view");
    public static Painting Tooth { get; } = View.Part("doormat-tooth");
    public static Painting Corner { get; } = View.Part("doormat-corner");

    public static readonly SKRectI Boots = SKRectI.Create(70, 0, 480, 340);

    /// <summary>The corner folded back.</summary>
    public static Painting Lifted { get; } = View.Part("doormat-lifted");

    private static readonly Material Bristles = new(new(164, 106, 62), Grain.Cloth, 1.4f, 1.2f);

    protected override void Behind(Painter p) => p.Shape(Whole, PensionLight.Tiles.Lit(-0.3f));

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            var tile = new Material(new(190, 158, 92), Grain.Plaster, 1, 0.4f, 0.2f);
            // Adding 30 keeps the sum positive, as % would otherwise give negative shades: the
            // lowest, at x = -3 and z = -3, is 6, and 6 % 4 * 0.05 - 0.08 gives 0.02. Tiles of
            // 26.3 at steps of 27 leave a joint of 0.7.
            for (var x = -3; x <= 3; x++)
                for (var z = -3; z <= 2; z++)
                    c.Block(tile.Lit((x * 5 + z * 3 + 30) % 4 * 0.05f - 0.08f),
                        new(x * 27, 2.2f, z * 27 + 8), new(26.3f, 4, 26.3f), 0.8f);
        });
        set.Shape(c =>
        {
            // Smaller y is higher up. The outline leaves out the corner between (41, 4) and (18,
            // 24), where the tooth lies; the two loose corners below fill that gap in turn.
            using (c.Lying(0, -1.6f, 2))
                c.Cut(Bristles, "M-41 -24L41 -24L41 4L18 24L-41 24Z", 3.4f, 1.2f);
            // Every guest has trodden on the umbrella.
            var dark = new Material(new(92, 56, 44), Grain.Cloth, 1.2f, 1);
            using (c.Lying(-4, -3.6f, 4))
            {
                c.Cut(dark, "M-15 -1C-14 -14 14 -14 15 -1C12 -4 8 -4 5 -1C2 -4 -2 -4 -5 -1C-8 -4 -12 -4 -15 -1Z", 1.2f, 0.4f);
                c.Rod(dark, 0.8f, 0.8f, 0, new(0, -2, 0), new(0, 10, 0));
                c.Bend(dark, 0.8f, 0.8f, 0, new(0, 10, 0), new(1, 13, 0), new(4.4f, 13, 0), new(5, 10, 0));
            }
            // The tufts run along the back edge from -40.6 to 40, in three rows by i % 3.
            for (var i = 0; i < 66; i++)
                c.Rod(Bristles.Lit(i % 4 * 0.06f), 0.5f, 0.3f, 0, new(i * 1.24f - 40.6f, -2, -21.6f + i % 3),
                    new(i * 1.24f - 40.4f + i % 3 * 0.3f, -4.6f, -23.4f + i % 3));
        });
        set.Put(Furnishings.Shoe(4), -31, -3, -14, turn: 24);
        set.Put(Furnishings.Shoe(4), -20, -3, -20, turn: 6);
        set.Apart("doormat-tooth", PensionThings.Tooth.Sculpture!, 37, 0, 27, turn: 0, nod: -84, roll: 24, scale: 1.3f);
        set.Apart("doormat-lifted", new(c =>
        {
            using (c.Lying(0, -4.4f, 2))
                c.Cut(Bristles.Lit(0.24f), "M41 4L18 24L20 0Z", 2.6f, 1);
            c.Rod(Bristles.Lit(0.1f), 2.6f, 2.6f, 0, new(40.4f, -3.2f, 6.6f), new(18.4f, -3.2f, 25.6f));
        }), 0, 0, 0);
        set.Apart("doormat-corner", new(c =>
        {
            // Starts 2 units inside the cut edge of the mat, at (41, 2) and (16, 24), so that no
            // gap shows along the fold.
            using (c.Lying(0, -1.8f, 2))
                c.Cut(Bristles, "M41 2L41 15L32 24L16 24Z", 3.2f, 1);
            using (c.At(0, -4, 0, roll: -4))
            using (c.Lying(0, 0, 2))
                c.Cut(Bristles.Lit(0.26f), "M41 14L31 24L30 13.4Z", 2.2f, 0.9f);
            c.Rod(Bristles.Lit(0.12f), 2.3f, 2.3f, 0, new(40.4f, -3.4f, 16.4f), new(31.4f, -3.4f, 25.6f));
        }), 0, 0, 0);
    }
}
