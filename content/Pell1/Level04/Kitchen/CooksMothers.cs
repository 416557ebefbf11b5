/*
 * Runs the cook's mother's part of the level and models her. Before the apron is hung up she only
 * refuses; that step swaps in the orders, which open the mini game. Script events then clear the
 * orders away and, once she is gone, uncover her wool and the pantry. The animator that rolls her
 * off is handed to the script, which holds it for later. The static class shapes her as a puppet
 * in a wing chair.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_4;
using ShakeEffect = Pell_Common.LevelKit.ShakeEffect;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    /// <summary>She lets nobody through. Whoever feeds six guests may have a look at the jam.</summary>
    private void AtCooksMother()
    {
        // Covers the same rectangle as the orders area below. One is shown while the other is
        // hidden, so keep the two sizes equal.
        var orderless = kitchen.Area("hatch", 1000, 316, 180, 186).Says(Line(15));
        var spike = kitchen.Part(KitchenPassage.Orders).Hidden();
        orders = kitchen.Area("orders", 1000, 316, 180, 186).Hidden();
        var pantry = AtPantry();
        var wool = kitchen.Part(KitchenPassage.Wool).Says("Pell_L4_Wool").Hidden();
        TapDecoration(wool, ShakeEffect.ShakeRotation, HouseSounds.Cloth);
        var mother = kitchen.Part(KitchenPassage.Mother);
        var refuses = kitchen.Area("cook's mother", 1170, 396, 250, 450).Says("Pell_L4_Granny_0").Talks()
            .Sounds(HotelSounds.Needles);
        // Lies over the area above and takes its place once the apron is hung, so that a tap gets
        // the new line.
        var waits = kitchen.Area("cook's mother with orders", 1170, 396, 250, 450).Says("Pell_L4_Granny_1").Talks()
            .Sounds(HotelSounds.Needles).Hidden();
        apron = kitchen.Part(KitchenPassage.Apron);
        // The apron vanishes as the spike appears, within one clip; the areas are swapped along
        // with it. Here the mini game's area is first shown, so this step opens the way to it.
        StepsOn(11, kitchen.Group("hook")).Click(apron).Sounds(HouseSounds.Cloth)
            .Plays(0.5f, clip => clip.Vanish(apron).Appear(spike))
            .Hides(orderless, refuses).Shows(orders, waits).Completed.Says("Pell_L4_Granny_1");

        var game = MiniGame(1, orders, OrderBoard.Ground, new OrderBoard())
            .Tips("Pell_L4_Hint_Orders", "Pell_L4_Hint_Orders_2", TipPages.Orders, TipPages.OrdersMore);
        game.Says(game.Rules<OrderGame>().Faded, "Pell_L4_Order_ByHeart");
        game.Manager.OnMiniGameCompleted.Calls(script.MiniGameCompleteReward);
        script.OrdersAreDone.Hides(refuses, waits, orders, spike);
        // Separate from the event before: finished orders clear the tap areas, but the mother
        // herself stays until this one.
        script.MotherIsGone.Hides(mother).Shows(wool, pantry);
        script.Mother = RollsAway(mother);
    }

    /// <summary>An armchair on castors: she looks away at some length.</summary>
    private Animator RollsAway(Thing mother)
    {
        var leaves = mother.Object.Add<Animator>();
        // Moves the pivot to the bottom middle, so that the turns below rock her on her castors
        // and not round her centre.
        mother.Object.Box!.MovePivot(new(0.5f, 0));
        // She tips one way until 0.5 and back until 0.9. The roll starts at 0.7, inside the second
        // tip, together with its sound, and ends with the clip at MotherLeaves. Change that start
        // and the sound's time together.
        leaves.Clip(LevelManager_4.RollsAway, LevelManager_4.MotherLeaves).Turn(mother, 3, 0.2f, 0.5f, Ease.InOutSine)
            .Turn(mother, -2, 0.5f, 0.9f, Ease.InOutSine)
            .Shift(mother, 800, 0, 0.7f, LevelManager_4.MotherLeaves, Ease.InQuad)
            .At(0.7f, Sound(HotelSounds.Whirr).Play);
        return leaves;
    }
}

/// <summary>The cook's mother, from behind, in her armchair. Her needles never rest.</summary>
internal static class CooksMothers
{
    /// <summary>
    /// The materials come before the puppet, whose initialiser reads Shawl and Grey at once.
    /// </summary>
    private static readonly Material Grey = new(new(168, 158, 172), Grain.Wood, 1, 0.8f),
        Shawl = new(new(120, 132, 96), Grain.Cloth),
        Cover = new(new(136, 84, 128), Grain.Cloth), Wool = new(new(214, 84, 92), Grain.Cloth);

    private static readonly Puppet Her = new((c, j) => c.Garment(Shawl, 1, 0, (j.Back(55), 7, 6.6f), (j.Back(46), 17, 12),
        (j.Back(30), 20, 17), (j.Back(8), 21, 19), (j.Back(-8), 22, 18)), Bun)
    {
        Sleeves = Shawl.Lit(0.08f), Hair = Grey,
    };

    /// <summary>
    /// Modelled facing forward and then turned by 172 degrees, a little short of a half turn, so
    /// she is seen from behind and slightly aside.
    /// </summary>
    public static Sculpture Knitting { get; } = new Sculpture(c =>
    {
        c.WingChair(Cover);
        foreach (var side in new[] { -1, 1 })
            c.Ball(Material.Brass, new(side * 26, -2.4f, -24), 2.6f);                       // castors
        using (c.At(0, -4, 8))
            c.Put(Her.In(Pose.Sitting with
            {
                IsLeaning = false, Grip = 0.9f, Nod = 10, LeftHand = new(-25, -96, 10), RightHand = new(25, -94, 10),
                LeftElbow = new(-1, 0.6f, 0), RightElbow = new(1, 0.6f, 0),
            }, (c, pose) =>
            {
                // Each needle is placed from the fist that the pose yields, so it follows when the
                // hands are moved. Side mirrors it: the lower end points inward, the upper one
                // outward, with a knob just past the tip.
                foreach (var side in new[] { -1, 1 })
                {
                    var fist = pose.Fist(side);
                    c.Rod(Material.Oak.Lit(0.3f), 0.9f, 0.9f, 0, fist + new Vector3(-side * 8, 12, 4),
                        fist + new Vector3(side * 14, -34, -4));
                    c.Ball(Wool, fist + new Vector3(side * 14.4f, -35, -4), 2.4f);
                }
            }));
        // The thread ends about 3 from the centre of the ball, whose radius is 8, so its end is
        // buried and no gap shows.
        c.Bend(Wool, 0.8f, 0.8f, 0, new(-30, -58, 0), new(-37, -40, -12), new(-36, -14, -26), new(-30, -9, -34));
        c.Ball(Wool, new(-28, -8, -36), 8);
        // Rings of radius 7.7 and thickness 0.6 rise just above the ball's surface and look like
        // wound wool. Each is turned further than the last.
        for (var i = 0; i < 7; i++)
            using (c.At(-28, -8, -36, i * 50, i * 37))
                c.Ring(Wool.Lit(0.14f), default, 7.7f, 0.6f);
    }).Seen(turned: 172);

    /// <summary>Put up with a needle that she has to spare.</summary>
    private static void Bun(Clay c, Puppet her)
    {
        c.Ball(her.Hair, new(0, -3, -3), new Vector3(13, 12.4f, 12.4f));
        // Thirteen strands fan from -1.8 to 1.8 radians, with the seventh straight at the back,
        // and draw together towards the bun.
        for (var i = 0; i < 13; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.3f - 1.8f);
            c.Bend(her.Hair.Lit(i % 2 * 0.1f), 1.5f, 1.4f, 0.3f, new(sin * 11, 7, -4 - cos * 7),
                new(sin * 12.6f, -4, -4 - cos * 10.6f),
                new(sin * 4, -14.6f, -6 - cos * 3));
        }
        c.Ball(her.Hair.Lit(0.06f), new(0, -18, -6), new Vector3(7.4f, 6, 7));
        // Four rings from radius 3 to 6.6, in two shades by turns, coil the hair round the bun.
        for (var i = 0; i < 4; i++)
            using (c.At(0, -18, -6, i * 40, 70))
                c.Ring(her.Hair.Lit(i % 2 * 0.12f - 0.08f), default, 3 + i * 1.2f, 1.1f);
        // Long enough to come out on both sides of the bun, with the knob of wool at its upper
        // end.
        c.Rod(Material.Oak.Lit(0.3f), 0.6f, 0.6f, 0, new(-13, -13, -8), new(12, -25, -8));
        c.Ball(Wool, new(12.6f, -25.4f, -8), 1.7f);
    }
}
