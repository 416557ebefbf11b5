using System.Numerics;
using BrindleCove.Engine;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

/// <summary>A picture that can be looked at from near.</summary>
public sealed class ZoomTests : IDisposable
{
    private readonly ShellGame game = new();
    private readonly PellScrollRect view;
    private readonly SceneObject picture;
    private int zoomFrames;

    public ZoomTests()
    {
        var scene = game.Host.Scenes.Open("room");
        scene.AddRoot("camera").Add<Camera>();
        var canvas = scene.AddRoot("canvas");
        canvas.AddBox();
        canvas.Add<Canvas>();
        (view, picture) = (Filling(canvas, "view").Add<PellScrollRect>(), new("picture"));
        picture.SetParent(view.Object, keepPlace: false);
        picture.AddBox().Size = new(1920, 1080);
        picture.Add<Image>();
        (view.Content, view.m_canDoubleTapZoom) = (picture, true);
        view.OnPinchZoom += () => zoomFrames++;
        game.Step();
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheWheelBringsThePlaceUnderThePointerCloser()
    {
        var corner = new Vector2(480, 270);
        game.Hand.MoveTo(corner);
        var place = PictureAt(corner);
        game.Hand.Wheel(1).Wheel(1).Wait(1.5f);
        Assert.Equal(1.21f, picture.LocalScale.X, 3);
        Assert.True(Vector2.Distance(place, PictureAt(corner)) < 1);
        Assert.True(zoomFrames > 2);

        game.Hand.Wheel(20).Wait(2);
        Assert.Equal(2, picture.LocalScale.X, 3);
        game.Hand.Press().DragTo(new(1900, 1000)).Release().Wait(2);
        Assert.Equal(new Vector2(-960, -540), game.Host.Scenes.Active!.Roots[1].WorldToLocal(picture.LocalToWorld(picture.Box!.Min)), new Near());

        game.Hand.Wheel(-30).Wait(2);
        Assert.Equal(1, picture.LocalScale.X, 3);
        Assert.Equal(Vector2.Zero, view.Object.WorldToLocal(picture.Box!.Centre), new Near());
    }

    [Theory]
    [InlineData(0, 0.2f, 10, 2)]
    [InlineData(1, 0.2f, 10, 2)]
    [InlineData(4, 0.2f, 10, 1.464f)]
    [InlineData(7, 0.2f, 10, 1)]
    [InlineData(0, 0.6f, 10, 1)]
    [InlineData(0, 0.2f, 120, 1)]
    public void ADoubleClickGoesAllTheWay(int notches, float pause, float apart, float zoom)
    {
        game.Hand.MoveTo(new(900, 500));
        for (var i = 0; i < notches; i++)
            game.Hand.Wheel(1);
        game.Hand.Wait(1).Press().Release().Wait(pause).MoveBy(apart, 0).Press().Release().Wait(2);
        Assert.Equal(zoom, picture.LocalScale.X, 3);

        view.RevertPinchZoom();
        Assert.Equal((Vector2.One, Vector2.Zero), (picture.LocalScale, picture.LocalPosition));
    }

    /// <summary>Who sees the whole picture moves nothing: a hand that trembles still clicks.</summary>
    [Fact]
    public void OnlyAPictureSeenFromNearIsDragged()
    {
        var clicks = 0;
        var lamp = Filling(picture, "lamp").Add<PushButton>();
        lamp.Object.Add<Image>();
        lamp.Clicked.Add(() => clicks++);
        game.Step();
        Tremble();
        Assert.Equal(1, clicks);
        game.Hand.Wheel(5).Wait(2);
        Tremble();
        Assert.Equal(1, clicks);

        void Tremble() => game.Hand.MoveTo(new(900, 500)).Press().MoveBy(15, 0).Release().Wait(1);
    }

    private Vector2 PictureAt(Vector2 screen) =>
        picture.WorldToLocal(game.Host.Scenes.Find<Camera>()!.ScreenToWorld(screen)) - picture.Box!.Min;

    private static SceneObject Filling(SceneObject parent, string name)
    {
        var item = parent.AddChild(name);
        item.AddBox().Stretch();
        return item;
    }

    private sealed class Near : IEqualityComparer<Vector2>
    {
        public bool Equals(Vector2 a, Vector2 b) => Vector2.Distance(a, b) < 1;
        public int GetHashCode(Vector2 place) => 0;
    }
}
