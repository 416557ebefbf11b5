using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void AtLarder()
    {
        var shelves = Search(1, "HiddenGameCompleted", search, Larder.Ground);
        shelves.Group(Wanted(Larder.FindEgg, "egg", 0), Wanted(Larder.FindOats, "sheaf-of-rice", 1),
            Wanted(Larder.FindCarrot, "carrot", 2), Wanted(Larder.FindPear, "pear", 3));
        shelves.Group(Wanted(Larder.FindBowl, "bowl-with-spoon", 4), Wanted(Larder.FindFork, "fork-and-knife", 5),
            Wanted(Larder.FindSpoon, "spoon", 6),
            (Larder.FindScales, ItemIcon.Of($"{Larder.FindScales.Name}-icon", Larder.Scales), "7"),
            Wanted(Larder.FindBottle, "baby-bottle", 8));
        shelves.Completed.Calls(script.SyringBottleCollected);
        search.Clicked.Says("Pell_L7_MakesAMash");
        script.HiddenGameManager = shelves.Manager;

        static (Painting, Painting, string) Wanted(Painting thing, string icon, int number) =>
            (thing, ItemIcon.Of($"{thing.Name}-icon", new(icon)), $"{number}");
    }
}

/// <summary>Three deep shelves by the light of the kitchen. Somebody has bought soup for a regiment.</summary>
internal sealed class Larder() : FullShelves(300, 560, 820)
{
    private const float Back = 60, Middle = 140, Front = 214, Edge = 250;

    /// <summary>Two pans of brass.</summary>
    internal static readonly Prop Scales = new Figure(new SKRect(0, 0, 170, 150), p =>
    {
        var brass = Material.Brass.Lit(0.14f);
        p.Form("M46 148C48 134 66 130 78 128L92 128C104 130 122 134 124 148Z", brass, 4, 5);
        p.Form(Paths.Rect(79, 20, 12, 112), brass, 4, upright: true);
        p.Form("M14 34C50 22 70 26 85 18C100 26 120 22 156 34L156 42C120 32 100 36 85 32C70 36 50 32 14 42Z", brass, 3, 4);
        p.Ball(85, 16, 11, brass);
        foreach (var x in new[] { 32f, 138 })
        {
            foreach (var side in new[] { -26f, 26 })
                p.Line(x, 36, x + side, 90, Material.Brass.Color.Lit(0.2f), 3);
            p.Form($"M{x - 32} 88L{x + 32} 88C{x + 26} 108 {x + 12} 114 {x} 114C{x - 12} 114 {x - 26} 108 {x - 32} 88Z", brass,
                3, 4);
        }
    });

    private static readonly Material Wood = Material.Oak.Of(new(168, 130, 90));

    private static readonly Larder View = new();
    public static Painting Ground { get; } = View.Background("larder");
    public static Painting FindOats { get; } = View.Part("find-oats");
    public static Painting FindScales { get; } = View.Part("find-scales");
    public static Painting FindEgg { get; } = View.Part("find-egg");
    public static Painting FindPear { get; } = View.Part("find-pear");
    public static Painting FindBottle { get; } = View.Part("find-bottle");
    public static Painting FindSpoon { get; } = View.Part("find-spoon");
    public static Painting FindBowl { get; } = View.Part("find-bowl");
    public static Painting FindCarrot { get; } = View.Part("find-carrot");
    public static Painting FindFork { get; } = View.Part("find-fork");

    protected override Stage Stage { get; } =
        new(Left: 300, Ceiling: 60, Right: 1620, Floor: 820) { Eye = new SKPoint(960, 330) };

    protected override Finish Finish { get; } = new(new SKColor(64, 36, 58), Contrast: 0.2f, Bloom: 0.4f, Corners: 0.35f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(132, 120, 138), new(136, 120, 132));
        s.Lamp(1500, 230, 480, new(255, 212, 140), 0.95f, reach: 1000, size: 90);
        Planks(s, Wood, Edge);

        Row(s, 0, Back, ("canned-food", 370, 130), ("canned-food", 470, 130), ("canned-food", 570, 130), ("amphora", 700, 190),
            ("honey-pot", 850, 130), ("baguette-bread", 1010, 170), ("canned-food", 1160, 130), ("canned-food", 1260, 130),
            ("basket", 1410, 130), ("jar", 1550, 150));
        Wanted(s, "find-oats", new("sheaf-of-rice"), 640, Middle, 150, 0);
        Row(s, 0, Middle, ("teapot", 440, 110), ("cheese-wedge", 900, 90), ("mantelpiece-clock", 1080, 110));
        Wanted(s, "find-scales", Scales, 1300, Middle, 130, 0);
        Row(s, 0, Front, ("onion", 400, 70), ("garlic", 540, 64), ("bread", 800, 90), ("hot-pepper", 1010, 60),
            ("potato", 1180, 60), ("salt", 1480, 96));
        Wanted(s, "find-egg", new("egg"), 940, Front, 66, 0);

        Row(s, 1, Back, ("pot-of-food", 380, 150), ("canned-food", 520, 130), ("canned-food", 620, 130),
            ("bottle-with-popping-cork", 740, 180), ("funeral-urn", 890, 160), ("canned-food", 1040, 130),
            ("canned-food", 1140, 130), ("canned-food", 1240, 130), ("glass-of-milk", 1380, 130), ("watermelon", 1530, 130));
        Wanted(s, "find-pear", new("pear"), 460, Middle, 96, 1);
        Row(s, 1, Middle, ("pineapple", 640, 140), ("broccoli", 980, 100), ("butter", 1160, 70));
        Wanted(s, "find-bottle", new("baby-bottle"), 820, Middle, 110, 1);
        Wanted(s, "find-spoon", new Prop("spoon") { Turn = 64 }, 1330, Middle, 60, 1);
        Row(s, 1, Front, ("lemon", 560, 60), ("tomato", 730, 64), ("chestnut", 900, 56), ("red-apple", 1080, 70),
            ("peanuts", 1240, 60), ("mushroom", 1470, 76));

        Row(s, 2, Back, ("canned-food", 380, 130), ("canned-food", 480, 130), ("bucket", 620, 170), ("teapot", 780, 150),
            ("canned-food", 930, 130), ("canned-food", 1030, 130), ("shallow-pan-of-food", 1170, 120), ("wine-glass", 1310, 140),
            ("honey-pot", 1420, 130), ("basket", 1550, 130));
        Wanted(s, "find-bowl", new("bowl-with-spoon"), 700, Middle, 96, 2);
        Row(s, 2, Middle, ("leafy-green", 500, 110), ("eggplant", 880, 90), ("coconut", 1240, 84));
        Wanted(s, "find-carrot", new("carrot"), 1090, Front, 90, 2);
        Wanted(s, "find-fork", new Prop("fork-and-knife") { Turn = 70 }, 1420, Front, 64, 2);
        Row(s, 2, Front, ("onion", 430, 66), ("cucumber", 590, 70), ("kiwi-fruit", 820, 60),
            ("olive", 950, 60), ("grapes", 1260, 84));
        s.Motes(new SKRect(260, 120, 1660, 900), 40, new(255, 232, 190));
    }
}
