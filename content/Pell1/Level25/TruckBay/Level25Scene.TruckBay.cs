/*
 * Builds the truck bay and the puzzle that wakes its truck. TruckBay makes the room's things,
 * calls the At methods for its smaller places, and hands door, truck, cabin and horn to Battery.
 * There, items dropped on the bicycle and a charger below the bonnet bring out the gorilla, and a
 * long clip ends with the truck awake and the door up. Shakes, Runs and Pedals only add movement
 * to clips. TruckBayItems gives the items their pictures.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level25;

// The truck bay: an empty battery, a gorilla who is afraid of the dark, and a bicycle.
public sealed partial class Level25Scene
{
    /// <summary>
    /// Null until Battery has run, which TruckBay calls; nothing may read it earlier.
    /// </summary>
    private Thing gorilla = null!;

    private void TruckBay()
    {
        var door = bay.Shutter(BayRoom.DoorShut).Says(Line(60));
        var (awake, asleep) = (bay.Part(BayRoom.Awake).Hidden(), bay.Part(BayRoom.Asleep));
        bay.Area("bathtub", BayRoom.BathtubAt).Talks().Says(Line(17));
        bay.Area("bird on his perch", BayRoom.BirdAt).Talks().Says("Pell_L25_Bay_Bird");
        bay.Area("crane", BayRoom.CraneAt).Says("Pell_L25_Bay_Crane");
        var cabin = bay.Area("truck's cabin", BayRoom.CabinAt).Says(Line(55));
        Coughs(cabin, asleep);
        var horn = bay.Area("horn", BayRoom.HornAt).Says("Pell_L25_Bay_Horn").Sounds(LastMusic.OneNote);
        bay.Area("front wheel", BayRoom.WheelAt).Says("Pell_L25_Bay_Wheel").Sounds(InterfaceSounds.WoodKnock);
        bay.Area("vice", BayRoom.ViceAt).Says("Pell_L25_Bay_Vice").Sounds(HouseSounds.GearTurns);
        Air(bay, Level21.HallSounds.Drops, 0.7f);
        // The awake truck is still hidden here; its trembling is first seen when the clip in
        // Battery shows it.
        Runs(awake);
        AtLunchShelf();
        AtBenchDrawer();
        AtUmbrellaStand();
        AtBiscuitTin();
        AtMedicineChest();
        AtWashingLine();
        AtGuardsCoat();
        AtTailgate();
        AtToolCage();
        AtScooter();
        Battery(door, awake, asleep, cabin, horn);
        AtPrivateBox();
        AtChargerBox();
        var (lamp, light) = (bay.Part(BayRoom.GreenLamp), bay.Part(BayRoom.GreenLight));
        // A second thing with the headlights' painting, apart from the one in Battery, so this
        // clip can hide it at its end without touching the other.
        var winks = bay.Part(BayRoom.Headlights).Hidden();
        StepsOn(9, bay.Group("lamp on the roof")).Click(lamp).Sounds(HouseSounds.LockNotch).Plays(3, clip =>
        {
            // The headlights are shown at once but faded to 0 at time 0, so nothing is seen of
            // them before the first flash at 1.1.
            clip.Vanish(lamp, 0.1f, 0.3f).Vanish(light, 0.1f, 0.6f).Show(winks).Fade(winks, 0, 0, 0);
            foreach (var (time, bright) in new[] { (1.1f, 0.8f), (1.7f, 1) })           // with what is left it says good morning, too
                clip.At(time, Sound(HouseSounds.LampOn).Play).Fade(winks, bright, time, time + 0.08f).Fade(winks, 0, time + 0.2f, time + 0.44f);
            Shakes(clip, asleep, 1.7f);
        }).Hides(lamp, light, winks).Started.Says(Line(0));
    }

    /// <summary>Whoever turns the key hears how tired it is.</summary>
    private void Coughs(Thing cabin, Thing asleep)
    {
        // The animator sits on the cabin, though it moves the sleeping truck. Battery hides the
        // cabin when the truck wakes, and with it the click that starts the cough.
        var tries = cabin.Object.Add<Animator>();
        Shakes(tries.Clip("coughs", 1.4f).At(0, Sound(HouseSounds.GearTurns).Play), asleep, 0.1f);
        cabin.Clicked.Calls(tries.Play, "coughs");
    }

    /// <summary>
    /// Needs 1.2 seconds after its start, and the clip must be long enough for that: from 1.7 it
    /// ends at 2.9, within the 3 seconds of the roof lamp's clip.
    /// </summary>
    private static void Shakes(AnimationClip clip, Thing truck, float from)
    {
        // Sideways it jumps between -2 and 2, upward through 0, 3 and 6. The twelfth step goes
        // back to 0, 0, so the truck ends where it stood. Only the first step names a start time.
        for (var i = 0; i < 12; i++)
            clip.Shift(truck, i < 11 ? i % 2 * 4 - 2 : 0, i < 11 ? i % 3 * 3 : 0, i == 0 ? from : null, from + 0.1f + i * 0.1f, Ease.Linear);
    }

    /// <summary>A bicycle, a charger, and somebody who likes to sit where a lamp is.</summary>
    private void Battery(Thing door, Thing awake, Thing asleep, Thing cabin, Thing horn)
    {
        var headlights = bay.Part(BayRoom.Headlights).Hidden();
        var beside = bay.Part(BayRoom.Gorilla).Talks().Says(Line(16), "Pell_L25_Bay_Gorilla");
        var far = bay.Part(BayRoom.BicycleAlone);
        var bicycle = ZoomShot(7, bay.Area("bicycle", BayRoom.BicycleAt), BicycleOnItsStand.Ground).Greets(Line(20)).Refuses("Pell_L25_Bay_Dynamo", Dynamo, Fuse, RedCable)
            .Refuses("Pell_L25_Bay_ToBattery", Charger, ChargerBox).Refuses("Pell_L25_Bay_Belt", BlackCable);
        bicycle.Trigger.SaysAfterwards("Pell_L25_Bay_Pedals");
        bicycle.Area("bicycle's bell", BicycleOnItsStand.BellAt).Says("Pell_L25_Bay_BicycleBell").Sounds(HouseSounds.GlassClink);
        bicycle.Area("postbag", BicycleOnItsStand.BagAt).Says("Pell_L25_Bay_PostBag");
        bicycle.Area("bottle", BicycleOnItsStand.BottleAt).Says("Pell_L25_Bay_Bottle").Sounds(HouseSounds.WaterDrop);
        var join = StepsIn(7, bicycle);
        Place ready = bay;
        // Shown by whichever item is dropped first. It lies over the gorilla's own area and has
        // just the one line.
        var begun = bay.Area("gorilla beside a bicycle with something on it", BayRoom.Gorilla.Area).Talks().Says(Line(16)).Hidden();
        // Gathers what the room shows of the unfinished bicycle, so that the waking step can hide
        // it in one go.
        List<Thing> onIt = [far, begun];
        foreach (var (item, near, afar, at, line) in new[]
        {
            (Pedal, BicycleOnItsStand.Pedal, BayRoom.SecondPedal, BicycleOnItsStand.PedalAt, 7), (Chain, BicycleOnItsStand.Chain, BayRoom.ChainOnIt, BicycleOnItsStand.ChainAt, 8),
            (Lamp, BicycleOnItsStand.Lamp, BayRoom.LampOnIt, BicycleOnItsStand.LampAt, 9),
        })
        {
            var (part, small) = (bicycle.Part(near).Hidden(), bay.Part(afar).Hidden());
            onIt.Add(small);
            // Each group lies inside the one before, and each drop shows only its own. Whatever is
            // put in the innermost is therefore seen only with all three items on, in any order:
            // with the chain alone, its group is on but still inside the pedal's hidden one.
            ready = ready.Group($"with item {item}").Hidden();
            join.Drop(item, at).Says(Line(line)).Sounds(HouseSounds.LockNotch).Plays(0.4f, clip => clip.Appear(part, until: 0.3f)).Shows(part, small, ready, begun);
        }
        var cable = bay.Part(BayRoom.Cable).Hidden();
        var waits = ready.Area("gorilla who waits", BayRoom.Gorilla.Area).Talks().Says("Pell_L25_Bay_Waits");
        // By now the chain is on, and the black cable gets the dynamo's answer here, not the one
        // about the belt that the close-up gives.
        var lacksRider = ready.Area("bicycle that waits for somebody", BayRoom.BicycleAt).Says("Pell_L25_Bay_Pedals")
            .Refuses("Pell_L25_Bay_Dynamo", Dynamo, Fuse, RedCable, BlackCable).Refuses("Pell_L25_Bay_ToBattery", Charger, ChargerBox);
        // Has two conditions: the charger's drop shows him, but he lies inside the innermost
        // group, so the pedal, chain and lamp must be on as well.
        gorilla = ready.Part(BayRoom.GorillaLooks).Talks().Hidden();
        gorilla.Pulled().Clicked.Calls(script.BatterDroppedInTruck);        // he can also be led there

        var bonnet = ZoomShot(12, bay.Area("bonnet", BayRoom.BonnetAt), BelowTheBonnet.Ground).Greets(Line(14));
        bonnet.Area(BelowTheBonnet.Duck).Says("Pell_L25_Bay_Duck");
        var charger = bonnet.Part(BelowTheBonnet.Charger).Hidden();
        // The cable belongs to the room itself, so it appears with the charger even when the
        // bicycle is not ready.
        StepsIn(36, bonnet).Drop(Charger, BelowTheBonnet.BatteryAt).Says(Line(14)).Sounds(HouseSounds.Sparks).Plays(0.9f, clip => clip.Appear(charger, until: 0.4f)).Hides(bonnet, waits).Shows(charger, gorilla, cable).ThenCloses();

        var (pedals, lamplight) = (Pedalling(), bay.Part(BayRoom.BicycleLight).Hidden());
        var toHall = LeadsOn(bay.Area("down to the shutters", 440, 444, 156, 330).Hidden(), 0, to: hall);          // beside him
        toHall.Clicked.Calls(script.DriveDown);
        var hornAwake = bay.Area("horn that is awake", BayRoom.HornAt).Says("Pell_L25_Bay_Horn_Awake").Sounds(LastMusic.Horn).Hidden();
        var runs = BayRoom.Runs.Select(look => bay.Part(look).Hidden()).ToArray();
        // The times hang together. The shaking starts at 3.4 and ends at 4.6, just before the
        // sleeping truck is swapped for the awake one at 4.7; the door rises from 5.4 to 7.2,
        // inside the clip's 7.4. The Hides after it also puts away what the clip leaves alone,
        // such as the bicycle, the cabin and the old horn, whose place the awake horn takes.
        StepsOn(35, bay.Group("the truck wakes")).Automatic().Sounds(HouseSounds.Cloth).Plays(7.4f, clip =>
        {
            clip.Hide(gorilla, 0.3f).Hide(beside, 0.3f).Walk(runs, 0.3f, 1.6f);
            // All the running pictures get the same shift, so whichever one is showing is at the
            // right place on the way.
            foreach (var step in runs)
                clip.Shift(step, -600, 0, 0.3f, 1.6f, Ease.InOutSine);
            clip.Show(pedals, 1.6f).Appear(lamplight, 1.9f, 3).At(1.8f, Sound(HouseSounds.GearTurns).Play).At(2.7f, Sound(HouseSounds.GearTurns).Play).At(3.5f, Sound(HouseSounds.Sparks).Play);
            Shakes(clip, asleep, 3.4f);                     // it coughs, and coughs again, and then it runs
            clip.Hide(asleep, 4.7f).Show(awake, 4.7f).Appear(headlights, 4.7f, 5).At(4.7f, Sound(HouseSounds.LampOn).Play)
                .Fade(headlights, 0.15f, 5.05f, 5.1f).Fade(headlights, 1, 5.3f, 5.34f).At(5.1f, Sound(LastMusic.Horn).Play)
                .At(5.4f, Sound(Level22.SwitchSounds.DoorRolls).Play).Raise(door, 5.4f, 7.2f);
        }).Hides([beside, gorilla, bicycle, lacksRider, asleep, cabin, horn, door, .. onIt]).Shows(pedals, lamplight, awake, headlights, hornAwake, toHall).Completed.Says(Line(18)).Calls(script.ShowTask1Completed);
    }

    /// <summary>Its engine runs, and all of it trembles a little.</summary>
    private static void Runs(Thing truck)
    {
        var engine = truck.Object.Add<Animator>();
        engine.Entry = "runs";
        // The last move comes back to 0 at 0.24, the clip's full length, so the loop closes
        // without a jump.
        var clip = engine.Clip("runs", 0.24f).Looping();
        foreach (var (up, time) in new[] { (2f, 0.06f), (0, 0.12f), (1, 0.18f), (0, 0.24f) })
            clip.Shift(truck, 0, up, until: time, ease: Ease.Linear);
    }

    /// <summary>He doesn't want to stop.</summary>
    private Thing Pedalling()
    {
        var group = bay.Group("gorilla on the bicycle");
        Pedals(group, [.. BayRoom.Pedals.Select(look => group.Part(look).Talks().Says(Line(18)))]);
        Thing whole = group;
        return whole.Hidden();
    }

    private static void Pedals(Place group, Thing[] steps)
    {
        var turns = group.Object.Add<Animator>();
        turns.Entry = "pedals";
        // The length is four looks of 0.22 seconds. With another number of looks, it must change
        // too.
        var clip = turns.Clip("pedals", 0.88f).Looping();
        for (var i = 0; i < steps.Length; i++)
            for (var time = 0; time <= steps.Length; time++)
                clip.Fade(steps[i], time % steps.Length == i ? 1 : 0, time * 0.22f, time * 0.22f);
    }

    private void TruckBayItems()
    {
        // The pliers, chain, key, fuse and oil are the same sculptures that the close-ups put in
        // place, so a change in BayFinds shows in both.
        Item(Spanner, BayFinds.Spanner, turn: 38);
        Item(Chain, BayFinds.Chain.Seen(0, 66));
        Item(SmallKey, BayFinds.SmallKey, turn: 30);
        Item(Fuse, BayFinds.Fuse, turn: -30);
        Item(Pliers, BayFinds.Pliers, turn: 30);
        Item(Lamp, DorricsBicycle.Lamp(isLit: true).Seen(turned: -62, above: 12));       // unlit it looks like a tin
        Item(Dynamo, BayFinds.Dynamo, turn: 24);
        Item(RedCable, BayFinds.RedCable);
        Item(BlackCable, BayFinds.BlackCable.Seen(0, 56));
        Item(Charger, BayFinds.Charger);
        Item(PrivateBox, BayFinds.PrivateBox);
        Item(Pedal, Kit.Finds.PedalWithArm);
        Item(ChargerBox, BayFinds.ChargerBox);
        Item(Oil, BayFinds.Oil(isOpen: false), turn: 14);
    }
}
