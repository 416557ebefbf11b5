using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level24;

// The animal house: a lever that opens every collar, and three apologies.
public sealed partial class Level24Scene
{
    private void AnimalHouse()
    {
        animalHouse.Way("back to Father's room", fathersRoom, 110, 340, 210, 510);
        animalHouse.Area("moon", 1240, 70, 180, 170).Says("Pell_L24_Moon");
        animalHouse.Area("straw bales", 1600, 740, 290, 230).Says("Pell_L24_Bales");
        AtRoundGate();
        AtCollarMachine();
        script.afterVelmiraDadReleased.Shows(animalHouse.Part(WinterGarden.Free).Talks().Says(Line(65), Line(67)).Refuses(Line(65)).Hidden());
    }

    private void AnimalHouseItems()
    {
        Item(GorillaDrop, WinterFinds.GorillasDrop, turn: 12);
        Item(OctopusDrop, WinterFinds.OctopussDrop, turn: 12);
        Item(BirdDrop, WinterFinds.BirdsDrop, turn: 12);
    }
}
