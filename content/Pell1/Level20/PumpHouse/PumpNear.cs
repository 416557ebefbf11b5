using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private void AtPump()
    {
        var onIt = pumpHouse.Part(PumpRoom.HandleOnThePump).Hidden();
        var pump = ZoomShot(5, pumpHouse.Area(PumpRoom.Pump), PumpNear.Ground);
        var work = StepsIn(5, pump, inOrder: true);
        var (bare, wheel) = (pump.Part(PumpNear.Wheel), pump.Part(PumpNear.WheelWithHandle).Hidden());
        TurnsAbout(wheel, PumpNear.WheelWithHandle, PumpNear.Axle);
        var handle = pump.Part(PumpNear.Handle).Hidden();
        work.Drop(PumpHandle, PumpNear.Wheel).Says(Line(11)).Sounds(Kit.Sound.HouseSounds.MetalClang).Plays(0.8f, clip => clip.Show(handle).Shift(handle, 160, -60, 0, 0).Shift(handle, 0, 0, 0, 0.5f, Ease.InQuad).Show(wheel, 0.6f).Hide(bare, 0.6f).Hide(handle, 0.62f)).Shows(onIt);
        work.Click(wheel).Sounds(MarshSounds.Pump).Plays(2.8f, clip => clip.Turn(wheel, -360, 0, 0.9f, Ease.InOutSine).Turn(wheel, -720, 0.9f, 1.8f, Ease.InOutSine).Turn(wheel, -1080, 1.8f, 2.7f, Ease.InOutSine))
            .Hides(pump).ThenCloses().Started.Calls(script.BG2OnCenterDoorProcessesDone);
    }

    /// <summary>Behind the glass the water sinks, stair by stair. The door at its foot hears a collar, and goes up.</summary>
    private void TheStair()
    {
        var intoHall = pumpHouse.Way("into the hall", hall, PumpRoom.Stairwell.Left, PumpRoom.Stairwell.Top, PumpRoom.Stairwell.Width, PumpRoom.Stairwell.Height).Hidden();
        var well = pumpHouse.Framed("stairwell", PumpRoom.Stairwell);
        var door = well.Part(PumpRoom.DoorShut);
        var water = well.Part(PumpRoom.Water).Touchable().Says(Line(12)).Refuses(Line(12));
        var bubbles = Bubbles(well, PumpRoom.Stairwell.Left + 60, PumpRoom.Stairwell.Top + 230, PumpRoom.Stairwell.Width - 120, 250);
        StepsOn(6, pumpHouse.Group("stair")).Automatic().Sounds(MarshSounds.WaterSinks).Plays(5.4f, clip =>
        {
            for (var step = 0; step < 6; step++)
                clip.Hide(bubbles, 0.1f).Shift(water, 0, -62 * (step + 1), step * 0.6f, step * 0.6f + 0.5f, Ease.InOutSine);
            clip.At(4, Sound(Level19.WorkshopSounds.DoorRises).Play).Shift(door, 0, 210, 4, 5.2f, Ease.InOutSine).Vanish(door, 5, 5.3f);
        }).Hides(water, bubbles).Shows(intoHall).Completed.Says(Line(69));
    }
}

/// <summary>A wheel as high as a child, and in its middle a square that wants something.</summary>
internal sealed class PumpNear() : PumpView(1240, 330, centimetre: 8.4f, above: 2, far: 320)
{
    public static readonly SKPoint Axle = new(CloseUp.Width / 2f, CloseUp.Height / 2f);

    private static readonly PumpNear View = new();
    public static Painting Ground { get; } = View.Background("pump-near");
    public static Painting Wheel { get; } = View.Part("wheel-without-handle");
    public static Painting WheelWithHandle { get; } = View.Part("wheel-with-handle");
    public static Painting Handle { get; } = View.Part("handle-comes");

    protected override void Behind(Painter p) => p.BlurredAround(PumpRoom.WithoutPump, 1240, 330, 2);

    protected override void Build(Set set)
    {
        set.Put(PumpClay.Pump(hasWheel: false), -PumpClay.Axle.X, -PumpClay.Axle.Y, -PumpClay.Axle.Z);
        set.Apart("wheel-without-handle", PumpClay.Wheel(), 0, 0, 0);
        set.Apart("wheel-with-handle", PumpClay.Wheel(24), 0, 0, 0);
        set.Apart("handle-comes", PumpClay.Handle, 0, -1, 12, 0, 0, 24);
    }
}
