using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common;

namespace Orvel_Kestrin;

/// <summary>Tells a player in the middle of a level who was fastest there. The note takes no clicks from the room, and goes by itself.</summary>
public sealed class GetTopInLeaderBoard : Component
{
    private const float Stays = 10, Fades = 0.4f;       // seconds
    private const float Faint = 0.12f;

    private Routine? passing;

    public Group? LeaderboardObjs;

    /// <summary>For the best three.</summary>
    public List<BoardLine> Lines = [];
    public PushButton? exitBtn, leaderBoardBtn;

    private static int Level => DataManager.Instance.gameData.CurrentLevel;

    public async void Loadtop3Player()
    {
        if (!OutsideServices.Current.GameService.IsSignedIn || LevelBoards.NameOf(Level) is not { Length: > 0 } board)
            return;
        var view = await BoardView.Read(board);
        if (this.Exists() && view is { Best.Count: > 0 })
            Show(view);
    }

    public void Show(BoardView view)
    {
        for (var i = 0; i < Lines.Count; i++)
            Lines[i].Show(view.Best.ElementAtOrDefault(i), i < view.Best.Count && view.IsOwn(view.Best[i]));
        passing?.Stop();
        passing = Run(Pass());
    }

    public void ExitObj()
    {
        passing?.Stop();
        LeaderboardObjs!.Object.Hide();
    }

    public void ShowLeaderBoardCurrentLevel()
    {
        ExitObj();
        Page.Open<LeaderBoardEffect>(Host, page => page.ShowLeaderBoard(Level));
    }

    protected override void Created()
    {
        exitBtn!.Clicked.Add(ExitObj);
        leaderBoardBtn!.Clicked.Add(ShowLeaderBoardCurrentLevel);
    }

    // The level's hub may be made after the shell.
    protected override void Started() => Find<BaseLevelManager>()?.getTopInLeaderBoard = this;

    /// <summary>The player points at something behind it.</summary>
    private bool IsInTheWay => LeaderboardObjs!.Object is var note && Camera.Showing(note) is { } camera
        && note.Box!.Contains(camera.ScreenToWorld(Host.Pointer.Position)) && Host.Pointer.Target?.IsInside(note) is not true;

    private IEnumerator<Wait> Pass()
    {
        LeaderboardObjs!.Object.Show();
        LeaderboardObjs.Opacity = 0;
        yield return LeaderboardObjs.FadeTo(1, Fades);
        for (var time = 0f; time < Stays; time += Clock.Delta)
        {
            LeaderboardObjs.Opacity = IsInTheWay ? Faint : 1;
            yield return Wait.Frame;
        }
        yield return LeaderboardObjs.FadeTo(0, Fades);
        LeaderboardObjs.Object.Hide();
    }
}
