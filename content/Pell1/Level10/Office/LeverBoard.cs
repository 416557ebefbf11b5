using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using Pell_Common.Pell_Level_10;
using Pell_Common.Pell_Level_10.Solving_01;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>The lock of the strange suitcase: five levers push a needle, and it has to point at the hat.</summary>
public sealed class LeverBoard : SolvingDesign
{
    private const float Rest = -40, Goal = 30;

    private static readonly SKPoint Axle = new(630, 470);
    private static readonly int[] Pushes = [25, 35, 20, -30, -10];

    public static Painting Ground { get; } = BoardPlate.Of("lever-board-plate", PensionLight.Office, p =>
    {
        p.Plate(Paths.Rect(150, 40, 960, 780), Material.Brass, 40, 10);
        using (var dial = Paths.Parse("M250 510A380 380 0 0 1 1010 510Z"))
        {
            p.Form(dial, PensionLight.China, 8, 0);
            p.Hollow(dial, 16, 0.5f);
        }
        for (var angle = -75; angle <= 75; angle += 5)
            using (p.At(Axle.X, Axle.Y, angle))
                p.Line(0, -306, 0, angle % 10 == 0 ? -270 : -288, new(70, 60, 84), 5);
        using (p.At(Axle.X, Axle.Y, Goal))
            Bowlers.Sign(p, 0, -316, 1.1f);
        for (var i = 0; i < Pushes.Length; i++)
        {
            var slot = Paths.Rect(SlotOf(i).X - 17, SlotOf(i).Y - 74, 34, 148);
            p.Fill(slot, Tone.Shade, 16);
            p.Sink(slot, 4, 16);
        }
    });

    private static readonly Painting Needle = Cutout.Piece("lever-board-needle", 80, 600, p =>
    {
        p.Form("M40 24L52 300L28 300Z", new(new(190, 46, 52), Grain.None, Gloss: 0.4f), 3, 5);
        p.Ball(40, 300, 30, Material.Brass);
    }, brightness: 0.95f);

    private static readonly Painting Lever = Cutout.Piece("lever-board-lever", 120, 90, p =>
    {
        p.Form(Paths.Rect(14, 16, 92, 52), Material.Steel.Lit(0.2f), 18);
        p.Line(34, 42, 86, 42, Tone.Shade.Fade(0.5f), 5);
    }, brightness: 0.95f);

    private static SKPoint SlotOf(int number) => new(310 + number * 160, 660);

    protected override void Arrange()
    {
        Put(Ground);
        var board = Field.Add<Manager>();
        (board.Marker, board.AudioManager, board.WinSound) =
            (LevelManager_10.LeverBoardSolved, Audio(HouseSounds.LockNotch), Use(HouseSounds.LockOpens));
        (board.needStartingRotatetion, board.ansRotation) = (Rest, Goal);
        board.NeedleRotation = Put("needle", Needle, Axle).Object;
        for (var i = 0; i < Pushes.Length; i++)
        {
            var slot = Spot($"slot {i}", new(SlotOf(i).X, SlotOf(i).Y - 35));
            var lever = Put($"lever {i}", Lever, new(50, 50), takesHits: true, on: slot).Object.Add<Button>();
            // All but the fourth push it to the hat.
            (lever.RotatingAmount, lever.Answer) = (Pushes[i], i == 3 ? 0 : 1);
        }
    }
}
