using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtIronDoor()
    {
        var boxInRoom = backDoor.Part(BackDoorRoom.KeyBoxOpen).Hidden();
        var machineInRoom = backDoor.Part(BackDoorRoom.MachineInTheClamp).Hidden();
        var door = ZoomShot(47, backDoor.Area("iron door", 650, 100, 670, 636), IronDoorView.Ground).Stays();
        Thing keyless = door.Group("no key yet");
        door.Greets(Line(59), of: keyless);
        door.Refuses("Pell_L10_BurstKey", OldKey);
        var clamp = StepsIn(28, door);
        var box = StepsIn(34, door);
        var cut = StepsIn(27, door);
        var old = door.Collectable(OldKey, IronDoorView.OldKey).Hidden();
        var lid = door.Part(IronDoorView.KeyBox);
        box.Click(lid).Sounds(InterfaceSounds.BrassLatch).Plays(0.5f, clip => clip.Show(old).Vanish(lid))
            .Shows(boxInRoom);
        var machine = door.Part(IronDoorView.Machine).Hidden();
        clamp.Drop(KeyMachine, IronDoorView.Clamp).Says(Line(60)).Sounds(HouseSounds.MetalClang)
            .Plays(0.4f, clip => clip.Appear(machine)).Shows(machineInRoom);

        AtKeyMachine(machine);

        var atWork = door.Part(IronDoorView.MachineAtWork).Hidden();
        var sparks = door.Part(IronDoorView.Sparks).Hidden();
        var key = door.Part(IronDoorView.NewKey).Hidden();
        cut.Automatic().Sounds(PensionSounds.Cutting).Plays(4.2f, clip =>
        {
            clip.Show(atWork).Show(sparks);
            for (var i = 0; i < 17; i++)
                clip.Fade(sparks, i % 2 == 0 ? 1 : 0.2f, i * 0.19f, i * 0.19f + 0.12f)
                    .Turn(atWork, i % 2 == 0 ? 0.8f : -0.8f, i * 0.19f, i * 0.19f + 0.18f);
            clip.Fade(sparks, 0, 3.4f, 3.5f).Turn(atWork, 0, 3.4f, 3.5f).Appear(key, 3.5f, 4.1f);
        }).Hides(sparks, keyless).Shows(atWork, key).Completed.Says("Pell_L10_NewKey");
        var turn = cut.Click(key).Sounds(HouseSounds.KeyInLock)
            .Plays(1, clip => clip.Turn(key, -90, 0.1f, 0.8f, Ease.InOutSine).At(0.8f, Sound(HouseSounds.LockOpens).Play));
        turn.Started.Calls(script.ShowTaskThreeCompleted).Says(Line(65));
        turn.Completed.Calls(Hub.InventoryObjectManager!.RemoveInventoryObject, OldKey)
            .Calls(Hub.ZoomShotManager!.CloseAllZoomShots).Calls(script.BG6_EndCutscenePlay);

        MendOldKey();
    }
}

/// <summary>The iron door from near: a lock with a swallow, a clamp at its left, a key box at its right.</summary>
internal sealed class IronDoorView() : CloseUp(PensionLight.BackDoor)
{
    private static readonly IronDoorView View = new();
    public static Painting Ground { get; } = View.Background("iron-door-view");
    public static Painting OldKey { get; } = View.Part("iron-door-old-key");
    public static Painting KeyBox { get; } = View.Part("iron-door-key-box");
    public static Painting Machine { get; } = View.Part("iron-door-machine");
    public static Painting MachineAtWork { get; } = View.Part("iron-door-machine-at-work");
    public static Painting Sparks { get; } = View.Part("iron-door-sparks");
    public static Painting NewKey { get; } = View.Part("iron-door-new-key");

    public static readonly SKRectI Clamp = SKRectI.Create(70, 330, 360, 330);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Shape(Whole, PensionLight.Rust);
            foreach (var y in new[] { 40f, 740 })
            {
                p.Form(new SKRect(-20, y, 1280, y + 90), PensionLight.Rust.Lit(0.12f), 6);
                for (var i = 0; i < 7; i++)
                    p.Rivet(90 + i * 180, y + 45, 19, Material.Iron);
            }
            p.Plate(new SKRect(470, 210, 790, 680), Material.Brass, 34, 12);
            p.Swallow(630, 300, 34, new(92, 56, 36), 2);
            p.Keyhole(630, 500, 56);
            // An open clamp, and nothing in it.
            p.Form(new SKRect(90, 590, 410, 640), Material.Iron.Lit(0.2f), 10);
            foreach (var x in new[] { 96f, 364 })
                p.Form(new SKRect(x, 420, x + 40, 600), Material.Iron.Lit(0.24f), 8, upright: true);
            p.Fill(new SKRect(880, 220, 1180, 660), new(42, 44, 54), 16);
            p.Hollow(new SKRect(880, 220, 1180, 660), 46, 16);
            p.Ball(1030, 290, 15, Material.Brass);
        });
        s.Apart("iron-door-old-key", p => p.Put(PensionThings.OldKey with { Turn = -90 }, 1030, 490, 116, Footing.Hanging));
        s.Apart("iron-door-key-box", p =>
        {
            p.Plate(new SKRect(866, 206, 1194, 674), Material.Painted.Of(new(222, 162, 74)), 20, 10);
            p.Engrave("game-icons:key", 1030, 430, 210, new(92, 56, 40), 0, 4);
            p.Ball(910, 440, 17, Material.Brass);
        });
        s.Apart("iron-door-machine", p => p.Put(PensionThings.KeyMachine, 246, 598, 270));
        s.Apart("iron-door-machine-at-work", p => p.Put(PensionThings.KeyMachineAtWork, 246, 598, 270));
        s.Apart("iron-door-sparks", p => p.Later(q =>
        {
            foreach (var (x, y, size) in new[] { (330f, 470f, 120f), (390, 400, 50), (420, 500, 40), (360, 360, 34),
                (450, 440, 30), (400, 560, 26) })
                q.Glow(x, y, size, new(255, 224, 130), 1);
        }));
        // Its shank is in the lock: what is left to see is the bow.
        s.Apart("iron-door-new-key", p =>
        {
            var brass = Material.Brass.Lit(0.2f) with { Gloss = 0.9f };
            p.Form(new SKRect(614, 490, 646, 574), brass, 10, upright: true);
            p.MetalRing(630, 612, 54, 30, brass);
            p.Ball(630, 496, 27, brass);
        });
    }
}
