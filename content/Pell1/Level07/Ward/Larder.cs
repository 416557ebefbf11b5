using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void AtLarder()
    {
        var shelves = Search(1, "HiddenGameCompleted", search, Larder.Ground);
        var things = Larder.Wanted.Select((_, i) => (Larder.Things[i], Larder.Icons[i], $"{i}")).ToArray();
        shelves.Group(things[..4]);
        shelves.Group(things[4..]);
        shelves.Completed.Calls(script.SyringBottleCollected);
        search.Clicked.Says("Pell_L7_MakesAMash");
        script.HiddenGameManager = shelves.Manager;
    }
}

/// <summary>Three deep shelves by the light of the kitchen, and food for a regiment.</summary>
internal sealed class Larder(int visit = 1)
    : CrowdedPlace(new(new(166, 150, 160), new(150, 134, 144), new(255, 214, 148), new(64, 36, 58)), centimetre: 9, above: 11,
        wanted: 9, visit)
{
    private static readonly Material Wood = Material.Oak.Of(new(158, 118, 78));

    private static readonly Sculpture Scales = new(c =>
    {
        var brass = Material.Brass.Lit(0.08f);
        c.Turned(brass, "M0 0L4.6 0C4.4 -1.6 2 -2 1 -2.6L0 -2.6Z", 0.4f);
        c.Rod(brass, 0.8f, 0.6f, 0, new(0, -2, 0), new(0, -15.6f, 0));
        c.Ball(brass, new(0, -16.4f, 0), 1.2f);
        c.Bend(brass, 0.6f, 0.6f, 0, new(-8, -12.6f, 0), new(-3, -14.4f, 0), new(3, -14, 0), new(8, -15.4f, 0));
        foreach (var (x, y) in new[] { (-8f, -12.6f), (8, -15.4f) })
        {
            foreach (var side in new[] { -1, 1 })
                c.Rod(Material.Steel, 0.2f, 0.2f, 0, new(x, y, 0), new(x + side * 3, y + 7, 0));
            using (c.At(x, y + 9, 0))
                c.Turned(brass, "M0 0C2 0 3.4 -0.8 3.8 -2.2L0 -2.2Z", 0.3f);
        }
        c.Ball(new(new(206, 84, 66), Grain.None, 1, 0, 0.6f), new(-8, -6, 0), 1.9f);            // a tomato, weighed and forgotten
    });

    /// <summary>What is asked for; saves know the numbers.</summary>
    public static IReadOnlyList<(string Name, Sculpture Look)> Wanted { get; } =
    [
        ("find-egg", Finds.Egg), ("find-oats", Finds.Wheat), ("find-carrot", Finds.Carrot), ("find-pear", Finds.Pear),
        ("find-bowl", Finds.Soup), ("find-fork", Finds.Cutlery), ("find-spoon", Finds.Spoon), ("find-scales", Scales),
        ("find-bottle", Finds.BabyBottle),
    ];

    private static readonly Larder View = new();
    public static Painting Ground { get; } = View.Background("larder");
    public static IReadOnlyList<Painting> Things { get; } = [.. Wanted.Select(thing => View.Find(thing.Name))];
    public static IReadOnlyList<Painting> Icons { get; } = [.. Wanted.Select(thing => View.Icon(thing.Name))];

    protected override void Fill(Crowd c)
    {
        c.Deep = 36;
        c.OnBack(Wall);
        foreach (var x in new[] { 40f, 1880 })
            c.Front(x, -20, 36, upright => upright.Block(Wood.Lit(-0.12f), new(0, 62, -18), new(4, 124, 36), 0.8f));
        c.Boards = Wood;
        c.Row(70, 1850, 316, Want(1), Want(7), Want(0),
            Finds.Pineapple, Finds.Milk, SoupTins.Pyramid, Finds.BiscuitJar, Finds.Honey, Finds.Teapot, Finds.Onion, Finds.Garlic,
            Finds.Tomato, Finds.Loaf, Finds.CoffeeMill, Finds.Croissant, Finds.Mug, Finds.PeaPod, Finds.Chili);
        c.Row(70, 1850, 600, Want(3), Want(8), Want(6),
            Finds.Pot, Finds.Watermelon, Finds.Broccoli, SoupTins.Tower, Finds.Cheese, Finds.Butter, Finds.Lemon, Finds.Apple,
            Finds.Peanut, Finds.Toadstool, Finds.SugarBowl, Finds.Lemonade, Finds.Banana, Finds.Cabbage, Finds.Timer,
            Finds.Doughnut, Finds.Chocolate);
        c.Row(70, 1850, 886, Want(4), Want(2), Want(5),
            Finds.Basket, Finds.Coconut, Finds.Aubergine, SoupTins.Dented, Finds.Cucumber, Finds.Kiwi, Finds.Grapes, Finds.Ham,
            Finds.CakeStand, Finds.Potato, Finds.Champagne, Finds.Pretzel, Finds.Colander, Finds.Peach, Finds.Sandwich,
            Finds.EggCup, Finds.Acorn, Finds.Salt);
    }

    protected override void Air(Scenery s) => s.Motes(new SKRect(260, 120, 1660, 900), 40, new(255, 232, 190));

    private static Belonging Want(int thing) => Wanted[thing].Look.Wanted(Wanted[thing].Name);

    private static void Wall(Painter p)
    {
        p.Planks(new SKRect(-20, -20, 1940, 1100), Wood.Lit(-0.3f), 130, upright: true, length: 2000);
        foreach (var (top, foot) in new[] { (0f, 316f), (332, 600), (616, 886) })                 // the shelves keep light off
            p.Blend(new SKRect(40, top, 1880, foot), Tone.Shade.Fade(0.6f), Tone.Shade.Fade(0.12f));
        p.Blend(new SKRect(0, 900, 1920, 1080), Tone.Shade.Fade(0.7f), Tone.Shade.Fade(0.4f));
    }
}
