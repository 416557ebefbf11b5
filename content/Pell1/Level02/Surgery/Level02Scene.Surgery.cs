/*
 * Furnishes the hidden surgery and wires its first three tasks. Surgery lays out the clocks, rug
 * and other things to look at, then calls one builder for each corner of the room. It makes the
 * aired picture itself and hands it to SitBreatheTea, which fills the fields for pedal, kettle,
 * airing and sitting. Whatever reads those fields has to run after that call.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level02;

// The hidden surgery. Three things first: sit, breathe, tea. Then a biscuit, a jab, and twelve clocks.
public sealed partial class Level02Scene
{
    /// <summary>
    /// Both are touch areas that their own step hides once it is done, and null until SitBreatheTea
    /// has run.
    /// </summary>
    private Thing pedal = null!, kettle = null!;
    private Step airing = null!, sitting = null!;
    private Puzzle doors = null!;

    private void Surgery()
    {
        var aired = surgery.Part(SurgeryRoom.Aired).Hidden();
        LeadsOn(surgery.Way("back to the garage", garage, 1690, 380, 130, 380), -90).Sounds(HouseSounds.Footstep2);
        surgery.Area("small clocks", 440, 164, 220, 220).Says(Line(45)).Refuses(Refusal(12), WatchKey);
        surgery.Area("more small clocks", 780, 144, 290, 190).Says(Line(45)).Refuses(Refusal(12), WatchKey);
        // The clock at noon answers the watch key with refusal 13, the other clocks with 12.
        // AtNoonClock lays its hidden area over nearly the same spot.
        surgery.Area("noon", 986, 268, 92, 92).Says(Line(46)).Refuses(Refusal(13), WatchKey);
        surgery.Area(SurgeryRoom.Hat).Says(Line(83));
        surgery.Area("rug for patients", 1250, 710, 340, 210).Says(Line(86));
        surgery.Part(SurgeryRoom.BareNail, 306, 296).Says("Pell_L2_BareNail");
        AtSurgeryShelf();
        AtCuckooClock();
        surgery.Collectable(DoctorsNote, SurgeryRoom.Note);
        NotePage();
        TabletPages();
        AtDollsHouse();
        ThingsOnTheTrolley();
        SitBreatheTea(aired);
        TeaForGrandfather();
        AtBiscuitTin();
        TapDecoration(surgery.Part(SurgeryRoom.Biscuit).Talks().Says(Line(82)), ShakeEffect.Shakeposition, HouseSounds.Cloth);
        JabForGrandfather();
    }

    private void ThingsOnTheTrolley()
    {
        AtSteriliser();
        surgery.Collectable(Tray, SurgeryRoom.Tray);
        surgery.Collectable(Cotton, SurgeryRoom.Cotton);
        surgery.Collectable(Needle, SurgeryRoom.Needle);
        TrayWithSyringe();
    }

    /// <summary>
    /// Each task has its own number, 25 to 27, and nothing here sets an order among them.
    /// </summary>
    private void SitBreatheTea(Thing aired)
    {
        var skylight = surgery.Spot("skylight", 1191, 10, 290, 180);
        airing = StepsOn(26, skylight).Drop(Pole).Says(Line(35)).Sounds(HouseSounds.DoorOpen)
            .Plays(1.2f, clip => clip.Appear(aired, 0.3f)).Hides(skylight);
        airing.Started.Calls(script.OfferTea);

        var cup = surgery.Collectable(Cup, SurgeryRoom.Cup).Hidden();
        var boils = surgery.Part(SurgeryRoom.KettleBoils).Hidden();
        kettle = surgery.Area("kettle", 396, 520, 116, 104).Refuses("Pell_L2_Kettle");
        // The kettle boils from 0.2 to 0.8, and the cup follows at 1 together with the clink.
        StepsOn(27, surgery.Group("tea")).Click(kettle).Sounds(HouseSounds.WaterDrop)
            .Plays(1.6f, clip => clip.Appear(boils, 0.2f, 0.8f).Appear(cup, 1).At(1, Sound(HouseSounds.GlassClink).Play))
            .Hides(kettle);

        var lying = surgery.Part(SurgeryRoom.AldousFlat);
        var upright = surgery.Part(SurgeryRoom.AldousUpright).Hidden();
        surgery.Part(SurgeryRoom.Pedal);
        // A touch area over the painted pedal. The step hides this area, so the pedal stays in the
        // picture but can't be pressed twice.
        pedal = surgery.Over(SurgeryRoom.Pedal).Refuses("Pell_L2_Pedal");
        // Both pictures of Aldous fade over the same span, 0.3 to 0.8, so one position passes into
        // the other.
        sitting = StepsOn(25, surgery.Group("chair")).Click(pedal).Sounds(HouseSounds.GearTurns)
            .Plays(1.1f, clip => clip.Vanish(lying, 0.3f, 0.8f).Appear(upright, 0.3f, 0.8f)).Hides(pedal);
    }
}
