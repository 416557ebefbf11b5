/*
 * Builds the wheel-changing puzzle: a close-up of the wheel arch with ordered steps, and the
 * pictures of the car at the roadside that must agree with it. The player drops the jack, three
 * automatic steps lift the car and take the old tyre off, then the player drops the new wheel and
 * clicks the handle. The last click closes the close-up and shows both the air cabinet and the
 * group that SoftWheel built. FlatWheel supplies the paintings: its Build models each part under
 * the same name by which a static property asks for it.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

public sealed partial class Level06Scene
{
    /// <summary>The old wheel comes off by one drag of the jack: the player has done all that before, at the limousine.</summary>
    private ZoomShot AtFlatWheel(Place car, ZoomShot air)
    {
        // The two areas share one rectangle and take turns: this one answers until the new wheel
        // is on, the next one while the car stands on the jack. The last step then hides that one
        // and shows the real air cabinet.
        var noWheelYet = station.Area("air cabinet without a wheel", 955, 425, 130, 230).Says(Line(10))
            .Refuses("Pell_L6_WheelNeedsCar", Wheel);
        var onTheJack = station.Area("air cabinet while she stands on the jack", 955, 425, 130, 230).Says("Pell_L6_OnTheJack")
            .Hidden();
        var flat = car.Part(StationRoom.FlatWheel);
        // This pink wheel stands for the new one while the car is jacked up. SoftWheel makes
        // another from the same painting for the inflated state, so the two are hidden and shown
        // separately.
        var (round, jackedUp) = (car.Part(StationRoom.PinkWheel).Hidden(), car.Part(StationRoom.JackUnderTheCar).Hidden());
        var soft = SoftWheel(car);
        var arch = ZoomShot(4, station.Area("flat wheel", 476, 766, 130, 96), FlatWheel.Ground);
        var change = StepsIn(4, arch, inOrder: true);
        arch.Area(FlatWheel.Lizard).Says("Pell_L6_Lizard");
        var (sill, hub) = (SKRectI.Create(800, 560, 380, 270), SKRectI.Create(230, 290, 480, 480));
        // The tyres belong to the body's group so that lifting the group carries them along. Jack
        // and handle stay outside it, because Lifts and LetsDown take them as separate things.
        var body = arch.Framed("beside the car").Group("car");
        body.Part(FlatWheel.Body);
        var tyre = body.Part(FlatWheel.WheelFlat);
        var looseTyre = body.Part(FlatWheel.WheelLoose).Hidden();
        var newTyre = body.Part(FlatWheel.WheelNew).Hidden();
        var saggingTyre = body.Part(FlatWheel.WheelSoft).Hidden();
        var jack = arch.Part(FlatWheel.Jack).Hidden();
        var handle = arch.Part(FlatWheel.Handle).Hidden();
        // This area overlaps the sill where the jack is dropped (x 900 to 1180, y 630 to 820), so
        // it stays hidden until the new wheel is on.
        var letDown = arch.Area("handle to turn", 900, 630, 300, 190).Hidden();
        change.Drop(Jack, sill).Later().Says(Line(6)).SaysFirst("Pell_L6_WheelFirst")
            .Refuses("Pell_L6_JackFirst", JackHandle, Wrench)
            .Sounds(HouseSounds.MetalClang).Plays(0.5f, clip => clip.Appear(jack)).ThenNext()
            .Started.Calls(Hub.AddCustomStringToSaveData, "IsjockeyDraggedBG1");
        // The handle and the wrench are spent by automatic steps through the script, not dragged.
        // That is why the jack step above refuses both when they are offered.
        change.Automatic().Sounds(HouseSounds.GearTurns).Plays(1.5f, clip => Lifts(clip, body, jack, handle)).Shows(handle)
            .ThenNext().Started.Calls(Hub.AddCustomStringToSaveData, "JockeyRodHasDroppedBg1").Calls(script.UseJackHandle);
        change.Automatic().Sounds(HouseSounds.GearTurns).Plays(0.6f, clip => clip.Vanish(tyre, 0.4f).Appear(looseTyre, 0.4f))
            .ThenNext().Started.Calls(script.UseWrench).Says(Line(8));
        // Once the old tyre has rolled out of view, the roadside picture changes too, so leaving
        // the close-up here shows a jacked car without its flat wheel.
        change.Automatic().Sounds(HouseSounds.MetalClang)
            .Plays(1, clip => clip.Shift(looseTyre, -900, 0, ease: Ease.InQuad)
                .Spin(looseTyre, 200, 0, ease: Ease.InQuad).Vanish(looseTyre, 0.7f))
            .Hides(flat).Shows(jackedUp);
        change.Drop(Wheel, hub).Says(Line(9)).SaysFirst("Pell_L6_JackFirst").Sounds(HouseSounds.MetalClang)
            .Plays(0.6f, clip => clip.Appear(newTyre)).Hides(noWheelYet).Shows(letDown, onTheJack, round);
        // The sagging tyre appears from 0.8 to 1.4 s and the firm one fades from 0.9 to 1.5 s. The
        // overlap keeps the hub from standing bare in between.
        change.Click(letDown).Says("Pell_L6_OnTheJack").Sounds(DesertSounds.Sigh)
            .Plays(1.8f, clip => LetsDown(clip, body, jack, handle).Vanish(newTyre, 0.9f, 1.5f).Appear(saggingTyre, 0.8f, 1.4f))
            .Hides(arch, onTheJack, round, jackedUp).Shows(air, soft).ThenCloses(1.4f)
            .Completed.Says("Pell_L6_WantsAir");
        return arch;
    }

    /// <summary>The limousine's wheel: round, but soft. It swells once the hose has given it air.</summary>
    private Thing SoftWheel(Place car)
    {
        // The group stays hidden until the car is let down. Within it only the soft wheel shows at
        // first, and the round one waits for the swelling clip.
        var group = car.Group("wheel from the limousine").Hidden();
        var round = group.Part(StationRoom.PinkWheel).Hidden();
        var soft = group.Part(StationRoom.SoftWheel).Says("Pell_L6_WantsAir");
        // The round wheel fades in over 0.2 to 1 s while the soft one goes over 0.5 to 1.3 s,
        // which reads as swelling. The script hears of it only on completion.
        StepsOn(23, group).Automatic().Sounds(DesertSounds.Sigh)
            .Plays(1.6f, clip => clip.Vanish(soft, 0.5f, 1.3f).Appear(round, 0.2f, 1))
            .Completed.Calls(script.BG1EngineHasFixedandAirHasFilled);
        // The hose at the car and the one on its hook in CarAndDriver answer the same two signals
        // in opposite ways, so change them together.
        var hose = car.Part(StationRoom.AirHose).Hidden();
        script.BG1SolvingHasCompleted.Shows(hose);
        script.BG1EngineandAirHasFilled.Hides(hose, group);
        return group;
    }
}

/// <summary>Five nuts, a tyre without air, and a sill above a spot for a jack.</summary>
internal sealed class FlatWheel : WheelArch
{
    /// <summary>
    /// Static initialisers run from top to bottom, so View must stay above the paintings made
    /// through it; below them it would still be null.
    /// </summary>
    private static readonly FlatWheel View = new();
    public static Painting Ground { get; } = View.Background("flat-wheel-close-up");
    public static Painting Body { get; } = View.Part("wheel-body");
    public static Painting WheelFlat { get; } = View.Part("wheel-flat");
    public static Painting WheelLoose { get; } = View.Part("wheel-loose");
    public static Painting WheelNew { get; } = View.Part("wheel-new");
    public static Painting WheelSoft { get; } = View.Part("wheel-soft");
    public static Painting Lizard { get; } = View.Detail("flat-wheel-lizard", DesertThings.Lizard);
    public static Painting Jack { get; } = View.Part("wheel-jack");
    public static Painting Handle { get; } = View.Part("wheel-handle");

    protected override Painting Yard => StationRoom.Ground;

    protected override void Build(Set set)
    {
        Sand(set);
        PutBody(set, "wheel-body", DesertCars.Turquoise, DesertCars.Cream);
        // The flag is true for the three tyres that sag and false for the new one. The loose tyre
        // gets null where the others get steel, and has its own small offset.
        PutWheel(set, "wheel-flat", DesertCars.Turquoise.Lit(-0.1f), true, Material.Steel);
        PutWheel(set, "wheel-loose", DesertCars.Turquoise.Lit(-0.1f), true, null, -1.4f, 0.3f);
        PutWheel(set, "wheel-new", DesertCars.Pink, false, Material.Steel);
        PutWheel(set, "wheel-soft", DesertCars.Pink, true, Material.Steel);
        PutJack(set, "wheel-jack");
        PutHandle(set, "wheel-handle");
    }
}
