using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private Puzzle tubes = null!;

    private void AtTubePost()
    {
        var post = ZoomShot(37, radio.Area("tube post", 380, 240, 220, 330), Blank.View("tube-post-view"));
        var basket = StepsIn(21, post);
        var patch = post.Collectable(Patch, Blank.Part("patch")).Hidden();
        var muddle = post.Part(Blank.Part("muddled-tubes", 300, 100, 600, 500));
        post.Greets(Line(37), of: muddle);
        basket.Automatic().Hides(muddle).Shows(patch);
        tubes = Puzzle(2, muddle, Blank.View("tubes-ground"), new TubeBoard()).Tips("Pell_L20_Hint_Tube", "Pell_L20_Hint_Tube_2");
        tubes.Says(tubes.Manager.OnPuzzleOpened, "Pell_L20_Hint_Tube");
        tubes.Solved.Calls(script.OnPuzzle2Completed);
    }
}
