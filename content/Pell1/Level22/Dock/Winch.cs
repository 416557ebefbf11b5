using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    /// <summary>Tarpaulin off, handle on. What it does is seen from afar.</summary>
    private void AtWinch(ZoomShot winch, Thing covered, Thing handleInRoom, Thing turns)
    {
        var down = StepsIn(47, winch, inOrder: true);
        winch.Area(DockWinch.DryCan).Says("Pell_L22_DryCan");
        var handle = winch.Part(DockWinch.Handle).Hidden();
        var axle = winch.Spot("axle", DockWinch.Axle);
        var tarpaulin = winch.Part(DockWinch.Tarpaulin);
        down.Click(tarpaulin).OrWith(Knife).ByHand().Sounds(HouseSounds.Cloth).Plays(0.9f, clip => clip.Shift(tarpaulin, 30, 120, 0, 0.4f).Shift(tarpaulin, 500, -80, 0.4f, 0.9f).Vanish(tarpaulin, 0.6f, 0.9f)).Hides(covered);
        down.Drop(WinchHandle, axle).Says(Line(31)).SaysFirst("Pell_L22_CoverFirst").Refuses(Line(67), Crank, PumpHandle).Sounds(HouseSounds.MetalClang).Plays(0.7f, clip => clip.Appear(handle, 0, 0.2f)).Hides(winch).Shows(handleInRoom, turns).ThenCloses();
    }

    /// <summary>She comes down on her ropes and sits, with a sigh.</summary>
    private void BoatComesDown(Thing handle, Thing turns, Place boatIsDown, Thing lamp)
    {
        const float begins = 0.6f, lands = 3.4f, seconds = 4.8f;
        var falls = -DockRoom.Falls;
        StepsOn(57, turns).Click(turns).Sounds(DockSounds.WinchRuns)
            .Plays(seconds, clip => clip.Spin(handle, 1080, 0, lands).At(2, Sound(DockSounds.WinchRuns).Play)
                .Shift(boat.Hangs, 0, 8, 0, begins).Shift(boat.Slings, 0, 8, 0, begins).Shift(boat.Hangs, 0, falls, begins, lands, Ease.InOutSine).Shift(boat.Slings, 0, falls, begins, lands, Ease.InOutSine).Shift(boat.Rope, 0, 8, 0, begins).Shift(boat.Rope, 0, falls, begins, lands, Ease.InOutSine)
                .At(lands - 0.1f, Sound(DockSounds.Sigh).Play).Hide(boat.Hangs, lands).Show(boat.IsDown, lands).Shift(boat.Slings, 0, 40, lands + 0.3f, seconds, Ease.InQuad).Vanish(boat.Slings, seconds - 0.4f, seconds).Shift(boat.Rope, 0, 40, lands + 0.3f, seconds, Ease.InQuad).Vanish(boat.Rope, seconds - 0.4f, seconds))
            .Hides(turns).Shows(lamp, boatIsDown);
    }
}

internal sealed class DockWinch() : DockView(1350, 520, centimetre: 8.6f, above: 10, far: 280)
{
    private const float Low = 42;

    /// <summary>Where the square axle is in the picture.</summary>
    public static readonly SkiaSharp.SKRectI Axle = new(500, 300, 780, 560);

    private static readonly DockWinch View = new();
    public static Painting Ground { get; } = View.Background("winch-near");
    public static Painting DryCan { get; } = View.Detail("dry-oil-can");
    public static Painting Handle { get; } = View.Part("handle-on-the-winch");
    public static Painting Tarpaulin { get; } = View.Part("tarpaulin-near");

    protected override void Build(Set set)
    {
        Quay(set, Low, 300, 150);
        set.Put(DockClay.Winch, 0, Low, 0);
        set.Shape(c => c.Rod(DockClay.Rope, 2.4f, 2.4f, 0, new(18, Low - 72, 0), new(120, -130, -40)));
        set.Named("dry-oil-can", Finds.OilCan, 60, Low, 24, -30, scale: 1.1f);
        set.Put(Finds.Sandwich, -58, Low, 26, 20, scale: 1.2f);
        set.Apart("handle-on-the-winch", YardFinds.WinchHandle, 0, Low - 56, 40, scale: 0.8f);
        set.Apart("tarpaulin-near", DockClay.WinchCovered, 0, Low, 0);
    }
}
