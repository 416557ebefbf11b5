/*
 * Runs the repair and use of the hoist, and models it from near. Rods give the basket a floor and
 * Wheel goes on the hook, both through the mend step; Rope and at last Scratcher, given to the
 * bear, have steps of their own. What changes in the close view is repeated on the cliff by hidden
 * parts that the same step shows, so both pictures have to be kept in pairs. The steps also report
 * to story and script as they start, and the last one again when it is completed.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_23;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>He sits beside the hoist as soon as he is free; the one from near is seen when she bends over the basket.</summary>
    private Thing bearWaits = null!, bearIsNear = null!;

    /// <summary>A floor, a wheel, a rope, and somebody strong.</summary>
    private void AtHoist()
    {
        // The two states of the basket as seen from the cliff; the mend step swaps them along with
        // the close ones.
        var (lying, standing) = (cliff.Part(CliffRoom.NoFloor), cliff.Part(CliffRoom.WithFloor).Hidden());
        var (wheelAfar, rope) = (AsTheBarShows(cliff, Wheel, SKRectI.Create(1176, 282, 62, 62)), cliff.Part(CliffRoom.Rope).Hidden());
        bearWaits = cliff.Part(CliffRoom.BearWaits).Says(Line(67)).Hidden();
        TapDecoration<TapandPlay_1>(bearWaits, ShakeEffect.ShakeScale, CageSounds.Hum);

        var hoist = ZoomShot(6, cliff.Area("hoist", 1096, 676, 280, 170).AlsoTouchedAt(SKRectI.Create(1166, 180, 140, 496)), HoistNear.Ground);
        var (climb, throwRope, mend) = (StepsIn(5, hoist).AlsoOn(bearWaits), StepsIn(3, hoist), StepsIn(4, hoist));
        bearIsNear = hoist.Part(HoistNear.Bear).Hidden();
        var (floor, wheel, over) = (hoist.Part(HoistNear.WithFloor).Hidden(), AsTheBarShows(hoist, Wheel, HoistNear.WheelAt), hoist.Part(HoistNear.Rope).Says(Line(8)).Refuses(Line(8)).Hidden());
        // Added only here because floor and wheel did not exist yet when throwRope was made. Both
        // are hidden until mend brings them up.
        throwRope.AlsoOn(floor).AlsoOn(wheel);
        var hole = hoist.Part(HoistNear.NoFloor);
        hoist.Greets(Line(66), of: hole);

        // Two moments are reported apart: the climb when the step starts, the cutscene only once
        // it is completed. Swapping them would start the cutscene before the step has run.
        var pull = climb.Drop(Scratcher, HoistNear.Bear).Later().Says(Line(8)).Quietly().SaysFirst(Line(66)).Hides(hoist).ThenCloses();
        pull.Started.Calls(story.VelmiraClimpedAway);
        pull.Completed.Calls(story.BG1CutscneHasStarted);
        throwRope.Drop(Rope, HoistNear.Rope).Later().Says(Line(7)).Quietly().SaysFirst(Line(68)).Sounds(HouseSounds.Cloth)
            .Plays(0.8f, clip => clip.Appear(over, 0.1f, 0.6f)).Shows(rope).Started.Calls(script.BG1RopeHasDroppedFinal);
        // The hole fades until 0.5 and the floor comes from 0.3, so they overlap. This drop and
        // the wheel's call the same script method, so a change there touches both.
        mend.Drop(Rods, HoistNear.NoFloor).Says(Line(5)).Sounds(HouseSounds.Cloth)
            .Plays(1, clip => clip.Vanish(hole, 0.1f, 0.5f).Appear(floor, 0.3f, 0.8f)).Hides(lying).Shows(standing).Started.Calls(script.BG1RopeDropThetree);
        // The wheel is there by 0.3, swings to 14 by 0.45 and is back at 0 by 0.7, the end of the
        // clip.
        mend.Drop(Wheel, HoistNear.EmptyHook).Says(Line(6)).Sounds(HouseSounds.MetalClang)
            .Plays(0.7f, clip => clip.Appear(wheel, until: 0.3f).Turn(wheel, 14, 0.3f, 0.45f).Turn(wheel, 0, 0.45f, 0.7f)).Shows(wheelAfar).Started.Calls(script.BG1RopeDropThetree);
    }

    /// <summary>Something from another room where it was put: the picture that the bar has of it.</summary>
    private Thing AsTheBarShows(Place place, int item, SKRectI at)
    {
        // The inventory must already exist and know the item, as both results are used at once.
        // Its name also becomes the name of the spot.
        var found = Hub.InventoryObjectManager!.FindInventoryObject(item)!;
        var thing = place.Spot(found.Name, at);
        // The image takes no hits, so it does not catch what is dropped or tapped there, and it is
        // made fully opaque before the whole thing is hidden.
        var picture = thing.Object.GetOrAdd<Image>();
        (picture.Picture, picture.TakesHits, picture.Opacity) = (found.Sprite, false, 1);
        return thing.Hidden();
    }
}

/// <summary>Below the brow: a basket that one can look through, a hook that has nothing to do, and between them a lot of evening.</summary>
internal sealed class HoistNear() : CliffView(1130, 570, centimetre: 2.9f, above: 7, far: 620)
{
    private const float Floor = 116;

    /// <summary>
    /// The basket, the ring on the beam and the rope take their place from this point, so moving it
    /// moves them too. It stands above View so that it is set before any painting is made.
    /// </summary>
    private static readonly Vector3 Hook = new(-42, -98, 0);

    private static readonly HoistNear View = new();
    public static Painting Ground { get; } = View.Background("hoist-near");
    public static Painting NoFloor { get; } = View.Part("basket-lies-there");
    public static Painting WithFloor { get; } = View.Part("basket-stands-there");
    public static Painting EmptyHook { get; } = View.Detail("hook-of-the-hoist");
    public static Painting Rope { get; } = View.Part("rope-over-the-wheel");
    public static Painting Bear { get; } = View.Part("bear-beside-the-basket");
    /// <summary>
    /// In measures of the picture, not of the set, so it does not follow Hook by itself. It is
    /// square like the 62 by 62 spot on the cliff, at twice the size.
    /// </summary>
    public static SKRectI WheelAt { get; } = SKRectI.Create(443, 152, 124, 124);

    protected override void Build(Set set)
    {
        set.Reach = 40;
        Moss(set, Floor, 560, 260, 18, 13);
        set.Shape(c =>
        {
            // Seven rocks from the ground up. Their left edges go from 134 at the bottom and 166
            // above it to 35 at the top, which makes the brow hang over towards the hook.
            foreach (var (i, (x, y, wide)) in new[] { (184f, 92f, 100f), (206, 54, 80), (198, 16, 90), (180, -24, 120), (160, -66, 160), (146, -106, 190), (140, -146, 210) }.Index())
                using (c.At(x, y, -50, i * 5 % 9 - 4, 0, i * 7 % 7 - 3))
                {
                    c.Block(CliffClay.Granite.Lit(i % 3 * 0.06f - 0.1f), default, new(wide, 46, 120), 14, i == 0 ? 0 : 5);
                    c.Block(CliffClay.Granite.Lit(i % 3 * 0.06f - 0.1f), new(wide * 0.2f, 4, 12), new(wide * 0.6f, 36, 110), 13, 8);
                }
            c.Rod(CliffClay.Grey, 7, 6, 0, new(110, -124, 0), new(-66, -119, 0));
            c.Rod(CliffClay.Grey.Lit(-0.1f), 4.4f, 4.4f, 0, new(76, -86, 0), new(28, -120, 0));
            using (c.At(Hook.X, -120, 0, 90))
                c.Ring(CliffClay.Iron, default, 7, 2);
        });
        // Named and fetched with Detail, where the pieces that come and go use Apart and Part. Its
        // upper end is at -98 - 16 = -114, just within the ring of radius 7 around -120.
        set.Named("hook-of-the-hoist", new(c => c.Bend(CliffClay.Iron, 2.4f, 1.8f, 0, new(0, -16, 0), new(0, -4, 0), new(-6, 6, 0), new(0, 13, 0), new(7, 8, 0), new(8, 0, 0))), Hook.X, Hook.Y, 0);
        set.Apart("bear-beside-the-basket", Kit.Bear.Sitting, 92, Floor, 20, -16);
        set.Apart("basket-lies-there", CliffClay.BasketWithoutFloor, Hook.X, Floor, 0, 10);
        set.Apart("basket-stands-there", CliffClay.BasketWithFloor, Hook.X, Floor, 0, 10, scale: 0.86f);
        set.Apart("rope-over-the-wheel", new(c =>
        {
            // The middle of the wheel, -73. The rope passes it at 11 to the left, above and to the
            // right, so it lies in a half circle over the rim.
            var y = Hook.Y + 25;
            c.Bend(CliffClay.Hemp, 2, 2, 0, new(0, Floor - 146, 2), new(-10, y + 10, 4), new(-11, y, 5), new(0, y - 11, 6), new(11, y, 5), new(16, y + 20, 5), new(50, 26, 12), new(66, 52, 34));
            // Begins at the very point where the first length ends, (66, 52, 34); change one and
            // the rope breaks there.
            c.Bend(CliffClay.Hemp, 2, 2, 0, new(66, 52, 34), new(70, 80, 40), new(60, Floor - 2, 60), new(86, Floor - 2, 76), new(110, Floor - 2, 70));
        }), Hook.X, 0, 0);
    }
}
