using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    /// <summary>A padlock, behind it two empty holders under power, below them the wire box.</summary>
    private ZoomShot AtFuseLocker()
    {
        var padlockInRoom = cellar.ByLight.Part(CellarRoom.Padlock);
        var locker = ZoomShot(18, cellar.ByLight.Area("fuse locker", 1120, 260, 220, 320), FuseLocker.Ground);
        var steps = StepsIn(13, locker);
        var gloves = locker.Part(FuseLocker.Gloves).Hidden();
        var shut = locker.Part(FuseLocker.Door);
        var open = locker.Part(FuseLocker.DoorOpen).Hidden();
        var door = locker.Over(FuseLocker.Door).Hidden();
        var padlock = locker.Part(FuseLocker.Padlock);

        foreach (var (tool, sound) in new[] { (PadlockKey, HouseSounds.KeyInLock), (Hacksaw, HouseSounds.MetalClang) })
            steps.Drop(tool, FuseLocker.Padlock).Says("Pell_L1_Inter_9").Sounds(sound)
                .Plays(1.2f, clip => clip.Turn(padlock, -14, 0.6f, 0.8f).Vanish(padlock, 0.9f))
                .Hides(padlockInRoom).Shows(door)
                .Started.Calls(script.BG3FuseLockerHasBeenUnlocked).Calls(script.DynamicDone);
        steps.Click(door).Later().Sounds(HouseSounds.DoorOpen).Plays(0.7f, clip => clip.Vanish(shut).Appear(open))
            .Hides(door)
            .Started.Calls(script.TurnonHandComeout).Calls(Hub.AddCustomStringToSaveData, "HandCameout");
        steps.Drop(Gloves, FuseLocker.Gloves).Later().Says("Pell_L1_Inter_11").Sounds(HouseSounds.Cloth)
            .Plays(0.4f, clip => clip.Appear(gloves))
            .Started.Calls(script.BG3_GloveHasDropped);
        steps.Steps[^1].Record.Place = null;        // who puts them on the fuses means the same
        steps.Steps[^1].WrongItem.Calls(Remark().ShowTextWhileElectricShock).Calls(Sound(HouseSounds.Sparks).Play);
        FuseIn(FuseLocker.Fuse1).Started.Calls(script.Fuse1HasDrop).Calls(script.BG3WireSolvingWillbeEnable);
        FuseIn(FuseLocker.Fuse2).Hides(gloves).Started.Calls(script.BG3WireSolvingWillbeEnable);
        Think(locker);
        return locker;

        Step FuseIn(Painting holder)
        {
            var fuse = locker.Part(holder).Hidden();
            return steps.Drop(Fuse, holder).Later().Says("Pell_L1_Inter_11").Sounds(HouseSounds.LockNotch)
                .Plays(0.4f, clip => clip.Appear(fuse));
        }
    }

    /// <summary>Leads to the choice.</summary>
    private void Think(ZoomShot locker)
    {
        thinkButton = locker.Object.Button("Pell_L1_Choice_0", plate: Plate.Main).At(Side.Bottom, 0, 40, 620, 96);
        thinkButton.Object.Localized();
        thinkButton.Clicked.Calls(script.ShowDynamicPopUp);
        script.ClickbiteBTNinDyanmic = thinkButton.Object;
        script.dynamicGameplayManager = Choice("Pell_L1_Choice_0", "Pell_L1_Choice_A", "Pell_L1_Choice_B");
        script.dynamicGameplayManager.OnOptionA.Calls(script.KeySideWayGoing);
        script.dynamicGameplayManager.OnOptionB.Calls(script.CutterSideGoing);
    }
}

/// <summary>The iron locker, open: two pairs of clips for fuses, a sign that asks for gloves, and below them the wire
/// box.</summary>
internal sealed class FuseLocker() : CloseUp(HouseLight.Cellar)
{
    /// <summary>The box with the wires, which opens nearer.</summary>
    public static readonly SKRect WireBoxLid = new(340, 500, 920, 770);

    private static readonly SKRect Body = new(260, 24, 1000, 836), Inside = new(296, 60, 964, 800);
    private static readonly Material Iron = HouseMaterials.CellarIron;

    private static readonly FuseLocker View = new();
    public static Painting Ground { get; } = View.Background("fuse-locker");
    /// <summary>The upper fuse in its clips.</summary>
    public static Painting Fuse1 { get; } = View.Part("fuse-locker-fuse-1");
    /// <summary>The lower fuse in its clips.</summary>
    public static Painting Fuse2 { get; } = View.Part("fuse-locker-fuse-2");
    /// <summary>The gloves, put on.</summary>
    public static Painting Gloves { get; } = View.Part("fuse-locker-gloves");
    /// <summary>The door, shut.</summary>
    public static Painting Door { get; } = View.Part("fuse-locker-door");
    /// <summary>The door, swung to the left.</summary>
    public static Painting DoorOpen { get; } = View.Part("fuse-locker-door-open");
    /// <summary>The padlock on the door.</summary>
    public static Painting Padlock { get; } = View.Part("fuse-locker-padlock");

    private static SKRect Holder(int number) => SKRect.Create(340, 110 + number * 190, 330, 130);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Blocks(Whole, HouseMaterials.CellarBrick, 210, 92, 12);
            p.Strand("M560 -20L560 40M700 -20L700 40", new(70, 74, 84), 26);
            p.Plate(Body, Iron, 12, 7);
            p.Shape(Inside, Iron.Lit(-0.55f), 6);
            p.Hollow(Inside, 40);
            p.Strand("M380 90C330 180 330 420 420 510M640 90C700 200 690 400 640 510", new(146, 62, 50), 14);
            for (var i = 0; i < 2; i++)
                Clips(p, Holder(i));
            GloveSign.Paint(p, new SKRect(730, 100, 920, 400));
            p.Plate(WireBoxLid, Iron.Lit(0.14f), 12, 6);
            p.Rivets(WireBoxLid, 22, 8, Material.Steel);
            p.Sink(WireBoxLid.Shrink(40), 4, 8);
            p.Engrave("game-icons:power-lightning", 630, 626, 130, new(214, 176, 74));
            p.Handle(630, 712, 120, Material.Steel);
        });
        for (var i = 0; i < 2; i++)
        {
            var holder = Holder(i);
            s.Apart($"fuse-locker-fuse-{i + 1}", p => p.Put(Items.Fuse, holder.MidX, holder.MidY + 42, 84, Footing.Lying));
        }
        s.Apart("fuse-locker-gloves", p => p.Put(Items.Gloves, 826, 392, 214, Footing.Hanging));
        s.Apart("fuse-locker-door", p =>
        {
            p.FuseLocker(Body, Iron);
            p.Plate(new SKRect(860, 392, 1030, 452), Material.Steel, 10, 5);
            p.Fill(new SKRect(936, 404, 962, 440), Tone.Shade, 6);
        });
        s.Apart("fuse-locker-door-open", p =>
        {
            using var leaf =
                Paths.Polygon(new(Body.Left + 6, Body.Top + 6), new(60, -50), new(60, 920), new(Body.Left + 6, Body.Bottom - 6));
            p.Form(leaf, Iron.Lit(0.06f), 7, 26);
            using var field = Paths.Polygon(new(232, 110), new(96, 60), new(96, 800), new(232, 750));
            p.Sink(field, 5);
            foreach (var y in new[] { 170f, 620 })
                p.Hinge(Paths.Rect(Body.Left - 10, y, 26, 84), Material.Steel);
        });
        s.Apart("fuse-locker-padlock", p => p.Put(Padlocks.Heavy(Material.Brass.Lit(-0.06f)), 948, 622, 214, Footing.Hanging));
    }

    /// <summary>Two copper springs on porcelain that hold a fuse between them.</summary>
    private static void Clips(Painter p, SKRect r)
    {
        p.Plate(r, new Material(new(224, 220, 206), Grain.Plaster, 1, 0.25f, 0.15f), 16, 4);
        foreach (var x in new[] { r.Left + 24, r.Right - 64 })
        {
            p.Form(new SKRect(x, r.Top + 18, x + 40, r.Bottom - 18), Material.Copper, 6, upright: true);
            p.Fill(new SKRect(x + 4, r.MidY - 20, x + 36, r.MidY + 20), Tone.Shade.Fade(0.6f), 8);
            p.Screw(x + 20, r.Top + 28, 7, Material.Steel);
            p.Screw(x + 20, r.Bottom - 28, 7, Material.Steel, 80);
        }
    }
}
