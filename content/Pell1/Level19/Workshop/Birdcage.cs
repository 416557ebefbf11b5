/*
 * Lets the player fetch a birdcage down with a pole, unlock it with the key and take the bottle
 * out. AtBirdcage wires the two steps, and Birdcage models the cage as a row of pictures from high
 * to low, an open one, the bottle and the pole. The same cage shape also serves the room through
 * Hanging. Clip and pictures share Fall, so pole and cage move by the same distance.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level19.WorkshopClay;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    /// <summary>A bottle is behind bars, and nobody says what it did.</summary>
    private void AtBirdcage()
    {
        // One cage in three states for the room, with one visible at a time: the pole swaps high
        // for low, the key swaps low for open.
        var (far, near, empty) = (workshop.Part(CollarWorkshop.CageHigh), workshop.Part(CollarWorkshop.CageLow).Hidden(), workshop.Part(CollarWorkshop.CageOpen).Hidden());
        var view = ZoomShot(43, workshop.Area("cage", CollarWorkshop.Cage), Birdcage.Ground);
        // In order, because the key goes to the lowest picture of the cage, which is hidden until
        // the pole has brought it down.
        var lower = StepsIn(29, view, inOrder: true);
        Thing[] comes = [.. Birdcage.Hangs.Select((look, i) => i == 0 ? view.Part(look) : view.Part(look).Hidden())];
        var open = view.Part(Birdcage.Open).Hidden();
        var bottle = view.Collectable(YellowBottle, Birdcage.Bottle).Hidden();
        bottle.Taken.Says(Line(44));
        var pole = view.Part(Birdcage.Pole).Hidden();
        // The pole starts 420 below its place, reaches the cage at 0.6 s, comes down with it by
        // Fall from 0.8 to 1.7 s, and leaves downwards. The cage frames run over the same span,
        // and the pole goes at an even pace because the frames are evenly spaced too; another
        // easing would pull the two apart.
        lower.Drop(Pole, Birdcage.Hangs[0]).Says(Line(42)).Sounds(WorkshopSounds.Chain).Plays(2.2f, clip => clip
            .Show(pole).Shift(pole, 0, -420, 0, 0).Shift(pole, 0, 0, 0, 0.6f).Shift(pole, 0, -Birdcage.Fall, 0.8f, 1.7f, Ease.Linear).Shift(pole, 0, -700, 1.8f, 2.2f).Hide(pole, 2.2f)
            .Frames(comes, 0.8f, 1.7f)).Hides(far).Shows(near);
        // The locked cage goes and the open one and the bottle come at the same 0.7 s, so there is
        // no moment without a cage.
        lower.Drop(CageKey, Birdcage.Hangs[^1]).Says(Line(43)).SaysFirst(Line(42)).Sounds(HouseSounds.KeyInLock)
            .Plays(1, clip => clip.Hide(comes[^1], 0.7f).Show(open, 0.7f).Show(bottle, 0.7f)).Hides(near).Shows(empty);
    }
}

/// <summary>For something that smelt. It hangs high, and has a perch all the same.</summary>
internal sealed class Birdcage() : WorkshopView(400, 320, centimetre: 10, above: 2, far: 200)
{
    /// <summary>How far it comes down, in pixels.</summary>
    public const int Fall = 260;

    private const float Foot = 5;

    /// <summary>
    /// The number of pictures for the way down. It has to be at least 2, since Build divides by
    /// Steps - 1.
    /// </summary>
    private const int Steps = 8;

    private static readonly Birdcage View = new();
    public static Painting Ground { get; } = View.Background("birdcage");

    /// <summary>From high to low.</summary>
    public static Painting[] Hangs { get; } = [.. Enumerable.Range(0, Steps).Select(i => View.Part($"cage-comes-down-{i}"))];
    public static Painting Open { get; } = View.Part("cage-stands-open");
    public static Painting Bottle { get; } = View.Part("bottle-behind-bars");
    public static Painting Pole { get; } = View.Part("pole-reaches-up");

    /// <summary>On its chain, for the room: the chain begins at 0.</summary>
    public static Sculpture Hanging(float chain, bool isOpen = false) => new(c =>
    {
        c.Chain(Brass.Lit(-0.1f), 1.5f, default, new(0, chain, 0));
        // Cage has its floor at 0 and its ring 39 higher, so a floor at chain + 39 brings the ring
        // to the end of the chain.
        using (c.At(0, chain + 39, 0))
            Cage(c, isOpen);
        if (!isOpen)
            using (c.At(0, chain + 36, 0, scale: 0.8f))
                c.Put(WorkshopFinds.YellowBottle);
    });

    /// <summary>Its floor is at 0, its ring 39 above it.</summary>
    private static void Cage(Clay c, bool isOpen)
    {
        c.Turned(Gold, "M0 0L15 0L16 -2L15 -3L0 -3Z", 0.5f);
        foreach (var (y, radius) in new[] { (-12f, 14.6f), (-23, 14.2f) })
            c.Hoop(Gold, y, radius, 0.6f);
        for (var i = 0; i < 16; i++)
        {
            // Leaves out bars 0, 1 and 15, at 0, 22.5 and -22.5 degrees. Bar 0 is at the front,
            // where sine is 0 and cosine 1, so the gap faces the viewer.
            if (isOpen && (i < 2 || i == 15))
                continue;
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
            c.Bend(Gold.Lit(i % 2 * 0.06f), 0.46f, 0.46f, 0, new(sin * 14.6f, -2, cos * 14.6f), new(sin * 14.2f, -23, cos * 14.2f), new(sin * 9, -32, cos * 9), new(0, -36, 0));
        }
        c.Ball(Gold.Lit(0.1f), new(0, -36, 0), 1.7f);
        c.Ring(Gold, new(0, -38.4f, 0), 1.6f, 0.5f);
        // Hinged at x -5.4, close to where bar 15 would stand (-5.6), and turned outwards. Four
        // rods at steps of 3.4 make it 10.2 wide, which nearly fills the gap.
        if (isOpen)        // its little door
            using (c.At(-5.4f, -3, 14.4f, -70))
            {
                for (var i = 0; i < 4; i++)
                    c.Rod(Gold, 0.5f, 0.5f, 0, new(i * 3.4f, 0, 0), new(i * 3.4f, -20, 0));
                foreach (var y in new[] { 0, -10, -20 })
                    c.Rod(Gold, 0.6f, 0.6f, 0, new(0, y, 0), new(10.2f, y, 0));
            }
        else
        {
            c.Bend(Tin, 0.6f, 0.6f, 0, new(-1.8f, -13, 15.6f), new(-1.8f, -16.4f, 15.6f), new(0, -17.6f, 15.6f), new(1.8f, -16.4f, 15.6f), new(1.8f, -13, 15.6f));
            c.Block(Tin, new(0, -10.6f, 15.8f), new(6, 5.4f, 2.4f), 0.8f);
            c.Ball(Makings.Dark, new(0, -10.6f, 17), new Vector3(0.7f, 1.1f, 0.4f));
        }
    }

    protected override void Build(Set set)
    {
        set.Reach = 14;
        // The fixed upper chain ends at -34, where the ring of the highest cage is: Foot - 39.
        // What is missing below that, each picture brings along.
        set.Shape(c => c.Chain(Brass.Lit(-0.1f), 1.5f, new(0, -60, 0), new(0, -34, 0)));
        for (var i = 0; i < Steps; i++)
        {
            // Runs from 0 for the first picture to exactly 26 for the last; picture 3 gives 26 * 3
            // / 7, about 11.1. The cage is set lower by this much and gets as much chain on top,
            // so the chain still begins at -34.
            var low = Fall / 10f * i / (Steps - 1);
            set.Apart($"cage-comes-down-{i}", new(c => Locked(c, low)), 0, Foot + low, 0);
        }
        set.Apart("cage-stands-open", new(c =>
        {
            c.Chain(Brass.Lit(-0.1f), 1.5f, new(0, -39 - Fall / 10f, 0), new(0, -40, 0));
            Cage(c, isOpen: true);
        }), 0, Foot + Fall / 10f, 0);
        // The same height and scale as the bottle inside Locked, lowered by the full 26, so the
        // bottle does not jump when the takeable one replaces the drawn one.
        set.Apart("bottle-behind-bars", WorkshopFinds.YellowBottle, 0, Foot - 3 + Fall / 10f, 2, scale: 0.8f);
        set.Apart("pole-reaches-up", new(c =>
        {
            c.Rod(Oak, 1.5f, 1.7f, 0, default, new(0, 70, 0));
            c.Turned(Brass, "M0 3L2 3L1.8 -2L0 -3Z", 0.4f);
            c.Bend(Brass, 0.9f, 0.8f, 0, new(0, -2, 0), new(0, -7, 0), new(-3, -10, 0), new(-6, -7, 0), new(-5, -4.6f, 0));
        }), 9, Foot - 25, 20);
    }

    /// <param name="low">How much chain there is above it.</param>
    private static void Locked(Clay c, float low)
    {
        if (low > 0)
        {
            c.Chain(Brass.Lit(-0.1f), 1.5f, new(0, -39 - low, 0), new(0, -40, 0));
            c.Rod(Brass.Lit(-0.3f), 0.6f, 0.6f, 0, new(0, -39 - low, 0), new(0, -39, 0));        // or the measured part would end at a gap
        }
        using (c.At(0, -3, 0, scale: 0.8f))
            c.Put(WorkshopFinds.YellowBottle);
        Cage(c, isOpen: false);
    }
}
