using BrindleCove.Engine;
using UTF;

namespace Orvel_Kestrin;

/// <summary>What the player is told or asked when he is in the menu and has nothing else before him, one thing after another.</summary>
public static class MenuNews
{
    private sealed class Waiting
    {
        public readonly Queue<Action> News = [];
    }

    private const float Breath = 1;         // seconds

    public static void Tell(Action show)
    {
        var news = GameHost.Current.State<Waiting>().News;
        news.Enqueue(show);
        if (news.Count == 1)
            DataManager.Instance.Work(TellAll(GameHost.Current, news));
    }

    private static IEnumerator<Wait> TellAll(GameHost host, Queue<Action> news)
    {
        for (; news.TryPeek(out var show); news.Dequeue())
        {
            do
            {
                yield return Wait.Until(() => IsQuiet(host));
                yield return Wait.RealSeconds(Breath);          // another page may be on its way
            }
            while (!IsQuiet(host));
            show();
        }
    }

    private static bool IsQuiet(GameHost host) =>
        host.Scenes.Active?.Name == UtilityData.newMainMenuSceneName && UtilityData.MainMenuAnimShown && !PopUpPage.isPopuP && Announcement.CanBegin(host);
}
