using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace BrindleCove.Game.Toys;

/// <summary>
/// Shows the moves that win a level, below the board. The next one glows. It goes out when the player does anything else.
/// </summary>
public sealed class SolutionStrip : Component
{
    private const float Size = 56, Widest = 1100;

    private readonly List<Skin> cells = [];
    private IReadOnlyList<string> moves = [];
    private int done;

    /// <summary>How a move of this toy looks: one of <see cref="Signs"/>.</summary>
    [Runtime] public Func<string, string>? SignOf { get; set; }

    /// <summary>What the move of this number moves, counted from 0, for toys in which the sign alone doesn't tell.</summary>
    [Runtime] public Func<int, Picture?>? ThingOf { get; set; }

    /// <summary>The move whose sign glows, for the board to point at.</summary>
    [Runtime] public string? Next => Object.IsShown && done < moves.Count ? moves[done] : null;

    public void Show(IEnumerable<string> solution)
    {
        (moves, done) = ([.. solution], 0);
        Object.DestroyChildren();
        cells.Clear();
        var row = Object.Row(6, align: Align.Center);
        foreach (var (i, sign) in moves.Select(SignOf!).Index())
        {
            var thing = ThingOf?.Invoke(i);
            var cell = row.Surface(Skins.Slot).Sized(thing is null ? Size : 1.6f * Size, Size);
            cells.Add(cell);
            var symbol = cell.Object.Symbol(sign);
            if (thing is null)
            {
                symbol.Filling(10);
                continue;
            }
            cell.Object.Thing(thing).At(Side.Start, 2, 0, Size, Size);
            symbol.At(Side.End, 6, 0, 30, 30);
        }
        var width = Object.AddBox().Width = cells.Sum(cell => cell.Object.AddBox().Width + 6) + 24;
        Object.LocalScale = new(Math.Min(1, Widest / width));
        Object.Show();
        Light();
    }

    /// <summary>The level begins anew, and so do its moves.</summary>
    public void BeginAgain()
    {
        if (Next is null)
            return;
        done = 0;
        Light();
    }

    /// <summary>To be called for each move that the player makes.</summary>
    public void Follow(string move)
    {
        if (Next is not { } next)
            return;
        if (move != next || ++done == moves.Count)
            Object.Hide();
        else
            Light();
    }

    /// <summary>The player has taken a move back.</summary>
    public void GoBack()
    {
        if (Next is null || done == 0)
            return;
        done--;
        Light();
    }

    private void Light()
    {
        for (var i = 0; i < cells.Count; i++)
        {
            cells[i].IsLit = i == done;
            cells[i].Object.GetOrAdd<Group>().Opacity = i < done ? 0.4f : 1;
        }
    }
}
