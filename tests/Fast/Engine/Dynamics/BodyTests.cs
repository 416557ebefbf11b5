using System.Numerics;
using BrindleCove.Engine;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>What the small games ask of bodies: falling, landing, being pushed, hanging.</summary>
public sealed class BodyTests : IDisposable
{
    private readonly GameHost host = new(new() { IsTest = true });
    private readonly SceneObject ball = new("ball") { LocalPosition = new(0, 3) };
    private readonly SceneObject floor = new("floor") { LocalPosition = new(0, -1) };
    private readonly Body body;
    private readonly List<string> log = [];

    private sealed class Ear(List<string> log) : Component, ITouchListener
    {
        public void TouchBegan(Collider other, IReadOnlyList<Vector2> places) => log.Add("touch " + other.Object.Name);
        public void TouchEnded(Collider other) => log.Add("leave " + other.Object.Name);
    }

    public BodyTests()
    {
        ball.Add<CircleCollider>();
        ball.Add(new Ear(log));
        body = ball.Add<Body>();
        floor.Add<BoxCollider>().Extent = new(20, 2);
        host.Scenes.Open("test", ball, floor);
    }

    public void Dispose() => host.Dispose();

    [Theory]
    [InlineData(0.01)]
    [InlineData(1.0 / 60)]
    [InlineData(0.05)]
    public void FallsAndRestsOnTheFloorAtAnyFrameRate(double frame)
    {
        Run(0.5, frame);
        Assert.Equal(3 - 9.81f * 0.5f * 0.5f / 2, ball.Position.Y, 0.15f);
        Run(2, frame);
        Assert.Equal(0.5f, ball.Position.Y, 0.03f);
        Assert.Equal(["touch floor"], log);
    }

    [Fact]
    public void ATurningWallPushesAndAHiddenOneLetsFall()
    {
        Run(2);
        floor.TurnTo(20, 0.3f);
        Run(1);
        Assert.True(ball.Position.X < -0.5f, $"rolled to {ball.Position}");
        floor.Hide();
        Run(1);
        Assert.True(ball.Position.Y < -4, $"fell to {ball.Position}");
    }

    [Fact]
    public void SettingsAndPushesWork()
    {
        body.GravityScale = 0;
        body.StaysUpright = true;
        body.Kick(new(2, 0));
        Run(1);
        Assert.Equal(2, ball.Position.X, 0.05f);
        for (var i = 0; i < 50; i++)
        {
            body.Push(new(-2, 0));
            host.Step(0.02);
        }
        Assert.Equal(0, body.Velocity.X, 0.01f);
        body.Motion = BodyMotion.Fixed;
        ball.Position = new(5, 5);
        Run(0.1);
        Assert.Equal(new(5, 5), ball.Position);
        body.Motion = BodyMotion.Free;
        body.GravityScale = 1;
        body.IgnoredLayers = 1;
        Run(2);
        Assert.True(ball.Position.Y < -5);
        Assert.Empty(log);
    }

    [Fact]
    public void HangsFromAPlaceUntilLetGo()
    {
        body.Hinge = new(2, 3);
        var lowest = 9f;
        for (var i = 0; i < 100; i++)
        {
            host.Step(0.02);
            lowest = Math.Min(lowest, ball.Position.Y);
            Assert.Equal(2, Vector2.Distance(ball.Position, new(2, 3)), 0.05f);
        }
        Assert.Equal(1, lowest, 0.05f);
        body.Hinge = null;
        Run(2);
        Assert.Equal(0.5f, ball.Position.Y, 0.03f);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void LoosePiecesStayInABoardThatIsTurned(bool piecesBelongToBoard)
    {
        var board = host.Scenes.Active!.AddRoot("board");
        board.Position = new(30, 0);
        for (var side = 0; side < 4; side++)
        {
            var wall = board.AddChild("wall");
            wall.LocalPosition = side switch { 0 => new(0, -2.2f), 1 => new(2.2f, 0), 2 => new(0, 2.2f), _ => new(-2.2f, 0) };
            wall.Add<BoxCollider>().Extent = side % 2 == 0 ? new(4.8f, 0.4f) : new(0.4f, 4.8f);
        }
        var pieces = Enumerable.Range(0, 4).Select(i => Piece(board, new(-1.2f + 0.8f * i, 0))).ToArray();
        if (!piecesBelongToBoard)
            Array.ForEach(pieces, piece => piece.SetParent(null, keepPlace: true));
        for (var turn = 0; turn < 4; turn++)
        {
            board.TurnBy(90, 0.5f);
            Run(1.5, 1.0 / 60);
            foreach (var piece in pieces)
            {
                var place = piece.Position - board.Position;
                Assert.True(Math.Abs(place.X) < 1.8f && place.Y is > -1.8f and < 0.5f, $"After turn {turn + 1} a piece is at {place}.");
            }
        }
    }

    private static SceneObject Piece(SceneObject board, Vector2 place)
    {
        var piece = board.AddChild("piece");
        piece.LocalPosition = place;
        piece.Add<BoxCollider>().Extent = new(0.6f, 0.6f);
        piece.Add<Body>();
        return piece;
    }

    private void Run(double seconds, double frame = 0.02)
    {
        for (var i = 0; i < Math.Round(seconds / frame); i++)
            host.Step(frame);
    }
}
