/*
 * Runs the machine that gives out the access card, and paints it whole and from near.
 * AtCardMachine zooms from the records room to the machine and from there to its panel, where
 * three buttons are dropped into holes. Each drop calls the script, which is also handed the start
 * button and the manager and limits of the puzzle behind it. CardMachine and MachinePanel build
 * the two scenes and give them out as a ground and separate parts, and the method decides which
 * parts are hidden at first. In the panel, Turns and Middle keep holes, arcs and buttons together.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtCardMachine()
    {
        var machine = ZoomShot(19, records.Area("card machine", 755, 450, 325, 370), CardMachine.Ground);
        machine.Refuses("Pell_L3_CantRead", MachineCard);
        var give = StepsIn(19, machine);
        // The lights exist twice, on the machine from near and in the room, and both start hidden.
        // They have to change together or the two views would disagree.
        var (awake, litInRoom) = (machine.Part(CardMachine.Awake).Hidden(), records.Part(RecordsRoom.MachineAwake).Hidden());
        var card = machine.Collectable(AccessCard, CardMachine.Card).Hidden();
        // Nothing is clicked or dropped for this step. The lights are up by 0.2 of the clip and
        // the card follows; the lights in the room are shown as well.
        give.Automatic().Sounds(QuaySounds.Printer).Plays(0.8f, clip => clip.Appear(awake, until: 0.2f).Appear(card)).Shows(litInRoom);
        // This area is measured in the machine's picture, not in the room's, so the way to the
        // panel leads through the machine.
        var panel = ZoomShot(23, machine.Area("panel", 300, 40, 660, 570), MachinePanel.Ground);
        script.PanelButton = panel.Trigger;
        machine.Greets(Line(34), of: panel.Trigger);

        var fit = StepsIn(22, panel);
        // Set before the puzzle below, which opens from this button. Nothing in this method shows
        // it again: the script gets it, with the sleeping group, through PuzzleButtton.
        machineButton = panel.Part(MachinePanel.Start).Hidden();
        Fit(HalfTurn, MachinePanel.Half).Calls(Hub.AddCustomStringToSaveData, "PuzzlePiece1Inventory")
            .Calls(script.PuzzleintOpen1);
        Fit(QuarterTurn, MachinePanel.Quarter).Calls(Hub.AddCustomStringToSaveData, "PuzzlePiece2Inventory")
            .Calls(script.PuzzleintOpen2);
        Fit(ThreeEighths, MachinePanel.ThreeEighths).Calls(script.PuzzleintOpen3);
        var asleep = panel.Group("machine asleep");
        script.PuzzleButtton = [asleep, machineButton];
        var board = new MachineBoard();
        var eight = Puzzle(3, machineButton, MachinePanel.Ground, board).Tips("Pell_L3_Tip_4", "Pell_L3_Tip_5")
            .AgainstTheClock(180, script.AskedAtMachine);
        eight.Says(board.Board.StillIn, "Pell_L3_StillIn");
        eight.Solved.Calls(script.PuzzleCompleetdBg6);
        (script.PuzzleManager3, script.Challenge1) = (eight.Manager, eight.Limits);

        // Adds one drop to the panel's steps. The same painting serves as the target and as the
        // hidden part that appears there. It returns the step's Started event, so what a caller
        // adds is tied to the start of the drop and not to the end of its clip.
        Engine.SceneEvent Fit(int button, Painting picture)
        {
            var fitted = panel.Part(picture).Hidden();
            return fit.Drop(button, picture).Says(Line(42)).Sounds(HouseSounds.LockNotch)
                .Plays(0.4f, clip => clip.Appear(fitted)).Started;
        }
    }
}

/// <summary>It gives cards to the patient: a ring of eight lamps, one arm, a tray.</summary>
internal sealed class CardMachine() : SmallSet(QuayLight.Records, centimetre: 9.2f, above: 6, far: 190)
{
    private const float Foot = 45;

    private static readonly CardMachine View = new();
    public static Painting Ground { get; } = View.Background("card-machine");
    public static Painting Awake { get; } = View.Part("card-machine-awake");
    public static Painting Card { get; } = View.Part("card-machine-card");

    protected override void Behind(Painter p) => p.Blurred(RecordsRoom.Ground, -1210, -860, 2, 8);

    protected override void Build(Set set)
    {
        set.Boards(Material.Walnut.Of(new(112, 74, 92)), 0, Foot, 0, 200, 130, boards: 9);
        set.Put(OfficeMachines.CardMachine, 0, Foot, 0);
        set.Put(Furniture.Stool, 56, Foot, 6, 20);
        set.Put(Finds.Books, -54, Foot, 10, 24, scale: 1.3f);
        // Stands at the same place as the machine itself, so the lights fall exactly on its lamps.
        // Move both or neither.
        set.Apart("card-machine-awake", OfficeMachines.CardMachineLights, 0, Foot, 0);
        set.Apart("card-machine-card", QuayThings.AccessCard, 15, Foot - 16, 27, 4, -62);
    }
}

/// <summary>Its panel from near: three holes, and beside each an arc that tells how far its button turns the arm.</summary>
internal sealed class MachinePanel() : SmallSet(QuayLight.Records, centimetre: 21, above: 6, far: 110)
{
    /// <summary>
    /// Parts of a full turn: 180, 90 and 135 degrees, or four, two and three places on a ring of
    /// eight. The order is a rule: index 0 becomes button 1, which is Half, then come Quarter and
    /// ThreeEighths.
    /// </summary>
    public static readonly float[] Turns = [0.5f, 0.25f, 0.375f];

    private static readonly MachinePanel View = new();
    public static Painting Ground { get; } = View.Background("machine-panel");
    public static Painting Half { get; } = View.Part("machine-panel-button-1");
    public static Painting Quarter { get; } = View.Part("machine-panel-button-2");
    public static Painting ThreeEighths { get; } = View.Part("machine-panel-button-3");
    public static Painting Start { get; } = View.Part("machine-panel-start");

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Painted.Of(new(104, 66, 96)));

    protected override void Build(Set set)
    {
        var plum = Makings.Glaze(new(128, 84, 120));
        set.Shape(c =>
        {
            c.Block(plum, new(0, 0, -5), new(80, 60, 6), 1);
            foreach (var side in new[] { -1, 1 })
                c.Rod(Material.Brass, 1, 1, 0, new(-40, side * 18.4f, -2), new(40, side * 18.4f, -2));
        });
        set.Shape(c =>
        {
            c.Block(new(new(182, 138, 70), Grain.None, Gloss: 0.35f), new(0, 0, -1), new(54, 31, 3), 2);
            for (var i = 0; i < 3; i++)
                using (c.At(Middle(i).X, Middle(i).Y, 0, 0, 90))
                    c.Turned(Makings.Dark, "M0 3L4.9 3L4.9 -4L0 -4Z", 0.2f, cut: true);
            c.Bolts(Material.Steel, new(0, 0, 0.7f), 49, 26, 1);
        });
        set.Shape(c =>
        {
            var carved = new Material(new(112, 48, 66), Grain.None, 1, 0, 0.4f);
            for (var i = 0; i < 3; i++)
            {
                var (middle, turn) = (Middle(i), Turns[i] * MathF.Tau);
                // The dark floor has a radius of 5, a little more than the 4.9 of the hole, so no
                // gap shows round its edge.
                using (c.At(middle.X, middle.Y, -1.6f, 0, 90))
                    c.Turned(new(new(60, 48, 72), Grain.Metal), "M0 0L5 0L5 -0.4L0 -0.4Z", 0.1f);
                c.Ring(Material.Brass.Lit(0.1f), middle + new Vector3(0, 0, 0.8f), 5.2f, 0.5f);
                // Nine points, both ends included, run clockwise from the top. For the quarter
                // turn they go from (0, -6.9) to (6.9, 0) round the middle.
                c.Bend(carved, 0.5f, 0.5f, 0, [.. Enumerable.Range(0, 9).Select(step => MathF.SinCos(step / 8f * turn))
                    .Select(at => middle + new Vector3(at.Sin * 6.9f, -at.Cos * 6.9f, 0.7f))]);
                var (sin, cos) = MathF.SinCos(turn);
                // The head is drawn pointing right, which is the arc's direction at the top.
                // Rolling it by the whole turn keeps it in line with the arc's end.
                using (c.At(middle.X + sin * 6.9f, middle.Y - cos * 6.9f, 0.8f, roll: Turns[i] * 360))
                    c.Cut(carved, "M-0.6 -1.6L2 0L-0.6 1.6Z", 0.9f, 0.2f);
            }
        });
        // The shift of 4.9 belongs to the scale of 1.1. The coat has 3.2 for 0.72, nearly the same
        // ratio, so change the two together.
        for (var i = 0; i < 3; i++)
            set.Apart($"machine-panel-button-{i + 1}", QuayThings.TurnButton(Turns[i]), Middle(i).X, Middle(i).Y + 4.9f,
                0.6f, scale: 1.1f);
        set.Apart("machine-panel-start", new(c =>
        {
            using (c.At(0, 0, 0, 0, 90))
            {
                c.Turned(Material.Brass, "M0 0L4 0L3.8 -1L0 -1Z", 0.3f);
                c.Turned(new(new(228, 80, 60), Grain.None, 1, 0, 0.8f) { Glow = 0.45f },
                    "M0 -0.6L3 -0.6C2.6 -2.4 1.4 -3 0 -3Z", 0.3f);
            }
        }), 0, 11, 0.4f);
    }

    /// <summary>
    /// Holes 0, 1 and 2 lie at x -16.6, 0 and 16.6. Arcs of radius 6.9 need 13.8 between
    /// neighbours, so there is little room to move them closer.
    /// </summary>
    private static Vector3 Middle(int hole) => new((hole - 1) * 16.6f, -3.4f, 0);
}
