/*
 * Runs the close-up of the cuckoo clock, from the watch key to the pen drive. The first step winds
 * the clock and then uncovers an area over the minute hand; the second, a click there, sets the
 * hand upright, opens the hatch and brings out the drive. CuckooClock paints the ground and the
 * movable pieces as separate parts, built round one dial centre, so they can appear and vanish
 * over the ground in the right place.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level02;

public sealed partial class Level02Scene
{
    private void AtCuckooClock()
    {
        var called = surgery.Part(SurgeryRoom.CuckooOut).Hidden();
        var clock = ZoomShot(32, surgery.Area("cuckoo clock", 652, 124, 122, 210), CuckooClock.Ground);
        var steps = StepsIn(29, clock, inOrder: true);
        var cuckoo = clock.Part(CuckooClock.Cuckoo).Hidden();
        var drive = clock.Collectable(PenDrive, CuckooClock.PenDrive).Hidden();
        clock.Part(CuckooClock.Hole);
        var hole = clock.Part(CuckooClock.Hole);
        var atTen = clock.Part(CuckooClock.Hand);
        var atNoon = clock.Part(CuckooClock.HandUp).Hidden();
        var key = clock.Part(CuckooClock.Key).Hidden();
        var hand = clock.Area("minute hand", 520, 400, 220, 220).Hidden();
        // The key is seen only while the clip runs: in by 0.2 s, the gears again at 0.5, fading
        // from 0.9. The minute hand can't be clicked before this step shows its area.
        steps.Drop(WatchKey, CuckooClock.Hole).Says(Line(37)).Sounds(HouseSounds.GearTurns)
            .Plays(1.1f, clip => clip.Appear(key, until: 0.2f).At(0.5f, Sound(HouseSounds.GearTurns).Play).Vanish(key, 0.9f))
            .Hides(hole).Shows(hand).Completed.Says(Line(60));
        // One hand fades out while the other fades in over the same 0.4 s. The cuckoo and its call
        // start at 0.7, the drive at 0.9, when the cuckoo is fully there. Hiding the area prevents
        // a second click, and `called` brings the change into the surgery.
        steps.Click(hand).Sounds(HouseSounds.LockNotch)
            .Plays(1.4f, clip => clip.Vanish(atTen, until: 0.4f).Appear(atNoon, until: 0.4f).Appear(cuckoo, 0.7f, 0.9f)
                .Appear(drive, 0.9f).At(0.7f, Sound(HouseSounds.Owl).Play))
            .Hides(hand).Shows(called);
    }
}

/// <summary>The cuckoo clock. It has run down; on the hour the cuckoo comes out.</summary>
internal sealed class CuckooClock() : SmallSet(SurgeryLight.Surgery, centimetre: 13.6f, above: 3, far: 130)
{
    /// <summary>Where the middle of its dial is.</summary>
    private const float X = 0, Y = 7;

    private static readonly CuckooClock View = new();
    public static Painting Ground { get; } = View.Background("cuckoo-clock");
    public static Painting Hole { get; } = View.Part("cuckoo-clock-hole");
    public static Painting Key { get; } = View.Part("cuckoo-clock-key");
    public static Painting Hand { get; } = View.Part("cuckoo-clock-hand");
    public static Painting HandUp { get; } = View.Part("cuckoo-clock-hand-up");
    public static Painting Cuckoo { get; } = View.Part("cuckoo-clock-cuckoo");
    public static Painting PenDrive { get; } = View.Part("cuckoo-clock-pen-drive");

    protected override void Behind(Painter p) => p.Shape(Whole, SurgeryMaterials.Cream.Lit(-0.3f));

    protected override void Build(Set set)
    {
        set.Shape(c => c.Block(SurgeryMaterials.Cream.Lit(-0.12f), new(0, 0, -4), new(140, 100, 4), 0.2f));
        set.Put(WallClocks.Small[1], -37, -15, 1, roll: -4, scale: 1.1f);
        set.Put(WallClocks.Small[0], -39, 17, 1, roll: 5, scale: 1.1f);
        set.Put(WallClocks.Small[4], 38, -14, 1, roll: 3, scale: 1.1f);
        set.Put(WallClocks.Small[3], 37, 18, 1, scale: 1.1f);
        Add(set, null, c =>
        {
            c.CuckooCase();
            // The hour hand is part of the ground, so neither step moves it. 0.514 of twelve hours
            // is about 6.17, ten past six, which agrees with the minute hand's first place at a
            // sixth of a turn.
            c.CuckooHand(0.514f, isHour: true);
        });
        // The shut hatch is in the ground; the open one further down is a part that appears over
        // it.
        Add(set, null, c => c.Hatch(isOpen: false));
        Add(set, "cuckoo-clock-hole", c =>
        {
            c.Ring(Material.Brass, new(2.6f, 4.8f, 14.6f), 1.3f, 0.45f);
            c.Block(Makings.Dark, new(2.6f, 4.8f, 14.5f), new(1.3f, 1.3f, 0.6f), 0.1f);
        });
        Add(set, "cuckoo-clock-key", c =>
        {
            // The shaft starts at the same 2.6 and 4.8 as the hole above. Move them together, or
            // the key misses the hole.
            c.Rod(Material.Brass, 0.7f, 0.7f, 0, new(2.6f, 4.8f, 14), new(2.6f, 4.8f, 20));
            foreach (var side in new[] { -1, 1 })
                c.Ring(Material.Brass, new(2.6f + side * 2.1f, 4.8f - side * 0.5f, 20), 1.7f, 0.55f);
            c.Chain(Material.Brass.Lit(0.1f), 0.6f, new(5.6f, 5.6f, 20), new(7, 10, 18), new(7.6f, 15, 17));
        });
        Add(set, "cuckoo-clock-hand", c => c.CuckooHand(1 / 6f, isHour: false));
        Add(set, "cuckoo-clock-hand-up", c => c.CuckooHand(0, isHour: false));
        Add(set, "cuckoo-clock-cuckoo", c => c.Hatch(isOpen: true));
        Add(set, "cuckoo-clock-pen-drive", c =>
        {
            using (c.At(0.6f, -23.4f, 27, roll: 12, scale: 0.42f))
                c.Put(OriskasThings.PenDrive);
        });
    }

    /// <summary>
    /// Without a name the shape goes into the ground, with one into the part of that name. The name
    /// must match the string given to View.Part. Both ways use X and Y, which keeps parts and
    /// ground aligned.
    /// </summary>
    private static void Add(Set set, string? name, Action<Clay> shape)
    {
        if (name is null)
            set.Put(new(shape), X, Y, 0);
        else
            set.Apart(name, new(shape), X, Y, 0);
    }
}
