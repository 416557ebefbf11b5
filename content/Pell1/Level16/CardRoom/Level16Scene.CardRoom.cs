/*
 * Wires up the card room: what can be looked at, taken, solved and put into the machine, and what
 * changes on screen when that happens. The things lead to each other: the sock from the armchair
 * is the clue for the cupboard's lock, the cupboard gives the ribbon, the two ponds give the
 * stamp, and the machine takes both along with a box and a guest card before its lever prints the
 * new card. CardRoom calls the other methods once; most changes are made twice, in the close-up
 * and in the room behind it.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_16;

namespace BrindleCove.Content.Pell1.Level16;

// The room where cards are made, and where Father knitted.
public sealed partial class Level16Scene
{
    /// <summary>
    /// Both are null until CardRoom has run: MusicBox sets the first, BlueCupboard the second.
    /// </summary>
    private Puzzle skaters = null!;
    private Solving pictures = null!;

    private void CardRoom()
    {
        Air(cardRoom, AirSounds.Hum, 0.5f);
        cardRoom.Way("back to the corridor", corridor, 1700, 210, 150, 620);
        cardRoom.Area("round window", 280, 150, 170, 170).Says("Pell_L16_Midnight");
        cardRoom.Area("game of patience", 690, 584, 150, 50).Says(Line(55));

        // The sock lies in the room and in the close-up as two things. Taking the one must hide
        // the other.
        var onChair = cardRoom.Part(CardsRoom.Sock);
        ZoomShot(20, cardRoom.Area("armchair", 276, 424, 240, 390), ArmchairView.Ground).Collectable(Sock, ArmchairView.Sock).Hides(onChair);
        var sock = InnerPanel(0, Sock, SockPanel.Ground);
        var outside = sock.Part(SockPanel.Outside);
        // Turning the sock is step 0 of set 26, which BlueCupboard names as the clue to its lock.
        StepsIn(26, sock).Click(outside).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Vanish(outside)).Started.Says(Line(25));

        BlueCupboard();
        MusicBox();
        AtCardMachine();
    }

    private void BlueCupboard()
    {
        var (shut, open) = (cardRoom.Part(CardsRoom.CupboardShut), cardRoom.Part(CardsRoom.CupboardOpen).Hidden());
        var cupboard = ZoomShot(21, cardRoom.Area("cupboard", CardsRoom.CupboardShut.Area), CupboardView.Ground);
        // Hidden until the lock is solved. The steps handed to the lock let the door vanish, swap
        // the shut cupboard in the room for the open one and show the ribbon.
        var ribbon = Empties(Sock, cupboard.Collectable(Ribbon, CupboardView.Ribbon).Hidden());
        var door = cupboard.Part(CupboardView.Shut);
        pictures = Lock(2, cupboard, new SockKeypad(), StepsIn(14, cupboard).Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.8f, clip => clip.Vanish(door)).Hides(shut).Shows(ribbon, open)).Lacks("Pell_L16_NoCode_Sock").Recalls("Pell_L16_Recalls_Sock").Refuses("Pell_L16_NoCode_Sock", Sock);
        pictures.Clue(Step(26, 0)).KnownAs("L16Bg4NumClueView");
    }

    private void MusicBox()
    {
        var far = cardRoom.Part(CardsRoom.Skaters);
        var box = ZoomShot(24, cardRoom.Area("music box", 812, 470, 174, 134), MusicBoxView.Ground);
        var stamp = box.Collectable(Stamp, MusicBoxView.Stamp).Hidden();
        var ponds = box.Part(MusicBoxView.Ponds);
        StepsIn(15, box).Automatic().Plays(1, clip => clip.Vanish(ponds, 0.2f)).Hides(far).Shows(stamp);
        skaters = Puzzle(2, ponds, MusicBoxView.Ground, new PondsBoard()).Tips("Pell_L16_Tip_Skaters", "Pell_L16_Tip_Skaters_2");
        // The same marker that PondsBoard gives its board. The two have to agree.
        skaters.Solved.Calls(script.Solve, LevelManager_16.SkatersSolved);
    }

    /// <summary>It wakes up as soon as somebody talks to it. Its bulbs run in a ring.</summary>
    private void AtCardMachine()
    {
        var awake = cardRoom.Group("machine is awake").Hidden();
        awake.Part(CardsRoom.Awake);
        // The bulbs are parts of the hidden group, so they appear together with the waking face.
        Runs([.. CardsRoom.Bulbs.Select(awake.Part)]);

        var machine = ZoomShot(23, cardRoom.Area("card machine", 1030, 250, 560, 450), MachineView.Ground);
        var print = StepsIn(16, machine);
        var (asleep, pleased) = (machine.Part(MachineView.Asleep), machine.Part(MachineView.Pleased).Hidden());
        var running = machine.Group("machine listens").Hidden();
        // Face and bulbs share the group running, yet the face is kept by itself, because the
        // print later hides it and leaves the bulbs running.
        var listening = running.Part(MachineView.Listening);
        Runs([.. MachineView.Bulbs.Select(running.Part)]);
        Thing In(Painting look) => machine.Part(look).Hidden();
        var (box, ribbon, stamp, old) = (In(MachineView.Box), In(MachineView.Ribbon), In(MachineView.Stamp), In(MachineView.OldCard));
        cardRoom.FromAfar(1166, 311, 363, box, ribbon, stamp, old);
        var card = machine.Collectable(FreeCard, MachineView.NewCard).Hidden();
        card.Taken.Says(Line(24));
        var pulled = In(MachineView.LeverDown);
        // The lever belongs to what Once makes of the four drops, so it is there to be clicked
        // when they are done. The box also wakes the machine, here and in the room.
        var lever = Once(machine,
            print.Drop(Box, MachineView.Socket).Says(Line(26)).Sounds(InterfaceSounds.BrassLatch).Plays(1, clip => clip.Appear(box, 0, 0.3f)).Hides(asleep).Shows(running, awake),
            print.Drop(Ribbon, MachineView.Spools).Says(Line(27)).Sounds(HouseSounds.GearTurns).Plays(0.5f, clip => clip.Appear(ribbon)),
            print.Drop(Stamp, MachineView.Press).Says(Line(28)).Sounds(InterfaceSounds.WoodKnock).Plays(0.5f, clip => clip.Appear(stamp)),
            print.Drop(GuestCard, MachineView.Mouth).Says(Line(29)).Sounds(HouseSounds.Paper).Plays(0.5f, clip => clip.Appear(old))).Part(MachineView.LeverUp);
        // The times overlap on purpose: the old card slides down from 0.4 to 0.7 and is hidden at
        // 0.8. The pleased face is complete at 1.8, just when the listening one goes, so the
        // machine is never without a face. The new card follows from 1.9 to 2.3, inside the 2.6
        // seconds.
        print.Click(lever).Says("Pell_L16_HasALever").Sounds(HouseSounds.GearTurns).Plays(2.6f, clip => clip
            .Hide(lever, 0.1f).Show(pulled, 0.1f)
            .Shift(old, 0, 26, 0.4f, 0.7f).Hide(old, 0.8f)
            .Appear(pleased, 1.7f, 1.8f).Hide(listening, 1.8f).Appear(card, 1.9f, 2.3f));
    }

    /// <summary>Lights that run in a ring: each has its third of the time.</summary>
    private static void Runs(IReadOnlyList<Thing> lights)
    {
        const float step = 0.24f;
        foreach (var (i, light) in lights.Index())
        {
            var run = light.Object.Add<Animator>();
            run.Entry = "runs";
            var clip = run.Clip("runs", step * lights.Count).Looping();
            // A fade that starts and ends at the same moment is a switch. With three lights the
            // clip lasts 0.72 seconds; the second light is off at 0, on at 0.24 and off again at
            // 0.48. At each step one light is on, as long as they all start together.
            for (var k = 0; k < lights.Count; k++)
                clip.Fade(light.Object, k == i ? 1 : 0, k * step, k * step);
        }
    }
}
