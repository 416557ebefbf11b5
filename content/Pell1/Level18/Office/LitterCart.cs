/*
 * Offers the stick at the litter cart and gives the other things around it something to say.
 * AtLitterCart opens the close-up and puts areas on it, some by fixed numbers and some from the
 * paintings' own outlines. LitterCart builds that close-up around the same cart that stands in the
 * room, so a change to the cart's clay shows in both.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    private void AtLitterCart()
    {
        var cart = ZoomShot(0, office.Area("litter cart", 520, 676, 112, 214).SaysAfterwards("Pell_L18_Cart_Later"), LitterCart.Ground).Stays();
        // These three rectangles are fixed numbers in the close-up. They don't follow when a broom
        // or the bucket is moved in Build.
        cart.Area("large brooms", 190, 95, 220, 600).Says("Pell_L18_Brooms");
        cart.Area("another large broom", 1060, 95, 175, 440).Says("Pell_L18_Brooms");
        cart.Area("bucket with a duck", 945, 540, 175, 190).Says("Pell_L18_Bucket");
        // The same stick is shown in the close-up and, smaller, in the room. Its whole area takes
        // touches as well, since the stick itself is thin.
        office.FromAfar(434, 647, width: 370, cart.Collectable(Stick, LitterCart.Stick).AlsoTouchedAt(LitterCart.Stick.Area));
        cart.Area(LitterCart.Doll).Says("Pell_L18_Doll");
        cart.Area(LitterCart.Newspaper).Says("Pell_L18_Newspaper");
        cart.Area(LitterCart.IceCream).Says("Pell_L18_IceCream");
    }
}

/// <summary>What a day at the zoo leaves behind, and who sweeps it up.</summary>
internal sealed class LitterCart() : OfficeView(620, 760, centimetre: 6.6f, above: 16, far: 260)
{
    private const float Soil = 58;

    private static readonly LitterCart View = new();
    public static Painting Ground { get; } = View.Background("litter-cart-near");
    public static Painting Stick { get; } = View.Part("stick-in-the-cart");
    public static Painting Doll { get; } = View.Detail("doll-on-the-cart");
    public static Painting Newspaper { get; } = View.Detail("newspaper-in-the-cart");
    public static Painting IceCream { get; } = View.Detail("lolly-on-the-ground");

    protected override void Build(Set set)
    {
        Paving(set, Soil);
        set.Put(OfficeClay.LitterCart, 0, Soil, 0, 12, scale: 1.05f);
        set.Put(Finds.Broom, -50, Soil - 104, -36, 20, 0, 172, 3);          // as brooms are put away
        set.Named("newspaper-in-the-cart", Finds.Newspaper, -19, Soil - 58, -3, -10, 0, -12, 1.3f);
        set.Named("doll-on-the-cart", Finds.Teddy, 18, Soil - 60, -2, 8, 0, 5, 1.3f);
        set.Named("lolly-on-the-ground", Finds.Lollipop, 50, Soil, 24, 0, -84, 50, 1.2f);
        set.Put(Finds.Lemonade, -62, Soil, 10, 20, scale: 1.1f);
        set.Put(Finds.Bucket, 70, Soil, -24, 20, scale: 1.5f);
        set.Put(Finds.Broom, 86, Soil - 104, -40, 10, 0, 160, 3);
        // Kept apart from the background because it is taken away. At z 20 it stands just in front
        // of the cart's floor, which ends at about 18.
        set.Apart("stick-in-the-cart", new(c =>        // its thread is up: somebody took off what belongs there
        {
            using (c.At(0, 0, 0, 180))
                c.Put(OfficeFinds.Stick);
        }), -2, Soil - 14, 20, 0, 4, 5);
    }
}
