using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level17;

/// <summary>What is in the bar is looked at on a warm stone, in the shade of a large leaf.</summary>
internal abstract class RuinPanel : ItemPanel
{
    protected override void Table(Painter p)
    {
        p.Shape(Whole, new(new(72, 104, 60), Grain.Cloth, 1.6f));
        using var stone = Paths.Parse("M70 110C90 40 190 36 330 42L1010 34C1130 40 1196 70 1200 170L1206 690C1200 800 1130 826 1000 824L240 832C110 830 62 780 64 680Z");
        p.Shadow(stone, 18, 0.6f);
        p.Shape(stone, RuinLight.Stone.Lit(0.06f));
        p.Raise(stone, 9);
        p.Leaf(-30, 120, 330, 24, new(70, 142, 78));
        p.Leaf(1290, 830, 360, 206, new(84, 156, 82));
        p.Leaf(1280, 850, 260, 240, new(62, 128, 74));
    }
}
