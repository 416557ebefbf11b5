using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level01;

public sealed partial class Level01Scene
{
    private void OpenFoodTin()
    {
        var tin = Container(9, FoodTin, FoodTinPanel.Ground);
        var cut = StepsIn(16, tin).Drop(TinKnife, FoodTinPanel.Shut).Says("Pell_L1_Inter_13").Sounds(HouseSounds.MetalClang);
        var open = tin.Part(FoodTinPanel.Open).Hidden();
        var food = Empties(FoodTin, tin.Collectable(DogFood, FoodTinPanel.Food).Hidden());
        var shut = tin.Part(FoodTinPanel.Shut);
        cut.Plays(0.9f, clip => clip.Vanish(shut, 0.4f).Appear(open, 0.4f).Appear(food, 0.4f));
    }
}

/// <summary>The food tin, shut or cut open.</summary>
internal sealed class FoodTinPanel : ItemPanel
{
    private const float Foot = 780, Scale = 2.9f;

    private static readonly FoodTinPanel View = new();
    public static Painting Ground { get; } = View.Background("food-tin-panel");
    /// <summary>The tin, cut open.</summary>
    public static Painting Open { get; } = View.Part("food-tin-panel-open");
    /// <summary>The dog food in it.</summary>
    public static Painting Food { get; } = View.Part("food-tin-panel-food");
    /// <summary>The tin before it is opened.</summary>
    public static Painting Shut { get; } = View.Part("food-tin-panel-shut");

    protected override void Table(Painter p) => TableTops.Cellar(p);

    protected override void Arrange(Scenery s)
    {
        s.Apart("food-tin-panel-open", p =>
        {
            p.Put(Items.FoodTin, 630, Foot, 180 * Scale);
            using var top = p.At(632, 292, 0, 3.3f);
            p.CutOpen(Material.Steel.Lit(0.1f) with { Gloss = 0.8f });
        });
        s.Apart("food-tin-panel-food", p => p.Put(Items.DogFood, 630, Foot - 146 * Scale, 74 * Scale, Footing.Free));
        s.Apart("food-tin-panel-shut", p => p.Put(Items.FoodTin, 630, Foot, 180 * Scale));
    }
}
