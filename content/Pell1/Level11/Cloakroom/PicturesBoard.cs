/*
 * Builds a puzzle of picture wheels, each a long painted strip that moves behind a window, with an
 * arrow button above and one below. Arrange lays the fixed plate, sets up one mover for the whole
 * board, then adds a strip, a shade and two arrows for each entry of Founder.Choices. WindowOf
 * gives the plate, the clip areas and the arrows their places, so they stay aligned. The answers
 * come from Founder.Wears, wheel by wheel in the same order as the choices.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_11;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Four wheels with pictures: they want to be dressed like the founder.</summary>
public sealed class PicturesBoard : SolvingDesign
{
    /// <summary>
    /// Step is both the distance between pictures on a strip and the distance the board moves a
    /// strip per notch. If the two differed, pictures would come to rest off the middle of the
    /// window.
    /// </summary>
    private const int Width = 196, Height = 470, Step = 168, Count = 6;

    private static readonly Painting Plate = BoardPlate.Of("pictures-board-plate", Mood.Board, p => p.Sculpt((c, plan) =>
    {
        Material tin = Makings.Glaze(new(214, 74, 78)) with { Gloss = 0.25f }, brass = ClayPlates.Gold;
        plan.Slab(c, Material.Mahogany.Of(new(176, 100, 78)) with { Strength = 0.4f }, new SKRect(-60, -60, 1320, 920), -3, 0, 0.6f);
        plan.Tray(c, tin, new SKRect(50, 30, 1210, 830), 26, tin.Lit(0.1f));
        plan.Screws(c, new SKRect(50, 30, 1210, 830), 56, 13, 1.8f);
        for (var i = 0; i < Founder.Choices.Count; i++)
        {
            var window = WindowOf(i);
            plan.Window(c, brass, window, 20);
            foreach (var side in new[] { -1, 1 })
                using (plan.From(c, window.MidX + side * (window.Width / 2 + 10), window.MidY, 3.6f))
                    c.Cut(Makings.Glaze(new(255, 232, 180)), side < 0 ? "M1.4 0L-1.4 -1.7L-1.4 1.7Z" : "M-1.4 0L1.4 -1.7L1.4 1.7Z", 0.8f, 0.2f);
        }
    }));

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<UnitStepMover>();
        (board.Marker, board.Step, board.StepSeconds, board.Delay) = (LevelManager_11.PicturesBoardSolved, new(0, Step), 0.3f, 1);
        (board.AudioManager, board.WinSound) = (Audio(HouseSounds.LockNotch), Use(HouseSounds.LockOpens));
        for (var i = 0; i < Founder.Choices.Count; i++)
        {
            var window = Field.Area($"wheel {i}", SKRectI.Round(WindowOf(i)));
            window.Add<ClipArea>();
            var middle = new SKPoint(Width / 2f, Height / 2f);
            var strip = Put("pictures", Strip(i), middle, takesHits: true, window).Object;
            strip.Box!.Anchor(0.5f, 0.5f).Offset = default;
            // Positions run from 0 to 5 and go round, so 5 and 0 are neighbours. An answer has to
            // lie in that range, or no position matches it.
            var wheel = strip.Add<StepPiece>();
            (wheel.Lowest, wheel.Highest, wheel.GoesRound, wheel.Home, wheel.Answer) = (0, Count - 1, true, 0, Founder.Wears[i]);
            Put("shade", DrumShade.Of("pictures-board-shade", Width, Height), middle, on: window);
            Button(Knobs.Arrow($"pictures-up-{i}", 72), new(WindowOf(i).MidX, WindowOf(i).Top - 56)).Clicked.Calls(wheel.Up);
            Button(Knobs.Arrow($"pictures-down-{i}", 72, 180), new(WindowOf(i).MidX, WindowOf(i).Bottom + 56))
                .Clicked.Calls(wheel.Down);
        }
    }

    /// <summary>
    /// The 1.5 is the middle of the indices 0 to 3, so four windows lie evenly about x = 630: wheel
    /// 0 is centred on 246, wheel 3 on 1014.
    /// </summary>
    private static SKRect WindowOf(int wheel) =>
        Paths.Rect(630 + (wheel - 1.5f) * 256 - Width / 2f, 430 - Height / 2f, Width, Height);

    /// <summary>The first picture lies in its middle: the strip is as long above it as below.</summary>
    private static Painting Strip(int wheel)
    {
        // Fifteen pictures of 168 make 2520. Picture 5 rests 840 from the middle and the window
        // reaches 235 further, 1075 of the 1260 there are, so the end of the strip stays out of
        // sight.
        const int height = Step * (2 * Count + 3);
        return Cutout.Piece($"pictures-board-{wheel}", Width, height, p =>
        {
            p.Shape(new SKRect(0, 0, Width, height), new(new(236, 222, 190), Grain.Paper, 1, 0.5f), depth: 0);
            for (var i = -Count - 1; i <= Count + 1; i++)
            {
                var y = height / 2f + i * Step;
                p.Line(16, y - Step / 2f, Width - 16, y - Step / 2f, new SKColor(150, 112, 76).Fade(0.5f), 3);
                // Adding 12 before the remainder keeps the index from going negative: i = -1 and i
                // = -7 both give picture 5.
                var thing = Founder.Choices[wheel][(i + 2 * Count) % Count];
                // The height is 124, or less for a wide picture, so that its width stays within
                // 150. Half of it is added to y because a picture is placed by its foot.
                var fit = MathF.Min(124, 150 * thing.Bounds.Height / thing.Bounds.Width);
                p.Put(thing, Width / 2f, y + fit / 2, fit, Footing.Free);
            }
        }, brightness: 1);
    }
}
