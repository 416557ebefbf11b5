using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

// The print room: a page that was almost gone, a box, and a table with one leg too short.
public sealed partial class Level03Scene
{
    private Solving strips = null!;

    private void InPrintRoom()
    {
        LeadsOn(printRoom.Way("back to the computers", computers, 1590, 275, 160, 590), 0);
        printRoom.Area("drawers", 470, 455, 950, 315).Says("Pell_L3_Drawers");
        printRoom.Area("posters", 410, 190, 1045, 265).Says("Pell_L3_Posters").AlsoTouchedAt(SKRectI.Create(475, 455, 340, 65));
        printRoom.Area("press", 830, 330, 300, 310).Says("Pell_L3_Press");
        AtShredder();
        LayStrips();
        AtTapedBox();
        AtShortLeg();
    }
}
