using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_10;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>The valve of the hot water. It turns as five ducks swim, and a drop lights up for each turn.</summary>
public sealed class ValveBoard : SolvingDesign
{
    /// <summary>Right, right, left, right, right, behind a leading 1.</summary>
    private const int AsTheDucksSwim = 0b111011;

    private static readonly SKPoint Axle = new(630, ValveView.AxleY);

    private static readonly Painting Plate = BoardPlate.Of("valve-board-plate", PensionLight.Cellar, p =>
    {
        p.Plate(new SKRect(300, 50, 960, 178), Material.Copper, 30, 8);
        for (var i = 0; i < 5; i++)
        {
            p.Ball(DropAt(i).X, DropAt(i).Y, 46, Material.Copper.Lit(-0.3f));
            p.Print("game-icons:drop", DropAt(i).X, DropAt(i).Y, 56, new(74, 36, 34));
        }
    });

    private static readonly Painting Wheel = Cutout.Piece("valve-board-wheel", 480, 480, p =>
    {
        p.Put(PensionThings.ValveWheel, 240, 446, 410, Footing.Lying);
        p.Ball(240, 84, 17, PensionLight.China);     // so that its turns are seen
    }, brightness: 0.95f);

    private static readonly Painting Drop = Cutout.Piece("valve-board-drop", 120, 120, p =>
    {
        p.Print("game-icons:drop", 60, 60, 56, new(170, 226, 255));
        p.Later(q => q.Glow(60, 60, 56, new(120, 200, 255), 0.7f));
    }, brightness: 1);

    private static SKPoint DropAt(int number) => new(390 + number * 120, 114);

    public RotaterSolvng Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<RotaterSolvng>();
        (Board.Marker, Board.AudioManager, Board.WinSound) =
            (LevelManager_10.ValveBoardSolved, Audio(HouseSounds.GearTurns, HouseSounds.LockNotch), Use(HouseSounds.LockOpens));
        var wheel = Put("wheel", Wheel, Axle).Object.Add<QuarterTurns>();
        wheel.Answer = AsTheDucksSwim;
        wheel.Drops = [.. Enumerable.Range(0, 5).Select(i => Unlit($"drop {i}", Drop, DropAt(i)))];
        Button(Knobs.Turning("valve-left", 150, Knobs.Claret, isClockwise: false), new(220, Axle.Y))
            .Clicked.Calls(Board.TurnLeft);
        Button(Knobs.Turning("valve-right", 150, Knobs.Claret, isClockwise: true), new(1040, Axle.Y))
            .Clicked.Calls(Board.TurnRight);
    }
}
