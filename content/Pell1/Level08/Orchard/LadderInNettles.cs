/*
 * Lets the player take the old ladder out of the nettles and mend it in a panel of its own. Taking
 * it hides the ladder in the far view. The panel's steps run in order: rungs into the gaps, a turn
 * of the ladder, nails, then the hammer, which puts the whole ladder in place of the old.
 * LadderInNettles builds the close view.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void AtLadderInNettles()
    {
        var ladder = orchard.Part(OrchardRoom.OldLadder);
        orchard.Part(OrchardRoom.NettlesFar).Says("Pell_L8_Nettles");
        var nettles = ZoomShot(19, orchard.Area("old ladder", 226, 650, 190, 250), LadderInNettles.Ground);
        nettles.Area("nettles", 0, 340, 1260, 520).Says("Pell_L8_Nettles");
        nettles.Collectable(OldLadder, LadderInNettles.NettlesLadder).Hides(ladder);
    }

    private void LadderPanel()
    {
        var panel = Container(3, OldLadder, BarPanels.Ground);
        var mend = StepsIn(32, panel, inOrder: true);
        var old = panel.Group("old ladder");
        var frame = old.Part(BarPanels.PanelLadder);
        var (rungs, nails) = (old.Part(BarPanels.PanelRungs).Hidden(), old.Part(BarPanels.PanelNails).Hidden());
        var ladder = Empties(OldLadder, panel.Collectable(Ladder, BarPanels.PanelWholeLadder).Hidden());
        var gaps = SKRectI.Create(420, 210, 420, 440);
        // Shown by the rungs step and hidden again by the turn itself. It overlaps gaps, so it
        // must not stay in the way when nails and hammer are dropped there.
        var turn = panel.Area("ladder to turn over", 60, 230, 1140, 400).Hidden();
        mend.Drop(Rungs, gaps).Says(Line(37)).Sounds(InterfaceSounds.WoodKnock)
            .Plays(0.5f, clip => clip.Appear(rungs))
            .Shows(turn).Completed.Says("Pell_L8_TurnOver");
        // Frame, rungs and nails share the group old, so the nails turn too while still unseen and
        // later appear in the right pose.
        mend.Click(turn).Says("Pell_L8_TurnOver").Sounds(InterfaceSounds.WoodKnock)
            .Plays(0.7f, clip => clip.Tilt(old, new Vector2(180, 0), ease: Ease.InOutSine))
            .Hides(turn);
        mend.Drop(Nails, gaps).Says(Line(38)).Sounds(HouseSounds.LockNotch).Plays(0.4f, clip => clip.Appear(nails));
        mend.Drop(Hammer, gaps).Says(Line(39)).Hides(old).Shows(ladder).Plays(1.5f, clip =>
        {
            // The blows start at 0.1, 0.42, 0.74 and 1.06. Each moves the frame by 6 and has it
            // back 0.2 later, so the last ends at 1.26, inside the clip of 1.5.
            for (var blow = 0; blow < 4; blow++)
                clip.At(0.1f + blow * 0.32f, Sound(InterfaceSounds.WoodKnock).Play)
                    .Shift(frame, 0, -6, 0.1f + blow * 0.32f, 0.16f + blow * 0.32f)
                    .Shift(frame, 0, 0, 0.16f + blow * 0.32f, 0.3f + blow * 0.32f);
        });
        NotTogether(OldLadder, Rungs, Line(37));
    }
}

/// <summary>An old ladder, and nettles that have grown fond of it.</summary>
internal sealed class LadderInNettles() : OrchardNear(centimetre: 11, above: 12)
{
    private static readonly LadderInNettles View = new();
    public static Painting Ground { get; } = View.Background("ladder-in-nettles-close-up");
    public static Painting NettlesLadder { get; } = View.Part("nettles-ladder");

    protected override void Build(Set set)
    {
        set.Put(GardenClay.Turf(160, 90, 50, Grass, 5), 0, 31, -10);
        set.Put(GardenClay.StoneWall(70, 52, new(168, 166, 140), 9, 4), 50, 31, -44);
        set.Put(GardenClay.Bush, 8, 31, -40, scale: 1.5f);
        foreach (var (i, (x, z, high)) in new[] { (-50f, -14f, 46f), (-36, -20, 38), (-24, -12, 52), (-10, -20, 42), (2, -13, 47),
            (16, -19, 36), (27, -12, 50), (41, -17, 40), (53, -12, 46) }.Index())
            set.Put(GardenClay.Nettle(high, i, light: -0.34f), x, 31, z, turn: i * 40);
        set.Apart("nettles-ladder", OrchardThings.Ladder(isWhole: false), -44, 27, 5, turn: 4, nod: -8, roll: 64, scale: 2);
        // These stand at z 14 to 21, in front of the ladder at z 5; the nine above stand behind
        // it. Adding 20 gives them numbers 20 to 26, apart from 0 to 8 at the back.
        foreach (var (i, (x, z, high)) in new[] { (-46f, 14f, 27f), (-31, 20, 20), (-15, 15, 25), (3, 21, 18), (20, 15, 26),
            (36, 20, 21), (50, 14, 29) }.Index())
            set.Put(GardenClay.Nettle(high, i + 20), x, 31, z, turn: i * 40);
    }
}
