using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    /// <summary>Over the basin, in a soup kettle.</summary>
    private void AtHeronCrane(Place way, Place far)
    {
        var waits = dock.Part(DockRoom.Kettle).Hidden();
        var crane = ZoomShot(43, way.Area("crane's cab", 340, 150, 360, 540), CraneView.Ground);
        var swing = StepsIn(36, crane);
        var kettle = crane.Part(CraneView.Kettle).Hidden();
        var wheel = crane.Part(CraneView.Wheel).Hidden();
        var (off, on) = (crane.Part(CraneView.BrakeOff).Hidden(), crane.Part(CraneView.BrakeOn));
        var brake = crane.Area("brake", CraneView.BrakeOn.Area).Hidden();
        swing.Drop(CraneWheel, crane.Spot("column", CraneView.Wheel.Area)).Says(Line(29)).Sounds(HouseSounds.MetalClang)
            .Plays(1, clip => clip.Appear(wheel, 0, 0.3f).Turn(wheel, 24, 0.4f, 0.7f).Turn(wheel, 0, 0.7f, 1)).Shows(brake);
        swing.Click(brake).Sounds(HouseSounds.GearTurns)
            .Plays(2, clip => clip.Hide(on, 0.2f).Show(off, 0.2f).Shift(kettle, 0, 520, 0, 0).Show(kettle, 0.3f).Shift(kettle, 0, 0, 0.3f, 1.5f, Ease.OutBack).At(1.2f, Sound(HouseSounds.MetalClang).Play)).Hides(brake, crane).Shows(waits).ThenCloses();
        OverTheBasin(waits, far);
    }

    /// <summary>The heron doesn't even wake up.</summary>
    private void OverTheBasin(Thing kettle, Place far)
    {
        const float from = -43, to = 41, seconds = 3.4f;
        var swings = dock.Part(DockRoom.Swing).Hidden();
        swings.Object.Box!.MovePivot(new(0.5f, 1));
        StepsOn(54, kettle).Click(kettle).Sounds(HouseSounds.Cloth)
            .Plays(seconds, clip => clip.Turn(swings, from, 0, 0).Appear(swings, 0, 0.1f).Vanish(kettle, 0, 0.1f).Turn(swings, from - 3, 0.2f, 0.7f, Ease.InOutSine).At(0.8f, Sound(DockSounds.Whoosh).Play).Turn(swings, to, 0.7f, 2.5f, Ease.InOutSine).Vanish(swings, 2.7f, 3.1f).At(2.7f, Sound(HouseSounds.Footstep1).Play))
            .Hides(kettle, swings).Shows(far).Started.Says(Line(53));
    }
}

/// <summary>Where somebody sits by day: a column without a wheel, an iron brake, and a thermos that is still warm.</summary>
internal sealed class CraneView() : DockView(1100, 300, centimetre: 6.3f, above: 12, far: 300)
{
    private const float Low = 46;

    private static readonly CraneView View = new();
    public static Painting Ground { get; } = View.Background("crane-near");
    public static Painting Wheel { get; } = View.Part("crane-wheel-on-its-column");
    public static Painting BrakeOn { get; } = View.Part("crane-brake-on");
    public static Painting BrakeOff { get; } = View.Part("crane-brake-off");
    public static Painting Kettle { get; } = View.Part("kettle-at-the-crane");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            for (var i = 0; i < 6; i++)
                c.Block(DockClay.Feathers.Lit(i % 2 * 0.05f - 0.2f), new(12 + i * 3, Low + 5, 50 - i * 22), new(280, 10, 21), 1.6f);
            c.Block(DockClay.Enamel, new(-56, -22, -50), new(96, 136, 8), 6);        // the cab's back
            c.Block(new(new(255, 200, 120), Grain.None) { Glow = 0.35f }, new(-56, -42, -45), new(66, 50, 3), 4);
            c.Rod(DockClay.Enamel, 1.8f, 1.8f, 0, new(-56, -66, -43), new(-56, -18, -43));
            for (var i = 0; i < 4; i++)        // nobody is to fall into the basin
                c.Rod(DockClay.Beak, 2.4f, 2.4f, 0, new(8 + i * 36, Low, -58), new(8 + i * 36, Low - 62, -58));
            foreach (var y in new[] { 32f, 62 })
                c.Rod(DockClay.Beak.Lit(0.06f), 2.6f, 2.6f, 0, new(-6, Low - y, -58), new(160, Low - y, -58));
            c.Rod(DockClay.Iron, 4.4f, 3.6f, 0, new(-58, Low, -6), new(-58, -6, 4));        // the column
            c.Block(DockClay.Iron, new(-58, -9, 4), new(17, 13, 13), 2);
            c.Block(DockClay.Iron.Lit(0.16f), new(-58, Low - 2, -6), new(22, 4, 20), 1.4f);
            using (c.At(-58, -9, 9, 0, 12))
                c.Block(Steel.Lit(0.1f), default, new(4.4f, 4.4f, 8), 0.5f);
            c.Block(DockClay.Rust, new(-8, Low - 8, -4), new(16, 18, 24), 3);        // the brake's foot
        });
        set.Put(Finds.Flask, -106, Low, -18, 20, scale: 1.1f);
        set.Put(Finds.Mug, -92, Low, 6, 40);
        set.Apart("crane-wheel-on-its-column", YardFinds.CraneWheel, -58, 18, 14, 0, 12);
        set.Apart("crane-brake-off", Lever(38), -8, Low - 14, 2);
        set.Apart("crane-brake-on", Lever(-24), -8, Low - 14, 2);
        set.Apart("kettle-at-the-crane", DockClay.Kettle, 58, Low, 18, 12, scale: 0.92f);
    }

    private static Sculpture Lever(float roll) => new(c =>
    {
        using var lean = c.At(0, 0, 0, roll: roll);
        c.Rod(DockClay.Iron.Lit(0.2f), 2.6f, 2, 0, new(0, 4, 0), new(0, -48, 0));
        c.Ball(BayClay.Red, new(0, -52, 0), 5);
        c.Rod(DockClay.Iron.Lit(0.3f), 0.9f, 0.9f, 0, new(4, -36, 0), new(6, -50, 0));
    });
}
