using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level05;

public sealed partial class Level05Scene
{
    private (ZoomShot Glint, Thing Sparkle) AtGlint()
    {
        var sparkle = Sparkle(cockpit, 1450, 650).Hidden();
        var glint = ZoomShot(28, cockpit.Part(CockpitRoom.Glint).Hidden(), Glint.Ground);
        glint.Collectable(TinyKey, Glint.Key).Hides(glint, sparkle);
        script.TinyKey = glint.Trigger;
        return (glint, sparkle);
    }
}

/// <summary>Behind the foot of the microscope something glints.</summary>
internal sealed class Glint() : SmallSet(ShipLight.Cockpit, centimetre: 46, above: 38, far: 60)
{
    private static readonly Glint View = new();
    public static Painting Ground { get; } = View.Background("glint-behind-the-foot");
    public static Painting Key { get; } = View.Part("glint-key");

    protected override void Build(Set set)
    {
        set.Boards(Material.Steel.Lit(-0.24f), 0, 5, 0, 60, 44, 2, 1);
        set.Put(ShipFittings.Microscope, -7, 5, -4, turn: 16, scale: 1.1f);
        set.Put(Finds.Hourglass, 11, 5, -7, scale: 0.36f);
        set.Put(Finds.Books, -11, 5, 7, turn: -20, scale: 0.26f);
        set.Shape(c => c.Bend(Makings.Glaze(new(52, 52, 62)), 0.24f, 0.24f, 0, new(0, 4.7f, -3), new(5, 4.7f, -4),
            new(8, 4.7f, -1), new(18, 4.7f, -3)));
        set.Apart("glint-key", Set.Lying(ShipThings.TinyKey, 22), 4.4f, 5, 3, scale: 0.3f);
    }

    protected override void Air(Scenery s) => s.InAir(p => p.Glow(833, 684, 200, new(255, 236, 170), 0.12f));
}
