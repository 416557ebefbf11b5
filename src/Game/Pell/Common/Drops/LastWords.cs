namespace Pell_Common;

/// <summary>What Velmira says of a thing that has had its turn, instead of a remark that fits everything.</summary>
public sealed class LastWords : LevelComponent
{
    public string Text { get; set; } = "";
}
