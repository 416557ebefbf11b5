/*
 * Furnishes the place before the gate: its air, its ways out, and small things that answer a
 * click. ForestGate makes the four ways hidden and passes them to the methods whose puzzles reveal
 * them, AtGateLock and AtTurnstile.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level23;

// The forest gate: Father's lock with twelve flowers, and an owl that only looks at masks.
public sealed partial class Level23Scene
{
    /// <summary>What is said of noses, before she has her mask and afterwards.</summary>
    private Place unmasked = null!, masked = null!;

    private void ForestGate()
    {
        Air(gate, GateSounds.Air);
        var (toInn, toWaggon) = (gate.Way("to the inn", inn, 790, 420, 170, 330).Hidden(), gate.Way("to the waggon", waggon, 990, 460, 160, 290).Hidden());
        var (toPlatform, backDoor) = (gate.Way("to the cable car", platform, 1510, 430, 110, 370).Hidden(), inn.Way("back door", platform, 1540, 450, 190, 430).Hidden());
        TapDecoration(gate.Part(ForestGateRoom.Lanterns).Refuses("Pell_L23_LanternsHang"), ShakeEffect.ShakeRotation, InterfaceSounds.WoodKnock);
        var pea = SKPointI.Round(ForestGateRoom.LitWindow);
        gate.Area("lit window", pea.X - 40, pea.Y - 40, 80, 76).Says(Line(61));
        (unmasked, masked) = (gate.Group("without a mask"), gate.Group("with a mask"));
        // Only one group may show at a time, since their areas lie on the same spots with
        // different words.
        masked.Hidden();
        unmasked.Area("crossed-out nose", 1726, 480, 110, 110).Says(Line(63));
        masked.Area("crossed-out nose, again", 1726, 480, 110, 110).Says("Pell_L23_Beak");
        foreach (var x in new[] { 570, 1290 })
            gate.Area($"hollow at {x}", x, 540, 70, 76).Says("Pell_L23_Hollow");
        gate.Area("lamp with a green hat", 1526, 400, 90, 60).Says("Pell_L23_GreenLamp");
        BesideTheOak();
        AtGateLock(toInn, toWaggon);
        AtOwl();
        AtTurnstile(toPlatform, backDoor);
    }

    /// <summary>
    /// Registers what can be carried away from here: AtOwl hands out the card, BesideTheOak the
    /// berries.
    /// </summary>
    private void ForestGateItems()
    {
        Item(Strawberries, ForestGateClay.Strawberries);
        Item(GuestCard, ForestGateClay.GuestCard, turn: -12);
    }
}
