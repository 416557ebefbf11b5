using BrindleCove.Content.Kit;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    private void AtDogBasket() => Words(ZoomShot(10, tools.Area(GoodsRoom.Basket), DogBasketView.Ground), ("ChiefsCushion", 300, 270, 460, 320), ("ChewedShoe", 366, 145, 220, 185)).Collectable(LittleKey, DogBasketView.Key);
}

/// <summary>Somebody has dreamt here of a slipper, a bone and a key.</summary>
internal sealed class DogBasketView() : SmallSet(HospitalLight.Tools, centimetre: 14, above: 50, far: 170)
{
    private static readonly DogBasketView View = new();
    public static Painting Ground { get; } = View.Background("dog-basket-near");
    public static Painting Key { get; } = View.Part("little-key");

    protected override void Build(Set set)
    {
        const float floor = 12;
        set.Stones(GoodsClay.Concrete, 0, floor, -10, 170, 130, 34);
        set.Put(Dog.EmptyBasket, 0, floor, 0, 12);
        set.Shape(c =>        // a blanket with his name
        {
            using var cloth = c.At(-9, floor - 9, -3, -14);
            c.Block(GoodsClay.Felt, default, new(34, 2.4f, 23), 1.2f);
            c.Block(GoodsClay.Felt.Lit(0.14f), new(-3, -1.8f, 3), new(27, 2, 15), 1);
            using (c.At(-2, -3, 5, nod: -90))
                c.Raise(White, "CHIEF", new(0, 0, 0), 6.4f, 0.5f);
        });
        set.Put(Finds.Shoe, -13, floor - 11, -13, -50, scale: 0.8f);
        set.Put(Set.Lying(Finds.Bone, 36), 13, floor - 9.4f, -11, scale: 0.7f);
        set.Put(Finds.Baseball, 39, floor, 19, scale: 0.6f);
        set.Apart("little-key", Set.Lying(ToolFinds.LittleKey, 28), 14, floor - 9.4f, 7, scale: 1.02f);
        set.Shape(c =>        // his bowl, licked clean
        {
            using var bowl = c.At(-42, floor, 17);
            c.Turned(Glaze(new(236, 120, 116)), "M0 0L13 0L10 -6.4L0 -6.4Z", 0.8f);
            c.Turned(GoodsClay.Steel.Lit(0.2f), "M0 -3L8.6 -6L9 -7L0 -7Z", 0.3f);
        });
    }
}
