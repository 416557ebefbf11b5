/*
 * Lays out the puzzle in which four nuts on the battery lid are each turned by a signed number of
 * steps. Arrange puts down the plate, adds the solving component with its sounds, then places one
 * nut per corner with an arrow for each direction. The arrows call the nut's Up and Down, and the
 * answers come from Turns.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_11;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>The lid of the sweeper's battery. The chalk board says how far each nut turns, and which way.</summary>
public sealed class NutsBoard : SolvingDesign
{
    /// <summary>
    /// Steps per nut, in the order in which BatteryBox.Corners yields the corners; the sign is the
    /// direction. At 60 degrees a step, 3 is half a turn and -4 is 240 degrees the other way.
    /// </summary>
    private static readonly int[] Turns = [3, -4, -2, 3];

    private static readonly Painting Plate = BoardPlate.Of("nuts-board-plate", Mood.Board,
        p => p.PutAt(BatteryBox.Lid, 630, 430, 29.4f, Footing.Free));

    private static readonly Painting Brass = Cutout.Piece("nuts-board-nut", 170, 170, p =>
    {
        p.PutAt(MuseumClay.Nut, 85, 85, 25, Footing.Free);
        p.Form(Paths.Rect(78, 34, 14, 22), Material.Brass.Lit(-0.5f), 4);
    }, brightness: 0.95f);

    public SolvingUsingInL11 Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<SolvingUsingInL11>();
        (Board.AudioManager, Board.WinSound) =
            (Audio(HouseSounds.GearTurns, InterfaceSounds.Refused), Use(HouseSounds.LockOpens));
        foreach (var (i, place) in BatteryBox.Corners(BatteryBox.Plate.Shrink(170)).Index())
        {
            var nut = Put($"nut {i}", Brass, place).Object.Add<Nut>();
            (nut.StepDegrees, nut.Answer) = (60, Turns[i]);
            // Even nuts have their arrows 150 to the right and odd ones 150 to the left; both
            // arrows of a pair share this x.
            var beside = place.X + (i % 2 == 0 ? 150 : -150);
            Button(Knobs.Arrow($"nuts-up-{i}", 84), new(beside, place.Y - 50)).Clicked.Calls(nut.Up);
            Button(Knobs.Arrow($"nuts-down-{i}", 84, 180), new(beside, place.Y + 50)).Clicked.Calls(nut.Down);
        }
    }
}
