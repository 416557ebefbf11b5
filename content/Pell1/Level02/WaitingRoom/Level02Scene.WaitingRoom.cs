using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level02;

// The corner behind the tyres: patients who have waited for years, and a reception that calls numbers.
public sealed partial class Level02Scene
{
    private Thing toSurgery = null!;
    private Solving phoneCode = null!, number = null!;

    private void WaitingRoom()
    {
        var corner = garage.Group("waiting room");
        corner.Object.Hide();
        TapDecoration(corner.Area("neon ring", 1332, 136, 118, 118), ShakeEffect.ShakeScale, HouseSounds.Sparks);
        Reception(corner);
        Skeleton(corner);
        PracticePatient(corner);
        corner.Collectable(EyeChart, Level02Paintings.GarageChart);
        InnerPanel(9, EyeChart, EyeChartPanel.Ground).Opened.Calls(script.MoblieSceretDoorsolving);
        Ambulance(corner);

        TyreRack(corner);
    }

    /// <summary>It rolls along the wall, and what waited behind it comes to light.</summary>
    private void TyreRack(Place corner)
    {
        var aside = garage.Part(Level02Paintings.TyreRackAside).Hidden();
        var track = garage.Group("tyre rack");
        track.Object.Add<ClipArea>();       // it rolls out of the picture, not over its edge
        var rack = track.Part(Level02Paintings.TyreRack).Says(Line(23));
        var push = garage.Over(Level02Paintings.TyreRack).Hidden();
        wayIsKnown.Shows(push);
        var way = new Vector2(Level02Paintings.TyreRackAside.Place.X - Level02Paintings.TyreRack.Place.X, 0);
        Sequence(24, track).Click(push).Sounds(HouseSounds.MetalClang)
            .Plays(2.8f, clip => clip.Show(corner.Object).Move(rack.Object, rack.Object.Box!.Offset + way, 0.2f, 2.6f, Ease.InOutSine)
                .At(0.3f, Sound(HouseSounds.GearTurns).Play).At(1.1f, Sound(HouseSounds.GearTurns).Play).At(1.9f, Sound(HouseSounds.GearTurns).Play).At(2.6f, Sound(HouseSounds.MetalClang).Play))
            .Hides(push, rack).Shows(corner, aside).Completed.Calls(Hub.ShowAlphaText, Line(69));
    }

    private void Skeleton(Place corner)
    {
        var skeleton = ZoomShot(21, corner.Area("skeleton", 1232, 380, 114, 370), SkeletonHand.Ground);
        var steps = Sequence(20, skeleton);
        var open = skeleton.Part(SkeletonHand.Open).Hidden();
        var figure = skeleton.Collectable(Figure, SkeletonHand.Figure).Hidden();
        var hand = skeleton.Part(SkeletonHand.Shut);
        steps.Click(hand).Says(Line(24)).Sounds(InterfaceSounds.WoodKnock)
            .Plays(0.8f, clip => clip.Vanish(hand, 0.2f, 0.5f).Appear(open, 0.2f, 0.5f).Appear(figure, 0.5f).At(0.4f, Sound(InterfaceSounds.WoodKnock).Play)).Hides(hand).Shows(open, figure);
    }

    private void PracticePatient(Place corner)
    {
        var flatInRoom = corner.Part(Level02Paintings.DollFlat);
        var upInRoom = corner.Part(Level02Paintings.DollUp).Hidden();
        var doll = ZoomShot(23, corner.Area("practice patient", 1362, 200, 220, 110), CloseUps.PracticePatient.Ground);
        var steps = Sequence(22, doll);
        var key = doll.Collectable(WindUpKey, CloseUps.PracticePatient.Key).Hidden();
        var flat = doll.Part(CloseUps.PracticePatient.Flat);
        var valve = doll.Part(CloseUps.PracticePatient.Valve);
        var sitting = doll.Part(CloseUps.PracticePatient.Sitting).Hidden();
        sitting.Object.Box!.MovePivot(new(0.5f, 0.15f));       // it grows from where it sits
        var pump = doll.Part(CloseUps.PracticePatient.Pump).Hidden();
        var pumped = steps.Drop(Pump, CloseUps.PracticePatient.Flat).Says(Line(25)).Sounds(HouseSounds.Cloth)
            .Plays(3, clip =>
            {
                clip.Appear(pump, until: 0.3f).Vanish(flat, 0.6f, 0.8f).Vanish(valve, 0.6f, 0.8f).Appear(sitting, 0.6f, 0.8f).Scale(sitting.Object, new Vector2(1.1f, 0.12f), until: 0);
                foreach (var (stroke, height) in new[] { (0.7f, 0.36f), (1.3f, 0.66f), (1.9f, 1) })
                    clip.Scale(sitting.Object, new Vector2(1.1f - height / 10, height), stroke, stroke + 0.4f, Ease.OutBack).At(stroke, Sound(HouseSounds.Cloth).Play);
                clip.Scale(sitting.Object, 1, 2.3f, 2.4f).Appear(key, 2.4f);
            })
            .Hides(flat, valve, flatInRoom).Shows(pump, sitting, key, upInRoom);
        pumped.Completed.Calls(Hub.ShowAlphaText, Line(26));
    }

    private void Ambulance(Place corner)
    {
        var shutInRoom = corner.Part(Level02Paintings.GarageAmbulance);
        var openInRoom = corner.Part(Level02Paintings.GarageAmbulanceOpen).Hidden();
        var toy = ZoomShot(24, corner.Area("toy ambulance", 1385, 710, 142, 84), ToyAmbulance.Ground);
        var steps = Sequence(23, toy);
        var (second, third) = (toy.Collectable(Figure, ToyAmbulance.Figure2).Hidden(), toy.Collectable(Figure, ToyAmbulance.Figure3).Hidden());
        var open = toy.Part(ToyAmbulance.Open).Hidden();
        var shut = toy.Group("ambulance on its way");
        shut.Part(ToyAmbulance.Shut);
        shut.Part(ToyAmbulance.KeyHole);
        var key = shut.Part(ToyAmbulance.Key).Hidden();
        var wound = steps.Drop(WindUpKey, ToyAmbulance.KeyHole).Says(Line(27)).Sounds(HouseSounds.GearTurns)
            .Plays(3.2f, clip => clip.Appear(key, until: 0.2f).Spin(key.Object, -540, 0.2f, 1.2f).At(0.7f, Sound(HouseSounds.GearTurns).Play)
                .Move(shut.Object, new(-ToyAmbulance.Way, 0), 1.3f, 2.3f, Ease.InOutSine).At(1.3f, Sound(HouseSounds.GearTurns).Play)
                .Vanish(shut, 2.3f, 2.5f).Appear(open, 2.3f, 2.5f).Appear(third, 2.5f).Appear(second, 2.7f).At(2.6f, Sound(InterfaceSounds.WoodKnock).Play))
            .Hides(shut, shutInRoom).Shows(open, second, third, openInRoom);
        wound.Completed.Calls(Hub.ShowAlphaText, Line(28));
    }

    /// <summary>The telephone, the bell, and a number to be called: then the wall turns.</summary>
    private void Reception(Place corner)
    {
        var openInRoom = corner.Part(Level02Paintings.CounterOpen).Hidden();
        var counterInRoom = corner.Part(Level02Paintings.Counter);
        var sheetInRoom = corner.Part(Level02Paintings.CounterSheet);
        toSurgery = LeadsOn(corner.Way("to the surgery", surgery, 1350, 350, 170, 390), 0).Sounds(HouseSounds.Footstep1).Hidden();
        toSurgery.Clicked.Calls(script.EnterSurgery);
        var counter = ZoomShot(25, corner.Area("reception", 1350, 350, 170, 390), CloseUps.Reception.Ground);
        var steps = Sequence(15, counter, inOrder: true);
        var lit = counter.Part(CloseUps.Reception.Board).Hidden();
        var called = counter.Part(CloseUps.Reception.Called).Hidden();
        var lamp = counter.Part(CloseUps.Reception.Lamp).Hidden();
        var cradle = counter.Part(CloseUps.Reception.Cradle);
        var phone = counter.Part(CloseUps.Reception.Phone).Hidden();
        var question = counter.Part(CloseUps.Reception.Question).Hidden();
        TapDecoration(counter.Part(CloseUps.Reception.Bell).Says(Line(31), Line(77)), ShakeEffect.ShakeScale, HouseSounds.ShipBell);
        var board = counter.Area("dark board", 470, 40, 640, 290).Says(Line(32));
        var rings = counter.Over(CloseUps.Reception.Bell).Hidden();
        var screen = ZoomShot(26, counter.Area("telephone in its cradle", 210, 240, 320, 370).Hidden(), ReceptionWall.Ground);
        var display = ZoomShot(27, counter.Area("number board", 470, 40, 640, 290).Hidden(), ReceptionWall.Ground);
        var sheet = counter.Part(CloseUps.Reception.Sheet);

        var uncover = steps.Click(sheet).Says(Line(29)).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Vanish(sheet)).Hides(sheet, sheetInRoom);
        var laid = Waits(steps.Drop(Phone, CloseUps.Reception.Cradle).Says(Line(30)).Sounds(HouseSounds.LockNotch).Plays(0.7f, clip => clip.Vanish(cradle, 0.2f).Appear(phone)));
        uncover.Shows(laid);
        laid.Hides(laid, cradle).Shows(phone, rings);
        steps.Click(rings).Says(Line(31)).Sounds(HouseSounds.ShipBell).Plays(0.5f, clip => clip.Appear(question, 0.3f)).Hides(rings).Shows(question, screen)
            .Completed.Calls(Hub.ShowAlphaText, Line(59));
        steps.Automatic().Sounds(HouseSounds.GearTurns)
            .Plays(1.6f, clip => clip.At(0.7f, Sound(HouseSounds.GearTurns).Play).At(1.3f, Sound(HouseSounds.DoorOpen).Play))
            .Hides(counter, counterInRoom).Shows(openInRoom, toSurgery).ThenCloses(0.5f).Completed.Calls(Hub.ShowAlphaText, Line(33)).Calls(script.WallTurned);

        var eyeTest = new EyeTestKeypad();
        phoneCode = Riddle(4, screen, eyeTest).Tips(-1, 4).Lacks("Pell_L2_NoCode_Eyes");
        phoneCode.Manager.OnSolvingCompleted.Calls(script.MoblieSolving_2Completed);
        script.M_2SolvingobjectsToDeactivate = [screen.Trigger.Object, board.Object, question.Object];
        script.M_2SolvingobjectsToEnable = [display.Trigger.Object, lit.Object];
        script.MoblieSolving = eyeTest.Board;

        number = Riddle(5, display, new WaitingNumber(), tips: 5);
        number.Manager.CanShowSolvingCanvas = true;
        number.Manager.OnSolvingCompleted.Calls(script.SceretDoorSolving);
        (script.SceretDoorToDeactivate, script.SceretDoorobjectsToEnable) = ([display.Trigger.Object], [called.Object, lamp.Object]);
    }
}
