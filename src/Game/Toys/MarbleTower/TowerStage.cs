using System.Globalization;

namespace BrindleCove.Game.Toys.MarbleTower;

/// <summary>
/// What a stage says: the marbles in their order, each by the number of its glass; the seconds between two of them; then lips that never
/// open (<c>4l</c>), lips that take another one along (<c>0l>1l</c>) and rows that glide (<c>2~0.9</c>, to the left <c>2~-0.9</c>; see
/// <see cref="Glide"/>). Bowls count from the top, row by row.
/// </summary>
public sealed class TowerStage
{
    public TowerStage(string text)
    {
        var words = text.Split(' ');
        Marbles = [.. words[0].Select(glass => glass - '0')];
        Delay = float.Parse(words[1], CultureInfo.InvariantCulture);
        foreach (var word in words[2..])
        {
            if (word.Split('~') is [var row, var speed])
                Glides.Add(new(int.Parse(row, CultureInfo.InvariantCulture), float.Parse(speed, CultureInfo.InvariantCulture), row == $"{Rows}"));
            else if (word.Split('>') is [var from, var to])
                Links.Add((LipOf(from), LipOf(to)));
            else
                Locks.Add(LipOf(word));
        }
    }

    public IReadOnlyList<int> Marbles { get; }

    /// <summary>Each glass gets one marble, and the last row has one bowl less than there are glasses.</summary>
    public int Rows => Marbles.Count - 1;

    public int Bowls => Rows * (Rows + 1) / 2;

    public float Delay { get; }

    /// <summary>Lips are numbered through: left and right of the first bowl, left and right of the second …</summary>
    public List<int> Locks { get; } = [];

    public List<(int From, int To)> Links { get; } = [];

    public List<Glide> Glides { get; } = [];

    private static int LipOf(string name) => int.Parse(name[..^1], CultureInfo.InvariantCulture) * 2 + (name[^1] == 'r' ? 1 : 0);
}
