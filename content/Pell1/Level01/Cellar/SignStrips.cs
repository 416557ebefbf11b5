/*
 * Builds the puzzle board on which three drums are turned until each shows its wanted sign.
 * Arrange puts the plate down, adds the Manager and calls Drum for each row of Signs; Drum lays a
 * clipped strip, its shade and two arrow buttons where WindowOf puts the window. The plate takes
 * its windows from WindowOf too, so holes and drums stay aligned. Wanted is shared with the wash
 * tub, which wears its first sign.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_1.Solving_5;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>
/// The works of the brass box: a drum each for tub, barrel and basket, to be turned to the sign that stands on it in the cellar.
/// </summary>
public sealed class SignStrips : SolvingDesign
{
    private const float Between = 250, Middle = 476;

    /// <summary>The signs of each drum from the top. The fourth stands in the window at first.</summary>
    private static readonly string[][] Signs =
    [
        [BoardSigns.Cloud, "drop", "moon", "flame", "snowflake-2", "sun", "round-star"],
        ["round-star", "moon", "snowflake-2", BoardSigns.Cloud, "sun", "drop", "flame"],
        ["snowflake-2", "flame", "sun", "drop", "round-star", BoardSigns.Cloud, "moon"],
    ];

    /// <summary>
    /// Each entry must occur in the row of Signs with the same number; otherwise IndexOf yields -1
    /// and the answer becomes -4, outside the drum's range.
    /// </summary>
    internal static readonly string[] Wanted = ["sun", "moon", "round-star"];

    /// <summary>
    /// This draws one window for each of SignBox.Places, while Arrange makes one drum for each row
    /// of Signs, so the two counts must agree.
    /// </summary>
    private static readonly Painting Plate = BoardPlate.Of("sign-strips-plate", Mood.Board,
        SignStripsPaintings.Plate([.. Enumerable.Range(0, SignBox.Places.Count).Select(i => (i, WindowOf(i)))]));

    public Manager Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<Manager>();
        (Board.Step, Board.AudioManager, Board.WinSound) =
            (new(0, SignStripsPaintings.Step), Audio(HouseSounds.LockNotch), Use(HouseSounds.LockOpens));
        for (var i = 0; i < Signs.Length; i++)
            Drum(i);
    }

    private void Drum(int number)
    {
        var window = Field.Area($"drum {number}", SKRectI.Round(WindowOf(number)));
        window.Add<ClipArea>();
        var middle = new SKPoint(WindowOf(number).Width / 2, WindowOf(number).Height / 2);
        var strip = Put("signs", SignStripsPaintings.Strip(number, Signs[number]), middle, takesHits: true, window).Object;
        strip.Box!.Anchor(0.5f, 0.5f).Offset = default;
        // Turns are counted from the fourth sign, index 3. On the first drum the sun has index 5,
        // so its answer is 2; the other two come to -2 and 1.
        var drum = strip.Add<Draggable>();
        (drum.Lowest, drum.Highest, drum.GoesRound, drum.Answer) = (-3, 3, true, Array.IndexOf(Signs[number], Wanted[number]) - 3);
        Put("shade", SignStripsPaintings.Shade, middle, on: window);

        var x = WindowOf(number).MidX;
        Button(Knobs.Arrow($"sign-strips-up-{number}", 64), new(x, WindowOf(number).Top - 46)).Clicked.Calls(drum.upButton);
        Button(Knobs.Arrow($"sign-strips-down-{number}", 64, 180), new(x, WindowOf(number).Bottom + 46))
            .Clicked.Calls(drum.downButton);
    }

    private static SKRect WindowOf(int number) =>
        Paths.Rect(630 + (number - 1) * Between - SignStripsPaintings.Width / 2f, Middle - SignStripsPaintings.Height / 2f,
            SignStripsPaintings.Width, SignStripsPaintings.Height);
}
