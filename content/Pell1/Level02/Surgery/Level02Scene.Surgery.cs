using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level02;

// The hidden surgery. Three things first: sit, breathe, tea.
public sealed partial class Level02Scene
{
    private Thing pedal = null!, kettle = null!;
    private Step airing = null!, sitting = null!;

    private void Surgery()
    {
        var aired = surgery.Part(Level02Paintings.SurgeryAired).Hidden();
        LeadsOn(surgery.Way("back to the garage", garage, 1690, 380, 130, 380), -90).Sounds(HouseSounds.Footstep2);
        surgery.Area("small clocks", 440, 150, 220, 220).Says(Line(45));
        surgery.Area("more small clocks", 780, 130, 290, 190).Says(Line(45));
        surgery.Area("noon", 986, 254, 92, 92).Says(Line(46));
        Shelf();
        Cuckoo();
        surgery.Collectable(DoctorsNote, Level02Paintings.SurgeryNote);
        NotePage();
        TabletPages();
        DollsHouseWithGame();
        ThingsOnTheTrolley();
        SitBreatheTea(aired);
        TeaForGrandfather();
        Tin();
        TapDecoration(surgery.Part(Level02Paintings.SurgeryBiscuit).Talks().Says(Line(82)), ShakeEffect.Shakeposition, HouseSounds.Cloth);
    }

    private void Shelf()
    {
        surgery.Collectable(Pole, Level02Paintings.SurgeryPole);
        var tabletInRoom = surgery.Part(Level02Paintings.SurgeryTablet);
        var shelf = ZoomShot(29, surgery.Area("shelf", 250, 490, 230, 130), SurgeryShelf.Ground);
        shelf.Collectable(Tablet, SurgeryShelf.Tablet).Hides(tabletInRoom);
    }

    private void NotePage()
    {
        var panel = InnerPanel(10, DoctorsNote, NotePanel.Ground);
        Letter(panel.Part(NotePanel.Sheet), "Pell_L2_Note", isHand: true);
    }

    private void SitBreatheTea(Thing aired)
    {
        var skylight = surgery.Spot("skylight", 1191, 10, 290, 180);
        airing = Sequence(26, skylight).Drop(Pole).Says(Line(35)).Sounds(HouseSounds.DoorOpen).Plays(1.2f, clip => clip.Appear(aired, 0.3f)).Hides(skylight).Shows(aired);
        airing.Started.Calls(script.OfferTea);

        var cup = surgery.Collectable(Cup, Level02Paintings.SurgeryCup).Hidden();
        var boils = surgery.Part(Level02Paintings.KettleBoils).Hidden();
        kettle = surgery.Area("kettle", 396, 520, 116, 104);
        Sequence(27, surgery.Group("tea")).Click(kettle).Sounds(HouseSounds.WaterDrop)
            .Plays(1.6f, clip => clip.Appear(boils, 0.2f, 0.8f).Appear(cup, 1).At(1, Sound(HouseSounds.GlassClink).Play)).Hides(kettle).Shows(boils, cup);

        var lying = surgery.Part(Level02Paintings.AldousFlat);
        var upright = surgery.Part(Level02Paintings.AldousUpright).Hidden();
        surgery.Part(Level02Paintings.SurgeryPedal);
        pedal = surgery.Over(Level02Paintings.SurgeryPedal);
        sitting = Sequence(25, surgery.Group("chair")).Click(pedal).Sounds(HouseSounds.GearTurns)
            .Plays(1.1f, clip => clip.Vanish(lying, 0.3f, 0.8f).Appear(upright, 0.3f, 0.8f)).Hides(pedal, lying).Shows(upright);
    }

    private void TeaForGrandfather()
    {
        surgery.Area("Grandfather after his jab", 780, 390, 290, 320).Says(Line(73));
        var lying = surgery.Area("Grandfather on his back", 650, 520, 420, 110).Says(Line(71));
        var grandfather = ZoomShot(31, surgery.Area("Grandfather", 780, 390, 290, 320).Hidden(), GrandfatherInChair.Ground);
        sitting.Hides(lying).Shows(grandfather);
        var steps = Sequence(28, grandfather);
        grandfather.Part(GrandfatherInChair.Hand);
        var tea = grandfather.Part(GrandfatherInChair.Tea).Hidden();
        var key = grandfather.Collectable(WatchKey, GrandfatherInChair.WatchKey).Hidden();
        var drinks = steps.Drop(Cup, GrandfatherInChair.Hand).Later().Says(Line(34)).SaysFirst(Line(72)).Sounds(HouseSounds.GlassClink)
            .Plays(2, clip => clip.Appear(tea, until: 0.3f).Vanish(tea, 1.2f, 1.6f).Appear(key, 1.4f)).Shows(key);
        drinks.Started.Calls(Hub.InventoryObjectManager!.RemoveInventoryObject, DoctorsNote);
        drinks.Completed.Calls(Hub.ShowAlphaText, Line(36));
    }

    private void Cuckoo()
    {
        var called = surgery.Part(Level02Paintings.SurgeryCuckoo).Hidden();
        var clock = ZoomShot(32, surgery.Area("cuckoo clock", 652, 110, 122, 210), CuckooClock.Ground);
        var steps = Sequence(29, clock, inOrder: true);
        var cuckoo = clock.Part(CuckooClock.Cuckoo).Hidden();
        var drive = clock.Collectable(PenDrive, CuckooClock.PenDrive).Hidden();
        clock.Part(CuckooClock.Hole);
        var hole = clock.Part(CuckooClock.Hole);
        var atTen = clock.Part(CuckooClock.Hand);
        var atNoon = clock.Part(CuckooClock.HandUp).Hidden();
        var key = clock.Part(CuckooClock.Key).Hidden();
        var hand = clock.Area("minute hand", 520, 400, 220, 220).Hidden();
        steps.Drop(WatchKey, CuckooClock.Hole).Says(Line(37)).Sounds(HouseSounds.GearTurns)
            .Plays(1.1f, clip => clip.Appear(key, until: 0.2f).At(0.5f, Sound(HouseSounds.GearTurns).Play).Vanish(key, 0.9f)).Hides(hole).Shows(hand)
            .Completed.Calls(Hub.ShowAlphaText, Line(60));
        steps.Click(hand).Sounds(HouseSounds.LockNotch)
            .Plays(1.4f, clip => clip.Vanish(atTen, until: 0.4f).Appear(atNoon, until: 0.4f).Appear(cuckoo, 0.7f, 0.9f).Appear(drive, 0.9f).At(0.7f, Sound(HouseSounds.Owl).Play))
            .Hides(hand, atTen).Shows(atNoon, cuckoo, drive, called);
    }

    private void TabletPages()
    {
        var tablet = InnerPanel(11, Tablet, TabletPanel.Ground);
        var steps = Sequence(30, tablet, inOrder: true);
        var awake = tablet.Part(TabletPanel.Awake).Hidden();
        tablet.Part(TabletPanel.Port);
        var recipe = tablet.Part(TabletPanel.Recipe).Hidden();
        Letter(recipe, "Pell_L2_Tablet", width: 620);
        var drive = tablet.Part(TabletPanel.PenDrive).Hidden();
        var power = tablet.Part(TabletPanel.Power);
        var on = steps.Click(power).Sounds(InterfaceSounds.SwitchUp).Plays(0.6f, clip => clip.Appear(awake)).Hides(power).Shows(awake);
        var read = Waits(steps.Drop(PenDrive, TabletPanel.Awake).Says(Line(38)).Sounds(HouseSounds.LockNotch).Plays(0.9f, clip => clip.Appear(drive, until: 0.3f).Appear(recipe, 0.4f)));
        on.Shows(read);
        read.Hides(read).Shows(drive, recipe).Started.Calls(script.TabWithPendrive).Calls(script.MedicineBookOpen);
    }
}
