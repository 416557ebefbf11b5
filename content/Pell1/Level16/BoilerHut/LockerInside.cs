/*
 * Puts a code lock on the grey locker and paints what is seen of it from near. AtLocker opens the
 * zoom, then gives the lock the steps that swap the shut door for the open one and bring out the
 * ice pick. The pick is painted apart from the ground, so that it can stay hidden at first and be
 * taken later.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level16;

public sealed partial class Level16Scene
{
    /// <summary>
    /// Null until AtLocker has run, so whatever reads it has to come later.
    /// </summary>
    private Solving tracks = null!;

    private void AtLocker()
    {
        var (shut, open) = (hut.Part(BoilerHutRoom.LockerShut), hut.Part(BoilerHutRoom.LockerOpen).Hidden());
        var locker = ZoomShot(12, hut.Area("grey-locker", BoilerHutRoom.LockerShut.Area), LockerInside.Ground);
        var pick = locker.Collectable(IcePick, LockerInside.IcePick).Hidden();
        tracks = Lock(0, locker, new TracksKeypad(), StepsIn(9, locker).Automatic().Sounds(HouseSounds.DoorOpen).Hides(shut).Shows(open, pick)).Lacks("Pell_L16_NoCode_Tracks").Recalls("Pell_L16_Recalls_Tracks");
        tracks.Clue(Step(10, 0)).KnownAs("L16Bg2NumClueView");
    }
}

/// <summary>Whoever owns it skates, reads, and has brought one tool for each.</summary>
internal sealed class LockerInside() : HutView(560, 620, centimetre: 12, above: 4, far: 170)
{
    /// <summary>
    /// Must stay above Ground and IcePick: static initialisers run from top to bottom, and both
    /// call it.
    /// </summary>
    private static readonly LockerInside View = new();
    public static Painting Ground { get; } = View.Background("locker-inside");
    public static Painting IcePick { get; } = View.Part("ice-pick-on-its-hook");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Case(HutClay.Grey, new(0, 0, -22), new(98, 70, 46), 3);
            c.Block(HutClay.Grey.Lit(0.1f), new(-26, 2, -22), new(40, 2, 40), 0.6f);
            c.Block(HutClay.Grey.Lit(0.1f), new(-5, 0, -22), new(2, 62, 40), 0.6f);
            c.Rod(Material.Steel, 1, 1, 0, new(22, -28, -40), new(22, -24, -22), new(22, -22, -18));
        });
        set.Put(Finds.Skate, -34, 31, -14, 20, scale: 0.8f);
        set.Put(Finds.Skate, -17, 31, -20, 40, scale: 0.8f);
        set.Put(Finds.Books, -34, 1, -18, 14, scale: 0.9f);
        set.Put(Finds.Honey, -14, 1, -16, scale: 0.8f);
        set.Put(Finds.Scarf, 38, 31, -22, -20, scale: 0.9f);
        set.Put(Finds.Picture, 8, 31, -30, 14, scale: 0.7f);
        // Bears the name that IcePick asks for; change both together.
        set.Apart("ice-pick-on-its-hook", HutFinds.IcePick, 22, 12, -14, roll: 4, scale: 1.2f);
    }
}
