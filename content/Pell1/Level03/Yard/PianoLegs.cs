/*
 * Frees the door in two steps: the strap is dropped on the piano in its near view, then a click on
 * the crane lever lifts the piano away. Both steps swap paintings and areas, with the later ones
 * lying hidden from the start. At the end the seized door, handed in by the caller, is shown.
 * PianoLegs models the near view with its hook and, set apart, the straps.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtPianoLegs(ZoomShot seized)
    {
        var behind = yard.Area("door behind the piano", 1160, 320, 220, 470).Says(Line(0));
        var (piano, lifted) = (yard.Part(YardRoom.Piano), yard.Part(YardRoom.PianoInTheAir).Hidden());
        var hook = yard.Part(YardRoom.Hook).Says(Line(1)).Refuses("Pell_L3_StrapFirst", Strap);
        var buckled = yard.Part(YardRoom.PianoOnHook).Says("Pell_L3_Strapped").Hidden();
        TapDecoration(lifted.Says("Pell_L3_Hangs"), ShakeEffect.ShakeRotation, QuaySounds.PianoHangs);
        var idle = yard.Area("lever of the empty hook", 440, 640, 120, 160).Says(Line(1)).Refuses("Pell_L3_StrapFirst", Strap);
        // The lever has the same rectangle as idle, so just one of them may be shown at a time;
        // the strap step swaps them.
        var (grip, lever) = (yard.Part(YardRoom.CraneGrip), yard.Area("crane lever", 440, 640, 120, 160).Hidden());
        var waits = Sparkle(yard, 500, 700).Hidden();
        var legs = ZoomShot(1, yard.Area("piano before the door", 1060, 560, 410, 260), PianoLegs.Ground);
        legs.Area(PianoLegs.Hook).Says(Line(1));
        var strapped = legs.Part(PianoLegs.Strap).Hidden();
        StepsIn(2, legs).Drop(Strap, SKRectI.Create(180, 160, 900, 500)).Says(Line(0)).Refuses(Line(2)).Sounds(HouseSounds.Cloth)
            .Plays(0.7f, clip => clip.Appear(strapped)).Hides(legs, idle, hook, behind).Shows(buckled, lever, waits).ThenCloses(1.2f)
            .Completed.Says("Pell_L3_Strapped");
        // The standing piano is gone by 0.3, when the buckled one starts to move. The hanging one
        // is fully there at 3.9 while the buckled one fades until 4.1, so there is no moment
        // without a piano. Change these times together and keep them within the 4.2 of the clip.
        StepsOn(6, yard.Group("crane")).Click(lever).Sounds(QuaySounds.PianoRises)
            .Plays(4.2f, clip => clip.Shift(grip, 0, 44, 0, 0.3f).Vanish(piano, 0, 0.3f)
                .Shift(buckled, 0, 300, 0.3f, 2, Ease.InOutSine)
                .Shift(buckled, -500, 345, 2, 3.6f, Ease.InOutSine).Scale(buckled, 0.405f, 2, 3.6f, Ease.InOutSine)
                .At(3.5f, Sound(QuaySounds.PianoHangs).Play).Appear(lifted, 3.6f, 3.9f).Vanish(buckled, 3.8f, 4.1f))
            .Hides(lever, waits).Shows(seized).Completed.Says(Line(3));
    }
}

/// <summary>A grand piano from near. Above it hangs an empty hook.</summary>
internal sealed class PianoLegs() : SmallSet(QuayLight.Yard, centimetre: 5.5f, above: 14, far: 330)
{
    /// <summary>
    /// Piano and straps share this floor height and turn, or the straps would not lie on the piano.
    /// </summary>
    private const float Street = 64, Turned = 40;

    private static readonly PianoLegs View = new();
    public static Painting Ground { get; } = View.Background("piano-legs");
    public static Painting Strap { get; } = View.Part("piano-legs-strap");
    public static Painting Hook { get; } = View.Detail("piano-legs-hook");

    protected override void Behind(Painter p) => p.Blurred(YardRoom.Ground, -1420, -590, 1.6f, 5);

    protected override void Build(Set set)
    {
        set.Shape(QuaySets.Cobbles(Street, 2));
        set.Put(GrandPiano.Whole, 0, Street, 0, Turned);
        set.Named("piano-legs-hook", GrandPiano.Hook, 4, -46, 0);
        set.Put(Furniture.Stool, -84, Street, 62, 20);
        set.Apart("piano-legs-strap", GrandPiano.Straps, 0, Street, 0, Turned);
    }
}
