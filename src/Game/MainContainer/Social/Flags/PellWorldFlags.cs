using BrindleCove.Engine;

namespace Orvel_Kestrin;

/// <summary>The round flag of a country: surfaces one over the other, in a square of 512 units.</summary>
/// <param name="Names">All that services call the country.</param>
public sealed record WorldFlag(List<string> Names, List<FlagPart> Parts);

/// <param name="Colour">As "#RRGGBB".</param>
/// <param name="Path">As SVG has it.</param>
public sealed record FlagPart(string Colour, string Path);

/// <summary>Carries the flags in their bundle, which is read when a page shows the first one.</summary>
public sealed class PellWorldFlags : Component
{
    /// <summary>The template that holds them.</summary>
    public const string Template = "Shell/Flags";

    public List<WorldFlag> WorldFlags = [];

    private sealed class Known
    {
        public Dictionary<string, WorldFlag>? Flags;
    }

    /// <summary>Null for a country without a flag.</summary>
    public static WorldFlag? GetWorldFlag(GameHost host, string country)
    {
        var known = host.State<Known>();
        known.Flags ??= (host.Scenes.Make(Template)?.Get<PellWorldFlags>()?.WorldFlags ?? [])
            .SelectMany(flag => flag.Names, (flag, name) => (flag, name)).ToDictionary(one => one.name, one => one.flag);
        return known.Flags.GetValueOrDefault(country);
    }
}
