/*
 * Lets the player open the locker in the hold and take what hangs in it. AtLocker joins three
 * pictures: the locker as a part of HoldRoom, its closed front from LockerFront, and its inside
 * from LockerView, which lies hidden over the front until the opening step fades it in. NodLock is
 * the keypad on the door and carries the code. LockerView and LockerFront use the same middle and
 * the same scale, so the inside appears where the door was.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_15;

namespace BrindleCove.Content.Pell1.Level15;

public sealed partial class Level15Scene
{
    /// <summary>
    /// Null until AtLocker has run, and null! only quiets the compiler. Whatever reads the lock has
    /// to come after Hold has set up the room.
    /// </summary>
    private Solving nodLock = null!;

    private void AtLocker()
    {
        var gearFar = hold.Part(HoldRoom.LockerGear).Hidden();
        var shutFar = hold.Part(HoldRoom.LockerShut);
        var locker = ZoomShot(7, hold.Area("locker", 1085, 370, 200, 435), LockerFront.Ground);
        var open = StepsIn(13, locker);
        // Ground, duck, helmet and bottles are gathered in one group, so a single fade brings them
        // all in, and none can be reached before the locker is open.
        var gear = locker.Group("what hangs in it").Hidden();
        gear.Part(LockerView.Ground);
        gear.Area(LockerView.Duck).Says("Pell_L15_Duck");
        gear.Collectable(Helmet, LockerView.Helmet);
        gear.Collectable(AirBottles, LockerView.Bottles);
        // The group is shown and set to 0 at once, then rises to 1 between 0.2 and 0.8; without
        // that first fade it would flash up at full strength. Afterwards the far door gives way to
        // the far gear, so the room agrees with the close view.
        open.Automatic().Sounds(HouseSounds.DoorOpen).Plays(1, clip => clip.Show(gear.Object).Fade(gear.Object, 0, until: 0).Fade(gear.Object, 1, 0.2f, 0.8f)).Hides(shutFar).Shows(gearFar);
        locker.Hides(gearFar);
        nodLock = Lock(5, locker, new NodLock(), script.BG_3_Solving_27_solving_Completed, tips: 8).Lacks(Line(32)).Recalls("Pell_L15_Recalls_Caps");
        nodLock.Clue(answered).KnownAs("BG_3_Solving_27_Clue_Completed");
        // The script gets the same lock object as the field, not a second one.
        script.lockerLock = nodLock;
    }
}

/// <summary>A helmet, air, and a hook for a suit that somebody has already taken.</summary>
internal sealed class LockerView() : HoldView(1185, 590, centimetre: 8.6f, above: 4, far: 260)
{
    private static readonly LockerView View = new();
    public static Painting Ground { get; } = View.Background("locker");
    /// <summary>
    /// The duck is a Named detail that only marks an area to click. Helmet and bottles are set
    /// Apart as parts of their own, since they can be taken away.
    /// </summary>
    public static Painting Duck { get; } = View.Detail("duck-in-a-cap");
    public static Painting Helmet { get; } = View.Part("helmet-in-the-locker");
    public static Painting Bottles { get; } = View.Part("air-in-the-locker");

    protected override void Build(Set set)
    {
        var iron = HoldFurniture.Iron;
        set.Shape(c =>
        {
            c.Block(iron.Lit(-0.3f), new(0, 0, -34), new(132, 104, 3), 1);
            foreach (var side in new[] { -1, 1 })
                c.Block(iron, new(side * 64, 0, -14), new(6, 108, 44), 2);
            // The shelf's upper face is at 41.5, and what stands on it is put at 41.6. Move the
            // shelf and those heights must follow.
            c.Block(iron.Lit(-0.1f), new(0, 44, -14), new(126, 5, 42), 1);
            c.Block(iron.Lit(-0.1f), new(0, -47, -14), new(126, 5, 42), 1);
            // Three hooks, and the same three x values return below for the rope, the oilskin and
            // the note.
            foreach (var x in new[] { -38f, 2, 40 })
            {
                c.Ball(HoldFurniture.Gold, new(x, -36, -31), new Vector3(4, 4, 1.4f));
                c.Bend(HoldFurniture.Gold, 1.4f, 1.1f, 0, new(x, -36, -31), new(x, -34, -22), new(x, -38, -19));
            }
            var (hemp, oilskin) = (new Material(new(206, 170, 116), Grain.Cloth, 1.6f, 1), new Material(new(222, 172, 62), Grain.Leather, 1, 0.4f, 0.2f));
            // Four loops from 13 down to 11.5, each 1.6 further forward, so that they lie over
            // each other as a coil.
            for (var i = 0; i < 4; i++)
                c.Ring(hemp.Lit(i % 2 * 0.1f), new(-38 + i % 2, -22 + i, -27 + i * 1.6f), 13 - i * 0.5f, 1.7f);
            // Cross-sections from collar to hem, each with a middle and two half-widths: 5 by 3 at
            // the neck, 21 by 7 at the bottom.
            c.Garment(oilskin, 2, 0, (new(2, -36, -24), 5, 3), (new(2, -30, -24), 15, 5), (new(2, 0, -24), 17, 6), (new(2, 28, -24), 21, 7));
            foreach (var side in new[] { -1, 1 })
                c.Bend(oilskin.Lit(-0.08f), 5, 5.4f, 2, new(2 + side * 13, -28, -22), new(2 + side * 20, -8, -20), new(2 + side * 20, 12, -19));
            c.Bend(oilskin.Lit(-0.24f), 1, 1, 0, new(2, -32, -18), new(3, -4, -16.4f), new(2, 26, -15));
            c.Block(Makings.Paper, new(40, -22, -31.6f), new(22, 15, 1), 0.4f);                               // "Out. Size: hers."
            // The paper's face is at -31.1, so a drawing at -30.8 lies just in front of it.
            using (c.At(40, -22, -30.8f, scale: 0.9f))
            {
                c.Bend(Makings.Dark, 0.4f, 0.4f, 0, new(-3, 5, 0), new(-4.4f, -3, 0), new(0, -5.4f, 0), new(4.4f, -3, 0), new(3, 5, 0));
                c.Ring(Makings.Dark, new(0, -3, 0), 1.5f, 0.3f);
            }
        });
        set.Put(LibraryFurniture.Slippers(new(214, 170, 90)), 42, 41.6f, -10, turn: -10, scale: 0.94f);
        set.Named("duck-in-a-cap", Finds.RubberDuck, 24, 41.6f, -18, turn: 30, scale: 1.2f);
        set.Apart("helmet-in-the-locker", DivingThings.Helmet, -36, 41.6f, -10, turn: 14, scale: 1.2f);
        set.Apart("air-in-the-locker", DivingThings.Air, 0, 41.6f, -15, turn: -8, scale: 1.2f);
    }
}

/// <summary>Grey steel, and the lock in it.</summary>
internal sealed class LockerFront() : HoldView(1185, 590, centimetre: 8.6f, above: 2, far: 400)
{
    public static Painting Ground { get; } = new LockerFront().Background("locker-shut-near");

    protected override void Build(Set set) => set.Shape(c =>
    {
        var iron = HoldFurniture.Iron;
        // The frame is 136 by 130 and the door before it 126 by 122, so a border of 5 at the sides
        // and 4 above and below stays in sight. The door stands 3 further forward.
        c.Block(iron, new(0, 0, -3), new(136, 130, 4), 2.4f);
        c.Block(iron.Lit(0.06f), new(0, 0, 0), new(126, 122, 4), 2.4f);
        for (var i = 0; i < 3; i++)
            c.Block(iron.Lit(-0.4f), new(0, -47 + i * 3, 2), new(56, 1.6f, 1), 0.6f);
        foreach (var side in new[] { -1, 1 })
            for (var i = 0; i < 5; i++)
                c.Ball(iron.Lit(0.2f), new(side * 64, i * 22 - 44, 2), new Vector3(1.7f, 1.7f, 1));
    });
}

/// <summary>How often does the brass captain nod?</summary>
public sealed class NodLock() : Keypad(Code, LevelManager_15.NodLockSolved, hint: 74)
{
    /// <summary>
    /// One digit for each wheel: its length has to match the four wheels of Plate.
    /// </summary>
    public const string Code = "1221";

    /// <summary>A little cap over each wheel.</summary>
    protected override Painting Plate { get; } = PlateOf("nods-plate", ShipLight.Hold, Material.Steel.Lit(0.16f), wheels: 4, (p, _, x, y) => p.PutAt(HoldThings.Cap, x, y + 6, 6.4f, Footing.Lying), floor: new(44, 132, 144), relief: "night-sleep", body: KeypadBody.Round);
}
