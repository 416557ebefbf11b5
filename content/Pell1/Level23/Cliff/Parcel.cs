/*
 * Lets the parcel be taken from the cliff and cut open with the knife, and models the panel where
 * that is done. The cut swaps the shut parcel for nine signs and a length of twine; the twine can
 * be taken, while the signs are only a part to look at.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>Somebody has ordered nine signs, so that winter can begin.</summary>
    private void InTheParcel()
    {
        cliff.Collectable(Parcel, CliffRoom.Parcel);
        var parcel = Container(1, Parcel, ParcelPanel.Ground);
        var open = StepsIn(10, parcel);
        var signs = parcel.Part(ParcelPanel.Signs).Hidden();
        var twine = Empties(Parcel, parcel.Collectable(Twine, ParcelPanel.Twine).Hidden());
        twine.Taken.Says("Pell_L23_SignsStay");
        var shut = parcel.Part(ParcelPanel.Shut);
        // The signs come up first, from 0.1, beneath a parcel that fades only from 0.2, so it
        // seems to open over them. The twine comes last and is there by 0.8.
        open.Drop(Knife, ParcelPanel.Shut).Says(Line(2)).Sounds(HouseSounds.Paper).Plays(0.9f, clip => clip.Appear(signs, 0.1f, 0.4f).Vanish(shut, 0.2f, 0.6f).Appear(twine, 0.3f, 0.8f)).Started.Says(Line(3));
    }
}

/// <summary>Brown paper, and in it a season.</summary>
internal sealed class ParcelPanel() : CliffView(1000, 900, centimetre: 12.4f, above: 56, far: 220)
{
    private static readonly ParcelPanel View = new();
    public static Painting Ground { get; } = View.Background("parcel-with-a-winter");
    public static Painting Signs { get; } = View.Part("nine-signs");
    public static Painting Shut { get; } = View.Part("parcel-with-nine-knots");
    public static Painting Twine { get; } = View.Part("twine-of-the-parcel");

    protected override void Build(Set set)
    {
        set.Reach = 14;
        Moss(set, 12, 240, 190, 9, 5);
        set.Apart("nine-signs", new(c =>
        {
            var paper = new Material(new(214, 176, 122), Grain.Paper, 1, 0.8f);
            // Three sheets, turned apart and at slightly different heights (8.12, 8.4 and 7.94),
            // so that no two faces lie in the same plane.
            foreach (var (x, z, turn) in new[] { (0f, 0f, 4f), (-17, 4, -10), (17, 3, 13) })
                using (c.At(x, 8.2f - turn * 0.02f, z, turn))
                    c.Block(paper.Lit(turn * 0.004f), default, new(50, 0.8f, 48), 0.3f);
            // Each sign lies 0.22 higher than the one before, from 7.2 to 5.44, as smaller numbers
            // are higher. The order of the list thus decides which sign covers which.
            foreach (var (i, (x, z, turn)) in new[] { (-26f, -14f, -14f), (-9, -17, 6), (9, -16, -5), (26, -13, 16), (-22, 4, 9), (-4, 0, -8), (15, 2, 12), (-12, 17, -18), (8, 17, 5) }.Index())
                using (c.At(x, 7.2f - i * 0.22f, z, turn, -90))
                {
                    c.Cut(Glaze(new(92, 132, 184)), "M0 -9L9 6L-9 6Z", 1, 0.8f);
                    // Smaller than the blue triangle under it, which leaves a blue rim.
                    c.Cut(Glaze(new(226, 232, 236)), "M0 -6.6L6.8 4.8L-6.8 4.8Z", 1.4f, 0.5f);
                    c.Sign(Glaze(new(62, 98, 158)), "snowflake-2", new(0, 1.2f, 0.9f), 6.4f, 0.3f);
                }
        }), 0, 0, 0);
        set.Apart("parcel-with-nine-knots", CliffFinds.Parcel, 0, 8, 2, -10, scale: 1.5f);
        set.Apart("twine-of-the-parcel", Set.Lying(CliffFinds.Twine, 40), 28, 6.6f, 18, scale: 1.2f);
    }
}
