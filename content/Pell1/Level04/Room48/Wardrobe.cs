using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level04;

public sealed partial class Level04Scene
{
    private void AtWardrobe(Place day)
    {
        var wardrobe = ZoomShot(31, day.Area("wardrobe", 1286, 210, 250, 620), Wardrobe.Ground);
        var opens = StepsIn(25, wardrobe);
        var aside = wardrobe.Part(Wardrobe.CoatsAside).Hidden();
        boxes = wardrobe.Area("boxes", 230, 420, 800, 420).Hidden();
        var coats = wardrobe.Part(Wardrobe.Coats);
        var hang = wardrobe.Over(Wardrobe.Coats).Hidden();
        var doors = wardrobe.Part(Wardrobe.Doors);
        var plate = ZoomShot(35, wardrobe.Area("lock with a swallow", 410, 320, 440, 250), WardrobeLock.Ground);
        plate.Greets(Line(36));
        opens.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.8f, clip => clip.Vanish(doors)).Hides(plate).Shows(hang);
        opens.Click(hang).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Vanish(coats).Appear(aside))
            .Hides(hang).Shows(boxes);
        var swallows = new WardrobeKeypad();
        wardrobeLock = Riddle(5, plate, swallows).Tips(-1, 6).Lacks("Pell_L4_NoCode_Wardrobe");
        wardrobeLock.Solved.Calls(script.BG5_SolvingCompleted);
        script.bg5Solving = swallows.Board;

        var search = Search(1, "BG 5 Hidden Gameplay Compleeted", boxes, WardrobeFloor.Ground);
        string[] markers = ["4", "3", "2", "1", "0", "9", "6", "8", "7", "5"];
        foreach (var group in Enumerable.Range(0, markers.Length).Chunk(5))
            search.Group([.. group.Select(thing => (WardrobeFloor.Things[thing], WardrobeFloor.Icons[thing], markers[thing]))]);
        search.Completed.Calls(script.AfterCompleteHiddenGameplay);
        script.hiddenGameManager = search.Manager;
        script.hiddentGameplayBtn = boxes;
    }
}

/// <summary>Coats, and behind them a heap of boxes.</summary>
internal sealed class Wardrobe() : CloseUp(HotelLight.Room)
{
    private static readonly Wardrobe View = new();
    public static Painting Ground { get; } = View.Background("wardrobe");
    public static Painting Coats { get; } = View.Part("wardrobe-coats");
    public static Painting CoatsAside { get; } = View.Part("wardrobe-coats-aside");
    public static Painting Doors { get; } = View.Part("wardrobe-doors");

    public static readonly SKRect Plate = new(420, 330, 840, 560);

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p =>
        {
            p.Form(Whole.Shrink(-10), HotelMaterials.Cherry, 6, upright: true);
            var inside = new SKRect(70, 40, 1190, 840);
            p.Planks(inside, HotelMaterials.Cherry.Lit(-0.42f), 190, upright: true, length: 3000);
            p.Hollow(inside, 110);
            p.Form(new SKRect(70, 92, 1190, 114), HotelMaterials.Gold, 11);
            foreach (var (x, foot, width, height, color) in new[] { (300f, 830f, 330f, 190f, new SKColor(196, 150, 104)),
                (660, 830, 360, 230, new(168, 126, 92)), (1010, 830, 270, 180, new(206, 164, 112)),
                (480, 640, 250, 130, new(214, 176, 126)), (800, 600, 230, 120, new(190, 144, 100)) })
            {
                p.Form(Paths.Rect(x - width / 2, foot - height, width, height), new(color, Grain.Paper), 6, upright: true);
                p.Form(Paths.Rect(x - 26, foot - height, 52, height), new(color.Lit(0.26f), Grain.Paper), 2, upright: true);
                p.Fill(Paths.Rect(x - width / 2, foot - height, width, 14), Tone.Shade.Fade(0.25f));
            }
            p.Put(Finds.Telephone, 480, 520, 70, Footing.Lying);
            p.Put(Finds.LightBulb, 810, 486, 96);
        });
        s.Apart("wardrobe-coats", p =>
        {
            for (var i = 0; i < 5; i++)
                Coat(p, 200 + i * 215, i);
        });
        s.Apart("wardrobe-coats-aside", p =>
        {
            foreach (var (x, i) in new[] { (134f, 0), (186, 1), (238, 2), (1074, 3), (1126, 4) })
                using (p.In(SKMatrix.CreateScale(0.42f, 1, x, 0)))
                    Coat(p, x, i);
        });
        s.Apart("wardrobe-doors", p =>
        {
            p.CupboardDoor(new SKRect(30, 10, 626, 850), HotelMaterials.Cherry.Lit(0.08f), hingesLeft: true);
            p.CupboardDoor(new SKRect(634, 10, 1230, 850), HotelMaterials.Cherry.Lit(0.08f), hingesLeft: false);
            p.Plate(Plate, HotelMaterials.Gold, 30, 9);
            p.Swallow(Plate.MidX, Plate.Top + 52, 56, new(104, 64, 34), 2.4f);
            for (var i = 0; i < 3; i++)
            {
                p.Engrave($"game-icons:{WardrobeKeypad.Weather[i]}", Plate.Left + 100 + i * 110, Plate.Top + 110,
                    44, new(104, 64, 34), 0, 2);
                p.Form(Paths.Rect(Plate.Left + 64 + i * 110, Plate.Top + 142, 72, 66), Material.Parchment, 8);
                p.Swallow(Plate.Left + 100 + i * 110, Plate.Top + 175, 30, new(62, 34, 44), 0);
            }
        });
    }

    private static void Coat(Painter p, float x, int number)
    {
        SKColor[] cloths = [new(120, 66, 92), new(74, 96, 120), new(176, 96, 74), new(92, 112, 84), new(150, 118, 92)];
        var cloth = new Material(cloths[number], Grain.Cloth);
        using var place = p.At(x, 0);
        p.Line(Paths.Parse("M0 150L0 124C26 118 26 84 0 84"), Material.Steel.Color, 7);
        foreach (var side in new[] { -1, 1 })
        {
            using var half = p.In(SKMatrix.CreateScale(side, 1));
            p.Form("M52 160C88 170 106 206 110 262L124 560C118 576 88 576 82 562L58 300Z", cloth.Lit(-0.12f), 7,
                5, upright: true);
            p.Line(86, 534, 121, 530, cloth.Color.Lit(-0.5f), 4);
        }
        p.Drape("M-34 144C-62 152 -82 164 -86 190C-74 300 -74 360 -92 696C-40 714 40 714 92 696C74 360 74 300 86 190"
            + "C82 164 62 152 34 144Z",
            cloth, 9, "M-52 380C-60 500 -56 600 -64 704", "M44 380C54 500 48 600 58 704");
        p.Form("M-34 144C-18 130 18 130 34 144L4 262Z", cloth.Lit(-0.6f), 2);
        p.Form("M-34 144L6 300L-8 326L-64 232L-46 214L-64 198Z", cloth.Lit(0.12f), 4, 5);
        p.Form("M34 144L6 300L18 326L64 232L46 214L64 198Z", cloth.Lit(0.12f), 4, 5);
        p.Line(6, 306, 6, 706, cloth.Color.Lit(-0.5f), 4);
        foreach (var y in new[] { 340f, 420, 500 })
            p.Button(24, y, 9, HotelMaterials.Gold);
        foreach (var side in new[] { -1, 1 })
            p.Line(side * 34, 470, side * 70, 462, cloth.Color.Lit(-0.5f), 6);
    }
}

/// <summary>The wood around the lock of the wardrobe.</summary>
internal sealed class WardrobeLock() : CloseUp(HotelLight.Room)
{
    public static Painting Ground { get; } = new WardrobeLock().Background("wardrobe-lock");

    protected override void Arrange(Scenery s) => s.OnBack(p => p.Panel(Whole.Shrink(-30), HotelMaterials.Cherry.Lit(0.08f), 18));
}

/// <summary>The lock of the wardrobe: how many swallows on a day of sun, of rain and of snow.</summary>
public sealed class WardrobeKeypad() : Keypad("153", "BG 5 Manually Solving Complete", hint: 95)
{
    internal static readonly string[] Weather = ["sun", "raining", "snowing"];

    internal static readonly Painting Front =
        PlateOf("wardrobe-keypad-plate", HotelLight.Room, Material.Brass.Lit(-0.04f), Weather);

    protected override Painting Plate => Front;

    protected override IReadOnlyList<Painting> Faces { get; } =
        [.. Enumerable.Range(0, 9).Select(count => KeypadPaintings.Face($"wardrobe-swallows-{count + 1}", count, 9, Swallows))];

    /// <summary>They sit in rows of three.</summary>
    private static void Swallows(Painter p, int number, float y)
    {
        var (count, rows) = (number + 1, number / 3 + 1);
        for (var i = 0; i < count; i++)
        {
            var inRow = Math.Min(3, count - i / 3 * 3);
            p.Swallow(KeypadPaintings.Width / 2f + (i % 3 - (inRow - 1) / 2f) * 33,
                y + (i / 3 - (rows - 1) / 2f) * 28, 28, new(62, 34, 44), 0);
        }
    }
}
