using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>Evenings below a moon, mornings below a sun. Whoever counts the wrong ones serves supper.</summary>
internal sealed class MenuView() : HouseView(1011, 700, centimetre: 8.6f, above: 4, far: 260)
{
    private static readonly MenuView View = new();
    public static new Painting Ground { get; } = View.Background("menu-view");

    protected override void Build(Set set)
    {
        set.Put(HouseClay.MenuBoard, 0, 71, 0);
        set.Put(Finds.Banana, -56, 58, 14, 20, scale: 1.2f);
    }
}
