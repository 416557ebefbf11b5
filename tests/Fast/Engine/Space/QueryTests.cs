/*
 * Fills a scene with overlapping colliders and compares the answers of point, circle, box and ray
 * queries as text. FindsInOrder turns the words of a case into a call on host.Space, and Names or
 * Distances turn the result into one line. Point, circle and box queries list the ball with Order
 * 5 first, then the other objects at depth 0, then the cells at depth 1, and among equals the one
 * added later comes first. Rays sort by distance and use that order for ties.
 */
using System.Numerics;
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Which colliders a query finds, and in which order.</summary>
public sealed class QueryTests : IDisposable
{
    private readonly GameHost host = new(new() { IsTest = true });
    private readonly SceneObject root = new("root");

    public QueryTests()
    {
        // A row of cells, each one unit wide, with a tile on the second and a ball on the third.
        for (var i = 0; i < 4; i++)
            Box($"cell{i}", i, 0).Object.Depth = 1;
        Box("tile", 1, 0).Object.Layer = 3;
        var ball = root.AddChild("ball");
        ball.LocalPosition = new(2, 0);
        ball.Add<CircleCollider>().Radius = 0.4f;
        ball.Add<Sprite>().Order = 5;
        var notch = root.AddChild("notch");
        notch.LocalPosition = new(0, 5);
        // A square with a notch cut from its top down to its centre at (0, 5). The point (0, 5.5)
        // lies in the gap, about 0.35 from the nearest sides, so a circle of 0.2 misses and one of
        // 0.5 hits.
        notch.Add<PolygonCollider>().Corners = [new(-1, -1), new(1, -1), new(1, 1), new(0, 0), new(-1, 1)];
        // This box and the one switched off lie over cell0 and must stay out of the answers, while
        // the trigger at 3 is found like a solid one.
        var hidden = Box("hidden", 0, 0);
        hidden.Object.Hide();
        Box("off", 0, 0).IsOn = false;
        Box("area", 3, 0).IsTrigger = true;
        host.Scenes.Open("test", root);
    }

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Sharing an edge is not enough: the upright box at 1 ends at 0.5 and 1.5 and misses the
    /// neighbours. Turned by 45 degrees it reaches 0.71 to each side and so meets the ball, which
    /// begins at 1.6. A ray that starts inside a collider hits it at 0, the length of its direction
    /// doesn't scale the distance, and a zero direction finds only what holds the start.
    /// </summary>
    [Theory]
    [InlineData("point 0 0", "cell0")]
    [InlineData("point 1 0.2", "tile cell1")]
    [InlineData("point 2 0", "ball cell2")]
    [InlineData("point 2.45 0.45", "cell2")]
    [InlineData("point 3 0", "area cell3")]
    [InlineData("point 0 4.5", "notch")]
    [InlineData("point 0 5.5", "")]
    [InlineData("point on layer 3 1 0", "tile")]
    [InlineData("circle 1.5 0 0.05", "tile cell2 cell1")]
    [InlineData("circle 0 5.5 0.2", "")]
    [InlineData("circle 0 5.5 0.5", "notch")]
    [InlineData("box 1 0 1 1", "tile cell1")]
    [InlineData("turned box 1 0 1 1", "ball tile cell2 cell1 cell0")]
    [InlineData("box 1.5 0 9 7", "ball area tile cell3 cell2 cell1 cell0")]
    [InlineData("ray 0 0 1 0", "cell0 0, tile 0.5, cell1 0.5, cell2 1.5, ball 1.6, area 2.5, cell3 2.5")]
    [InlineData("ray 2 0 -1 0", "ball 0, cell2 0, tile 0.5, cell1 0.5, cell0 1.5")]
    [InlineData("ray 2 3 0 -2", "cell2 2.5, ball 2.6")]
    [InlineData("ray 1 0 0 0", "tile 0, cell1 0")]
    [InlineData("short ray 1 0 1 0", "tile 0, cell1 0, cell2 0.5, ball 0.6")]
    [InlineData("point after move 7 0", "tile")]
    [InlineData("point after turn 1.58 0", "tile cell2")]
    public void FindsInOrder(string query, string expected)
    {
        // Words that are no numbers drop out: "point on layer 3 1 0" leaves 3, 1 and 0, and the
        // last two become the place. For boxes that last pair is the size, for rays the direction.
        var words = query.Split(' ').Where(word => float.TryParse(word, out _)).Select(float.Parse).ToArray();
        var tile = root.Child("tile")!;
        var place = new Vector2(words[^2], words[^1]);
        // The name of the query ends at the first digit or minus sign. An unknown name is returned
        // as the answer, so the assertion fails and shows it.
        var found = query[..query.IndexOfAny([.. "-0123456789"])].Trim() switch
        {
            "point" => Names(host.Space.AllAt(place)),
            "point on layer" => Names(host.Space.AllAt(place, 1 << 3)),
            "circle" => Names(host.Space.InCircle(new(words[0], words[1]), words[2])),
            "box" => Names(host.Space.InBox(new(words[0], words[1]), place)),
            "turned box" => Names(host.Space.InBox(new(words[0], words[1]), place, 45)),
            "ray" => Distances(host.Space.RayAll(new(words[0], words[1]), place)),
            "short ray" => Distances(host.Space.RayAll(new(words[0], words[1]), place, 0.7f)),
            "point after move" => Names(After(() => tile.Position = place, place)),
            "point after turn" => Names(After(() => tile.Angle = 45, place)),
            var other => other,
        };
        Assert.Equal(expected, found);
    }

    private List<Collider> After(Action move, Vector2 place)
    {
        // The answer is thrown away. The query runs first so that anything the space might keep
        // from it holds the old place, and the second query has to notice the move.
        host.Space.AllAt(place);
        move();
        return host.Space.AllAt(place);
    }

    private BoxCollider Box(string name, float x, float y)
    {
        var item = root.AddChild(name);
        item.LocalPosition = new(x, y);
        var box = item.Add<BoxCollider>();
        box.Extent = Vector2.One;
        return box;
    }

    private static string Names(IEnumerable<Collider> found) => string.Join(' ', found.Select(c => c.Object.Name));

    private static string Distances(IEnumerable<RayHit> hits) =>
        string.Join(", ", hits.Select(hit => FormattableString.Invariant($"{hit.Collider.Object.Name} {hit.Distance:0.##}")));
}
