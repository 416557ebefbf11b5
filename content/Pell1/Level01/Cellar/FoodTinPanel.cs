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
    private const float Foot = 776, Unit = 29;

    private static readonly FoodTinPanel View = new();
    public static Painting Ground { get; } = View.Background("food-tin-panel");
    /// <summary>The tin, cut open.</summary>
    public static Painting Open { get; } = View.Part("food-tin-panel-open");
    /// <summary>The dog food in it.</summary>
    public static Painting Food { get; } = View.Part("food-tin-panel-food");
    /// <summary>The tin before it is opened.</summary>
    public static Painting Shut { get; } = View.Part("food-tin-panel-shut");

    private static readonly Material Tin = Material.Steel.Lit(0.1f) with { Gloss = 0.8f };

    /// <summary>Cut open all around but for a finger's breadth at the back. The lid hangs on by that.</summary>
    private static readonly Sculpture OpenTin = new(c =>
    {
        c.Turned(Tin, "M0 0L6 0L6 -13L0 -13Z", 0.3f);
        c.Turned(Tin.Lit(-0.3f), "M0 -1L5.5 -1L5.5 -16L0 -16Z", 0.1f, cut: true);
        c.Turned(Makings.Glaze(new(196, 78, 52)), "M0 -1.6L6.25 -1.6L6.25 -11.4L0 -11.4Z", 0.2f);
        c.Turned(Tin.Lit(-0.3f), "M0 -1L5.6 -1L5.6 -16L0 -16Z", 0.1f, cut: true);
        foreach (var y in new[] { -0.5f, -12.6f })
            c.Hoop(Tin.Lit(0.14f), y, 6, 0.5f);
        c.Paw(new(new(238, 228, 204), Grain.None), new(0, -6, 6.2f), 3.4f);
        c.Bend(Tin.Lit(-0.1f), 0.5f, 0.5f, 0, new(-1.4f, -12.6f, -5.7f), new(0, -13.4f, -5.8f), new(1.4f, -12.6f, -5.7f));
        using var lid = c.At(0, -13, -5.8f, nod: -16, roll: 4);
        c.Block(Tin, new(0, -0.6f, 0), new(2.4f, 2, 0.5f), 0.2f);
        using var middle = c.At(0, -6, 0);
        c.Cut(Tin, Makings.Cog(19, 5.2f, 5.8f, 0.12f), 0.7f, 0.15f);
        foreach (var radius in new[] { 2.2f, 4 })
            c.Ring(Tin.Lit(0.1f), new(0, 0, 0.3f), radius, 0.24f);
    });

    public static readonly Sculpture FullTin = new(c =>
    {
        c.Put(OpenTin);
        using (c.At(0, -6.4f, 0, scale: 0.86f))
            c.Put(HouseFinds.DogFood);
    });

    private static void Set(Painter p, Sculpture tin, Footing footing = Footing.Standing) => p.PutAt(tin.Seen(0, 16), 630, Foot, Unit, footing);

    protected override void Table(Painter p) => TableTops.Cellar(p);

    protected override void Arrange(Scenery s)
    {
        s.Apart("food-tin-panel-open", p => Set(p, OpenTin));
        s.Apart("food-tin-panel-food", p => Set(p, FullTin.Only(1), Footing.Free));
        s.Apart("food-tin-panel-shut", p => Set(p, HouseFinds.FoodTin));
    }
}
