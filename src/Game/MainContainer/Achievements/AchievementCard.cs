using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>A medal, and what it is for.</summary>
public sealed class AchievementCard : Component
{
    /// <summary>The achievement's number.</summary>
    public int Id;

    public Skin? Medal;
    public Sign? Symbol;
    public Label? Text;

    /// <summary>How far the player is, where there is something to count.</summary>
    public Label? Progress;

    private Achievement Achievement => AchievementTable.All[Id];

    public void Show()
    {
        var isHeld = AchievementManager.Has(Achievement);
        Medal!.IsLit = isHeld;
        Symbol!.Colour = isHeld ? Palette.Ink : Palette.Paper500.WithOpacity(0.55f);
        (Text!.Text, Text.Colour) = (Words(isHeld), isHeld ? Palette.Brass100 : Palette.Paper300);
        var goal = Achievement.Kind is AchievementKind.Chapter ? ChapterTable.All[(int)Achievement.Chapter!].Levels : Achievement.Goal;
        var reached = isHeld || goal == 1 ? null : AchievementManager.Reached(Achievement);
        Progress!.Object.SelfShown = reached is not null;
        Progress.Text = $"\u200E{Math.Min(reached ?? 0, goal)} / {goal}";
    }

    private string Words(bool isHeld)
    {
        var (_, chapter, kind, goal) = Achievement;
        if (kind is AchievementKind.Deed && isHeld)
            return LocalizationManager.Localize($"Award_{Id}");
        if (kind is AchievementKind.Level or AchievementKind.FastLevel)
            goal += ChapterTable.All[(int)chapter!].ShownFrom - 1;
        return LocalizationManager.Localize($"Award_{kind}", goal, AchievementManager.FastMinutes);
    }
}

/// <summary>Makes what shows an achievement, in a scene as well as while the game runs.</summary>
public static class AchievementParts
{
    public static AchievementCard AchievementCard(this SceneObject parent, Achievement achievement)
    {
        var row = parent.Row(20, new(20, 0, 20, 0));
        var card = row.Add<AchievementCard>();
        card.Id = achievement.Id;
        card.Medal = row.Surface(Skins.Medal).Sized(84, 84);
        card.Symbol = card.Medal.Object.Symbol(SignOf(achievement.Kind), shade: 0).At(Side.Middle, 0, 0, 46, 46);
        var words = row.Column(2, align: Align.Center).Sized(200, 108).Sharing();
        card.Text = words.Write("", TextStyles.Body.At(25).Shrinking(0.76f) with { WrapsFirst = true }).Sized(200, 78).Sharing();
        card.Progress = words.Write("", TextStyles.SmallFigure, Palette.Moon).Sized(200, 28);
        return card;
    }

    private static string SignOf(AchievementKind kind) => kind switch
    {
        AchievementKind.FastLevel => Signs.Watch,
        AchievementKind.Chapter => Signs.Book,
        AchievementKind.Deed => Signs.Lens,
        AchievementKind.Day => Signs.Candle,
        AchievementKind.Gifts => Signs.Gift,
        AchievementKind.SilverCoins => Signs.Coins,
        AchievementKind.Spins => Signs.Clockwise,
        AchievementKind.Wishes => Signs.Friends,
        AchievementKind.Purses => Signs.Coins,
        AchievementKind.ToyLevels => Signs.Toys,
        AchievementKind.Stars => Signs.Star,
        _ => Signs.Door,
    };
}
