/*
 * Wires up the cloakroom: what can be tapped, what is said, what is collected, and which ways lead
 * out. Cloakroom runs once through the room and hands the larger corners to their own methods;
 * DoubleDoor in turn sets up the card reader and the coat rail. The darkness is a picture and a
 * veil over the finished room, both taken away by one step.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level11;

// The cloakroom, in which coats sleep standing.
public sealed partial class Level11Scene
{
    private Solving knobs = null!, pictures = null!;
    /// <summary>
    /// Null until AtCoatRail has run, which Cloakroom reaches through DoubleDoor; the null! only
    /// quiets the compiler.
    /// </summary>
    private Puzzle coats = null!;

    private void Cloakroom()
    {
        Air(cloakroom, AirSounds.Hum, 0.4f);
        var fur = ZoomShot(21, cloakroom.Area("fur coat", 336, 400, 200, 376), FurCoat.Ground);
        fur.Collectable(Knob, FurCoat.PocketKnob);
        AtHatShelf();
        UnwindBobble();
        AtUmbrellaStand();

        cloakroom.Area("coats in a row", 540, 352, 230, 156).Says("Pell_L11_Coats");
        AtVioletBag();
        AtSafe();
        DoubleDoor();
        cloakroom.Area("counter", 716, 706, 250, 96).Says("Pell_L11_Counter");
        cloakroom.Area("suitcase and cap", 390, 800, 310, 170).Says("Pell_L11_LeftBehind");
        cloakroom.Area("trunk", 1530, 690, 210, 140).Says("Pell_L11_Trunk");
        TapDecoration(cloakroom.Area("mirror", 970, 470, 106, 410).Says("Pell_L11_Mirror").Refuses("Pell_L11_NoBulb", Knob),
            ShakeEffect.Shakeposition, InterfaceSounds.SmallClick);
        cloakroom.Area(CloakroomRoom.Seat).Says("Pell_L11_HatBox").Refuses("Pell_L11_HatBoxIsWell", Stethoscope);
        Breathes(cloakroom.Part(CloakroomRoom.HatBox).Says("Pell_L11_HatBox").Refuses("Pell_L11_HatBoxIsWell", Stethoscope));
        var dark = cloakroom.Part(CloakroomRoom.InTheDark);
        // The veil answers taps in the dark in place of the things beneath it. It begins at 360
        // and the way back to the workshop ends at 216 + 130 = 346, so that way is left free.
        var veil = cloakroom.Area("dark", 360, 100, 1560, 980).Says(Remark(18));
        Step(16, 0).Hides(dark, veil);
        LeadsOn(cloakroom.Way("back to the workshop", workshop, 216, 310, 130, 540), 0).Sounds(HouseSounds.Footstep2);
    }

    private static void Breathes(Thing box)
    {
        // The pivot goes to the middle of the lower edge, so the box swells upwards and its foot
        // stays on the seat.
        box.Object.Box!.MovePivot(new(0.5f, 0));
        // One breath lasts 3.6: it swells until 1.5, sinks until 3.3 and rests for the last 0.3.
        // Height grows by 7 percent and width by 3.
        Always(box, 3.6f).Scale(box.Object, new Vector2(1.03f, 1.07f), 0, 1.5f, Ease.InOutSine).Scale(box.Object, 1, 1.5f, 3.3f, Ease.InOutSine);
    }

    /// <summary>A card and four coats open it, in any order.</summary>
    private void DoubleDoor()
    {
        // The way exists from the start but is hidden, and the opening step below shows it.
        toHall = LeadsOn(cloakroom.Way("to the clock hall", hall, 1206, 340, 300, 440), 0).Sounds(HouseSounds.Footstep1).Hidden();
        var shut = cloakroom.Part(CloakroomRoom.ShutDoubleDoor).Says("Pell_L11_DoorWantsCard");
        var behindCoats = cloakroom.Area("door behind the coats", 1206, 342, 300, 432).Says("Pell_L11_DoorBehindCoats");
        // The leaves fade and the way appears in the same step, so nobody can walk through a shut
        // door.
        StepsOn(32, cloakroom.Group("door opens")).Automatic().Sounds(HouseSounds.DoorOpen)
            .Plays(1.4f, clip => clip.Vanish(shut, 0.2f)).Shows(toHall)
            .Completed.Says("Pell_L11_DoorOpens");

        AtCardReader();
        // The area before the door is handed on because the solved coat puzzle has to hide it.
        AtCoatRail(behindCoats);
    }
}
