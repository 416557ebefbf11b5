/*
 * Builds the puzzle of the eight books: first the sounds and the named places, then a piece for
 * each book, put on the places in the order of Muddled. Each piece carries the place it starts in,
 * its own number as the answer, and a gold version of its back. BookPicture paints the backs, and
 * the picture joins up only when the numbers run from 0 on the left to 7.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_12;
using Pell_Common.Pell_Level_12.Solving_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>Eight tall books on a shelf. Across their backs flies a swallow over a lighthouse, once they stand in
/// order.</summary>
public sealed class BookBoard : SolvingDesign
{
    private const int Width = 106, Height = 604;

    /// <summary>Books from the left, as they stand at first.</summary>
    internal static readonly int[] Muddled = [4, 2, 7, 0, 6, 1, 3, 5];

    private static readonly Painting Picked = Cutout.Piece("book-board-picked", Width, Height, p =>
    {
        using var edge = Paths.Box(Paths.Rect(5, 5, Width - 10, Height - 10), 8);
        p.Line(edge, new(120, 236, 160), 9);
        p.Shining(edge);
    }, brightness: 1);

    protected override void Arrange()
    {
        var board = Field.Add<Manager>();
        (board.AudioManager, board.WinSound) =
            (Audio(InterfaceSounds.WoodKnock, InterfaceSounds.SmallClick), Use(HouseSounds.LockOpens));
        for (var i = 0; i < BookPicture.Books; i++)
            Node($"place {i}", Place(i));
        for (var i = 0; i < BookPicture.Books; i++)
        {
            // The first place gets book 4, so its Home is 0 and its Answer 4. No number in Muddled
            // equals its index: no book starts where it belongs.
            var number = Muddled[i];
            var book = Put($"book {number}", Back(number, isRight: false), Place(i), takesHits: true).Object.Add<PatternPiece>();
            (book.Home, book.Answer) = (i, number);
            book.InPlace = Unlit("in place", Back(number, isRight: true), new(Width / 2f, Height / 2f), book.Object);
            Glows(book, Picked);
        }
    }

    private static Painting Back(int number, bool isRight) => Cutout.Piece($"book-board-{(isRight ? "gold" : "back")}-{number}",
        Width, Height, p => BookPicture.Back(p, number, Width, Height, isRight), brightness: isRight ? 1 : 0.9f);

    /// <summary>
    /// Centres lie 108 apart, a book and a gap of 2, evenly about 525: place 0 is at 147, place 7
    /// at 903.
    /// </summary>
    private static SKPoint Place(int place) => new(525 + (place - 3.5f) * (Width + 2), 420);
}
