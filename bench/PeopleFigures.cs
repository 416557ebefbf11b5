using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using BrindleCove.Game;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;
using SkiaSharp;
using UTF;

namespace BrindleCove.Bench;

/// <summary>How fast a player with many friends sees them, and moves through their list.</summary>
internal static class PeopleFigures
{
    private const int Friends = 300, Frames = 240;
    private const float Frame = 1 / 60f;

    public static IEnumerable<Figure> Measure()
    {
        Bakery.Bake([UtilityData.newMainMenuSceneName, FriendsPage.Scene]);
        using var surface = SKSurface.Create(new SKImageInfo(1280, 720));
        using var game = new GameHost(BakedContent.Open(Bakery.Folder) with { IsTest = true });
        game.Pictures.DecodesAtOnce = true;
        game.Resize(1280, 720);
        OutsideServices.Current.Web = new PopularPlayer();
        game.Scenes.Open("shell").AddRoot("data").Add<DataManager>().userData.PlayerID = "PLAY0000";
        game.Scenes.Load(UtilityData.newMainMenuSceneName);
        for (var i = 0; i < Frames; i++)
            Pass();

        yield return new($"from the click to a list of {Friends} friends", Figure.Milliseconds(() =>
        {
            Page.Open<FriendsPage>(game);
            while (game.Scenes.Find<PlayerList>()?.Players.Count != Friends)
                Pass();
            Pass();
        }), 300, "ms");
        for (var i = 0; i < Frames; i++)
            Pass();

        var list = game.Scenes.Find<PlayerList>()!.View!;
        yield return new("a frame while that list is scrolled", Enumerable.Range(0, Frames).Select(_ => Figure.Milliseconds(() =>
        {
            list.ScrollBy(40);
            Pass();
        })).Order().ElementAt(Frames * 95 / 100), Frame * 1000, "ms");

        void Pass()
        {
            game.Step(Frame);
            game.Draw(surface.Canvas);
        }
    }

    /// <summary>A service that knows nobody but one player and his friends.</summary>
    private sealed class PopularPlayer : HttpMessageHandler
    {
        private static readonly string friends = string.Join(Backend.RecordSeparator, Enumerable.Range(1, Friends).Select(i =>
            string.Join(Backend.FieldSeparator, $"PLAY{i:0000}", $"Neighbour {i}", i % 20, "", i * 7 % 900, i * 3 % 60, "Kestrin Isles", "Hollowmere", "Saltmarsh")));

        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancellationToken) =>
            Task.FromResult(new HttpResponseMessage
            {
                Content = new StringContent(request.RequestUri!.AbsolutePath.EndsWith("getfriends.php", StringComparison.Ordinal) ? friends : "ERROR"),
            });
    }
}
