/*
 * Ties the scene's kitchen items to their sculptures, and shapes those sculptures and four kinds
 * of animal food. KitchenItems hands each item a sculpture, or a ready view of one. KitchenFinds
 * also holds materials that the kitchen's furniture uses. Its helpers Flask, OatBag and Pudding
 * work into a Clay given by the caller, so that one shape can serve several pieces. Feed does the
 * same for food, which is chosen by a number. Heights are negative, because y grows downwards and
 * things stand on y 0.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    private void KitchenItems()
    {
        // The short name is the scene's item, the long one the sculpture, which is why
        // KitchenFinds is written out.
        Item(WaterBottle, KitchenFinds.WaterBottle, turn: 14);
        Item(Oats, KitchenFinds.Oats);
        Item(Water, KitchenFinds.Water, turn: 14);
        Item(Magnet, KitchenFinds.Magnet);
        Item(BottleOpener, KitchenFinds.Duck);
        // Handed over as a finished view instead of a sculpture, so its angles are fixed here.
        Item(Porridge, KitchenFinds.Porridge.Seen(0, 20));
    }
}

/// <summary>What is found in the feed kitchen, and what comes out of it.</summary>
internal static class KitchenFinds
{
    public static readonly Material
        Tomato = Glaze(new(212, 66, 48)), Butter = Glaze(new(240, 204, 112)), Enamel = Glaze(new(228, 222, 206)), Bottle = Glass(new(64, 150, 104)), Tin = Steel.Of(new(176, 188, 198)),
        Flakes = new(new(236, 200, 128), Grain.Stone, 1, 0.7f), Mash = new(new(240, 206, 134), Grain.None, 1, 0, 0.35f), Mango = Glaze(new(250, 176, 50)), String = Cloth(new(236, 220, 186));

    private static readonly Material Bag = new(new(232, 178, 84), Grain.Paper, 1, 0.8f);

    /// <summary>Green, with a drop on it and a crown on its head. 30 high.</summary>
    public static Sculpture WaterBottle { get; } = new(c =>
    {
        Flask(c);
        // CrownCap is declared below and set later than this property; the lambda has to run after
        // the static initialisers, or it would read null. The cap is built in the bottle's
        // coordinates and needs no moving.
        c.Put(CrownCap!);
    });

    /// <summary>Without the crown.</summary>
    public static Sculpture Water { get; } = new(Flask);

    /// <summary>On the neck of its bottle.</summary>
    public static Sculpture CrownCap { get; } = new(c =>
    {
        // The toothed rim, tilted to lie flat round the mouth of the bottle, whose neck ends at
        // -29. The turned piece after it closes the top.
        using (c.At(0, -29.4f, 0, 0, 90))
            c.Cut(Glaze(new(240, 182, 64)), Cog(15, 2.3f, 2.7f, 0.2f), 1.6f, 0.3f);
        c.Turned(Glaze(new(240, 182, 64)), "M0 -29.8L2.2 -29.8L1.8 -30.8L0 -31Z", 0.2f);
    });

    /// <summary>A duck that bites crown caps, 20 long. It looks as if it enjoyed that.</summary>
    public static Sculpture Duck { get; } = new(c =>
    {
        var duck = Glaze(new(248, 204, 66));
        c.Bend(duck, 2.6f, 3.1f, 0, new(7.4f, -6, 0), new(2, -3.6f, 0), new(-4, -4, 0));
        c.Bend(duck, 2.4f, 2, 1.6f, new(-4, -5, 0), new(-6, -9, 0), new(-6, -12, 0));
        c.Ball(duck, new(-6, -13.6f, 0), new Vector3(3.6f, 3.3f, 3.1f), join: 0.8f);
        c.Ball(duck, new(9, -7.6f, 0), new Vector3(2, 1.6f, 1.4f), join: 1);
        c.Feather(duck.Lit(-0.12f), new(-2, -5, 2.6f), new(5.6f, -6.6f, 3), new(0, 0, 1), 2);
        foreach (var side in AnimalParts.Sides)
        {
            c.Ball(AnimalParts.Black, new(-7.2f, -14.6f, side * 2.7f), new Vector3(0.7f, 0.9f, 0.5f));
            c.Ball(AnimalParts.White, new(-7.4f, -15, side * 3.1f), 0.26f);
        }
        // From here to the end of the lambda all is drawn in the beak's tilted space, so parts of
        // the body belong above this line.
        using var beak = c.At(-13.4f, -13.2f, 0, roll: -14);                        // it is the tool
        // The first contour is the outer edge, the second, inside it, the mouth with a tooth
        // pointing in from the far end. The path runs back to x 5, about -8.4 in the duck, which
        // is inside the head, so the beak is held.
        c.Cut(Tin.Lit(0.1f), "M5 -1.8L0 -2.2C-2 -5 -5 -5.8 -8 -5.4C-11.4 -4.8 -12 -2.4 -12 0C-12 2.4 -11.4 4.8 -8 5.4C-5 5.8 -2 5 0 2.2L5 1.8Z"
            + "M-1.6 0C-3 -2.4 -5 -3.4 -7.4 -3.4C-9.6 -3.2 -9.8 -1.8 -9.8 -1.4L-7.4 -1L-7.4 1L-9.8 1.4C-9.8 1.8 -9.6 3.2 -7.4 3.4C-5 3.4 -3 2.4 -1.6 0Z", 1.6f, 0.4f);
    });

    /// <summary>Its string is striped like the apron that it lives in.</summary>
    public static Sculpture Magnet { get; } = new(c =>
    {
        using (c.At(0, 0, 0, scale: 1.15f))
            c.Put(Finds.Magnet);
        // Only the magnet is scaled. The string starts at y -18, beside the brass ring at -19, and
        // must be moved by hand if that scale changes.
        Vector3[] way = AnimalParts.Flow(new(0, -18, 0), new(1, -23, 1), new(9, -25, 1), new(13, -19, 1), new(9, -12, 3), new(14, -6, 3), new(11, -1, 5), new(3, -1, 7), new(-9, -1, 6));
        c.Striped(Cloth(new(222, 74, 60)), String, 0.9f, way);
        c.Ring(Brass, new(0, -19, 0), 1.6f, 0.5f);
    });

    /// <summary>A golden bag, an ear on it, and always one flake beside it. 26 high.</summary>
    public static Sculpture Oats { get; } = new(c => OatBag(c, isOpen: true));

    public static void OatBag(Clay c, bool isOpen)
    {
        c.Ball(Bag, new(0, -9, 0), new Vector3(10, 10, 6.6f));
        c.Block(Bag, new(0, -12, 0), new(18, 21, 10), 3, join: 3);
        // The ball reaches down to y 1. This takes away what lies below 0, so that the bag stands
        // flat; it comes before the loose flakes, which rest on the ground.
        c.Block(Bag, new(0, 4, 0), new(60, 8, 60), 0.1f, cut: true);
        c.Bend(Bag.Lit(0.12f), 1.5f, 1.5f, 0, new(-9, -22, 3.4f), new(-3, -23.4f, 5), new(4, -22.2f, 5), new(9, -23, 3.4f));
        // Only an open bag has a back rim and a filling. The front rim, the label and the four
        // flakes beside it are there in both cases.
        if (isOpen)
        {
            c.Bend(Bag.Lit(0.04f), 1.4f, 1.4f, 0, new(-9, -23, -3), new(0, -25, -4.6f), new(9, -23, -3));
            c.Ball(Flakes, new(0, -22, 0), new Vector3(8.4f, 2.6f, 4.4f));
            // The remainders strew the flakes without chance: x from -7 to 7, z from -3 to 3, in
            // three shades.
            for (var i = 0; i < 14; i++)
                c.Ball(Flakes.Lit(i % 3 * 0.08f - 0.04f), new(i * 37 % 15 - 7, -24 - i % 3 * 0.4f, i * 23 % 7 - 3), new Vector3(1.5f, 0.5f, 1.2f));
        }
        c.Ball(Enamel, new(0, -11, 6.2f), new Vector3(6, 6.4f, 1.4f));
        using (c.At(0, -5.6f, 7.4f, scale: 0.5f))
            for (var i = 0; i < 9; i++)
                using (c.At(0, -3 - i * 2, 0, 0, 0, i == 8 ? 0 : i % 2 == 0 ? 38 : -38))
                    c.Ball(Glaze(new(224, 150, 44)), new(0, -2, 0), new Vector3(1.5f, 2.7f, 0.8f));
        for (var i = 0; i < 4; i++)
            c.Ball(Flakes, new(8 + i * 2.6f, -0.4f, 5 - i * 1.7f), new Vector3(1.3f, 0.4f, 1));
    }

    /// <summary>In the gorilla's bowl, for an elephant.</summary>
    public static Sculpture Porridge { get; } = new(c =>
    {
        c.Put(HouseFinds.Bowl);
        // Must go with the bowl, since Pudding is built at the bowl's heights, from -9 up.
        Pudding(c, 0);
        c.Steam(new(new(255, 250, 240), Grain.None) { Clear = 0.5f }, new(2, -20, 0), 3.6f, 7, 0.3f);
    });

    /// <summary>A thick heap with a golden pond, in <see cref="HouseFinds.Bowl"/>.</summary>
    public static void Pudding(Clay c, float turn)
    {
        c.Turned(Mash, "M0 -9L18.4 -9L18.6 -11.4L10 -14L0 -14.6Z", 0.6f);
        // The heap is round and stays as it is; turn moves only what follows, the three swirls and
        // the mango.
        using var round = c.At(0, 0, 0, turn);
        for (var i = 0; i < 3; i++)
            using (c.At(0, 0, 0, i * 120))
                c.Bend(Mash.Lit(0.05f), 2.6f, 0.6f, 0.8f, new(1, -15, 0), new(6, -14.8f, 4), new(7, -13.6f, 10), new(2, -12.4f, 15));
        c.Ball(Mango, new(0, -15.6f, 0), new Vector3(4.4f, 1.8f, 4.4f));
        for (var i = 0; i < 5; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 1.3f + 0.4f);
            c.Ball(Mango.Lit(i % 2 * 0.08f), new(sin * 12.4f, -13.6f, cos * 12.4f), new Vector3(2.4f, 1.2f, 1.7f));
        }
    }

    private static void Flask(Clay c)
    {
        c.Turned(Bottle, "M0 0L5 0L5.2 -14C5.2 -18.6 2.1 -20 1.9 -23.6L1.9 -29L0 -29Z", 0.5f);
        c.Hoop(Bottle.Lit(0.1f), -27.4f, 2, 0.5f);
        // The label's radius of 5.5 is just more than that of the glass, 5 to 5.2, so it lies on
        // the outside.
        c.Turned(Enamel, "M0 -4L5.5 -4L5.5 -13L0 -13Z", 0.2f);
        // At scale 0.34 the drop reaches from about -11.8 to -4.6 and so stays on the label, which
        // goes from -13 to -4.
        using (c.At(0, -6, 5.4f, scale: 0.34f))
            c.Cut(Glaze(new(70, 150, 214)), "M0 -17C4 -11 7 -8 7 -3C7 1 4 4 0 4C-4 4 -7 1 -7 -3C-7 -8 -4 -11 0 -17Z", 3, 0.8f);
    }
}

/// <summary>What fits whom: an egg, a fish, a leaf, a fruit.</summary>
internal static class Feed
{
    /// <summary>
    /// The order is that of the numbers in Of: a new name needs its own branch there at the same
    /// place.
    /// </summary>
    public static readonly string[] Names = ["egg", "fish", "leaf", "fruit"];

    /// <summary>About 13 wide, lying on its ground.</summary>
    public static Sculpture Of(int food) => new(c =>
    {
        // Whatever is not 0, 1 or 2 becomes a fruit, so a wrong number gives no error here.
        if (food == 0)
            Egg(c);
        else if (food == 1)
            Fish(c);
        else if (food == 2)
            Leaf(c);
        else
            Fruit(c);
    });

    public static void Egg(Clay c)
    {
        var shell = Glaze(new(222, 150, 98));
        // Rolls the egg onto its side. The space lasts to the end of the method, so shell and
        // freckles tilt together and the caller gets its own space back.
        using var lies = c.At(0, -4.6f, 0, 0, 0, 74);
        c.Turned(shell, "M0 5C3.4 5 4.9 2.6 4.9 -0.4C4.9 -4 2.6 -7.4 0 -7.4Z", 0.3f);
        for (var i = 0; i < 15; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            // Pulling the point towards the origin sinks the freckle a little. That works because
            // this egg is built round the origin.
            c.Ball(Glaze(new(140, 78, 52)), c.Skin(default, new(sin, i % 7 * 0.4f - 1.3f, cos), 0) * 0.985f, 0.3f + i % 3 * 0.13f);
        }
    }

    public static void Fish(Clay c)
    {
        Material scales = Glaze(new(96, 158, 206)), fin = Glaze(new(60, 108, 170));
        using var lies = c.At(0, -3.4f, 0, 0, -12);
        c.Ball(scales, new(-1.4f, 0, 0), new Vector3(5.8f, 3.3f, 2.4f));
        c.Ball(scales.Lit(0.2f), new(-1.4f, 1.3f, 0.4f), new Vector3(4.6f, 2, 2.2f));
        c.Cut(fin, "M3.4 0L8 -3.6L7 0L8 3.6Z", 1.1f, 0.4f);
        c.Cut(fin, "M-3 -2.4C-1 -5.6 2 -5 2.6 -2Z", 1, 0.4f);
        c.Ball(AnimalParts.White, new(-4.6f, -0.9f, 1.7f), 1.1f);
        c.Ball(AnimalParts.Black, new(-4.9f, -0.9f, 2.5f), 0.55f);
        foreach (var x in new[] { -1.6f, 0.6f })
            c.Ring(fin, new(x, 0, 1.9f), 1, 0.22f);
    }

    public static void Leaf(Clay c)
    {
        var green = Glaze(new(98, 172, 72));
        using var lies = c.At(0, -2, 0, 0, -30, 62);
        c.Cut(green, "M0 7C-3.4 5.4 -5.4 2 -4.6 -1.6C-4 -5 -2 -7 0 -8.4C2 -7 4 -5 4.6 -1.6C5.4 2 3.4 5.4 0 7Z", 1.5f, 0.6f);
        // The midrib starts at y 9, and the blade ends at 7, so the last 2 stick out as a stalk.
        c.Rod(green.Lit(0.3f), 0.6f, 0.3f, 0, new(0, 9, 0.8f), new(0, -6.4f, 0.8f));
        // Four veins on each side, shorter towards the tip: they reach out 3.2, 2.8, 2.4 and 2, as
        // the blade narrows.
        foreach (var side in AnimalParts.Sides)
            for (var i = 0; i < 4; i++)
                c.Rod(green.Lit(0.22f), 0.3f, 0.2f, 0, new(0, 4 - i * 2.8f, 0.8f), new(side * (3.2f - i * 0.4f), 2 - i * 2.8f, 0.8f));
    }

    public static void Fruit(Clay c)
    {
        var peel = Glaze(new(246, 132, 54));
        c.Ball(peel, new(0, -4.7f, 0), new Vector3(5.4f, 4.9f, 5));
        c.Blush(peel, new(222, 62, 54, 220), new(3.4f, -5.6f, 3.4f), 4.4f);
        c.Rod(Stalk, 0.5f, 0.4f, 0, new(0, -9, 0), new(0.6f, -11.4f, 0));
        // Springs from the stalk, which goes from -9 to -11.4, so it has to move with it.
        c.Feather(Green, new(0.4f, -10.4f, 0), new(5, -12, 1.6f), new(0, -0.3f, 1), 1.5f);
    }
}
