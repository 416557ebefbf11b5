using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    private void AtLogBook()
    {
        var log = ZoomShot(20, library.Area("log-book", 1090, 500, 160, 300), Blank.View("log-view"));
        var page = log.Part(Blank.Part("other-half-of-the-song", 300, 100)).Hidden();
        StepsIn(7, log).Drop(TinyKey, Blank.Part("clasp", 700)).Says(Line(26)).Shows(page, pencilNotes).Completed.Says(Line(16));
    }
}
