using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level12;

// A gorge of books with an owl in its bottom. The bronze door behind it is for readers only.
public sealed partial class Level12Scene
{
    private Thing owl = null!;

    private void Stacks()
    {
        Air(stacks, LibrarySounds.Pages);
        TreasuryDoor();
        var globe = stacks.Part(Level12Paintings.GlobeMap).Sounds(HouseSounds.GearTurns);
        globe.Clicked.Calls(script.Triggerclick);
        script.Triggeranim = globe.Object.Add<Animator>();
        script.Triggeranim.Clip("1", 2.4f).Spin(globe.Object, 360, ease: Ease.OutQuad);
        TapDecoration(stacks.Part(Level12Paintings.SnoringBook).Says("Pell_L12_Snores_0", "Pell_L12_Snores_1"), ShakeEffect.Shakeposition, HouseSounds.Cloth);
        stacks.Area("slit of sky", 850, 0, 230, 170).Says("Pell_L12_Sky");
        foreach (var (x, y, width, height) in new[] { (500, 90, 280, 220), (1110, 90, 180, 330), (1360, 80, 240, 170) })
            stacks.Area($"books at {x}", x, y, width, height).Says("Pell_L12_Stacks");

        var drawers = ZoomShot(7, stacks.Area("card drawers", 1146, 490, 240, 300), Level12Paintings.CardDrawer);
        drawers.Area("cards with names", 280, 120, 700, 620).Says("Pell_L12_Cards");
        drawers.Collectable(ReadersCard, Level12Paintings.CardOfNobody);
        Cupboard();
        OwlAtItsTable();
        Ladder();
        stacks.Part(Level12Paintings.Picnic);
        var opener = stacks.Part(Level12Paintings.PicnicWithCorkscrew);
        var basket = ZoomShot(6, stacks.Area("picnic basket", 470, 770, 214, 200), Level12Paintings.PicnicBasket).Stays();
        basket.Area("cheese", 180, 170, 320, 310).Says("Pell_L12_Cheese");
        basket.Area("grapes", 390, 520, 160, 180).Says("Pell_L12_Grapes");
        basket.Area("book face down", 810, 450, 340, 270).Says("Pell_L12_FaceDown");
        basket.Collectable(Corkscrew, Level12Paintings.CorkscrewInTheBasket).Hides(opener);
    }

    /// <summary>With two wheels it comes rolling, and brings a window pole along.</summary>
    private void Ladder()
    {
        const int far = 116;
        var (lame, mended) = (stacks.Part(Level12Paintings.Ladder), stacks.Part(Level12Paintings.LadderOnTwoWheels, Level12Paintings.LadderOnTwoWheels.Place.X + far, Level12Paintings.LadderOnTwoWheels.Place.Y).Hidden());
        var leaning = stacks.Part(Level12Paintings.PoleOnTheLadder).Hidden();
        var (lantern, lanternLater) = (stacks.Area("lantern", 390, 380, 80, 140).Says("Pell_L12_Lantern"), stacks.Area("lantern on the mended ladder", 390 + far, 380, 80, 140).Says("Pell_L12_Lantern").Hidden());
        var ladder = ZoomShot(8, stacks.Area("ladder", 236, 170, 190, 660), Level12Paintings.LadderFoot).RollsOn(mended, far);
        var mend = Sequence(5, ladder);
        var climb = stacks.Area("mended ladder", 236 + far, 170, 190, 660).Says("Pell_L12_Climb").Hidden();
        var wheel = ladder.Part(Level12Paintings.WheelOnItsAxle).Hidden();
        var pole = ladder.Collectable(Pole, Level12Paintings.PoleThatCameAlong).Hidden().Hides(leaning).Shows(climb);
        mend.Drop(BrassWheel, SKRectI.Create(740, 540, 260, 260)).Says(Line(5)).Sounds(HouseSounds.GearTurns)
            .Plays(1.6f, clip => clip.Appear(wheel, until: 0.3f).Turn(wheel.Object, -200, 0.4f, 1.4f).Show(pole.Holder.Object, 1)).Hides(lame, lantern).Shows(wheel, pole, mended, leaning, lanternLater);
    }

    private void OwlAtItsTable()
    {
        var held = stacks.Part(Level12Paintings.OwlsStamp);
        stacks.Area("owl at rest", 768, 524, 170, 200).Says("Pell_L12_OwlRests");
        var table = ZoomShot(9, stacks.Area("owl", 768, 524, 170, 200).AlsoTouchedAt(SKRectI.Create(716, 700, 284, 110)), Level12Paintings.OwlTable);
        var bow = Sequence(6, table);
        var bird = table.Part(Level12Paintings.OwlItself).Says("Pell_L12_OwlRests");
        var awake = table.Area("owl that wants to play", Level12Paintings.OwlItself.Area).Says("Pell_L12_OwlWaits");
        var inClaw = table.Part(Level12Paintings.OwlWithStamp).Says("Pell_L12_OwlsStamp");
        var stamp = table.Collectable(DateStamp, Level12Paintings.StampHandedOver).Hidden();
        stamp.Hides(held);
        var leftOver = table.Part(Level12Paintings.BeadsLeftOver);
        owl = table.Part(Level12Paintings.BeadsOfTheOwl);
        var home = bird.Object.Box!.Offset;
        var laidOut = stacks.Part(Level12Paintings.OwlsBeads);
        bow.Automatic().Sounds(HouseSounds.Owl).Plays(3.4f, clip => clip.Move(bird.Object, home - new Vector2(0, 60), 1, 1.6f, Ease.InOutSine).Move(bird.Object, home, 2, 2.6f, Ease.InOutSine)
            .At(1.6f, Hub.ShowAlphaText, Line(40)).Vanish(inClaw, 2.2f, 2.6f).Vanish(leftOver, 1.6f, 2).Show(stamp.Holder.Object, 2.6f)).Hides(owl, leftOver, inClaw, awake, laidOut).Shows(stamp);

        var board = new OwlBoard();
        var game = Puzzle(1, owl, Level12Paintings.OwlTable, board).Tips("Pell_L12_Hint_Owl", "Pell_L12_Hint_Owl_2").AsFound(owl).AgainstTheClock(180, script.AskedForChallenge);
        game.Says(game.Manager.OnPuzzleOpened, "Pell_L12_How_Owl").Says(board.Board.IsTaken, "Pell_L12_How_Owl").Says(board.Board.SeesNothing, "Pell_L12_Owl_Nothing").Says(board.Board.OwlHasWon, "Pell_L12_Owl_Won").Manager.OnPuzzleCompleted.Calls(script.Puzzle1Skip);
        script.puzzle_1_ChallengeScript = game.Limits;
    }

    private void Cupboard()
    {
        var open = stacks.Part(Level12Paintings.CupboardOpen).Hidden();
        var (hangs, stands) = (stacks.Part(Level12Paintings.HookInTheOpenCupboard).Hidden(), stacks.Part(Level12Paintings.TubeInTheOpenCupboard).Hidden());
        var cupboard = ZoomShot(11, stacks.Area("narrow cupboard", 1476, 256, 204, 576), Level12Paintings.Cupboard);
        var unlock = Sequence(10, cupboard);
        var hook = cupboard.Collectable(Hook, Level12Paintings.HookInTheCupboard).Hidden().Hides(hangs);
        var tube = cupboard.Collectable(Tube, Level12Paintings.TubeInTheCupboard).Hidden().Hides(stands).Below(hook);
        var leaf = cupboard.Part(Level12Paintings.CupboardLeaf);
        unlock.Drop(CupboardKey, SKRectI.Create(860, 380, 200, 260)).Says(Line(8)).Sounds(HouseSounds.KeyInLock)
            .Plays(1.1f, clip => clip.Show(hook.Holder.Object).Show(tube.Holder.Object).Vanish(leaf, 0.5f)).Hides(leaf).Shows(hook, tube, open, hangs, stands);

        var corked = Container(1, Tube, Level12Paintings.TubePanel);
        var pull = Sequence(11, corked);
        var bar = corked.Collectable(SteelBar, Level12Paintings.BarFromTheTube).Hidden();
        bar.Taken.Calls(script.Removecrowbarinner);
        var empty = corked.Part(Level12Paintings.TubeOpen).Hidden();
        var shut = corked.Part(Level12Paintings.TubeCorked);
        pull.Drop(Corkscrew, SKRectI.Create(190, 380, 260, 230)).Says(Line(9)).Sounds(InterfaceSounds.WoodKnock)
            .Plays(1, clip => clip.Appear(empty, until: 0.2f).Vanish(shut, 0.1f, 0.4f).Show(bar.Holder.Object, 0.5f)).Hides(shut).Shows(empty, bar);
    }

    private void TreasuryDoor()
    {
        var open = stacks.Part(Level12Paintings.RoundDoorOpen).Hidden();
        toTreasury = LeadsOn(stacks.Way("into the treasury", treasury, 856, 220, 208, 208), 0).Hidden();
        var door = ZoomShot(10, stacks.Area("round door", 850, 214, 276, 316), Level12Paintings.ReadersDesk);
        var enter = Sequence(7, door, inOrder: true);
        var card = door.Part(Level12Paintings.CardInTheSlot).Hidden();
        var stamped = door.Part(Level12Paintings.CardStamped).Hidden();
        var lying = stamped.Object.Box!.Offset;
        var gate = door.Part(Level12Paintings.GateFree).Hidden();
        // Until a card lies on it, the pad belongs to the card.
        var (bare, pad) = (door.Area("bare pad", 700, 540, 360, 240).Says("Pell_L12_Pad"), door.Spot("pad", 700, 540, 360, 240).Hidden());
        enter.Drop(ReadersCard, SKRectI.Create(190, 520, 410, 150)).Says(Line(6)).Sounds(HouseSounds.Paper).Plays(0.7f, clip => clip.Appear(card, 0.2f)).Hides(bare).Shows(card, pad).Completed.Calls(Hub.ShowAlphaText, Line(7));
        enter.Drop(DateStamp, pad).Says(Line(7)).SaysFirst(Line(6)).Sounds(InterfaceSounds.WoodKnock)
            .Plays(2.6f, clip => clip.Appear(stamped, until: 0.1f).Vanish(card, until: 0.1f).Move(stamped.Object, lying + new Vector2(-485, -20), 0.8f, 1.5f, Ease.InOutSine)
                .Move(stamped.Object, lying + new Vector2(-485, 70), 1.6f, 2.1f).Scale(stamped.Object, new Vector2(0.8f, 0.02f), 1.6f, 2.1f).Vanish(stamped, 2.05f, 2.1f).Appear(gate, 2.2f)).Hides(card, stamped).Shows(gate).Started.Calls(Hub.ShowAlphaText, Line(37));
        enter.Click(gate).Sounds(HouseSounds.DoorOpen).Hides(door).Shows(toTreasury, open).ThenCloses();
    }
}
