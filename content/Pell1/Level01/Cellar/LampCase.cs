/*
 * Builds a puzzle of six lamps in a ring, which are lit by switches that each work several of
 * them. The table Lamps drives it: Arrange takes from it the glowing wires and the cells of each
 * switch, and Plate paints its cables from the same pairs. OnRing places them all, so the light
 * lies over the paint. The cells are shared, so one lamp answers to several switches.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_1.Puzzle_3;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The lid of the steel case: six lamps, and six switches that each turn some of them.</summary>
public sealed class LampCase : PuzzleDesign
{
    internal const float LampRadius = 292, SwitchRadius = 150;

    /// <summary>The lamps of each switch. Only 1, 2, 3 and 4 together light them all.</summary>
    internal static readonly int[][] Lamps = [[0, 5], [1, 2, 4], [0, 4], [3, 5], [2, 3, 4], [0, 2]];

    /// <summary>
    /// From this start, switches 1 to 4 work lamps 0, 1 and 5 once, lamp 4 three times, and lamps 2
    /// and 3 twice. The dark ones thus end lit, and the lit ones end as they began.
    /// </summary>
    private static readonly int[] LitAtFirst = [2, 3];

    internal static readonly Painting Plate = BoardPlate.Of("lamp-case-plate", Mood.Board,
        LampCasePaintings.Plate([.. Lamps.Select((lamps, i) =>
            lamps.Select(lamp => (OnRing(i, SwitchRadius), OnRing(lamp, LampRadius)))
            .ToArray())],
            [.. Lamps.Select((_, i) => OnRing(i, LampRadius))]));

    public Manager Board { get; private set; } = null!;

    protected override void Arrange()
    {
        Put(Plate);
        Board = Field.Add<Manager>();
        (Board.AudioManager, Board.WinSound) =
            (Audio(InterfaceSounds.SmallClick, HouseSounds.LampOn), Use(HouseSounds.LockOpens));
        var wires = Lamps.Select((lamps, i) => Wires(i, lamps)).ToList();
        var cells = Lamps.Select((_, i) => Lamp(i)).ToList();
        for (var i = 0; i < Lamps.Length; i++)
        {
            var button = Put($"switch {i}", LampCasePaintings.Switch(i), OnRing(i, SwitchRadius), takesHits: true)
                .Object.Add<CellSwitch>();
            (button.Wires, button.Cells) = (wires[i], [.. Lamps[i].Select(lamp => cells[lamp])]);
        }
    }

    private CycleCell Lamp(int number)
    {
        var lamp = Spot($"lamp {number}", OnRing(number, LampRadius)).Add<CycleCell>();
        // Look 0 is dark and look 1 is lit. Home is the look at the start, 1 for lamps 2 and 3,
        // and Answer is the one wanted.
        lamp.Looks = [Put("dark", LampCasePaintings.Dark, new(50, 50), on: lamp.Object),
            Put("lit", LampCasePaintings.Lit, new(50, 50), on: lamp.Object)];
        (lamp.Home, lamp.Answer) = (LitAtFirst.Contains(number) ? 1 : 0, 1);
        return lamp;
    }

    /// <summary>The same ways as on the plate, in light.</summary>
    private Group Wires(int number, int[] lamps)
    {
        var wires = Field.AddChild($"wires {number}");
        wires.AddBox().Stretch();
        foreach (var lamp in lamps)
        {
            var (from, to) = (OnRing(number, SwitchRadius), OnRing(lamp, LampRadius));
            var bend = LampCasePaintings.Bend(from, to);
            var wire = wires.Light($"to {lamp}");
            // On the plate y grows downwards; the sag counts it the other way, hence the minus.
            wire.Sag = new(bend.X, -bend.Y);
            wire.Span(Local(from), Local(to));
        }
        var group = wires.Add<Group>();
        group.Opacity = 0;
        return group;
    }

    /// <summary>
    /// Counts clockwise from the top in steps of 60 degrees: lamp 0 is at (630, 138) and lamp 3 at
    /// (630, 722).
    /// </summary>
    internal static SKPoint OnRing(int number, float radius) =>
        new(630 + radius * MathF.Sin(number * MathF.PI / 3), 430 - radius * MathF.Cos(number * MathF.PI / 3));
}
