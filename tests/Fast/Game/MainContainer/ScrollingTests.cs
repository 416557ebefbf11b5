/*
 * Drives a horizontal list by hand and measures where it comes to rest, then checks the detector
 * that enlarges what lies in the middle. xUnit makes a new instance for each case, so each has its
 * own host, closed by Dispose.
 */
using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using BrindleCove.Playthrough;
using Orvel_Kestrin;
using Xunit;

namespace BrindleCove.Tests.Game.MainContainer;

public sealed class ScrollingTests : IDisposable
{
    private const float Step = 100;

    private readonly GameHost host = new(new() { IsTest = true });
    private readonly Hand hand;
    private readonly ScrollingObjectSnap view;

    /// <summary>
    /// The view is 450 wide and its content 1230, which leaves 780 to scroll: seven whole items of
    /// 100 and a rest of 80.
    /// </summary>
    public ScrollingTests()
    {
        hand = new Hand(host);
        var page = new SceneObject("page");
        page.Add<Canvas>();
        view = page.Put<ScrollingObjectSnap>("view").Sized(450, 300);
        (view.IsHorizontal, view.IsVertical, view.ItemStep, view.Content) = (true, false, Step, view.Object.AddChild("content"));
        view.Object.Add<Image>();
        var box = view.Content.AddBox();
        (box.Pivot, box.Size) = (new(0, 0.5f), new(1230, 300));
        var camera = new SceneObject("camera");
        camera.Add<Camera>();
        host.Scenes.Open("test", camera, page);
        view.Position = Vector2.Zero;
    }

    [Theory]
    [InlineData(20, 0)]
    [InlineData(130, 100)]
    [InlineData(170, 200)]
    [InlineData(740, 700)]
    [InlineData(750, 780)]      // the end, which is no whole item
    [InlineData(900, 780)]
    public void TheViewComesToRestAtWholeItems(float pulled, float expected)
    {
        // The pull is measured from 960, after a first move of 20 that begins the drag. Between
        // 700 and the end at 780 the middle is 740, so 750 goes to the end.
        hand.MoveTo(new(980, 540)).Press().MoveBy(-20, 0).DragTo(new(960 - pulled, 540)).Wait(0.5f).Release().Wait(1.5f);
        Assert.Equal(expected, Scrolled, 0.6f);
        Assert.True(view.IsSnapped);
    }

    [Fact]
    public void AnItemIsShownAtOnce()
    {
        view.MoveToIndex(3);
        // Read without a frame in between, so the view must have jumped and not glided.
        Assert.Equal(300, Scrolled, 0.1f);
    }

    [Fact]
    public void WhatLiesInTheMiddleIsALittleLarger()
    {
        var item = view.Object.Parent!.AddChild("item").At(Side.Middle, 0, 0, 100, 100);
        var detector = view.Object.Parent!.Put<UICollisionDetector>("middle").At(Side.Middle, 0, 0, 200, 200);
        detector.imagesToCheck.Add(item);
        hand.Wait(0.5f);
        Assert.Equal(1.05f, item.LocalScale.X, 0.001f);
        // The item begins at 103 and the detector ends at 100. Even at 1.05 times its size it
        // would begin at 100.5.
        item.At(Side.Middle, 153, 0, 100, 100);         // no more than the edges touch
        hand.Wait(0.5f);
        Assert.Equal(1, item.LocalScale.X, 0.001f);
    }

    public void Dispose() => host.Dispose();

    /// <summary>
    /// Position runs from 0 to 1, so it is multiplied by the way that can be scrolled. The sizes
    /// must match those in the constructor.
    /// </summary>
    private float Scrolled => view.Position.X * (1230 - 450);
}
