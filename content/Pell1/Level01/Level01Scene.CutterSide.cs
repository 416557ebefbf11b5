/*
 * Builds a chain of finds in the cellar that ends with the hacksaw. The spanner from the tool belt
 * takes the gramophone's megaphone apart, the magnet in it lifts the steel case out of the drain,
 * and the lamp puzzle on the case's lid leads to the saw. CutterSide makes the places and calls
 * the other methods, which set up panels, steps and animations for later play. It must run after
 * KeySide, which starts the list script.CutterWay anew.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level01;

// The other way to get the padlock off: a saw, in a steel case that lies in the drain.
public sealed partial class Level01Scene
{
    private Thing lampsButton = null!;

    private void CutterSide()
    {
        var answers = cellar.ByLight.Group("no key");
        var things = cellar.ByLight.Group("cutter things");
        ZoomShot(28, things.Area("tool belt", 620, 330, 110, 150), Level01Paintings.ToolBelt).Collectable(Spanner, Level01Paintings.ToolBeltSpanner);
        ZoomShot(29, things.Area("gramophone", 1180, 640, 170, 200), Level01Paintings.Gramophone).Collectable(Megaphone, Level01Paintings.GramophoneMegaphone);
        MegaphoneWithMagnet();
        Drain(things);
        SteelCaseWithSaw();
        // Each list joins one side's things with the answers that stand in for the other side's:
        // the cutter things go with the answers over the key side's places, and the other way
        // round.
        script.KeySideWay.Add(things.Object);
        script.CutterWay.Add(NoUse(answers, _ => "Pell_L1_Inter_39", 28, 29, 34));
    }

    private void MegaphoneWithMagnet()
    {
        var horn = Container(10, Megaphone, Level01Paintings.MegaphonePanel);
        var unscrew = Sequence(17, horn).Drop(Spanner, Level01Paintings.MegaphonePanelWhole).Says("Pell_L1_Inter_16").Sounds(HouseSounds.GearTurns);
        var pieces = horn.Part(Level01Paintings.MegaphonePanelPieces).Hidden();
        var magnet = Empties(Megaphone, horn.Collectable(Magnet, Level01Paintings.MegaphonePanelMagnet).Hidden());
        var whole = horn.Part(Level01Paintings.MegaphonePanelWhole);
        unscrew.Plays(0.9f, clip => clip.Vanish(whole, 0.4f).Appear(pieces, 0.4f).Appear(magnet, 0.4f)).Hides(whole).Shows(pieces, magnet);
    }

    private void Drain(Place things)
    {
        var drain = ZoomShot(34, things.Area("drain", 1380, 860, 170, 90), Level01Paintings.Drain);
        var fish = Sequence(18, drain).Drop(Magnet, Level01Paintings.DrainGrating).Says("Pell_L1_Inter_15").Sounds(HouseSounds.WaterDrop);
        var below = drain.Part(Level01Paintings.DrainCaseBelow);
        var grating = drain.Part(Level01Paintings.DrainGrating);
        var magnet = drain.Part(Level01Paintings.DrainMagnet).Hidden();
        var found = drain.Collectable(SteelCase, Level01Paintings.DrainCase).Hidden();
        // The magnet is in neither Hides nor Shows, since it starts hidden and the clip takes it
        // away again. The case below fades from 1.2 to 1.5 seconds and the found one appears from
        // 1.3, so that one passes into the other.
        fish.Plays(2, clip => clip.Vanish(grating, until: 0.4f).Appear(magnet, 0.4f, 0.8f).Vanish(below, 1.2f, 1.5f).Vanish(magnet, 1.4f).Appear(found, 1.3f)
                .At(1.2f, Sound(HouseSounds.MetalClang).Play))
            .Hides(below, grating).Shows(found);
    }

    private void SteelCaseWithSaw()
    {
        var box = Container(13, SteelCase, Level01Paintings.SteelCasePanel);
        var steps = Sequence(19, box);
        var saw = Empties(SteelCase, box.Collectable(Hacksaw, Level01Paintings.SteelCasePanelHacksaw).Hidden());
        var lid = box.Part(Level01Paintings.SteelCasePanelLid);
        // Made after saw and lid, so it lies over both. It has to go with the lid, or it would
        // keep covering the saw.
        lampsButton = box.Over(Level01Paintings.SteelCasePanelLid);
        var lamps = Puzzle(3, lampsButton, Level01Paintings.SteelCasePanel, new LampCase()).Tips("Pell_L1_Hint_Lamps", "Pell_L1_Hint_Lamps_2", PuzzleTips.OneSwitch, PuzzleTips.FourSwitches);
        lamps.Manager.HintUniqueID = 115;
        lamps.Manager.OnPuzzleCompleted.Calls(script.BG3PuzzleHasCompleted);
        steps.Automatic().Sounds(HouseSounds.LockOpens).Plays(0.8f, clip => clip.Show(saw.Holder.Object).Vanish(lid)).Hides(lid, lampsButton).Shows(saw);
    }
}
