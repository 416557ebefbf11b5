using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtCardMachine()
    {
        var machine = ZoomShot(19, records.Area("card machine", 755, 450, 325, 370), CardMachine.Ground);
        var give = StepsIn(19, machine);
        var awake = machine.Part(CardMachine.Awake).Hidden();
        var card = machine.Collectable(AccessCard, CardMachine.Card).Hidden();
        give.Automatic().Sounds(QuaySounds.Printer).Plays(0.8f, clip => clip.Appear(awake, until: 0.2f).Appear(card));
        var riddle = machine.Area("riddle", 300, 40, 660, 570).Says(Line(34));
        var panel = ZoomShot(23, machine.Area("panel", 300, 40, 660, 570).Hidden(), MachinePanel.Ground);
        script.PuzzleNotClue = [riddle, panel.Trigger];

        var fit = StepsIn(22, panel);
        machineButton = panel.Part(MachinePanel.Start).Hidden();
        Fit(HalfTurn, MachinePanel.Half).Calls(Hub.AddCustomStringToSaveData, "PuzzlePiece1Inventory")
            .Calls(script.PuzzleintOpen1);
        Fit(QuarterTurn, MachinePanel.Quarter).Calls(Hub.AddCustomStringToSaveData, "PuzzlePiece2Inventory")
            .Calls(script.PuzzleintOpen2);
        Fit(ThreeEighths, MachinePanel.ThreeEighths).Calls(script.PuzzleintOpen3);
        var asleep = panel.Group("machine asleep");
        script.PuzzleButtton = [asleep, machineButton];
        var eight = Puzzle(3, machineButton, MachinePanel.Ground, new MachineBoard()).Tips("Pell_L3_Tip_4", "Pell_L3_Tip_5")
            .AgainstTheClock(180, script.AskedAtMachine);
        eight.Solved.Calls(script.PuzzleCompleetdBg6);
        (script.PuzzleManager3, script.Challenge1) = (eight.Manager, eight.Limits);

        Engine.SceneEvent Fit(int button, Painting picture)
        {
            var fitted = panel.Part(picture).Hidden();
            return fit.Drop(button, picture).Says(Line(42)).Sounds(HouseSounds.LockNotch)
                .Plays(0.4f, clip => clip.Appear(fitted)).Started;
        }
    }
}

/// <summary>It gives cards to the patient: a ring of eight lamps, one arm, a tray.</summary>
internal sealed class CardMachine() : CloseUp(QuayLight.Records)
{
    private static readonly CardMachine View = new();
    public static Painting Ground { get; } = View.Background("card-machine");
    public static Painting Awake { get; } = View.Part("card-machine-awake");
    public static Painting Card { get; } = View.Part("card-machine-card");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Planks(Whole, Material.Painted.Of(new(84, 58, 80)), 190, upright: true, length: 3000);
            p.Put(OfficeMachines.CardMachine, 630, 846, 810);
            p.Plate(new SKRect(366, 470, 520, 590), Material.Brass.Lit(-0.1f), 14, 5);
            for (var i = 0; i < 3; i++)
                using (var hole = Paths.Circle(396 + i * 47, 530, 17))
                {
                    p.Fill(hole, Tone.Shade);
                    p.Hollow(hole, 5);
                }
        });
        s.Apart("card-machine-awake", p =>
        {
            for (var i = 0; i < 3; i++)
                p.Put(QuayProps.TurnButton(MachinePanel.Turns[i]), 396 + i * 47, 549, 38, Footing.Lying);
            for (var i = 0; i < 8; i++)
            {
                var (sin, cos) = MathF.SinCos(i * MathF.PI / 4);
                using var lamp = Paths.Circle(630 + sin * 152.5f, 331 - cos * 152.5f, 21);
                p.Fill(lamp, new(255, 214, 120));
                p.Shining(lamp);
                p.Later(q => q.Glow(630 + sin * 152.5f, 331 - cos * 152.5f, 50, new(255, 196, 90), 0.7f));
            }
        });
        s.Apart("card-machine-card", p => p.Put(QuayProps.AccessCard with { Turn = -3 }, 630, 800, 150, Footing.Lying));
    }
}

/// <summary>Its panel from near: three holes, and beside each an arc that tells how far its button turns the arm.</summary>
internal sealed class MachinePanel() : CloseUp(QuayLight.Records)
{
    public static readonly float[] Turns = [0.5f, 0.25f, 0.375f];

    private static readonly MachinePanel View = new();
    public static Painting Ground { get; } = View.Background("machine-panel");
    public static Painting Half { get; } = View.Part("machine-panel-button-1");
    public static Painting Quarter { get; } = View.Part("machine-panel-button-2");
    public static Painting ThreeEighths { get; } = View.Part("machine-panel-button-3");
    public static Painting Start { get; } = View.Part("machine-panel-start");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, Material.Painted.Of(new(104, 66, 96)));
            var plate = new SKRect(80, 110, 1180, 750);
            p.Plate(plate, Material.Brass.Lit(-0.14f), 50, 12);
            p.Rivets(plate, 46, 15, Material.Steel);
            for (var i = 0; i < 3; i++)
            {
                using var hole = Paths.Circle(Middle(i).X, Middle(i).Y, 104);
                p.Fill(hole, new(34, 28, 40));
                p.Hollow(hole, 26);
                using var arc =
                    Paths.Make(b => b.AddArc(SKRect.Create(Middle(i).X - 132, Middle(i).Y - 132, 264, 264), -90, Turns[i] * 360));
                p.Line(arc, new(92, 48, 58), 13);
                var (sin, cos) = MathF.SinCos(Turns[i] * MathF.Tau);
                using (p.At(Middle(i).X + sin * 132, Middle(i).Y - cos * 132, Turns[i] * 360))
                    p.Fill(Paths.Parse("M-6 -24L28 0L-6 24Z"), new(92, 48, 58));
            }
        });
        for (var i = 0; i < 3; i++)
        {
            var (at, turn) = (Middle(i), Turns[i]);
            s.Apart($"machine-panel-button-{i + 1}", p => p.Put(QuayProps.TurnButton(turn), at.X, at.Y + 98, 196, Footing.Lying));
        }
        s.Apart("machine-panel-start", p =>
        {
            p.Plate(new SKRect(500, 610, 760, 710), new(new(176, 54, 48), Grain.None, Gloss: 0.5f), 46, 8);
            p.Engrave("game-icons:power-button", 630, 660, 66, new(255, 226, 180), 0, 1);
            p.Later(q => q.Glow(630, 660, 170, new(255, 120, 80), 0.5f));
        });
    }

    private static SKPoint Middle(int hole) => new(280 + hole * 350, 380);
}
