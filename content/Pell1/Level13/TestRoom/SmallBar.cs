using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    /// <summary>He comes for the umbrella, and stays for the bow tie.</summary>
    private void AtSmallBar()
    {
        var bar = Errand(31, test, "small bar", 850, 320, 190, 130, Blank.View("small-bar-view"), line: 35);
        var (pour, please) = (StepsIn(14, bar), StepsIn(15, bar));
        var guest = bar.Part(Blank.Part("inspector-with-his-drink", 800, 300)).Hidden();
        var carried = bar.Collectable(Inspector, Blank.Part("inspector", 800, 300)).Hidden();
        pour.Drop(Syrup, Blank.Part("thimble", 400)).Says(Line(36)).Started.Calls(script.Poison1);
        pour.Drop(SodaWater, Blank.Part("thimble-too", 400)).Says(Line(36)).Started.Calls(script.Poison2);
        please.Drop(Umbrella, Blank.Part("rim", 400, 200)).Later().Says(Line(37)).SaysFirst(Line(36)).Shows(guest).ThenNext().Completed.Says(Line(38));
        please.Drop(BowTie, Blank.Part("neck", 800, 300)).Later().Says(Line(38)).SaysFirst(Line(65)).Hides(guest).Shows(carried);
    }
}
