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

    internal static readonly Painting Plate = BoardPlate.Of("waiting-number-plate", SurgeryLight.Neon, WaitingNumberPaintings.Plate);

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
            Put($"complaint {Complaints[i].Value}", WaitingNumberPaintings.Button(i), WaitingNumberPaintings.Place(i), takesHits: true).Object
                .Add<Number_add>().objectValue = Complaints[i].Value;
        Board.Shine = Halo(new(630, 300), 620);
    }

    private Image Leaf(string name, int digit, SKPoint place) => Put($"{name} {digit}", WaitingNumberPaintings.Digit(digit), place, on: Board.Number!.Object);
}
