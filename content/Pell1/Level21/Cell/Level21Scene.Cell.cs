namespace BrindleCove.Content.Pell1.Level21;

// The cell: a key that sticks on the other side of the door, and a map that serves as a shoe.
public sealed partial class Level21Scene
{
    private void Cell()
    {
        AtCellWindow();
        AtWatercolour();
        AtBunk();
        AtHouseRules();
        AtTableLeg();
        GlassAndNapkin();
        MapOfTheCoast();
        AtCellDoor();
    }
}
