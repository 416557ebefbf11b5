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
        cell.Area("soup on the table", 1008, 604, 132, 56).Says("Pell_L21_Cell_Soup");
        cell.Area("mug on the table", 884, 612, 40, 42).Says("Pell_L21_Cell_Mug");
        cell.Area("empty bowls", 1242, 668, 82, 126).Says("Pell_L21_Cell_Bowls");
        cell.Area("lunch on a barrel", 0, 600, 290, 480).Says("Pell_L21_Cell_Barrel");
        cell.Area("slippers", 424, 818, 104, 46).Says("Pell_L21_Cell_Slippers");
        cell.Area("bowls on the wall", 312, 332, 134, 54).Says("Pell_L21_Cell_Days");
    }
}
