using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level20;

// The vault: luggage goes first, then the traveller, then a light.
public sealed partial class Level20Scene
{
    private Solving journeys = null!;

    private void Vault()
    {
        vault.Way("back to the radio room", radio, 200, 350, 130, 500);
        vault.Area("sign above the door", 760, 120, 440, 50).Says(Line(58));
        ZoomShot(38, vault.Area("bench", 360, 690, 240, 190), Blank.View("bench-view")).Greets(Line(55)).Collectable(Token, Blank.Part("token-in-the-bench"));

        var fuses = ZoomShot(39, vault.Area("fuse box", 380, 330, 170, 250), Blank.View("fuse-view"));
        StepsIn(31, fuses).Drop(SquareKey, Blank.Part("square-hole", 100)).Says(Line(56))
            .Shows(fuses.Collectable(Valve, Blank.Part("valve", 400, 400)).Hidden(), fuses.Collectable(Valve, Blank.Part("second-valve", 700, 400)).Hidden());

        // The door, and before it an iron curtain.
        var shut = vault.Area("shut eye", 700, 180, 560, 640).Says(Line(72)).Refuses(Line(72));
        var open = vault.Group("open eye");
        open.Hidden();
        var eye = open.Area("eye", 890, 400, 180, 180).Says(Line(63));
        var last = StepsIn(29, open);
        var gate = ZoomShot(43, vault.Area("ticket gate", 1320, 620, 170, 200).Hidden(), Blank.View("gate-view"));
        var hooks = ZoomShot(42, vault.Area("luggage hooks", 1300, 420, 230, 170).Hidden(), Blank.View("hooks-view"));
        var curtain = ZoomShot(40, vault.Area("curtain", 700, 180, 560, 640), Blank.View("curtain-view"));
        var lift = StepsIn(26, curtain);
        var crank = curtain.Part(Blank.Part("crank")).Hidden();
        var wheels = new JourneyKeypad();
        journeys = Wheels(5, curtain, view: 41, wheels, lift.Automatic().Shows(crank), script.BG6NumberSolvingCompleted).Lacks("Pell_L20_NoDot");
        Zoom(41).Greets(Line(57));
        script.BG6Numbersolving = wheels.Board;
        lift.Click(crank).Hides(crank, curtain).Shows(hooks).ThenCloses();

        var hang = StepsIn(28, hooks);
        foreach (var (i, tag) in new[] { OctopusTag, BirdTag, GorillaTag }.Index())
            hang.Drop(tag, Blank.Part($"hook-{i}", 200 + i * 300)).Says(Line(59)).Refuses(Line(71), OctopusTag, BirdTag, GorillaTag).Started.Calls(script.HangTag);
        hang.Automatic().Hides(hooks).Shows(gate).ThenCloses(1.5f).Started.Says(Line(60));

        StepsIn(30, gate).Drop(Ticket, Blank.Part("slot")).Says(Line(61)).Hides(gate, shut).Shows(open).ThenCloses().Started.Says(Line(62));

        last.Drop(Storm, eye).Says(Line(63)).Hides(eye).ThenNext();
        last.Automatic().Completed.Calls(script.ShowTask3Completed);
    }

    private void VaultItems()
    {
        Item(Valve, Blank.Icon("Valve"));
    }
}
