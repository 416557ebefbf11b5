using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level17;

public sealed partial class Level17Scene
{
    private Puzzle beetles = null!;

    /// <summary>Marked M. All that one needs to catch a bird.</summary>
    private void AtBeetleCabinet()
    {
        var shut = store.Part(StoreRoom.CabinetShut);
        var cabinet = ZoomShot(25, store.Area("beetle cabinet", 680, 430, 250, 315), BeetleCabinet.Ground);
        var door = StepsIn(17, cabinet);
        LeavesAWord(cabinet, store, SKRectI.Create(680, 430, 250, 315), "Pell_L17_Flute");
        foreach (var (thing, place) in new[] { ("Duck", SKRectI.Create(211, 314, 231, 232)), ("FieldGlasses", SKRectI.Create(441, 344, 254, 204)), ("Cage", SKRectI.Create(749, 90, 308, 474)), ("Flute", SKRectI.Create(679, 393, 244, 156)) })
            cabinet.Area(thing, place).Says($"Pell_L17_{thing}");
        var (net, nuts, cloth) = (cabinet.Collectable(Net, BeetleCabinet.Net).Hidden(), cabinet.Collectable(Nuts, BeetleCabinet.Nuts).Hidden(), cabinet.Collectable(Cloth, BeetleCabinet.Cloth).Hidden());
        store.FromAfar(651, 466, width: 294, net, nuts, cloth);
        var lost = cabinet.Part(BeetleCabinet.Lost);
        Thing[] opening = [.. BeetleCabinet.Opening.Select(look => cabinet.Part(look).Hidden())];
        (script.beetlesLost, script.beetlesHome) = (lost.Object, opening[0].Object);
        door.Automatic().Plays(2, clip => clip.Show(opening[0]).Hide(lost, 0.02f).Show(net, 0.7f).Show(nuts, 0.7f).Show(cloth, 0.7f)
            .Frames(opening, 0.8f, 1.7f).At(0.8f, Sound(HouseSounds.DoorOpen).Play)).Hides(shut).Completed.Says(Line(29));
        beetles = Puzzle(2, lost, BeetleCabinet.Ground, new BeetleBoard()).Tips("Pell_L17_Hint_Beetles", "Pell_L17_Hint_Beetles_2").AgainstTheClock(seconds: 180, script.AskedForChallenge);
        beetles.Says(beetles.Manager.OnPuzzleOpened, "Pell_L17_Hint_Beetles");
        beetles.Solved.Calls(script.Bg4PuzzleCompleted);
        script.script = beetles.Limits;
    }
}

/// <summary>A leaf with seven lobes is carved into its door, and seven beetles live on it.</summary>
internal sealed class BeetleCabinet() : StoreView(780, 520, centimetre: 10, above: 0, far: 420)
{
    /// <summary>Lobes and crossings, in centimetres from the middle of the door.</summary>
    private static readonly Dictionary<char, Vector2> Places = new()
    {
        ['A'] = new(0, -30), ['B'] = new(-26, -10), ['x'] = new(0, -10), ['C'] = new(26, -10), ['D'] = new(-26, 10), ['y'] = new(0, 10), ['E'] = new(26, 10), ['F'] = new(-26, 30), ['z'] = new(0, 30), ['G'] = new(26, 30),
    };

    private static readonly string[] Veins = ["Ax", "Bx", "xC", "xy", "CE", "Dy", "yE", "DF", "yz", "Fz", "zG"];

    /// <summary>Seven lobes in one piece, as it was carved.</summary>
    private const string Leaf = "M0 -41C8 -41 12 -36 12 -30C12 -24 13 -21 18 -21.4C30 -23 38.4 -18 38.4 -10C38.4 -4 36 -1 33 0C36 1 38.4 4 38.4 10C38.4 16 36 19 33 20C36 21 38.4 24 38.4 30C38.4 38 33 41 25 41L-25 41C-33 41 -38.4 38 -38.4 30C-38.4 24 -36 21 -33 20C-36 19 -38.4 16 -38.4 10C-38.4 4 -36 1 -33 0C-36 -1 -38.4 -4 -38.4 -10C-38.4 -18 -30 -23 -18 -21.4C-13 -21 -12 -24 -12 -30C-12 -36 -8 -41 0 -41Z";

    private static readonly SKColor[] Colours = [new(240, 190, 70), new(216, 78, 66), new(64, 166, 160), new(150, 104, 190), new(78, 136, 210), new(124, 176, 78), new(236, 134, 62)];

    private static readonly BeetleCabinet View = new();
    public static Painting Ground { get; } = View.Background("beetle-cabinet");
    public static Painting Net { get; } = View.Part("net-in-the-cabinet");
    public static Painting Nuts { get; } = View.Part("nuts-in-the-cabinet");
    public static Painting Cloth { get; } = View.Part("cloth-in-the-cabinet");

    /// <summary>The door without beetles: what the board lies on.</summary>
    public static Painting Empty { get; } = View.Part("leaf-without-beetles");
    public static Painting Lost { get; } = View.Part("beetles-that-are-lost");
    public static Painting[] Opening { get; } = [.. Enumerable.Range(0, 4).Select(step => View.Part($"leaf-door-{step}"))];

    /// <summary>What stands on its feet 76 below the middle of the door.</summary>
    public static Sculpture Case { get; } = new(c =>
    {
        var wood = StoreClay.Wood.Lit(-0.1f);
        c.Block(wood, new(0, 0, -16), new(112, 100, 30), 2);
        c.Block(wood.Lit(-0.4f), new(0, 0, -8), new(92, 84, 34), 1, cut: true);
        c.Block(wood.Lit(0.06f), new(0, 14, -14), new(92, 3, 24), 0.6f);
        c.Block(wood.Lit(0.06f), new(0, 42, -14), new(92, 3, 24), 0.6f);
        c.Block(wood.Lit(0.06f), new(0, -54, -14), new(120, 9, 38), 2);
        c.Block(wood, new(0, 60, -16), new(116, 22, 32), 2);
        c.Raise(Makings.White, "M.", new(0, 65, 0.4f), 15, 1);
        foreach (var side in AnimalParts.Sides)
            c.Ball(wood, new(side * 48, 73, -8), new Vector3(6, 4, 6));
    });

    /// <summary>What stays on its upper shelf.</summary>
    public static Sculpture Kept { get; } = new(c =>
    {
        foreach (var (thing, x, z, turn, roll, size) in new[] { (Finds.RubberDuck, -31f, -12f, 24f, 0f, 1.2f), (Finds.Binoculars, -6, -14, 10, 0, 1.2f), (Finds.Recorder, 13, -12, 0, 14, 0.9f), (StoreClay.BirdCage, 28, -16, 10, 0, 1.2f) })
            using (c.At(x, 12.4f, z, turn, 0, roll, size))
                c.Put(thing);
    });

    protected override void Build(Set set)
    {
        set.Reach = 12;
        set.Put(Case, 0, 0, 0);
        set.Put(Kept, 0, 0, 0);
        set.Apart("net-in-the-cabinet", StoreClay.BirdNet, -27, 40.4f, -8, scale: 1.15f);
        set.Apart("nuts-in-the-cabinet", StoreClay.Nuts, 3, 40.4f, -8, scale: 1.1f);
        set.Apart("cloth-in-the-cabinet", StoreClay.CageCloth, 29, 40.4f, -8, scale: 1.05f);
        set.Apart("leaf-without-beetles", new(c => Doors(c, 0, null)), 0, 0, 0);
        set.Apart("beetles-that-are-lost", new(c => Doors(c, 0, isHome: false)), 0, 0, 0);
        foreach (var step in Enumerable.Range(0, 4))
            set.Apart($"leaf-door-{step}", new(c => Doors(c, step * 36, isHome: true)), 0, 0, 0);
    }

    /// <param name="open">In degrees.</param>
    /// <param name="isHome">Whether each beetle sits on its lobe; null without them.</param>
    public static void Doors(Clay c, float open, bool? isHome)
    {
        using var hinge = c.At(-46, 0, 0, -open);
        using var middle = c.At(46, 0, 0);
        Material wood = StoreClay.Wood.Lit(0.06f), leaf = new(new(78, 142, 72), Grain.None, 1, 0, 0.25f), vein = new(new(214, 190, 118), Grain.Wood, 1, 0.5f);
        for (var i = 0; i < 5; i++)
            c.Block(wood.Lit(i % 2 * 0.05f - 0.06f), new(i * 18.3f - 36.6f, 0, -3.2f), new(18.1f, 83, 3), 0.7f);
        using (c.At(0, 0, -1.2f))
            c.Cut(leaf, Leaf, 2.2f, 0.9f);
        foreach (var way in Veins)        // a bed for each vein
            c.Groove(leaf.Lit(-0.36f), 2.2f, new(Places[way[0]], 1), new(Vector2.Lerp(Places[way[0]], Places[way[1]], 0.04f), 1), new(Vector2.Lerp(Places[way[0]], Places[way[1]], 0.96f), 1), new(Places[way[1]], 1));
        foreach (var (name, at) in Places)        // and finer ones to the edge of each lobe
            if (char.IsUpper(name))
                for (var i = -2; i <= 2; i++)
                {
                    var (sin, cos) = MathF.SinCos((at.X == 0 ? -MathF.PI / 2 : at.X > 0 ? 0 : MathF.PI) + i * 0.42f);
                    c.Groove(leaf.Lit(-0.24f), 0.5f, new(at.X + cos * 6, at.Y + sin * 6, 0), new(at.X + cos * 9, at.Y + sin * 8.4f, 0), new(at.X + cos * 11.4f, at.Y + sin * 9.6f, 0));
                }
        foreach (var way in Veins)
            c.Rod(vein, 1.1f, 1.1f, 0, new(Places[way[0]], -0.3f), new(Places[way[1]], -0.3f));
        c.Rod(vein, 1.5f, 1.1f, 0, new(Places['z'], 0), new(0, 41, 0));
        for (var i = 0; i < 7; i++)
        {
            var at = Places[(char)('A' + i)];
            c.Ball(new(Colours[i].Lit(0.1f), Grain.Wood, 1, 0.5f), new(at.X, at.Y, -0.2f), new Vector3(8.4f, 8.4f, 1.2f));
            using (c.At(at.X, at.Y, 0.9f, scale: 1.5f))
                Pattern(c, i, new(new(54, 44, 62), Grain.None));
        }
        c.Ball(Material.Brass, new(42, 2, 0.6f), 1.8f);
        if (isHome is { } home)
            foreach (var way in BeetleBoard.Beetles)
                using (c.At(Places[way[home ? 1 : 0]].X, Places[way[home ? 1 : 0]].Y, 1))
                    Beetle(c, way[1] - 'A');
    }

    /// <summary>As seen from above, with its pattern on its back.</summary>
    public static void Beetle(Clay c, int number)
    {
        Material shell = Makings.Glaze(Colours[number]), dark = Makings.Glaze(new(58, 46, 66));
        foreach (var side in AnimalParts.Sides)
        {
            for (var i = -1; i <= 1; i++)
                c.Bend(dark, 0.55f, 0.4f, 0, new(side * 2, i * 2.4f, 0.3f), new(side * 5, i * 3 - 0.8f, 0.8f), new(side * 6.2f, i * 3.8f + 0.6f, 0.2f));
            c.Bend(dark, 0.3f, 0.3f, 0, new(side * 0.8f, -5.6f, 1), new(side * 1.8f, -7.6f, 1.4f), new(side * 3, -8, 1.4f));
        }
        c.Ball(dark, new(0, -4.6f, 0.6f), new Vector3(2.6f, 2, 1.6f));
        c.Ball(shell, new(0, 0.6f, 0.6f), new Vector3(4.6f, 5.2f, 2.4f));
        foreach (var side in AnimalParts.Sides)
            c.Ball(AnimalParts.White, new(side * 1.2f, -5.4f, 1.8f), 0.7f);
        using (c.At(0, 0.8f, 2.9f, scale: 0.74f))
            Pattern(c, number, Makings.White);
    }

    /// <summary>Stripes, dots, a ring, a zigzag, a star, a cross, a triangle: within four centimetres of the middle.</summary>
    private static void Pattern(Clay c, int number, Material m)
    {
        switch (number)
        {
            case 0:
                for (var i = -1; i <= 1; i++)
                    c.Block(m, new(0, i * 2.6f, 0), new(7 - i * i * 1.6f, 1.2f, 0.8f), 0.3f);
                break;
            case 1:
                foreach (var (x, y) in new[] { (0f, 0f), (-2.4f, -2.4f), (2.4f, -2.4f), (-2.4f, 2.4f), (2.4f, 2.4f) })
                    c.Ball(m, new(x, y, 0), new Vector3(1, 1, 0.6f));
                break;
            case 2:
                c.Ring(m, default, 2.8f, 0.7f);
                break;
            case 3:
                c.Rod(m, 0.6f, 0.6f, 0, new(-3.6f, 1.6f, 0), new(-1.8f, -1.8f, 0), new(0, 1.6f, 0), new(1.8f, -1.8f, 0), new(3.6f, 1.6f, 0));
                break;
            case 4:
                c.Cut(m, "M0 -4L1.1 -1.4L3.9 -1.2L1.7 0.6L2.4 3.4L0 1.8L-2.4 3.4L-1.7 0.6L-3.9 -1.2L-1.1 -1.4Z", 1, 0.2f);
                break;
            case 5:
                c.Block(m, default, new(7, 1.5f, 0.8f), 0.3f);
                c.Block(m, default, new(1.5f, 7, 0.9f), 0.3f);
                break;
            default:
                c.Cut(m, "M0 -3.6L3.4 2.6L-3.4 2.6Z", 1, 0.3f);
                break;
        }
    }
}
