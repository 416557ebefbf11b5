/*
 * Sets out the board on which the valve is turned left or right, with five drops above the wheel
 * to light up. Arrange adds the board's manager first, then the wheel with its answer and its
 * drops, and last the two buttons that call the manager. The plate shows a dark drop in each
 * socket, and the lit pictures lie on the same points, taken from DropAt.
 */
using System.Numerics;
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
        var plate = new SKRect(300, 44, 960, 184);
        p.Shadow(plate.Shrink(4), 12, 0.6f, 30);
        p.Sculpt((c, plan) =>
        {
            plan.Slab(c, Makings.Glaze(new(250, 236, 204)), plate, 0.4f, 3, 1.2f);
            for (var i = 0; i < 5; i++)
            {
                plan.Disc(c, Material.Copper, DropAt(i).X, DropAt(i).Y, 52, 2, 3.8f, 0.4f);
                plan.Disc(c, Makings.Glaze(new(70, 82, 112)), DropAt(i).X, DropAt(i).Y, 43, 2.8f, 9, 0.3f, cut: true);
                ADrop(c, Makings.Glaze(new(44, 54, 84)), plan.At(DropAt(i).X, DropAt(i).Y, 3));
            }
        });
    });

    /// <summary>
    /// Shared by the dark drops of the plate and the lit picture, so that their outlines agree. The
    /// using ends with the method, which also ends the shift and the scale.
    /// </summary>
    private static void ADrop(Clay c, Material m, Vector3 at)
    {
        using var there = c.At(at.X, at.Y + 0.3f, at.Z, scale: 2.9f);
        c.Cut(m, "M0 -1.1C0.3 -0.5 0.74 -0.1 0.74 0.3C0.74 0.74 0.4 1 0 1C-0.4 1 -0.74 0.74 -0.74 0.3C-0.74 -0.1 -0.3 -0.5 0 -1.1Z", 0.4f, 0.17f);
    }

    private static readonly Painting Wheel = Cutout.Piece("valve-board-wheel", 480, 480, p =>
    {
        p.Put(PensionThings.ValveWheel, 240, 446, 410, Footing.Lying);
        p.Ball(240, 84, 17, PensionLight.China);     // so that its turns are seen
    }, brightness: 0.95f);

    private static readonly Painting Drop = Cutout.Piece("valve-board-drop", 120, 120, p =>
    {
        p.Sculpt(60, 60, (c, _) =>
        {
            ADrop(c, new(new(112, 206, 255), Grain.None, 1, 0, 0.9f) { Glow = 0.4f }, default);
            c.Ball(new(new(246, 254, 255), Grain.None) { Glow = 0.6f }, new(-0.8f, 0.6f, 0.8f), new Vector3(0.4f, 0.8f, 0.3f));
        });
        p.Later(q => q.Glow(60, 60, 56, new(120, 200, 255), 0.7f));
    }, brightness: 1);

    /// <summary>
    /// Drops 0 to 4 stand at x = 390 to 870. Number 2 is at 630, right above the axle, and 114 is
    /// the middle of the plate's height.
    /// </summary>
    private static SKPoint DropAt(int number) => new(390 + number * 120, 114);

    /// <summary>
    /// Null until Arrange has run, so a caller may hook on to it only after the riddle has been set
    /// up.
    /// </summary>
    public RotaterSolvng Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<RotaterSolvng>();
        (Board.Marker, Board.AudioManager, Board.WinSound) =
            (LevelManager_10.ValveBoardSolved, Audio(HouseSounds.GearTurns, HouseSounds.LockNotch), Use(HouseSounds.LockOpens));
        var wheel = Put("wheel", Wheel, Axle).Object.Add<QuarterTurns>();
        // Read from the left behind the leading 1, a 1 is a right turn and a 0 a left one: 1, 3,
        // 7, 14, 29, 59. The leading 1 keeps the length, as a left turn at the start would
        // otherwise vanish from the number.
        wheel.Answer = AsTheDucksSwim;
        wheel.Drops = [.. Enumerable.Range(0, 5).Select(i => Unlit($"drop {i}", Drop, DropAt(i)))];
        // Board has to be set by now, because the handler is bound to that very object. Both
        // buttons stand 410 from the axle.
        Button(Knobs.Turning("valve-left", 150, Knobs.Claret, isClockwise: false), new(220, Axle.Y))
            .Clicked.Calls(Board.TurnLeft);
        Button(Knobs.Turning("valve-right", 150, Knobs.Claret, isClockwise: true), new(1040, Axle.Y))
            .Clicked.Calls(Board.TurnRight);
    }
}
