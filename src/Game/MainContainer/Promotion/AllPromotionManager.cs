using System.Text;
using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Fetches the lists of what is worth telling, and keeps them for times without a network.</summary>
public sealed class AllPromotionManager : Persistent<AllPromotionManager>
{
    private const string Lists = "AdvancedCustomSprites/game_lists.xml";

    /// <summary>Seconds after the start, which has more important things to fetch.</summary>
    private const float Patience = 3;

    private readonly List<Action<GameLists?>> waiting = [];
    private GameLists? lists;

    /// <param name="callback">Is called once, with null when there are no lists to be had.</param>
    public void LoadGameLists(Action<GameLists?> callback)
    {
        waiting.Add(callback);
        if (waiting.Count == 1)
            Run(Load());
    }

    protected override void Started() => Run(LookForNews());

    private IEnumerator<Wait> LookForNews()
    {
        yield return Wait.RealSeconds(Patience);
        var game = DataManager.Instance.gameData;
        int? id = null;
        yield return Wait.For(Fetch("apps.xml", text => (id = GameLists.NewerId(text, game.newAdvancedGamePromotionID)) is not null));
        if (id is null)
            yield break;
        game.newAdvancedGamePromotionID = id.Value;
        DataManager.Instance.SaveGameData();
        Host.Files.Delete(Lists);
        lists = null;
    }

    private IEnumerator<Wait> Load()
    {
        lists ??= Host.Files.Read(Lists, file => GameLists.Parse(Encoding.UTF8.GetString(file)) ?? throw new FormatException("These are no lists."));
        if (lists is null)
        {
            yield return Wait.For(Fetch("game_lists.xml", text =>
            {
                lists = GameLists.Parse(text);
                if (lists is not null)
                    Host.Files.Write(Lists, Encoding.UTF8.GetBytes(text));
                return lists is not null;
            }));
        }
        var callers = waiting.ToArray();
        waiting.Clear();
        foreach (var answer in callers)
            answer(lists);
    }

    /// <summary>Asks one server after the other until somebody likes what it says.</summary>
    private static IEnumerator<Wait> Fetch(string file, Func<string, bool> isOfUse)
    {
        var isDone = false;
        foreach (var server in new[] { Deployment.Current.Promotion, Deployment.Current.AlternatePromotion }.Where(server => server != ""))
        {
            yield return Wait.For(WebClient.Get($"{server}/{file}", reply => isDone = reply.IsSuccess && isOfUse(reply.Text)));
            if (isDone)
                yield break;
        }
    }
}
