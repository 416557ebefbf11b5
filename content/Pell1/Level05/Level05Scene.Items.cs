using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level05;

// What can be carried. Saves, scripts and hints know things by their numbers.
public sealed partial class Level05Scene
{
    private const int
        Rag = 0, Lever = 1, CabinKey = 2, Chip = 3, Brush = 4, CoinTin = 5, BoltCutter = 6, Cord = 7, Relay = 8, Crank = 9, Card = 10, LetterOpener = 11, ShadowSlide = 12,
        GlassBall = 13, GlowingBall = 14, Ladder = 15, Screw = 16, Tape = 17, TinyKey = 18, HoneySlide = 19, Eyepiece = 20, RedHoney = 21, GreenHoney = 22, YellowHoney = 23,
        PinkHoney = 24, Laptop = 25, PenDrive = 26, Answer = 27, SmallKey = 28, FireAxe = 29, Log = 30;

    /// <summary>Tools in the bag. Only the last one mends a cable.</summary>
    private const int Drill = 0, Stapler = 1, Clay = 2, SprayCan = 3, GlueGun = 4, SolderingIron = 5;

    private void Items()
    {
        AllItems(Level05Paintings.Icons);
        Gift(Screw);
        Gift(Tape);
        for (var tool = 0; tool < Level05Paintings.ToolIcons.Count; tool++)
            BagThing($"Pell_L5_Bag_{tool}", Level05Paintings.ToolIcons[tool]);
        script.BaseHiddenObjectManager1 = Bag;
        script.hiddenObjectBagManager = Bag.HiddenObjectBagManager!;
        script.hiddenObjectBagManager.OpenCloseBagButton!.Object.Hide();
        script.hiddenObjectBagManager.SaidElsewhere = Line(96);
    }

    /// <summary>Eight spares, of which three matter.</summary>
    private Search SpareEverything(Thing opensFrom)
    {
        var search = Search(1, "HiddenGameHasComplted", opensFrom, Level05Paintings.SpareShelves);
        var (things, tools) = (Level05Paintings.Icons, Level05Paintings.ToolIcons);
        search.Group(
            (Level05Paintings.SpareDrill, tools[Drill], "DrillerHasCollected"), (Level05Paintings.SpareStapler, tools[Stapler], "stabllerhascompleted"),
            (Level05Paintings.SpareClay, tools[Clay], "clayHasOnCompleted"), (Level05Paintings.SpareScrew, things[Screw], "srowHascompleted"));
        search.Group(
            (Level05Paintings.SpareSpray, tools[SprayCan], "SprayHasOncompleted"), (Level05Paintings.SpareTape, things[Tape], "selloHasOnCompleted"),
            (Level05Paintings.SpareGlue, tools[GlueGun], "CluegunHasCompleted"), (Level05Paintings.SpareIron, tools[SolderingIron], "soldringHasCompkleted"));
        return search;
    }
}
