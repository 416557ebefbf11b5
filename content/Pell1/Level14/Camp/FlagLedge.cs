using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private void AtFlagpole(Thing flag)
    {
        var ledge = ZoomShot(6, camp.Area("flagpole", 300, 116, 150, 204), FlagLedge.Ground);
        var pull = StepsIn(8, ledge);
        var fallen = ledge.Collectable(Flagpole, FlagLedge.Fallen).Hidden();
        fallen.Hides(flag);
        var rope = ledge.Part(FlagLedge.RopeOnThePole).Hidden();
        var upright = ledge.Part(FlagLedge.Upright);
        pull.Drop(GrapnelRope, FlagLedge.Upright).Says(Line(11)).Refuses(Line(63), Hook, Grapnel).Refuses(Line(79), Rope).Refuses("Pell_L14_TooHigh").Sounds(HouseSounds.MetalClang)
            .Plays(1.8f, clip => clip.Appear(rope, 0, 0.2f).Turn(upright, -12, 0.5f, 0.8f).Turn(upright, 0, 0.8f, 1).At(1, Sound(HouseSounds.Cloth).Play)
                .Turn(upright, -70, 1, 1.5f).Vanish(upright, 1.4f, 1.6f).Vanish(rope, 1.3f, 1.5f).Appear(fallen, 1.4f, 1.7f));
    }
}

/// <summary>A pole in a crack, from below. It is the only wood that they haven't burnt.</summary>
internal sealed class FlagLedge() : CampGround(360, 200, centimetre: 4.4f, above: -6, far: 420)
{
    private static readonly FlagLedge View = new();
    public static Painting Ground { get; } = View.Background("flag-ledge");
    public static Painting Upright { get; } = View.Part("flagpole-upright");
    public static Painting RopeOnThePole { get; } = View.Part("rope-on-the-pole");
    public static Painting Fallen { get; } = View.Part("flagpole-fallen");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Tower(CampFurniture.Rock, new(10, 130, -20), new(250, 92, 90), 17, 0.96f, 0.4f);
            c.Tower(CampFurniture.Rock.Lit(0.06f), new(-120, 130, 0), new(90, 54, 60), 19, 0.9f, 0.4f);
            c.Tower(CampFurniture.Rock.Lit(0.06f), new(140, 130, -10), new(80, 128, 60), 22, 0.8f, 0.4f);
        });
        set.Put(Finds.WeatherCock, 128, 6, -4, scale: 1.1f);
        set.Put(Finds.Cactus, -66, 40, 4, scale: 1.4f);
        set.Apart("flagpole-upright", CatcherFinds.Flagpole, 0, 42, 12, scale: 2.8f);
        set.Apart("rope-on-the-pole", new(c =>
        {
            c.Bend(CatcherFinds.Hemp, 2, 2, 0, new(4, -62, 20), new(14, -20, 30), new(4, 30, 40), new(-10, 104, 52));
            using (c.At(2, -56, 18, 20, 0, 180, 1.5f))
                c.Put(CatcherFinds.Grapnel);
        }), 0, 0, 0);
        set.Apart("flagpole-fallen", CatcherFinds.Flagpole, -46, 74, 84, 0, 0, 64, 2.6f);
    }
}
