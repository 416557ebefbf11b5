/*
 * Lets the player turn on the four main switches once the wires are solved. AtMainSwitches builds
 * a zoom shot that stays hidden until BG3WireSolvingHaCompleted swaps it in for the fuse locker;
 * TurnOnAllLights hides both. Each lever has a picture down and one up, and its step fades from
 * the first to the second. The MainSwitches set models them: Build makes the background and both
 * states of each lever under numbered names, by which the static paintings fetch them.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Game.Interface;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void AtMainSwitches(ZoomShot locker)
    {
        var openInRoom = cellar.ByLight.Part(CellarRoom.LockerOpen).Hidden();
        var upInRoom = cellar.ByLight.Part(CellarRoom.SwitchesUp).Hidden();
        // It takes the same place in the room as the fuse locker, so only one of the two should be
        // on show at a time.
        var switches = ZoomShot(23, cellar.ByLight.Area("main switches", 1120, 260, 220, 320).Hidden(), MainSwitches.Ground);
        switches.Refuses("Pell_L1_BareHands", Gloves).Opened.Calls(script.TurnOnGlow);
        var steps = StepsIn(12, switches);
        // Index() counts from 0, so this list must keep the order of Down, where entry 0 is switch
        // 1.
        foreach (var (i, up) in new[] { MainSwitches.Up1, MainSwitches.Up2, MainSwitches.Up3, MainSwitches.Up4 }.Index())
        {
            var lever = switches.Over(MainSwitches.Down[i]);
            var down = switches.Part(MainSwitches.Down[i]);
            var raised = switches.Part(up).Hidden();
            // The click cover goes together with the old picture, so a lever can be turned only
            // once. All four steps call the same method of the script.
            steps.Click(lever).Says("Pell_L1_Inter_28").Sounds(HouseSounds.LampOn)
                .Plays(0.3f, clip => clip.Vanish(down, until: 0.15f).Appear(raised))
                .Hides(lever, down)
                .Started.Calls(script.AllSwitchTurnOnAllThingsWillBeWork);
        }
        script.BG3WireSolvingHaCompleted.Hides(locker).Shows(openInRoom, switches);
        script.TurnOnAllLights.Hides(locker, switches).Shows(upInRoom);
    }
}

/// <summary>Four porcelain switches. Each has a picture of its lever down, and one of it up, with its lamp alight.</summary>
internal sealed class MainSwitches() : SmallSet(HouseLight.Cellar, centimetre: 10, above: 3, far: 300)
{
    private const int Count = 4;

    /// <summary>
    /// Must be set before the paintings that use it, because static members are initialised from
    /// top to bottom. Plan, Plate and Iron come after those paintings, so nothing may build the set
    /// until the whole class is initialised.
    /// </summary>
    private static readonly MainSwitches View = new();
    public static Painting Ground { get; } = View.Background("main-switches");
    /// <summary>Switch 1, up.</summary>
    public static Painting Up1 { get; } = View.Part("main-switches-up-1");
    /// <summary>Switch 2, up.</summary>
    public static Painting Up2 { get; } = View.Part("main-switches-up-2");
    /// <summary>Switch 3, up.</summary>
    public static Painting Up3 { get; } = View.Part("main-switches-up-3");
    /// <summary>Switch 4, up.</summary>
    public static Painting Up4 { get; } = View.Part("main-switches-up-4");

    /// <summary>Their levers as one finds them.</summary>
    public static IReadOnlyList<Painting> Down { get; } = [.. Enumerable.Range(1, Count).Select(number => View.Part($"main-switches-down-{number}"))];

    private static readonly Elevation Plan = new(10);
    private static readonly SKRect Plate = new(110, 84, 1150, 764);
    private static readonly Material Iron = HouseMaterials.CellarIron with { Strength = 0.3f, Gloss = 0.35f };

    private static SKRect PlaceOf(int number) => new SKRect(196, 260, 1064, 680).Cell(number, Count, 1, 66);

    protected override void Build(Set set)
    {
        set.Bricks();
        set.Shape(c =>
        {
            for (var i = 0; i < Count; i++)
            {
                Plan.Bend(c, Material.Steel.Lit(-0.1f), 17, (PlaceOf(i).MidX, -60, -5), (PlaceOf(i).MidX, 110, -5));
                Plan.Disc(c, Material.Steel, PlaceOf(i).MidX, 60, 24, -8, -3.4f);
            }
            Plan.Slab(c, Iron, Plate, -9, -2, 1.6f);
            Plan.Slab(c, Iron.Lit(-0.34f), Plate.Shrink(50), -3, 20, 1.4f, cut: true);
            Plan.Slab(c, Iron.Lit(-0.3f), Plate.Shrink(44), -6, -2.9f, 0.2f);
            Plan.Screws(c, Plate, 26, 12, -1.9f);
        });
        for (var i = 0; i < Count; i++)
        {
            // Each turn needs its own variable, because the lambdas would share i and, if run
            // after the loop, would all see its last value.
            var place = PlaceOf(i);
            set.Shape(c => Switch(c, place));
            set.Apart($"main-switches-down-{i + 1}", new(c => Lever(c, place, isUp: false)), 0, 0, 0);
            set.Apart($"main-switches-up-{i + 1}", new(c => Lever(c, place, isUp: true)), 0, 0, 0);
        }
    }

    private static void Switch(Clay c, SKRect r)
    {
        Plan.Slab(c, Makings.Glaze(new(226, 220, 204)), r, -3, 0, 2.2f);
        Plan.Slab(c, Makings.Glaze(new(200, 194, 180)), r.Shrink(22), -1, 0.4f, 1.4f);
        Plan.Slab(c, Makings.Dark, new(r.MidX - 15, r.Top + 78, r.MidX + 15, r.Bottom - 78), -0.4f, 0.7f, 0.5f);
        Plan.Screws(c, r, 22, 7, 0);
        Plan.Disc(c, Material.Brass, r.MidX, r.Top - 56, 32, -3, -1.4f);
    }

    private static void Lever(Clay c, SKRect r, bool isUp)
    {
        // The tip stops 100 short of the end of the porcelain. The slot in Switch ends at 78, so
        // the tip stays 22 inside it.
        var tip = isUp ? r.Top + 100 : r.Bottom - 100;
        c.Rod(Material.Steel.Lit(0.14f), 1.3f, 1.1f, 0, Plan.At(r.MidX, r.MidY, 0), Plan.At(r.MidX, (r.MidY + tip) / 2, 4), Plan.At(r.MidX, tip, 6));
        c.Ball(Makings.Glaze(isUp ? new(86, 160, 84) : new(196, 56, 46)), Plan.At(r.MidX, tip, 7), new Vector3(3, 3, 2.6f));
        // The lamp sits at r.Top - 56, where Switch puts its brass disc, so the two have to change
        // together. It glows only when the lever is up.
        c.Ball(Makings.Glaze(isUp ? new(255, 206, 110) : new(96, 84, 72)) with { Glow = isUp ? 0.9f : 0 }, Plan.At(r.MidX, r.Top - 56, -1.4f),
            new Vector3(2.2f, 2.2f, 1.8f));
    }
}
