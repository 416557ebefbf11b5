/*
 * Builds the puzzle at the fuse locker and the pictures it is played on. AtFuseLocker lays parts
 * and clickable covers over the painting and sets up the steps: padlock off, door open, gloves on,
 * two fuses in. Steps hide or show what a later one needs and report to the level's script. Think
 * adds a cover over the padlock that brings up the choice between the two ways. FuseLocker models
 * the locker as a set, where Build names the movable pieces and the static paintings fetch them by
 * those names.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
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
        var open = locker.Part(FuseLocker.DoorOpen).Says("Pell_L1_FuseList").Hidden();
        var wiresLater = locker.Area("wires later", SKRectI.Round(FuseLocker.WireBoxLid)).Says("Pell_L1_FusesFirst").Hidden();
        // A cover over the shut door that takes the click. It stays hidden until the padlock step
        // shows it, so the door can't be opened before.
        var door = locker.Over(FuseLocker.Door).Hidden();
        var padlock = locker.Part(FuseLocker.Padlock);
        locker.Opened.Calls(script.SeePadlock);

        // One step for each tool, both on the same padlock with the same clip and calls; only the
        // item and the sound differ. NotTogether pairs each tool with Fuse and with Gloves, four
        // pairs in all.
        foreach (var (tool, sound) in new[] { (PadlockKey, HouseSounds.KeyInLock), (Hacksaw, HouseSounds.MetalClang) })
        {
            foreach (var later in new[] { Fuse, Gloves })
                NotTogether(tool, later, "Pell_L1_PadlockFirst");
            steps.Drop(tool, FuseLocker.Padlock).Says("Pell_L1_Inter_9").Refuses("Pell_L1_WhatIsInside", BrassBox, SteelCase).Sounds(sound)
                .Plays(1.2f, clip => clip.Turn(padlock, -14, 0.6f, 0.8f).Vanish(padlock, 0.9f))
                .Hides(padlockInRoom).Shows(door)
                .Started.Calls(script.BG3FuseLockerHasBeenUnlocked).Calls(script.DynamicDone);
        }
        // The shut leaf fades and the open one appears. The cover goes, so the door can't be
        // clicked again, and the area over the wire box starts to answer.
        steps.Click(door).Later().Sounds(HouseSounds.DoorOpen).Plays(0.7f, clip => clip.Vanish(shut).Appear(open))
            .Hides(door).Shows(wiresLater)
            .Started.Calls(script.TurnonHandComeout).Calls(Hub.AddCustomStringToSaveData, "HandCameout");
        steps.Drop(Gloves, FuseLocker.Gloves).Later().Says("Pell_L1_Inter_11").Sounds(HouseSounds.Cloth)
            .Plays(0.4f, clip => clip.Appear(gloves))
            .Started.Calls(script.BG3_GloveHasDropped);
        // [^1] means the glove step only while that is the newest one, so this line and the next
        // must stay between its Drop and the first FuseIn, which appends another step.
        steps.Steps[^1].Record.Place = null;        // who puts them on the fuses means the same
        steps.Steps[^1].WrongItem.Calls(Remark().ShowTextWhileElectricShock).Calls(Sound(HouseSounds.Sparks).Play);
        // Both holders take the same item, Fuse, and both steps call BG3WireSolvingWillbeEnable;
        // only this one calls Fuse1HasDrop, and does so first. The gloves stay in sight until the
        // step for the second holder hides them.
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
        padlockToThinkAbout = locker.Over(FuseLocker.Padlock).Refuses("Pell_L1_Inter_9");
        padlockToThinkAbout.Clicked.Calls(script.ShowDynamicPopUp);
        script.ClickbiteBTNinDyanmic = padlockToThinkAbout.Object;
        script.dynamicGameplayManager = Choice("Pell_L1_Choice_0", "Pell_L1_Choice_A", "Pell_L1_Choice_B", canWait: true);
        script.dynamicGameplayManager.OnOptionA.Calls(script.KeySideWayGoing);
        script.dynamicGameplayManager.OnOptionB.Calls(script.CutterSideGoing);
    }
}

/// <summary>The iron locker, open: two pairs of clips for fuses, a sign that asks for gloves, and below them the wire
/// box.</summary>
internal sealed class FuseLocker() : SmallSet(HouseLight.Cellar, centimetre: 10, above: 3, far: 300)
{
    /// <summary>The box with the wires, which opens nearer.</summary>
    public static readonly SKRect WireBoxLid = new(340, 500, 920, 770);

    private static readonly Elevation Plan = new(10);
    private static readonly SKRect Body = new(260, 24, 1000, 836), Inside = new(296, 60, 964, 800), Sign = new(730, 100, 920, 400);
    private static readonly Material Iron = HouseMaterials.CellarIron with { Strength = 0.3f, Gloss = 0.35f }, Steel = Material.Steel,
        Porcelain = Makings.Glaze(new(226, 220, 204));

    /// <summary>
    /// Static members are set from top to bottom, so View must stand above the paintings that ask
    /// it for their parts.
    /// </summary>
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

    /// <summary>
    /// The number counts from 0: holder 0 reaches from y 110 to 240 and holder 1 from 300 to 430,
    /// which leaves 60 between them and 70 down to the wire box.
    /// </summary>
    private static SKRect Holder(int number) => SKRect.Create(340, 110 + number * 190, 330, 130);

    protected override void Build(Set set)
    {
        set.Bricks();
        set.Shape(Box);
        for (var i = 0; i < 2; i++)
        {
            // A fresh variable in each turn, so that the lambda keeps its own holder even if it
            // runs after the loop. The name of the fuse counts from 1, to match Fuse1 and Fuse2.
            var holder = Holder(i);
            set.Shape(c => Clips(c, holder));
            var at = Plan.At(holder.MidX, holder.MidY);
            set.Apart($"fuse-locker-fuse-{i + 1}", HouseFinds.Fuse, at.X, at.Y + 3.4f, 1.6f, scale: 1.55f);
        }
        set.Shape(c => GloveSign.Build(c, Plan, Sign, -5));
        set.Shape(WireLid);
        set.Apart("fuse-locker-gloves", HouseFinds.Gloves, 19.6f, -4, 1.4f, scale: 1.02f);
        set.Apart("fuse-locker-door", new(c => Leaf(c, 37)), 0, 0, 0);
        set.Apart("fuse-locker-door-open", new(c =>
        {
            // The origin moves to the left edge of the body, and LeafFromInside draws from x 0 to
            // 72, so the leaf swings about its hinge and not about its middle.
            using (Plan.From(c, Body.Left + 4, Body.MidY, 5, turn: 124))
                LeafFromInside(c);
        }), 0, 0, 0);
        // The staple in Leaf stands at x 948, which is 318 to the right of Body.MidX at 630, hence
        // 31.8 here at ten to one. If one moves, the other has to follow.
        set.Apart("fuse-locker-padlock", Finds.Padlock, 31.8f, 14.4f, 10, scale: 1.2f);
    }

    private static void Box(Clay c)
    {
        Plan.Slab(c, Iron, Body, -9, 4, 1.2f);
        // The cut runs from -6 to 20, well past the front at 4, so it opens the box and leaves a
        // back 3 thick. The dark panel after it is a little larger than the opening and covers its
        // floor to the edges.
        Plan.Slab(c, Iron.Lit(-0.5f), Inside, -6, 20, 0.8f, cut: true);
        Plan.Slab(c, Iron.Lit(-0.5f), Inside.Shrink(-4), -8, -5.6f, 0.2f);
        foreach (var x in new[] { 560f, 700 })
            Plan.Bend(c, Makings.Dark, 14, (x, -60, -5), (x, 30, -5));
        var wire = Makings.Glaze(new(176, 66, 50));
        // Each wire swings out beyond the sides of the holders, to 318 and to 700, and ends at y
        // 506, behind the lid of the wire box, whose upper edge is at 500.
        Plan.Bend(c, wire, 7, (380, 70, -4.6f), (352, 150, -3), (318, 250, -3), (330, 400, -3), (420, 506, -3));
        Plan.Bend(c, wire, 7, (640, 70, -4.6f), (668, 150, -3), (700, 260, -3), (690, 400, -3), (620, 506, -3));
    }

    /// <summary>Two copper springs on porcelain that hold a fuse between them.</summary>
    private static void Clips(Clay c, SKRect r)
    {
        Plan.Slab(c, Porcelain, r, -5, -2.4f, 1.2f);
        foreach (var x in new[] { r.Left + 52, r.Right - 52 })
        {
            Plan.Slab(c, Material.Copper, new(x - 22, r.Top + 14, x + 22, r.Bottom - 14), -2.6f, -1.6f, 0.4f);
            foreach (var y in new[] { r.MidY - 24, r.MidY + 24 })
                Plan.Slab(c, Material.Copper.Lit(0.1f), new(x - 18, y - 5, x + 18, y + 5), -2, 1.6f, 0.4f);
            foreach (var y in new[] { r.Top + 26, r.Bottom - 26 })
                c.Screw(Plan.At(x, y, -1.5f), 0.7f);
        }
    }

    private static void WireLid(Clay c)
    {
        Plan.Slab(c, Iron.Lit(0.16f), WireBoxLid, -5, -0.4f, 1.2f);
        Plan.Slab(c, Iron.Lit(0.24f), WireBoxLid.Shrink(42), -1, 0.4f, 0.8f);
        Plan.Screws(c, WireBoxLid, 24, 9, -0.3f);
        using (Plan.From(c, 630, 612, 0.6f))
            GloveSign.Bolt(c, Material.Brass, 1.3f);
        Plan.Bend(c, Steel.Lit(0.1f), 8, (568, 706, 0), (572, 714, 3), (630, 722, 3.6f), (688, 714, 3), (692, 706, 0));
    }

    /// <summary>The door from the front. Its middle is half its width from the hinge.</summary>
    private static void Leaf(Clay c, float half)
    {
        const float front = 7;
        Plan.Slab(c, Iron.Lit(0.06f), Body.Shrink(6), 4.4f, front, 1.2f);
        Plan.Slab(c, Iron.Lit(0.12f), Body.Shrink(54), front - 0.6f, front + 0.6f, 0.9f);
        for (var i = 0; i < 5; i++)
            Plan.Slab(c, Makings.Dark, Paths.Rect(Body.MidX - 130, 660 + i * 24, 260, 9), front, front + 0.9f, 0.3f);
        using (Plan.From(c, Body.MidX, 262, front + 0.8f))
        {
            c.Cut(Makings.Dark, "M0 -13L15 12L-15 12Z", 0.8f, 0.5f);
            using (c.At(0, 0.8f, 0.6f))
                c.Cut(Makings.Glaze(new(228, 184, 76)), "M0 -10.4L12 9.4L-12 9.4Z", 0.8f, 0.4f);
            using (c.At(0, 3.6f, 1.2f))
                GloveSign.Bolt(c, Makings.Dark, 0.86f);
        }
        foreach (var y in new[] { 150f, 620 })
            Plan.Hinge(c, Steel, Body.Left - 4, y, 86, front - 1);
        Plan.Slab(c, Steel, new(866, 396, 1030, 450), front, front + 1.4f, 0.6f);
        Plan.Bend(c, Steel.Lit(0.1f), 7, (948, 410, front + 1), (948, 412, front + 4), (948, 440, front + 4), (948, 442, front + 1));
        c.Blush(Iron.Lit(0.06f), new(122, 84, 58, 150), Plan.At(330, 780, front), half * 0.3f);
    }

    /// <summary>The same from behind, on its hinge.</summary>
    private static void LeafFromInside(Clay c)
    {
        const float wide = 72, high = 79;
        c.Block(Iron.Lit(0.04f), new(wide / 2, 0, 0), new(wide, high, 2.6f), 1);
        c.Block(Iron.Lit(-0.2f), new(wide / 2, 0, -1.4f), new(wide - 10, high - 10, 1), 0.6f);
        c.Block(new(new(226, 212, 176), Grain.Paper), new(24, -12, -2), new(22, 30, 0.4f), 0.1f);
        // The remainder makes the rows end at 32, 28, 24 and again 32, 28, 24, so they look like
        // uneven lines of writing on the paper.
        for (var i = 0; i < 6; i++)
            c.Rod(Makings.Dark, 0.3f, 0.3f, 0, new(16, -22 + i * 4, -2.3f), new(32 - i % 3 * 4, -22 + i * 4, -2.3f));
    }
}
