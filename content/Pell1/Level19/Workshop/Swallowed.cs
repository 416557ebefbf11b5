/*
 * Builds a search picture, thirteen wanted things among shelves of clutter, and ties it to the
 * level's script. The scene's method makes the area at the jars, opens the search on it, registers
 * the wanted things in three groups and hands the search's manager and the area's object to the
 * script. The picture class keeps those things in one ordered list, and both the registration and
 * the filling of the shelves reach them by position there. A change of order or name must
 * therefore be followed through in both. The last class makes the jars with an animal on the label
 * that stand among the clutter.
 */
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_19;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;
using static BrindleCove.Content.Pell1.Level19.WorkshopClay;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    /// <summary>
    /// Null until WhatOurPatientsSwallowed has run; nothing may read it earlier.
    /// </summary>
    private Thing swallowed = null!;

    private void WhatOurPatientsSwallowed(Place corner)
    {
        swallowed = corner.Area("what our patients swallowed", CollarWorkshop.Jars).Refuses("Pell_L19_SwallowedEnough");
        var jars = Search(1, LevelManager_19.SearchDone, swallowed, Swallowed.Ground);
        // Paired by position with Swallowed.Wanted, not by name: number 6 is the icing syringe,
        // and its marker is "Injection Clicked". A missing entry would make markers[i] run past
        // the end in the last group.
        string[] markers = ["Lens Button Clicked", "Pen Object Clicked", "Thermometer Object Clicked", "bulb object hidden", "DogKeyChain Clicked", "File Clicked", "Injection Clicked", "Spectacles Clicked",
            "Spoon Clicked", "Clock Clicked", "Medal Clicked", "Pawn Clicked", "Tape Measure Clicked"];
        // The ends are exclusive, so the groups hold 4, 4 and 5 things: lens to bulb, dog to
        // spectacles, spoon to tape. Select numbers the things before Take cuts the group out, so
        // i still counts from the start of the whole list: the second group begins with
        // markers[4].
        foreach (var group in new[] { 0..4, 4..8, 8..13 })
            jars.Group(Swallowed.View, [.. Swallowed.Wanted.Select((thing, i) => ($"swallowed-{thing.Name}", markers[i])).Take(group)]);
        jars.Named("Pell_L19_Find_");
        // The keys here and below are "swallowed-" and a name from Wanted; rename a thing there
        // and its riddle must follow.
        jars.Riddle("swallowed-clock", "Pell_L19_Riddle_0");
        jars.Riddle("swallowed-tape", "Pell_L19_Riddle_1");
        jars.Riddle("swallowed-spectacles", "Pell_L19_Riddle_2");
        jars.Riddle("swallowed-pawn", "Pell_L19_Riddle_3");
        jars.NextTime(new Swallowed(visit: 2));
        jars.Completed.Calls(script.OnHiddenGameComplete);
        Gift(Lens);
        (script.hiddenGameManager, script.HiddenGameBGTrigger) = (jars.Manager, swallowed.Object);
    }
}

/// <summary>Three boards of things that went in, and came out. Each jar shows who was so proud.</summary>
internal sealed class Swallowed(int visit = 1) : CrowdedPlace(WorkshopView.Light, centimetre: 10, above: 12, wanted: 13, visit)
{
    /// <summary>It has a dog on it, and was in one.</summary>
    private static Sculpture DogOnRing { get; } = new(c =>
    {
        // The braceless using covers the dog alone, so the ring below is drawn at full size.
        using (c.At(0, 0, 0, -30, scale: 0.2f))
            c.Put(Dog.Biscuit.Sitting);
        c.Ring(Brass, new(3, -13.6f, 0), 2.8f, 0.5f);
    });

    /// <summary>
    /// The blade reaches from -8.5 to -27.5 and so sits half a unit inside the handle, which ends
    /// at -9. The eleven grooves go from -10.4 down to -26.4, short of the tip, and lie half sunk
    /// in the face at 0.6.
    /// </summary>
    private static Sculpture File { get; } = new(c =>
    {
        c.Turned(Oak, "M0 0L1.8 -0.4L2.2 -6L1.4 -9L0 -9Z", 0.5f);
        c.Block(Tin, new(0, -18, 0), new(3, 19, 1.2f), 0.3f);
        for (var i = 0; i < 11; i++)
            c.Rod(Tin.Lit(-0.3f), 0.18f, 0.18f, 0, new(-1.3f, -10.4f - i * 1.5f, 0.7f), new(1.3f, -11.4f - i * 1.5f, 0.7f));
    });

    /// <summary>For cakes. The dachshund had his birthday.</summary>
    private static Sculpture IcingSyringe { get; } = new(c =>
    {
        using var small = c.At(0, 0, 0, scale: 0.72f);
        c.Put(Finds.IcingSyringe);
    });

    /// <summary>In the order of the list.</summary>
    public static IReadOnlyList<(string Name, Sculpture Thing)> Wanted { get; } =
    [
        ("lens", WorkshopFinds.Lens), ("pen", Finds.FountainPen), ("thermometer", Finds.Thermometer), ("bulb", Finds.LightBulb),
        ("dog", DogOnRing), ("file", File), ("icing", IcingSyringe), ("spectacles", Finds.Spectacles.Dyed(150)),
        ("spoon", Finds.Spoon), ("clock", Finds.AlarmClock), ("medal", Finds.Medal), ("pawn", Finds.Pawn.Dyed(-20, -0.25f)), ("tape", Finds.TapeMeasure),
    ];

    /// <summary>
    /// Static initialisers run from top to bottom: Ground needs this one, and Wanted needs the
    /// three sculptures above it. Moved out of order, they would read null.
    /// </summary>
    internal static readonly Swallowed View = new();
    public static Painting Ground { get; } = View.Background("what-our-patients-swallowed");

    protected override Finish Finish { get; } = new(new SKColor(56, 30, 92), Contrast: 0.22f, Bloom: 0.45f, Corners: 0.4f, Grain: 2);

    /// <summary>
    /// Each number from 0 to 12 is given to Want exactly once, spread over the drawer, the basket,
    /// the single piece and the rows; the last row has none. Move a wanted thing by moving its
    /// call, and keep the count equal to the 13 passed to the base class.
    /// </summary>
    protected override void Fill(Crowd c)
    {
        (c.Deep, c.HasWalls) = (38, true);
        c.OnBack(p =>
        {
            p.Planks(new SKRect(-20, -20, 1940, 1100), Night.Lit(0.16f), 120, upright: true, length: 2000);
            p.Hollow(new SKRect(120, 0, 1800, 1080), 120);
        });
        c.Boards = LilacWood.Lit(0.16f);
        foreach (var x in new[] { 120f, 1716 })
            c.Front(x, 1090, 38, post => post.Block(Night.Lit(0.1f), new(0, -50, -18), new(4, 104, 38), 0.8f));
        // Stands in the gap between the rows: the left ones end at 985 and the right ones begin at
        // 1035, which leaves 25 on either side of 1010.
        c.Front(1010, 905, 37, post => post.Block(LilacWood.Lit(0.06f), new(0, -44, -18), new(3, 92, 36), 0.7f));
        c.Over(420, 300, 30, 8, Cloth(new(236, 190, 110)), Cloth(Cream));
        // Its 890 is also the height of the right-hand row at the bottom. The basket shares 590
        // with a left-hand row, and the medal shares 350 with a right-hand one, so shift them
        // together with their rows.
        c.Held(1500, 890, Holder.Drawer(LilacWood.Lit(0.24f), Gold, 36, 11), [Finds.Tag, Finds.Sailboat, Finds.Rose, Finds.Bookmark, Want(1)], before: 8);
        c.Held(800, 590, Holder.Basket(new(new(214, 164, 96), Grain.Wood, 1, 0.6f), 28, 9, 18), [Finds.Bone, Finds.SafetyPin, Want(6)]);
        c.Below(1280, 350, Want(10));
        c.Row(150, 985, 300, ProudJars.DogsJar, Stock.Books(new(150, 66, 84), new(70, 110, 130), new(216, 168, 92), new(96, 76, 132)).Called("books"), ProudJars.GoosesJar, Finds.RubberDuck, Finds.Tooth, Finds.YoYo, Finds.Salt, Finds.Lipstick, Finds.Dice, Finds.Egg, Finds.Mobile, Want(0), Want(5), Want(9));
        c.Row(1035, 1690, 350, ProudJars.PonysJar, Stock.Jar(new(186, 120, 170), new(240, 214, 150)).Called("pink-jar"), Finds.ToyCar, Finds.EightBall, Finds.Top, Finds.Doughnut, Finds.RubberStamp, Finds.Soap, Want(3), Want(11));
        c.Row(150, 985, 590, ProudJars.CatsJar, Stock.Tin(new(92, 140, 134), new(240, 226, 190)).Called("tin"), Finds.Battery, Finds.Padlock, Finds.Snail, Finds.Ring, Finds.PetRock, Finds.Acorn, Finds.PushPin, Finds.WindingKey, Want(4), Want(12));
        c.Row(1035, 1690, 640, ProudJars.ParrotsJar, Stock.Box(new(222, 176, 108), new(170, 72, 92)).Called("box"), Finds.EggCup, Finds.Gear, Finds.DeskBell, Finds.Baseball, Finds.Plaster, Finds.Marbles, Finds.TableTennis, Want(7));
        c.Row(150, 985, 890, ProudJars.FrogsJar, Stock.Jar(new(124, 172, 190), new(206, 96, 100)).Called("blue-jar"), Stock.Books(new(92, 132, 110), new(214, 130, 84), new(112, 84, 142)).Called("more-books"), Finds.Shuttlecock, Finds.Lemon, Finds.Paperclip, Finds.YoYo.Dyed(200).Called("blue-yo-yo"), Want(2), Want(8));
        c.Row(1035, 1690, 890, Stock.Tin(new(206, 116, 92), new(244, 228, 190)).Called("red-tin"), Finds.NutAndBolt, Finds.Soap.Dyed(120).Called("green-soap"), Finds.Dice.Dyed(180).Called("more-dice"));
        c.Front(960, 1076, 42, edge => edge.Block(LilacWood, new(0, -5, 0), new(150, 12, 4), 1));
    }

    protected override void Air(Scenery s) => s.Motes(new SKRect(200, 100, 1720, 900), 30, new(255, 226, 170));

    /// <summary>
    /// Gives the thing the same "swallowed-" name under which the scene registers it: Want(9) is
    /// "swallowed-clock". A number outside the list throws.
    /// </summary>
    private static Belonging Want(int thing) => Wanted[thing].Thing.Wanted($"swallowed-{Wanted[thing].Name}");
}

/// <summary>Each shows who was so proud.</summary>
internal static class ProudJars
{
    public static Sculpture DogsJar { get; } = JarOf("sitting-dog", new(214, 150, 96));
    public static Sculpture GoosesJar { get; } = JarOf("goose", new(226, 220, 206));
    public static Sculpture CatsJar { get; } = JarOf("cat", new(160, 160, 186));
    public static Sculpture PonysJar { get; } = JarOf("horse-head", new(176, 112, 78));
    public static Sculpture FrogsJar { get; } = JarOf("frog", new(126, 170, 84));
    public static Sculpture ParrotsJar { get; } = JarOf("parrot-head", new(110, 190, 130));

    /// <summary>Empty, but its label is proud.</summary>
    private static Sculpture JarOf(string animal, SKColor coat) => new(c =>
    {
        c.Turned(Material.Glass.Of(new(206, 226, 238)) with { Clear = 0.6f, Gloss = 1 }, "M0 0L6.6 0L7 -1L7 -15L5.4 -17.6L5.4 -19L0 -19Z", 0.4f);
        // The lid starts at -18, below the top of the glass at -19, and is wider than the neck, 6
        // against 5.4, so no gap shows.
        c.Turned(Gold, "M0 -18L6 -18L6 -21L0 -21.6Z", 0.5f);
        // The label's face comes to 7.7, just beyond the glass at 7; the animal is put at 7.9 to
        // stay in front of it.
        c.Block(Ivory, new(0, -8, 7), new(9, 9.6f, 1.4f), 0.5f);
        c.Sign(Glaze(coat).Lit(-0.3f), animal, new(0, -8, 7.9f), 7.4f, 0.5f);
    });
}
