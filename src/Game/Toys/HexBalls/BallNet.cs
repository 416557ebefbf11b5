using System.Numerics;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace BrindleCove.Game.Toys;

/// <summary>Shows the balls of a <see cref="HexBallCore"/>. Its object stands in the middle of the first cell.</summary>
public sealed class BallNet : Component
{
    private const float Size = 72, Wind = 2, WindSeconds = 5, PopSeconds = 0.045f, CatchSeconds = 0.05f;

    private readonly List<HexBall> balls = [];
    private HexBall?[] hung = [];
    private SceneObject hanger = null!;
    private int nextSpark;

    /// <summary>Ropes behind the balls, if there are any: they sink with them.</summary>
    public SceneObject? Ropes;

    /// <summary>A picture for each colour, and the light of its sparks.</summary>
    public List<Picture> Looks = [];
    public List<Colour> Lights = [];

    /// <summary>How balls look that are shot, if that is different.</summary>
    public List<Picture> Shots = [];

    /// <summary>For balls that burst; each serves again when all others have.</summary>
    public List<Particles> Sparks = [];

    public AudioSource? Sound;

    /// <summary>A ball comes to rest.</summary>
    public SoundClip? CatchClip;

    /// <summary>For the balls of a burst, each higher than the one before.</summary>
    public List<SoundClip> BurstClips = [];

    [Runtime] public HexBallCore Core { get; private set; } = null!;

    /// <summary>How far it has sunk on the way to <see cref="Sink"/>.</summary>
    [Runtime] public float Lowered
    {
        get;
        set
        {
            field = value;
            Move(new(0, -value));
        }
    }

    // The wind moves what hangs, not the places that a shot is reckoned by.
    protected override void Created() => hanger = Object.AddChild("balls").At(Side.Middle, 0, 0, 1, 1);

    /// <summary>Takes all balls away.</summary>
    public void Empty(float width, int rows)
    {
        CancelAll();
        balls.ForEach(ball => ball.Leave());
        Core = new(width, rows);
        hung = new HexBall?[Core.Cells.Last() + 1];
        Lowered = 0;
    }

    /// <summary>A ball to be shot.</summary>
    public HexBall Spare(int colour) => Spare(colour, Shots.Count > 0 ? Shots : Looks);

    /// <summary>A ball that waits to be shot gets another colour.</summary>
    public void Change(HexBall? ball, int colour)
    {
        if (ball is not null && ball.Colour != colour)
            ball.Become(colour, (Shots.Count > 0 ? Shots : Looks)[colour]);
    }

    public void Fill(int cell, int colour)
    {
        var ball = Spare(colour, Looks);
        ball.Object.LocalPosition = Core.PlaceOf(cell);
        Hang(ball, cell);
    }

    /// <summary>Hangs up what a text shows; see <see cref="HexBallCore.Hang(string)"/>.</summary>
    public void Fill(string text)
    {
        foreach (var cell in Core.Hang(text).Balls)
            Fill(cell, Core.ColourOf(cell));
    }

    /// <summary>A ball that was shot comes to rest, and those around it feel it.</summary>
    public void Catch(HexBall ball, int cell)
    {
        var place = Core.PlaceOf(cell);
        Hang(ball, cell);
        Sound!.PlayOneShot(CatchClip!);
        ball.Object.MoveLocalTo(place, CatchSeconds);
        foreach (var other in Core.Neighbours(cell))
            hung[other]?.GiveWay(Vector2.Normalize(Core.PlaceOf(other) - place), Core.PlaceOf(other));
    }

    public SceneObject ObjectAt(int cell) => hung[cell]!.Object;

    /// <summary>They leave their cells; what becomes of them is up to the caller.</summary>
    public List<HexBall> Take(List<int> cells) => cells.ConvertAll(cell =>
    {
        var ball = hung[cell]!;
        hung[cell] = null;
        Core.Take(cell);
        ball.Object.KillTweens();
        return ball;
    });

    public void Spark(Vector2 world, Colour colour)
    {
        var sparks = Sparks[nextSpark++ % Sparks.Count];
        (sparks.Colour, sparks.Object.Position) = (colour, world);
        sparks.Play();
    }

    /// <summary>One after the other, up the scale.</summary>
    public void Burst(List<int> cells)
    {
        var group = Take(cells);
        for (var i = 0; i < group.Count; i++)
        {
            var (ball, number) = (group[i], i);
            After(PopSeconds * i, () => Pop(ball, number));
        }
    }

    /// <summary>The balls have sunk by two rows: they hang in other cells, and the uppermost are free.</summary>
    public void Sink()
    {
        var way = Core.Sink();
        Array.Copy(hung, 0, hung, way, hung.Length - way);
        Array.Clear(hung, 0, way);
        foreach (var cell in Core.Balls)
            hung[cell]!.Object.LocalPosition = Core.PlaceOf(cell);
        Lowered = 0;
    }

    protected override void Frame()
    {
        if (!Clock.Breathes || Lowered > 0 || Pace.IsCalm(Host))
            return;
        var (sin, cos) = MathF.SinCos((float)(Clock.Seconds % WindSeconds) / WindSeconds * MathF.Tau);
        Move(Wind * new Vector2(sin, cos / 2));
    }

    private HexBall Spare(int colour, List<Picture> looks)
    {
        var ball = balls.Find(ball => ball.IsSpare);
        if (ball is null)
        {
            var item = Object.AddChild("ball").At(Side.Middle, 0, 0, Size, Size);
            item.Add<Image>().TakesHits = false;      // who touches a ball aims at it
            balls.Add(ball = item.Add<HexBall>());
        }
        ball.Object.SetParent(Object, keepPlace: false);
        ball.Appear(colour, looks[colour]);
        return ball;
    }

    private void Hang(HexBall ball, int cell)
    {
        ball.Object.SetParent(hanger, keepPlace: false);
        Core.Hang(cell, ball.Colour);
        hung[cell] = ball;
    }

    private void Move(Vector2 by)
    {
        hanger.LocalPosition = by;
        Ropes?.LocalPosition = by;
    }

    private void Pop(HexBall ball, int number)
    {
        Sound!.PlayOneShot(BurstClips[Math.Min(number, BurstClips.Count - 1)]);
        Spark(ball.Object.Position, Lights[ball.Colour]);
        ball.Burst();
    }
}
