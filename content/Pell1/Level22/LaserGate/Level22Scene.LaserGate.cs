using BrindleCove.Content.Kit;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level22;

// The laser gate: a soup board with three lamps, and a beam that can be sent to the bell. Once the van is there, nobody guards anything but his bowl.
public sealed partial class Level22Scene
{
    private void LaserGate()
    {
        gate.Way("back to the fence", fence, LaserYard.WayBackAt.Left, LaserYard.WayBackAt.Top, LaserYard.WayBackAt.Width, LaserYard.WayBackAt.Height);
        Thing[] lamps = [.. LaserYard.Lamps.Select(lamp => gate.Part(lamp).Hidden())];
        gate.Part(LaserYard.Door);
        gate.Part(LaserYard.LeverGuard);
        Fans(gate.Part(LaserYard.HungryGuard[0]), gate.Part(LaserYard.HungryGuard[1]));
        var threads = gate.Part(LaserYard.Beams);
        Breathes(threads);
        var beams = gate.Area("beams", LaserYard.BeamsAt).Says(Line(8)).Refuses(Line(76), Bowl);

        var quiet = gate.Group("what is heard before soup");
        Air(quiet, GateSounds.Beams);
        Music(SoupMusic.NightWatch, fadeSeconds: 2).SetParent(quiet, keepPlace: false);
        foreach (var (name, place) in new[] { ("Crate", LaserYard.CrateAt), ("Parking", LaserYard.VanAt), ("Door", LaserYard.DoorAt), ("Lever", LaserYard.LeverAt), ("Deckchair", LaserYard.DeckchairAt) })
            quiet.Area($"{name} behind the beams", place).Says($"Pell_L22_Yard_{name}").Refuses(Line(76), Bowl);
        quiet.Area("soup board", LaserYard.BoardAt).Says(Line(7));
        quiet.Area("barracks", LaserYard.BarracksAt).Says("Pell_L22_Yard_Windows");
        var served = gate.Group("what is said after soup").Hidden();
        served.Area("soup board that kept its word", LaserYard.BoardAt).Says("Pell_L22_Board_Later");
        served.Area("empty barracks", LaserYard.BarracksAt).Says("Pell_L22_Windows_Later");

        AtRecipe();
        AtWashingUp();
        AtCoat();
        DutySheetNear();
        AtLaserPost(lamps[2]);
        AtSoupCupboard(lamps[0], lamps[1]);

        var van = gate.Group("behind the soup van").Hidden();
        script.VanIsThere.Hides(beams, threads, quiet).Shows(van, served);
        Gift(Soup);
        BehindTheVan(van);
    }

    private void BehindTheVan(Place van)
    {
        Air(van, GateSounds.Spoons);
        Music(SoupMusic.SoupIsServed, fadeSeconds: 1).SetParent(van, keepPlace: false);
        van.Part(SoupYard.Ground);
        van.Area("soup van", LaserYard.VanAt).Says(Line(10), "Pell_L22_OwnBowls").Refuses(Line(58), Soup);
        van.Area("queue", LaserYard.QueueAtVan).Talks().Says("Pell_L22_Queue", "Pell_L22_Queue_1").Refuses(Line(58), Soup);
        AtCentreDoor(van);
        AtHungryGuard(van);
    }

    /// <summary>Light comes and goes, so thin is it.</summary>
    private static void Breathes(Thing light)
    {
        var idle = light.Object.Add<Animator>();
        idle.Entry = "breathes";
        idle.Clip("breathes", 2.8f).Looping().Fade(light, 0.62f, until: 1.4f, ease: Ease.InOutSine).Fade(light, 1, ease: Ease.InOutSine);
    }

    private void LaserGateItems()
    {
        Item(Knife, GateFinds.Knife, turn: 30);
        Item(Tap, GateFinds.Tap);
        Item(DutySheet, GateFinds.DutySheet);
        Item(Chip, GateFinds.Chip);
        Item(Bowl, GateFinds.Bowl);
        Item(Soup, GateFinds.Soup);
    }
}
