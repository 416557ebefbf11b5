using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Level08.Boards;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level08;

// The orchard: a tree with one ripe peach, a ladder with gaps, and a green door that knows six flowers.
public sealed partial class Level08Scene
{
    private Solving flowers = null!;

    private void Orchard()
    {
        Air(orchard, GardenSounds.Bees, 0.7f);
        Dust(orchard, 960, 480, 1400, 700);
        IsThereFirst(orchard, Level08Paintings.MonkeyInTree);
        var ladder = orchard.Part(Level08Paintings.OldLadder);
        orchard.Part(Level08Paintings.Nettles).Says("Pell_L8_Nettles");
        var nettles = ZoomShot(19, orchard.Area("old ladder", 226, 650, 190, 250), Level08Paintings.LadderInNettlesCloseUp);
        nettles.Area("nettles", 0, 340, 1260, 520).Says("Pell_L8_Nettles");
        nettles.Collectable(OldLadder, Level08Paintings.NettlesLadder).Hides(ladder);
        var (house, noBell) = (orchard.Part(Level08Paintings.BeeHouse), orchard.Part(Level08Paintings.BeeHouseWithoutBell).Hidden());
        var villa = ZoomShot(23, orchard.Area("bee house", 420, 430, 200, 260), Level08Paintings.BeeVillaNearCloseUp);
        foreach (var window in new[] { 110, 890 })
            villa.Area($"window at {window}", window, 80, 260, 250).Says("Pell_L8_BeeWindow");
        villa.Area("bees at the door", 200, 380, 760, 420).Says("Pell_L8_BeesAtDoor");
        TapDecoration(villa.Part(Level08Paintings.VillaFlap).Says("Pell_L8_BeeDoor"), ShakeEffect.ShakeRotation, GardenSounds.Hum);
        villa.Collectable(Knob, Level08Paintings.VillaKnob).Hides(house).Shows(noBell);
        var smooth = orchard.Part(Level08Paintings.RungsInWood);
        ZoomShot(24, orchard.Area("firewood", 630, 750, 210, 100), Level08Paintings.LogPileCloseUp).Collectable(Rungs, Level08Paintings.PileRungs).Hides(smooth);
        GardenDoor();
        Sign();
        LadderPanel();
        PeachTree();
    }

    private void Sign()
    {
        var (inGrass, paper) = (orchard.Part(Level08Paintings.SignInGrass).Says("Pell_L8_Sign").Hidden(), orchard.Part(Level08Paintings.SheetInGrass).Hidden());
        var grass = ZoomShot(22, orchard.Area("grass", 1256, 800, 110, 110).Hidden(), Level08Paintings.FallenSheetCloseUp);
        grass.Opened.Calls(script.IsclueViewdInBg3);
        grass.Collectable(Sheet, Level08Paintings.GrassSheet).Hides(paper).Taken.Calls(script.SheetIsTaken);
        grass.Collectable(Nails, Level08Paintings.GrassNails);
        var sheet = InnerPanel(4, Sheet, Level08Paintings.Velvet);
        sheet.Part(Level08Paintings.PanelSheet);
        sheet.Opened.Calls(script.IsclueViewdInBg3);

        var onWall = orchard.Part(Level08Paintings.SignOnWall);
        var sign = ZoomShot(21, orchard.Area("sign", 1290, 440, 164, 136), Level08Paintings.BeeSignCloseUp);
        var pull = Sequence(17, sign, inOrder: true);
        var board = sign.Framed("board").Part(Level08Paintings.SignBoard);
        TurnsAbout(board, Level08Paintings.SignBoard, new(970, 208));
        var nails = new[] { sign.Part(Level08Paintings.SignNail1), sign.Part(Level08Paintings.SignNail2) };
        pull.Drop(Pincers, CloseUps.BeeSign.FirstNail).Says(Line(40)).Sounds(GardenSounds.Squeak).Plays(1, clip => clip.Vanish(nails[0], 0, 0.3f).Turn(board.Object, 16, 0.3f, 0.7f, Ease.InQuad).Turn(board.Object, 12, 0.7f)).Hides(nails[0]);
        var last = pull.Drop(Pincers, CloseUps.BeeSign.SecondNail).Says(Line(41)).Sounds(GardenSounds.Squeak).Hides(sign, nails[1])
            .Plays(1.1f, clip => clip.Vanish(nails[1], 0, 0.3f).Move(board.Object, board.Object.Box!.Offset - new Vector2(0, 900), 0.3f, ease: Ease.InQuad));
        last.Completed.Calls(script.Bg3PaperSingbelow);
        var falls = onWall.Object.Box!.Offset;
        Sequence(18, orchard.Group("sign falls")).Automatic().Sounds(InterfaceSounds.WoodKnock).Hides(onWall).Shows(grass, inGrass, paper)
            .Plays(1.8f, clip => clip.Move(onWall.Object, falls - new Vector2(0, 320), 0, 0.5f, Ease.InQuad).Vanish(onWall, 0.4f, 0.6f).Appear(inGrass, 0.4f, 0.6f)
                .Move(paper.Object, paper.Object.Box!.Offset + new Vector2(120, 330), until: 0).Appear(paper, 0, 0.2f).Move(paper.Object, paper.Object.Box!.Offset + new Vector2(-90, 170), 0.2f, 0.9f, Ease.InOutSine)
                .Move(paper.Object, paper.Object.Box!.Offset, 0.9f, ease: Ease.InOutSine))
            .Completed.Calls(Hub.ShowAlphaText, "Pell_L8_Paper");
    }

    private void LadderPanel()
    {
        var panel = Container(3, OldLadder, Level08Paintings.Velvet);
        var mend = Sequence(32, panel, inOrder: true);
        var old = panel.Group("old ladder");
        var frame = old.Part(Level08Paintings.PanelLadder);
        var (rungs, nails) = (old.Part(Level08Paintings.PanelRungs).Hidden(), old.Part(Level08Paintings.PanelNails).Hidden());
        var ladder = Empties(OldLadder, panel.Collectable(Ladder, Level08Paintings.PanelWholeLadder).Hidden());
        var gaps = SKRectI.Create(420, 210, 420, 440);
        var turn = panel.Area("ladder to turn over", 60, 230, 1140, 400).Hidden();
        mend.Drop(Rungs, gaps).Says(Line(37)).Sounds(InterfaceSounds.WoodKnock).Plays(0.5f, clip => clip.Appear(rungs)).Shows(rungs, turn).Completed.Calls(Hub.ShowAlphaText, "Pell_L8_TurnOver");
        mend.Click(turn).Says("Pell_L8_TurnOver").Sounds(InterfaceSounds.WoodKnock).Plays(0.7f, clip => clip.Tilt(old.Object, new Vector2(180, 0), ease: Ease.InOutSine)).Hides(turn);
        mend.Drop(Nails, gaps).Says(Line(38)).Sounds(HouseSounds.LockNotch).Plays(0.4f, clip => clip.Appear(nails)).Shows(nails);
        mend.Drop(Hammer, gaps).Says(Line(39)).Hides(old).Shows(ladder).Plays(1.5f, clip =>
        {
            for (var blow = 0; blow < 4; blow++)
                clip.At(0.1f + blow * 0.32f, Sound(InterfaceSounds.WoodKnock).Play).Move(frame.Object, frame.Object.Box!.Offset - new Vector2(0, 6), 0.1f + blow * 0.32f, 0.16f + blow * 0.32f).Move(frame.Object, frame.Object.Box.Offset, 0.16f + blow * 0.32f, 0.3f + blow * 0.32f);
        });
        NotTogether(OldLadder, Rungs, Line(37));
    }

    private void PeachTree()
    {
        var (onTree, netFar) = (orchard.Part(Level08Paintings.PeachInNet), orchard.Part(Level08Paintings.Net));
        var leaning = orchard.Part(Level08Paintings.LadderAtTree).Hidden();
        var inGrass = orchard.Collectable(Peach, Level08Paintings.PeachInGrass).Hidden();
        inGrass.Taken.Calls(script.FruitCollect).Calls(script.CageCollectAndFruitCollect);

        var branch = ZoomShot(25, orchard.Area("peach branch", 866, 250, 130, 150).Hidden(), Level08Paintings.PeachBranchCloseUp);
        var hangs = branch.Framed("peach").Part(Level08Paintings.BranchPeach);
        var net = branch.Framed("net").Part(Level08Paintings.BranchNet);
        var stalk = branch.Group("stalk");
        var cut = Sequence(20, stalk).Drop(Shears, stalk.Spot("peach on its stalk", CloseUps.PeachBranch.Net).Hidden()).Later();
        cut.Says(Line(45)).Refuses(Line(57), Pincers).Sounds(GardenSounds.Snip).Hides(branch, onTree).Shows(inGrass).ThenCloses(0.2f)
            .Plays(1, clip => clip.Move(hangs.Object, hangs.Object.Box!.Offset - new Vector2(0, 900), 0.2f, ease: Ease.InQuad)).Completed.Calls(Sound(HouseSounds.Cloth).Play);
        var cord = branch.Group("cord");
        var free = Sequence(21, cord).Drop(Shears, cord.Spot("net", CloseUps.PeachBranch.Net)).Later();
        free.Says(Line(44)).Refuses("Pell_L8_VineKnife", CheeseKnife).Refuses(Line(57)).Sounds(GardenSounds.Snip).Plays(0.9f, clip => clip.Move(net.Object, net.Object.Box!.Offset - new Vector2(0, 860), 0.2f, ease: Ease.InQuad)).Hides(net, netFar, free).Shows(cut);

        var foot = orchard.Spot("foot of the tree", 840, 240, 300, 540);
        Sequence(19, foot).Drop(Ladder).Says(Line(36)).Refuses("Pell_L8_OldLadder", OldLadder).Sounds(InterfaceSounds.WoodKnock).Plays(0.7f, clip => clip.Appear(leaning)).Hides(foot).Shows(branch, leaning)
            .Started.Calls(script.Bg3LadderDragAfterFruitAnimPlay);
    }

    private void GardenDoor()
    {
        var ajar = orchard.Part(Level08Paintings.GardenDoorOpen).Hidden();
        var (shut, knobFar) = (orchard.Part(Level08Paintings.GardenDoor), orchard.Part(Level08Paintings.KnobOnDoor).Hidden());
        var door = ZoomShot(20, orchard.Area("garden door", 1504, 370, 180, 400), Level08Paintings.GardenDoorCloseUp);
        var open = Sequence(16, door);
        var leaf = door.Framed("door").Group("leaf");
        leaf.Part(Level08Paintings.DoorLeaf);
        var knob = leaf.Part(Level08Paintings.DoorKnob).Hidden();
        var plate = ZoomShot(34, door.Area("flower plate", 300, 130, 660, 590).Hidden(), Level08Paintings.FlowerPlateCloseUp);
        open.Drop(Knob, CloseUps.GardenDoor.Thread).Says(Line(42)).Sounds(HouseSounds.GearTurns).Plays(0.6f, clip => clip.Appear(knob)).Shows(knob, knobFar, plate);
        open.Automatic().Sounds(HouseSounds.DoorOpen).Plays(1.3f, clip => clip.Move(leaf.Object, leaf.Object.Box!.Offset + new Vector2(1270, 0), 0.3f, ease: Ease.InOutSine)).Hides(door, shut, knobFar).Shows(ajar).ThenCloses();
        var lockOfFlowers = new FlowerBoard();
        flowers = Riddle(2, plate, lockOfFlowers, tips: 2);
        plate.Greets("Pell_L8_How_Flowers");
        lockOfFlowers.Board.TooEarly.Calls(Hub.ShowAlphaText, "Pell_L8_S4_FH");
        flowers.Manager.OnSolvingCompleted.Calls(script.Bg3SolvingDoorOpenAnim);
        (script.ClickSolvingInBg3, script.unknownFlowers, script.bg3SolvingPanalBtn) = (flowers.Manager, Unknown(plate, 43), plate.Trigger.Object);
    }
}
