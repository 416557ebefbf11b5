using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    /// <summary>Breakfast hangs high: a ladder with two odd rungs, and then a knife.</summary>
    private void AtTree()
    {
        var lies = house.Part(PalmHouse.BrokenLadder);
        Words(ZoomShot(24, house.Area(PalmHouse.BrokenLadder), LadderView.Ground), ("SnailAtTheLadder", 925, 625, 215, 155)).Collectable(Ladder, LadderView.Ladder).Hides(lies);
        var mend = Container(6, Ladder, LadderPanel.Ground);
        var rungs = StepsIn(25, mend);
        var (drum, cane) = (mend.Part(LadderPanel.DrumRung).Hidden(), mend.Part(LadderPanel.CaneRung).Hidden());
        var (gaps, whole) = (mend.Spot("two gaps", 200, 50, 860, 700), mend.Group("no gap left"));
        whole.Hidden();
        rungs.Drop(Drumstick, gaps).Says(Line(43)).Sounds(HouseSounds.DrawerShut).Shows(whole, drum);
        rungs.Drop(Bamboo, gaps).Says(Line(43)).Sounds(HouseSounds.DrawerShut).Shows(cane, Empties(Ladder, whole.Collectable(WholeLadder, LadderPanel.Mended).Hidden()));

        NotTogether(Knife, Bamboo, "Pell_L18_CutToFit");
        NotTogether(Knife, Drumstick, "Pell_L18_CutToFit");

        var fruit = house.Part(PalmHouse.Jackfruit);
        var leans = house.Part(PalmHouse.LadderAtTree).Hidden();
        var crown = ZoomShot(26, house.Area("crown of the tree", 690, 330, 260, 300).Hidden(), CrownView.Ground);
        Words(crown, ("ThrownHigh", 160, 135, 275, 210), ("Boomerang", 1060, 5, 78, 180));
        crown.Collectable(Jackfruit, CrownView.Jackfruit).Hides(fruit);
        var tree = house.Spot("jackfruit tree", 640, 250, 330, 570);
        StepsOn(26, tree).Drop(WholeLadder).Says(Line(44)).Refuses("Pell_L18_FromBelow", Bamboo, Knife).Sounds(HouseSounds.DrawerShut).Hides(tree).Shows(leans, crown);

        var cut = Container(7, Jackfruit, JackfruitPanel.Ground);
        var steps = StepsIn(27, cut);
        var peel = cut.Part(JackfruitPanel.Fruit);
        steps.Drop(Knife, peel).Says(Line(45)).Sounds(ZooSounds.Leaves).Hides(peel).Shows(Empties(Jackfruit, cut.Collectable(Pulp, JackfruitPanel.Half).Hidden()));
    }
}

internal sealed class LadderView() : HouseView(422, 900, centimetre: 6, above: 46, far: 330)
{
    private static readonly LadderView View = new();
    public static new Painting Ground { get; } = View.Background("ladder-view");
    public static Painting Ladder { get; } = View.Part("ladder-among-leaves");

    protected override void Build(Set set)
    {
        set.Reach = 40;
        Ground(set, 30, 1.5f);
        set.Shape(c =>
        {
            c.Plant(new(-104, 32, -70), 90, new(66, 116, 96), 12);
            c.Plant(new(112, 32, -60), 80, new(84, 124, 92), 12);
        });
        set.Put(Finds.Banana, -66, 30, 46, 30, scale: 1.3f);
        set.Put(Finds.Snail, 62, 30, 42, -40, scale: 1.2f);
        set.Put(Finds.Football, 84, 30, -16, scale: 1.4f);
        set.Apart("ladder-among-leaves", Set.Lying(HouseFinds.Ladder, 68), 0, 27, 4, scale: 0.96f);
    }
}

/// <summary>Two gaps. On the picnic table even a ladder is small.</summary>
internal sealed class LadderPanel : ZooTable
{
    private static readonly LadderPanel View = new();
    public static Painting Ground { get; } = View.Background("ladder-panel");
    public static Painting DrumRung { get; } = View.Part("drumstick-as-a-rung");
    public static Painting CaneRung { get; } = View.Part("bamboo-as-a-rung");
    public static Painting Mended { get; } = View.Part("ladder-without-gaps");

    protected override void Behind(Painter p) => PalmHouse.Behind(p, 900, 700);

    protected override void Lay(Set set)
    {
        set.Put(Laid(HouseFinds.Ladder), 0, Top, 2);
        set.Apart("drumstick-as-a-rung", Laid(HouseFinds.DrumRung), 0, Top, 2);
        set.Apart("bamboo-as-a-rung", Laid(HouseFinds.CaneRung), 0, Top, 2);
        set.Apart("ladder-without-gaps", Laid(HouseFinds.WholeLadder), 0, Top, 2);
    }

    /// <summary>Long as it is, it lies across.</summary>
    private static Sculpture Laid(Sculpture part) => new(c =>
    {
        using (c.At(0, 0, 0, 0, -90, 78, 0.4f))
        using (c.At(0, 90, 4))
            c.Put(part);
    });
}

/// <summary>High up, where things end that were thrown by somebody very strong.</summary>
internal sealed class CrownView() : HouseView(818, 300, centimetre: 10, above: -8, far: 190)
{
    private static readonly CrownView View = new();
    public static new Painting Ground { get; } = View.Background("crown-view");
    public static Painting Jackfruit { get; } = View.Part("jackfruit-on-its-branch");

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Bend(HouseClay.Bark, 9, 5, 0, new(-80, -6, -14), new(-36, -28, -8), new(4, -32, 0), new(50, -44, -10), new(84, -40, -16));
            c.Bend(HouseClay.Bark, 2, 1.2f, 1.4f, new(0, -32, 2), new(2, -25, 9), new(5, -17, 12));          // the twig of the fruit
            foreach (var (turn, roll) in new[] { (-20f, -64f), (24, 58), (0, 118) })
                c.Leaf(new(new(84, 146, 92), Grain.Leather, 1, 0.5f, 0.2f), new(3.6f, -21, 11.4f), 11, turn, 10, roll);
            c.Bend(HouseClay.Bark, 12, 9, 0, new(70, 60, -30), new(60, 0, -26), new(66, -60, -26));
        });
        set.Shape(c =>
        {
            for (var i = 0; i < 64; i++)
            {
                var (sin, cos) = MathF.SinCos(i * 2.39996f);
                var (x, y) = (sin * (50 + i % 5 * 6), cos * (34 + i % 4 * 5) - 4);
                var fall = new Vector3(sin * 9, 14 + i % 3 * 3, 4);
                Material leaf = new(new SKColor(66, 128, 88).Lit(i % 5 * 0.07f - 0.14f), Grain.Leather, 1, 0.5f, 0.2f);
                c.Feather(leaf, new(x, y - 8, i % 4 * 7 - 16), new Vector3(x, y - 8, i % 4 * 7 - 16) + fall, new(sin * 0.5f, -0.3f, 1), 7);
            }
        });
        set.Put(Finds.Shuttlecock, -38, -25, 8, 20, 0, 160);
        set.Put(Finds.Boomerang, 38, -30, 6, 0, 0, 30);
        set.Put(Finds.Spoon, -20, -27, 9, 0, 0, 200);
        set.Apart("jackfruit-on-its-branch", HouseFinds.Jackfruit, 2, 36, 12);
    }
}

internal sealed class JackfruitPanel : ZooTable
{
    private static readonly JackfruitPanel View = new();
    public static Painting Ground { get; } = View.Background("jackfruit-panel");
    public static Painting Fruit { get; } = View.Part("jackfruit-on-the-table");
    public static Painting Half { get; } = View.Part("half-a-jackfruit");

    protected override void Behind(Painter p) => PalmHouse.Behind(p, 900, 700);

    protected override void Lay(Set set)
    {
        set.Apart("jackfruit-on-the-table", HouseFinds.Jackfruit, 0, Top, 0, 14, scale: 0.86f);
        set.Apart("half-a-jackfruit", HouseFinds.Pulp, 0, Top, 4, -8, -42, scale: 0.9f);
    }
}
