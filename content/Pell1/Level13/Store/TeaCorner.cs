using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtTeaCorner()
    {
        var tea = ZoomShot(3, store.Area("tea corner", 350, 640, 130, 210), TeaCorner.Ground);
        tea.Collectable(Matches, TeaCorner.Matches, uses: 2);
        tea.Collectable(Strainer, TeaCorner.Strainer);
    }
}

/// <summary>The only part of the laboratory where nothing has ever gone off.</summary>
internal sealed class TeaCorner() : SmallSet(LabLight.Store, centimetre: 17, above: 32, far: 120)
{
    private static readonly TeaCorner View = new();
    public static Painting Ground { get; } = View.Background("tea-corner");
    public static Painting Matches { get; } = View.Part("matches-by-the-kettle");
    public static Painting Strainer { get; } = View.Part("strainer-by-the-kettle");

    protected override void Behind(Painter p) => p.Blurred(StoreRoom.Ground, -4770, -3289, 4);

    protected override void Build(Set set)
    {
        set.Boards(Makings.Glaze(Makings.Mustard) with { Grain = Grain.Wood, Strength = 0.4f }, 0, 12, 0, 66, 46, 6, 5);
        set.Put(StoreFurniture.Kettle, 0, 12, -9, turn: -12);
        set.Put(Finds.Mug, -21, 12, -12, turn: 20, scale: 0.8f);
        set.Put(LabThings.TeaGlass, 18, 12, -13);
        set.Put(Finds.Lemon, 27, 12, -8, turn: 10, scale: 0.5f);
        set.Put(Finds.Croissant, 0, 12, 13, turn: -12, scale: 0.62f);
        set.Put(Set.Lying(Finds.Spoon, 30), -26, 12, 0, scale: 0.6f);
        set.Apart("matches-by-the-kettle", LabThings.Matches, -18, 12, 9, turn: 16);
        set.Apart("strainer-by-the-kettle", LabThings.Strainer, 17, 12, 9, turn: -18);
    }
}
