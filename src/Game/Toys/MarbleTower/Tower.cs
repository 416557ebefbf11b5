using System.Numerics;

namespace BrindleCove.Game.Toys.MarbleTower;

/// <summary>
/// A pyramid of bowls, each with two lips for a floor, and a glass for each marble below. Whole rows may glide. The first hinge is at 0, 0.
/// It knows no picture: whoever shows it makes it <see cref="Step"/> and looks.
/// </summary>
public sealed class Tower
{
    /// <summary>Between two bowls of a row, and between two rows.</summary>
    public const float Across = 2.2f, Down = 1.6f;

    public const float Cannon = 1.55f;

    /// <summary>Degrees to which a lip falls open, and those of a second; seconds that it stays open.</summary>
    private const float Open = 45, Swing = 180, WaitSeconds = 0.8f;

    private const float FirstSeconds = 0.5f, EmptySeconds = 0.8f, Floor = 0.3f;

    private readonly TowerStage stage;
    private readonly MarbleRun run;
    private readonly List<Felt> felts = [], lips = [];
    private readonly List<int> moving = [];
    private readonly Glide[] glides;

    /// <summary>The strips of each row that glides.</summary>
    private readonly List<Felt>[] gliding;
    private float angle, waiting, untilNext = FirstSeconds;
    private int thrown;

    public Tower(TowerStage stage)
    {
        this.stage = stage;
        Marbles = [.. stage.Marbles.Select(glass => new Marble(glass))];
        for (var row = 0; row < stage.Rows; row++)
            for (var bowl = 0; bowl <= row; bowl++)
                AddBowl(PlaceOf(row, bowl));
        felts.AddRange(lips);
        for (var glass = 0; glass <= stage.Rows; glass++)
            AddWalls(PlaceOf(stage.Rows, glass), -Floor);
        glides = [.. stage.Glides];
        foreach (var glide in glides)
            AddRidges(glide.Row);
        gliding = [.. glides.Select(glide => felts.FindAll(felt => RowAt(felt.From.Y) == glide.Row))];
        run = new(felts, Marbles);
    }

    public List<Marble> Marbles { get; }

    /// <summary>Raised for a marble that has come to a glass: its number, or -1 for the ground.</summary>
    public event Action<Marble, int>? Landed;

    public event Action<Marble>? Thrown;

    /// <summary>A lip swings or stands open; no other one moves meanwhile.</summary>
    public bool IsMoving => moving.Count > 0;

    /// <summary>The marble that comes next; null when all have been thrown.</summary>
    public Marble? Next => thrown < Marbles.Count ? Marbles[thrown] : null;

    /// <summary>Seconds until then.</summary>
    public float UntilNext => untilNext;

    /// <summary>Of the hinge of a bowl, or of the middle of a glass, which stand in the row below the last.</summary>
    public static Vector2 PlaceOf(int row, int bowl) => new((bowl - row / 2f) * Across, -row * Down);

    public static (int Row, int Bowl) RowOf(int bowl)
    {
        var row = 0;
        for (; bowl > row; row++)
            bowl -= row + 1;
        return (row, bowl);
    }

    /// <summary>How far a row has glided to the right, now or after some seconds.</summary>
    public float OffsetOf(int row, float seconds = 0)
    {
        foreach (var glide in glides)
            if (glide.Row == row)
                return seconds > 0 ? glide.OffsetIn(seconds) : glide.Offset;
        return 0;
    }

    /// <summary>Degrees by which a lip hangs open.</summary>
    public float AngleOf(int lip) => moving.Contains(lip) ? angle : 0;

    /// <summary>The marble that lies in a bowl and waits.</summary>
    public Marble? In(int bowl)
    {
        var (row, place) = RowOf(bowl);
        var hinge = PlaceOf(row, place) + new Vector2(OffsetOf(row), 0);
        foreach (var marble in Marbles)
        {
            var off = marble.Place - hinge;
            if (marble.IsRolling && MathF.Abs(off.X) < 0.6f && off.Y is > 0 and < 0.9f)
                return marble;
        }
        return null;
    }

    /// <summary>Opens a lip and all that hang on it for a moment. Nothing moves that is screwed down.</summary>
    /// <returns>False when nothing moved.</returns>
    public bool OpenLip(int lip)
    {
        if (IsMoving)
            return false;
        if (!stage.Locks.Contains(lip))
            moving.Add(lip);
        foreach (var (from, to) in stage.Links)
            if (from == lip && !stage.Locks.Contains(to))
                moving.Add(to);
        waiting = WaitSeconds;
        return IsMoving;
    }

    /// <param name="throws">The cannon goes on.</param>
    public void Step(bool throws)
    {
        const float seconds = MarbleRun.StepSeconds;
        if (IsMoving)
            Turn(seconds);
        for (var i = 0; i < glides.Length; i++)
            GlideOn(i, seconds);
        if (untilNext > EmptySeconds && Marbles.TrueForAll(static marble => !marble.IsRolling))
            untilNext = EmptySeconds;       // nobody has to look at an empty tower
        if (throws && Next is { } next && (untilNext -= seconds) <= 0)
        {
            (next.Place, next.Velocity, next.IsRolling) = (new(0, Cannon), default, true);
            thrown++;
            untilNext = stage.Delay;
            Thrown?.Invoke(next);
        }
        run.Step();
        var ground = PlaceOf(stage.Rows, 0).Y - Floor + MarbleRun.Radius + 0.05f;
        foreach (var marble in Marbles)
        {
            if (!marble.IsRolling || marble.Place.Y > ground)
                continue;
            (marble.IsRolling, marble.HasLanded) = (false, true);
            var glass = (int)MathF.Round((marble.Place.X - OffsetOf(stage.Rows)) / Across + stage.Rows / 2f);
            marble.IsInGlass = glass >= 0 && glass <= stage.Rows;
            Landed?.Invoke(marble, marble.IsInGlass ? glass : -1);
        }
    }

    private void GlideOn(int number, float seconds)
    {
        var moved = glides[number].Step(seconds);
        foreach (var felt in gliding[number])
        {
            felt.Glide(moved);
            felt.Drift = moved / seconds;
        }
        if (glides[number].IsOfGlasses)
            foreach (var marble in Marbles)
                if (marble.IsInGlass)
                    marble.Place.X += moved;
    }

    private void Turn(float seconds)
    {
        var before = angle;
        if (waiting > 0 && angle < Open)
            angle = MathF.Min(angle + Swing * seconds, Open);
        else if (waiting > 0)
            waiting -= seconds;
        else
            angle = MathF.Max(angle - Swing * seconds, 0);
        foreach (var lip in moving)
        {
            var side = lip % 2 == 0 ? 1 : -1;
            lips[lip].Turn(side * angle);
            lips[lip].Spin = side * (angle - before) / seconds;
        }
        if (waiting > 0 || angle > 0)
            return;
        moving.ForEach(lip => lips[lip].Spin = 0);
        moving.Clear();
    }

    /// <summary>The row to which a strip belongs that begins at a height.</summary>
    private static int RowAt(float height) => (int)MathF.Round((0.39f - height) / Down);

    /// <summary>Where a row glides, marbles can fall between two bowls: there they must roll off to one side.</summary>
    private void AddRidges(int row)
    {
        for (var gap = 0; gap < row; gap++)
        {
            var middle = PlaceOf(row, gap) + new Vector2(Across / 2, 1);
            var top = middle + new Vector2(0, 0.08f);
            felts.Add(new(top, middle - new Vector2(0.05f, 0)));
            felts.Add(new(top, middle + new Vector2(0.05f, 0)));
        }
    }

    private void AddBowl(Vector2 hinge)
    {
        foreach (var side in new[] { -1, 1 })
            lips.Add(new(hinge, hinge + new Vector2(side * 0.57f, 0.19f)));
        AddWalls(hinge, 0.32f);
    }

    private void AddWalls(Vector2 hinge, float foot)
    {
        foreach (var side in new[] { -1, 1 })
        {
            felts.Add(new(hinge + new Vector2(side * 0.62f, foot), hinge + new Vector2(side * 0.62f, 0.6f)));
            felts.Add(new(hinge + new Vector2(side * 0.62f, 0.6f), hinge + new Vector2(side * 1.05f, 1)));
        }
    }
}
