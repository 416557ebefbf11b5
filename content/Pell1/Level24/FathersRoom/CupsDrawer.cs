using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;
using Pell_Common.Pell_Level_24;
using SkiaSharp;
using CloseUp = BrindleCove.Content.Kit.CloseUp;
using static BrindleCove.Content.Pell1.Level24.TowerClay;

namespace BrindleCove.Content.Pell1.Level24;

public sealed partial class Level24Scene
{
    private Solving cups = null!;

    /// <summary>The guards take his tools. So he keeps them behind four cups, and hangs up the answer as a picture.</summary>
    private void AtDrawer()
    {
        var (shut, open) = (fathersRoom.Part(NoonRoom.CupsHang), fathersRoom.Part(NoonRoom.DrawerIsOpen).Hidden());
        ZoomShot(39, fathersRoom.Area("drawing", NoonRoom.DrawingAt), KitchenDrawing.Ground).Greets("Pell_L24_Drawing");

        var drawer = ZoomShot(35, fathersRoom.Area("drawer", NoonRoom.DrawerAt), CupsDrawer.Ground);
        var inside = drawer.Group("what lies in the drawer");
        inside.Hidden();
        foreach (var (what, at) in CupsDrawer.Inside)
            inside.Area(what, at).Says($"Pell_L24_His_{what}");
        var scanner = drawer.Collectable(Scanner, CupsDrawer.Scanner).Hidden();
        var front = drawer.Framed("front of the drawer", NearFather.Whole).Part(CupsFront.Solved);
        var hooks = new CupsOnHooks();
        cups = Riddle(6, drawer, hooks).Tips(14, 7).Recalls("Pell_L24_NoCups");
        drawer.Greets("Pell_L24_NoCups", of: cups);
        hooks.Board.OnCompleted.Calls(script.BG5_SolvingOneCompleted);
        cups.Clue(Zoom(39).Opened).ReadFrom(fathersRoom).KnownAs("BG 5 Solving One Clue Viewed");        // its cups are the only colours on that wall
        StepsIn(22, drawer).Automatic().Sounds(HouseSounds.DrawerOpen).Plays(1.1f, clip => clip.Show(scanner).Shift(front, 0, -900, 0.15f, 1.05f, Ease.InQuad).Fade(front, 0, 0.8f, 1.05f)).Hides(cups, front, shut).Shows(inside, open);
    }
}

/// <summary>Whoever touches a cup finds another one on its hook. The knob opens the drawer, if all hang as at home.</summary>
public sealed class CupsOnHooks : WheelsDesign
{
    private const string Answer = "1204";

    /// <summary>How the guards have hung them up.</summary>
    private static readonly int[] Found = [(int)Cup.Green, (int)Cup.Red, (int)Cup.White, (int)Cup.Blue];

    protected override void Arrange()
    {
        Put(CupsFront.Ground).TakesHits = true;
        Lay(LevelManager_24.CupsOnHooksSolved, 118, TowerSounds.CupClinks, HouseSounds.LockNotch, true);
        Board.LockButton = Button(CupsFront.Knob, CupsFront.KnobAt);
        for (var hook = 0; hook < Answer.Length; hook++)
        {
            var hangs = Touchable($"hook {hook}", CupsFront.HookAt(hook), CupsFront.Wide, CupsFront.Tall);
            (hangs.Add<NumberWheel>().Number, hangs.Require<NumberWheel>().Step) = (hook, 150);
            var wheel = new ClickingButton();
            var looks = CupsFront.Cups.Length;
            wheel.thisObjects.winIndex = (Answer[hook] - '0' - Found[hook] + looks) % looks;
            for (var i = 0; i < looks; i++)
                wheel.thisObjects.objectsToChange.Add(Put($"cup {i}", CupsFront.Cups[(Found[hook] + i) % looks], new(CupsFront.Wide / 2f, CupsFront.Tall / 2f), on: hangs).Object);
            Board.ObjButtons.Add(wheel);
        }
    }
}

/// <summary>The front of the drawer fills the view: oak, four hooks, a knob.</summary>
internal sealed class CupsFront() : SmallSet(NearFather.Light, Centimetre, above: 0, Far)
{
    /// <summary>Where a cup can be touched, in pixels, and how far its shadow reaches.</summary>
    public const int Wide = 300, Tall = 310, Reach = 220;

    private const float Centimetre = 12.6f, Between = 23, Far = 700, HookY = -18, Before = 8;

    private static readonly CupsFront View = new();
    public static Painting Ground { get; } = View.Background("front-of-the-drawer");
    public static Painting Solved { get; } = View.Part("cups-as-at-home");

    /// <summary>As they hang on a hook, in the order of the lock.</summary>
    public static Painting[] Cups { get; } = [.. Enum.GetValues<Cup>().Select(cup => View.Part(NameOf(cup), SKRectI.Create((int)HookAt(1).X - Reach, (int)HookAt(1).Y - Reach, 2 * Reach, 2 * Reach)))];

    public static Painting Knob { get; } = Cutout.Piece("knob-of-the-drawer", 150, 150, p =>
    {
        using var rose = Paths.Circle(75, 72, 62);
        p.Shadow(rose, 9, 0.7f);
        p.Ball(75, 72, 62, Material.Brass.Lit(-0.1f));
        p.Ball(75, 66, 44, Material.Brass.Lit(0.1f));
        p.Swallow(75, 66, 54, new(74, 46, 38), 2);
    }, brightness: 0.95f);

    public static readonly SKPoint KnobAt = new(CloseUp.Width / 2f, 654);

    /// <summary>The middle of a cup, in pixels of the close-up.</summary>
    public static SKPoint HookAt(int hook) => new(CloseUp.Width / 2f + (hook - 1.5f) * Between * Centimetre * Far / (Far - Before), 330);

    protected override void Build(Set set)
    {
        set.Reach = 5;
        set.Shape(Front);
        foreach (var cup in Enum.GetValues<Cup>())
            set.Apart(NameOf(cup), new(c => Level24.Cups.Hung(c, cup)), -0.5f * Between, HookY, Before);
        set.Apart("cups-as-at-home", new(c =>
        {
            Front(c);
            foreach (var (hook, cup) in new[] { Cup.Blue, Cup.Amber, Cup.Red, Cup.HisOwn }.Index())
                using (c.At((hook - 1.5f) * Between, HookY, Before))
                    Level24.Cups.Hung(c, cup);
        }), 0, 0, 0.1f);
    }

    private static string NameOf(Cup cup) => $"cup-{cup}".ToLowerInvariant();

    private static void Front(Clay c)
    {
        for (var i = 0; i < 3; i++)
            c.Block(Oil.Lit(i % 2 * 0.05f + 0.06f) with { Strength = 0.3f }, new(0, i * 24 - 24, -4), new(112, 23.6f, 6), 1);
        foreach (var y in new[] { -33f, 33 })
            c.Block(Wood, new(0, y, -1), new(112, 5, 8), 1.4f);
        foreach (var x in new[] { -50f, 50 })
            c.Block(Wood, new(x, 0, -1.4f), new(5, 70, 7), 1.4f);
        for (var hook = 0; hook < 4; hook++)
        {
            var x = (hook - 1.5f) * Between;
            using (c.At(x, -22, -0.6f, 0, 90))
                c.Turned(Makings.Brass, "M0 0L3 0L2.6 -1L0 -1.2Z", 0.3f);
            c.Bend(Makings.Brass, 0.9f, 0.8f, 0, new(x, -22, 0), new(x, -21, Before - 3), new(x, HookY + 2, Before - 2), new(x, HookY + 2.4f, Before + 1), new(x, HookY - 0.6f, Before + 2.6f));
        }
    }
}

/// <summary>Pulled out and seen from above: shavings, a spare feather, and what he calls a scanner.</summary>
internal sealed class CupsDrawer() : NearFather(460, 760, centimetre: 15, above: 66, far: 150)
{
    private static readonly CupsDrawer View = new();
    public static Painting Ground { get; } = View.Background("drawer-from-above");
    public static Painting Scanner { get; } = View.Part("scanner-in-the-drawer");

    public static readonly (string What, SKRectI At)[] Inside =
        [("Feather", SKRectI.Create(205, 262, 225, 190)), ("Tools", SKRectI.Create(285, 455, 165, 240)), ("Thread", SKRectI.Create(920, 235, 170, 125)), ("Spectacles", SKRectI.Create(860, 405, 260, 250))];

    protected override void Build(Set set)
    {
        set.Box(Oil, 0, 9, -2, wide: 70, deep: 42, high: 13, lining: new(new(74, 62, 104), Grain.Cloth));
        set.Shape(c =>
        {
            for (var i = 0; i < 34; i++)            // shavings
            {
                var (x, z) = (MathF.Sin(i * 2.4f) * 31, MathF.Cos(i * 3.7f) * 18 - 2);
                using var chip = c.At(x, 7.6f, z, i * 47);
                c.Block(new(new(226, 182, 120), Grain.Wood, 1, 0.5f), new(0, -0.3f, 0), new(2 + i % 3, 0.4f, 1.2f + i % 2 * 0.5f), 0.15f);
            }
        });
        set.Put(Set.Lying(Finds.Plume, 40), -22, 7, -8, scale: 0.8f);
        set.Put(Finds.Thread, 24, 8, -12, 30, scale: 0.9f);
        set.Put(Finds.Spectacles, 22, 8, 8, -24, scale: 0.9f);
        set.Put(Set.Lying(Finds.Ruler, 96), -18, 7.4f, 8, scale: 0.7f);
        set.Apart("scanner-in-the-drawer", Set.Lying(FathersFinds.Scanner, 32), 0, 5.4f, 0, scale: 1.05f);
    }
}

/// <summary>Home from memory. He has pinned it above the drawer, where every guard can see it.</summary>
internal sealed class KitchenDrawing() : NearFather(460, 420, centimetre: 11.2f, above: 0, far: 240)
{
    public static Painting Ground { get; } = new KitchenDrawing().Background("kitchen-in-charcoal");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            for (var i = 0; i < 6; i++)
                c.Block(Leather.Lit(i * 5 % 7 * 0.02f), new(i * 27 - 67, 0, -6), new(27.1f, 110, 8), 0.8f);
        });
        set.Put(Drawing, 0, 0, 0, roll: -1);
    }
}
