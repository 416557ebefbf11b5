using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_4;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtWardrobe(Place day)
    {
        var wardrobe = ZoomShot(31, day.Area("wardrobe", 1286, 210, 250, 620), Wardrobe.Ground);
        wardrobe.Trigger.SaysAfterwards("Pell_L4_Wardrobe_Done");
        var opens = StepsIn(25, wardrobe);
        var openInRoom = day.Part(Room48.WardrobeOpen).Hidden();
        var aside = wardrobe.Part(Wardrobe.CoatsAside).Hidden();
        boxes = wardrobe.Area("boxes", 230, 420, 800, 420).Refuses("Pell_L4_BoxesFull").Hidden();
        var coats = wardrobe.Part(Wardrobe.Coats);
        var hang = wardrobe.Over(Wardrobe.Coats).Hidden();
        var doors = wardrobe.Part(Wardrobe.Doors);
        var plate = ZoomShot(35, wardrobe.Area("lock with a swallow", 410, 320, 440, 250), WardrobeLock.Ground);
        plate.Greets(Line(36));
        opens.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.8f, clip => clip.Vanish(doors)).Hides(plate).Shows(hang, openInRoom);
        opens.Click(hang).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Vanish(coats).Appear(aside))
            .Hides(hang).Shows(boxes);
        var swallows = new WardrobeKeypad();
        wardrobeLock = Lock(5, plate, swallows, script.BG5_SolvingCompleted).Tips(-1, 6).Lacks("Pell_L4_NoCode_Wardrobe");
        wardrobeLock.Clue(Zoom(34).Opened).ReadFrom(day).KnownAs("BG5 Solving Clue Viewed");        // by daylight it can be counted from the door

        var search = Search(1, LevelManager_4.SearchDone, boxes, WardrobeFloor.Ground);
        string[] markers = ["4", "3", "2", "1", "0", "9", "6", "8", "7", "5", "10", "11", "12"];
        foreach (var group in Enumerable.Range(0, markers.Length).Chunk(5))
            search.Group([.. group.Select(thing => (WardrobeFloor.Things[thing], WardrobeFloor.Icons[thing], markers[thing]))]);
        for (var i = 0; i < 3; i++)
            search.Riddle(WardrobeFloor.Things[10 + i].Name, $"Pell_L4_Find_{i}");
        search.NextTime(new WardrobeFloor(visit: 2));
        search.Completed.Calls(script.AfterCompleteHiddenGameplay);
        script.hiddenGameManager = search.Manager;
        script.hiddentGameplayBtn = boxes;
    }
}

/// <summary>Coats, and behind them open boxes with mended things.</summary>
internal sealed class Wardrobe() : SmallSet(HotelLight.Room, centimetre: 9, above: 12, far: 210)
{
    private const float Rail = -37, Floor = 44;

    private static readonly Material Cherry = HotelMaterials.Cherry.Lit(0.04f) with { Carved = 1 }, Card = new(new(190, 146, 100), Grain.Paper, 1, 0.6f);
    private static readonly Wardrobe View = new();
    public static Painting Ground { get; } = View.Background("wardrobe");
    public static Painting Coats { get; } = View.Part("wardrobe-coats");
    public static Painting CoatsAside { get; } = View.Part("wardrobe-coats-aside");
    public static Painting Doors { get; } = View.Part("wardrobe-doors");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Case(Cherry, new(0, 1, -20), new(150, 94, 46), wall: 4);
            c.Rod(HotelMaterials.Gold, 1.5f, 1.5f, 0, new(-72, Rail, -7), new(72, Rail, -7));
        });
        Carton(set, -34, -29, 40, 22, 23);
        set.Put(Finds.Radio, -42, Floor - 6, -30, turn: 14, roll: -8);
        set.Put(Finds.Teddy, -25, Floor - 17, -32, turn: -16, roll: 10, scale: 0.8f);
        Carton(set, 12, -30, 36, 20, 27);
        set.Put(Finds.CuckooClock, 5, Floor - 6, -31, turn: 12, roll: -10, scale: 0.9f);
        set.Put(Finds.Trumpet, 18, Floor - 18, -29, turn: 20, roll: -62, scale: 0.8f);
        Carton(set, 50, -29, 30, 22, 18);
        set.Put(Finds.Telephone, 50, Floor - 11, -29, turn: -24, roll: 6, scale: 0.9f);
        set.Put(Finds.LightBulb, 31, Floor, -4, turn: 10, roll: 74, scale: 0.9f);
        set.Apart("wardrobe-coats", new(c =>
        {
            for (var i = 0; i < 5; i++)
                using (c.At(-54 + i * 27, Rail, -7, 56 + i % 2 * 5))          // one behind the other, as on any rail
                    c.Put(Level04.Coats.All[i]);
        }), 0, 0, 0);
        set.Apart("wardrobe-coats-aside", new(c =>
        {
            foreach (var (x, i, turn) in new[] { (-66f, 0, 78f), (-57, 1, 70), (58, 3, -70), (66, 4, -78) })
                using (c.At(x, Rail, -7, turn))
                    c.Put(Level04.Coats.All[i]);
        }), 0, 0, 0);
        set.Apart("wardrobe-doors", new(c =>
        {
            foreach (var side in new[] { -1, 1 })
                c.Door(Cherry.Lit(0.06f), new(side * 72, 47, 5), side, 71.4f, 93, 0, panels: 2);
            using (c.At(0, 1, 9.6f))
                Lock(c);
        }), 0, 0, 0);
    }

    /// <summary>An open box on the floor, its flaps turned out.</summary>
    private static void Carton(Set set, float x, float z, float wide, float deep, float high)
    {
        set.Box(Card.Lit(x % 4 * 0.03f), x, Floor, z, wide, deep, high, 1, Card.Lit(-0.4f));
        set.Shape(c =>
        {
            using (c.At(x, Floor - high + 1, z + deep / 2 + 1, nod: -38))
                c.Block(Card.Lit(0.1f), new(0, 4.6f, 0), new(wide, 9.4f, 0.9f), 0.3f);
            foreach (var side in new[] { -1, 1 })
                using (c.At(x + side * (wide / 2 + 1), Floor - high + 1, z, roll: side * -54))
                    c.Block(Card.Lit(0.06f), new(0, 4.4f, 0), new(0.9f, 9, deep), 0.3f);
            c.Block(Card.Lit(0.3f), new(x, Floor - high / 2, z + deep / 2 + 1.1f), new(6, high, 0.4f), 0.1f);
        });
    }

    private static void Swallow(Clay c, Material m, float thick) =>
        c.Cut(m, "M-7 -11.4C-4 -11 -1.6 -9.6 -0.4 -8.6C1.6 -10 5 -11.6 9 -11C5.6 -9.6 3.4 -8 2.2 -6.4L4.6 -3.4L0.8 -5L-1.2 -2.6"
            + "L-1.4 -6.4C-3 -8.4 -5 -10 -7 -11.4Z", thick, 0.4f);

    /// <summary>A swallow, and three windows: for sun, for rain, for snow.</summary>
    internal static void Lock(Clay c)
    {
        var (gold, dark) = (HotelMaterials.Gold.Lit(-0.04f), new Material(new(104, 64, 34), Grain.Metal, 1, 0.3f, 0.3f));
        c.Block(gold, default, new(46, 25, 2.4f), 3);
        using (c.At(0, -2.4f, 0, scale: 0.74f))
            Swallow(c, dark, 3.6f);
        for (var i = 0; i < 3; i++)
            using (c.At(i * 14 - 14, 0, 1.4f))
            {
                c.Block(Paper.Lit(0.04f), new(0, 7, 0), new(9, 7, 1), 0.6f);
                using (c.At(0.2f, 8.2f, 0.4f, scale: 0.26f))
                    Swallow(c, dark, 3.6f);
            }
        c.Ball(dark, new(-14, -1, 1.4f), new Vector3(1.7f, 1.7f, 0.7f));
        for (var i = 0; i < 8; i++)
            using (c.At(-14, -1, 1.5f, roll: i * 45))
                c.Rod(dark, 0.4f, 0.3f, 0, new(0, -2.5f, 0), new(0, -3.7f, 0));
        foreach (var (x, y, size) in new[] { (-1.8f, -0.8f, 1.2f), (0, -1.4f, 1.5f), (1.8f, -0.8f, 1.2f) })
            c.Ball(dark, new(x, y, 1.4f), new Vector3(size, size, 0.7f));
        foreach (var x in new[] { -1.6f, 0.2f, 2 })
            c.Rod(dark, 0.3f, 0.4f, 0, new(x, 1, 1.5f), new(x - 0.5f, 2.4f, 1.5f));
        for (var i = 0; i < 6; i++)
            using (c.At(14, -1, 1.5f, roll: i * 60))
                c.Rod(dark, 0.4f, 0.4f, 0, default, new(0, -3.4f, 0));
        c.Bolts(Steel, default, 41, 20, 0.8f);
    }
}

/// <summary>The two doors of the wardrobe around its lock. One coat has tried to leave.</summary>
internal static class WardrobeLock
{
    public static Painting Ground { get; } = BoardPlate.Of("wardrobe-lock", HotelLight.Room, p => p.Sculpt((c, plan) =>
    {
        var (wood, scarf) = (HotelMaterials.Cherry.Lit(0.12f), Makings.Cloth(new(98, 140, 190)));
        plan.Slab(c, wood.Lit(-0.7f), new(-80, -80, 1340, 940), -6, -4, 0.3f);
        foreach (var left in new[] { -60f, 634 })
        {
            var leaf = new SKRect(left, -80, left + 686, 940);
            plan.Slab(c, wood, leaf, -4, 0, 0.8f);
            plan.Slab(c, wood.Lit(-0.2f), leaf.Shrink(84, 130), -1, 4, 0.6f, cut: true);
            plan.Slab(c, wood.Lit(0.06f), leaf.Shrink(108, 154), -2, -0.2f, 0.8f);
        }
        foreach (var x in new[] { 586f, 674 })
        {
            plan.Disc(c, HotelMaterials.Gold, x, 782, 20, 0, 1, 0.4f);
            c.Ball(HotelMaterials.Gold, plan.At(x, 782, 2.4f), 1.9f);
        }
        foreach (var y in new[] { 150f, 640 })
        {
            plan.Hinge(c, HotelMaterials.Gold, 8, y, 100, 0.8f);
            plan.Hinge(c, HotelMaterials.Gold, 1252, y, 100, 0.8f);
        }
        c.Cut(scarf, "M-0.4 36C2 36 4 37 5.4 38.6L7 46L-1 46Z", 1.4f, 0.5f);
        for (var i = 0; i < 3; i++)
            c.Rod(scarf.Lit(0.3f), 0.3f, 0.3f, 0, new(0.4f, 38 + i * 2, 0.8f), new(5.2f + i * 0.4f, 39 + i * 2, 0.8f));
    }));
}

/// <summary>The lock of the wardrobe: how many swallows on a day of sun, of rain and of snow.</summary>
public sealed class WardrobeKeypad() : Keypad("153", LevelManager_4.WardrobeKeypadSolved, hint: 95)
{
    internal static readonly string[] Weather = ["sun", "raining", "snowing"];

    internal static readonly Painting Front =
        PlateOf("wardrobe-keypad-plate", HotelLight.Room, Makings.Glaze(new(104, 184, 206)), Weather.Length, (p, i, x, y) => p.Sculpt(x, y, (c, _) => Sky(c, i)), floor: new(44, 88, 126), relief: "hanger", body: KeypadBody.Arch);

    /// <summary>Sun, rain or snow.</summary>
    private static void Sky(Clay c, int weather)
    {
        if (weather == 0)
        {
            c.Cut(Makings.Glaze(new(255, 190, 60)), Makings.Cog(12, 2.8f, 4.6f, 0.1f), 1, 0.3f);
            c.Ball(Makings.Glaze(new(255, 214, 90)), new(0, 0, 0.6f), new System.Numerics.Vector3(2.7f, 2.7f, 1.4f));
            return;
        }
        foreach (var (i, (x, y, radius)) in new[] { (-2.4f, -1f, 1.9f), (0, -2, 2.3f), (2.5f, -1, 1.9f) }.Index())
            c.Ball(Makings.Glaze(weather == 1 ? new(186, 204, 226) : new(246, 246, 250)), new(x, y, 0), new System.Numerics.Vector3(radius, radius * 0.9f, 1.2f), i == 0 ? 0 : 0.5f);
        for (var i = 0; i < 5; i++)
        {
            var at = new System.Numerics.Vector3(i * 1.5f - 3, 1.9f + i % 2 * 1.5f, 0.4f);
            if (weather == 1)
                c.Rod(Makings.Glass(new(70, 110, 220)), 0.2f, 0.5f, 0, at - new System.Numerics.Vector3(0, 0.8f, 0), at + new System.Numerics.Vector3(0, 0.4f, 0));
            else
                c.Ball(Makings.White.Lit(0.2f), at, 0.6f);
        }
    }

    protected override Painting Plate => Front;

    protected override IReadOnlyList<Painting> Faces { get; } =
        [.. Enumerable.Range(0, 9).Select(count => KeypadPaintings.Face($"wardrobe-swallows-{count + 1}", count, 9, Swallows))];

    /// <summary>How many sit in each row. Where the edge of the window hides a row, no number looks like another one.</summary>
    private static readonly int[][] Rows = [[1], [2], [3], [1, 2, 1], [2, 1, 2], [2, 2, 2], [3, 1, 3], [3, 2, 3], [3, 3, 3]];

    private static void Swallows(Painter p, int number, float y)
    {
        foreach (var (row, count) in Rows[number].Index())
            for (var i = 0; i < count; i++)
                p.Swallow(KeypadPaintings.Width / 2f + (i - (count - 1) / 2f) * 33,
                    y + (row - (Rows[number].Length - 1) / 2f) * 28, 28, new(62, 34, 44), 0);
    }
}
