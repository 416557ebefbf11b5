/*
 * Plays out pushes on a shelf held in byte arrays, so that a search can try one position after
 * another. Begin must come first: it takes the layout and finds what holds for the whole level,
 * such as the rows in use, the bars and the cells of magnet and bend, which Load leaves alone.
 * Push moves one thing, Gravity starts the falls that follow, and Settle goes on in rounds until
 * nothing stirs or LostAt names a cell. Save belongs between pushes, as it keeps nothing of falls
 * or crumbling biscuits.
 */
namespace BrindleCove.Game.Toys.ChemistsShelf;

/// <summary>
/// The shelf as a search sees it: a push takes no time, and whatever could go wrong by bad timing is lost. The game's own board has the
/// last word on each level.
/// </summary>
public sealed class QuickShelf
{
    public const int Side = 12, Cells = Side * Side, StateSize = Cells + 2;

    /// <summary>Where a position tells the cell of the jar that a magnet holds, and of what weighs down the scales.</summary>
    public const int HeldAt = Cells, WeightAt = Cells + 1;

    /// <summary>Stands there if nothing does so.</summary>
    public const byte Nobody = byte.MaxValue;

    // One more row of tiles below the last saves a test for each box.
    private readonly byte[] cells = new byte[Cells + Side];
    /// <summary>
    /// True where a thing has fallen into the cell and Arrive hasn't dealt with it yet. The field
    /// moving counts these marks, so the two must change together.
    /// </summary>
    private readonly bool[] moves = new bool[Cells + Side];

    /// <summary>Bars lie behind the things: here is what they bar.</summary>
    private readonly byte[] bars = new byte[Cells + Side];
    private readonly List<int> crumbling = [];
    private List<int> falling = [], arriving = [];
    /// <summary>
    /// A 0 in magnet or bend means that the level has none.
    /// </summary>
    private int moving, top, bottom, magnet, bend;
    private bool hasRay;
    /// <summary>
    /// The cells of the held jar and of the thing on the scales, not of magnet and scales
    /// themselves. The highest cell is 143, so a byte is enough and 255 stays free for Nobody.
    /// </summary>
    private byte held, weight;

    /// <summary>Jars left.</summary>
    public int Jars { get; private set; }

    /// <summary>The cell of what has ended the attempt, or -1.</summary>
    public int LostAt { get; private set; }

    /// <summary>
    /// Counts cells, not whole drops: a jar that falls three cells adds 3. Load doesn't reset it.
    /// </summary>
    public int FallCount { get; set; }

    /// <summary>Cells that something, a ray or the pull of the magnet has come through.</summary>
    public bool[] Reached { get; } = new bool[Cells + Side];

    /// <summary>Cells of special things that have done their work since the list was emptied.</summary>
    public HashSet<int>? Used { get; set; }

    /// <summary>Cells of the bars that have refused a push.</summary>
    public HashSet<int> Barred { get; } = [];

    public byte this[int cell] => cells[cell];

    /// <summary>Takes a layout; false if something in it would move or break by itself.</summary>
    public bool Begin(ReadOnlySpan<byte> layout)
    {
        cells.AsSpan().Fill(Slots.Tile);
        layout.CopyTo(cells);
        Array.Clear(bars);
        top = Cells;
        bottom = magnet = bend = 0;
        hasRay = false;
        for (var cell = 0; cell < Cells; cell++)
        {
            if (cells[cell] == Slots.Tile)
                continue;
            top = Math.Min(top, cell / Side);
            bottom = cell / Side;
            hasRay |= cells[cell] is Slots.RayRight or Slots.RayLeft or Slots.RayUp or Slots.RayDown;
            // The bar leaves an empty cell behind, so that things can lie in it and fall through
            // it.
            if (IsBar(cells[cell]))
                (bars[cell], cells[cell]) = (cells[cell], Slots.Empty);
            if (cells[cell] == Slots.Magnet)
                magnet = cell;
            if (cells[cell] == Slots.Bend)
                bend = cell;
        }
        // Powder reaches one row further.
        (top, bottom) = (Math.Max(0, top - 1), Math.Min(Side - 1, bottom + 1));
        held = weight = Nobody;
        Rest();
        Gravity();
        // Must be read before Settle, which works off both lists. A jar that lies on a biscuit,
        // for example, has put it into crumbling by now.
        var isStill = LostAt < 0 && falling.Count == 0 && crumbling.Count == 0;
        Settle();
        // The comparison finds what the lists don't show, such as jars that matched at once or one
        // that the magnet pulled up.
        return isStill && LostAt < 0 && Jars > 0 && IsStill(layout);
    }

    private bool IsStill(ReadOnlySpan<byte> layout)
    {
        for (var cell = 0; cell < Cells; cell++)
        {
            if (cells[cell] != layout[cell] && bars[cell] != layout[cell])
                return false;
        }
        return true;
    }

    public void Save(Span<byte> state)
    {
        cells.AsSpan(0, Cells).CopyTo(state);
        (state[HeldAt], state[WeightAt]) = (held, weight);
    }

    public void Load(ReadOnlySpan<byte> state)
    {
        state[..Cells].CopyTo(cells);
        (held, weight) = (state[HeldAt], state[WeightAt]);
        // A lost attempt stops halfway and leaves marks and list entries behind, which would spoil
        // the next push.
        Rest();
    }

    public bool CanPush(int cell) => IsLoose(cells[cell]) && cells[cell + Side] != Slots.Jam;

    /// <summary>Pushes by -1, 1 or a row; false if nothing moved.</summary>
    public bool Push(int cell, int step)
    {
        var to = cell + step;
        if (to >= Cells)
            return false;
        if (cells[to] != Slots.Empty)
        {
            // The only filled cell that lets a thing in is the funnel, as long as the bend is
            // still there and the cell below it is free. The thing comes out in that cell.
            if (cells[to] != Slots.Funnel || cells[bend] != Slots.Bend || bend + Side >= Cells || cells[bend + Side] != Slots.Empty)
                return false;
            Used?.Add(to);
            Used?.Add(bend);
            to = bend + Side;
        }
        else if (step == Side)
        {
            // In a settled position only a held jar has an empty cell below it, and it can't be
            // pushed off the magnet downwards.
            return false;
        }
        else if (bars[to] == (step == 1 ? Slots.BarRight : Slots.BarLeft))
        {
            Barred.Add(to);
            return false;
        }
        Note(cell);
        Move(cell, to);
        // Move has taken the weight along, but the thing has left its scales. If it stands on
        // scales again, Land sets the weight anew.
        if (weight == to)
            weight = Nobody;
        // Comes before Gravity, since a ray can catch a jar in a cell that it would fall out of at
        // once.
        CheckRay(to);
        Gravity();
        Settle();
        return true;
    }

    private void Rest()
    {
        (Jars, LostAt, moving) = (0, -1, 0);
        falling.Clear();
        crumbling.Clear();
        Array.Clear(moves);
        foreach (var kind in cells.AsSpan(top * Side, (bottom - top + 1) * Side))
            Jars += IsJar(kind) ? 1 : 0;
    }

    public static bool IsBar(byte kind) => kind is Slots.BarRight or Slots.BarLeft;
    private static bool IsJar(byte kind) => kind is >= Slots.Jar and <= Slots.LastJar;
    private static bool IsLoose(byte kind) => IsJar(kind) || kind is Slots.Crate or Slots.Syrup;

    private void Note(int cell)
    {
        if (cells[cell] is Slots.Crate or Slots.Syrup)
            Used?.Add(cell);
    }

    private void Move(int from, int to)
    {
        Reached[to] = true;
        cells[to] = cells[from];
        cells[from] = Slots.Empty;
        // A held jar that is pushed aside still counts as held and doesn't fall until PullMagnet
        // finds it gone from its place and drops it.
        if (held == from)
            held = (byte)to;
        if (weight == from)
            weight = (byte)to;
    }

    private void Gravity()
    {
        do
        {
            var falls = false;
            // Goes from the bottom up so that a stack falls together: with jars in 14 and 26 and
            // nothing in 38, the lower one makes room before the upper one is tried.
            for (var row = Math.Min(bottom, Side - 2); row >= top; row--)
            {
                for (var cell = row * Side; cell < (row + 1) * Side; cell++)
                {
                    if (IsLoose(cells[cell]) && !moves[cell])
                        falls |= Falls(cell);
                    if (LostAt >= 0)
                        return;
                }
            }
            // Jars match only when nothing is in flight. After a match the loop runs again, as
            // things may have lost their support.
            if (falls || moving > 0)
                return;
        }
        while (Match());
    }

    private bool Falls(int cell)
    {
        if (cell == held)
            return false;
        if (cells[cell + Side] != Slots.Empty)
        {
            // Gravity comes here for things at rest, too, so one that was pushed onto a plate or
            // biscuit counts like one that fell on it.
            Land(cell);
            return false;
        }
        Note(cell);
        Move(cell, cell + Side);
        moves[cell + Side] = true;
        moving++;
        FallCount++;
        falling.Add(cell + Side);
        return true;
    }

    private void Settle()
    {
        while (LostAt < 0)
        {
            // The order matters: the magnet acts only when nothing falls, and a biscuit breaks
            // only when the magnet has nothing to do.
            if (falling.Count > 0)
                Arrive();
            else if (!PullMagnet() && !Crumble())
                break;
        }
        if (hasRay)
        {
            // Something that went away may have opened the line of a ray to a jar that never
            // moved.
            for (var cell = top * Side; cell < (bottom + 1) * Side; cell++)
                CheckRay(cell);
        }
    }

    private void Arrive()
    {
        (falling, arriving) = (arriving, falling);
        // Falls adds the cells of the next step to this list while the loop goes through those of
        // the last.
        falling.Clear();
        foreach (var cell in arriving)
        {
            if (!moves[cell])
                continue;           // gone meanwhile
            moves[cell] = false;
            moving--;
            CheckRay(cell);
            // Falls moves the thing one cell further or lets it land, which can lose the attempt;
            // hence the second test.
            if (LostAt < 0 && !Falls(cell) && LostAt < 0 && moving == 0 && Match())
                Gravity();
            if (LostAt >= 0)
                return;
        }
    }

    private void Land(int cell)
    {
        var below = cell + Side;
        switch (cells[below])
        {
            case Slots.Plate when IsJar(cells[cell]):
                LostAt = below;
                break;
            case Slots.Plate:
                Used?.Add(below);
                Remove(cell);
                break;
            case Slots.Biscuit when !crumbling.Contains(below):
                crumbling.Add(below);
                break;
            case Slots.Powder:
                Explode(below);
                break;
            case >= Slots.Inspector and <= Slots.GreedyInspector:
                Used?.Add(below);
                // Each bite leads one slot down, 14 to 13 to 12, and the last one to 5, which is
                // outside this range and simply bears what lands on it.
                cells[below] = cells[below] == Slots.Inspector ? (byte)Slots.FullInspector : (byte)(cells[below] - 1);
                Remove(cell);
                break;
            case Slots.Jam:
                Used?.Add(below);
                break;
            case Slots.Scales when cells[magnet] == Slots.Magnet:
                weight = (byte)cell;
                break;
        }
    }

    private void Remove(int cell)
    {
        if (IsJar(cells[cell]))
            Jars--;
        cells[cell] = Slots.Empty;
        // The cell's entry in falling stays; Arrive passes over it because the mark is gone.
        if (moves[cell])
            moving--;
        moves[cell] = false;
        if (held == cell)
            held = Nobody;
        if (weight == cell)
            weight = Nobody;
    }

    private void Explode(int powder)
    {
        Used?.Add(powder);
        // Powder in cell 65 clears 52 to 54, 64 to 66 and 76 to 78, tiles included. Jars there
        // count as gone, and other powder goes without a blast of its own.
        for (var row = Math.Max(0, powder / Side - 1); row <= Math.Min(Side - 1, powder / Side + 1); row++)
        {
            for (var cell = row * Side + powder % Side - 1; cell <= row * Side + powder % Side + 1; cell++)
            {
                if (cells[cell] == Slots.Syrup)
                    LostAt = cell;
                Remove(cell);
            }
        }
        if (LostAt < 0)
            Gravity();
    }

    private bool Match()
    {
        Span<int> matched = stackalloc int[16];
        var count = 0;
        for (var cell = top * Side; cell < (bottom + 1) * Side; cell++)
        {
            var kind = cells[cell];
            if (IsJar(kind) && count < matched.Length
                && (cell >= Side && cells[cell - Side] == kind || cells[cell + Side] == kind || cells[cell - 1] == kind || cells[cell + 1] == kind))
                matched[count++] = cell;
        }
        // Removing comes after the scan: of three equal jars in 30, 31 and 32, the last would
        // otherwise find no partner left.
        foreach (var cell in matched[..count])
            Remove(cell);
        return count > 0;
    }

    private bool Crumble()
    {
        if (crumbling.Count == 0)
            return false;
        var biscuit = crumbling[0];
        crumbling.RemoveAt(0);
        // The biscuit has gone in a blast; true makes Settle go on to the next.
        if (cells[biscuit] != Slots.Biscuit)
            return true;
        Used?.Add(biscuit);
        cells[biscuit] = Slots.Empty;
        Gravity();
        return true;
    }

    /// <summary>Lets the magnet pull or let go; false if it has nothing to do.</summary>
    private bool PullMagnet()
    {
        if (magnet == 0)
            return false;
        var isOn = weight != Nobody && cells[magnet] == Slots.Magnet;
        var nearest = magnet + Side;
        while (nearest < Cells && cells[nearest] == Slots.Empty)
        {
            Reached[nearest] = true;
            nearest += Side;
        }
        if (held != Nobody && (!isOn || nearest != held))
        {
            var dropped = held;
            // Must come before Falls, which leaves a held jar where it is.
            held = Nobody;
            Falls(dropped);
            return true;
        }
        if (!isOn || held != Nobody || nearest >= Cells || !IsJar(cells[nearest]))
            return false;
        Used?.Add(magnet);
        Used?.Add(weight + Side);
        // Moving a jar onto its own cell would empty it.
        if (nearest != magnet + Side)
            Move(nearest, magnet + Side);
        held = (byte)(magnet + Side);
        // The jar may match its new neighbours.
        Gravity();
        return true;
    }

    private void CheckRay(int jar)
    {
        if (!hasRay || !IsJar(cells[jar]))
            return;
        // A ray to the left of the jar hits it only if it shines right, and so on for the other
        // sides.
        Look(-1, Slots.RayRight);
        Look(1, Slots.RayLeft);
        Look(-Side, Slots.RayDown);
        Look(Side, Slots.RayUp);

        void Look(int step, byte ray)
        {
            var cell = jar + step;
            // Jars don't stop a ray. On the way down the spare row of tiles ends the walk.
            while (cell >= 0 && (cells[cell] == Slots.Empty || IsJar(cells[cell])))
            {
                Reached[cell] = true;
                cell += step;
            }
            if (cell >= 0 && cells[cell] == ray)
                LostAt = cell;
        }
    }
}
