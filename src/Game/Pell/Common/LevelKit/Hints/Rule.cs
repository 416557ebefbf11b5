namespace Pell_Common.LevelKit;

/// <summary>What the hint button shows in some case. Of several rules the first one that holds decides.</summary>
public sealed class Rule
{
    private readonly Func<LevelHints, bool> holds;
    private readonly Action<LevelHints, Action> show;

    /// <param name="show">Also gets what would be shown without any rule.</param>
    internal Rule(Action<LevelHints, Action> show, IEnumerable<int>? hints = null, Func<LevelHints, bool>? holds = null) =>
        (this.show, Hints, this.holds) = (show, [.. hints ?? []], holds ?? (_ => true));

    /// <summary>All hints that it speaks of.</summary>
    internal IReadOnlyList<int> Hints { get; }

    /// <summary>Only once these hints are done.</summary>
    public Rule If(params int[] done) => And(hints => done.All(hints.IsDone), done);

    /// <summary>Only while all of these hints are open.</summary>
    public Rule IfOpen(params int[] open) => And(hints => open.All(hints.IsOpen), open);

    /// <summary>Only once the player has found a thing.</summary>
    public Rule Having(int item) => And(hints => hints.HasFound(item));

    public Rule When(Func<bool> test) => And(_ => test());

    private Rule And(Func<LevelHints, bool> test, params int[] hints) => new(show, [.. Hints, .. hints], level => holds(level) && test(level));

    internal static void Decide(IEnumerable<Rule> rules, LevelHints hints, Action usual) =>
        rules.FirstOrDefault(rule => rule.holds(hints))?.show(hints, usual);
}
