/*
 * Lays out the riddle in which the strips of the photo are pushed into order. Arrange puts down
 * the bed, adds the photomanager, then a slot for each frame and a piece for each strip, at the
 * places that Mixed and Place give. Each strip carries a bright copy of itself for when it lies
 * right. Board can be read only after Arrange has run.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_12;
using Pell_Common.Pell_Level_12.Solving_2;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

/// <summary>The glass bed of the projector: five strips in six frames. A strip that lies right lets the light through.</summary>
public sealed class StripsBoard : SolvingDesign
{
    private const int Width = 176, Height = 563, Frames = 6;

    /// <summary>Strips from the left, as they lie at first; one frame is empty.</summary>
    private static readonly int?[] Mixed = [3, null, 0, 4, 1, 2];

    /// <summary>
    /// The outlines use Place, Width and Height just as the slots do, so a change of measure moves
    /// both; the plates around them are plain numbers and don't follow.
    /// </summary>
    private static readonly Painting Bed = BoardPlate.Of("strips-board-bed", Mood.Board, p =>
    {
        p.Sculpt((c, plan) =>
        {
            var paint = Makings.Glaze(new(196, 76, 70)) with { Gloss = 0.2f };
            plan.Slab(c, paint, new SKRect(-60, -60, 1320, 920), -2, 2.4f, 1);
            plan.Slab(c, ClayPlates.Gold, new SKRect(30, 90, 1230, 770), 1, 4, 1.2f);
            plan.Slab(c, new(new(196, 172, 142), Grain.None) { Glow = 0.12f }, new SKRect(50, 110, 1210, 750), 2, 5, 0.6f);
            plan.Screws(c, new SKRect(10, 30, 1250, 830), 24, 14, 2.6f);
        });
        p.Shining(Paths.Box(new SKRect(56, 116, 1204, 744), 6), 0.3f);
        for (var i = 0; i < Frames; i++)
        {
            using var frame =
                Paths.Box(SKRect.Create(Place(i).X - Width / 2f - 3, Place(i).Y - Height / 2f - 3, Width + 6, Height + 6), 4);
            p.Line(frame, new SKColor(186, 110, 66).Fade(0.7f), 5);
        }
    });

    private static readonly Painting Picked = Cutout.Piece("strips-board-picked", Width, Height, p =>
    {
        using var edge = Paths.Box(Paths.Rect(5, 5, Width - 10, Height - 10), 4);
        p.Line(edge, new(226, 84, 66), 9);
        p.Shining(edge);
    }, brightness: 1);

    public photomanager Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Bed).TakesHits = true;
        Board = Field.Add<photomanager>();
        (Board.AudioManager, Board.WinSound) = (Audio(InterfaceSounds.SmallClick, HouseSounds.Paper), Use(InterfaceSounds.Hint));
        // The empty frame gets a slot too, since it is the room into which a first strip can be
        // moved.
        for (var i = 0; i < Frames; i++)
            Touchable($"frame {i}", Place(i), Width, Height).Add<Pell_Common.LevelKit.Slot>();
        for (var i = 0; i < Frames; i++)
        {
            // Null marks the empty frame, which gets no strip. Otherwise Home is the frame and
            // Answer the strip's number: frame 0 holds strip 3. No strip starts in the frame of
            // its own number.
            if (Mixed[i] is not { } number)
                continue;
            var strip = Put($"strip {number}", Strip(number, light: 0.76f), Place(i), takesHits: true).Object.Add<PatternPiece>();
            (strip.Home, strip.Answer) = (i, number);
            // A child of the strip, centred on it, so it covers the dim picture exactly and moves
            // along with it.
            strip.InPlace = Unlit("in place", Strip(number, light: 1), new(Width / 2f, Height / 2f), strip.Object);
            Glows(strip, Picked);
        }
    }

    private static Painting Strip(int number, float light) =>
        Cutout.Piece($"strips-board-{(light == 1 ? "light" : "dark")}-{number}", Width, Height, p =>
    {
        // The strip is drawn in units of which 100 make its width, so 176 / 100 = 1.76 fits it to
        // the piece.
        using (p.At(0, 0, 0, Width / 100f))
            ThreeFriends.Strip(number, light).Draw(p);
        if (light == 1)
            p.Shining(Paths.Box(new SKRect(0, 0, Width, Height)), 0.6f);
    }, brightness: 0.95f);

    /// <summary>
    /// Frames stand 188 apart, the width and a gap of 12, around 630: frame 0 at 630 - 2.5 * 188 =
    /// 160, frame 5 at 1100.
    /// </summary>
    private static SKPoint Place(int frame) => new(630 + (frame - 2.5f) * (Width + 12), 430);
}
