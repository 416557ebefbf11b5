using System.Numerics;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Playthrough;

/// <summary>Measures each room as it is first shown: none is too dark to enjoy, and in a dim one what can be touched is lighter than the rest.</summary>
public sealed class FirstLook(LevelRun run)
{
    /// <summary>Medians of a room, where white is 255. Below <see cref="Lit"/> a room is a dim one.</summary>
    private const int Floor = 60, Lit = 75;

    /// <summary>By how much things stand out in a dim room.</summary>
    private const int Apart = 20;

    /// <summary>Screen units between two points that are measured.</summary>
    private const int Step = 12;

    private readonly HashSet<int> seen = [];
    private readonly List<string> faults = [];

    /// <summary>Rooms in which a player sees too little.</summary>
    public IReadOnlyList<string> Faults => faults;

    private GameHost Host => run.Host;

    /// <summary>Looks at the room, if it is a new one. Nothing may lie over it.</summary>
    public void Take()
    {
        if (!seen.Add(run.Hub.CurrentBGIndex))
            return;
        var room = run.Hub.BGs[run.Hub.CurrentBGIndex];
        run.Hand.MoveTo(default).Wait(1);       // no light of the pointer lies on anything
        var points = Measure(room);
        if (points.Count == 0)      // somebody waves, and the player has to wait
        {
            seen.Remove(run.Hub.CurrentBGIndex);
            return;
        }
        var offered = points.Where(point => point.Thing is not null).GroupBy(point => point.Thing!).Where(IsOffered).ToList();
        var rest = Median(points.Where(point => !offered.Exists(thing => thing.Key == point.Thing)));
        if (rest < Floor)
            faults.Add($"{room.Name} is too dark: {rest:0} of 255, at least {Floor} are wanted");
        if (rest < Lit && offered.Count > 0 && Median(offered.SelectMany(thing => thing)) is var things && things < rest + Apart)
            faults.Add($"{room.Name} hides what can be touched: {things:0} of 255 in {rest:0}, at least {Apart} more are wanted ({string.Join(", ", offered.Select(Name))})");

        static string Name(IGrouping<SceneObject, Point> thing) => $"{thing.Key.Name} {Median(thing):0}";
    }

    private List<Point> Measure(SceneObject room)
    {
        using var picture = SKBitmap.FromImage(Host.TakePicture());
        var points = new List<Point>();
        for (var y = Step; y < Host.Screen.Size.Y; y += Step)
        {
            for (var x = Step; x < Host.Screen.Size.X; x += Step)
            {
                var place = new Vector2(x, y);
                if (Host.Pointer.ElementsAt(place) is not [var top, ..] || !top.Object.IsInside(room))
                    continue;
                var pixel = place * Host.Screen.PixelsPerUnit;
                points.Add(new(place, LightOf(picture.GetPixel((int)pixel.X, picture.Height - 1 - (int)pixel.Y)), Host.ThingAt(place)));
            }
        }
        return points;
    }

    /// <summary>The pointer lights what it can do something with, and not what lies in the dark.</summary>
    private bool IsOffered(IGrouping<SceneObject, Point> thing)
    {
        run.Hand.MoveTo(thing.ElementAt(thing.Count() / 2).Place).Frame();
        return thing.Key.Get<Sheen>() is { Opacity: > 0 };
    }

    private static float LightOf(SKColor colour) => 0.299f * colour.Red + 0.587f * colour.Green + 0.114f * colour.Blue;

    private static float Median(IEnumerable<Point> points) => points.Select(point => point.Light).Order().ToList() is { Count: > 0 } sorted ? sorted[sorted.Count / 2] : 0;

    private readonly record struct Point(Vector2 Place, float Light, SceneObject? Thing);
}
