/*
 * Puts the vault together and ties its locks into one chain: curtain, hooks, ticket gate, eye,
 * rings. Each lock is handed the places it has to reveal, so the later ones are made first and
 * passed back to the earlier. Places that change their answer exist twice on the same spot, one of
 * them hidden, and a step swaps them.
 */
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

        // Made here but filled further down, because the field rings is set only by
        // AtRingsOfTheDoor.
        var ringsAfar = vault.Group("rings of the door from afar");
        var lids = vault.Part(VaultRoom.EyeShut);
        var shut = vault.Area("shut eye", VaultRoom.DoorAt).Says(Line(72)).Refuses(Line(72));
        var open = vault.Group("open eye").Hidden();
        open.Part(VaultRoom.EyeOpen);
        var rim = open.Area("rim of the eye", VaultRoom.DoorAt).Says(Line(63));
        var eye = open.Area("eye", VaultRoom.EyeAt).Says(Line(63));
        var last = StepsIn(29, open);
        last.AlsoOn(rim);
        var light = vault.Part(VaultRoom.EyeLit).Hidden();
        var turning = AtRingsOfTheDoor(light);
        ringsAfar.FromAfar(526, 143, 908, rings);

        // The order is fixed by what is passed on: the hooks reveal the gate, and the curtain
        // reveals the hooks.
        var gate = AtTicketGate(lids, shut, open);
        var hooks = AtLuggageHooks(gate);
        AtIronCurtain(vault.Part(VaultRoom.Curtain), hooks).Hides(sleeps).Shows(waits);
        Whistles();

        // The light belongs to the vault and not to the open eye, so it can still pulse when the
        // rings are solved.
        last.Drop(Storm, eye).Says(Line(63)).Sounds(VaultSounds.LightGoesIn).Plays(1.6f, clip => clip.Appear(light, 0.1f, 1.2f)).Hides(eye, rim).Shows(turning).Completed.Says("Pell_L20_Rings");
    }

    /// <summary>Behind the door, all four notes, every now and then, and very soft.</summary>
    private void Whistles()
    {
        var whistle = Sound(FourNotes.Whistled);
        whistle.Volume = 0.45f;
        var behind = vault.Group("somebody whistles").Object.Add<Animator>();
        behind.Entry = "whistles";
        // It loops every 20 seconds, so the whistle comes at 2.5, 22.5, 42.5 and so on. Entry has
        // to name this very clip.
        behind.Clip("whistles", 20).Looping().At(2.5f, whistle.Play);
    }

    private void VaultItems()
    {
        // One picture serves both valves of the fuse box, since they are collected as the same
        // item.
        Item(Valve, VaultClay.Valve, turn: 12);
    }
}
