/*
 * Puts the reading room together: its rain, the spots that merely say something, and then the
 * puzzles, one method for each. The order of the calls matters, since the methods pass things on
 * through fields. AtEightBooks sets books and pictureOfWhat for LemonCard, and AtLostProperty sets
 * search for SearchLostThings. MissQuill sets up the talk at the counter and her leaving.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level12;

// Miss Quill steps back between two shelves. What she leaves is an umbrella, a thirsty fern, lost property and eight books in
// disorder.
public sealed partial class Level12Scene
{
    /// <summary>
    /// Null until InReadingRoom has run; search is the open drawer, which AtLostProperty makes and
    /// SearchLostThings turns into a search.
    /// </summary>
    private Thing quill = null!, search = null!, liftRests = null!;
    private Solving books = null!;

    private void InReadingRoom()
    {
        Air(readingRoom, AirSounds.Rain, 0.6f);
        readingRoom.Area("window", 710, 90, 410, 470).Says("Pell_L12_Window");
        foreach (var (x, y, width, height) in new[] { (232, 90, 250, 96), (1160, 90, 530, 190), (1160, 290, 210, 130) })
            readingRoom.Area($"books at {x} {y}", x, y, width, height).Says("Pell_L12_Shelves");
        readingRoom.Area("books on the reading table", 1344, 824, 152, 150).Says("Pell_L12_PileOfBooks");
        readingRoom.Area("quill on the reading table", 1650, 856, 80, 84).Says("Pell_L12_Quill");
        readingRoom.Area("book on the reading table", 1500, 890, 130, 96).Says("Pell_L12_OpenBook");
        AtEightBooks();
        readingRoom.Area("lift hatch", 488, 184, 174, 224).Says(Line(20));
        // Lies on the same rectangle as the lift hatch and starts hidden, so that the words there
        // can change later.
        liftRests = readingRoom.Area("lift that has given all back", 488, 184, 174, 224).Says("Pell_L12_LiftRests").Hidden();
        AtPigeonholes();
        AtCocoaMachine();
        AtFern();
        readingRoom.Area("list on the counter", 856, 580, 76, 40).Says("Pell_L12_List");
        readingRoom.Area("quill on the counter", 878, 812, 184, 94).Says("Pell_L12_Quill");
        readingRoom.Area("lamp on the counter", 728, 478, 96, 122).Says("Pell_L12_GreenLamp");
        readingRoom.Area("lamp on the reading table", 1244, 770, 180, 180).Says("Pell_L12_GreenLamp");
        readingRoom.Area("spot without dust", 966, 572, 124, 56).Says(Line(21));
        AtLostProperty();
        SearchLostThings();
        AtUmbrellaStand();
        LemonCard();
        MissQuill();
    }

    private void MissQuill()
    {
        // Her picture is placed twice: here for the moment of leaving, and below in the group that
        // the script holds as libraryakkaBG. The group can go while this one fades.
        var leaving = readingRoom.Part(ReadingRoom.MissQuill).Hidden();
        var counter = readingRoom.Group("Miss Quill");
        script.libraryakkaBG = counter;
        counter.Part(ReadingRoom.MissQuill);
        // Takes in the full width from 120 down to 1080, so a click nearly anywhere starts the
        // talk.
        quill = counter.Area("whatever is touched", 0, 120, 1920, 960).Talks();
        quill.Clicked.Calls(script.Enabledialoguepanel);
        StepsOn(0, readingRoom.Group("between two shelves")).Automatic()
            .Plays(1.4f, clip => clip.Show(leaving).Vanish(leaving, 0.3f)).Started.Calls(script.characterhide);
    }
}
