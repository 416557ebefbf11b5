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
        vault.Area("three hooks", VaultRoom.HooksAt).Says("Pell_L20_Hooks");
        vault.Area("sleeping gate", VaultRoom.GateAt).Says("Pell_L20_Gate");
        vault.Area("luggage of others", 1636, 670, 200, 200).Says("Pell_L20_Luggage");
        vault.Area("poster of the coast", VaultRoom.PosterAt).Says("Pell_L20_Sundays");
        Air(vault, VaultSounds.Air);
        AtWaitingBench();
        AtFuseBox();

        Thing[] rings = [.. VaultRoom.Rings.Select(ring => vault.Part(ring))];
        foreach (var (ring, painting, angle) in rings.Zip(VaultRoom.Rings, [-68f, 120, -135]))
        {
            TurnsAbout(ring, painting, VaultRoom.Axle);
            ring.Object.LocalAngle = angle;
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
        AtIronCurtain(vault.Part(VaultRoom.Curtain), hooks);
        Whistles();

        last.Drop(Storm, eye).Says(Line(63)).Sounds(VaultSounds.LightGoesIn).Plays(1.6f, clip => clip.Appear(light, 0.1f, 1.2f)).Hides(eye).ThenNext();
        last.Automatic().Plays(7, clip =>
        {
            foreach (var (i, ring) in rings.Index())
                clip.At(0.3f + i * 1.9f, Sound(VaultSounds.RingTurns).Play).Turn(ring, 0, 0.3f + i * 1.9f, 2.2f + i * 1.9f, Ease.InOutSine).At(2.1f + i * 1.9f, Sound(VaultSounds.RingStops).Play);
        }).Completed.Calls(script.ShowTask3Completed);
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
