/*
 * Lays out a board of coloured tiles that arrows push along rows and columns until the tiles lie
 * in frames of their colour. Arrange puts down the doors, then a frame and a node for each place,
 * then the tiles with their answers, and last the arrows. Places are numbered from 0, row by row,
 * and PlaceOf turns such a number into a point; frames, tiles, arrows and brass balls all rely on
 * it. The two strings of letters hold the goal and the start, and each letter is looked up for its
 * name, colour and sign.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_16;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level16;

/// <summary>Painted tiles in brass frames. Each frame has the colour that it asks for, and together they show the midnight sun.</summary>
public sealed class TilesBoard : PuzzleDesign
{
    private const int Columns = 4, Rows = 3, Cell = 170;

    /// <summary>Yellow, green, blue, pink and violet.</summary>
    internal const string Frames = "bvvbgyygbppb", Start = "yybggppbbvvb";

    /// <summary>Each colour has a sign, too.</summary>
    private static readonly Dictionary<char, (string Name, SKColor Colour, string Sign)> looks = new()
    {
        ['y'] = ("yellow", new(246, 178, 50), "sun"), ['g'] = ("green", new(70, 164, 110), "windy-stripes"), ['b'] = ("blue", new(62, 116, 196), "round-star"),
        ['p'] = ("pink", new(232, 128, 148), "snowflake-1"), ['v'] = ("violet", new(128, 92, 178), BoardSigns.Cloud),
    };

    /// <summary>
    /// Throws for a letter that has no entry in the table.
    /// </summary>
    internal static SKColor ColourOf(char tile) => looks[tile].Colour;

    /// <summary>Four folding doors, as near as one stands before them.</summary>
    internal static Painting Ground { get; } = BoardPlate.Of("tiles-ground", StationLight.BoilerHut, p => BoilerHutRoom.Behind(p, 1440, 520, 2.2f));

    private static Painting Doors { get; } = BoardPlate.Of("tiles-doors", StationLight.BoilerHut, p =>
    {
        for (var i = 0; i < Columns; i++)
        {
            var x = PlaceOf(i).X;
            p.Plate(Paths.Rect(x - 86, 20, 172, 820), StationLight.Honey.Lit(0.1f), 8, 5);
            p.Plate(Paths.Rect(x - 62, 716, 124, 96), StationLight.Honey.Lit(0.2f), 6, 4);
        }
        // Brass behind the arrows of the rows: 0, 4 and 8 are the first places, and 3 more gives
        // the last. 128 matches the three quarters of a cell (127.5) that Line uses, so change
        // them together.
        foreach (var row in new[] { 0, 4, 8 })
            foreach (var (x, y) in new[] { (PlaceOf(row).X - 128, PlaceOf(row).Y), (PlaceOf(row + 3).X + 128, PlaceOf(row).Y) })
                p.Ball(x, y, 42, Material.Brass);
        foreach (var column in new[] { 0, 1, 2, 3 })
            foreach (var y in new[] { PlaceOf(column).Y - 128, PlaceOf(column + 8).Y + 128 })
                p.Ball(PlaceOf(column).X, y, 42, Material.Brass);
    });

    /// <summary>
    /// At 166 in a cell of 170, neighbours stay 4 apart. The tile is only 122 wide, so the frame's
    /// colour can still be seen around it.
    /// </summary>
    private static Painting Frame(char colour) => Cutout.Piece($"{looks[colour].Name}-frame", 166, 166, p =>
    {
        var r = Paths.Rect(3, 3, 160, 160);
        p.Form(r, Makings.Glaze(looks[colour].Colour), 16);
        p.Form(r.Shrink(17), new(looks[colour].Colour.Lit(-0.6f), Grain.None), 10);
        p.Sink(r.Shrink(17), 4, 10);
        foreach (var (x, y) in new[] { (16f, 16f), (150, 16), (16, 150), (150, 150) })
            p.Ball(x, y, 5, Material.Brass);
    }, brightness: 1);

    private static Painting Tile(char colour) => Cutout.Piece($"{looks[colour].Name}-tile", 122, 122, p =>
    {
        var r = Paths.Rect(4, 4, 114, 114);
        p.Form(r, Makings.Glaze(looks[colour].Colour.Lit(0.06f)), 12);
        p.Sculpt(61, 61, (c, _) => c.Emblem(looks[colour].Sign, default, 7.8f, looks[colour].Colour.Lit(0.62f)));
    }, brightness: 1);

    protected override void Arrange()
    {
        var board = Field.Add<PieceManager>();
        (board.Marker, board.AudioManager, board.WinSound) = (LevelManager_16.TilesSolved, Audio(InterfaceSounds.WoodKnock), Use(HouseSounds.LockOpens));
        Put(Doors);
        for (var place = 0; place < Frames.Length; place++)
        {
            Put($"frame {place}", Frame(Frames[place]), PlaceOf(place));
            Node($"place {place}", PlaceOf(place));
        }
        // Each tile takes the first free frame of its colour, and that frame is struck off, so no
        // two tiles share an answer. The yellow tiles at 0 and 1 get frames 5 and 6. Both strings
        // need the same letters equally often: for a colour that has run out, Find gives the
        // default pair, and the tile would quietly get answer 0.
        var answers = Frames.Index().ToList();
        foreach (var (place, colour) in Start.Index())
        {
            var tile = Put($"tile {place}", Tile(colour), PlaceOf(place)).Object.Add<ColorPiece>();
            var answer = answers.Find(frame => frame.Item == colour);
            answers.Remove(answer);
            (tile.Home, tile.Answer, tile.Colour) = (place, answer.Index, looks[colour].Name);
        }
        // Row 1 becomes 4, 5, 6, 7, and column 2 below becomes 2, 6, 10.
        for (var row = 0; row < Rows; row++)
            Line([.. Enumerable.Range(0, Columns).Select(column => row * Columns + column)], $"row {row}", 90);
        for (var column = 0; column < Columns; column++)
            Line([.. Enumerable.Range(0, Rows).Select(row => row * Columns + column)], $"column {column}", 180);
    }

    /// <summary>An arrow at each end.</summary>
    /// <param name="turn">Of the arrow that pushes towards the last place.</param>
    private void Line(List<int> places, string name, float turn)
    {
        // The way from one place to the next, (170, 0) in a row and (0, 170) in a column. It needs
        // at least two places.
        var step = PlaceOf(places[1]) - PlaceOf(places[0]);
        Button(Knobs.Arrow($"{name} on", 70, turn), PlaceOf(places[^1]) + new SKPoint(step.X * 0.75f, step.Y * 0.75f)).Object.Add<MovePiece>().Points = places;
        // Gets the places in reverse, so that for either arrow the list runs the way it pushes.
        Button(Knobs.Arrow($"{name} back", 70, turn + 180), PlaceOf(places[0]) - new SKPoint(step.X * 0.75f, step.Y * 0.75f)).Object.Add<MovePiece>().Points = [.. places.AsEnumerable().Reverse()];
    }

    /// <summary>
    /// The remainder gives the column and the whole division the row: place 6 is column 2, row 1,
    /// and lies at (715, 430).
    /// </summary>
    private static SKPoint PlaceOf(int place) => new(375 + place % Columns * Cell, 260 + place / Columns * Cell);
}
