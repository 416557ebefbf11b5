using System.Numerics;
using BrindleCove.Engine;
using SkiaSharp;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>What lies before what: things a, b and c of the open world, and a canvas with x and y.</summary>
public sealed class DrawOrderTests : IDisposable
{
    private readonly GameHost host = new(new() { IsTest = true });
    private readonly List<string> drawn = [];
    private readonly SceneObject root = new("root");

    private sealed class Inked(List<string> drawn) : Drawable
    {
        public override (Vector2 Min, Vector2 Max) Bounds => default;
        protected override void Draw(SKCanvas canvas, float opacity) => drawn.Add(Object.Name);
    }

    public DrawOrderTests()
    {
        root.AddChild("camera").Add<Camera>();
        foreach (var name in "abc")
            root.AddChild($"{name}").Add(new Inked(drawn));
        var canvas = root.AddChild("canvas");
        canvas.Add<Canvas>();
        foreach (var name in "xy")
        {
            var element = canvas.AddChild($"{name}");
            element.AddBox();
            element.Add(new Inked(drawn));
        }
        host.Scenes.Open("test", root);
    }

    public void Dispose() => host.Dispose();

    public static TheoryData<string, Action<DrawOrderTests>, string> Changes => new()
    {
        { "tree order", _ => { }, "a b c x y" },
        { "nearer in depth", t => t["a"].Depth = -1, "b c x y a" },
        { "a depth that comes from the parent", t => t["b"].SetParent(t["a"], keepPlace: false), "a b c x y" },
        { "order before depth", t => (t["a"].Depth, t.Ink("b").Order) = (-1, 1), "c x y a b" },
        { "layer before order", t => (t.Ink("a").SortingLayer, t.Ink("b").Order) = (1, 5), "c x y b a" },
        { "a canvas is one thing", t => (t["canvas"].Get<Canvas>()!.Order, t.Ink("x").Order, t["y"].Depth) = (-1, 9, 9), "x y a b c" },
        { "last of its siblings", t => t["a"].MoveToFront(), "b c x y a" },
        { "first of its siblings", t => t["c"].MoveToBack(), "c a b x y" },
        { "a hidden one, one that is off and one that can't be seen", t => (t["a"].SelfShown, t.Ink("b").IsOn, t.Ink("c").Opacity) = (false, false, 0), "x y" },
        { "a group that can't be seen", t => t["canvas"].Add<Group>().Opacity = 0, "a b c" },
        { "a layer that no camera sees", t => (t["camera"].Get<Camera>()!.Layers, t["b"].Layer) = (1, 3), "a c x y" },
        {
            "a second camera for that layer", t =>
            {
                (t["camera"].Get<Camera>()!.Layers, t["b"].Layer) = (1, 3);
                var above = t.root.AddChild("above").Add<Camera>();
                (above.Layers, above.Order) = (1 << 3, 1);
            },
            "a c x y b"
        },
        {
            "a canvas whose own camera is hidden", t =>
            {
                t["canvas"].Get<Canvas>()!.Camera = t.root.AddChild("second").Add<Camera>();
                t["second"].Hide();
            },
            "a b c"
        },
        { "a scene that rests", t => t.host.Scenes.Active!.IsResting = true, "" },
    };

    [Theory]
    [MemberData(nameof(Changes))]
    public void FromBackToFront(string what, Action<DrawOrderTests> change, string expected)
    {
        using var canvas = new SKNWayCanvas(1920, 1080);
        host.Draw(canvas);
        drawn.Clear();
        change(this);
        host.Draw(canvas);
        Assert.True(expected == string.Join(' ', drawn), $"{what}: {string.Join(' ', drawn)}");
    }

    private SceneObject this[string name] => root.Subtree().First(item => item.Name == name);

    private Inked Ink(string name) => this[name].Get<Inked>()!;
}
