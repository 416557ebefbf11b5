/*
 * Builds a puzzle board of seven gates with a lamp over each and six buttons below. Arrange lays
 * the plate, makes each gate a cell with its leaf and two lamps, then hands each button the cells
 * it moves. The table Moves feeds both that wiring and the marks painted on the buttons, so
 * picture and effect agree. Hole gives the place of an opening to the plate and to the gates
 * alike.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_4;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

/// <summary>Seven gates, and six buttons. Each button shows which gates it moves.</summary>
public sealed class GateBoard : SolvingDesign
{
    private const int Gates = 7, GateWidth = 118, GateHeight = 330, LampHeight = 84;

    /// <summary>
    /// One row for each button, holding gate numbers from 0 to 6; a larger number would fail when
    /// Arrange looks up the gate. Buttons 1, 2, 3 and 5 together touch gates 4 and 6 three times
    /// and the others once. As these counts are odd, the four open a shut board if a press flips a
    /// gate. Look for such a set again after changing a row.
    /// </summary>
    private static readonly int[][] Moves = [[0, 2, 5], [2, 3, 4, 6], [1, 6], [4, 6], [0, 1, 2, 3, 4], [0, 4, 5]];

    private static readonly Painting Plate = BoardPlate.Of("gate-board-plate", HotelLight.Lifts, p =>
    {
        p.Sculpt((c, plan) =>
        {
            c.Reach = 8;
            var (marble, gold) = (HotelMaterials.GreenMarble.Lit(0.3f), HotelMaterials.Gold.Lit(0.1f) with { Gloss = 0.3f });
            plan.Slab(c, marble, new SKRect(-20, -20, 1280, 880), -3, 0, 0.4f);
            var r = new SKRect(70, 34, 1190, 826);
            plan.Tray(c, gold, r, 30, HotelMaterials.GreenMarble.Lit(0.12f));
            plan.Slab(c, gold, r.Shrink(42), 1, 1.9f, 0.2f);
            plan.Slab(c, gold, r.Shrink(47), 0, 9, 0.2f, cut: true);
            plan.Screws(c, r, 15, 8, 4.2f);
            for (var i = 0; i < Gates; i++)
            {
                plan.Slab(c, gold, Hole(i).Shrink(-11), 1, 3.6f, 0.8f);
                plan.Slab(c, Makings.Glaze(new(255, 204, 120)), Hole(i), 1.8f, 9, 0.2f, cut: true);
                plan.Disc(c, gold, Hole(i).MidX, Hole(i).Top - LampHeight / 2f, 31, 1, 2.6f, 0.4f);
            }
        });
        for (var i = 0; i < Gates; i++)
        {
            using var hole = Paths.Box(Hole(i));
            p.Blend(Hole(i), new(255, 236, 176), new(250, 190, 110), new(196, 104, 70));
            p.Shining(hole, 0.7f);
            p.Hollow(Hole(i), 12);
        }
    });

    private static readonly Painting Leaf = Cutout.Piece("gate-board-leaf", GateWidth, GateHeight, p =>
    {
        var gold = HotelMaterials.Gold.Lit(0.14f) with { Gloss = 0.4f };
        using var clip = p.Inside(new SKRect(0, 0, GateWidth, GateHeight));
        p.Fill(new SKRect(0, 0, GateWidth, GateHeight), new(24, 74, 76));
        p.Sculpt(GateWidth / 2f, GateHeight / 2f, (c, _) =>
        {
            // The clay counts in tens of pixels, so a leaf of 118 by 330 reaches 5.9 to each side
            // and 16.5 up and down. The rods start 2 * wide above the top to fill the corners, and
            // the clip trims what hangs over.
            const float wide = GateWidth / 20f, high = GateHeight / 20f, cell = 5.5f;
            for (var y = -high - 2 * wide; y < high + 2; y += cell)
                foreach (var side in new[] { -1, 1 })
                    c.Rod(gold, 0.52f, 0.52f, 0, new(-wide * side, y, side * 0.3f), new(wide * side, y + 2 * wide, side * 0.3f));
            // Both slants of one step cross on the middle line at y + wide, so the studs start
            // that much lower than the rods.
            for (var y = -high - wide; y < high + 2; y += cell)
                c.Ball(gold.Lit(0.2f), new(0, y, 0.8f), 0.85f);
            foreach (var side in new[] { -1, 1 })
                c.Block(gold, new(side * (wide - 0.6f), 0, 0.6f), new(1.2f, 2 * high, 2), 0.4f);
        });
    }, brightness: 0.95f);

    private static readonly Painting
        Dark = Lamp("gate-board-dark", new(128, 62, 60), isLit: false), Lit = Lamp("gate-board-lit", new(150, 250, 150), isLit: true);

    protected override void Arrange()
    {
        Put(Plate);
        var board = Field.Add<LiftGates>();
        (board.Marker, board.AudioManager, board.WinSound) =
            (LevelManager_4.GateBoardSolved, Audio(InterfaceSounds.SmallClick, HotelSounds.Gates), Use(HouseSounds.LockOpens));
        var gates = new List<CycleCell>();
        for (var i = 0; i < Gates; i++)
        {
            var hole = Hole(i);
            var gate = Spot($"gate {i}", new(hole.MidX, hole.MidY), GateHeight).Add<LiftGate>();
            // Twice as wide as the leaf, so that its middle lies on the left edge of the hole: it
            // starts at 165 - 177 = -12, and -12 + 118 = 106 = 165 - 59. The leaf, put at 177
            // inside it, lands on 165, the middle of the hole.
            gate.Leaf = gate.Object.Area("about its left post", SKRectI.Create(GateHeight / 2 - GateWidth * 3 / 2, 0, GateWidth * 2, GateHeight));
            Put("leaf", Leaf, new(GateWidth * 3 / 2f, GateHeight / 2f), on: gate.Leaf);
            gate.Looks = [.. new[] { Dark, Lit }.Select(lamp => Put(lamp.Name, lamp, new(GateHeight / 2f, -LampHeight / 2f), on: gate.Object))];
            gate.Answer = 1;
            gates.Add(gate);
        }
        for (var i = 0; i < Moves.Length; i++)
        {
            // The lambda captures this variable. Had it captured i, a picture painted after the
            // loop would read 6, which is past the end of the table.
            var moves = Moves[i];
            var button = Put($"button {i}", Cutout.Piece($"gate-board-button-{i}", 156, 156, p => Button(p, moves)),
                new(205 + i * 170, 680), takesHits: true)
                .Object.Add<CellSwitch>();
            button.Cells = [.. moves.Select(gate => gates[gate])];
        }
    }

    /// <summary>Above each gate. It burns for an open one.</summary>
    private static Painting Lamp(string name, SKColor light, bool isLit) => Cutout.Piece(name, LampHeight, LampHeight, p =>
    {
        const float middle = LampHeight / 2f;
        p.Ball(middle, middle, 21, Makings.Glass(light));
        if (!isLit)
            return;
        p.Shining(Paths.Circle(middle, middle, 19));
        p.Later(q => q.Glow(middle, middle, 41, light, 0.8f));
    }, brightness: 0.95f);

    /// <summary>Seven bars; those that it moves are cut deep.</summary>
    private static void Button(Painter p, int[] moves)
    {
        using (var disc = Paths.Circle(78, 74, 68))
            p.Shadow(disc, 8, 0.7f);
        p.Sculpt(78, 74, (c, plan) =>
        {
            plan.Disc(c, HotelMaterials.Gold.Lit(0.1f), 0, 0, 64, 0, 1.4f, 0.5f);
            plan.Disc(c, HotelMaterials.Enamel.Lit(0.1f), 0, 0, 55, 1, 2, 0.5f);
            // Taking 3 from i centres the seven marks. The row 0, 2, 5 gives bars at -4.05, -1.35
            // and 2.7, and small balls in the four places between and beside them.
            for (var i = 0; i < Gates; i++)
                if (moves.Contains(i))
                    c.Rod(Makings.Glaze(new(206, 44, 48)), 0.48f, 0.48f, 0, new((i - 3) * 1.35f, -2.3f, 2.6f), new((i - 3) * 1.35f, 2.3f, 2.6f));
                else
                    c.Ball(Makings.Glaze(new(160, 140, 120)), new((i - 3) * 1.35f, 0, 2.4f), 0.34f);
        });
    }

    /// <summary>
    /// Holes are 118 wide and 145 apart, which leaves 27 pixels of plate between two; the last one
    /// ends at 1123, inside the tray's 1190.
    /// </summary>
    private static SKRect Hole(int gate) => Paths.Rect(135 + gate * 145, 190, GateWidth, GateHeight);
}
