using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    private Step holdsCake = null!;

    /// <summary>For a cake one needs both hands. So he has to open the one that is shut.</summary>
    private void AtFist(Place platform)
    {
        var sits = platform.Part(CliffRoom.Sits);
        var stands = platform.Part(CliffRoom.WithCake).Talks().Says(Line(68)).Refuses("Pell_L25_Book_Later", Book).Refuses("Pell_L25_Gun_Upwards", FlareGun, EmptyGun).Refuses(Line(51), Parachute).Hidden();
        var near = ZoomShot(41, platform.Area("his fist", CliffRoom.Sits.Area), FistView.Ground).Refuses("Pell_L25_Book_Later", Book).Refuses("Pell_L25_Gun_Upwards", FlareGun, EmptyGun);
        near.Trigger.SaysAfterwards(Line(68));
        var (shut, holds) = (near.Part(FistView.Shut).Says(Line(49)), near.Part(FistView.WithCake).Hidden());
        var swallow = near.Collectable(Swallow, FistView.Swallow).Hides(sits).Shows(stands).Hidden();
        swallow.Taken.Says("Pell_L25_Swallow");
        holdsCake = StepsIn(47, near).Drop(Cake, FistView.Shut).Says(Line(49)).Sounds(HouseSounds.Cloth).Plays(0.9f, clip => clip.Hide(shut, 0.2f).Show(holds, 0.2f).Appear(swallow, 0.4f, 0.8f)).Hides(shut).Shows(holds, swallow);
        holdsCake.Started.Says(Line(68));
    }
}

/// <summary>He has sat down, and is as tall as other people.</summary>
internal sealed class FistView() : CliffView(1003, 520, centimetre: 5f, above: 5, far: 240)
{
    private const float Foot = 100;

    private static readonly FistView View = new();
    public static Painting Ground { get; } = View.Background("where-he-sits");
    public static Painting Shut { get; } = View.Part("maltrave-with-a-fist");
    public static Painting WithCake { get; } = View.Part("maltrave-needs-both-hands");
    public static Painting Swallow { get; } = View.Part("swallow-on-his-rock");

    protected override void Behind(Painter p) => Dawn.Behind(p, 830, 430, 1.16f);

    protected override void Build(Set set)
    {
        set.Put(CliffClay.SeatOfRock, 0, Foot, 0);
        set.Put(CliffClay.SeatOfRock, 88, Foot, -14, 170);
        set.Apart("maltrave-with-a-fist", CliffClay.SitsWithFist, 0, Foot, 0, 42);
        set.Apart("maltrave-needs-both-hands", CliffClay.SitsWithCake, 0, Foot, 0, 42);
        set.Apart("swallow-on-his-rock", CliffFinds.Swallow, 80, Foot - 43, 2, -10, scale: 1.3f);
    }
}
