using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

// The camp where the road ends, and the landing stage below it: a boat from one to the other.
public sealed partial class Level06Scene
{
    private Puzzle fish = null!;

    /// <summary>The boat once it is down: at the jetty, and seen behind the motor, which waits for it.</summary>
    private Thing boatAtJetty = null!, boatBehindMotor = null!, noBoat = null!;

    private void Camp()
    {
        Air(camp, AirSounds.Fire, 0.4f);
        LeadsOn(camp.Way("down to the landing stage", landing, 1536, 640, 230, 240), 180).Sounds(HouseSounds.Footstep1);
        TapDecoration(camp.Part(Level06Paintings.Goat).Says(Line(29)), ShakeEffect.Shakeposition, DesertSounds.GoatBell);
        camp.Area("road sign", 1364, 420, 194, 240).Says(Line(32));
        camp.Area("tent", 560, 380, 400, 344).Says("Pell_L6_Tent");

        var (tin, over) = (camp.Part(Level06Paintings.FatByTheFire), camp.Part(Level06Paintings.PanByTheFire));
        var kitchen = ZoomShot(22, camp.Area("camp kitchen", 216, 724, 330, 210), Level06Paintings.CampKitchenCloseUp);
        var lift = Sequence(10, kitchen);
        kitchen.Area("knife and fork", 660, 680, 130, 140).Says("Pell_L6_Cutlery");
        var fat = kitchen.Collectable(Fat, Level06Paintings.KitchenFat).Hidden().Hides(tin);
        var pan = kitchen.Framed("pan").Part(Level06Paintings.KitchenPan);
        var place = pan.Object.Box!.Offset;
        lift.Click(pan).Sounds(HouseSounds.MetalClang).Hides(pan, over).Shows(fat).Plays(0.9f, clip => clip.Show(fat.Holder.Object)
            .Move(pan.Object, place + new Vector2(-60, 170), 0, 0.4f).Turn(pan.Object, 24, 0, 0.4f)
            .Move(pan.Object, place + new Vector2(-560, -120), 0.4f, 0.9f, Ease.InQuad).Turn(pan.Object, 70, 0.4f, 0.9f, Ease.InQuad).Vanish(pan, 0.6f, 0.9f));

        var crank = camp.Part(Level06Paintings.CrankOnThePole);
        var pole = ZoomShot(23, camp.Area("tent pole", 676, 380, 170, 210), Level06Paintings.TentPoleCloseUp);
        pole.Collectable(Crank, Level06Paintings.PoleCrank).Hides(crank).Taken.Calls(Hub.ShowAlphaText, "Pell_L6_CapStays");
        pole.Part(Level06Paintings.PoleCap).Says("Pell_L6_Cap");
    }

    private void Landing()
    {
        Air(landing, AirSounds.Sea, 0.5f);
        LeadsOn(landing.Way("up to the camp", camp, 216, 400, 140, 400), 0).Sounds(HouseSounds.Footstep2);
        TapDecoration(landing.Part(Level06Paintings.Heron).Says(Line(30)), ShakeEffect.ShakeScale, DesertSounds.Oar);
        landing.Area("lantern", 1496, 256, 100, 570).Says(Line(33));
        var knife = landing.Part(Level06Paintings.KnifeOnTheTable);
        var board = ZoomShot(26, landing.Area("bread board", 640, 650, 220, 106), Level06Paintings.BreadBoardCloseUp);
        board.Area("feather", 200, 600, 260, 130).Says("Pell_L6_BreadFeather");
        board.Collectable(BreadKnife, Level06Paintings.BreadKnife, uses: RiverBoat.Knots + 1).Hides(knife);
        AtLocker();
        AtMotor();
        AtBoat();
    }

    private void AtLocker()
    {
        var (emptied, outside) = (landing.Part(Level06Paintings.LockerOpen).Hidden(), landing.Part(Level06Paintings.NetOnTheLocker));
        var locker = ZoomShot(25, landing.Area("locker", 376, 530, 210, 290), Level06Paintings.LockerCloseUp);
        var open = Sequence(22, locker);
        var inside = locker.Group("things that stay");
        inside.Object.Hide();
        inside.Area("life ring", 240, 440, 200, 200).Says("Pell_L6_LifeRing");
        inside.Area("fishing rod", 770, 380, 260, 260).Says("Pell_L6_Fish");
        var propeller = locker.Collectable(Propeller, Level06Paintings.LockerPropeller).Hidden();
        propeller.Record.TriggerButton!.Object.Require<Image>().IsRound = true;
        var door = locker.Part(Level06Paintings.LockerDoor);
        var asFound = locker.Part(Level06Paintings.LockerFish);
        var plates = locker.Area("fish plates", 210, 340, 840, 200).Hidden();
        var draw = Sequence(21, locker);
        var net = locker.Part(Level06Paintings.LockerNet);
        draw.Click(net).Sounds(HouseSounds.Cloth).Plays(0.6f, clip => clip.Vanish(net)).Hides(net, outside).Shows(plates).Started.Calls(Hub.ShowAlphaText, Line(35));
        open.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.7f, clip => clip.Show(propeller.Holder.Object).Vanish(door)).Hides(door, asFound).Shows(propeller, emptied, inside);
        fish = Puzzle(3, plates, FishSwimHome.Ground, new FishSwimHome()).Tips("Pell_L6_Hint_Fish", "Pell_L6_Hint_Fish_2", TipPages.Fish, TipPages.FishHome).AsFound(asFound);
        fish.Manager.OnPuzzleCompleted.Calls(script.BG5Puzzle3HasCompletedFun);
        script.BG5Puzzle3HasCompleted.Hides(plates);
    }

    private void AtMotor()
    {
        var stand = landing.Group("motor on its stand");
        stand.Part(Level06Paintings.MotorOnItsStand);
        var (turns, hat) = (stand.Part(Level06Paintings.PropellerOnTheMotor).Hidden(), stand.Part(Level06Paintings.HoodOnTheMotor));
        var moored = landing.Group("moored");
        boatAtJetty = moored.Part(Level06Paintings.BoatAtTheJetty).Says("Pell_L6_BoatWaits").Hidden();
        var leaves = BoatLeaves();

        var motor = ZoomShot(27, landing.Area("motor", 984, 524, 200, 300), Level06Paintings.OutboardMotorCloseUp);
        boatBehindMotor = motor.Part(Level06Paintings.MotorStern).Hidden();
        var start = Sequence(19, motor, inOrder: true);
        var whole = motor.Framed("above the water").Group("whole motor");
        whole.Part(Level06Paintings.MotorBody);
        var propeller = whole.Part(Level06Paintings.MotorPropeller).Hidden();
        var cord = whole.Part(Level06Paintings.MotorCord);
        noBoat = motor.Area("no boat", 520, 170, 390, 170).Says(Line(28));
        var noPropeller = motor.Area("no propeller", 520, 170, 390, 170).Says(Line(27));
        var hood = motor.Framed("hood").Part(Level06Paintings.MotorHood);
        var lifted = hood.Object.Box!.Offset + new Vector2(-120, 420);
        start.Click(hood).Sounds(HouseSounds.MetalClang).Plays(0.8f, clip => clip.Move(hood.Object, lifted, ease: Ease.InQuad).Vanish(hood, 0.5f)).Hides(hood, hat);
        start.Drop(Propeller, SKRectI.Create(340, 640, 440, 220)).Says(Line(27)).Sounds(HouseSounds.GearTurns)
            .Plays(0.9f, clip => clip.Appear(propeller, 0, 0.3f).Spin(propeller.Object, -360, 0.3f, ease: Ease.OutQuad)).Hides(noPropeller).Shows(propeller, turns);
        start.Click(cord).Plays(3.4f, clip => Starts(clip, whole, cord)).Hides(motor, stand, moored).Shows(leaves).ThenCloses(0.2f).Started.Calls(script.ShowTaskFourCompleted);
    }

    /// <summary>Over to the stern, one pull that does nothing, one that does.</summary>
    private void Starts(AnimationClip clip, Place motor, Thing cord)
    {
        var place = motor.Object.Box!.Offset;
        var hung = place + new Vector2(330, -30);
        cord.Object.Box!.MovePivot(new(0, 0.5f));
        clip.Move(motor.Object, place + new Vector2(170, 90), 0, 0.5f).Move(motor.Object, hung, 0.5f, 0.9f, Ease.InQuad).At(0.9f, Sound(HouseSounds.MetalClang).Play);
        foreach (var pull in new[] { 1.2f, 1.8f })
            clip.Scale(cord.Object, new Vector2(1.5f, 1), pull, pull + 0.15f).Scale(cord.Object, Vector2.One, pull + 0.2f, pull + 0.45f).At(pull, Sound(HouseSounds.Cloth).Play);
        clip.At(1.95f, Sound(DesertSounds.Purr).Play);
        for (var i = 0; i < 14; i++)
            clip.Move(motor.Object, hung + new Vector2(0, i % 2 * 5), 2 + i * 0.1f, 2.1f + i * 0.1f);
    }

    /// <summary>Down the river, past the end of the jetty.</summary>
    private Thing BoatLeaves()
    {
        var boat = landing.Part(Level06Paintings.BoatLeaves).Hidden();
        var place = boat.Object.Box!.Offset;
        var leaves = boat.Object.Add<Animator>();
        leaves.Entry = "leaves";
        leaves.Clip("leaves", 3.4f).Move(boat.Object, place + new Vector2(40, 4), 0.3f, 0.9f, Ease.InQuad).Move(boat.Object, place + new Vector2(860, -10), 0.9f, 3.3f, Ease.InQuad).Fade(boat.Object, 0, 3.3f);
        return boat;
    }

    private void AtBoat()
    {
        var onSlip = camp.Group("boat on its slip");
        var bare = onSlip.Part(Level06Paintings.BareBoat).Hidden();
        var covered = onSlip.Part(Level06Paintings.CoveredBoat);
        var tied = Level06Paintings.KnotsOnTheBoat.Select(onSlip.Part).ToArray();
        var onTheWinch = camp.Part(Level06Paintings.CrankOnTheWinch).Hidden();

        var boat = ZoomShot(24, camp.Area("boat", 838, 600, 500, 180), Level06Paintings.BoatOnSlipCloseUp);
        var launch = Sequence(16, boat);
        var slip = boat.Framed("slip");
        var hull = slip.Part(Level06Paintings.SlipBoat);
        slip.Part(Level06Paintings.SlipWinch);
        var shine = slip.Part(Level06Paintings.SlipShine).Hidden();
        var rope = slip.Group("rope");
        var lastRope = rope.Part(Level06Paintings.SlipRope).Hidden();
        var cover = slip.Part(Level06Paintings.SlipCover);
        var knots = Level06Paintings.SlipKnots.Select(slip.Part).ToArray();
        var crank = slip.Part(Level06Paintings.SlipCrank).Hidden();
        TurnsAbout(crank, Level06Paintings.SlipCrank, BoatOnSlip.Winch);
        var noCrank = boat.Area("winch without a crank", 20, 450, 310, 330).Says(Line(26));
        Cut(0);
        launch.Drop(Fat, SKRectI.Create(360, 655, 880, 170)).Says(Line(24)).Sounds(HouseSounds.WaterDrop).Plays(0.6f, clip => clip.Appear(shine)).Shows(shine)
            .Started.Calls(script.BG4KneifandCanHasDroped);
        launch.Drop(BreadKnife, SKRectI.Create(280, 390, 300, 200)).Later().Says(Line(25)).Sounds(HouseSounds.Cloth).Hides(rope).ThenNext();
        launch.Drop(Crank, SKRectI.Create(60, 480, 280, 300)).Later().Says(Line(26)).Sounds(HouseSounds.GearTurns).Plays(0.5f, clip => clip.Appear(crank)).Hides(noCrank).Shows(crank, onTheWinch).ThenNext();
        var rolls = hull.Object.Box!.Offset + new Vector2(1150, -60);
        launch.Click(crank).Later().Sounds(DesertSounds.Winch).Plays(2.2f, clip => clip.Spin(crank.Object, -1080, ease: Ease.InQuad).Move(hull.Object, rolls, 0.4f, ease: Ease.InQuad))
            .Hides(boat, onSlip, noBoat).Shows(boatAtJetty, boatBehindMotor).ThenCloses(0.1f).Completed.Calls(cutScenes.BoatRollsDown);
        for (var i = 1; i < RiverBoat.Knots; i++)
            Cut(i);
        script.CapandKneiefHasDroped.Hides([covered, cover, .. tied, .. knots]).Shows(bare, lastRope);

        void Cut(int knot) => launch.Drop(BreadKnife, SKRectI.Create(440 + knot * 255, 230, 250, 420)).Says(Line(23)).Sounds(HouseSounds.Cloth)
            .Plays(0.6f, clip => clip.Move(knots[knot].Object, knots[knot].Object.Box!.Offset - new Vector2(0, 70), ease: Ease.InQuad).Vanish(knots[knot], 0.2f))
            .Hides(knots[knot], tied[knot]).Started.Calls(script.BG4KneifandCanHasDroped);
    }
}
