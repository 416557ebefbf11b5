using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_2.DigitalSolving;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The board of the waiting room: complaints add to its number, and the player's ticket says 48.</summary>
public sealed class WaitingNumber : SolvingDesign
{
    private const int Ticket = 48;

    /// <summary>What hurts, and what it counts. A cup of tea counts nothing.</summary>
    internal static readonly (string Sign, int Value)[] Complaints =
        [("coffee-cup", 0), ("lungs", 7), ("knee-cap", 11), ("tooth", 19), ("human-ear", 21), ("back-pain", 25)];

    internal static readonly Painting Plate =
        BoardPlate.Of("waiting-number-plate", SurgeryLight.Neon, WaitingNumberPaintings.Plate);

    public Manager Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<Manager>();
        (Board.AudioManager, Board.WinSound) = (Audio(HouseSounds.LockNotch, HouseSounds.GearTurns), Use(HouseSounds.LockOpens));
        Board.Number = Field.AddChild("number").Add<Total>();
        Board.Number.Object.AddBox().Stretch();
        Board.Number.Answer = Ticket;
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
    public static readonly SKPoint Tens = new(530, 290), Units = new(730, 290);

    private static readonly SKColor Ink = new(96, 50, 78), Lit = new(255, 216, 124);

    public static SKPoint Place(int number) => new(number < 3 ? 210 : 1050, 170 + number % 3 * 250);

    public static void Plate(Painter p)
    {
        var board = new SKRect(370, 70, 890, 510);
        p.Plate(board, SurgeryMaterials.Chrome, 44, 9);
        p.Fill(board.Shrink(34), new(34, 32, 60), 26);
        p.Hollow(board.Shrink(34), 40, 26);
        p.Rivets(board, 18, 7, SurgeryMaterials.Chrome);
        var sign = new SKRect(450, 560, 810, 800);
        p.Strand("M500 510L500 570", Material.Steel.Color, 8);
        p.Strand("M760 510L760 570", Material.Steel.Color, 8);
        p.Plate(sign, SurgeryMaterials.Cream, 24, 6);
        p.Put(Items.Ticket, 630, 770, 176, Footing.Hanging);
    }

    public static Painting Digit(int digit) => Cutout.Piece($"waiting-digit-{digit}", 190, 340, p =>
    {
        var leaf = new SKRect(4, 4, 186, 336);
        p.Shape(leaf, new Material(new(52, 46, 84), Grain.None), 18);
        p.Raise(leaf, 4, 18);
        p.Text($"{digit}", 95, 258, 250, Lit);
        p.Fill(new SKRect(4, 167, 186, 173), Tone.Shade);
        p.Fill(new SKRect(4, 4, 186, 167), Tone.Shade.Fade(0.12f), 18);
    }, brightness: 1);

    public static Painting Button(int number) => Cutout.Piece($"waiting-button-{number}", 230, 230, p =>
    {
        var (sign, value) = WaitingNumber.Complaints[number];
        using var disc = Paths.Circle(115, 110, 98);
        p.Shadow(disc, 10, 0.7f);
        p.Ball(115, 110, 98, number % 2 == 0 ? SurgeryMaterials.PinkEnamel : SurgeryMaterials.MintEnamel);
        p.Raise(disc, 5);
        using var field = Paths.Circle(115, 110, 78);
        p.Shape(field, SurgeryMaterials.Cream);
        p.Sink(field, 4);
        p.Engrave($"game-icons:{sign}", 115, 86, 84, Ink, depth: 0);
        p.Text($"{value}", 115, 174, 46, Ink);
    }, brightness: 0.95f);
}
