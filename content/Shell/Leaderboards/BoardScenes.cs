using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>A board as a page of its own.</summary>
public abstract class BoardScene<T> : PageScene<T> where T : BoardPage, IPage, new()
{
    public override IReadOnlyList<string> Companions => [PellWorldFlags.Template];

    protected static void Build(SceneObject page, T board, string title)
    {
        var rows = Window(page, 1400, 930, title).Field!.Column(18, new(40, 64, 40, 28));
        var head = rows.Row(20).Sized(600, 64);
        board.What = head.Write("", TextStyles.Heading.At(32).Shrinking(0.6f)).Sized(400, 60).Sharing();
        board.Circle = head.Tabs("Ranks_All", "Friends").Sized(480, 58);
        board.RefreshBtn = head.RoundButton(Signs.Again).Sized(58, 58);
        board.Players = rows.PlayerList(hasFigures: false);
        rows.Rule();
        var foot = rows.Row(20, new(0, 0, 26, 0)).Sized(600, People.RowHeight);
        board.Own = foot.PlayerRow(hasFigures: false).Sized(600, People.RowHeight).Sharing();
        board.LoginBtn = foot.Button("Settings_SignIn", plate: Plate.Main, size: 28).Sized(280, 80);
    }
}

public sealed class BestTimesScene : BoardScene<LeaderBoardEffect>
{
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["twelve"] = Shows(12, 3),
        ["two"] = Shows(2, -1),
        ["late"] = Shows(12, 4016),
        ["none"] = Shows(0, -1),
        ["for friends"] = When(page =>
        {
            page.ShowLeaderBoard(12);
            page.Show(BoardScenes.Times(12, 3));
            page.Get<LevelCompleteRewardShare>()!.Pose();
        }),
        ["no answer"] = When(page => page.Players!.Fail()),
    };

    protected override void Build(SceneObject page, LeaderBoardEffect board)
    {
        Build(page, board, "Board");
        var share = page.Add<LevelCompleteRewardShare>();
        var head = board.RefreshBtn!.Object.Parent!;
        share.LeaderboardShareBtn = board.LeaderboardShareBtn = head.RoundButton(Signs.Camera).Sized(58, 58);
        share.LeaderboardShareBtn.Object.Tells("LevelEnd_Share");
        var bars = board.Players!.Object.AllBelow<ScrollBar>(includeHidden: true).Select(bar => bar.Object);
        share.hideObjects = [board.Circle!.Object, board.RefreshBtn.Object, board.LoginBtn!.Object, page.Require<Page>().Window!.CloseButton!.Object, .. bars];
        share.Signature = head.Write("Brindle Cove", TextStyles.Display.At(60).AtEnd()).Free().At(Side.TopEnd, 0, -4, 600, 72).Object.Add<Group>();
        (share.Signature.Opacity, share.Signature.TakesHits) = (0, false);
    }

    private static Action<Scene> Shows(int count, int own) => When(page =>
    {
        page.ShowLeaderBoard(12);
        page.Show(BoardScenes.Times(count, own));
    });
}

public sealed class ToyBoardScene : BoardScene<MinigameLeaderboard>
{
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["run"] = When(page =>
        {
            page.ShowToy(EarnCoinGame.All.First(game => game.State == 9));
            page.Show(BoardScenes.Entries(21, 3, i => 32 - i));
        }),
        ["236"] = When(page =>
        {
            page.ShowToy(EarnCoinGame.All.First(game => game.State == 10));
            page.Show(BoardScenes.Entries(236, 7, i => 236 - i));
        }),
    };

    protected override void Build(SceneObject page, MinigameLeaderboard board) => Build(page, board, "Ranks");
}

/// <summary>Boards for pictures of pages.</summary>
internal static class BoardScenes
{
    /// <param name="own">Place of the player, counted from 0; -1 for none.</param>
    public static BoardView Times(int count, int own = -1) => Entries(count, own, i => 903_000 + i * 97_000);

    public static BoardView Entries(int count, int own, Func<int, double> score)
    {
        var entries = Crowd.Of(Math.Max(count, own + 1)).Select((player, i) => new LeaderboardEntry(player.Id, player.Name, i, score(i))).ToList();
        return new([.. entries.Take(count)], own < 0 ? null : entries[own]);
    }
}
