/*
 * Wires the brass box, in which three bolts go into a plate, and paints its pictures.
 * BrassBoxWithKey registers the three drops first and then two automatic steps: one leads to the
 * panel with the strips, the other takes the plate away and uncovers the key. It also hands the
 * lock of the strips to the script and the rules. BrassBoxPanel paints each part under the name by
 * which its static properties ask for it.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_1;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    /// <summary>Its plate turns when all bolts are in, and shows the strips behind.</summary>
    private void BrassBoxWithKey()
    {
        var box = Container(11, BrassBox, BrassBoxPanel.Ground);
        box.Opened.Calls(script.BG3SolvingHasInnerOpened);
        var steps = StepsIn(20, box);
        var key = Empties(BrassBox, box.Collectable(PadlockKey, BrassBoxPanel.Key).Hidden());
        var plate = box.Group("plate");
        plate.Part(BrassBoxPanel.Plate);
        // Each hole takes the same item, Bolt, so it does not matter which bolt goes where. The
        // start of each drop also calls the counter of the script.
        foreach (var look in new[] { BrassBoxPanel.Bolt1, BrassBoxPanel.Bolt2, BrassBoxPanel.Bolt3 })
        {
            var bolt = plate.Part(look).Hidden();
            steps.Drop(Bolt, look).Says("Pell_L1_Inter_14").Sounds(HouseSounds.LockNotch)
                .Plays(0.4f, clip => clip.Appear(bolt))
                .Started.Calls(script.BG3InnerTapDropCount);
        }
        // The spread copies the list now, so it has just the steps registered so far; the
        // automatic ones below must stay after it.
        script.TapHideObjects = [.. steps.Steps.Select(step => step.Thing.Object)];

        var strips = InnerPanel(12, null, BenchTop.Ground);
        strips.Record.InnerPanelHintID = 87;        // who comes here is still busy with the box
        steps.Automatic().Sounds(HouseSounds.GearTurns).Plays(0.9f, _ => { }).ThenOpens(strips);
        steps.Automatic().Sounds(HouseSounds.LockOpens)
            .Plays(0.8f, clip => clip.Vanish(plate).Show(key));

        var board = new SignStrips();
        signStrips = Lock(3, strips, board, script.BG3InnerSolvingHasCompleted, tips: 3);
        signStrips.Manager.OnSolvingSideHint.Calls(Hub.AddCustomStringToSaveData, LevelManager_1.SignStripsNoted);
        script.CylinderSolving = board.Board;
        // Script and rules get the same manager, and signStrips is set only two steps above, so
        // the lock has to be made first.
        script.ManagerBG3InnerSolving = rules.BG3InnerSolving = signStrips.Manager;
    }
}

/// <summary>The brass box, open: red velvet inside.</summary>
internal sealed class BrassBoxPanel : OnTheBench
{
    private static readonly BrassBoxPanel View = new();
    public static Painting Ground { get; } = View.Background("brass-box-panel");
    /// <summary>The padlock key in it.</summary>
    public static Painting Key { get; } = View.Part("brass-box-panel-key");
    /// <summary>The plate with three holes, and above each the place of its bolt.</summary>
    public static Painting Plate { get; } = View.Part("brass-box-panel-plate");
    /// <summary>The bolt from the tub in its hole.</summary>
    public static Painting Bolt1 { get; } = View.Part("brass-box-panel-bolt-1");
    /// <summary>The bolt from the barrel.</summary>
    public static Painting Bolt2 { get; } = View.Part("brass-box-panel-bolt-2");
    /// <summary>The bolt from the basket.</summary>
    public static Painting Bolt3 { get; } = View.Part("brass-box-panel-bolt-3");

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            Box(p, q => SignBox.Paint(q, isShut: false));
        });
        s.Apart("brass-box-panel-key", p => p.Put(Items.PadlockKey with { Turn = -12 }, 630, 500, 130, Footing.Hanging));
        s.Apart("brass-box-panel-plate", p => Box(p, SignBox.PaintPlate));
        for (var i = 0; i < SignBox.Places.Count; i++)
        {
            // Both are declared inside the loop, so each painting keeps its own values; the lambda
            // would share i itself with the other rounds. The heads are turned by 0, 17 and 34
            // degrees to look screwed in by hand.
            var (hole, turn) = (SignBox.Hole(i), i * 17);
            s.Apart($"brass-box-panel-bolt-{i + 1}",
                p => Box(p, q => HexagonHead(q, hole.X, hole.Y, turn)));
        }
    }

    private static void HexagonHead(Painter p, float x, float y, float turn)
    {
        var brass = Material.Brass.Lit(0.1f);
        using var place = p.At(x, y, turn);
        // Six corners, 60 degrees apart at radius 23. Sine serves as x and cosine as y, so the
        // first corner is at (0, 23).
        using var head = Paths.Polygon([.. Enumerable.Range(0, 6).Select(i => MathF.SinCos(i * MathF.PI / 3)).Select(at => new SKPoint(at.Sin * 23, at.Cos * 23))]);
        p.Form(head, brass, 2.4f, 3);
        using var top = Paths.Circle(0, 0, 16);
        p.Shape(top, brass.Lit(0.08f) with { Gloss = 0.5f });
        p.Raise(top, 1.2f);
    }

    private static void Box(Painter p, Action<Painter> draw)
    {
        // Ground, plate and bolts go through this one placing, which keeps the bolts over their
        // holes. The place is given back only after draw has finished.
        using var place = p.At(630, 430, 0, 4.1f);
        draw(p);
    }
}
