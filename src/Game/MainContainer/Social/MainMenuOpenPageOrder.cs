using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>
/// Opens by itself what a player came for: the page that a push message named, or else, once a run, the pages where something has come for
/// him since the last one, one after another.
/// </summary>
public sealed class MainMenuOpenPageOrder : Component
{
    protected override void Started()
    {
        var isSentFor = UtilityData.NotificationType != "";
        OnClickNotification();
        if (DataManager.Instance.userData.PlayerID == "")
            return;
        if (!isSentFor && !UtilityData.bIsStartOrderDone && UtilityClass.IsConnectedToInternet())
            Open(StartUpTurn.SharedCoins);
        UtilityData.bIsStartOrderDone = true;
    }

    /// <summary>Opens the page of the push message that came last, once.</summary>
    public void OnClickNotification()
    {
        var message = UtilityData.NotificationType;
        UtilityData.NotificationType = "";
        if (DataManager.Instance.userData.PlayerID != "" && Enum.TryParse<NotificationRequestType>(message, out var kind) && Pages.FirstOrDefault(page => page.Answers(kind)) is { } wanted)
            SocialRouter.Open(wanted);
    }

    private void Open(StartUpTurn turn)
    {
        if (turn > StartUpTurn.Challenges)
            return;
        if (Pages.FirstOrDefault(page => page.Turn == turn) is not { } next)
        {
            Open(turn + 1);
            return;
        }
        next.CountWaiting(count =>
        {
            if (!this.Exists())
                return;         // the player has gone on meanwhile
            if (count == 0)
            {
                Open(turn + 1);
                return;
            }
            next.Closed.Add(GoOn);
            SocialRouter.Open(next);
        });

        void GoOn()
        {
            next.Closed.Remove(GoOn);
            Open(turn + 1);
        }
    }

    private IEnumerable<SocialPage> Pages => Object.Scene!.Roots.SelectMany(root => root.AllBelow<SocialPage>(includeHidden: true));
}
