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
internal sealed class Glint() : SmallSet(ShipLight.Cockpit, centimetre: 34, above: 20, far: 90)
{
    private static readonly Glint View = new();
    public static Painting Ground { get; } = View.Background("glint-behind-the-foot");
    public static Painting Key { get; } = View.Part("glint-key");

    protected override void Behind(Painter p) => p.Beyond(CockpitRoom.WithoutMicroscope, -2260, -980, 2.3f);

    protected override void Build(Set set)
    {
        set.Boards(Material.Oak, 0, 8, -4, 64, 40, 2, 4);
        set.Put(ShipFittings.Microscope, -4, 8, -2, turn: 16, scale: 0.84f);
        set.Put(Finds.Hourglass, 12, 8, -6, turn: 20, scale: 0.44f);
        set.Put(Finds.Books, -15, 8, 3, turn: -20, scale: 0.3f);
        set.Shape(c => c.Bend(Makings.Glaze(new(52, 52, 62)), 0.24f, 0.24f, 0, new(1, 7.7f, -2), new(6, 7.7f, -4),
            new(9, 7.7f, -1), new(24, 7.7f, -3)));
        set.Apart("glint-key", Set.Lying(ShipThings.TinyKey, 22), 6, 8, 5, scale: 0.46f);
    }

    protected override void Air(Scenery s) => s.InAir(p => p.Glow(840, 760, 200, new(255, 236, 170), 0.16f));
}
