/*
 * Builds a puzzle of four windows, each with a clock above it and a cell that can show one of
 * several animals. Front models the house and its clocks, Plate is its painting, and Arrange lays
 * a CycleCell over each window whose answer is the animal of that clock's hour in
 * ThingPanel.Night. Hours ties the two together: Front and Arrange read it by the same index.
 */
using System.Numerics;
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

    private static readonly Painting Plate = BoardPlate.Of("windows-board-plate", Mood.Board, p =>
    {
        p.Planks(new SKRect(0, 0, 1260, 860), MuseumLight.Green.Lit(0.2f), 210, upright: true, length: 2000);
        p.Sculpt(Front);
    });

    /// <summary>The panel is the front of a house, and a coat hanger hangs in its gable.</summary>
    internal static void Front(Clay c, Elevation plan)
    {
        Material wall = Makings.Glaze(new(226, 132, 104)) with { Gloss = 0.1f }, roof = Makings.Glaze(new(74, 92, 150)), wood = Makings.Glaze(new(244, 226, 190)) with { Gloss = 0.2f };
        // Slab and plan.At take the pixels of the board, the same that Place gives. Cut, Rod and
        // Bend are given the much smaller units of the clay, with x at 0 in the middle and minus y
        // going up.
        plan.Slab(c, wall, new SKRect(90, 170, 1170, 830), 0, 3, 1);
        c.Cut(wall, "M-50 -18L0 -41L50 -18Z", 6, 0.8f);
        foreach (var side in new[] { -1, 1 })
            c.Rod(roof, 2.2f, 2.2f, 0, new(0, -41, 3.6f), new(side * 57, -14.6f, 3.6f));
        plan.Slab(c, wood, new SKRect(80, 806, 1180, 840), 0, 4.4f, 0.8f);
        var hanger = Makings.Glaze(new(134, 66, 128));
        c.Rod(hanger, 0.7f, 0.7f, 0, new(-9, -21, 4), new(0, -26, 4), new(9, -21, 4), new(-9, -21, 4));
        c.Bend(hanger, 0.6f, 0.6f, 0, new(0, -26, 4), new(0, -28.6f, 4), new(2.2f, -30.4f, 4), new(2.8f, -28, 4));
        plan.Slab(c, wood, new SKRect(92, 226, 1168, 242), 2, 4, 0.6f);
        for (var i = 0; i < Hours.Length; i++)
        {
            var x = Place(i).X;
            // Hands are set in parts of a turn: ten o'clock is 10 / 12 = 0.83, and the 0 keeps the
            // minute hand upright.
            c.Dial(plan.At(x, 318, 3.8f), 6.8f, ClayPlates.Gold, Hours[i] / 12f, 0);
            plan.Slab(c, wood, Paths.Rect(x - 120, 402, 240, 256), 2, 4, 0.8f);
            plan.Slab(c, Makings.Glaze(new(74, 140, 132)), Paths.Rect(x - 112, 668, 224, 52), 3, 6.4f, 0.9f);
            for (var k = 0; k < 5; k++)
            {
                c.Ball(Makings.Green, plan.At(x - 84 + k * 42, 666, 5.4f), new Vector3(2.6f, 1.8f, 1.8f));
                c.Ball(Makings.Glaze(k % 2 == i % 2 ? new(244, 96, 92) : new(255, 206, 96)), plan.At(x - 84 + k * 42, 656 + k % 2 * 8, 7), 1.3f);
            }
        }
    }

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
            // The chicken stands first in Looks, so every place in ThingPanel.Night moves up by
            // one. An hour that Night doesn't have gives -1 + 1 = 0, the chicken.
            cell.Answer = 1 + Array.FindIndex(ThingPanel.Night, animal => animal.Hour == Hours[i]);
            window.Add<CellSwitch>().Cells = [cell];
        }
    }

    private static Painting Look(string animal) => Cutout.Piece($"windows-board-{animal}", Width, Height,
        p => ThingPanel.Window(p, new SKRect(8, 8, Width - 8, Height - 8), animal), brightness: 1);

    /// <summary>
    /// Centres the row on 630: 246, 502, 758 and 1014. WorkshopRoom.LightPanel has the same step of
    /// 256 written out for its lit panes, so the two must move together.
    /// </summary>
    private static SKPoint Place(int window) => new(630 + (window - 1.5f) * 256, 530);
}
