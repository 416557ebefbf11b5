using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_2;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The lock of Oriska's telephone: nine buttons, joined as the bandage goes round the knee.</summary>
public sealed class BandageLine : SolvingDesign
{
    private const int Columns = 3;
    private const float Between = 196;

    internal static readonly int[] Answer = [7, 6, 3, 1, 2, 5, 8, 4, 0];

    internal static readonly Painting Plate = BoardPlate.Of("bandage-line-plate", SurgeryLight.Dawn, BandageLinePaintings.Plate([.. Enumerable.Range(0, Columns * Columns).Select(Dot)]));

    public DragButton Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<DragButton>();
        (Board.Reach, Board.AudioManager, Board.WinSound) = (62, Audio(Chimes.Notes), Use(HouseSounds.LockOpens));
        var dots = Enumerable.Range(0, Columns * Columns).Select(i => Node($"dot {i}", Dot(i))).ToList();
        for (var from = 0; from < dots.Count; from++)
            for (var to = from + 1; to < dots.Count; to++)
                if (AreNeighbours(from, to))
                    Strokes.Segment(Field, dots, from, to, Math.Abs(Array.IndexOf(Answer, from) - Array.IndexOf(Answer, to)) == 1);
        Board.Shine = Halo(new(630, 430), 900);
        Strokes.Hand(Board, Put("cursor", BandageLinePaintings.Cursor, Dot(Answer[0]), takesHits: true), Answer[0], Answer[^1]);
    }

    private static bool AreNeighbours(int one, int other) =>
        Math.Abs(one % Columns - other % Columns) <= 1 && Math.Abs(one / Columns - other / Columns) <= 1;

    private static SKPoint Dot(int number) => new(630 + (number % Columns - 1) * Between, 430 + (number / Columns - 1) * Between);
}
