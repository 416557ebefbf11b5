/*
 * Sets up the last door and both ways to open it. A click on the brass hand brings up a choice:
 * option A leads to the winch and its scattered parts, option B to a warm glove for the hand. Both
 * end in the same state, with door and leaf hidden and the free door ajar. A click then slides it
 * up and uncovers the doorstep.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common;

namespace BrindleCove.Content.Pell1.Level16;

// The last door takes a cold hand for a fish. It can be wound open, or it gets a warmer hand.
public sealed partial class Level16Scene
{
    /// <summary>How far the door lets itself be pushed up before somebody does the rest.</summary>
    private const int Ajar = 46;

    /// <summary>
    /// Null until LastDoor has run, so whatever uses it has to be set up after that.
    /// </summary>
    private Thing hand = null!;

    private void LastDoor()
    {
        var leaf = store.Shutter(FishStoreRoom.LastDoorShut);
        var door = ZoomShot(26, store.Area("last door", 1150, 210, 312, 530), LastDoorView.Ground);
        door.Opened.Calls(script.LastDoorAsks);
        var shake = StepsIn(21, door);
        var brass = door.Part(LastDoorView.Hand);
        var glove = door.Part(LastDoorView.Glove).Hidden();
        var byHand = door.Area("hand that is out of reach", LastDoorView.Hand.Area).Says(Line(52)).Refuses(Line(52)).Hidden();
        hand = door.Area("hand to shake", LastDoorView.Hand.Area).Refuses(Line(33));
        hand.Clicked.Calls(script.ShowChoice);
        script.hand = hand.Object;
        // The greeting depends on which hand is there: 33 for the one to shake, 52 for the one out
        // of reach, otherwise 64.
        door.Greets(Line(33), of: hand).Greets(Line(52), of: byHand).Greets(Line(64));
        var held = door.Over(LastDoorView.Hand).Hidden();
        script.dynOptA.Shows(byHand);
        script.dynOptB.Shows(held);

        // It slides up for whoever asks it then.
        var free = store.Area("last door, free", 1150, 210, 312, 530).Hidden();
        var shut = FishStoreRoom.LastDoorShut.Area;
        // The same leaf, painted 46 higher inside a frame of the shut door's size, so its top
        // doesn't show above the opening.
        var ajar = store.Framed("below the last door", shut).Part(FishStoreRoom.LastDoorShut, shut.Left, shut.Top - Ajar).Hidden();
        // Hand and glove are shifted together, three times 22 down and back, or they would come
        // apart. The last shake ends at 1.95 of 2.2 seconds.
        shake.Drop(WarmGlove, held).Says(Line(33)).Refuses(Line(30), ColdGlove).Sounds(InterfaceSounds.BrassLatch).Plays(2.2f, clip =>
        {
            clip.Appear(glove, 0, 0.3f);
            for (var i = 0; i < 3; i++)
                foreach (var thing in new[] { brass, glove })
                    clip.Shift(thing, 0, 22, 0.5f + i * 0.5f, 0.7f + i * 0.5f).Shift(thing, 0, 0, 0.7f + i * 0.5f, 0.95f + i * 0.5f);
        }).Hides(door, leaf).Shows(free, ajar).ThenCloses(1).Started.Says(Line(31));
        // Takes the same rectangle as door and free. Only one of the three is shown at a time, so
        // they don't compete for a click.
        var doorstep = AtDoorstep(store.Area("doorstep", 1150, 210, 312, 530).Hidden());
        StepsOn(18, store.Group("last door slides up")).Click(free).Sounds(HouseSounds.GearTurns).Plays(2.4f, clip => clip.Raise(ajar, 0.2f, 2.2f)).Hides(free, ajar).Shows(doorstep).Completed.Says(Line(34));

        var choice = script.dynManager = Choice("Pell_L16_Choice", "Pell_L16_Choice_A", "Pell_L16_Choice_B", canWait: true);
        choice.OnOptionA.Calls(script.DynOptA);
        choice.OnOptionB.Calls(script.DynOptB);
        PartsInTheStore(script.dynOptA);
        BedWarmer(script.dynOptB);
        // Gets the door's four things because the winch has to leave them just as the handshake
        // does.
        Winch(script.dynOptA, door, leaf, free, ajar);
    }

    /// <summary>Parts of the winch lie where somebody needed them more.</summary>
    private void PartsInTheStore(InteractionState way)
    {
        // The net as seen from the store. It is hidden once the near one is pulled aside, so that
        // both views agree, and only then does the crank appear.
        var far = store.Part(FishStoreRoom.Net);
        var nets = ZoomShot(30, store.Area("nets", 1554, 510, 200, 250).Says(Line(65)).NotOn(script.dynOptB, "Pell_L16_NotNeeded").Until(way), NetView.Ground);
        var crank = nets.Collectable(Crank, NetView.Crank).Hidden();
        var net = nets.Part(NetView.Net);
        StepsIn(36, nets).Click(net).Sounds(HouseSounds.Cloth).Plays(0.9f, clip => clip.Shift(net, -240, 0, 0, 0.8f).Vanish(net, 0.4f, 0.9f)).Hides(far).Shows(crank);

        ZoomShot(43, store.Area("barrel", 992, 584, 126, 206).Says(Line(66)).NotOn(script.dynOptB, "Pell_L16_NotNeeded").Until(way), BarrelView.Ground).Collectable(Bolt, BarrelView.Bolt).Taken.Says(Line(68));
        ZoomShot(44, store.Area("chalk marks", 1560, 196, 146, 224).Says(Line(69)).NotOn(script.dynOptB, "Pell_L16_NotNeeded").Until(way), ChalkView.Ground).Greets(Line(69));
    }
}
