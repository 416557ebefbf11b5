/*
 * Makes the search in the lift's pantry and what comes of it: towel and juice, which together give
 * a towel that smells of onions. InThePantry registers the twelve wanted things in three groups,
 * and PantryShelves models and places them among the rest. InTheTowel handles the pouring on a
 * table that GuardroomTable sets and TowelPanel lays. The list Wanted ties it together: its order
 * decides which marker belongs to a thing, and its names make the keys by which the search knows
 * them.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_21;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level21;

public sealed partial class Level21Scene
{
    private void InThePantry()
    {
        var shelves = Search(1, LevelManager_21.SearchDone, pantry, PantryShelves.Ground);
        // Matched to PantryShelves.Wanted by position alone: the third marker is for the rope, the
        // last for the mountain jar. Reordering one list without the other would tick off the
        // wrong thing. The uneven spelling is handed on as it stands.
        string[] markers = ["AxeCollectedHiddenGame", "HammercollectedHiddengame", "RopecollectedHiddengame", "TowelcollectedHiddengame", "RollercollectedHiddengame", "CuttercollectedHiddengame", "BottlecollectedHiddengame",
            "MagnefyinglasscollectedHiddengame", "LadleFound", "ColanderFound", "LeeksFound", "MountainJarFound"];
        // The ends are exclusive, so the ranges cover 0 to 11 without a gap or a double. A
        // thirteenth thing would be left out until a range takes it in.
        foreach (var group in new[] { 0..4, 4..8, 8..12 })
            shelves.Group(PantryShelves.View, [.. PantryShelves.Wanted.Select((thing, i) => ($"pantry-{thing.Name}", markers[i])).Take(group)]);
        shelves.Named("Pell_L21_Find_");
        // The key is "pantry-" and a name from Wanted, put together as in Want. Renaming the rope
        // or the leeks there means renaming them here.
        shelves.Riddle("pantry-rope", "Pell_L21_Riddle_0");
        shelves.Riddle("pantry-leeks", "Pell_L21_Riddle_1");
        // The other visit is a second PantryShelves with its own number; the View used above is
        // visit 1.
        shelves.NextTime(new PantryShelves(visit: 2));
        shelves.Completed.Calls(script.HiddengameCompleted);
        shelves.Completed.Says(Line(20));
        script.hiddengamemanager = shelves.Manager;
        Gift(TowelAndJuice);
        InTheTowel();
    }

    private void InTheTowel()
    {
        var towel = Container(0, TowelAndJuice, TowelPanel.Ground);
        // The wet towel is what can be taken, and it stays hidden until the juice has been poured.
        var damp = Empties(TowelAndJuice, towel.Collectable(OnionTowel, TowelPanel.Damp).Hidden());
        var dry = towel.Part(TowelPanel.Dry);
        var bottle = towel.Part(TowelPanel.Bottle);
        var pours = towel.Part(TowelPanel.Pours).Hidden();
        // The dry towel goes only at 1.1, when the wet one in the same place is fully there, so
        // the table never shows through. The juice stops after that, by 1.5, within the 1.6 of the
        // whole. The line is said at the start of the pouring, not at its end.
        StepsIn(26, towel).Click(bottle).Sounds(HouseSounds.WaterDrop).Plays(1.6f, clip => clip.Vanish(bottle, until: 0.2f).Appear(pours, until: 0.3f).Appear(damp, 0.6f, 1.1f).Hide(dry, 1.1f).Vanish(pours, 1.2f, 1.5f)).Started.Says(Line(21));
    }
}

/// <summary>The lift's cage, full up to its roof. There is nothing in it that wouldn't do for a soup, but for the rolling pin.</summary>
internal sealed class PantryShelves(int visit = 1) : CrowdedPlace(GuardroomView.Light, centimetre: 9.4f, above: 12, wanted: 12, visit)
{
    private static readonly Material Wood = GuardroomClay.Wood;

    private static Sculpture Cleaver { get; } = new(c =>
    {
        c.Turned(Oak, "M0 0L1.5 -0.3L1.7 -8L0 -8Z", 0.4f);
        c.Block(Steel.Lit(0.1f), new(2.6f, -14.6f, 0), new(8.6f, 14, 0.8f), 0.3f);
        // Each hole is a short cylinder laid front to back and cut out. It reaches from -2 to 2,
        // far more than the blade's 0.8, so it goes right through.
        foreach (var (x, y) in new[] { (1f, -18.6f), (3.6f, -14), (1.4f, -11) })        // it's for cheese
            using (c.At(x, y, 0, nod: 90))
                c.Turned(Steel, "M0 -2L1 -2L1 2L0 2Z", 0, cut: true);
    });

    private static Sculpture Mallet { get; } = new(c =>
    {
        c.Turned(Oak.Lit(0.1f), "M0 0L1.4 -0.3L1.2 -13L0 -13Z", 0.4f);
        c.Block(Oak, new(0, -15.6f, 0), new(12, 6.4f, 6.4f), 0.8f);
        // Nine bumps in threes, i / 3 for the row and i % 3 for the depth. At x 6.2 they stick out
        // of the face, which is at 6.
        for (var i = 0; i < 9; i++)
            c.Ball(Oak.Lit(-0.2f), new(6.2f, -17.6f + i / 3 * 2, i % 3 * 2 - 2), 0.9f);
    });

    private static Sculpture RopeOfOnions { get; } = new(c =>
    {
        var straw = Stalk.Of(new(214, 186, 124));
        // Stays in force to the end of the sculpture, so plait and onions shrink together.
        using var small = c.At(0, -1, 0, scale: 0.8f);
        for (var i = 0; i < 6; i++)         // plaited at the top
            c.Ball(straw.Lit(i % 2 * 0.1f), new(i % 2 * 1.2f - 0.6f, -20 - i * 1.5f, 0), new Vector3(1.5f, 1.2f, 1.2f));
        foreach (var (x, y, z, roll) in new[] { (0f, 0f, 0f, 0f), (-3.4f, -5.4f, 1, 24), (3.5f, -7, 1, -24), (-3.2f, -12, 0.6f, 20), (3.2f, -13.6f, 0.6f, -20) })
            using (c.At(x, y, z, 0, 0, roll))
            {
                var skin = Glaze(new(214, 132, 58));
                c.Turned(skin, "M0 0C2.6 -0.2 4 -1.8 3.9 -3.6C3.7 -5.6 1 -6 0.6 -8.6L0 -8.6Z", 0.2f);
                for (var side = -2; side <= 2; side++)
                    c.Bend(skin.Lit(-0.3f), 0.12f, 0.12f, 0, c.Skin(new(side * 0.3f, -6.2f, 0), new(side * 0.3f, 0, 1)), c.Skin(new(0, -3.4f, 0), new(side * 0.5f, 0, 1)), c.Skin(new(side * 0.2f, -0.8f, 0), new(side * 0.4f, 0, 1)));
                for (var i = -1; i <= 1; i++)
                    c.Rod(straw, 0.2f, 0.1f, 0, new(i * 0.4f, -0.2f, 0.6f), new(i * 1.1f, 1.4f, 0.8f));
            }
    });

    private static Sculpture PastryWheel { get; } = new(c =>
    {
        using var small = c.At(0, 0, 0, scale: 0.8f);
        c.Turned(Oak.Lit(0.1f), "M0 0L1.4 -0.4L1.9 -4L1.1 -8L0 -8Z", 0.4f);
        using (c.At(0, -14.6f, 0))
        {
            c.Ball(Brass.Lit(0.1f), default, new Vector3(4.6f, 4.6f, 0.5f));
            // The small balls lie in turn 0.35 before and behind the rim. Their number has to be
            // even, or two neighbours would fall on the same side where the circle closes.
            for (var i = 0; i < 16; i++)            // it cuts in waves
            {
                var (sin, cos) = MathF.SinCos(i * MathF.Tau / 16);
                c.Ball(Brass.Lit(0.1f), new(sin * 4.7f, cos * 4.7f, i % 2 * 0.7f - 0.35f), new Vector3(0.95f, 0.95f, 0.5f), 0.3f);
            }
        }
        foreach (var side in AnimalParts.Sides)         // a fork holds it
            c.Bend(Steel, 0.6f, 0.6f, 0, new(0, -7.6f, 0), new(0, -9, side * 1.4f), new(0, -14.6f, side * 1.4f));
        c.Ball(Steel, new(0, -14.6f, 1.6f), 1);
    });

    /// <summary>The small one. The other is for Sundays.</summary>
    private static Sculpture Ladle { get; } = new(c =>
    {
        using (c.At(0, 0, 0, scale: 0.72f))
            c.Put(Finds.Ladle);
    });

    /// <summary>They go out in any weather.</summary>
    private static Sculpture LeeksInBoots { get; } = new(c =>
    {
        foreach (var (x, turn) in new[] { (-4f, -16f), (4, 14) })
            using (c.At(x, 0, 0, turn))
            {
                c.Turned(Glaze(new(244, 190, 70)), "M0 0L3 0L3.2 -9L0 -9Z", 0.5f);
                c.Ball(Glaze(new(244, 190, 70)), new(0, -1.8f, 3), new Vector3(2.8f, 2.2f, 4), 1);
                c.Turned(new(new(236, 238, 214), Grain.Wood), "M0 -8L1.8 -8L1.7 -18L0 -18Z", 0.4f);
                // The outer leaves end 5 to the side and 2 lower than the middle one, which makes
                // a fan of them.
                foreach (var side in new[] { -1, 0, 1 })
                    c.Feather(Green.Lit(side * 0.1f), new(0, -16, 0), new(side * 5, -26 + MathF.Abs(side) * 2, 0.5f), new(0, 0, 1), 2.6f);
            }
    });

    /// <summary>In the order of the list.</summary>
    public static IReadOnlyList<(string Name, Sculpture Thing)> Wanted { get; } =
    [
        ("cleaver", Cleaver), ("mallet", Mallet), ("rope", RopeOfOnions), ("towel", GuardroomFinds.DryTowel.Seen(-18, 34)),
        ("pin", Finds.RollingPin), ("wheel", PastryWheel), ("juice", GuardroomFinds.OnionJuice), ("magnifier", Finds.Magnifier.Dyed(160)),
        ("ladle", Ladle), ("colander", Finds.Colander), ("leeks", LeeksInBoots), ("mountain", SoupJars.Mountain),
    ];

    /// <summary>
    /// Has to stay below the sculptures and Wanted, and above Ground: static values are set in this
    /// order, and a sculpture declared further down would enter the list as null.
    /// </summary>
    internal static readonly PantryShelves View = new();
    public static Painting Ground { get; } = View.Background("pantry-shelves");

    protected override Finish Finish { get; } = new(new SKColor(70, 30, 60), Contrast: 0.2f, Bloom: 0.45f, Corners: 0.4f, Grain: 2);

    /// <summary>A lantern that somebody holds into the lift.</summary>
    protected override void Light(Scenery s)
    {
        // The lamp and the glow in Air share x 760. Move both, or the haze will no longer lie
        // around the light.
        s.Ambient = (new(188, 174, 204), new(156, 142, 174));
        s.Lamp(760, 330, 520, new(255, 214, 152), 2.8f, reach: 1000, size: 90);
    }

    /// <summary>
    /// Whoever rearranges the shelves has to use each number from 0 to 11 once in Want, as now. A
    /// thing left out could never be found, though the search still asks for it.
    /// </summary>
    protected override void Fill(Crowd c)
    {
        (c.Deep, c.HasWalls) = (40, true);
        c.OnBack(p =>
        {
            // Larger than the picture on each side, so that no end of a plank shows at its border.
            p.Planks(new SKRect(-20, -20, 1940, 1100), new Material(new(116, 84, 96), Grain.Wood), 130, upright: true, length: 2000);
            p.Hollow(new SKRect(120, 0, 1800, 1080), 120);
        });
        c.Boards = Wood.Lit(0.06f);
        foreach (var x in new[] { 110f, 1730 })
            c.Front(x, 1090, 40, post => post.Block(GuardroomClay.Copper, new(0, -64, -18), new(5, 140, 40), 0.8f));
        // Parts the middle shelf: the left row ends at 740, the right one begins at 790, and they
        // stand at different heights, 560 and 590.
        c.Front(760, 590, 39, post => post.Block(Wood, new(0, -15, -15), new(3, 34, 30), 0.7f));
        var rough = new Material(new(196, 148, 96), Grain.Wood);
        c.Over(1330, 290, 40, 9, Cloth(new(104, 140, 150)), Cloth(new(236, 224, 196)));
        c.Held(420, 890, Holder.Crate(rough, 46, 12, 26), [Finds.Cucumber, Finds.Chili, Finds.Pear, Want(4), Finds.PeaPod], before: 5);
        c.Held(1210, 590, Holder.Basket(new(new(214, 166, 92), Grain.Wood, 1, 0.6f), 40, 11, 24), [Finds.Loaf, Finds.Wheat, Finds.Egg, Want(5)]);
        // Things given to Below hang under the shelf at 290, so they don't take room from the row
        // that stands on it.
        c.Below(250, 290, Want(2));
        c.Below(1600, 290, Want(8));
        c.Below(1500, 590, GuardroomFinds.Bandage);
        c.Row(150, 1690, 290, Stock.Jar(new(196, 84, 70), new(236, 214, 160)).Called("red-jar"), Stock.Bottle(new(96, 132, 84), new(236, 226, 196)).Called("green-bottle"), Finds.Cabbage, Finds.Teapot, SoupJars.Green, Finds.Tomato, SoupJars.Amber, Finds.Butter, Finds.Soup,
            Stock.Tin(new(196, 112, 74), new(244, 226, 186)).Called("tin"), Stock.Box(new(214, 176, 120), new(120, 66, 84), 24, 12).Called("box"), Finds.SugarBowl, Want(0), Want(6), Want(9));
        c.Row(150, 740, 560, Finds.Broccoli, Stock.Jar(new(224, 168, 78), new(150, 74, 96)).Called("honey-jar"), Finds.Milk, Finds.Onion, Finds.Grapes, SoupJars.Plum, Finds.Garlic);
        c.Row(790, 1690, 590, Finds.Pot, Finds.Ham, Stock.Bottle(new(150, 84, 84), new(240, 220, 180)).Called("red-bottle"), Stock.Tin(new(84, 126, 132), new(244, 226, 186)).Called("blue-tin"), Finds.Mug, Want(10), Want(11));
        // A thing used a second time is dyed and gets a name of its own, like the green soup that
        // is blue here.
        c.Row(150, 1690, 890, Finds.Cheese, Finds.Potato, Finds.CoffeeMill, Finds.ColdSoup, Stock.Jar(new(140, 160, 92), new(226, 150, 96)).Called("pickles"), Stock.Bottle(new(190, 150, 84), new(240, 226, 196)).Called("vinegar"), Finds.Spoon,
            SoupJars.Green.Dyed(150).Called("blue-soup"), Finds.Tomato.Dyed(30).Called("yellow-tomato"), Finds.Lemon, Finds.Watermelon, Want(1), Want(3), Want(7));
        c.Front(960, 1076, 44, edge => edge.Block(Wood, new(0, -5, 0), new(160, 12, 4), 1));
    }

    protected override void Air(Scenery s)
    {
        s.InAir(p => p.Glow(760, 400, 860, new(255, 206, 140), 0.2f));
        s.Motes(new SKRect(200, 100, 1720, 900), 30, new(255, 226, 170));
    }

    /// <summary>
    /// Looks a thing up by its place in Wanted and marks it with the key that InThePantry
    /// registers. A number outside 0 to 11 throws.
    /// </summary>
    private static Belonging Want(int thing) => Wanted[thing].Thing.Wanted($"pantry-{Wanted[thing].Name}");
}

/// <summary>Somebody has painted their labels.</summary>
internal static class SoupJars
{
    public static Sculpture Green { get; } = JarOf(new(122, 158, 90));
    public static Sculpture Amber { get; } = JarOf(new(226, 166, 80));
    public static Sculpture Plum { get; } = JarOf(new(150, 90, 130));
    public static Sculpture Mountain { get; } = JarOf(new(206, 108, 70), hasMountain: true);

    private static Sculpture JarOf(SKColor inside, bool hasMountain = false) => new(c =>
    {
        c.Turned(Glass(inside), "M0 0L5.4 0L5.8 -1L5.8 -12L4.6 -14L0 -14Z", 0.5f);
        c.Turned(Brass, "M0 -13.6L5 -13.6L5 -16L0 -16.4Z", 0.4f);
        // The label is a band of radius 6.4 around a jar of 5.8. What is painted on it sits at z
        // 6.5, just in front; any less and it would sink into the band.
        c.Turned(White, "M0 -3L6.4 -3L6.4 -10.4L0 -10.4Z", 0.2f);
        using (c.At(0, -4.4f, 6.5f))
            if (hasMountain)
                Watercolours.Relief(c, 6.6f, 4, PeaMountain.Paper);
            else
                c.Sign(Makings.Dark, "bubbling-bowl", new(0, -2.4f, 0), 4.6f, 0.3f);
    });
}

/// <summary>A thing of the guardroom on its table, which is a pot upside down.</summary>
internal abstract class GuardroomTable() : GuardroomView(1350, 700, centimetre: 15, above: 44, far: 150)
{
    /// <summary>How far below the middle of the picture it is.</summary>
    protected const float Top = 10;

    /// <summary>
    /// Called last in Build, when the table is already set. Things have to be put at y Top to stand
    /// on it.
    /// </summary>
    protected abstract void Lay(Set set);

    protected sealed override void Build(Set set)
    {
        set.Shape(c =>
        {
            // Inside this place y 0 is the table top, so the bowls stand at 0. Spoon and salt
            // below are put from outside and need Top themselves.
            using var middle = c.At(0, Top, 0);
            c.Turned(GuardroomClay.Blue, "M0 0L52 0C56 1 58 4 58 10L58 60L0 60Z", 1);
            c.Hoop(GuardroomClay.Blue.Lit(0.14f), 0.2f, 38, 0.9f);
            CellFurniture.SoupBowl(c, new(-31, 0, -12), 1.25f);
            CellFurniture.SoupBowl(c, new(33, 0, -20), 1.25f, isFull: false);
        });
        set.Put(Finds.Spoon, -30, Top, 14, 0, -88, -30, 1.2f);
        set.Put(Finds.Salt, 32, Top, 8, 20, scale: 0.9f);
        Lay(set);
    }
}

internal sealed class TowelPanel : GuardroomTable
{
    private static readonly TowelPanel View = new();
    public static Painting Ground { get; } = View.Background("towel-panel");
    public static Painting Dry { get; } = View.Part("towel-panel-dry");
    public static Painting Damp { get; } = View.Part("towel-panel-damp");
    public static Painting Bottle { get; } = View.Part("towel-panel-bottle");
    public static Painting Pours { get; } = View.Part("towel-panel-pours");

    protected override void Lay(Set set)
    {
        // Dry and damp towel share place and turn exactly, because the one fades into the other
        // while the juice runs.
        set.Apart("towel-panel-dry", GuardroomFinds.DryTowel, -6, Top, 4, 12);
        set.Apart("towel-panel-damp", GuardroomFinds.OnionTowel, -6, Top, 4, 12);
        set.Apart("towel-panel-bottle", GuardroomFinds.OnionJuice, 15, Top, 4, -14);
        // Drawn around the tilted bottle and put 26 above the table. The stream ends at -20, 17,
        // which on the table is x 14 - 20 = -6, right over the towel, and 9 above the top. Moving
        // the towel means moving this as well.
        set.Apart("towel-panel-pours", new(c =>
        {
            using (c.At(0, 0, 0, roll: -118))
                GuardroomFinds.Bottle(c, cork: false);
            c.Bend(Glass(new(132, 184, 96)), 0.9f, 0.6f, 0, new(-17.6f, 9.6f, 0), new(-19.6f, 12, 0), new(-20, 17, 0));
        }), 14, Top - 26, 4);
    }
}
