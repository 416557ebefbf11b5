using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_11;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>Four windows with a clock over each. Behind each somebody is up at that hour.</summary>
public sealed class WindowsBoard : SolvingDesign
{
    private const int Width = 220, Height = 230;

    /// <summary>The hen sleeps at night.</summary>
    private static readonly string[] Animals = ["chicken", .. ThingPanel.Night.Select(animal => animal.Sign)];

    private static readonly int[] Hours = [10, 12, 9, 11];

    private static readonly Painting Plate = BoardPlate.Of("windows-board-plate", MuseumLight.Workshop, p =>
    {
        p.Plate(new SKRect(60, 6, 1200, 852), MuseumLight.Enamel, 50, 12);
        p.Line(Paths.Parse("M-70 34L0 -16L70 34ZM0 -16C0 -36 22 -32 18 -48", 630, 150), new(120, 58, 112), 11);
        for (var i = 0; i < Hours.Length; i++)
            p.ClockFace(Place(i).X, 290, 76, Hours[i]);
    });

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<CycleCells>();
        (board.Marker, board.AudioManager, board.WinSound) =
            (LevelManager_11.WindowsBoardSolved, Audio(InterfaceSounds.SmallClick, InterfaceSounds.WoodKnock), Use(HouseSounds.LampOn));
        for (var i = 0; i < Hours.Length; i++)
        {
            var window = Touchable($"window {i}", Place(i), Width, Height);
            var cell = window.Add<CycleCell>();
            cell.Looks = [.. Animals.Select(animal => Put(animal, Look(animal), new(Width / 2f, Height / 2f), on: window))];
            cell.Answer = 1 + Array.FindIndex(ThingPanel.Night, animal => animal.Hour == Hours[i]);
            window.Add<CellSwitch>().Cells = [cell];
        }
    }

    private static Painting Look(string animal) => Cutout.Piece($"windows-board-{animal}", Width, Height,
        p => ThingPanel.Window(p, new SKRect(8, 8, Width - 8, Height - 8), animal), brightness: 1);

    private static SKPoint Place(int window) => new(630 + (window - 1.5f) * 256, 530);
}
