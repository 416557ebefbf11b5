using System.Collections.Concurrent;
using System.Text;
using BrindleCove.Content.Baking;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>
/// What each thing of a level covers in its room. Nobody types it: it is found by painting the thing, and kept in a file beside the
/// level, so that a start measures nothing.
/// </summary>
/// <param name="file">A line for each thing: its room and name, left, top, width and height.</param>
public sealed class BoxFile(string file)
{
    private static readonly ConcurrentDictionary<string, BoxFile> Levels = [];

    private readonly ConcurrentDictionary<string, Lazy<SKRectI>> boxes = new(Read(file).ToDictionary(line => line.Key, line => new Lazy<SKRectI>(line.Value)));
    private readonly ConcurrentDictionary<string, bool> wanted = [];
    private readonly ConcurrentDictionary<(string, SKRectI), bool> unfit = [];
    private readonly ConcurrentDictionary<string, SKRectI?> news = [];      // that the file doesn't know; null for what is gone

    /// <summary>The boxes of the level that a room belongs to.</summary>
    public static BoxFile Beside(Room room) => Levels.GetOrAdd(room.GetType().Namespace!, level => new(PathOf(string.Join('/', level.Split('.')[2..]))));

    /// <summary>The file of a scene, beside its code.</summary>
    public static string PathOf(string scene) => Path.Combine(Packages.ContentFolder, scene, $"{Path.GetFileName(scene)}.boxes");

    /// <summary>The box of a thing; it is measured when somebody asks for the first time.</summary>
    public SKRectI Find(Room room, string thing, Func<string, SKRectI> measure)
    {
        var name = NameOf(room, thing);
        wanted[name] = true;
        return boxes.GetOrAdd(name, _ => new(() =>
        {
            var box = measure(thing);
            news[name] = box;
            return box;
        })).Value;
    }

    /// <summary>Forgets a box that a thing doesn't fit any more, so that it is measured again.</summary>
    /// <returns>False if it never was the box of that thing, or has come back.</returns>
    public bool Forget(Room room, string thing, SKRectI box) => unfit.TryAdd((NameOf(room, thing), box), true) && boxes.TryRemove(NameOf(room, thing), out _);

    /// <summary>Forgets the things that nobody has wanted. Everything was baked before.</summary>
    public static void Tidy()
    {
        foreach (var level in Levels.Values)
            foreach (var gone in level.boxes.Keys.Except(level.wanted.Keys))
                level.news[gone] = null;
    }

    /// <summary>What had to be measured, since no file knows it. As long as nobody writes it down, each start measures it again.</summary>
    public static IReadOnlyList<string> Unwritten =>
        [.. Levels.Values.SelectMany(level => level.news).Where(line => line.Value is not null).Select(line => line.Key).Order(StringComparer.Ordinal)];

    /// <summary>Writes down what is new. Only the tools of a developer do that, never a running game or a test.</summary>
    /// <returns>The things that were measured.</returns>
    public static IReadOnlyList<string> SaveAll() => [.. Levels.Values.SelectMany(level => level.Save()).Order(StringComparer.Ordinal)];

    /// <inheritdoc cref="SaveAll"/>
    public IReadOnlyList<string> Save()
    {
        if (news.IsEmpty)
            return [];
        using var turn = new Turn(file);
        var lines = Read(file);         // another copy of the program may have written meanwhile
        foreach (var (name, box) in news)
        {
            lines.Remove(name);
            if (box is { } known)
                lines[name] = known;
        }
        WholeFile.Write(file, Encoding.UTF8.GetBytes(string.Concat(lines.OrderBy(line => line.Key, StringComparer.Ordinal)
            .Select(line => $"{line.Key} {line.Value.Left} {line.Value.Top} {line.Value.Width} {line.Value.Height}\n"))));
        string[] measured = [.. news.Where(line => line.Value != null).Select(line => line.Key)];
        news.Clear();
        return measured;
    }

    private static Dictionary<string, SKRectI> Read(string file) => !File.Exists(file) ? [] : File.ReadLines(file).Select(line => line.Split(' '))
        .ToDictionary(words => string.Join(' ', words[..^4]), words => SKRectI.Create(int.Parse(words[^4]), int.Parse(words[^3]), int.Parse(words[^2]), int.Parse(words[^1])));

    private static string NameOf(Room room, string thing) => $"{room.GetType().Name}.{thing}";
}
