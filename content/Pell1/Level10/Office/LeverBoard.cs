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

    internal static readonly Material Paint = Makings.Glaze(new(236, 112, 84));

    public static Painting Ground { get; } = BoardPlate.Of("lever-board-plate", PensionLight.Office, p => p.Sculpt((c, plan) =>
    {
        var plate = Paths.Rect(150, 40, 960, 780);
        plan.Slab(c, Paint, plate, 0, 3, 1.4f);
        foreach (var slot in Enumerable.Range(0, Pushes.Length).Select(SlotOf))
            plan.Slab(c, Makings.Dark, Paths.Rect(slot.X - 17, slot.Y - 74, 34, 148), 1.4f, 9, 1.2f, cut: true);
        plan.Screws(c, plate, 36, 12, 3.1f);
        foreach (var y in new[] { 62f, 798 })
            c.Stitches(Makings.Cloth(Makings.Straw), 30, plan.At(220, y, 3.1f), plan.At(1040, y, 3.1f), 0.28f);
        foreach (var x in new[] { 172f, 1088 })
            c.Stitches(Makings.Cloth(Makings.Straw), 24, plan.At(x, 110, 3.1f), plan.At(x, 750, 3.1f), 0.28f);
        // Where it has been: a lighthouse, and a town under the snow.
        foreach (var (x, turn, paper, sign) in new[] { (256f, -9f, new SKColor(92, 172, 186), "lighthouse"), (1004, 8, new(250, 206, 116), "mountains") })
            using (plan.From(c, x, 148, 3, roll: turn))
            {
                c.Block(ClayPlates.Matt(new(252, 240, 214)), default, new(12.4f, 10.4f, 0.5f), 0.2f);
                c.Block(ClayPlates.Matt(paper), new(0, 0, 0.2f), new(11, 9, 0.4f), 0.15f);
                c.Sign(ClayPlates.Matt(new(78, 60, 96)), sign, new(0, 0, 0.4f), 7.4f, 0.4f);
            }
        using (var dial = Paths.Parse("M-38 4A38 38 0 0 1 38 4Z"))
            using (plan.From(c, Axle.X, Axle.Y, 3))
            {
                c.Cut(Material.Brass, "M-40.4 6.4C-41 -18 -23 -40.4 0 -40.4C23 -40.4 41 -18 40.4 6.4Z", 1.6f, 0.6f);
                c.Cut(Makings.Glaze(new(250, 242, 220)), Letters.Outline(dial), 2.2f, 0.3f);
            }
        for (var angle = -75; angle <= 75; angle += 5)
            using (plan.From(c, Axle.X, Axle.Y, 4.1f, roll: angle))
                c.Block(Makings.Glaze(angle % 10 == 0 ? new(186, 66, 58) : new(84, 78, 110)), new(0, angle % 10 == 0 ? -28.8f : -29.7f, 0), new(0.6f, angle % 10 == 0 ? 3.6f : 1.8f, 0.5f), 0.15f);
        using (plan.From(c, Axle.X, Axle.Y, 4, roll: Goal))
        using (c.At(0, -32, 0))
            c.BowlerSign(5.2f);
    }));

    private static readonly Painting Needle = Cutout.Piece("lever-board-needle", 80, 600, p =>
    {
        using (var shadow = Paths.Parse("M43 30L55 300L31 300Z"))
            p.Shadow(shadow, 6, 0.5f);
        p.Sculpt(40, 300, (c, _) =>
        {
            c.Rod(Makings.Glaze(new(214, 50, 52)), 1.1f, 0.3f, 0, new(0, 0, 0), new(0, -27, 0));
            using (c.At(0, 0, 0.6f, nod: 90))
                c.Turned(Material.Brass, "M0 0L3 0L2.4 -1.4L0 -1.8Z", 0.5f);
        });
    }, brightness: 0.97f);

    private static readonly Painting Lever = Cutout.Piece("lever-board-lever", 120, 90, p =>
    {
        using (var shadow = Paths.Box(new SKRect(18, 22, 104, 76), 18))
            p.Shadow(shadow, 7, 0.6f);
        p.Sculpt(60, 42, (c, _) =>
        {
            c.Block(Makings.Glaze(new(66, 118, 176)), default, new(9.2f, 5.2f, 3), 1.5f);
            c.Block(Makings.Glaze(new(244, 238, 220)), new(0, 0, 1.6f), new(5.6f, 0.8f, 0.7f), 0.3f);
        });
    }, brightness: 0.97f);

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
