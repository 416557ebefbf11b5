/*
 * Runs the last stretch of the level at the iron door: opening the key box, clamping the key
 * machine, cutting a new key and turning it in the lock. AtIronDoor first creates the parts, most
 * of them hidden, and then the steps that show and hide them; finally it calls MendOldKey for the
 * panel of the old key. IronDoorView models the door around three anchor points, Shelf, Lock and
 * Box, and supplies the loose parts by name. Turning the new key clears the old one away, closes
 * the close views and starts the end cutscene.
 */
using System.Numerics;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtIronDoor()
    {
        var boxInRoom = backDoor.Part(BackDoorRoom.KeyBoxOpen).Hidden();
        var machineInRoom = backDoor.Part(BackDoorRoom.MachineInTheClamp).Hidden();
        var door = ZoomShot(47, backDoor.Area("iron door", 650, 100, 670, 636), IronDoorView.Ground).Stays();
        // Serves as a switch: the greeting is tied to this group, and the group is hidden once the
        // machine is in the clamp.
        Thing keyless = door.Group("no key yet");
        door.Greets(Line(59), of: keyless);
        // The door itself takes neither the old key nor a loose tooth, and answers each with a
        // line of its own.
        door.Refuses("Pell_L10_BurstKey", OldKey).Refuses("Pell_L10_OneTooth", Tooth);
        var clamp = StepsIn(28, door);
        var box = StepsIn(34, door);
        var cut = StepsIn(27, door);
        var old = door.Collectable(OldKey, IronDoorView.OldKey).Hidden();
        var lid = door.Part(IronDoorView.KeyBox);
        // The old key lies behind the lid from the start but stays hidden until this click, so it
        // can't be taken through the closed box.
        box.Click(lid).Sounds(InterfaceSounds.BrassLatch).Plays(0.5f, clip => clip.Show(old).Vanish(lid))
            .Shows(boxInRoom);
        var machine = door.Part(IronDoorView.Machine).Hidden();
        clamp.Drop(KeyMachine, IronDoorView.Clamp).Says(Line(60)).Sounds(HouseSounds.MetalClang)
            .Plays(0.4f, clip => clip.Appear(machine)).Shows(machineInRoom).Hides(keyless);

        AtKeyMachine(machine);

        var atWork = door.Part(IronDoorView.MachineAtWork).Hidden();
        var sparks = door.Part(IronDoorView.Sparks).Hidden();
        var key = door.Part(IronDoorView.NewKey).Refuses("Pell_L10_PassedOn", OldKey).Hidden();
        cut.Automatic().Sounds(PensionSounds.Cutting).Plays(4.2f, clip =>
        {
            clip.Show(atWork).Hide(machine).Show(sparks);
            // Even rounds flare up and lean one way, odd rounds dim and lean back. A lean takes
            // 0.18 of a round of 0.19, so leans never overlap. The last round, i = 16, ends at
            // 3.04 + 0.18 = 3.22, before the settling at 3.4; one more would end at 3.41 and run
            // into it.
            for (var i = 0; i < 17; i++)
                clip.Fade(sparks, i % 2 == 0 ? 1 : 0.2f, i * 0.19f, i * 0.19f + 0.12f)
                    .Turn(atWork, i % 2 == 0 ? 0.8f : -0.8f, i * 0.19f, i * 0.19f + 0.18f);
            // Brings the machine upright and puts out the sparks before the key appears, which is
            // done at 4.1 of 4.2. The Hides and Shows after the clip name what the step leaves
            // behind.
            clip.Fade(sparks, 0, 3.4f, 3.5f).Turn(atWork, 0, 3.4f, 3.5f).Appear(key, 3.5f, 4.1f);
        }).Hides(sparks, keyless, machine).Shows(atWork, key).Completed.Says("Pell_L10_NewKey");
        // The lock sounds at 0.8, the moment the key stops turning.
        var turn = cut.Click(key).Sounds(HouseSounds.KeyInLock)
            .Plays(1, clip => clip.Turn(key, -90, 0.1f, 0.8f, Ease.InOutSine).At(0.8f, Sound(HouseSounds.LockOpens).Play));
        turn.Started.Calls(script.ShowTaskThreeCompleted).Says(Line(65));
        // The managers are looked up while this method runs and not when the key turns, so both
        // must exist by then. The close views are shut before the cutscene is started.
        turn.Completed.Calls(Hub.InventoryObjectManager!.RemoveInventoryObject, OldKey)
            .Calls(Hub.ZoomShotManager!.CloseAllZoomShots).Calls(script.BG6_EndCutscenePlay);

        MendOldKey();
    }
}

/// <summary>The iron door from near: a lock with a swallow, a clamp on a shelf at its left, a key box at its right.</summary>
internal sealed class IronDoorView() : SmallSet(PensionLight.BackDoor, centimetre: 11.4f, above: 9, far: 150)
{
    /// <summary>
    /// Stands above the paintings because static members are set in the order in which they are
    /// written.
    /// </summary>
    private static readonly IronDoorView View = new();
    public static Painting Ground { get; } = View.Background("iron-door-view");
    public static Painting OldKey { get; } = View.Part("iron-door-old-key");
    public static Painting KeyBox { get; } = View.Part("iron-door-key-box");
    public static Painting Machine { get; } = View.Part("iron-door-machine");
    public static Painting MachineAtWork { get; } = View.Part("iron-door-machine-at-work");
    public static Painting Sparks { get; } = View.Part("iron-door-sparks");
    public static Painting NewKey { get; } = View.Part("iron-door-new-key");

    /// <summary>
    /// In pixels of the picture, unlike Shelf below, which is in units of the model. Moving the
    /// shelf means moving this drop area and the sparks by hand.
    /// </summary>
    public static readonly SKRectI Clamp = SKRectI.Create(50, 340, 430, 330);

    /// <summary>
    /// Middles of the shelf board, the lock plate and the key box. Fittings and loose parts are
    /// placed relative to them, so a group moves as one.
    /// </summary>
    private static readonly Vector3 Shelf = new(-29, 16, 11), Lock = new(5, 4, 3), Box = new(34, 3, 5);

    protected override void Behind(Painter p) => p.Shape(Whole, PensionLight.Rust.Lit(-0.4f));

    protected override void Build(Set set)
    {
        var (rust, iron) = (PensionLight.Rust, Material.Iron.Lit(0.1f));
        set.Shape(c =>
        {
            c.Block(rust, new(0, 0, -5), new(130, 100, 10), 2);
            foreach (var y in new[] { -27.6f, 28.4f })
            {
                c.Block(rust.Lit(0.16f), new(0, y, 0.4f), new(130, 8, 2.6f), 0.9f);
                for (var i = -4; i <= 4; i++)
                    c.Ball(iron.Lit(0.2f), new(i * 13, y, 1.8f), new Vector3(1.8f, 1.8f, 1.2f));
            }
            // The lower edge of its pane: the porch lamp burns behind it.
            c.Ring(rust.Lit(0.2f), new(5, -45, 0.6f), 17, 3);
            // The turned profile is a flat disc around an upright axis; the nod of 90 degrees
            // makes it face the viewer. Its radius of 16 fits inside the ring of 17.
            using (c.At(5, -45, 0, nod: 90))
                c.Turned(new(new(255, 214, 120), Grain.None) { Glow = 0.8f }, "M0 0L16 0L16 1L0 1Z", 0.2f);
        });
        set.Shape(c =>
        {
            c.Block(Brass, Lock, new(21, 31, 3), 3);
            c.Ring(Brass.Lit(0.1f), Lock + new Vector3(0, 6, 1.4f), 5.4f, 1);
            foreach (var (x, y) in new[] { (-1, -1), (1, -1), (-1, 1), (1, 1) })
                c.Screw(Lock + new Vector3(x * 8, y * 13, 1.6f), 1.1f);
            // The same swallow outline is pressed into the flap over the old key, which links that
            // key to this lock.
            using (c.At(Lock.X, Lock.Y - 7, Lock.Z + 1.6f, 0, 0, 30, 0.09f))
                c.Cut(Makings.Dark, Engraving.SwallowOutline, 7, 1);
            // The ball and the tapering slot below it make up the keyhole. The new key enters at
            // Lock.Y + 5, so the two have to be moved together.
            c.Ball(Makings.Dark, Lock + new Vector3(0, 4.6f, 1.2f), new Vector3(2.2f, 2.2f, 0.7f));
            c.Cut(Makings.Dark,
                $"M{Lock.X - 0.9f} {Lock.Y + 5}L{Lock.X + 0.9f} {Lock.Y + 5}"
                    + $"L{Lock.X + 1.7f} {Lock.Y + 9.6f}L{Lock.X - 1.7f} {Lock.Y + 9.6f}Z",
                9.4f, 0.3f);
        });
        set.Shape(c =>
        {
            c.Block(iron.Lit(0.1f), Shelf, new(43, 2.6f, 20), 0.9f);
            foreach (var side in new[] { -1, 1 })
            {
                // The loop makes both ends at once: a bracket under the board, and a jaw on top of
                // it with a pin through it.
                c.Bend(iron, 1.4f, 1.4f, 0, new(Shelf.X + side * 16, Shelf.Y + 1, 18), new(Shelf.X + side * 16, Shelf.Y + 4, 8),
                    new(Shelf.X + side * 16, Shelf.Y + 12, 1.4f));
                c.Block(iron.Lit(0.24f), Shelf + new Vector3(side * 20, -5, 0), new(2.8f, 9, 11), 0.8f);
                c.Rod(Steel, 1, 1, 0, Shelf + new Vector3(side * 17, -5.4f, 0), Shelf + new Vector3(side * 22.6f, -5.4f, 0));
            }
            c.Ball(Glaze(Red), Shelf + new Vector3(-23, -5.4f, 0), 1.6f);
        });
        set.Shape(c =>
        {
            c.Case(Material.Iron.Of(new(104, 112, 118)), Box, new(27, 38, 12), 2, 1.4f);
            c.Bend(Brass, 0.7f, 0.6f, 0, Box + new Vector3(0, -12, -3), Box + new Vector3(0, -11, 1),
                Box + new Vector3(0, -9.6f, 3), Box + new Vector3(0, -11.4f, 4.4f));
        });
        set.Apart("iron-door-old-key", PensionThings.OldKey.Sculpture!, Box.X + 5.2f, Box.Y + 2.4f, Box.Z + 2,
            roll: -90, scale: 1.04f);
        // Built in the coordinates of the whole view, with Box already added, and therefore placed
        // at 0, 0, 0. The new key does the same with Lock.
        set.Apart("iron-door-key-box", new(c =>
        {
            // The lid is 28 by 39 over a case of 27 by 38, so it covers the rim by half a unit on
            // all sides and hides the key inside.
            c.Block(Glaze(new(206, 148, 66)), Box + new Vector3(0, 0, 6.4f), new(28, 39, 2.4f), 1.4f);
            c.Block(Glaze(new(222, 166, 84)), Box + new Vector3(0, 0, 7.4f), new(22, 33, 1.6f), 1);
            using (c.At(Box.X, Box.Y, Box.Z + 8.6f))
            {
                c.Ring(Makings.Dark, new(0, -7.4f, 0), 3.6f, 1.1f);
                c.Rod(Makings.Dark, 1, 1, 0, new(0, -4, 0), new(0, 10.6f, 0));
                foreach (var (y, length) in new[] { (6f, 4.4f), (8.6f, 3), (10.6f, 4.4f) })
                    c.Rod(Makings.Dark, 0.8f, 0.8f, 0, new(0, y, 0), new(length, y, 0));
            }
            c.Ball(Brass, Box + new Vector3(-11.6f, 0, 9.4f), 1.5f);
        }), 0, 0, 0);
        // Shelf.Y - 1.3 is the top of the board, which is 2.6 thick. The machine at work has the
        // same place and scale, so nothing jumps when the clip swaps them.
        set.Apart("iron-door-machine", PensionThings.KeyMachine.Sculpture!, Shelf.X - 1.6f, Shelf.Y - 1.3f, Shelf.Z, scale: 1.3f);
        set.Apart("iron-door-machine-at-work", PensionThings.KeyMachineAtWork.Sculpture!, Shelf.X - 1.6f, Shelf.Y - 1.3f,
            Shelf.Z, scale: 1.3f);
        // Its shank is in the lock: what is left to see is the bow.
        set.Apart("iron-door-new-key", new(c =>
        {
            var brass = Brass.Lit(0.2f);
            c.Rod(brass, 1.2f, 1.2f, 0, Lock + new Vector3(0, 5, 1), Lock + new Vector3(0, 5, 6));
            c.Ball(brass, Lock + new Vector3(0, 5, 6), 1.8f);
            c.Ring(brass, Lock + new Vector3(0, 10.4f, 6.4f), 4.2f, 1.3f);
        }), 0, 0, 0);
    }

    /// <summary>
    /// Sparks are painted light and not modelled, so they are made here, in pixels. They are still
    /// set apart by name, which lets the scene fade them like any other part.
    /// </summary>
    protected override void Air(Scenery s) => s.Apart("iron-door-sparks", p => p.Later(q =>
    {
        foreach (var (x, y, size) in new[] { (300f, 440f, 120f), (360, 370, 50), (390, 470, 40), (330, 330, 34),
            (420, 410, 30), (370, 530, 26) })
            q.Glow(x, y, size, new(255, 224, 130), 1);
    }));
}
