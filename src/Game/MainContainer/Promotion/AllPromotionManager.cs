using System.Text;
using BrindleCove.Engine;
using SkiaSharp;

namespace Orvel_Kestrin;

/// <summary>Fetches the lists of what is worth telling, and keeps them for times without a network.</summary>
public sealed class AllPromotionManager : Persistent<AllPromotionManager>
{
    private const string Lists = "AdvancedCustomSprites/game_lists.xml", Pictures = "AdvancedCustomSprites/Pictures";

    /// <summary>In bytes, and in pixels each way. Pictures come from outside.</summary>
    private const int LongestPicture = 4 << 20, WidestPicture = 2048;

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

    /// <summary>Brings the next game of a rotation that has a page of its own, with its picture. Without one, the callback isn't called.</summary>
    /// <param name="otherwise">Gets a piece of the town's news if the lists name no such game.</param>
    public void LoadGame(GamePromotion record, Action<GameEntry, FullPromotionType, SKImage> callback, Action<GameEntry> otherwise) => LoadGameLists(lists =>
    {
        if (lists?.TakeNext(record, HasPage, Host.Random) is var (game, type))
            LoadPicture(game.Name, picture => callback(game, type, picture));
        else if (lists?.TakeNext(record, HasWords, Host.Random) is var (news, _))
            otherwise(news);
        else
            return;
        DataManager.Instance.SaveGameData();
    });

    /// <summary>Brings the picture of a game. Without one, the callback isn't called.</summary>
    public void LoadPicture(string name, Action<SKImage> callback) => Run(Bring(name, callback));

    /// <summary>Whether an entry leads out of the game, and can have a picture.</summary>
    public static bool HasPage(GameEntry game) => Links.IsPage(game.Link) && DataFolder.IsPlainName(game.Name);

    private static bool HasWords(GameEntry news) => LocalizationManager.Localize(news.Name) != news.Name;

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
        DataManager.Instance.DeleteFolder(Pictures);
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

    private IEnumerator<Wait> Bring(string name, Action<SKImage> callback)
    {
        var (disk, path) = (Host.Options.Disk, $"{Pictures}/{name}.png");
        if (!disk.FileExists(path))
        {
            var download = new FileDownload([.. Servers.Select(server => $"{server}/pictures/{Uri.EscapeDataString(name)}.png")], path, LongestPicture,
                (_, content) => (Decode(content) ?? throw new BundleException($"The picture of \"{name}\" is of no use.")).Dispose());
            yield return Wait.Until(() => download.End is not DownloadEnd.None);
        }
        var picture = Host.Beside(() => disk.Read(path) is { } content ? Decode(content) : null);
        yield return Wait.For(picture);
        if (picture is { IsCompletedSuccessfully: true, Result: { } image })
            callback(image);
    }

    private static SKImage? Decode(byte[] content)
    {
        using var data = SKData.CreateCopy(content);
        using var codec = SKCodec.Create(data);
        return codec is null || codec.Info.Width > WidestPicture || codec.Info.Height > WidestPicture ? null : SKImage.FromEncodedData(data)?.ToRasterImage(true);
    }

    private static IEnumerable<string> Servers => new[] { Deployment.Current.Promotion, Deployment.Current.AlternatePromotion }.Where(server => server != "");

    /// <summary>Asks one server after the other until somebody likes what it says.</summary>
    private static IEnumerator<Wait> Fetch(string file, Func<string, bool> isOfUse)
    {
        var isDone = false;
        foreach (var server in Servers)
        {
            yield return Wait.For(WebClient.Get($"{server}/{file}", reply => isDone = reply.IsSuccess && isOfUse(reply.Text)));
            if (isDone)
                yield break;
        }
    }
}
