using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtGlassRods()
    {
        var vase = ZoomShot(12, mixing.Area("rods in a vase", 326, 408, 90, 150), GlassRods.Ground);
        vase.Rest("things round the vase").Says("Pell_L13_Gloves");
        vase.Area(GlassRods.Scissors).Says(Line(73));
        mixing.FromAfar(260, 420, width: 232, vase.Collectable(Rod, GlassRods.Rod, uses: 4));
    }
}

/// <summary>Other people put flowers into a vase. He waters them, too.</summary>
internal sealed class GlassRods() : SmallSet(LabLight.MixingRoom, centimetre: 15, above: 17, far: 130)
{
    private static readonly GlassRods View = new();
    public static Painting Ground { get; } = View.Background("glass-rods");
    public static Painting Rod { get; } = View.Part("glass-rod");

    public static Painting Scissors { get; } = View.Detail("scissors-on-the-bench");

    protected override void Behind(Painter p) => MixingRoom.Behind(p, 420, 470);

    protected override void Build(Set set)
    {
        set.BenchTop(20);
        set.Put(MixingFurniture.RodVase(7), -4, 20, 0, scale: 1.15f);
        set.Put(MixingFurniture.SpringBottle(2), -27, 20, -8, turn: 12);
        set.Put(Finds.Glove, -28, 20, 8, turn: 24, scale: 0.9f);
        set.Put(LabGlass.EmptyGlass, 22, 20, -7);
        set.Put(LabGlass.EmptyGlass, 31, 20, -9);
        set.Named("scissors-on-the-bench", Set.Lying(Finds.Scissors, 50), 27, 19, 9);
        set.Apart("glass-rod", Tilted, -3, 11, 0);
    }

    private static Sculpture Tilted { get; } = new(c =>
    {
        using (c.At(0, 0, 0, 0, 0, 13, 1.25f))
            c.Put(LabThings.Rod);
    });
}
