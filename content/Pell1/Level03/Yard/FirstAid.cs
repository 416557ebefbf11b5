using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtFirstAid()
    {
        var cupboard = ZoomShot(0, yard.Area("first-aid cupboard", 924, 324, 122, 150), FirstAid.Ground);
        var open = StepsIn(0, cupboard);
        var openInRoom = yard.Part(YardRoom.FirstAidOpen).Hidden();
        var syringe = cupboard.Collectable(Syringe, FirstAid.Syringe, uses: 2).Hidden();
        var spirit = cupboard.Collectable(Spirit, FirstAid.Spirit).Hidden();
        var swung = cupboard.Part(FirstAid.OpenDoor).Hidden();
        var door = cupboard.Part(FirstAid.Door);
        open.Click(door).Sounds(HouseSounds.DoorOpen)
            .Plays(0.6f, clip => clip.Show(syringe).Show(spirit).Vanish(door, until: 0.2f).Appear(swung, until: 0.2f)).Shows(openInRoom);
    }
}

/// <summary>The white cupboard by the door: for people, and tonight for a lock.</summary>
internal sealed class FirstAid() : SmallSet(QuayLight.Yard, centimetre: 15, above: 6, far: 130)
{
    private static readonly FirstAid View = new();
    public static Painting Ground { get; } = View.Background("first-aid");
    public static Painting Syringe { get; } = View.Part("first-aid-syringe");
    public static Painting Spirit { get; } = View.Part("first-aid-spirit");
    public static Painting Door { get; } = View.Part("first-aid-door");
    public static Painting OpenDoor { get; } = View.Part("first-aid-door-open");

    protected override void Behind(Painter p) => p.Blocks(Whole, QuayMaterials.Brick, 230, 96, 13);

    protected override void Build(Set set)
    {
        set.Put(OfficeMachines.FirstAid.Body, 0, 24, 0);
        set.Apart("first-aid-syringe", QuayThings.Syringe, -20, 19.6f, 3, 0, 0, 74, 0.86f);
        set.Apart("first-aid-spirit", QuayThings.Spirit, 17, 21, 3, -8, scale: 0.92f);
        set.Apart("first-aid-door", OfficeMachines.FirstAid.Shut, 0, 24, 0);
        set.Apart("first-aid-door-open", OfficeMachines.FirstAid.Open, 0, 24, 0);
    }
}
