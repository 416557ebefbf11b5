using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    /// <summary>Added to the songbook once the other half is found.</summary>
    private Thing pencilNotes = null!;

    private void AtMusicStand()
    {
        ZoomShot(17, library.Area("music stand", 640, 430, 130, 330), Blank.View("music-stand-view")).Collectable(Songbook, Blank.Part("songbook"));
        var book = InnerPanel(1, Songbook, Blank.View("songbook-panel"));
        book.Opened.Calls(script.Solving_SG_14_clue_1_Completed);
        pencilNotes = book.Part(Blank.Part("other-half-in-pencil", 700)).Hidden();
    }
}
