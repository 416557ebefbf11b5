/*
 * Builds small trees under a canvas, opens them as a scene and compares where the boxes end up,
 * written as text. Each entry of Layouts brings a build action that must leave an object named
 * "stack" under the canvas, because ThingsStand has Describe list that object's children. The
 * expected numbers count on a window of 1920 by 1080. The host's language chooses the direction:
 * "ar" mirrors the sides, "en" does not.
 */
using System.Numerics;
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>Where layouts put things, as distances from the left and the top of the window, with sizes.</summary>
public sealed class LayoutTests : IDisposable
{
    /// <summary>
    /// xUnit makes a new instance of the class for each case, so no case sees the host or canvas of
    /// another.
    /// </summary>
    private readonly GameHost host = new(new() { IsTest = true });
    private readonly SceneObject canvas = new("canvas");

    /// <summary>
    /// From right to left, a starts at 1920 - 100 = 1820 and b at 1820 - 10 - 200 = 1610. A share
    /// takes what the others leave: 1920 - (100 + 10 + 200 + 10) = 1600.
    /// </summary>
    public static TheoryData<string, bool, Action<SceneObject>, string> Layouts => new()
    {
        { "a row", false, page => Row(page), "a 0,0 100x50 | b 110,0 200x50" },
        { "the same from right to left", true, page => Row(page), "a 1820,0 100x50 | b 1610,0 200x50" },
        { "one that keeps its sides", true, page => Row(page).Object.Add<FixedSides>(), "a 0,0 100x50 | b 110,0 200x50" },
        { "a row that takes a share", false, page => Child(Row(page).Object, "c", 1, 50).Add<LayoutItem>().Share = 1, "a 0,0 100x50 | b 110,0 200x50 | c 320,0 1600x50" },
        { "hidden children leave no gap", false, page => Row(page).Object.Child("a")!.Hide(), "a 0,0 100x50 | b 0,0 200x50" },
        {
            "a column in the middle", false, page =>
            {
                // Centred, a starts at (1920 - 100) / 2 = 910 and b at (1920 - 200) / 2 = 860. The
                // padding puts a at 20, so b follows at 20 + 50 + 10 = 80.
                var stack = Row(page);
                (stack.IsVertical, stack.Across, stack.Padding) = (true, Align.Center, new(0, 20, 0, 0));
            },
            "a 910,20 100x50 | b 860,80 200x50"
        },
        {
            "a list that grows with its rows", false, page =>
            {
                var stack = Row(page);
                // The pivot at the top left keeps the top in place while the height grows from 0
                // to 50 + 10 + 50 = 110.
                stack.Object.Box!.Pivot = new(0, 1);
                stack.Object.Box.PutAt(0, 0, new(400, 0));
                (stack.IsVertical, stack.FitsLength, stack.Across) = (true, true, Align.Fill);
                // Its middle sits on the list's bottom left corner, so its top at 110 - 5 = 105
                // proves the grown height.
                Child(page, "below", 10, 10).Box!.Anchor(0, 0);
                page.Child("below")!.SetParent(stack.Object, keepPlace: false);
                // Being free, it is neither stretched to 400 nor counted in the length.
                page.Child("stack/below")!.Add<LayoutItem>().IsFree = true;
            },
            "a 0,0 400x50 | b 0,60 400x50 | below -5,105 10x10"
        },
        {
            "as many columns as fit, wider to fill the row", false, page =>
            {
                var grid = Child(page, "stack", 0, 0).Add<Grid>();
                grid.Object.Box!.Pivot = new(0, 1);
                // Three columns need 3 * 90 + 2 * 20 = 310 of the 320, a fourth would need 420.
                // The cells then widen to (320 - 40) / 3 = 93.33.
                grid.Object.Box.PutAt(0, 0, new(320, 0));
                (grid.Cell, grid.Spacing, grid.FillsWidth, grid.FitsHeight) = (new(90, 40), new(20, 10), true, true);
                for (var i = 0; i < 4; i++)
                    Child(grid.Object, "abcd"[i..(i + 1)], 1, 1);
            },
            "a 0,0 93.33x40 | b 113.33,0 93.33x40 | c 226.67,0 93.33x40 | d 0,50 93.33x40"
        },
    };

    [Theory]
    [MemberData(nameof(Layouts))]
    public void ThingsStand(string layout, bool rightToLeft, Action<SceneObject> build, string expected)
    {
        host.Language = new(rightToLeft ? "ar" : "en");
        var camera = new SceneObject("camera");
        camera.Add<Camera>();
        canvas.Add<Canvas>();
        host.Scenes.Open("test", camera, canvas);
        build(canvas);
        Assert.Equal(expected, Describe(canvas.Child("stack")!));

        // Built before the scene opens, and turned round while it is open, it stands the same.
        host.Language = new(rightToLeft ? "en" : "ar");
        // The result is dropped: this reads the places while the direction is the opposite one, so
        // that turning back has something to undo.
        _ = Describe(canvas.Child("stack")!);
        host.Language = new(rightToLeft ? "ar" : "en");
        Assert.Equal(expected, Describe(canvas.Child("stack")!));
        Assert.NotEmpty(layout);
    }

    [Fact]
    public void MirroredBoxesCanBeMovedByHand()
    {
        host.Language = new("ar");
        var camera = new SceneObject("camera");
        camera.Add<Camera>();
        canvas.Add<Canvas>();
        var item = Child(canvas, "item", 100, 50);
        host.Scenes.Open("test", camera, canvas);
        item.Box!.Anchor(0, 0).Pivot = new(0, 0);
        // Mirrored, the anchor at the left means the right: half of 1920 by 1080 away from the
        // canvas's middle.
        Assert.Equal(new Vector2(960, -540), item.LocalPosition);
        item.Position = new(1, 2);
        Assert.Equal(new Vector2(1, 2), item.Position);
        // The pivot is mirrored too, so the box reaches 100 to the left of it.
        Assert.Equal((new Vector2(-100, 0), new Vector2(0, 50)), (item.Box.Min, item.Box.Max));
    }

    public void Dispose() => host.Dispose();

    private static Stack Row(SceneObject page)
    {
        var stack = Child(page, "stack", 0, 0).Add<Stack>();
        stack.Object.Box!.Stretch();
        (stack.Spacing, stack.Across) = (10, Align.Start);
        Child(stack.Object, "a", 100, 50);
        Child(stack.Object, "b", 200, 50);
        return stack;
    }

    private static SceneObject Child(SceneObject parent, string name, float width, float height)
    {
        var child = parent.AddChild(name);
        child.AddBox().Size = new(width, height);
        return child;
    }

    /// <summary>
    /// Takes the top left corner of each child, hidden ones included, to the screen, where Y counts
    /// from the bottom and is therefore subtracted from 1080. The extra 0.001 keeps a rounding
    /// error just below zero from printing a minus sign.
    /// </summary>
    private static string Describe(SceneObject parent) => string.Join(" | ", parent.Children.Select(child =>
    {
        var corner = Camera.Showing(child)!.WorldToScreen(child.LocalToWorld(child.Box!.Min with { Y = child.Box.Max.Y }));
        return FormattableString.Invariant($"{child.Name} {corner.X + 0.001f:0.##},{1080.001f - corner.Y:0.##} {child.Box.Width:0.##}x{child.Box.Height:0.##}");
    }));
}
