using System.Numerics;
using BrindleCove.Engine;

namespace Pell_Common.Earned_Coins.P11;

/// <summary>One level in play: tiles that slide and turn, and the capsule that sets off as soon as a way is closed.</summary>
public sealed class GameManager : Component
{
    private const float PopLately = 0.3f, TurnSeconds = 0.1f, GhostSeconds = 0.1f;

    private readonly List<Tile> laid = [];
    private TubeGrid board = null!;
    private int busy;

    /// <summary>The tile that the hand pulls, and the cell to which it follows.</summary>
    private (Tile Tile, int Cell)? pulled;

    public MainManager? manager;

    /// <summary>Spare ones, enough for every level.</summary>
    public List<Tile> tiles = [];

    public List<Image> Ghosts = [];

    /// <summary>What each kind of tile looks like.</summary>
    public List<string> Kinds = [];

    public List<Picture> Pictures = [];

    public Ball? ball;

    public MoveSign? Sign;

    /// <summary>Of the plate, from side to side.</summary>
    public float Width = 780;

    /// <summary>Units in a second.</summary>
    public float movSpeed = 1800;

    /// <summary>A way is closed, or the capsule has arrived: the board rests.</summary>
    [Runtime] public bool isWin { get; private set; }

    private float Cell => Width / Math.Max(board.Columns, board.Rows);

    public void LoadLevel(string level)
    {
        StopRoutines();
        board = new(level);
        (isWin, busy, pulled) = (false, 0, null);
        laid.Clear();
        tiles.ForEach(tile => tile.Object.Hide());
        Ghosts.ForEach(ghost => ghost.Opacity = 0);
        for (var cell = 0; cell < board.Cells; cell++)
        {
            if (board[cell] == TubeGrid.Empty)
                continue;
            var tile = tiles[laid.Count];
            laid.Add(tile);
            tile.Lie(cell, Cell / Tile.Size, PlaceOf(cell), PictureOf(cell), TubeGrid.HasStamp(board[cell]), BendOf(cell), Host.Random.NextSingle() * PopLately);
        }
        var start = laid.Find(tile => board[tile.Cell] == TubeGrid.Start)!;
        ball!.Wait(PlaceOf(start.Cell), board.EndsOf(start.Cell), Cell / Tile.Size);
    }

    /// <summary>The cell under a place of the plate; -1 beside it.</summary>
    internal int CellAt(Vector2 place)
    {
        var (column, row) = ((int)MathF.Floor(place.X / Cell + board.Columns / 2f), (int)MathF.Floor(board.Rows / 2f - place.Y / Cell));
        return column < 0 || row < 0 || column >= board.Columns || row >= board.Rows ? -1 : row * board.Columns + column;
    }

    /// <summary>The hand pulls a tile to a cell. It follows cell by cell, also when the hand is quicker.</summary>
    internal bool Lead(Tile tile, int cell)
    {
        if (cell == tile.Cell)
            pulled = null;
        if (isWin || board.WayTo(cell, tile.Cell) == Ends.None)
            return false;
        pulled = (tile, cell);
        Follow();
        return true;
    }

    private void Follow()
    {
        if (busy > 0 || pulled is not var (tile, cell))
            return;
        if (board.WayTo(cell, tile.Cell) is not Ends.None and var way)
            Slide(tile, way);
        else
            pulled = null;
    }

    /// <summary>
    /// A tile turns, or slides. The one that is pointed at does what it should. If it can go several ways, it goes to the side on which it was
    /// touched.
    /// </summary>
    /// <param name="place">Of the touch, on the plate.</param>
    internal void Touch(Tile tile, Vector2 place)
    {
        if (isWin || busy > 0)
            return;
        var from = PlaceOf(tile.Cell);
        var ways = TubeGrid.Ways.Where(way => board.CanSlide(tile.Cell, way)).ToList();
        if (manager!.Wanted is { } move && board.CellOf(move) == tile.Cell)
        {
            Play(move);
        }
        else if (board.Turns(tile.Cell))
        {
            Turn(tile);
        }
        else if (ways.Count > 0)
        {
            Slide(tile, ways.MaxBy(way => Vector2.Dot(PlaceOf(board.Beside(tile.Cell, way)) - from, place - from)));
        }
        else
        {
            tile.Jolt();
            manager.Toy!.Knock();
        }
    }

    /// <summary>Makes a move as levels write it down.</summary>
    public void Play(string move)
    {
        if (laid.Find(tile => tile.Cell == board.CellOf(move)) is not { } tile)
            return;
        if (move[^1] == TubeGrid.Turn)
            Turn(tile);
        else
            Slide(tile, TubeGrid.EndOf(move[^1]));
    }

    /// <summary>Shows on the plate what to do next, if anybody is to be told.</summary>
    internal void PointAt(string? move)
    {
        if (move is null || isWin)
        {
            Sign!.Object.Hide();
            return;
        }
        var from = board.CellOf(move);
        var to = move[^1] == TubeGrid.Turn ? from : board.Beside(from, TubeGrid.EndOf(move[^1]));
        Sign!.Show(PlaceOf(from), PlaceOf(to) - PlaceOf(from), Cell / Tile.Size);
    }

    /// <summary>Shows where the way will lead, cell by cell.</summary>
    internal void ShowWay(IEnumerable<string> solution)
    {
        var won = new TubeGrid(manager!.allLevels[manager.levelindex]);
        foreach (var move in solution)
            won.Play(move);
        foreach (var (i, cell) in won.Way().Index())
        {
            Ghosts[i].Object.LocalPosition = PlaceOf(cell);
            Ghosts[i].Object.LocalScale = new(Cell / Tile.Size);
            Ghosts[i].FadeTo(0.9f, 0.2f).After(GhostSeconds * i);
        }
    }

    private void Slide(Tile tile, Ends way)
    {
        Tell(board.NameOf(tile.Cell, TubeGrid.LetterOf(way)));
        manager!.Sound!.PlayOneShot(manager.Scrape!);
        var seconds = Cell / movSpeed;
        tile.GoTo(board.Slide(tile.Cell, way), PlaceOf(board.Beside(tile.Cell, way)), seconds);
        Finish(seconds);
    }

    private void Turn(Tile tile)
    {
        Tell(board.NameOf(tile.Cell, TubeGrid.Turn));
        manager!.Sound!.PlayOneShot(manager.Scrape!);
        board.TurnTile(tile.Cell);
        tile.Object.TurnBy(-90, TurnSeconds).Then(() =>
        {
            tile.Object.LocalAngle = 0;
            tile.Picture!.Picture = PictureOf(tile.Cell);
            tile.Stamp!.Object.LocalPosition = BendOf(tile.Cell);
        });
        Finish(TurnSeconds);
    }

    private void Tell(string move) => manager!.Moved(move, board.Undoing(move));

    private void Finish(float seconds)
    {
        busy++;
        After(seconds, () =>
        {
            busy--;
            if (board.Way() is { Count: > 0 } way)
                Send(way);
            else
                Follow();
        });
    }

    private void Send(List<int> way)
    {
        isWin = true;
        PointAt(null);
        manager!.Sound!.PlayOneShot(manager.Hiss!);
        Run(Sending([.. way.Select(cell => laid.Find(tile => tile.Cell == cell)!)]));
    }

    private IEnumerator<Wait> Sending(List<Tile> way)
    {
        var stars = 0;
        foreach (var (last, tile) in way.Zip(way.Skip(1)))
        {
            yield return Wait.Seconds(ball!.RollTo((last.Object.LocalPosition + tile.Object.LocalPosition) / 2, Cell));
            yield return Wait.Seconds(ball.RollTo(tile.Object.LocalPosition + BendOf(tile.Cell) * Cell / Tile.Size, Cell));
            if (!TubeGrid.HasStamp(board[tile.Cell]))
                continue;
            stars++;
            manager!.Sound!.PlayOneShot(manager.Thump!);
            tile.Stamp!.Object.PunchScale(0.5f, 0.25f, 1);
            tile.Stamp.FadeTo(0, 0.3f).After(0.1f);
        }
        manager!.Sound!.PlayOneShot(manager.Bell!);
        foreach (var tile in laid.Except(way))
            tile.JumpOff();
        manager.Arrived(stars);
    }

    private Picture PictureOf(int cell) => Pictures[Kinds.IndexOf(board.KindOf(cell))];

    /// <summary>How far the middle of a tube lies from that of its tile.</summary>
    private Vector2 BendOf(int cell)
    {
        var ends = board.EndsOf(cell);
        var way = new Vector2((ends.HasFlag(Ends.Right) ? 1 : 0) - (ends.HasFlag(Ends.Left) ? 1 : 0), (ends.HasFlag(Ends.Up) ? 1 : 0) - (ends.HasFlag(Ends.Down) ? 1 : 0));
        return way.X * way.Y == 0 ? default : way * Tile.Bend;
    }

    private Vector2 PlaceOf(int cell) => new Vector2(cell % board.Columns - (board.Columns - 1) / 2f, (board.Rows - 1) / 2f - cell / board.Columns) * Cell;
}
