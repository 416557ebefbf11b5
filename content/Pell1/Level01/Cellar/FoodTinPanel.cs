using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level01;

/// <summary>The food tin on velvet, shut or cut open.</summary>
internal sealed class FoodTinPanel : ItemPanel
{
    private const float Foot = 780, Scale = 2.9f;

    protected override void Arrange(Scenery s)
    {
        s.Apart("food-tin-panel-open", p => p.Put(Containers.FoodTin(Items.FoodLabel, Items.FoodSign, isOpen: true), 630, Foot, 250 * Scale, Footing.Lying));
        s.Apart("food-tin-panel-food", p => p.Put(Items.DogFood, 630, Foot - 146 * Scale, 74 * Scale, Footing.Free));
        s.Apart("food-tin-panel-shut", p => p.Put(Items.FoodTin, 630, Foot, 180 * Scale, Footing.Lying));
    }
}
