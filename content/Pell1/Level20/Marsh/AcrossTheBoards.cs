using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private Thing boards = null!;

    private void AcrossTheBoards()
    {
        var (lies, stands) = (marsh.Part(MarshRoom.FirstBoard), marsh.Part(MarshRoom.FirstBoardUp).Hidden());
        var tipping = marsh.Area("tipping boards", 1180, 680, 330, 190);
        boards = marsh.Area("boards", 1180, 680, 330, 190).Hidden();
        (script.Boards, script.Across) = (boards.Object, marsh.Way("across the boards", pumpHouse, 1180, 680, 330, 190).Hidden().Object);
        var pole = marsh.Part(MarshRoom.Pole).Hidden();
        GullTries(marsh.Part(MarshRoom.Gull), lies, stands);
        var walk = MiniGame(1, boards, MudView.Ground, new BoardWalk()).Tips("Pell_L20_Hint_Boards", "Pell_L20_Hint_Boards_2").Manager;
        walk.OnMiniGameCompleted.Calls(script.Onminigamecompleted);
        StepsOn(33, tipping).Drop(SoundingPole).Says(Line(6)).Refuses("Pell_L20_ShellsFirst", Driftwood).Refuses(Line(4), BarePole).Sounds(MarshSounds.Creak)
            .Plays(1.4f, clip => clip.Show(pole).Shift(pole, -180, -50, 0, 0).Shift(pole, 0, 0, 0, 0.3f).Vanish(pole, 1.1f, 1.3f).Hide(lies, 0.4f).Show(stands, 0.4f).Hide(stands, 1.1f).Show(lies, 1.1f).At(1.1f, Sound(MarshSounds.Thud).Play)).Hides(tipping).Shows(boards).Completed.Calls(walk.MiniGameOpen);
    }

    /// <summary>It tries the first board, and then it has seen enough for a moment.</summary>
    private void GullTries(Thing gull, Thing lies, Thing stands)
    {
        var flies = marsh.Part(MarshRoom.GullFlies, 1140, 690).Hidden();
        var tries = gull.Object.Add<Animator>();
        tries.Clip("tries", 3.2f).Shift(gull, 0, 0, 0, 0).Shift(gull, 62, 46, 0, 0.4f).Shift(gull, 74, 22, 0.4f, 0.6f).At(0.7f, Sound(MarshSounds.Creak).Play)
            .Hide(lies, 0.9f).Show(stands, 0.9f).Fade(gull, 0, 0.9f, 0.9f).Show(flies, 0.9f).At(0.9f, Sound(MarshSounds.Gull).Play).Turn(flies, 0, 0, 0).Shift(flies, 0, 0, 0, 0)
            .Shift(flies, -150, 330, 0.9f, 1.4f).Turn(flies, 320, 0.9f, 1.85f, Ease.Linear).Shift(flies, -250, -60, 1.4f, 1.85f, Ease.InQuad).Hide(flies, 1.86f)
            .At(1.85f, Sound(MarshSounds.Plop).Play).Hide(stands, 1.9f).Show(lies, 1.9f).At(1.9f, Sound(MarshSounds.Thud).Play).Shift(gull, 0, 0, 2.6f, 2.6f).Fade(gull, 1, 2.7f, 3.1f);
        gull.Talks().Says(Line(8)).Refuses(Line(8)).Clicked.Calls(tries.Play, "tries");
    }
}
