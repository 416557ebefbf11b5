using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtBoxOfLight()
    {
        var box = ZoomShot(6, test.Area("box of light", 1076, 870, 244, 156), BoxOfLight.Ground);
        box.Rest("straw").Says("Pell_L13_Straw");
        test.FromAfar(1061, 823, width: 277, box.Collectable(Bulb, BoxOfLight.Bulb), box.Collectable(Lens, BoxOfLight.Lens));
    }
}

/// <summary>Spare parts for a sun, in straw.</summary>
internal sealed class BoxOfLight() : SmallSet(LabLight.TestRoom, centimetre: 21, above: 42, far: 110)
{
    private static readonly BoxOfLight View = new();
    public static Painting Ground { get; } = View.Background("box-of-light");
    public static Painting Bulb { get; } = View.Part("bulb-in-the-straw");
    public static Painting Lens { get; } = View.Part("lens-in-the-straw");

    protected override void Behind(Painter p) => TestRoom.Behind(p, 1200, 900, 2.6f);

    protected override void Build(Set set)
    {
        const float floor = 17;
        set.Shape(TestFurniture.Floor(floor, 0));
        set.Put(TestFurniture.BoxOfLight, 0, floor, 0, turn: -6);
        set.Put(Finds.Torch, 32, floor, 6, turn: 60, scale: 0.7f);
        set.Put(Finds.Egg, -31, floor, 8, turn: 10, scale: 0.5f);                      // somebody took it for a lamp
        set.Apart("bulb-in-the-straw", Set.Lying(LabThings.Bulb, -40), -8, -5, 1, scale: 0.7f);
        set.Apart("lens-in-the-straw", LabThings.Lens, 9, -3, 5, turn: -8, nod: -48, scale: 0.7f);
    }
}
