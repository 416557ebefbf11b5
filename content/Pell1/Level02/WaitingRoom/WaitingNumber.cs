/*
 * Sets up a puzzle in which buttons add to a two-digit number that should reach the one on a
 * ticket. Arrange builds the Manager and its Total, gives the Total its answer and digit leaves,
 * and puts a value on each button. WaitingNumberPaintings draws the plate, leaves and buttons and
 * says where the buttons go. The index in Complaints ties it together: value, place, colour and
 * picture are all found by it.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_2.DigitalSolving;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The board of the waiting room: complaints add to its number, and the player's ticket says 48.</summary>
public sealed class WaitingNumber : SolvingDesign
{
    /// <summary>
    /// As plain sums, the values below reach 48 with 7 + 11 + 11 + 19, but with no choice that
    /// takes a value at most once. Check this again when a value or the ticket changes.
    /// </summary>
    private const int Ticket = 48;

    /// <summary>What hurts, and what it counts. A cup of tea counts nothing.</summary>
    internal static readonly (string Sign, int Value)[] Complaints =
        [("coffee-cup", 0), ("lungs", 7), ("knee-cap", 11), ("tooth", 19), ("human-ear", 21), ("back-pain", 25)];

    internal static readonly Painting Plate =
        BoardPlate.Of("waiting-number-plate", Mood.Board, WaitingNumberPaintings.Plate);

    /// <summary>
    /// Empty until Arrange has run, in spite of its type; reading it earlier gives null.
    /// </summary>
    public Manager Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<Manager>();
        (Board.AudioManager, Board.WinSound) = (Audio(HouseSounds.LockNotch, HouseSounds.GearTurns), Use(HouseSounds.LockOpens));
        // Number has to be set before the loop below, since Leaf hangs its pictures on
        // Board.Number.
        Board.Number = Field.AddChild("number").Add<Total>();
        Board.Number.Object.AddBox().Stretch();
        Board.Number.Answer = Ticket;
        // Both lists are filled from 0 upwards, so the index of a leaf is its digit: 48 is leaf 4
        // of Tens and leaf 8 of Units.
        for (var digit = 0; digit < 10; digit++)
        {
            Board.Number.Tens.Add(Leaf("tens", digit, WaitingNumberPaintings.Tens));
            Board.Number.Units.Add(Leaf("units", digit, WaitingNumberPaintings.Units));
        }
        for (var i = 0; i < Complaints.Length; i++)
            Put($"complaint {Complaints[i].Value}", WaitingNumberPaintings.Button(i),
                WaitingNumberPaintings.Place(i), takesHits: true).Object
                .Add<Number_add>().objectValue = Complaints[i].Value;
        Board.Shine = Halo(new(630, 300), 620);
    }

    private Image Leaf(string name, int digit, SKPoint place) =>
        Put($"{name} {digit}", WaitingNumberPaintings.Digit(digit), place, on: Board.Number!.Object);
}

/// <summary>A number board of falling leaves, with buttons of cream enamel round it.</summary>
internal static class WaitingNumberPaintings
{
    /// <summary>
    /// The two places lie evenly about 630, the middle of the board. Leaves are 190 wide and 200
    /// apart, which leaves a gap of 10.
    /// </summary>
    public static readonly SKPoint Tens = new(530, 290), Units = new(730, 290);

    private static readonly SKColor Ink = new(96, 50, 78), Lit = new(255, 216, 124), Sore = new(226, 60, 60);

    private static readonly Material Bone = Makings.Glaze(new(206, 190, 164)), Flesh = Makings.Glaze(new(232, 116, 128)), Skin = Makings.Glaze(new(232, 160, 120));

    /// <summary>
    /// Three buttons go down the left side and the rest down the right, at heights 170, 420 and
    /// 670. Number 4, for example, is in the right column with 4 % 3 = 1, so at (1050, 420).
    /// </summary>
    public static SKPoint Place(int number) => new(number < 3 ? 210 : 1050, 170 + number % 3 * 250);

    public static void Plate(Painter p)
    {
        var board = new SKRect(370, 70, 890, 510);
        var sign = new SKRect(450, 570, 810, 800);
        p.Shadow(board.Shrink(6), 16, 0.7f, 40);
        p.Shadow(sign.Shrink(6), 12, 0.7f, 24);
        p.Sculpt((c, plan) =>
        {
            // The chains begin above the board's lower edge at 510 and end below the sign's upper
            // edge at 570, so no gap shows at either end.
            foreach (var x in new[] { 500f, 760 })
                c.Chain(Makings.Steel.Lit(0.2f), 0.9f, plan.At(x, 500, 1), plan.At(x, 590, 1));
            plan.Slab(c, SurgeryMaterials.MintEnamel, board, -3, 4, 2.4f);
            plan.Slab(c, Makings.Glaze(new(44, 40, 84)), board.Shrink(32), 0.6f, 9, 0.8f, cut: true);
            plan.Screws(c, board, 17, 8, 4);
            plan.Slab(c, SurgeryMaterials.CreamEnamel, sign, -1, 2.4f, 1.4f);
        });
        p.Put(Items.Ticket, 630, 770, 176, Footing.Hanging);
    }

    public static Painting Digit(int digit) => Cutout.Piece($"waiting-digit-{digit}", 190, 340, p => p.Sculpt(95, 170, (c, _) =>
    {
        // Two flaps of 16.2, centred 8.3 above and below the middle, leave a slit of 0.4. The
        // digit is raised across both in one piece, and the dark rod then covers the slit.
        foreach (var side in new[] { -1, 1 })
            c.Block(Makings.Glaze(new(74, 62, 132)).Lit(side * 0.05f), new(0, side * 8.3f, 0), new(18, 16.2f, 1.6f), 0.7f);
        c.Raise(new(Lit, Grain.None), $"{digit}", new(0, 8.8f, 1), 24, 1, Writing.Brush);
        c.Rod(Makings.Dark, 0.24f, 0.24f, 0, new(-9, 0, 1.6f), new(9, 0, 1.6f));
    }), brightness: 1);

    public static Painting Button(int number) => Cutout.Piece($"waiting-button-{number}", 230, 230, p =>
    {
        using (var disc = Paths.Circle(115, 112, 96))
            p.Shadow(disc, 12, 0.7f);
        p.Sculpt(115, 110, (c, _) =>
        {
            using (c.At(0, 0, 0, nod: 90))
            {
                c.Turned(number % 2 == 0 ? SurgeryMaterials.PinkEnamel : SurgeryMaterials.MintEnamel, "M0 0L9.2 0L9.2 -1.6L8.4 -2.4L7.4 -1.4L0 -1.4Z", 0.5f);
                c.Turned(SurgeryMaterials.Cream, "M0 0L7.4 0L7.4 -2.2L0 -2.2Z", 0.3f);
            }
            // The pictures are drawn about their own middle, so this moves them up to make room
            // for the value, and forward to 2.8, clear of the cream face that ends at 2.2.
            using (c.At(0, -2, 2.8f))
                Hurts[number](c);
            c.Raise(new(Ink, Grain.None), $"{WaitingNumber.Complaints[number].Value}", new(0, 6.2f, 2.6f), 4.4f, 0.8f, Writing.Brush);
        });
    }, brightness: 0.98f);

    /// <summary>A cup, lungs, a knee, a tooth, an ear and a back, each about 8 high.</summary>
    private static readonly Action<Clay>[] Hurts =
    [
        c => c.Put(Finds.Mug, 0, 3.8f, 0, scale: 7.6f / Finds.Mug.High(1)),
        c =>
        {
            // The order of this list must follow Complaints, as Button picks from both with the
            // same number. The two lungs are mirrored outlines, and a branch of the windpipe runs
            // into each.
            foreach (var side in AnimalParts.Sides)
            {
                c.Cut(Flesh, side < 0 ? "M-0.7 -1.6C-2.4 -4 -4.4 -1 -4.6 1.8C-4.7 3.6 -3.4 4 -2.2 3.2C-1 2.6 -0.6 2.4 -0.7 0.6Z"
                    : "M0.7 -1.6C2.4 -4 4.4 -1 4.6 1.8C4.7 3.6 3.4 4 2.2 3.2C1 2.6 0.6 2.4 0.7 0.6Z", 2.2f, 0.8f);
                c.Rod(Bone, 0.5f, 0.34f, 0, new(0, -2, 0.6f), new(side * 1.9f, -0.2f, 1.2f));
            }
            c.Rod(Bone, 0.6f, 0.6f, 0, new(0, -4.4f, 0.6f), new(0, -2, 0.6f));
        },
        c =>
        {
            c.Rod(Bone, 1, 1.1f, 0, new(-2.6f, -4.2f, 0), new(0.4f, -0.8f, 0));
            c.Ball(Bone, new(1.3f, -1.3f, 0.2f), 1.2f, 0.4f);
            c.Ball(Bone, new(-0.1f, 0, 0.2f), 1.2f, 0.4f);
            c.Rod(Bone, 1, 0.9f, 0, new(1.3f, 1.4f, 0), new(-0.6f, 4.2f, 0));
            c.Ball(Bone, new(2.2f, 0.8f, 0), 1, 0.4f);
            c.Ball(Makings.Glaze(Sore), new(2.5f, -0.2f, 1), 1.2f);
        },
        c => c.Put(Finds.Tooth, 0, 3.8f, 0, scale: 7.4f / Finds.Tooth.High(1)),
        c =>
        {
            c.Cut(Skin, "M-1.8 2.4C-4 -0.4 -3.4 -4.4 0.2 -4.4C3.6 -4.4 4 -0.8 2 0.8C0.8 1.8 1.2 3.6 -0.2 4C-1.2 4.2 -1.6 3.4 -1.8 2.4Z", 1.8f, 0.7f);
            c.Bend(Skin.Lit(-0.28f), 0.4f, 0.4f, 0, new(-1.6f, -1.2f, 1), new(-0.6f, -3, 1.1f), new(1.2f, -2.8f, 1.1f), new(1.6f, -1.2f, 1.1f), new(0, 0.4f, 1), new(0, 2, 0.9f));
        },
        c =>
        {
            // Five vertebrae go down in steps of 1.8 from -3.8 to 3.4, swaying by a sine of up to
            // 0.9. The fourth, at 1.6, is the sore one, and its cross-piece takes the same red.
            for (var i = 0; i < 5; i++)
            {
                var (x, y) = (0.9f * MathF.Sin(i * 0.9f), i * 1.8f - 3.8f);
                c.Block(i == 3 ? Makings.Glaze(Sore) : Bone, new(x, y, 0.2f), new(2.6f, 1.4f, 1.8f), 0.6f);
                c.Rod(i == 3 ? Makings.Glaze(Sore) : Bone, 0.42f, 0.3f, 0, new(x - 2.7f, y - 0.3f, 0), new(x + 2.7f, y - 0.3f, 0));
            }
        },
    ];
}
