using System.Globalization;
using BrindleCove.Game;

namespace BrindleCove.Desktop;

/// <summary>What can be said on the command line.</summary>
public sealed record DesktopOptions
{
    private const string Usage = "Use: [SCENE] [LINK] [--player NAME] [--picture FILE [--after SECONDS]].";

    /// <summary>The scene to open.</summary>
    public string Scene { get; init; } = BakedContent.FirstScene;

    /// <summary>Whose saves to use.</summary>
    public string Player { get; init; } = "default";

    /// <summary>The link of an invitation that opened the game.</summary>
    public string Link { get; init; } = "";

    /// <summary>Where to write a picture of the window; the game ends after it.</summary>
    public string? Picture { get; init; }

    /// <summary>The age in seconds at which the picture is taken.</summary>
    public double After { get; init; } = 3;

    public static DesktopOptions Parse(IReadOnlyList<string> args)
    {
        var options = new DesktopOptions();
        for (var i = 0; i < args.Count; i++)
        {
            var value = i + 1 < args.Count ? args[i + 1] : null;
            options = args[i] switch
            {
                "--player" when value is not null => options with { Player = value },
                "--picture" when value is not null => options with { Picture = value },
                "--after" when double.TryParse(value, CultureInfo.InvariantCulture, out var after) => options with { After = after },
                var letter when letter.Contains("://", StringComparison.Ordinal) => options with { Link = LinkIn(letter) },
                ['-', ..] => throw new StartProblem($"{args[i]} is unknown or lacks its value. {Usage}"),
                _ => options with { Scene = BakedContent.SceneNamed(args[i]) },
            };
            if (args[i] is ['-', ..])
                i++;
        }
        return options;
    }

    private static string LinkIn(string letter) =>
        letter.Split((char[]?)null).First(word => word.Contains("://", StringComparison.Ordinal));
}
