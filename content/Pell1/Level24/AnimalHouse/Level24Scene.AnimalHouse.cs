/*
 * Lays out the animal house: the way back, the moon and the bales, then the white box, the round
 * gate and the collar machine, each by its own method. Father and Dorric come last. They appear
 * once Velmira's father has been released, and their lines go one by one as the pieces and steps
 * they speak of are done.
 */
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
        AtWhiteBox();
        AtRoundGate();
        AtCollarMachine();
        TheyHelp();
    }

    /// <summary>Father knows the gorilla and the bird, Dorric the octopus. Each speaks of what is still to be done.</summary>
    private void TheyHelp()
    {
        var both = animalHouse.Group("Father and Dorric").Hidden();
        script.afterVelmiraDadReleased.Shows(both);
        both.Part(WinterGarden.Free);
        var (at, half) = (WinterGarden.Free.Area, WinterGarden.Free.Area.Width / 2);
        Thing Says(string name, int left, string text) => both.Area(name, left, at.Top, half, at.Height).Talks().Says(text).Refuses(text);

        // Each person's lines share one half of the picture, split at its middle. Nothing here
        // hides the "Done" line, so it is what remains when the others have gone.
        Says("Father", at.Left, "Pell_L24_Father_Done");
        Piece(BirdDrop).Hides(Says("Father, of the bird", at.Left, Line(67)));
        Piece(GorillaDrop).Hides(Says("Father, of the gorilla", at.Left, "Pell_L24_Father_Dark"));
        Piece(NightLight).Hides(Says("Father, of a light", at.Left, Line(65)));
        Says("Dorric", at.Left + half, "Pell_L24_Dorric_Done");
        Piece(OctopusDrop).Hides(Says("Dorric, of the octopus", at.Left + half, "Pell_L24_Dorric_Slowly"));
        Piece(Jug).Hides(Says("Dorric, of the sea", at.Left + half, "Pell_L24_Dorric_Sea"));
        // This step is the rolling of the gate in AtRoundGate.
        Step(39, 0).Hides(Says("Father, of the tower", at.Left, "Pell_L24_Father_Tower"), Says("Dorric, before the gate", at.Left + half, "Pell_L24_Dorric_Gate"));
    }

    private void AnimalHouseItems()
    {
        Item(GorillaDrop, WinterFinds.GorillasDrop, turn: 12);
        Item(OctopusDrop, WinterFinds.OctopussDrop, turn: 12);
        Item(BirdDrop, WinterFinds.BirdsDrop, turn: 12);
    }
}
