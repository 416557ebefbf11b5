using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>Finds players, and what else stands in lists, by their names.</summary>
public static class NameSearch
{
    private const float StandingBack = 0.4f;

    public static bool Finds(string name, string text) => name.Contains(text.Trim(), StringComparison.OrdinalIgnoreCase);

    /// <summary>
    /// In the order of their names. Those whose name holds the text come first, and before all those whose name begins with it. Nobody goes.
    /// </summary>
    public static IReadOnlyList<T> Order<T>(IReadOnlyList<T> all, Func<T, string> name, string text)
    {
        var wanted = text.Trim();
        return
        [
            .. all
                .OrderBy(one => name(one).IndexOf(wanted, StringComparison.OrdinalIgnoreCase) switch { 0 => 0, > 0 => 1, _ => 2 })
                .ThenBy(name, StringComparer.OrdinalIgnoreCase),
        ];
    }

    /// <summary>Lets a row stand back whose name isn't looked for.</summary>
    public static void Dress(SceneObject row, string name, string text) => row.GetOrAdd<Group>().Opacity = Finds(name, text) ? 1 : StandingBack;
}
