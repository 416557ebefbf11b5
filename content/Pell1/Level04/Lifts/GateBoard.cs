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

    private static readonly int[][] Moves = [[0, 2, 5], [2, 3, 4, 6], [1, 6], [4, 6], [0, 1, 2, 3, 4], [0, 4, 5]];

    private static readonly Painting Plate = BoardPlate.Of("gate-board-plate", HotelLight.Lifts, p =>
    {
        var r = new SKRect(90, 40, 1170, 820);
        p.Plate(r, HotelMaterials.Gold.Lit(-0.1f), 44, 11);
        p.Rivets(r, 30, 10, HotelMaterials.Gold);
        for (var i = 0; i < Gates; i++)
        {
            var hole = Hole(i);
            p.Blend(hole, new(255, 232, 170), new(226, 156, 86), new(120, 66, 48));
            p.Shining(Paths.Box(hole), 0.7f);
            p.Hollow(hole, 14);
            p.Sink(hole, 3);
        }
    });

    private static readonly Painting Leaf = Cutout.Piece("gate-board-leaf", GateWidth, GateHeight, p =>
    {
        using var clip = p.Inside(new SKRect(0, 0, GateWidth, GateHeight));
        p.Fill(new SKRect(0, 0, GateWidth, GateHeight), HotelMaterials.DarkMarble.Color.Lit(-0.3f));
        for (var y = -GateWidth; y < GateHeight; y += 58)
        {
            foreach (var (off, color, width) in new[] { (3f, Tone.Shade, 15f), (0, HotelMaterials.Gold.Color.Lit(-0.1f), 12),
                (-2, HotelMaterials.Gold.Color.Lit(0.4f), 3) })
            {
                p.Line(0, y + off, GateWidth, y + GateWidth + off, color, width);
                p.Line(GateWidth, y + off, 0, y + GateWidth + off, color, width);
            }
            p.Ball(GateWidth / 2f, y + GateWidth / 2f, 9, HotelMaterials.Gold);
        }
        foreach (var x in new[] { 0f, GateWidth - 12 })
            p.Form(Paths.Rect(x, 0, 12, GateHeight), HotelMaterials.Gold, 3, upright: true);
    }, brightness: 0.95f);

    private static readonly Painting
        Dark = Lamp("gate-board-dark", new(96, 62, 52), isLit: false), Lit = Lamp("gate-board-lit", new(150, 250, 150), isLit: true);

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
            gate.Leaf = gate.Object.Area("about its left post", SKRectI.Create(GateHeight / 2 - GateWidth * 3 / 2, 0, GateWidth * 2, GateHeight));
            Put("leaf", Leaf, new(GateWidth * 3 / 2f, GateHeight / 2f), on: gate.Leaf);
            gate.Looks = [.. new[] { Dark, Lit }.Select(lamp => Put(lamp.Name, lamp, new(GateHeight / 2f, -LampHeight / 2f), on: gate.Object))];
            gate.Answer = 1;
            gates.Add(gate);
        }
        for (var i = 0; i < Moves.Length; i++)
        {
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
        p.Ball(middle, middle, 19, new(light, Grain.None, Gloss: 0.4f));
        if (!isLit)
            return;
        p.Shining(Paths.Circle(middle, middle, 19));
        p.Later(q => q.Glow(middle, middle, 41, light, 0.8f));
    }, brightness: 0.95f);

    /// <summary>Seven bars; those that it moves are cut deep.</summary>
    private static void Button(Painter p, int[] moves)
    {
        using var disc = Paths.Circle(78, 74, 68);
        p.Shadow(disc, 8, 0.7f);
        p.Ball(78, 74, 68, HotelMaterials.Gold);
        p.Ball(78, 74, 57, HotelMaterials.Enamel);
        p.Sink(Paths.Circle(78, 74, 57), 4);
        for (var i = 0; i < Gates; i++)
        {
            var isMoved = moves.Contains(i);
            p.Line(78 + (i - 3) * 13, isMoved ? 48 : 72, 78 + (i - 3) * 13, isMoved ? 100 : 76,
                isMoved ? new(166, 40, 44) : new(150, 130, 110), isMoved ? 8 : 5);
        }
    }

    private static SKRect Hole(int gate) => Paths.Rect(135 + gate * 145, 190, GateWidth, GateHeight);
}
