/*
 * Runs the hidden-object search in the skip and paints the crowded scene it is played in.
 * SearchSkip ties the paintings of SecondChoice to the markers in LevelManager_11 and to the
 * script's completion events. SecondChoice itself sets light, heap and air, and offers its ground,
 * finds and icons as static paintings made from one shared View. The names given with Wanted in
 * Fill are the keys by which the search asks for its pictures, so both sides must change together.
 */
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_11;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level11.MuseumFinds;

namespace BrindleCove.Content.Pell1.Level11;

public sealed partial class Level11Scene
{
    /// <summary>
    /// Needs heap to be set already, which AtSkip does just before it calls this method.
    /// </summary>
    private void SearchSkip(ZoomShot skip)
    {
        var search = Search(1, LevelManager_11.SearchDone, heap, SecondChoice.Ground);
        // Sought and SoughtIcons are flat lists read in fours, so a group may hold at most four
        // markers and its order must follow InOrder. Group 1, marker 2 gives index 6, the clock's
        // wheel.
        foreach (var (group, markers) in LevelManager_11.Finds.Index())
            search.Group([.. markers.Select((marker, i) => (SecondChoice.Sought[4 * group + i],
                SecondChoice.SoughtIcons[4 * group + i], marker))]);
        // These five are found by name in View, unlike the groups above, which go by position.
        search.Group(SecondChoice.View, ("find-owl", "OwlFound"), ("find-post-horn", "PostHornFound"),
            ("find-weather-cock", "WeatherCockFound"), ("find-fan", "FanFound"), ("find-desk-bell", "DeskBellFound"));
        // The names must match entries of the group just added.
        search.Riddle("find-post-horn", "Pell_L11_Find_0");
        search.Riddle("find-weather-cock", "Pell_L11_Find_1");
        search.Riddle("find-fan", "Pell_L11_Find_2");
        search.NextTime(new SecondChoice(visit: 2));
        search.Completed.Calls(script.HiddenGameHasCompleted);
        script.hiddenGameManager = search.Manager;
        // Once the search is completed, both the close view of the skip and the heap inside it are
        // hidden.
        script.HiddenGameHasCompletedState.Hides(skip, heap);
    }
}

/// <summary>The skip by lantern light: what the museum could not decide about.</summary>
internal sealed class SecondChoice(int visit = 1) : CrowdedPlace(Mood.Lamplight, centimetre: 8.6f, above: 40, wanted: 13, visit)
{
    private static readonly Material Iron = new(new(70, 106, 112), Grain.None, 1, 0, 0.25f),
        Rust = new(new(150, 84, 54), Grain.Leather), Warning = new(new(206, 150, 62), Grain.None, 1, 0, 0.2f);

    /// <summary>
    /// Light, Fill and Air all measure from this point, so the hook, the light at y = 200 and the
    /// glow at y = 190 move together.
    /// </summary>
    private static readonly SKPoint Lamp = new(1180, 40);

    /// <summary>
    /// Must stay above Ground, Sought and SoughtIcons: static initialisers run from top to bottom,
    /// and those read View.
    /// </summary>
    public static SecondChoice View { get; } = new();
    public static Painting Ground { get; } = View.Background("second-choice");
    /// <summary>
    /// The first four belong to group 0 and the next four to group 1 of SearchSkip. These eight and
    /// the five single finds make the 13 wanted things given to the base class.
    /// </summary>
    private static readonly string[] InOrder =
        ["find-battery", "find-second-battery", "find-toy-car", "find-mirror",
         "find-wheel-antler", "find-wheel-boot", "find-wheel-clock", "find-wheel-sled"];
    internal static IReadOnlyList<Painting> Sought { get; } = [.. InOrder.Select(View.Find)];
    /// <summary>The same as the list shows them.</summary>
    internal static IReadOnlyList<Painting> SoughtIcons { get; } = [.. InOrder.Select(View.Icon)];


    protected override void Light(Scenery s)
    {
        s.Ambient = (new(150, 156, 196), new(128, 130, 172));
        s.Lamp(Lamp.X, Lamp.Y + 160, 420, new(255, 214, 150), 1.4f, reach: 760, size: 80);
        s.Lamp(150, 180, 460, new(150, 186, 255), 1.1f, reach: 820, size: 120);       // the moon
    }

    protected override void Fill(Crowd c)
    {
        (c.HasWalls, c.Cloths) = (true, [new(158, 140, 160), new(134, 148, 166), new(170, 140, 140)]);
        c.OnBack(Night);
        c.Front(960, 350, 0, inside => Wall(inside, 60));
        c.Front(960, 862, 114, outside =>
        {
            Wall(outside, 44);
            // Fifteen warning stripes, 17 apart, spread evenly on both sides of the middle from
            // -119 to 119.
            for (var x = -119; x <= 119; x += 17)         // so that nobody walks into it at night
                using (outside.At(x, 0, 0))
                    outside.Cut(Warning, "M-5 2L-1 -2L5 -2L1 2Z", 5.4f, 0.5f);
        });
        c.Hook(Lamp.X, Lamp.Y, Finds.Lantern);
        // Things with Laid have a fixed place and tilt, while the others are handed over without
        // one. The second urn and teapot are dyed and get names of their own, so that they don't
        // share a name with the first.
        c.Nest(new SKRect(20, 390, 1900, 900), 12,
            Finds.TreasureChest.Laid(330, 470, turn: 20, nod: -16), Finds.Harp.Laid(700, 420, turn: -14, nod: -30, roll: -16), WorkshopPieces.TallClock.Sized(0.5f).Called("tall-clock").Laid(1500, 460, turn: -16, nod: -40, roll: 60),
            Finds.Typewriter.Laid(1080, 520, turn: 12, nod: -30), CloakroomPieces.HatBox.Laid(1650, 690, turn: 20, nod: -20), Bedding.Blanket(new(176, 84, 80), new(236, 206, 150)).Called("plaid").Laid(420, 740, turn: -12, nod: -6),
            Bedding.Coil(new(196, 142, 90)).Called("rope").Laid(1250, 760), Bedding.Cushion(new(212, 158, 76), new(96, 62, 92)).Called("cushion").Laid(840, 740, turn: 16),
            Finds.CuckooClock, Finds.Globe, Finds.Sled, Finds.Violin, Finds.MantelClock, Finds.Banjo, Finds.Telescope, Finds.Bucket, Finds.Urn, Finds.Boot, Finds.Teapot, Finds.Toolbox, Finds.Sailboat, Finds.Peacock, Finds.Shell,
            MuseumThings.Mushroom, MuseumThings.Fish, MuseumThings.Kettle, MuseumThings.BobbleHat, MuseumThings.Stethoscope, MuseumThings.SuctionCup, MuseumThings.TipBox, MuseumThings.Soup,
            Finds.Urn.Dyed(150).Called("other-urn"), Finds.Teapot.Dyed(170).Called("other-teapot"), Finds.ColdSoup, Finds.MegaphoneHorn, Finds.MegaphoneNeck, Finds.Pizza, Finds.SafetyPin, Finds.Ring, Finds.PeaPod,
            Battery.Wanted("find-battery"), SecondBattery.Wanted("find-second-battery"), CarWithoutWheels.Wanted("find-toy-car"), PocketMirror.Wanted("find-mirror"),
            AntlerWheel.Wanted("find-wheel-antler"), BootWheel.Wanted("find-wheel-boot"), ClockWheel.Wanted("find-wheel-clock"), SledWheel.Wanted("find-wheel-sled"),
            Finds.Owl.Wanted("find-owl"), Finds.PostHorn.Wanted("find-post-horn"), Finds.WeatherCock.Wanted("find-weather-cock"),
            Finds.Fan.Wanted("find-fan"), Finds.DeskBell.Wanted("find-desk-bell"));
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p => p.Glow(Lamp.X, Lamp.Y + 150, 330, new(255, 206, 130), 0.55f));
        s.Motes(new SKRect(200, 60, 1720, 700), 30, new(255, 232, 190));
    }

    private static void Night(Painter p)
    {
        p.Blocks(new SKRect(0, 0, 1920, 1080), Material.Granite.Of(new(92, 100, 138)), 120, 74, 8, 0.5f, 0.22f, 22);
        p.Blend(new SKRect(0, 0, 1920, 400), Tone.Shade.Fade(0.1f), Tone.Shade.Fade(0.6f));
    }

    /// <summary>Ribs, rivets, and the scratches of years.</summary>
    private static void Wall(Clay c, float high)
    {
        // Seven panels with centres from -108 to 108. Each is 36.4 wide at a spacing of 36, so
        // neighbours overlap slightly and no slit of night shows between them. The ribs sit 18
        // further on, over the joints.
        for (var i = 0; i < 7; i++)
        {
            c.Block(Iron, new(i * 36 - 108, high / 2, 0), new(36.4f, high, 2), 0.5f);
            c.Block(Iron.Lit(0.1f), new(i * 36 - 108, 0, 0), new(36.6f, 4, 5), 1.6f);
            c.Block(Iron.Lit(-0.12f), new(i * 36 - 90, high / 2 + 1, 1.6f), new(5, high - 2, 3), 0.8f);
            c.Ball(Rust, new(i * 36 - 90, 7, 3.2f), new System.Numerics.Vector3(1, 1, 0.6f));
        }
    }
}
