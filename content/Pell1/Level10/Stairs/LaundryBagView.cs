/*
 * Stages the corded laundry sack, from its place on the stairs to the moment it is cut open.
 * AtLaundryBag makes the close-up, lets the shears swap the shut sack for the open one, and leaves
 * the open one in the laundry field for the search. LaundryBagView models both sacks and paints
 * them as separate layers over one background, so that the swap changes nothing else.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtLaundryBag()
    {
        // The bag exists twice over: this pair belongs to the distant view of the stairs, the pair
        // further down to the close-up. Cutting the cord has to switch both, or the stairs would
        // still show a full bag.
        var full = stairs.Part(StairsRoom.LaundryBag);
        var empty = stairs.Part(StairsRoom.LaundryBagEmpty).Hidden();
        var bag = ZoomShot(31, stairs.Area("laundry bag", 1250, 690, 250, 250), LaundryBagView.Ground);
        bag.Trigger.SaysAfterwards("Pell_L10_BagEmpty");
        var sack = bag.Area("sack", 310, 200, 630, 620).Says(Line(41));
        var trumpet = bag.Area("trumpet", 740, 290, 210, 250).AlsoTouchedAt(SKRectI.Create(850, 540, 150, 240)).Says("Pell_L10_Trumpet");
        bag.Area("odd socks", 0, 610, 270, 160).AlsoTouchedAt(SKRectI.Create(980, 620, 220, 180)).Says("Pell_L10_OddSock");
        var open = StepsIn(25, bag);
        laundry = bag.Part(LaundryBagView.Open).Refuses("Pell_L10_LaundryFull").Hidden();
        var shut = bag.Part(LaundryBagView.Shut);
        // Sack and trumpet areas go along with the shut sack, since they speak of it. The odd
        // socks stay, because they lie on the floor in the background and are still there
        // afterwards.
        openBag = open.Drop(Shears, SKRectI.Create(440, 60, 400, 300)).Says(Line(41)).Sounds(PensionSounds.Snip)
            .Plays(0.9f, clip => clip.Vanish(shut, 0.3f).Appear(laundry, 0.3f)).Hides(full, sack, trumpet).Shows(empty);
        // Comes last because the search is hung on laundry, which is only assigned above.
        SearchLaundry();
    }
}

/// <summary>A grey sack, corded up. Whoever packed it had no time: a sock and a trumpet didn't go in.</summary>
internal sealed class LaundryBagView() : SmallSet(PensionLight.Stairs, centimetre: 11.4f, above: 12, far: 150)
{
    private static readonly LaundryBagView View = new();
    public static Painting Ground { get; } = View.Background("laundry-bag-view");
    public static Painting Open { get; } = View.Part("laundry-open");
    public static Painting Shut { get; } = View.Part("laundry-shut");

    private static readonly Material Linen = Cloth(new(168, 160, 178));

    public static Sculpture Sack { get; } = new(c =>
    {
        // Rings run from the neck at y -44 down to the base at -1. The ruff added further down
        // begins its narrow end at -45, so the two pieces of cloth meet under the cord.
        c.Garment(Linen, 2, 0, (new(0, -44, 0), 4.6f, 4.6f), (new(0, -40, 0), 9, 9), (new(0, -30, 0), 20, 17),
            (new(0, -14, 0), 26, 21), (new(0, -1, 0), 21, 18));
        using (c.At(13, -20, 14, turn: 14, roll: 58, scale: 0.9f))
            c.Put(Finds.Trumpet);
        c.Garment(Linen.Lit(0.08f), 2.4f, 0, (new(0, -56, 0), 10, 8), (new(0, -51, 0), 7, 6), (new(0, -45, 0), 4.4f, 4.4f));
        var cord = Cloth(new(214, 176, 108));
        // The loops widen downwards, 5.2, 5.5 and 5.8, because the cloth flares out again below
        // the neck and would cover a loop of the same size.
        foreach (var (i, y) in new[] { -46.4f, -44.8f, -43.2f }.Index())
            c.Hoop(cord, y, 5.2f + i * 0.3f, 0.95f);
        c.Bow(cord, new(0, -44, 6.4f), 8);
        using (c.At(-6, -50, 3, 20, 0, -128, 0.72f))
            c.Put(LaundryFinds.OrangeSock);
        Patched(c);
    });

    public static Sculpture OpenSack { get; } = new(c =>
    {
        c.Garment(Linen, 2.4f, 0, (new(0, -31, 0), 21, 17), (new(0, -24, 0), 24, 20),
            (new(0, -12, 0), 27, 22), (new(0, -1, 0), 22, 19));
        // A flat dark ellipsoid fills the mouth, slightly smaller than the 21 by 17 of the cloth,
        // and passes for depth. The ring around it is made upright, so it is nodded by 90 to lie
        // as a hem.
        c.Ball(Makings.Dark, new(0, -31, 0), new Vector3(19.6f, 3, 16));
        using (c.At(0, -32, 0, 0, 90, 0))
            c.Ring(Linen.Lit(0.1f), default, 20, 2.4f);
        foreach (var (thing, x, y, z, turn, roll, size) in new[] { (Finds.Trumpet, 6f, -38f, 2f, 10f, -38f, 0.9f),
            (Finds.Shirt, -8, -27, 6, 14, -24, 1.3f),
            (LaundryFinds.GreenSock, -14, -30, 9, 0, 196, 0.9f), (Finds.Boot, -6, -31, -4, 20, -20, 0.7f) })
            using (c.At(x, y, z, turn, 0, roll, size))
                c.Put(thing);
        Patched(c);
    });

    /// <summary>
    /// Used by both sacks, so that the patch doesn't jump when one replaces the other. At that
    /// height the cloth reaches to about z 19.8 on the shut sack and 21.2 on the open one, and 21.6
    /// lies just before either.
    /// </summary>
    private static void Patched(Clay c) => c.Patch(Cloth(new(206, 120, 96)), Cloth(Cream), new(-6, -9, 21.6f), 7, -14, 4);

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Plaster.Of(new(74, 28, 46)));

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            for (var i = -4; i <= 4; i++)
            {
                c.Block(PensionLight.Wainscot, new(i * 26, -20, -44), new(25.4f, 110, 5), 1);
                c.Block(PensionLight.Wainscot.Lit(0.12f), new(i * 26, -22, -41), new(18, 70, 2), 1);
            }
            c.Block(PensionLight.DarkWood, new(0, 24, -40), new(240, 9, 4), 1);
        });
        set.Boards(PensionLight.DarkWood.Of(new(138, 76, 60)), 0, 28, 0, 230, 84, boards: 6);
        set.Put(LaundryFinds.BlueSock, 36, 27, 12, turn: 20, nod: -80, roll: 60);
        set.Put(LaundryFinds.GreySock, -42, 27, 4, nod: -80, roll: -40);
        // Place and scale must be the same for both sacks, and the names must match those asked
        // for by Open and Shut.
        set.Apart("laundry-open", OpenSack, 0, 28, 4, scale: 1.05f);
        set.Apart("laundry-shut", Sack, 0, 28, 4, scale: 1.05f);
    }
}
