using System.Diagnostics;
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game;
using BrindleCove.Services;
using Orvel_Kestrin;
using SkiaSharp;

namespace BrindleCove.Bench;

/// <summary>How soon a letter reaches a friend whose game runs on the same computer, and what it costs to wait for letters.</summary>
internal static class LetterFigures
{
    private const int Friends = 50, Sent = 20, Chatterers = 5, LongHistory = 10_000;
    private const float Frame = 1 / 60f;

    private sealed record Player(GameHost Game, DataManager Data)
    {
        public string Id => Data.userData.PlayerID;
    }

    public static IEnumerable<Figure> Measure()
    {
        Bakery.Bake([FirestoreChatManager.Scene]);
        var folder = Directory.CreateTempSubdirectory("brindle-cove-bench").FullName;
        Player[] players = [];
        var (ada, ben) = (Open("Ada"), Open("Ben"));
        players = [ada, ben];
        Register(ada);
        // One after another is somebody else in this game, and befriends Ada. The last is Ben.
        var friends = Enumerable.Range(0, Friends).Select(_ => Befriend()).ToList();
        ada.Game.Enter();
        foreach (var friend in friends.Take(Chatterers))
            PlayerFiles.Current.Folder.Write($"chatMessages{ChatManager.GetChatId(ada.Id, friend)}.json", RecordJson.Write(History(friend)));
        foreach (var player in players)
            Do(player, () => PellUserProfileData.Current.FetchFriends());
        ada.Game.Enter();
        FirestoreChatManager.Write(ada.Game, ben.Id);
        Pass(120);

        var arrivals = Enumerable.Range(0, Sent).Select(_ => Send()).ToList();
        yield return new("a letter's way to the other player's open page, at most", arrivals.Max(), 500, "ms");
        yield return new($"longest frame while {LongHistory:N0} letters are laid out", LayOut(), 100, "ms");

        players = [ada];
        ben.Game.Dispose();
        var listening = Idle();
        ada.Game.Enter();
        LiveDocuments.Instance!.Forget();
        yield return new($"what an idle game pays to hear from {Friends} friends, of one core", (listening - Idle()) * 100, 1, "%");

        ada.Game.Dispose();
        Microsoft.Data.Sqlite.SqliteConnection.ClearAllPools();
        Directory.Delete(folder, recursive: true);

        Player Open(string name)
        {
            var game = new GameHost(BakedContent.Open(Bakery.Folder) with { Disk = new MemoryDisk() });
            game.Enter();
            LocalServices.Install(Path.Combine(folder, "services.db"), folder, name);
            return new(game, game.Scenes.Open("shell").AddRoot("data").Add<DataManager>());
        }

        void Register(Player player) =>
            player.Data.userData.PlayerID = Ask(player, DatabaseLink.URLAddNewPlayerToDBLink, ("PlayerUserID", "u"), ("PlayerUserName", "Somebody"));

        string Befriend()
        {
            Register(ben);
            var invitation = Ask(ben, DatabaseLink.URLGetInvitationLink, ("PlayerID", ben.Id));
            Ask(ada, DatabaseLink.URLAddFriendsInDBLink, ("PlayerID", ada.Id), ("FriendPlayerID", ben.Id), ("Invitation", invitation));
            return ben.Id;
        }

        MessageList History(string friend) => new()
        {
            messages =
            [
                .. Enumerable.Range(0, LongHistory).Select(i => new Message
                {
                    MessageId = $"{i}", Sender = i % 3 == 0 ? ada.Id : friend, Content = $"{i} {new string('w', i * 7 % 200)}",
                }),
            ],
        };

        string Ask(Player player, string script, params (string, string)[] fields) => Do(player, () => Backend.Ask(script, fields));

        T Do<T>(Player player, Func<Task<T>> deed)
        {
            Task<T>? task = null;
            player.Game.MainThread.Post(() => task = deed());
            while (task is not { IsCompleted: true })
                Pass(1);
            return task.Result;
        }

        // Both games run as they do before a player.
        void Pass(int frames)
        {
            for (var i = 0; i < frames; i++)
            {
                foreach (var player in players)
                    player.Game.Step(Frame);
                Thread.Sleep(TimeSpan.FromSeconds(Frame));
            }
        }

        // Until the page has a slip for it.
        double Send()
        {
            var page = ada.Game.Scenes.Find<FirestoreChatManager>()!.messageContainer!;
            var (before, start) = (page.Count, Stopwatch.GetTimestamp());
            ben.Game.MainThread.Post(() => _ = ChatManager.Instance!.SendChatMessage(ada.Id, "Hello!"));
            while (page.Count == before)
                Pass(1);
            return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }

        double LayOut()
        {
            using var surface = SKSurface.Create(new SKImageInfo(1280, 720));
            ada.Game.Resize(1280, 720);
            ada.Game.Enter();
            ada.Game.Draw(surface.Canvas);
            return friends.Take(Chatterers).Min(friend => Enumerable.Range(0, 30).Max(frame => Figure.Milliseconds(() =>
            {
                if (frame == 0)
                    ada.Game.Scenes.Find<FirestoreChatManager>()!.SelectedPlayerListener(friend);
                ada.Game.Step(Frame);
                ada.Game.Draw(surface.Canvas);
            })));
        }

        // Work of all threads, the service's among them, in the quietest of several spans.
        double Idle() => Enumerable.Range(0, 5).Min(_ =>
        {
            using var process = Process.GetCurrentProcess();
            var (start, before) = (Stopwatch.GetTimestamp(), process.TotalProcessorTime);
            Pass(180);
            process.Refresh();
            return (process.TotalProcessorTime - before) / Stopwatch.GetElapsedTime(start);
        });
    }
}
