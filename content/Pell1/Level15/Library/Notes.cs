using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>Written music, always on the same five lines: on the front of a cabinet, and in the two books that hold its song.</summary>
internal static class Notes
{
    public static readonly string[] Song = ["a", "d", "e", "f", "e"];

    /// <summary>How far a line is from the next one.</summary>
    public const float Line = 3.6f;

    /// <summary>Lines and gaps above the middle line.</summary>
    public static int StepOf(string note) => "efgabcdef".LastIndexOf(note[0], note[0] is 'e' or 'f' ? 8 : 6) - 4;

    /// <summary>Five lines about a place, which face the viewer.</summary>
    public static void Lines(this Clay c, Material ink, float wide, float thick = 0.22f)
    {
        for (var i = -2; i <= 2; i++)
            c.Rod(ink, thick, thick, 0, new(-wide / 2, i * Line, 0), new(wide / 2, i * Line, 0));
    }

    /// <summary>One note on them.</summary>
    public static void Note(this Clay c, Material ink, string note, float x)
    {
        var y = StepOf(note) / -2f * Line;
        using (c.At(x, y, 0.3f, roll: -18))
            c.Ball(ink, default, new Vector3(2.3f, 1.6f, 0.6f));
        var up = y > 0 ? -1 : 1;
        c.Rod(ink, 0.32f, 0.32f, 0, new(x - up * 2, y, 0.3f), new(x - up * 2, y + up * 11, 0.3f));
    }

    /// <summary>What stands at the beginning of all lines.</summary>
    public static void Clef(this Clay c, Material ink, float x) => c.Bend(ink, 0.7f, 0.5f, 0, new(x - 1.4f, 10, 0.3f), new(x + 0.8f, 11, 0.3f), new(x + 1, 6, 0.3f), new(x - 0.6f, -6, 0.3f), new(x + 0.6f, -11, 0.3f),
        new(x + 1.9f, -8, 0.3f), new(x - 2, -1, 0.3f), new(x - 3, 3.4f, 0.3f), new(x + 0.4f, 7, 0.3f), new(x + 3.2f, 4, 0.3f), new(x + 0.8f, 0.6f, 0.3f), new(x - 0.6f, 3.6f, 0.3f));
}
