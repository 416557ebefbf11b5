using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level12;

public sealed partial class Level12Scene
{
    private ZoomShot AtUpperShelf()
    {
        var upper = ZoomShot(34, darkroom.Area("upper shelf", 1600, 262, 170, 270).Hidden(), UpperShelf.Ground);
        upper.Area("drum", 110, 380, 370, 350).Says("Pell_L12_Drum");
        upper.Area("post horn", 790, 400, 360, 330).Says("Pell_L12_PostHorn");
        var lift = StepsIn(24, upper);
        var hat = upper.Collectable(WoollenHat, UpperShelf.HatOnTheShelf).Hidden();
        var blanket = upper.Part(UpperShelf.BlanketOverTheHeap);
        lift.Click(blanket).Sounds(HouseSounds.Cloth).Plays(0.8f, clip => clip.Show(hat).Vanish(blanket));
        return upper;
    }
}

/// <summary>A blanket over a heap. Below it something round wears a hat.</summary>
internal sealed class UpperShelf() : SmallSet(LibraryLight.Darkroom, centimetre: 14, above: 8, far: 140)
{
    private static readonly UpperShelf View = new();
    public static Painting Ground { get; } = View.Background("upper-shelf");
    public static Painting HatOnTheShelf { get; } = View.Part("hat-on-the-shelf");
    public static Painting BlanketOverTheHeap { get; } = View.Part("blanket-over-the-heap");

    protected override void Build(Set set)
    {
        Shelf(set);
        set.Put(Finds.Drum, -24, 22, -3, turn: 14, scale: 1.25f);
        set.Put(Finds.PostHorn, 25, 22, -2, turn: -12, scale: 0.95f);
        Wool(set, 7);
        set.Apart("hat-on-the-shelf", LibraryFinds.WoollenHat, 1, 20, 2, turn: 10);
        set.Apart("blanket-over-the-heap", Blanket, 0, 22, 0);
    }

    /// <summary>Drum, hat and horn press through.</summary>
    private static Sculpture Blanket { get; } = new(c =>
    {
        var wool = new Material(new(178, 150, 118), Grain.Cloth, 1.6f);
        c.Block(wool, new(0, -6, 7), new(86, 12, 42), 5);
        c.Block(wool, new(-24, -12, -1), new(33, 24, 30), 6, join: 7);
        c.Ball(wool, new(1, -9, 3), new Vector3(15, 15, 15), join: 7);
        c.Ball(wool, new(1, -21, 2), 5, join: 5);
        c.Ball(wool, new(26, -8, 0), new Vector3(18, 13, 13), join: 7);
        foreach (var (x, top, foot) in new[] { (-38f, -18f, -42f), (-12, -19, -13), (9, -17, 12), (20, -14, 23), (38, -10, 41) })
            c.Bend(wool, 1.6f, 2.8f, 2.4f, new(x, top, 13), new((x + foot) / 2, top / 2 - 3, 24), new(foot, -1, 28));
        foreach (var y in new[] { -1.6f, 1 })
            c.Block(new(new(196, 84, 66), Grain.Cloth, 1.6f), new(0, y - 3, 27.6f), new(80, 1.5f, 1.6f), 0.6f);
    });

    public static void Shelf(Set set)
    {
        set.Wall(Material.Walnut.Lit(-0.14f), 0, 40, -18, 108, 90, 8);
        set.Boards(Material.Walnut.Lit(0.14f), 0, 22, 2, 112, 40, 4, 2);
        foreach (var side in new[] { -1, 1 })
            set.Shape(c => c.Block(Material.Walnut, new(side * 50, -6, 0), new(7, 90, 40), 1.6f));
    }

    /// <summary>All that is loud lies in it.</summary>
    public static void Wool(Set set, int count)
    {
        for (var i = 0; i < count; i++)
            set.Put(DarkroomFurniture.WoolBall(i), (i - (count - 1) / 2f) * 82 / count, 22, 14 + i % 2 * 3, turn: i * 40, scale: 0.9f + i % 3 * 0.12f);
    }
}
