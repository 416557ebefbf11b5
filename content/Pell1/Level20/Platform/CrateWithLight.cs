using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private void AtCrate()
    {
        var afar = platform.Part(PlatformRoom.Tag);
        var crate = ZoomShot(18, platform.Area("crate-with-a-light", PlatformRoom.CrateAt), CrateWithLight.Ground).Greets(Line(23));
        crate.Area(CrateWithLight.Belongings).Says("Pell_L20_InTheCrate");
        crate.Collectable(GorillaTag, CrateWithLight.Tag).Hides(afar);
    }
}

/// <summary>He has read, he has eaten, and he has left the light on for whoever comes next.</summary>
internal sealed class CrateWithLight() : PlatformNear(460, 740, centimetre: 11, above: 14)
{
    private const float Floor = 37;

    private static readonly CrateWithLight View = new();
    public static Painting Ground { get; } = View.Background("crate-with-a-night-light");
    public static Painting Belongings { get; } = View.Detail("gorillas-crate");
    public static Painting Tag { get; } = View.Part("gorillas-luggage-tag");

    protected override void Build(Set set)
    {
        set.Stones(PlatformClay.Wet, 0, Floor, 20, 150, 110, 30);
        set.Named("gorillas-crate", PlatformClay.Crate, 0, Floor, 0, 4);
        set.Put(Finds.Peanut, 30, Floor, 42, 30, scale: 0.6f);
        set.Apart("gorillas-luggage-tag", LuggageTags.Gorilla, -34, Floor - 34, 30, 4, 0, -3);
    }
}
