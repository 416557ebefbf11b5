using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level04;

// The lift hall: a liftboy who has run down, and one lift with seven gates.
public sealed partial class Level04Scene
{
    private Solving gates = null!;

    private void Lifts()
    {
        LeadsOn(lifts.Way("back to the reception", reception, 200, 300, 200, 570), 90).Sounds(HouseSounds.DoorOpen);
        TapDecoration(lifts.Area("palm", 600, 230, 440, 300), ShakeEffect.ShakeScale, HouseSounds.Cloth);

        lifts.Area("glass of the shaft", 1280, 0, 320, 236).Says("Pell_L4_Glass");
        Dust(lifts, 900, 120, 700, 760);

        var sofa = ZoomShot(11, lifts.Area("sofa", 609, 560, 435, 230), SofaSeam.Ground);
        var search = Sequence(8, sofa);
        var coin = sofa.Collectable(Coin, SofaSeam.Coin).Hidden();
        var cushion = sofa.Part(SofaSeam.Cushion);
        search.Click(cushion).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Show(coin.Holder.Object).Vanish(cushion)).Hides(cushion).Shows(coin);

        var clock = ZoomShot(12, lifts.Area("long-case clock", 1046, 205, 160, 530), ClockCase.Ground);
        var look = Sequence(9, clock);
        var key = clock.Collectable(WindingKey, ClockCase.Key).Hidden();
        var pendulum = clock.Part(ClockCase.Pendulum);
        Swings(pendulum);
        var door = clock.Part(ClockCase.Door);
        look.Click(door).Sounds(HouseSounds.DoorOpen).Plays(0.7f, clip => clip.Show(key.Holder.Object).Vanish(door)).Hides(door).Shows(key);

        Liftboy();
        Lift();
    }

    private void Liftboy()
    {
        var (asleepInRoom, awakeInRoom) = (lifts.Part(LiftHall.BoyAsleep), lifts.Part(LiftHall.BoyAwake).Hidden());
        var boy = ZoomShot(13, lifts.Area("liftboy", 424, 290, 180, 480), LiftboysBack.Ground);
        boy.Trigger.Talks();
        var serves = Sequence(10, boy, inOrder: true);
        var asleep = boy.Part(LiftboysBack.Asleep);
        var awake = boy.Part(LiftboysBack.Awake).Hidden();
        var key = boy.Part(LiftboysBack.Key).Hidden();
        var coin = boy.Part(LiftboysBack.Coin).Hidden();
        var lever = boy.Collectable(Lever, LiftboysBack.Lever).Hidden();
        serves.Drop(WindingKey, LiftboysBack.Keyhole).Says(Line(9)).Refuses(Line(10), Coin).Sounds(HotelSounds.Winding)
            .Plays(2, clip => clip.Appear(key, until: 0.2f).Vanish(asleep, 1.3f, 1.7f).Appear(awake, 1.2f, 1.6f)).Hides(asleep, asleepInRoom).Shows(key, awake, awakeInRoom);
        serves.Drop(Coin, LiftboysBack.Hand).Says(Line(11)).SaysFirst(Line(10)).Sounds(InterfaceSounds.Coins)
            .Plays(1.5f, clip => clip.Appear(coin, until: 0.2f).Vanish(coin, 0.7f, 1).Appear(lever, 1)).Shows(lever);
    }

    private void Lift()
    {
        var leverInRoom = lifts.Part(LiftHall.Lever).Hidden();
        var gatesInRoom = lifts.Part(LiftHall.Gates);
        var ride = LeadsOn(lifts.Way("ride", kitchen, 1290, 300, 300, 500), 0).Sounds(HotelSounds.Whirr).Hidden();
        ride.Clicked.Calls(script.FirstInKitchen);
        var lift = ZoomShot(9, lifts.Area("lift", 1290, 250, 300, 550), LiftCabin.Ground);
        var cabin = lift.Group("cabin");
        var goes = Sequence(7, cabin);
        var lever = lift.Part(LiftCabin.Lever).Hidden();
        var socket = cabin.Spot("socket", 480, 170, 300, 540).Hidden();
        var shut = lift.Part(LiftCabin.Gates);
        var board = ZoomShot(10, lift.Area("gates", 150, 60, 960, 790), GateLock.Ground);
        goes.Automatic().Sounds(HouseSounds.GearTurns).Plays(0.9f, clip => clip.Vanish(shut)).Hides(board, shut, gatesInRoom).Shows(socket);
        goes.Drop(Lever, socket).Says(Line(13)).Sounds(HouseSounds.LockNotch).Plays(0.7f, clip => clip.Appear(lever, until: 0.3f)).Hides(lift).Shows(lever, leverInRoom, ride).ThenCloses();

        gates = Riddle(3, board, new GateBoard(), tips: 3);
        gates.Manager.CanShowSolvingCanvas = true;
        gates.Manager.OnSolvingCompleted.Calls(script.BG2_SolvingSolved);
        board.Greets(Line(12));
    }
}
