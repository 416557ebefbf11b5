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

    private Achievement Achievement => AchievementTable.All[Id];

    public void Show()
    {
        var isHeld = AchievementManager.Has(Achievement);
        Medal!.IsLit = isHeld;
        Symbol!.Colour = isHeld ? Palette.Ink : Palette.Paper500.WithOpacity(0.55f);
        (Text!.Text, Text.Colour) = (Words(isHeld), isHeld ? Palette.Brass100 : Palette.Paper300);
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
        card.Text = row.Write("", TextStyles.Body.At(25).Shrinking(0.76f) with { WrapsFirst = true }).Sized(200, 100).Sharing();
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
        _ => Signs.Door,
    };
}
