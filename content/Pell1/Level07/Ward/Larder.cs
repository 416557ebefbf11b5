/*
 * Runs the search for thirteen things on the larder shelves. AtLarder pairs each wanted thing with
 * its picture, its icon and its number, splits them into three groups and tells the script when
 * the search is completed. Larder builds the crowded picture: Wall paints the back, and Fill hides
 * the wanted things among ordinary goods. The list Wanted ties both sides together, since its
 * order gives the numbers and its names find the pictures again.
 */
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_7;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level07;

public sealed partial class Level07Scene
{
    private void AtLarder()
    {
        var shelves = Search(1, LevelManager_7.SearchDone, search, Larder.Ground);
        // The three lists run side by side, and the position as text becomes the thing's number:
        // find-egg is "0" and find-honey is "12". Putting a new thing in the middle would renumber
        // those after it.
        var things = Larder.Wanted.Select((_, i) => (Larder.Things[i], Larder.Icons[i], $"{i}")).ToArray();
        // The groups hold 4, 5 and 4 things, which makes the thirteen. The ranges leave out their
        // end, so find-bowl, at 4, opens the second group.
        shelves.Group(things[..4]);
        shelves.Group(things[4..9]);
        shelves.Group(things[9..]);
        // The riddles belong to the third group, which begins at 9: Pell_L7_Find_0 goes with
        // find-timer and Pell_L7_Find_2 with find-onion. If the groups are cut elsewhere, this 9
        // has to follow.
        foreach (var i in Enumerable.Range(0, 3))
            shelves.Riddle(Larder.Things[9 + i].Name, $"Pell_L7_Find_{i}");
        shelves.NextTime(new Larder(visit: 2));
        shelves.Completed.Calls(script.SyringBottleCollected);
        search.Clicked.Says("Pell_L7_MakesAMash");
        script.HiddenGameManager = shelves.Manager;
    }
}

/// <summary>Three deep shelves by the light of the kitchen: crates that nobody has unpacked, and below them what has no other
/// place.</summary>
internal sealed class Larder(int visit = 1)
    : CrowdedPlace(new(new(166, 150, 160), new(150, 134, 144), new(255, 214, 148), new(64, 36, 58)), centimetre: 8, above: 17,
        wanted: 13, visit)
{
    private static readonly Material Wood = Material.Oak.Of(new(158, 118, 78));

    /// <summary>
    /// The beam hangs lower on the left, where the tomato lies. Each pan is placed from its own end
    /// of the beam: on the left -12.6 + 9 puts its foot at -3.6 and its rim at -5.8, close to where
    /// the strings end at -5.6.
    /// </summary>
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
        ("find-bottle", Finds.BabyBottle), ("find-timer", Finds.Timer),
        ("find-colander", Finds.Colander), ("find-onion", Finds.Onion),
        ("find-honey", Finds.Honey),
    ];

    /// <summary>
    /// Static members are filled in the order they are written. View and Wanted must stay above
    /// Things and Icons, which read both at once, and Scales must stay above Wanted; otherwise they
    /// would be read while still null.
    /// </summary>
    private static readonly Larder View = new();
    public static Painting Ground { get; } = View.Background("larder");
    public static IReadOnlyList<Painting> Things { get; } = [.. Wanted.Select(thing => View.Find(thing.Name))];
    public static IReadOnlyList<Painting> Icons { get; } = [.. Wanted.Select(thing => View.Icon(thing.Name))];

    /// <summary>
    /// Each number from 0 to 12 goes through Want exactly once here, in a basket or crate, below a
    /// board, in a row or in the pile. That agrees with the constructor's wanted: 13, and a thing
    /// moved to another place must leave its old one.
    /// </summary>
    protected override void Fill(Crowd c)
    {
        c.Deep = 40;
        c.Cloths = [new(158, 124, 84), new(124, 96, 74), new(134, 72, 66), new(104, 104, 96)];
        c.OnBack(Wall);
        foreach (var x in new[] { 40f, 1880 })
            c.Front(x, -20, 40, upright => upright.Block(Wood.Lit(-0.12f), new(0, 72, -18), new(4, 144, 36), 0.8f));
        c.Boards = Wood;
        var straw = new Material(new(206, 154, 84), Grain.Wood, 1, 0.6f);
        c.Held(1560, 310, Holder.Basket(straw, 40, 11), [Finds.Loaf, Finds.Baguette, Finds.Pretzel, Finds.Croissant, Want(1)]);
        c.Held(330, 650, Holder.Crate(Wood.Lit(0.2f), 44, 13), [Finds.Pineapple, Finds.Cabbage, Finds.Cucumber, Finds.Broccoli, Finds.Tomato, Want(2)]);
        c.Held(1250, 650, Holder.Basket(straw.Lit(-0.2f), 34, 9), [Finds.Grapes, Finds.Banana, Finds.Lemon, Want(3), Finds.Kiwi, Finds.Coconut]);
        c.Over(760, 310, 36, 8, Makings.Cloth(new(150, 60, 60)), Makings.Cloth(Makings.Cream));
        c.Below(150, 310, Finds.Garlic);
        c.Below(560, 310, Finds.Ham);
        c.Below(1000, 310, Finds.Chili);
        c.Below(1090, 310, Want(6));
        c.Row(70, 1850, 310, Want(0), Want(8), Want(12), SoupTins.Pyramid, Finds.Teapot, Finds.Milk, Finds.BiscuitJar, Finds.Burger, Finds.HotDog,
            Finds.SugarBowl, Finds.Chocolate, Finds.Salt, Finds.Pizza, Finds.Lollipop, Finds.Peanut, Finds.CoffeeMill, Finds.Lemonade, Finds.Tin, Finds.Apple);
        c.Row(70, 1850, 650, Want(7), Want(9), Finds.Urn, Finds.Pot, SoupTins.Tower, Finds.CakeStand, Finds.Champagne,
            Finds.Butter, Finds.Doughnut, Finds.EggCup, Finds.Cheese, Finds.Potato);
        c.Pile(new SKRect(90, 700, 1840, 900), Finds.Bucket, Finds.Firewood, SoupTins.Dented, Finds.WasteBasket, Finds.RollingPin, Finds.Watermelon, Finds.OilDrum,
            Finds.Toadstool, Finds.Acorn, Finds.PeaPod, Finds.MouseTrap, Finds.Sponge, Finds.Broom, Finds.FishOnWheels, Finds.Crab, Finds.Tulip,
            Want(5), Want(4), Want(10), Want(11));
        c.Front(960, 1076, 44, edge => edge.Block(Wood, new(0, -10, 0), new(240, 23, 5), 1));
    }

    protected override void Air(Scenery s) => s.Motes(new SKRect(260, 120, 1660, 900), 40, new(255, 232, 190));

    /// <summary>
    /// Gives the sculpture the name from the same entry of Wanted, the name by which Things and
    /// Icons look it up. A number above 12 throws.
    /// </summary>
    private static Belonging Want(int thing) => Wanted[thing].Look.Wanted(Wanted[thing].Name);

    private static void Wall(Painter p)
    {
        p.Planks(new SKRect(-20, -20, 1940, 1100), Material.Painted.Of(new(116, 156, 146)), 130, upright: true, length: 2000);
        // The first two bands end at 310 and 650, the heights at which Fill sets its rows, and the
        // next band starts 16 lower to leave room for the board. A shelf that moves in Fill has to
        // move here too.
        foreach (var (top, foot) in new[] { (0f, 310f), (326, 650), (666, 930) })                 // the shelves keep light off
            p.Blend(new SKRect(40, top, 1880, foot), Tone.Shade.Fade(0.5f), Tone.Shade.Fade(0.08f));
        p.Blend(new SKRect(0, 900, 1920, 1080), Tone.Shade.Fade(0.7f), Tone.Shade.Fade(0.4f));
    }
}
