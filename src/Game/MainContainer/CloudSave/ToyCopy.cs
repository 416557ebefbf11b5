using BrindleCove.Engine;
using Pell_Common;

namespace Orvel_Kestrin;

/// <summary>How far the player is with his toys. What he has bought for them lies among the small settings, so these come along.</summary>
public sealed class ToyCopy
{
    public List<EarnedCoinsPuzzleManagerData> toys = [];
    public List<Setting> settings = [];

    /// <summary>That of the running game.</summary>
    public static ToyCopy OfDevice() => new()
    {
        toys = [.. EarnCoinGame.All.Select(game => SaveManager.FindEarnedCoinsPuzzle(game.Name)).OfType<EarnedCoinsPuzzleManagerData>()],
        settings = [.. GameHost.Current.Settings.All.Where(IsOfPlayer)],
    };

    /// <summary>
    /// Takes over toys that are further on the other side, and what was bought only there. A count that both know stays as it is here: what
    /// was spent must not come back. Nor must a text, which is a board in the middle of play, and gone once it is won.
    /// </summary>
    public void Join(ToyCopy other)
    {
        toys = [.. toys.Concat(other.toys).GroupBy(toy => toy.currentPuzzleName).Select(both => both.MaxBy(toy => toy.currentPuzzleState)!)];
        settings = [.. settings.UnionBy(other.settings.Where(setting => setting.kind is not SettingKind.Text), setting => setting.key)];
    }

    /// <summary>The device goes on with all of it.</summary>
    public void Use()
    {
        foreach (var toy in toys.Where(toy => EarnCoinGame.All.Any(game => game.Name == toy.currentPuzzleName)))
            SaveManager.TakeEarnedCoinsPuzzle(toy);
        var ours = GameHost.Current.Settings;
        foreach (var setting in settings.Where(IsOfPlayer))
            ours.Adopt(setting);
        ours.Save();
    }

    /// <summary>The device, and who is signed in there, stay what they are.</summary>
    private static bool IsOfPlayer(Setting setting) =>
        !setting.key.StartsWith("device ", StringComparison.Ordinal) && !setting.key.StartsWith("account ", StringComparison.Ordinal);
}
