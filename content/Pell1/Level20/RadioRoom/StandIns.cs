/*
 * Models a tube puzzle, a storm machine, a brass token and luggage tags as sculptures, drawn by
 * lambdas that work on a Clay. The four classes don't call one another, but they share one frame:
 * y grows downward, so heights above a foot are negative, and z grows towards the viewer. In
 * TubeClay the solved layout stands in Pieces and At turns a column and a row into coordinates;
 * the pieces' places, the case and its neighbours all rest on these two.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level20;

// What the radio room and the vault show of other places. This file goes when those are here: their classes have these names.

internal static class TubeClay
{
    /// <summary>Of one place.</summary>
    public const float Size = 12;

    /// <summary>
    /// These stay above Pieces, because static initialisers run in textual order and Pieces copies
    /// the vectors. Below it they would still be zero, and no piece would have an opening.
    /// </summary>
    private static readonly Vector3 Left = new(-1, 0, 0), Right = new(1, 0, 0), Up = new(0, -1, 0), Down = new(0, 1, 0);

    /// <summary>Where each piece belongs, and the sides to which it opens. The last two are screwed down.</summary>
    public static readonly (int Column, int Row, Vector3 From, Vector3 To)[] Pieces =
    [
        (0, 0, Left, Down), (0, 1, Up, Right), (1, 1, Left, Up), (1, 0, Down, Right), (2, 1, Up, Down), (3, 2, Left, Right),
        (2, 0, Left, Down), (2, 2, Up, Right),
    ];

    /// <summary>Which place each loose piece has at first.</summary>
    public static readonly int[] Start = [4, 2, 5, 0, 3, 1];

    /// <summary>
    /// Gives where a piece belongs, not where it lies now. Piece 4 has column 2 and row 1, so it
    /// gets (0.5 * 12, 0, 0) = (6, 0, 0).
    /// </summary>
    public static Vector3 Place(int piece) => At(Pieces[piece].Column, Pieces[piece].Row);

    /// <summary>
    /// Centres four columns and three rows on zero: x is -18, -6, 6 or 18, and y is -12, 0 or 12.
    /// The 1.5 and the 1 change with the size of the grid.
    /// </summary>
    private static Vector3 At(int column, int row) => new((column - 1.5f) * Size, (row - 1) * Size, 0);

    /// <summary>Loose ones have a back of wood and two knobs, the others are screwed to iron.</summary>
    public static Sculpture Piece(int number) => new(c =>
    {
        // Looked up when the lambda runs, so a number outside 0 to 7 throws there.
        var (_, _, from, to) = Pieces[number];
        // The length of Start divides the list: 0 to 5 are loose, 6 and 7 fixed. A new loose piece
        // needs an entry in Start and a row before the fixed ones in Pieces.
        var isLoose = number < Start.Length;
        c.Block(isLoose ? Oak.Lit(0.16f) : Material.Iron.Lit(0.1f), new(0, 0, 0), new(Size - 0.5f, Size - 0.5f, 1.6f), 0.7f);
        foreach (var x in AnimalParts.Sides)
            foreach (var y in AnimalParts.Sides)
                if (isLoose)
                    c.Ball(Brass.Lit(-0.1f), new(x * 4.7f, y * 4.7f, 0.9f), new Vector3(0.5f, 0.5f, 0.3f));
                else
                {
                    c.Ball(Steel.Lit(0.2f), new(x * 4.4f, y * 4.4f, 0.9f), new Vector3(0.95f, 0.95f, 0.5f));
                    c.Rod(Makings.Dark, 0.16f, 0.16f, 0, new(x * 4.4f - 0.6f, y * 4.4f, 1.4f), new(x * 4.4f + 0.6f, y * 4.4f, 1.4f));
                }
        var brass = Brass.Lit(isLoose ? 0.1f : -0.04f);
        Vector3 up = new(0, 0, 2);
        // Opposite sides make a straight tube, as for piece 4. Other pairs turn a corner near the
        // middle: piece 0, Left and Down, passes (-1.05, 1.05). Exact comparison works because
        // these are whole unit vectors and -0 equals 0. Both forms end 5.7 from the middle, 0.3
        // short of the edge, so neighbouring tubes meet with a gap of 0.6.
        if (from == -to)
            c.Rod(brass, 2, 2, 0, from * 5.7f + up, to * 5.7f + up);
        else
            c.Bend(brass, 2, 2, 0, from * 5.7f + up, from * 3.4f + up, (from + to) * 1.05f + up, to * 3.4f + up, to * 5.7f + up);
        foreach (var end in new[] { from, to })
            c.Rod(brass.Lit(0.14f), 2.5f, 2.5f, 0, end * 4.9f + up, end * 5.5f + up);
    });

    /// <summary>The case without its pieces: where the letter waits, a basket, and what lives in the four places that no tube needs.</summary>
    public static Sculpture Case { get; } = new(c =>
    {
        // The layers step forward, at -3.4, -2 and -1.4. The front of the cloth comes to -0.6, so
        // a piece at z 0, with its face at 0.8, hides it.
        c.Block(RadioClay.Bakelite.Lit(-0.1f), new(0, 0, -3.4f), new(54, 42, 4), 2.4f);
        c.Block(Brass.Lit(-0.06f), new(0, 0, -2), new(50.4f, 38.4f, 2.4f), 1.2f);
        for (var row = 0; row < 3; row++)
            for (var column = 0; column < 4; column++)
                c.Block(new Material(new(34, 52, 54), Grain.Cloth), At(column, row) - new Vector3(0, 0, 1.4f), new(Size - 0.3f, Size - 0.3f, 1.6f), 0.4f);
        // The way enters at piece 0, which opens to the left, and leaves at piece 5, which opens
        // to the right. Solved, it runs through pieces 0, 1, 2, 3, 6, 4, 7, 5. If Pieces gets
        // other ends, the places named here and at the outlet must follow.
        var inlet = At(0, 0);
        c.Rod(Brass, 2.3f, 2.3f, 0, new(-24.4f, inlet.Y, 1.6f), new(-30, inlet.Y, 1.6f));
        // The funnel is drawn upright; rolled by -90, its mouth at -9 points left, away from the
        // case.
        using (c.At(-29, inlet.Y, 1.6f, 0, 0, -90))
        {
            c.Turned(Brass.Lit(0.08f), "M0 0L2.6 0L5.6 -8L6 -9L0 -9Z", 0.4f);
            c.Turned(Makings.Dark, "M0 -5L4 -6L5.2 -9.4L0 -9.4Z", 0.2f, cut: true);
        }
        var outlet = At(3, 2);
        c.Bend(Brass, 2.3f, 2.3f, 0, new(24.4f, outlet.Y, 1.6f), new(28, outlet.Y, 1.6f), new(31, outlet.Y + 1, 1.8f), new(32, outlet.Y + 3.4f, 2));
        c.Rod(Brass.Lit(0.12f), 2.8f, 2.8f, 0, new(32, outlet.Y + 3, 2), new(32, outlet.Y + 4, 2));
        Neighbours(c);
    });

    /// <summary>A gauge, a lamp, a small door with somebody in it, and a sign with an envelope.</summary>
    private static void Neighbours(Clay c)
    {
        // The places drawn here, (3, 0), (3, 1), (0, 2) and (1, 2), are those that Pieces leaves
        // free; a piece moved to one would collide with its picture. The end of a using block
        // brings the origin back.
        using (c.At(At(3, 0).X, At(3, 0).Y, 0))
        {
            c.Ball(Brass, default, new Vector3(5, 5, 1));
            c.Dial(new(0, 0, 0.8f), 4.2f, Brass.Lit(0.1f), 0.62f, 0.62f);
        }
        using (c.At(At(3, 1).X, At(3, 1).Y, 0))
        {
            c.Block(RadioClay.Ivory, default, new(9.6f, 8, 0.8f), 0.6f);
            c.Block(RadioClay.Bottle, new(0, 0, 0.4f), new(7, 4.8f, 0.6f), 0.3f);
            c.Rod(RadioClay.Ivory, 0.24f, 0.24f, 0, new(-3.2f, -2.1f, 0.8f), new(0, 0.6f, 0.8f), new(3.2f, -2.1f, 0.8f));
        }
        using (c.At(At(0, 2).X, At(0, 2).Y, 0))
        {
            // The dark hole comes first, and the mouse steps forward from it in z, up to the nose
            // at 2.5. The brass rail at 5.2 covers the hole's lower edge at 5.
            c.Cut(new(new(22, 28, 40), Grain.None), "M-3.6 5L-3.6 0C-3.6 -4.8 3.6 -4.8 3.6 0L3.6 5Z", 0.9f, 0.2f);
            var mouse = Cloth(new(176, 168, 176));
            c.Ball(mouse, new(0, 2.4f, 0.8f), new Vector3(2.4f, 2.6f, 1.6f));
            foreach (var side in AnimalParts.Sides)
            {
                c.Ball(mouse.Lit(0.05f), new(side * 2, -0.6f, 0.6f), new Vector3(1.5f, 1.5f, 0.5f));
                c.Ball(Glaze(new(240, 160, 160)), new(side * 2, -0.6f, 1.1f), new Vector3(0.9f, 0.9f, 0.2f));
                c.Ball(Makings.Dark, new(side * 0.9f, 1.7f, 2.3f), 0.34f);
            }
            c.Ball(Glaze(new(236, 120, 130)), new(0, 2.9f, 2.5f), 0.45f);
            c.Rod(Brass, 0.5f, 0.5f, 0, new(-4.6f, 5.2f, 0.6f), new(4.6f, 5.2f, 0.6f));
        }
        using (c.At(At(1, 2).X, At(1, 2).Y, 0))
        {
            c.Ball(Brass, default, new Vector3(3.4f, 3.4f, 0.8f));
            c.Ball(new(new(255, 92, 70), Grain.None) { Glow = 0.6f }, new(0, 0, 0.8f), new Vector3(2.2f, 2.2f, 1.4f));
        }
    }

    /// <summary>A letter travels in felt and leather. It lies across, 10 long.</summary>
    public static Sculpture Capsule { get; } = new(c =>
    {
        c.Rod(RadioClay.Signal, 1.9f, 1.9f, 0, new(-3.4f, 0, 0), new(3.4f, 0, 0));
        foreach (var side in AnimalParts.Sides)
            c.Rod(Hide.Lit(-0.1f), 2.3f, 2.3f, 0, new(side * 3.4f, 0, 0), new(side * 4.2f, 0, 0));
        c.Block(RadioClay.Ivory, new(0, 0, 1.5f), new(4, 2.2f, 1), 0.4f);
        c.Ball(RadioClay.Signal.Lit(-0.2f), new(0, 0, 2), new Vector3(0.6f, 0.6f, 0.3f));
    });

    public static Sculpture Basket { get; } = new(c =>
    {
        foreach (var (y, radius) in new[] { (-9f, 7.2f), (-6, 6.8f), (-3, 6.4f), (0, 5.8f) })
            c.Hoop(Brass.Lit(y == -9 ? 0.1f : -0.15f), y, radius, y == -9 ? 0.5f : 0.3f);
        // Circle is asked for radius 1, so one direction can be scaled twice: by 5.8 at the foot
        // and by 7.2 at the rim, the radii of the lowest and the highest hoop.
        foreach (var at in Circle(14, 1, 0))
            c.Rod(Brass.Lit(-0.1f), 0.3f, 0.3f, 0, new(at.X * 5.8f, 0, at.Z * 5.8f), new(at.X * 7.2f, -9, at.Z * 7.2f));
        c.Turned(Cloth(new(52, 116, 94)), "M0 0L5.6 0L5.6 -0.8L0 -0.8Z", 0.3f);
    });
}

internal static class StormMachine
{
    private static readonly Material Copper = Material.Copper.Lit(0.08f);

    private static readonly Vector3 LeftSocket = new(-21, -62, 21), RightSocket = new(21, -62, 21);

    /// <summary>
    /// The lambda reads Body when it runs. Body is initialised after Whole, so that has to be later
    /// than the initialiser; the ! only quiets the compiler.
    /// </summary>
    public static Sculpture Whole { get; } = new(c => c.Put(Body!));

    public static Sculpture SmallStorm { get; } = new(c => c.Ball(new(new(255, 214, 110), Grain.None) { Glow = 0.5f }, new(0, -12, 0), 12));

    public static Sculpture Body { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
            c.Block(Brass.Lit(-0.1f), new(side * 28, -3, 0), new(14, 7, 34), 2);
        c.Block(RadioClay.Bakelite, new(0, -42, 0), new(76, 74, 40), 5);
        c.Block(RadioClay.Bakelite.Lit(0.14f), new(0, -42, 19), new(68, 66, 4), 3);
        Eye(c, new(0, -38.6f, 21));
        foreach (var socket in new[] { LeftSocket, RightSocket })
        {
            c.Ring(Brass.Lit(0.12f), socket, 8, 1.5f);
            c.Ball(new(new(34, 24, 34), Grain.None), socket, new Vector3(7.4f, 7.4f, 0.8f));
            foreach (var side in AnimalParts.Sides)
                c.Ball(Brass, socket + new Vector3(side * 2.4f, 0, 0.8f), 0.9f);
        }
        c.Block(RadioClay.Bakelite.Lit(0.06f), new(0, -80, 0), new(66, 5, 36), 2);
        c.Rod(RadioClay.Ivory, 6, 5, 0, new(0, -80, 0), new(0, -126, 0));
        for (var i = 0; i < 6; i++)
        {
            // The rings narrow from 25 at -88 to 25 - 5 * 2.8 = 11 at -123. The ivory arms repeat
            // the formula with 24, to stop 1 inside the copper.
            c.Hoop(Copper.Lit(i % 2 * 0.08f), -88 - i * 7, 25 - i * 2.8f, 2.5f);
            foreach (var side in AnimalParts.Sides)
                c.Rod(RadioClay.Ivory, 1.2f, 1.2f, 0, new(0, -88 - i * 7, 0), new(side * (24 - i * 2.8f), -88 - i * 7, 0));
        }
        c.Turned(Copper, "M0 -126L6 -126L18 -134L20 -137L17 -137L7 -130L0 -129Z", 0.8f);
        // The prongs swing out by 12 per cent, then in by 8, and end at radius 16.4 * 0.92 = 15.1
        // and height -147. The balls below take 15, -148 and the same count of 7, so they sit on
        // the tips.
        foreach (var at in Circle(7, 16.4f, -136))
            c.Bend(Copper.Lit(0.12f), 1.1f, 0.7f, 0, at, at + new Vector3(at.X * 0.12f, -5, at.Z * 0.12f), at + new Vector3(-at.X * 0.08f, -11, -at.Z * 0.08f));
        foreach (var at in Circle(7, 15, -148))
            c.Ball(Brass.Lit(0.2f), at, 1.3f);
    });

    private static void Eye(Clay c, Vector3 at)
    {
        using var place = c.At(at.X, at.Y, at.Z);
        c.Cut(Brass.Lit(-0.1f), "M-19 0C-12 -13 12 -13 19 0C12 13 -12 13 -19 0Z", 1.6f, 0.5f);
        c.Cut(RadioClay.Ivory, "M-15 0C-9 -9 9 -9 15 0C9 9 -9 9 -15 0Z", 3, 0.5f);
        c.Ball(Brass.Lit(0.16f), new(0, 0, 1.4f), new Vector3(6, 6, 1.2f));
        c.Ball(Makings.Dark, new(0, 0, 2.4f), new Vector3(3, 3, 0.8f));
        for (var i = -3; i <= 3; i++)
            c.Rod(Brass, 0.9f, 0.5f, 0, new(i * 5.4f, -12.6f + i * i * 0.7f, 0.6f), new(i * 6.8f, -17.4f + i * i * 0.9f, 0.6f));
    }
}

internal static class HallFinds
{
    public static Sculpture Token { get; } = new(c =>
    {
        var brass = Brass.Lit(0.1f);
        // Turned makes a disc about the upright axis, and tipping it by 90 shows its face. Radius
        // 6 about -6 sets its edge on 0.
        using (c.At(0, -6, 0, 0, 90))
            c.Turned(brass, "M0 -0.7L5.6 -0.7L6 0L5.6 0.7L0 0.7Z", 0.3f);
        c.Ring(brass.Lit(0.16f), new(0, -6, 0.6f), 5.2f, 0.5f);
        c.Raise(brass.Lit(-0.55f), "M", new(0, -6, 0.7f), 6.4f, 0.5f);
        for (var i = 0; i < 16; i++)
        {
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
            c.Ball(brass.Lit(-0.14f), new(sin * 4.3f, -6 + cos * 4.3f, 0.8f), 0.24f);
        }
    });
}

internal static class LuggageTags
{
    /// <summary>
    /// Inside this class the simple name String is this material, so the text type has to be
    /// written string.
    /// </summary>
    private static readonly Material Card = new(new(232, 196, 138), Grain.Paper, 1, 0.9f), Ink = new(new(62, 52, 78), Grain.None), String = Cloth(new(196, 90, 84));

    /// <summary>The gorilla's: a lamp is drawn on it.</summary>
    public static Sculpture Gorilla { get; } = Tag(c =>
    {
        Material light = new(new(250, 180, 62), Grain.None);
        c.Block(Ink, new(0, 3, 0), new(3, 4, 0.5f), 0.4f);
        c.Ball(light, new(0, -0.6f, 0.1f), new Vector3(4, 2.8f, 0.5f));
        for (var i = -2; i <= 2; i++)
        {
            var (sin, cos) = MathF.SinCos(i * 0.6f);
            c.Rod(light, 0.34f, 0.34f, 0, new(sin * 5, -1 - cos * 4, 0.1f), new(sin * 6.6f, -1 - cos * 5.6f, 0.1f));
        }
    });

    /// <summary>19 high. Its sign is drawn about the middle of the card.</summary>
    public static Sculpture Tag(Action<Clay> sign) => new(c =>
    {
        c.Cut(Card, "M-7 0L7 0L7 -14L3.6 -18L-3.6 -18L-7 -14Z", 0.9f, 0.5f);
        c.Ring(String.Lit(0.1f), new(0, -15.4f, 0.5f), 1.3f, 0.4f);
        // The sign draws about this origin, just before the card. The block has to close before
        // the cord is drawn, or the cord would move up by 6.8 with it.
        using (c.At(0, -6.8f, 0.6f))
            sign(c);
        c.Bend(String, 0.4f, 0.4f, 0, new(0, -15.6f, 0.8f), new(-2, -19.6f, 0.6f), new(0.4f, -23, 0), new(2, -19.4f, -0.4f), new(0.2f, -15.6f, -0.4f));
    });
}
