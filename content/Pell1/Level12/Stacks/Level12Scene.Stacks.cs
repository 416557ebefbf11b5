/*
 * Furnishes the stacks room: Stacks sets up the globe, the snoring book and the plain spots
 * itself, then leaves the larger ones to a method each.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level12;

// A gorge of books with an owl in its bottom. The bronze door behind it is for readers only.
public sealed partial class Level12Scene
{
    /// <summary>
    /// Null until AtOwl has run, which Stacks calls after the cupboard and the tube.
    /// </summary>
    private Thing owl = null!;

    private void Stacks()
    {
        Air(stacks, LibrarySounds.Pages);
        AtReadersDesk();
        var globe = stacks.Part(StacksRoom.GlobeMap).Refuses("Pell_L12_Globe").Sounds(HouseSounds.GearTurns);
        globe.Clicked.Calls(script.Triggerclick);
        script.Triggeranim = globe.Object.Add<Animator>();
        // A full turn of 360 ends where it began, so the globe can spin again without a jump.
        script.Triggeranim.Clip("1", 2.4f).Spin(globe, 360, ease: Ease.OutQuad);
        foreach (var (x, y, width, height) in new[] { (500, 90, 280, 220), (1110, 90, 180, 330), (1360, 80, 240, 170) })
            stacks.Area($"books at {x}", x, y, width, height).Says("Pell_L12_Stacks");
        TapDecoration(stacks.Part(StacksRoom.SnoringBook).Says("Pell_L12_Snores_0", "Pell_L12_Snores_1"),
            ShakeEffect.Shakeposition, HouseSounds.Cloth);
        stacks.Area("slit of sky", 850, 0, 230, 170).Says("Pell_L12_Sky");
        AtCardDrawers();
        AtCupboard();
        CorkedTube();
        AtOwl();
        AtLadder();
        AtPicnic();
    }
}
