using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    private Solving lanterns = null!;

    /// <summary>A row of animals walks home, and each carries a lantern. The poster shows them on their way out.</summary>
    private void AtGate(Place night, Thing shut, Thing open)
    {
        night.Collectable(Lantern, PalmHouse.Lantern);
        var poster = ZoomShot(35, night.Area(PalmHouse.Poster), PosterView.Ground);
        var gate = ZoomShot(36, night.Area("plate of the gate", 1340, 570, 150, 130), PlateView.Ground);
        var turn = StepsIn(38, gate);
        var hangs = gate.Part(PlateView.Lantern).Hidden();
        var hook = gate.Spot("hook", 100, 50, 1060, 700);       // below the wheels
        lanterns = Lock(4, gate, new LanternKeypad(), tips: 8, script.AfterColorsolvingcompleted);
        lanterns.Hidden();
        gate.Greets(Line(48), of: lanterns);
        turn.Drop(Lantern, hook).Says(Line(47)).Sounds(HouseSounds.LockNotch).Plays(1.2f, clip => clip.Appear(hangs, 0, 0.3f)).Hides(hangs, hook).Shows(lanterns).Completed.Says(Line(48));
        turn.Automatic().Sounds(HouseSounds.DoorOpen).Hides(lanterns, gate, poster, shut).Shows(open).ThenCloses().Completed.Says(Line(49));
    }
}

internal sealed class PosterView() : HouseView(1639, 570, centimetre: 15.4f, above: 2, far: 170)
{
    private static readonly PosterView View = new();
    public static new Painting Ground { get; } = View.Background("lantern-walk-view");

    protected override void Build(Set set)
    {
        set.Wall(HouseClay.PlumWood.Lit(0.12f), 0, 50, -4, 130, 100);
        set.Put(NightClay.Poster, 0, 0, 0);
    }
}

internal sealed class PlateView() : HouseView(1415, 600, centimetre: 14, above: 3, far: 170)
{
    private static readonly PlateView View = new();
    public static new Painting Ground { get; } = View.Background("plate-of-the-gate-view");
    public static Painting Lantern { get; } = View.Part("lantern-on-its-hook");

    protected override void Build(Set set)
    {
        set.Put(NightClay.Gate, 0, HouseClay.PlateHeight, -10);
        set.Apart("lantern-on-its-hook", HouseFinds.Lantern, 0, 5.6f, 1.4f, scale: 1.2f);
    }
}
