using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level05;

// The centre door. Whoever answers rightly at once may pass; everybody else has to ask.
public sealed partial class Level05Scene
{
    private Thing toCockpit = null!;
    private Solving signs = null!;

    private void CentreDoor()
    {
        var gone = engineRoom.Part(Level05Paintings.CentreDoorGone).Hidden();
        toCockpit = LeadsOn(engineRoom.Way("into the cockpit", cockpit, 866, 404, 232, 232), 0).Hidden();
        toCockpit.Clicked.Calls(script.FirstLookAtTheCockpit);
        engineRoom.Area("rolled-up shutter", 852, 310, 260, 62).Says(Line(82));
        var front = engineRoom.Group("centre door");
        var door = ZoomShot(20, front.Area("signs of the centre door", 866, 404, 232, 232), Level05Paintings.CentreDoor);
        door.Opened.Calls(script.TellTheRule);
        Signs(door);

        var port = Port(front);
        var shutter = front.Part(Level05Paintings.Shutter).Hidden();
        shutter.Object.MoveToBack();
        var fallen = front.Area("where the shutter was", 852, 310, 260, 62).Says(Line(83)).Hidden();
        (script.bg1CenterDoorOff, script.bg1DynamicButton) = (door.Trigger.Object, port.Trigger.Object);

        Sequence(18, engineRoom.Group("shutter falls")).Automatic().Sounds(ShipSounds.ShutterFalls).Hides(door).Shows(port, shutter, fallen)
            .Started.Calls(Hub.ShowAlphaText, "Pell_L5_Loud_5");

        var afar = ZoomShot(27, engineRoom.Area("centre door from afar", 866, 404, 232, 232).Hidden(), Level05Paintings.CentreDoorFromAfar);
        var frame = afar.Group("frame");
        frame.Object.Add<ClipArea>();       // it rolls away behind the wall
        var shut = frame.Part(Level05Paintings.CentreDoorShut);
        Sequence(19, engineRoom.Group("centre door opens")).Automatic().Sounds(ShipSounds.DoorRolls)
            .Plays(1.6f, clip => clip.Move(shut.Object, shut.Object.Box!.Offset + new Vector2(760, 0), 0.2f, 1.5f, Ease.InOutQuad).Turn(shut.Object, -130, 0.2f, 1.5f, Ease.InOutQuad))
            .Hides(front).Shows(gone, toCockpit).ThenCloses(0.4f).Started.Calls(script.showtaskTwohascompleted).Calls(script.HCcopitdore);
    }

    private void Signs(ZoomShot door)
    {
        var plates = new SignsBoard();
        signs = Riddle(5, door, plates);
        plates.Board.Refused.Calls(script.DynamicSolvingIsnotCompleted);
        plates.Board.Untouched.Calls(Hub.ShowAlphaText, Line(84));
        signs.Tips(7, 4).Manager.OnSolvingPaidHint.Calls(script.centerdoorsidehint);
        signs.Manager.OnSolvingCompleted.Calls(script.DynamicSolvingHasCompleted);
        script.symbolRotator1 = signs.Manager;
        script.centerdoorsidehintshow = door.Part(Level05Paintings.CentreDoorShadows).Hidden().Object;
        script.unknownSigns = door.Area("signs nobody has seen", 60, 220, 1140, 560).Says(Line(39)).Object;
        doors.Hides(door.Area("no current", 60, 220, 1140, 560).Says(Line(23)));
    }

    private ZoomShot Port(Place front)
    {
        var port = ZoomShot(36, front.Area("port in the shutter", 866, 404, 232, 232).Hidden(), Level05Paintings.Port).Stays();     // it waits for an answer
        var ask = Sequence(28, port);
        var ear = SKRectI.Create(180, 130, 580, 610);
        var write = ask.Drop(PenDrive, ear).Says(Line(29)).Refuses(Line(59)).Sounds(ShipSounds.PortWhispers);
        var reply = ask.Drop(Answer, ear).Later().Says(Line(33)).Refuses(Line(59)).Sounds(ShipSounds.PortWhispers);
        var question = port.Collectable(PenDrive, Level05Paintings.PortDrive).Hidden();
        write.Plays(1.5f, clip => clip.Appear(question, until: 0.3f)).Shows(question).Started.Calls(script.Pendrivdargcenterdoor);
        write.Completed.Calls(Hub.ShowAlphaText, Line(31));
        var handle = port.Area("handle", 860, 240, 260, 400).Hidden();
        var guard = port.Part(Level05Paintings.PortGuard);
        reply.Plays(1.2f, clip => clip.Vanish(guard, 0.6f)).Hides(guard).Shows(handle).Started.Calls(script.updatependrivedrag);
        var turn = ask.Click(handle).Sounds(HouseSounds.GearTurns).Hides(handle).ThenCloses();
        turn.Started.Calls(script.dynamicSolvingONComplete);
        turn.Completed.Calls(Hub.ShowAlphaText, Line(34));
        return port;
    }
}
