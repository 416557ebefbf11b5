using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    private void LabItems()
    {
        Item(Chain, LabFinds.Chain);
        Item(Gear, LabFinds.Gear);
        Item(Milk, LabFinds.Milk);
        Item(Berries, LabFinds.Berries);
        Item(Dill, LabFinds.Dill);
        Item(Burner, LabFinds.Burner);
        Item(Matches, LabFinds.Matches);
        Item(ColdGlove, LabFinds.ColdGlove);
        Item(WarmGlove, LabFinds.WarmGlove);
        Item(Sauce, LabFinds.Sauce);
        Item(Notebook, LabFinds.Notebook);
    }
}

/// <summary>What is found in Father's laboratory.</summary>
internal static class LabFinds
{
    public static Sculpture Chain => Finds.KeyRing;
    public static Sculpture Gear => Finds.Gear;
    public static Sculpture Milk => Finds.Flask;
    public static Sculpture Berries => Finds.Flask;
    public static Sculpture Dill => Finds.Flask;
    public static Sculpture Burner => Finds.Ring;
    public static Sculpture Matches => Finds.Tin;
    public static Sculpture ColdGlove => Finds.Glove;
    public static Sculpture WarmGlove => Finds.Glove;
    public static Sculpture Sauce => Finds.Pot;
    public static Sculpture Notebook => Finds.OpenBook;
}
