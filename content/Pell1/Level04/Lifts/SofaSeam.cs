/*
 * Lets the player search the round sofa for the coin, and models the corner of it that is seen
 * from near. AtSofa lays the hidden coin and the cushion over the ground, and one click swaps
 * them; the coin found here is the one AtLiftboy's second step takes. Build models back, seat,
 * palm and finds as solid shapes in one space, with y growing downwards and z towards the viewer,
 * and sets coin and cushion apart so that they can be shown and hidden alone.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtSofa()
    {
        var sofa = ZoomShot(11, lifts.Area("sofa", 630, 510, 430, 320), SofaSeam.Ground);
        var search = StepsIn(8, sofa);
        var coin = sofa.Collectable(Coin, SofaSeam.Coin).Hidden();
        var cushion = sofa.Part(SofaSeam.Cushion);
        // The room gets the close-up's own cushion part here, where the liftboy has separate
        // paintings for the room.
        lifts.FromAfar(722, 586, width: 252, cushion);
        // Until this step shows it, the coin stays hidden and can't be picked up from under the
        // cushion.
        search.Click(cushion).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Show(coin).Vanish(cushion));
    }
}

/// <summary>The round sofa, and what falls into round sofas.</summary>
internal sealed class SofaSeam() : SmallSet(HotelLight.Lifts, centimetre: 12, above: 26, far: 140)
{
    private static readonly Material Plush = HotelMaterials.Plush, Trim = new(new(214, 168, 84), Grain.Cloth);
    private static readonly SofaSeam View = new();
    public static Painting Ground { get; } = View.Background("sofa-seam");
    public static Painting Coin { get; } = View.Part("sofa-seam-coin");
    public static Painting Cushion { get; } = View.Part("sofa-seam-cushion");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(Plush.Lit(-0.2f), new(0, -16, -24), new(130, 62, 14), 5);
            // Odd rows move by 7.5, half the spacing of 15, so each pad sits over a gap in the row
            // below.
            for (var row = 0; row < 4; row++)                                    // stuffed, and held by gold buttons
                for (var i = -4; i <= 4; i++)
                    c.Ball(Plush.Lit(0.03f), new(i * 15 + row % 2 * 7.5f, -38 + row * 12.5f, -18), new Vector3(8.6f, 8.4f, 6));
            // The buttons repeat the grid of the pads with another 7.5 added, which puts them
            // between two pads, and at z -14.6 they lie further forward. A change to one grid
            // needs the same change in the other.
            for (var row = 0; row < 4; row++)
                for (var i = -4; i <= 4; i++)
                    c.Ball(HotelMaterials.Gold, new(i * 15 + row % 2 * 7.5f + 7.5f, -38 + row * 12.5f, -14.6f), new Vector3(1.5f, 1.5f, 0.9f));
        });
        set.Shape(c =>
        {
            // Very dark plush fills the gap between the front of the back at z -17 and the rear
            // edge of the seat at z -14, and reads as the deep seam.
            c.Block(Plush.Lit(-0.6f), new(0, 22, -18), new(136, 20, 12), 1);
            c.Block(Plush.Lit(0.06f), new(0, 22, 10), new(136, 20, 48), 8);
            c.Rod(Trim, 1, 1, 0, new(-70, 14, 33.4f), new(70, 14, 33.4f));
            for (var i = -6; i <= 6; i++)
                c.Ball(Trim, new(i * 9, 17, 34), new Vector3(1, 2.4f, 1));
        });
        set.Shape(c =>                                                           // the palm leans over everybody
        {
            // The leaves are rooted at x -70, just past the left end of the back, so only their
            // reach enters the picture and no trunk is needed.
            foreach (var (y, turn, tier) in new[] { (-24f, 74f, 0), (-30, 50, 1) })
                using (c.At(-70, y, -8, turn, scale: 0.72f))
                    PalmSofa.Frond(c, tier);
        });
        set.Put(Set.Lying(Finds.Newspaper, 24), -34, 13.4f, 14, scale: 0.9f);          // somebody waited long for the lift
        set.Put(Finds.Spectacles, 38, 12.6f, 17, -24, scale: 0.9f);
        // The seat's top is at y 12, so a coin placed at 15 is sunk a little into it. The
        // exclamation mark only quiets the compiler: the item must really have a sculpture.
        set.Apart("sofa-seam-coin", HotelItems.Coin.Sculpture!, 3, 15, -8, nod: -14, roll: 16, scale: 1.2f);
        set.Apart("sofa-seam-cushion", new(c =>
        {
            // The cushion is modelled upwards from y 0, so this tilt turns it about its lower edge
            // and it leans on the back without leaving the seat. The place is set here, which is
            // why Apart gets zeros.
            using var leaning = c.At(1, 13, -3, 5, -20, -4);
            var green = new Material(new(46, 134, 108), Grain.Cloth, 1, 0.8f);
            c.Block(green, new(0, -14, 0), new(40, 28, 8), 4);
            c.Ball(green, new(0, -14, 0), new Vector3(16, 11, 7), join: 4);
            // Each tassel points outwards and down from its corner: the one at (20, -28) ends at
            // (23.2, -23.4).
            foreach (var (x, y) in new[] { (-20f, -28f), (20, -28), (20, 0), (-20, 0) })
            {
                c.Ball(Trim, new(x, y, 0), 1.8f);
                c.Rod(Trim, 1.2f, 1.9f, 0, new(x, y, 0), new(x * 1.16f, y + 4.6f, 0.6f));
            }
            c.Rod(Trim, 0.8f, 0.8f, 0, new(-19, -28, 0), new(19, -28, 0), new(20, 0, 0), new(-20, 0, 0), new(-19, -28, 0));
            c.Blossom(Trim, Glaze(Cream), new(0, -14, 7), 7, 8);
        }), 0, 0, 0);
    }
}
