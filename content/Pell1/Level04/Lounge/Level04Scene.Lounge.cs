/*
 * Furnishes the lounge with its exit, its areas and the choice between two ways. Areas that answer
 * before the choice lie directly in the lounge, those of each way in the hidden groups a and b. An
 * option hides the general areas its group replaces and then shows that group, and the methods
 * called at the end fill the groups with their puzzles.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level04;

// The lounge: the Director, two ways to the key below him, and somebody else's luggage before the door.
public sealed partial class Level04Scene
{
    /// <summary>
    /// These three are null until a setup step assigns them, whatever their types say, so nothing
    /// may read them earlier.
    /// </summary>
    private Thing think = null!;
    private Puzzle luggage = null!;
    private Solving anglersLock = null!;

    private void Lounge()
    {
        LeadsOn(lounge.Way("back to the kitchen", kitchen, 110, 290, 132, 376), 90).Sounds(HotelSounds.Whirr);
        var (a, b) = (lounge.Group("way of the steak"), lounge.Group("way of the net"));
        a.Object.Hide();
        b.Object.Hide();
        var domes = lounge.Area("serving trolley", 124, 624, 330, 290).Says(Line(28));
        var balls = lounge.Area("billiard table", 560, 650, 420, 130).Says(Line(29));
        var wall = lounge.Area("trophies", 1206, 192, 276, 92).Says(Line(30));
        var cue = lounge.Part(AquariumLounge.Cue).Says("Pell_L4_Cue");
        var books = lounge.Area("bookshelf", 1034, 246, 166, 560).Says("Pell_L4_Books");
        var cabinet = lounge.Area("cabinet", 1216, 300, 190, 500).Says("Pell_L4_Cabinet");
        a.Area("cabinet of no use", 1216, 300, 190, 500).Says("Pell_L4_Cabinet_Steak");
        script.optionA.Hides(domes, cabinet).Shows(a);
        b.Area("trolley of no use", 124, 624, 330, 290).Says("Pell_L4_Domes_Net");
        // The net needs more replaced than the steak: its books, trophy wall and trolley use the
        // same rectangles as the general areas, and two answers would otherwise lie on one spot.
        script.optionB.Hides(domes, balls, wall, cue, books, cabinet).Shows(b);
        Dust(lounge, 400, 160, 900, 700);
        lounge.Area("armchair", 1212, 640, 214, 330).Says("Pell_L4_Waiting");
        var choice = Choice("Pell_L4_Choice_0", "Pell_L4_Choice_A", "Pell_L4_Choice_B");
        choice.OnOptionA.Calls(script.SelectOptionA);
        choice.OnOptionB.Calls(script.SelectOptionB);
        script.dynamicGameplayManager = choice;
        AtTank();
        AtDinner(a);
        AtBilliardTable(b);
        ZoomShot(28, b.Area("books", 1034, 246, 166, 560), BookRow.Ground).Collectable(CatchBook, BookRow.CatchBook);
        // Close up, the wall still refuses with the line it gave before the choice.
        ZoomShot(29, b.Area("trophy wall", 1206, 192, 276, 92), TrophyWall.Ground).Refuses(Line(30));
        ReadCatchBook();
        AtAnglersCabinet(b);
        MakeLandingNet();
        AtDoorOf48();
    }
}
