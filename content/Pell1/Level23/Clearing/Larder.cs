/*
 * Sets up the places where the host keeps his things, and models a close-up for each. Bowls, flour
 * and herbs can be taken as soon as their close-up is open, while the chest needs its lid lifted
 * and the brook its stone rolled away first. What is taken or opened near by is also changed in
 * the picture of the clearing, so the two views agree. In the view classes, Put adds to the
 * background and Apart makes a separate piece, whose name has to match the one given to View.Part.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>Bowls, flour, herbs, a chest, and milk that is kept cold by the whole wood.</summary>
    private void IlosLarder(Func<string, SKRectI, Thing> spot)
    {
        // Two spots share this rectangle: one only speaks and refuses, the other opens the
        // close-up with the bowl to borrow.
        var bowls = SKRectI.Create(590, 740, 180, 130);
        spot("two other bowls", bowls).Says("Pell_L23_TwoBowls").Refuses("Pell_L23_BigBowl", Flour, Milk);
        ZoomShot(9, spot("bowls", bowls), BowlsNear.Ground).Refuses("Pell_L23_BigBowl", Flour, Milk).Collectable(Bowl, BowlsNear.Bowl).Hides(clearing.Part(ClearingRoom.Bowl));
        ZoomShot(12, spot("sack", SKRectI.Create(1066, 716, 190, 170)), SackNear.Ground).Collectable(Flour, SackNear.Flour).Hides(clearing.Part(ClearingRoom.Flour));
        ZoomShot(13, spot("herbs", SKRectI.Create(1020, 280, 180, 130)), HerbsNear.Ground).Collectable(Herbs, HerbsNear.Sage).Hides(clearing.Part(ClearingRoom.Herbs)).Taken.Says("Pell_L23_Sage");

        // The clearing has its own pair of lids, shut and open, which is switched together with
        // the pair in the close-up.
        var (shut, open) = (clearing.Part(ClearingRoom.ChestLid), clearing.Part(ClearingRoom.ChestOpen).Hidden());
        var chest = ZoomShot(14, spot("chest", SKRectI.Create(1316, 790, 220, 130)), ChestNear.Ground);
        var lift = StepsIn(12, chest);
        // Both finds stay hidden until the lid is lifted, so they can't be taken through it.
        var (wheel, ladle) = (chest.Collectable(Wheel, ChestNear.Wheel).Hidden(), chest.Collectable(Ladle, ChestNear.Ladle).Hidden());
        var (lid, up) = (chest.Part(ChestNear.Lid), chest.Part(ChestNear.LidUp).Hidden());
        chest.Greets("Pell_L23_IlosChest", of: lid);
        clearing.BehindFromAfar(lid, SKRectI.Create(288, 345, 683, 200), SKRectI.Create(1346, 816, 174, 22), things: [wheel, ladle]);
        // Wheel and ladle are shown at 0.1, before the lid begins to fade at 0.2, so the chest is
        // never seen empty. The raised lid fades in from 0.3, while the old one is still going
        // until 0.45. Hides and Shows then name the near and the far lid together.
        lift.Click(lid).Sounds(HouseSounds.DoorOpen).Plays(0.7f, clip => clip.Show(wheel, 0.1f).Show(ladle, 0.1f).Shift(lid, 0, 140, 0, 0.4f, Ease.InQuad).Vanish(lid, 0.2f, 0.45f).Appear(up, 0.3f, 0.6f)).Hides(lid, shut).Shows(wheel, ladle).Shows(up, open);

        var brook = ZoomShot(15, spot("brook", SKRectI.Create(400, 820, 150, 130)), BrookNear.Ground).Refuses("Pell_L23_Glue", Flour, Bowl, Ladle);
        var roll = StepsIn(13, brook);
        // Can is the milk under its stone and Milk is the one to take. They look alike and stand
        // in the same place, so the step below can exchange them unseen.
        var (milk, can, stone) = (brook.Collectable(Milk, BrookNear.Milk).Hidden(), brook.Part(BrookNear.Can), brook.Part(BrookNear.Stone));
        milk.Hides(clearing.Part(ClearingRoom.Milk));
        // The stone turns and slides aside until 0.4, then speeds away and fades from 0.7, shortly
        // before its movement ends at 0.8.
        roll.Click(stone).Sounds(InterfaceSounds.WoodKnock).Plays(0.9f, clip => clip.Turn(stone, 30, 0, 0.4f).Shift(stone, 190, 10, 0, 0.4f).Shift(stone, 260, -330, 0.4f, 0.8f, Ease.InQuad).Vanish(stone, 0.7f, 0.9f)).Hides(stone, can).Shows(milk);
    }
}

/// <summary>One for a hen, one for a person, and one for a bear.</summary>
internal sealed class BowlsNear() : ClearingView(680, 780, centimetre: 11.4f, above: 30, far: 190)
{
    /// <summary>
    /// View comes first because the paintings below are made through it, and static initialisers
    /// run in the order they are written.
    /// </summary>
    private static readonly BowlsNear View = new();
    public static Painting Ground { get; } = View.Background("bowls-near");
    public static Painting Bowl { get; } = View.Part("bowl-to-borrow");

    protected override void Build(Set set)
    {
        Meadow(set, 40, 240, 110, 60);
        set.Put(ClearingClay.Stump, 0, 44, 0, scale: 1.2f);
        set.Put(ClearingClay.BearsBowl, -13, 7, -10);
        set.Put(ClearingClay.Bowl(0.5f), -27, 7, 16);
        set.Put(Finds.Garlic, 33, 7, -6, 20, scale: 0.7f);
        set.Put(Finds.Salt, 10, 7, -24, -20, scale: 0.8f);
        // Only this bowl is a piece of its own; the others belong to the background and stay when
        // it is taken.
        set.Apart("bowl-to-borrow", ClearingFinds.WoodenBowl, 17, 7, 10);
    }
}

/// <summary>Somebody has signed it with a paw.</summary>
internal sealed class SackNear() : ClearingView(1150, 790, centimetre: 9.6f, above: 16, far: 200)
{
    /// <summary>
    /// Height of the ground. Since y grows downwards, whatever stands higher has a smaller y.
    /// </summary>
    private const float Soil = 26;

    private static readonly SackNear View = new();
    public static Painting Ground { get; } = View.Background("sack-near");
    public static Painting Flour { get; } = View.Part("small-bag-of-flour");

    protected override void Build(Set set)
    {
        Meadow(set, Soil, 220, 110, 70);
        set.Put(ClearingClay.FlourSack, -16, Soil + 1, -6, -8, scale: 1.5f);
        set.Put(Finds.RollingPin, -38, Soil, 24, 14, scale: 0.8f);
        set.Put(Finds.Garlic, 56, Soil, -14, 20, scale: 0.9f);
        set.Shape(c =>
        {
            // The fractional parts of i * 0.618 and i * 0.7549 scatter the spots evenly and alike
            // on each build. x runs from -6 to 38 and z from 16 to 34; i = 1 gives about x 21.2
            // and z 29.6.
            for (var i = 0; i < 16; i++)        // it has been a windy Tuesday
                c.Ball(Makings.White, new(2 + i * 0.618f % 1 * 44 - 8, Soil, 16 + i * 0.7549f % 1 * 18), new Vector3(2.6f + i % 3, 0.7f, 1.9f));
        });
        set.Apart("small-bag-of-flour", ClearingFinds.Flour, 32, Soil, 12, -14, scale: 1.35f);
    }
}

/// <summary>Four bunches on a string. One of them is asked first by every cook.</summary>
internal sealed class HerbsNear() : ClearingView(1110, 330, centimetre: 12, above: 0, far: 190)
{
    private static readonly HerbsNear View = new();
    public static Painting Ground { get; } = View.Background("herbs-near");
    public static Painting Sage { get; } = View.Part("bunch-of-sage");

    protected override void Build(Set set)
    {
        set.Put(ClearingClay.Trunk(240, 9, 2, 3), -60, 110, -20);
        set.Put(ClearingClay.Trunk(240, 8, -3, 6), 61, 110, -26);
        set.Shape(c =>
        {
            // The string sags: its ends are at -36 and -38, its middle at -27, which is lower.
            c.Bend(ClearingClay.Twine, 0.9f, 0.9f, 0, new(-58, -36, -10), new(-20, -27, 0), new(20, -27, 0), new(60, -38, -16));
            // Three windings, 1.6 apart, around each trunk at the height where the string arrives.
            for (var turn = 0; turn < 3; turn++)
            {
                c.Hoop(ClearingClay.Twine, -38 + turn * 1.6f, 8.6f, 0.8f, -59, -20);
                c.Hoop(ClearingClay.Twine, -40 + turn * 1.6f, 7.8f, 0.8f, 60, -26);
            }
            c.Leaves(ClearingClay.Leafy, new(-46, -60, -30), new(40, 16, 12), 90, 4.4f);
        });
        // The index chooses the bunch and its tilt, and x where it hangs. Only index 1 is the sage
        // that can be taken, so a new order here would change which bunch that is.
        foreach (var (i, x) in new[] { -36f, -11, 14, 38 }.Index())
        {
            if (i == 1)
                set.Apart("bunch-of-sage", ClearingFinds.Bunch(i), x, -27, 2, scale: 1.5f);
            else
                set.Put(ClearingFinds.Bunch(i), x, -28 - MathF.Abs(x) * 0.07f, 1, 0, 0, i * 4 - 6, 1.5f);
        }
    }
}

/// <summary>Onions, cups for guests, a wheel that squeaked.</summary>
internal sealed class ChestNear() : ClearingView(1430, 820, centimetre: 9.4f, above: 40, far: 200)
{
    /// <summary>
    /// The chest, its lids and its contents are all placed from this height, so they move together.
    /// </summary>
    private const float Foot = 34;

    private static readonly ChestNear View = new();
    public static Painting Ground { get; } = View.Background("chest-near");
    public static Painting Lid { get; } = View.Part("chest-lid");
    public static Painting LidUp { get; } = View.Part("chest-lid-up");
    public static Painting Wheel { get; } = View.Part("wheel-in-the-chest");
    public static Painting Ladle { get; } = View.Part("ladle-in-the-chest");

    protected override void Build(Set set)
    {
        Meadow(set, Foot, 240, 150, 80);
        set.Put(ClearingClay.Chest, 0, Foot, 0);
        set.Shape(c =>
        {
            c.Block(Makings.Cloth(new(206, 84, 78)), new(0, Foot - 9, 0), new(70, 8, 34), 3);      // for guests
            // Six stripes from x = -30 to 30. They lie 0.3 higher than the cloth and are 0.2
            // deeper, otherwise their faces would coincide with it and not show clearly.
            for (var i = 0; i < 6; i++)
                c.Block(Makings.White, new(i * 12 - 30, Foot - 9.3f, 0), new(2.4f, 8, 34.2f), 1);
        });
        set.Put(Finds.Yarn, -27, Foot - 13, -8, 20, scale: 0.8f);
        set.Put(Finds.Onion, -27, Foot - 13, 9, 30, scale: 0.75f);
        set.Put(Finds.Onion, -18, Foot - 13, 10, 130, scale: 0.6f);
        set.Apart("wheel-in-the-chest", ClearingFinds.Wheel, -1, Foot - 12, -8, 0, 16, 6);
        set.Apart("ladle-in-the-chest", ClearingFinds.Ladle, 17, Foot - 13, 2, 0, 20, 30);
        // Both lids take the chest's own position, so that either fits it without an offset.
        set.Apart("chest-lid", ClearingClay.ChestLid, 0, Foot, 0);
        set.Apart("chest-lid-up", ClearingClay.ChestLidUp, 0, Foot, 0);
    }
}

/// <summary>A cellar with a current.</summary>
internal sealed class BrookNear() : ClearingView(470, 860, centimetre: 8.6f, above: 27, far: 220)
{
    private static readonly BrookNear View = new();
    public static Painting Ground { get; } = View.Background("brook-near");
    public static Painting Milk { get; } = View.Part("milk-can");
    public static Painting Can { get; } = View.Part("milk-can-below-its-stone");
    public static Painting Stone { get; } = View.Part("stone-on-the-can");

    protected override void Build(Set set)
    {
        // Height of the water's surface: the block of water is 16 high and centred 8 below it.
        // Banks, stones, grass and can are all placed from here.
        const float water = 22;
        set.Shape(c =>
        {
            c.Block(ClearingClay.Moss, new(0, water + 18, -70), new(230, 50, 60), 9);
            c.Block(ClearingClay.Moss, new(0, water + 24, 62), new(200, 40, 40), 9);
            c.Block(ClearingClay.Water.Lit(-0.1f), new(0, water + 8, 0), new(240, 16, 120), 1);
            // Flat streaks at the surface, scattered by fractional parts as the flour is: x from
            // -88 to 92, z from -34 to 34, in four lengths.
            for (var i = 0; i < 22; i++)        // where it runs
                c.Ball(ClearingClay.Water.Lit(i % 3 * 0.08f + 0.02f), new(-88 + i * 0.618f % 1 * 180, water + 0.1f, -34 + i * 0.7549f % 1 * 68), new Vector3(8 + i % 4 * 4, 0.45f, 0.9f));
            for (var i = 0; i < 19; i++)
            {
                // Even stones go to the far side, z from -40 to -32, and odd ones to the near
                // side, z from 34 to 40, so the middle stays free for the can. Stone 3 lies at x =
                // -61.4, z = 40, and stone 4 at x = -51.2, z = -32.
                var (x, z) = (-92 + i * 10.2f, i % 2 == 0 ? -40 + i % 5 * 2f : 40 - i % 3 * 3);
                c.Ball(ClearingClay.Stone.Lit(i * 5 % 7 * 0.05f - 0.14f), new(x, water, z), new Vector3(7 + i * 7 % 5, 5 + i % 3, 6));
            }
            // One stone on each side of the can, which stands at x = 0.
            foreach (var x in new[] { -14f, 15 })
                c.Ball(ClearingClay.Stone.Lit(-0.06f), new(x, water, -4 + x * 0.2f), new Vector3(9, 6, 8));
            c.Grass(new(0, water - 6, -60), 230, 26, 110, 15);
            c.Grass(new(0, water - 6, -92), 230, 6, 90, 22);
            c.Hoop(ClearingClay.Water.Lit(0.14f), water, 15, 0.4f);
        });
        set.Put(Finds.RubberDuck, 47, water + 2, 4, -30, scale: 0.8f);
        set.Apart("milk-can", ClearingFinds.Milk, 0, water + 6, 0, scale: 1.3f);
        // Keep this placement equal to that of "milk-can", or the can will jump when the stone has
        // rolled away.
        set.Apart("milk-can-below-its-stone", ClearingFinds.Milk, 0, water + 6, 0, scale: 1.3f);
        // Modelled around zero and then set 38 above the water, over the can.
        set.Apart("stone-on-the-can", new(c =>
        {
            c.Ball(ClearingClay.Stone.Lit(0.06f), default, new Vector3(18, 7, 14));
            c.Ball(ClearingClay.Stone.Lit(0.1f), new(-6, -3, 2), new Vector3(10, 5, 8), 4);
        }), 2, water - 38, 0);
    }
}
