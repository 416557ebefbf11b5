/*
 * Builds the page of rankings: Fill lays a head row, the player list, a rule and the player's own
 * row into the column that SocialScene supplies. The controls go into properties of the RankPage,
 * which gets its data later through Show. The entries of States feed it ready-made crowds or a
 * failure instead.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>Players in the order of their stars, with the player himself at the foot.</summary>
public sealed class RanksScene : SocialScene<RankPage>
{
    public override IReadOnlyDictionary<string, Action<Scene>> States { get; } = new Dictionary<string, Action<Scene>>
    {
        ["none"] = Shows(0, 0),
        ["three"] = Shows(3, 2),
        ["300"] = Shows(300, 4017),
        ["no answer"] = When(page => page.Players!.Fail()),
    };

    protected override void Fill(SceneObject rows, RankPage page)
    {
        var head = rows.Row(20).Sized(600, 64);
        page.Places = head.PlaceTabs();
        page.Places.Sized(600, 58).Sharing();
        page.Merit = head.Tabs("Player_Stars", "Levels_Done").Sized(330, 58);
        page.Circle = head.Tabs("Ranks_All", "Friends").Sized(330, 58);
        page.Refresh = head.RoundButton(Signs.Again).Sized(58, 58);
        page.Players = rows.PlayerList();
        rows.Rule();
        page.Own = rows.Row(0, new(0, 0, 26, 0)).Sized(600, People.RowHeight).PlayerRow().Sized(600, People.RowHeight).Sharing();
    }

    private static Action<Scene> Shows(int count, int own) => When(page =>
    {
        (DataManager.Instance.userData.PlayerID, DataManager.Instance.userData.PlayerUserName) = ("PLAY0002", "جمانة");
        // Ranks run from 1, so the first of 300 gets 0 + 1 and the last 299 + 1.
        page.Show(new([.. Crowd.Of(count).Select((player, i) => player with { Rank = i + 1 })], own));
    });
}
