/*
 * Shows a board of draughts on a crate, where the half-turn button can be picked up from among the
 * men. AtDraughts opens the close view, gives the coffee and the pretzel their lines and makes the
 * button collectable. Build lays out the scene, and At turns the number of a square into a place
 * for squares, men and button alike.
 */
using System.Numerics;
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtDraughts()
    {
        var game = ZoomShot(12, records.Area("draughts", 235, 760, 290, 120), Draughts.Ground);
        game.Area("coffee", 983, 196, 173, 192).Says("Pell_L3_Coffee");
        game.Area("pretzel", 0, 445, 238, 211).Says("Pell_L3_Pretzel");
        game.Collectable(HalfTurn, Draughts.Button);
    }
}

/// <summary>A lost game on a crate. One of the black men is a button of brass.</summary>
internal sealed class Draughts() : SmallSet(QuayLight.Records, centimetre: 14, above: 50, far: 130)
{
    private const float Square = 6.2f;

    private static readonly Draughts View = new();
    public static Painting Ground { get; } = View.Background("draughts");
    public static Painting Button { get; } = View.Part("draughts-button");

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Walnut.Of(new(66, 42, 64)));

    protected override void Build(Set set)
    {
        set.Boards(Material.Walnut.Of(new(92, 60, 78)), 0, 46, -20, 190, 160, boards: 11);
        set.Boards(Material.Oak.Of(new(166, 118, 84)), 0, 6, 0, 84, 54, boards: 5);
        set.Shape(c => c.Block(Material.Oak.Of(new(138, 94, 70)), new(0, 27, 25), new(82, 36, 3), 0.8f));
        set.Shape(c =>
        {
            c.Block(Material.Walnut, new(-4, 4.6f, 0), new(Square * 8 + 4, 3, Square * 6 + 4), 0.9f);
            // Light where column and row are both even or both odd: square 0 is light, 1 and 8 are
            // dark, 9 is light again.
            for (var i = 0; i < 48; i++)
                c.Block(i % 2 == i / 8 % 2 ? new(new(226, 196, 146), Grain.Wood, 1, 0.3f)
                    : new(new(104, 56, 58), Grain.Wood, 1, 0.3f),
                    At(i) + new Vector3(0, 0.4f, 0), new(Square - 0.1f, 1.2f, Square - 0.1f), 0.15f);
        });
        set.Shape(c =>
        {
            // All of these are dark squares, and so is 19, which is left free for the button.
            foreach (var (square, isBlack) in new[] { (1, true), (5, true), (12, true), (21, false), (26, false),
                (35, true), (44, false), (46, false) })
                Man(c, At(square), isBlack);
            // Men off the board, in piles of three and two. Whole division picks the pile; man 4
            // is the second of the second pile, at (32.9, 2.6, 10.4).
            for (var i = 0; i < 5; i++)
                Man(c, new Vector3(31.5f + i / 3 * 1.4f, 4.6f - i % 3 * 2, 4 + i / 3 * 6.4f), false);
        });
        set.Put(QuayThings.Mug, 33, 6, -14, 40);
        set.Put(Set.Lying(Finds.Pretzel, 14), -35, 6, 9, scale: 0.9f);
        set.Apart("draughts-button", Set.Lying(QuayThings.TurnButton(0.5f)), At(19).X, At(19).Y, At(19).Z, scale: 0.66f);
    }

    /// <summary>
    /// Eight squares to a row, six rows, centred on the board's own x of -4. Square 19 is column 3,
    /// row 2, at (-7.1, 2.6, -3.1).
    /// </summary>
    private static Vector3 At(int square) => new((square % 8 - 3.5f) * Square - 4, 2.6f, (square / 8 - 2.5f) * Square);

    private static void Man(Clay c, Vector3 at, bool isBlack)
    {
        using var there = c.At(at.X, at.Y, at.Z);
        var wood = new Material(isBlack ? new(62, 54, 74) : new(238, 222, 190), Grain.Wood, 1, 0.3f, 0.4f);
        c.Turned(wood, "M0 0L2.7 0L2.7 -1.8L2 -1.9L1.8 -1.5L0 -1.5Z", 0.2f);
    }
}
