using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using UTF;

namespace Orvel_Kestrin;

/// <summary>A player on the board of a level, in as little room as can be.</summary>
public sealed class BoardLine : Component
{
    public Sign? Cup;
    public Label? Rank, Name, Time;
    public SceneObject? Townsfolk;

    /// <summary>Hides itself without anybody to show.</summary>
    public void Show(LeaderboardEntry? entry, bool isOwn = false)
    {
        Object.SelfShown = entry is not null;
        if (entry is null)
            return;
        PlayerRow.ShowRank(entry.Rank + 1, Rank!, Cup!);
        (Name!.Text, Time!.Text) = (isOwn ? LocalizationManager.Localize("Pell_C_B313") : entry.PlayerName, UtilityClass.MillisecondsToHoursFormat((float)entry.Score));
        Townsfolk!.SelfShown = PlayerId.IsTownsfolk(entry.PlayerId);
        Object.Require<Skin>().IsLit = isOwn;
    }
}

/// <summary>Makes them.</summary>
public static class BoardParts
{
    public const float LineHeight = 66;

    public static BoardLine BoardLine(this SceneObject column)
    {
        var ground = column.Surface(Skins.Cell).Sized(300, LineHeight);
        ground.TakesHits = false;
        var row = ground.Object.Row(10, new(6, 0, 14, 0));
        var line = ground.Object.Add<BoardLine>();
        var rank = row.AddChild("rank").Sized(62, 60);
        line.Cup = rank.Symbol(Signs.Cup);
        line.Rank = rank.Write("", TextStyles.Figure.At(32).Centred().Shrinking(0.5f));
        var words = row.Column(0, align: Align.Center).Sized(100, 60).Sharing();
        line.Name = words.Write("", TextStyles.Body.At(23).Shrinking(0.65f) with { Weight = 700, MaxLines = 1 }).Sized(100, 32);
        line.Townsfolk = words.Write("People_Town", TextStyles.Note.At(17).Shrinking(0.7f) with { MaxLines = 1 }, Palette.Brass300).Sized(100, 22).Object;
        line.Time = row.Write("", TextStyles.Figure.At(23).AtEnd()).Sized(104, 40);
        line.Object.Hide();
        return line;
    }
}
