/*
 * Builds the camp and the landing stage, two rooms with a way from each to the other. Camp hides
 * the fat and the crank; Landing lays out the bread knife and then calls Locker, Motor and Boat.
 * The deeds cross between the rooms: fat, crank and knife launch the boat in the camp, and the
 * launch changes what is seen at the motor on the landing stage. Boat reads three fields that
 * Motor fills, so Motor has to run first.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Level06.Boards;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

// The camp where the road ends, and the landing stage below it: a boat from one to the other.
public sealed partial class Level06Scene
{
    /// <summary>
    /// Set in Locker and read in AllHints, so the locker must be built before the hints.
    /// </summary>
    private Puzzle fish = null!;

    /// <summary>The boat once it is down: at the jetty, and seen behind the motor, which waits for it.</summary>
    private Thing boatAtJetty = null!, boatBehindMotor = null!, noBoat = null!;

    private void Camp()
    {
        Air(camp, AirSounds.Fire, 0.4f);
        LeadsOn(camp.Way("down to the landing stage", landing, 1536, 640, 230, 240), 180).Sounds(HouseSounds.Footstep1);
        TapDecoration(camp.Part(Level06Paintings.Goat).Says(Line(29)), ShakeEffect.Shakeposition, DesertSounds.GoatBell);
        camp.Area("road sign", 1364, 420, 194, 240).Says(Line(32));

        var kitchen = ZoomShot(22, camp.Area("camp kitchen", 216, 724, 290, 196), Level06Paintings.CampKitchenCloseUp);
        var lift = Sequence(10, kitchen);
        var fat = kitchen.Collectable(Fat, Level06Paintings.KitchenFat).Hidden();
        var pan = kitchen.Part(Level06Paintings.KitchenPan);
        // The clip shows the fat while the pan still fades, so it is seen underneath. Hides and
        // Shows name the same swap as the result of the step.
        lift.Click(pan).Sounds(HouseSounds.MetalClang).Plays(0.5f, clip => clip.Show(fat.Holder.Object).Vanish(pan)).Hides(pan).Shows(fat);

        var crank = camp.Part(Level06Paintings.CrankOnThePole);
        var pole = ZoomShot(23, camp.Area("tent pole", 686, 436, 150, 150), Level06Paintings.TentPoleCloseUp);
        // The crank is drawn both in the camp and in the close-up, so taking the one has to hide
        // the other.
        pole.Collectable(Crank, Level06Paintings.PoleCrank).Hides(crank).Taken.Calls(Hub.ShowAlphaText, Line(34));
        pole.Part(Level06Paintings.PoleCap);
    }

    private void Landing()
    {
        Air(landing, AirSounds.Sea, 0.5f);
        LeadsOn(landing.Way("up to the camp", camp, 216, 400, 140, 400), 0).Sounds(HouseSounds.Footstep2);
        TapDecoration(landing.Part(Level06Paintings.Heron).Says(Line(30)), ShakeEffect.ShakeScale, DesertSounds.Oar);
        landing.Area("lantern", 1496, 256, 100, 570).Says(Line(33));
        var knife = landing.Part(Level06Paintings.KnifeOnTheTable);
        // Two uses, because Boat asks for the knife twice: at the knots and again at the last
        // rope.
        ZoomShot(26, landing.Area("bread board", 640, 650, 220, 106), Level06Paintings.BreadBoardCloseUp).Collectable(BreadKnife, Level06Paintings.BreadKnife, uses: 2).Hides(knife);
        Locker();
        Motor();
        Boat();
    }

    private void Locker()
    {
        var locker = ZoomShot(25, landing.Area("locker", 376, 530, 210, 290), Level06Paintings.LockerCloseUp);
        var open = Sequence(22, locker);
        var propeller = locker.Collectable(Propeller, Level06Paintings.LockerPropeller).Hidden();
        var door = locker.Part(Level06Paintings.LockerDoor);
        var plates = locker.Area("fish plates", 210, 340, 840, 200).Hidden();
        var draw = Sequence(21, locker);
        var net = locker.Part(Level06Paintings.LockerNet);
        // The fish puzzle is opened from the plates, which stay hidden until the net is drawn
        // aside.
        draw.Click(net).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Vanish(net)).Hides(net).Shows(plates).Started.Calls(Hub.ShowAlphaText, Line(35));
        // Neither a tap nor an item is named for this step. It takes the door away and brings out
        // the propeller, hidden until then.
        open.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.7f, clip => clip.Show(propeller.Holder.Object).Vanish(door)).Hides(door).Shows(propeller);
        fish = Puzzle(3, plates, FishSwimHome.Ground, new FishSwimHome()).Tips("Pell_L6_Hint_Fish", "Pell_L6_Hint_Fish_2", TipPages.Fish, TipPages.FishHome);
        // The finished board reports to the script, and the script's own event, on the next line,
        // takes the plates away.
        fish.Manager.OnPuzzleCompleted.Calls(script.BG5Puzzle3HasCompletedFun);
        script.BG5Puzzle3HasCompleted.Hides(plates);
    }

    private void Motor()
    {
        boatAtJetty = landing.Part(Level06Paintings.BoatAtTheJetty).Hidden();
        var motor = ZoomShot(27, landing.Area("motor", 984, 524, 200, 300), Level06Paintings.OutboardMotorCloseUp);
        boatBehindMotor = motor.Part(Level06Paintings.MotorStern).Hidden();
        // In order: the hood comes off, the propeller goes on, the cord is pulled.
        var start = Sequence(19, motor, inOrder: true);
        motor.Part(Level06Paintings.MotorBody);
        var propeller = motor.Part(Level06Paintings.MotorPropeller).Hidden();
        var cord = motor.Part(Level06Paintings.MotorCord);
        // Two areas with a line each cover the same rectangle. This one goes when Boat launches
        // the boat, the other when the propeller is fitted, so each reason has its own deed.
        noBoat = motor.Area("no boat", 520, 170, 390, 170).Says(Line(28));
        var noPropeller = motor.Area("no propeller", 520, 170, 390, 170).Says(Line(27));
        var hood = motor.Part(Level06Paintings.MotorHood);
        start.Click(hood).Sounds(HouseSounds.MetalClang).Plays(0.6f, clip => clip.Vanish(hood)).Hides(hood);
        start.Drop(Propeller, SKRectI.Create(340, 640, 440, 220)).Says(Line(27)).Sounds(HouseSounds.GearTurns).Plays(0.5f, clip => clip.Appear(propeller))
            .Hides(noPropeller).Shows(propeller);
        start.Click(cord).Sounds(DesertSounds.Purr).Hides(motor).ThenCloses(1).Started.Calls(script.ShowTaskFourCompleted);
    }

    /// <summary>
    /// Built from Landing although it stands in the camp, since its last step also changes things
    /// on the landing stage.
    /// </summary>
    private void Boat()
    {
        // Both pictures of the boat hang in this group, so the launch clears the slip by hiding
        // the group alone.
        var onSlip = camp.Group("boat on its slip");
        var bare = onSlip.Part(Level06Paintings.BareBoat).Hidden();
        var covered = onSlip.Part(Level06Paintings.CoveredBoat);

        var boat = ZoomShot(24, camp.Area("boat", 838, 600, 500, 180), Level06Paintings.BoatOnSlipCloseUp);
        var launch = Sequence(16, boat);
        var shine = boat.Part(Level06Paintings.SlipShine).Hidden();
        var rope = boat.Group("rope");
        var lastRope = rope.Part(Level06Paintings.SlipRope).Hidden();
        var cover = boat.Part(Level06Paintings.SlipCover);
        var knots = boat.Part(Level06Paintings.SlipKnots);
        var crank = boat.Part(Level06Paintings.SlipCrank).Hidden();
        // This drop and the next one call the same script method. The cover does not go with
        // either step but with the script's event at the end of this method.
        launch.Drop(BreadKnife, SKRectI.Create(60, 230, 760, 420)).Says(Line(23)).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Vanish(knots)).Hides(knots)
            .Started.Calls(script.BG4KneifandCanHasDroped);
        launch.Drop(Fat, SKRectI.Create(40, 655, 840, 170)).Says(Line(24)).Sounds(HouseSounds.WaterDrop).Plays(0.6f, clip => clip.Appear(shine)).Shows(shine)
            .Started.Calls(script.BG4KneifandCanHasDroped);
        launch.Drop(BreadKnife, SKRectI.Create(680, 390, 300, 200)).Later().Says(Line(25)).Sounds(HouseSounds.Cloth).Hides(rope).ThenNext();
        launch.Drop(Crank, SKRectI.Create(930, 480, 240, 300)).Later().Says(Line(26)).Sounds(HouseSounds.GearTurns).Plays(0.5f, clip => clip.Appear(crank)).Shows(crank).ThenNext();
        // One tap changes both rooms: the close-up and the slip go, the boat appears at the jetty
        // and behind the motor, and the line about the missing boat is lifted.
        launch.Click(crank).Later().Sounds(HouseSounds.GearTurns).Hides(boat, onSlip, noBoat).Shows(boatAtJetty, boatBehindMotor).ThenCloses()
            .Completed.Calls(Sound(DesertSounds.Splash).Play);
        // Only now does the last rope appear, the one the second use of the knife cuts by hiding
        // its whole group.
        script.CapandKneiefHasDroped.Hides(covered, cover).Shows(bare, lastRope);
    }
}
