/*
 * Strips the pink limousine of its wheel, and paints the close-up where that happens. The steps
 * run in a fixed order: set the jack, fit its handle, loosen the wheel with the wrench, and, once
 * the wheel is taken, click the jack to let the car down. The yard keeps up through its own
 * pictures: on wheels, jacked up, wheel gone, and at last on bricks. The Limousine class supplies
 * the layers that these steps show, hide and move.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    private void AtLimousine()
    {
        // Car, wheel and jacked-up part share a group, so the last step clears them all with one
        // Hides before the bricks appear.
        var onWheels = scrapyard.Group("limousine on its wheels");
        onWheels.Part(ScrapyardRoom.LimousineOnWheels);
        var (there, jackedUp) =
            (onWheels.Part(ScrapyardRoom.LimousineWheel), onWheels.Part(ScrapyardRoom.LimousineJacked).Hidden());
        var onBricks = scrapyard.Part(ScrapyardRoom.LimousineOnBricks).Hidden();
        var limousine = ZoomShot(12, scrapyard.Area("limousine", 780, 640, 390, 186), Limousine.Ground)
            .Stays();     // the jack is still in it
        var sits = scrapyard.Area("limousine on bricks", 780, 640, 390, 186).Says("Pell_L6_SheSits").Hidden();
        var strip = StepsIn(9, limousine, inOrder: true);
        limousine.Area(Limousine.Lizard).Says("Pell_L6_Lizard");
        // The two targets do not overlap: the hub ends at x 710, the sill begins at 800. A dropped
        // tool can only mean one of them.
        var (sill, hub) = (SKRectI.Create(800, 560, 380, 270), SKRectI.Create(230, 290, 480, 480));
        // Body and both wheels share this group, so the lift moves them as one, while jack and
        // handle stay outside it and are passed separately.
        var body = limousine.Framed("beside the car").Group("car");
        body.Part(Limousine.Body);
        // One wheel, two paintings: tight cannot be taken, and the wrench step swaps it for the
        // one that can.
        var wheel = body.Collectable(Wheel, Limousine.Wheel).Hidden();
        var tight = body.Part(Limousine.WheelOn);
        var jack = limousine.Part(Limousine.Jack).Hidden();
        var handle = limousine.Part(Limousine.Handle).Hidden();
        var free = limousine.Area("jack to take", 840, 620, 340, 200).Hidden();
        // Taking the wheel is what uncovers the jack's click area, so the last step cannot come
        // before it.
        wheel.Shows(free).Hides(there);
        strip.Drop(Jack, sill).Says(Line(20)).Refuses("Pell_L6_JackFirst", JackHandle, Wrench)
            .Refuses("Pell_L6_SlowRust", Oil, OilTin).Sounds(HouseSounds.MetalClang)
            .Plays(0.5f, clip => clip.Appear(jack))
            .Shows(jackedUp);
        strip.Drop(JackHandle, sill).Says(Line(7)).Refuses("Pell_L6_SlowRust", Oil, OilTin).Sounds(HouseSounds.GearTurns)
            .Plays(1.5f, clip => Lifts(clip, body, jack, handle)).Shows(handle);
        strip.Drop(Wrench, hub).Says(Line(21)).Refuses("Pell_L6_SmallSpanner", Spanner)
            .Refuses("Pell_L6_SlowRust", Oil, OilTin).Sounds(HouseSounds.GearTurns)
            .Hides(tight).Shows(wheel);
        // The car comes down only now. The script's tyre call is made here as well as when the
        // wheel is taken.
        strip.Click(free).Says("Pell_L6_JackToo").Sounds(DesertSounds.Sigh)
            .Plays(1.2f, clip => LetsDown(clip, body, jack, handle))
            .Hides(onWheels, jack, handle, free).Shows(onBricks, sits).Started
            .Calls(script.BG2TwoObjectsHaveCollectedAgain).Calls(script.BG2TyreAndotherObjectsHaveCollected)
            .Says(Line(22));
        wheel.Taken.Calls(Sound(DesertSounds.Sigh).Play).Says("Pell_L6_AirLeaves").Calls(script.BG2TyreAndotherObjectsHaveCollected);
    }
}

/// <summary>A pink wing, and the wheel that fits.</summary>
internal sealed class Limousine : WheelArch
{
    private static readonly Limousine View = new();
    public static Painting Ground { get; } = View.Background("limousine-close-up");
    public static Painting Body { get; } = View.Part("limousine-body");
    public static Painting WheelOn { get; } = View.Part("limousine-wheel-on");
    public static Painting Wheel { get; } = View.Part("limousine-wheel");
    /// <summary>
    /// The lizard gets its sculpture right here, so Build has no layer for it.
    /// </summary>
    public static Painting Lizard { get; } = View.Detail("limousine-lizard", DesertThings.Lizard);
    public static Painting Jack { get; } = View.Part("limousine-jack");
    public static Painting Handle { get; } = View.Part("limousine-handle");

    protected override Painting Yard => ScrapyardRoom.Ground;

    protected override void Build(Set set)
    {
        Sand(set);
        PutBody(set, "limousine-body", DesertCars.Pink.Lit(-0.06f), new(232, 204, 198));
        PutWheel(set, "limousine-wheel-on", DesertCars.Pink, false, Material.Copper.Of(new(170, 92, 58)));
        PutWheel(set, "limousine-wheel", DesertCars.Pink, false, null, -0.8f, 0.4f);
        PutJack(set, "limousine-jack");
        PutHandle(set, "limousine-handle");
    }
}
