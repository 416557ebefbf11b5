/*
 * Builds a row of five bells to be rung from the largest to the smallest. Order holds the answer,
 * and Rank turns it round to give each bell its size and note, so changing Order changes all of
 * them together. Place keeps the painted knobs, the keys and their halos on the same spots.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Samples.Boards;

/// <summary>Keys in an order: five bells, to be rung from the largest to the smallest.</summary>
public sealed class FiveBells : SolvingDesign
{
    private static readonly int[] Order = [2, 0, 3, 1, 4];

    private static readonly Painting Plate = BoardPlate.Of("five-bells-plate", Mood.Lamplight, p =>
    {
        var board = Paths.Rect(130, 180, 1000, 500);
        p.Plate(board, Material.Mahogany, 30, 7);
        p.Rivets(board, 34, 9, Material.Brass);
        var strip = Paths.Rect(330, 230, 600, 130);
        p.Plate(strip, Material.Brass, 16, 4);
        for (var i = 0; i < Order.Length; i++)
            p.Cut("ringing-bell", 415 + i * 105, 295, 84 - i * 12, Material.Brass.Color.Lit(-0.65f));
        for (var i = 0; i < Order.Length; i++)
            p.Knob(Place(i).X, Place(i).Y, 56);
    });

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<OrderBoard>();
        (board.Marker, board.Order) = ("Bells rung", [.. Order]);
        // Sounds go by bell, not by turn: from the left the notes are 1, 3, 0, 2, 4, and the knock
        // follows them at index 5.
        board.AudioManager = Audio([.. Order.Select((_, i) => Chimes.Notes[Rank(i)]), InterfaceSounds.WoodKnock]);
        for (var i = 0; i < Order.Length; i++)
        {
            var key = Put($"bell {i}", Knobs.Sign($"five-bells-{i}", 136, Knobs.Claret, "ringing-bell", 0.95f - Rank(i) * 0.13f), Place(i), takesHits: true).Object.Add<OrderKey>();
            key.Right = Unlit($"right {i}", Knobs.Halo("five-bells-right", 136, new(255, 204, 112)), Place(i));
            key.Wrong = Unlit($"wrong {i}", Knobs.Halo("five-bells-wrong", 136, new(255, 70, 50)), Place(i));
        }
    }

    /// <summary>
    /// Bell 2 has rank 0 and size 0.95; bell 4 has rank 4 and size 0.43. Order must hold each bell
    /// once, since a missing one gives -1.
    /// </summary>
    private static int Rank(int bell) => Array.IndexOf(Order, bell);

    private static SKPoint Place(int bell) => new(630 + (bell - 2) * 180, 515);
}
