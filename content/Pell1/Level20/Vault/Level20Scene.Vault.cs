using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level20;

// The vault: luggage goes first, then the traveller, then a light.
public sealed partial class Level20Scene
{
    private void Vault()
    {
        vault.Way("back to the radio room", radio, VaultRoom.WayBack.Left, VaultRoom.WayBack.Top, VaultRoom.WayBack.Width, VaultRoom.WayBack.Height);
        vault.Area("sign beside the door", VaultRoom.Enter).Says(Line(58));
        vault.Area("sign above the bench", VaultRoom.Wait).Says(Line(55));
        vault.Area("three hooks", VaultRoom.HooksAt).Says("Pell_L20_Hooks").Refuses("Pell_L20_CurtainFirst", OctopusTag, BirdTag, GorillaTag);
        var (sleeps, waits) = (vault.Area("sleeping gate", VaultRoom.GateAt).Says("Pell_L20_Gate"), vault.Area("gate that waits for luggage", VaultRoom.GateAt).Says(Line(59)).Hidden());
        vault.Area("luggage of others", 1636, 670, 200, 200).Says("Pell_L20_Luggage", "Pell_L20_Luggage_1");
        vault.Area("poster of the coast", VaultRoom.PosterAt).Says("Pell_L20_Sundays", "Pell_L20_Sundays_1");
        Air(vault, VaultSounds.Air);
        AtWaitingBench();
        AtFuseBox();

        var rings = VaultRoom.Rings.Select(ring => (Found: vault.Part(ring), Home: vault.Part(ring).Hidden())).ToArray();
        foreach (var (ring, painting, angle) in rings.Zip(VaultRoom.Rings, [-68f, 120, -135]))
        {
            TurnsAbout(ring.Found, painting, VaultRoom.Axle);
            ring.Found.Object.LocalAngle = angle;
        }
        var lids = vault.Part(VaultRoom.EyeShut);
        var shut = vault.Area("shut eye", VaultRoom.DoorAt).Says(Line(72)).Refuses(Line(72));
        var open = vault.Group("open eye").Hidden();
        open.Part(VaultRoom.EyeOpen);
        var eye = open.Area("eye", VaultRoom.EyeAt).Says(Line(63));
        var last = StepsIn(29, open);
        var light = vault.Part(VaultRoom.EyeLit).Hidden();

        var gate = AtTicketGate(lids, shut, open);
        var hooks = AtLuggageHooks(gate);
        AtIronCurtain(vault.Part(VaultRoom.Curtain), hooks).Hides(sleeps).Shows(waits);
        Whistles();

        var turning = vault.Group("rings that can be turned").Hidden();
        last.Drop(Storm, eye).Says(Line(63)).Sounds(VaultSounds.LightGoesIn).Plays(1.6f, clip => clip.Appear(light, 0.1f, 1.2f)).Hides(eye).Shows(turning).Completed.Says("Pell_L20_Rings");
        TurnTheRings(turning, rings);
    }

    /// <summary>The light has loosened them. From the rim to the eye, each goes home by hand.</summary>
    private void TurnTheRings(Place turning, (Thing Found, Thing Home)[] rings)
    {
        const float seconds = 2.1f;
        var home = StepsIn(35, turning, inOrder: true);
        Thing[] touches = [.. rings.Select((_, i) => turning.Area($"ring {i} to be turned", VaultRoom.DoorAt))];
        foreach (var (i, (found, isHome)) in rings.Index())
        {
            var step = home.Click(touches[i]).Plays(seconds, clip => clip.At(0, Sound(VaultSounds.RingTurns).Play).Turn(found, 0, 0, seconds - 0.1f, Ease.InOutSine).At(seconds - 0.2f, Sound(VaultSounds.RingStops).Play))
                .Hides(touches[i], found).Shows(isHome);
            if (i + 1 < rings.Length)
                step.Shows(touches[i + 1].Hidden());
        }
        home.Steps[^1].Completed.Calls(script.ShowTask3Completed);
    }

    /// <summary>Behind the door, all four notes, every now and then, and very soft.</summary>
    private void Whistles()
    {
        var whistle = Sound(FourNotes.Whistled);
        whistle.Volume = 0.45f;
        var behind = vault.Group("somebody whistles").Object.Add<Animator>();
        behind.Entry = "whistles";
        behind.Clip("whistles", 20).Looping().At(2.5f, whistle.Play);
    }

    private void VaultItems()
    {
        Item(Valve, VaultClay.Valve, turn: 12);
    }
}
