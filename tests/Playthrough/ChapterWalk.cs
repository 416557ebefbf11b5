using BrindleCove.Engine;
using BrindleCove.Game;
using Orvel_Kestrin;
using Pell_Common;
using UTF;

namespace BrindleCove.Playthrough;

/// <summary>
/// Plays all levels that a chapter has so far in one game: from the title through each level and its end into the next one. Outside of
/// the levels it only presses the brass button, which must lead on by itself.
/// </summary>
/// <param name="folder">Keeps what the player saves and downloads.</param>
/// <param name="isKilled">The game dies at the end of each level, before the player sees it, and once more on the way into the next.</param>
internal sealed class ChapterWalk(ChapterInfo chapter, string folder, bool isKilled) : IDisposable
{
    /// <summary>Seconds that a player looks at a page.</summary>
    private const float Look = 6;

    /// <summary>Seconds after which a button has done what it can.</summary>
    private const float Press = 0.5f;

    /// <summary>Pages between two levels.</summary>
    private const int MostPages = 30;

    private InstalledGame game = new(BakedContent.FirstScene, folder);

    /// <summary>Is told what the player looks at between the levels.</summary>
    public Action<GameHost>? Looking { get; init; }

    private static DataManager Data => DataManager.Instance;

    /// <summary>All that the player has earned, also what he has yet to take.</summary>
    private static (int Levels, int Stars, int Keys, int Coins) Earned =>
        (Data.GetTotalLevelsCompleted(), Data.gameData.TotalStarCount, Data.gameData.KeyCount + Data.gameData.levelEndKeys,
            Data.gameData.GoldCoinCount + Data.gameData.levelEndCoins);

    /// <returns>What each level has brought.</returns>
    /// <exception cref="StuckException">He doesn't come to the next level, or has lost something on the way.</exception>
    public IEnumerable<string> Play()
    {
        GoTo(chapter.First);
        for (var level = chapter.First; ; level++)
        {
            var before = Earned;
            var steps = new SelfPlayer(new(game.Host, game.Hand)).Play().Count();
            var after = Earned;
            yield return $"level {level}: {steps} steps, {after.Stars - before.Stars} stars, {after.Keys - before.Keys} keys, {after.Coins - before.Coins} coins";
            if (level == chapter.Last || !DataManager.Exists(level + 1))
                break;
            if (isKilled)
                Restart();
            GoTo(level + 1);
            if (Earned != after || after.Levels != level + 1 - chapter.First)
                throw new StuckException($"level {level} has left {after}, but level {level + 1} begins with {Earned}");
        }
        game.Hand.Wait(Look);
        Looking?.Invoke(game.Host);
    }

    public void Dispose() => game.Dispose();

    private void GoTo(int level)
    {
        var scene = UtilityClass.GetPellAddressableKeyForLevel(level);
        var dies = isKilled && level > chapter.First;
        for (var page = 0; page < MostPages; page++)
        {
            game.Hand.Wait(Look);
            if (game.Host.Scenes.Find<BaseLevelManager>() is not null && !UtilityData.isLoading)
            {
                if (game.Host.Scenes.Active!.Name == scene)
                    return;
                throw new StuckException($"'{scene}' was to come, but '{game.Host.Scenes.Active.Name}' is open");
            }
            Looking?.Invoke(game.Host);
            if (game.Host.MainButton() is { } button)
                game.Hand.Click(button.Object);
            game.Hand.Wait(Press);
            if (dies && UtilityData.isLoading)
            {
                dies = false;
                Restart();
            }
        }
        throw new StuckException($"no button leads to '{scene}' from '{game.Host.Scenes.Active!.Name}'");
    }

    private void Restart()
    {
        game.Dispose();
        game = new(BakedContent.FirstScene, folder);
    }
}
