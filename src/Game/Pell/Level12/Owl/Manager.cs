using System.Numerics;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_12.Puzzle_2;

/// <summary>
/// A game against an owl. Whoever sits down on an empty cell takes the nearest bead in each of eight directions, if it has his colour.
/// The player takes green ones and wins with the last; the owl takes blue ones, and always the most. Clip 0 takes beads, clip 1 sits down.
/// </summary>
public sealed class Manager : Board
{
    private const int SitClip = 1;
    private const float LookSeconds = 0.5f, OwlShakesSeconds = 1, OwlTakesSeconds = 2, TakeSeconds = 0.35f, AgainSeconds = 1;

    private readonly List<Ball> seen = [];
    private Vector2 ladybirdsHome;
    private bool isAI;

    /// <summary>The ladybird and the little owl that are set on cells.</summary>
    public SceneObject Player = null!, Enemy = null!;

    /// <summary>One line of light for each direction.</summary>
    public List<Image> Lines = [];

    /// <summary>Beads that were taken, one light after the other.</summary>
    public List<Drawable> PlayerScoreBoard = [], EnemyScoreBoard = [];

    /// <summary>A bead lies there; no green one is seen from there; the owl has taken its last one.</summary>
    public SceneEvent IsTaken = new(), SeesNothing = new(), OwlHasWon = new();

    public Manager() => Marker = "Puzzle1Skip";

    private IEnumerable<Ball> Balls => Pieces.OfType<Ball>();

    private bool IsPlayersTurn => !isAI && IsAtRest && seen.Count == 0;

    /// <summary>The pointer is over a cell: shows what would be taken from there.</summary>
    internal void Preview(Box? cell)
    {
        if (!IsPlayersTurn)
            return;
        var isFree = cell is not null && IsEmpty(cell);
        Draw(isFree ? cell : null, isFree ? Look(cell!, isGreen: true) : []);
        Player.LocalPosition = isFree ? cell!.Object.LocalPosition : ladybirdsHome;
    }

    /// <summary>The player sits down there.</summary>
    internal void Sit(Box cell)
    {
        if (!IsPlayersTurn)
            return;
        if (!IsEmpty(cell))
        {
            At(cell.Column, cell.Row)!.Object.Shake(new(7, 0), 0.3f);
            IsTaken.Raise();
            return;
        }
        Play(SitClip);
        Player.LocalPosition = cell.Object.LocalPosition;
        var beads = Look(cell, isGreen: true);
        if (beads.Count == 0)
        {
            Player.Shake(new(9, 0), 0.3f);
            SeesNothing.Raise();
            return;
        }
        See(cell, beads);
        After(LookSeconds, destroyDetectedObjs);
    }

    protected override void Created()
    {
        ladybirdsHome = Player.LocalPosition;
        base.Created();
    }

    /// <summary>Where the ladybird sits best now, and what she would take from there.</summary>
    internal override Piece? LayOne()
    {
        IsStopped = true;
        if (Best(isGreen: true) is not { } cell)
            return null;
        Draw(cell, Look(cell, isGreen: true));
        Player.LocalPosition = cell.Object.LocalPosition;
        return null;
    }

    protected override void LetGo()
    {
        base.LetGo();
        foreach (var later in new Action[] { destroyDetectedObjs, ChangePlayer, ResetBoard })
            Cancel(later);
        seen.Clear();
        GiveTurn(toOwl: false);
    }

    protected override bool IsSolved() => Balls.All(ball => !ball.IsGreen || ball.IsTaken);

    protected override void Changed()
    {
        Count(PlayerScoreBoard, isGreen: true);
        Count(EnemyScoreBoard, isGreen: false);
    }

    private void Count(List<Drawable> lights, bool isGreen)
    {
        var taken = Balls.Count(ball => ball.IsGreen == isGreen && ball.IsTaken);
        for (var i = 0; i < lights.Count; i++)
            lights[i].Opacity = i < taken ? 1 : 0;
    }

    /// <summary>Takes what is seen, and gives the turn to the other side.</summary>
    private void destroyDetectedObjs()
    {
        if (IsStopped)
        {
            After(LookSeconds, destroyDetectedObjs);
            return;
        }
        Play(0);
        Draw(null, []);
        foreach (var ball in seen)
            Move(ball, Ball.Taken, TakeSeconds);
        seen.Clear();
        After(TakeSeconds + 0.1f, ChangePlayer);
    }

    private void ChangePlayer()
    {
        if (IsWon)
            return;
        if (Balls.All(ball => ball.IsGreen || ball.IsTaken))
        {
            OwlHasWon.Raise();
            After(AgainSeconds, ResetBoard);
            return;
        }
        // Whoever sees nothing anywhere passes.
        var isOwlsTurn = !isAI ? Best(isGreen: false) is not null : Best(isGreen: true) is null;
        GiveTurn(isOwlsTurn);
        if (isOwlsTurn && Best(isGreen: false) is { } cell)
            Owl(cell);
    }

    private void Owl(Box cell)
    {
        Play(SitClip);
        Enemy.LocalPosition = cell.Object.LocalPosition;
        See(cell, Look(cell, isGreen: false));
        Enemy.Shake(new(6, 0), OwlShakesSeconds);
        After(OwlTakesSeconds, destroyDetectedObjs);
    }

    private void GiveTurn(bool toOwl)
    {
        isAI = IsPassing = toOwl;
        Draw(null, []);
        Player.SelfShown = !toOwl;
        Enemy.SelfShown = toOwl;
        Player.LocalPosition = ladybirdsHome;
    }

    private void See(Box from, List<Ball> beads)
    {
        IsPassing = true;
        seen.AddRange(beads);
        Draw(from, beads);
    }

    /// <summary>The cell from which most beads are taken; of equal ones the first.</summary>
    private Box? Best(bool isGreen) => Nodes.OfType<Box>().Where(IsEmpty).Select(cell => (Cell: cell, Look(cell, isGreen).Count)).Where(choice => choice.Count > 0).MaxBy(choice => choice.Count).Cell;

    private bool IsEmpty(Box cell) => At(cell.Column, cell.Row) is null;

    /// <summary>The nearest bead in each direction, if it has the colour.</summary>
    private List<Ball> Look(Box from, bool isGreen) => [.. Box.Directions.Select(way => Nearest(from, way)).OfType<Ball>().Where(ball => ball.IsGreen == isGreen)];

    private Ball? Nearest(Box from, (int Right, int Down) way)
    {
        for (var (column, row) = (from.Column + way.Right, from.Row + way.Down); column is >= 0 and < Box.Side && row is >= 0 and < Box.Side; column += way.Right, row += way.Down)
            if (At(column, row) is { } ball)
                return ball;
        return null;
    }

    private Ball? At(int column, int row) => Balls.FirstOrDefault(ball => !ball.IsTaken && ball.Cell == row * Box.Side + column);

    private void Draw(Box? from, List<Ball> beads)
    {
        for (var i = 0; i < Lines.Count; i++)
        {
            Lines[i].Opacity = from is not null && i < beads.Count ? 1 : 0;
            if (from is null || i >= beads.Count)
                continue;
            var (start, way) = (from.Object.LocalPosition, beads[i].Object.LocalPosition - from.Object.LocalPosition);
            var line = Lines[i].Object;
            line.LocalPosition = start + way / 2;
            line.LocalAngle = MathF.Atan2(way.Y, way.X) * 180 / MathF.PI;
            line.LocalScale = new(way.Length() / line.Box!.Size.X, 1);
        }
    }
}
