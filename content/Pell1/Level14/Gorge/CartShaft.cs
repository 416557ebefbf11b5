using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private void AtCart(Place yard)
    {
        var far = yard.Part(GorgeRoom.NearShaft);
        var cart = ZoomShot(23, yard.Area(GorgeRoom.Cart), CartShaft.Ground);
        var loose = cart.Collectable(Shaft, CartShaft.Loose).Hidden().Hides(far);
        var buckled = cart.Part(CartShaft.Buckled);
        StepsIn(23, cart).Click(buckled).Sounds(HouseSounds.Cloth).Plays(0.7f, clip => clip.Appear(loose, 0.2f, 0.5f).Vanish(buckled, 0.3f)).Started.Says("Pell_L14_SplitShaft");
    }
}

/// <summary>A cart with two shafts. One is split, and only a belt holds it.</summary>
internal sealed class CartShaft() : SmallSet(CatcherLight.Gorge, centimetre: 8.6f, above: 16, far: 210)
{
    private static readonly CartShaft View = new();
    public static Painting Ground { get; } = View.Background("cart-shaft");
    public static Painting Buckled { get; } = View.Part("buckled-shaft");
    public static Painting Loose { get; } = View.Part("loose-shaft");

    protected override void Behind(Painter p) => GorgeRoom.Behind(p, -1000, -1240);

    protected override void Build(Set set)
    {
        set.Shape(c => c.Block(new(GorgeClay.Brick.Lit(0.16f), Grain.Stone), new(0, 55, -20), new(360, 10, 240), 1));
        set.Put(GorgeClay.Cart, 54, 50, -14, turn: 16);
        set.Put(GorgeClay.MuleShoe, -48, 50, 36, turn: 30);
        set.Apart("buckled-shaft", GorgeClay.NearShaft, 54, 50, -14, turn: 16);
        set.Apart("loose-shaft", CatcherFinds.Shaft, -64, 46, 2, turn: 6, roll: 80, scale: 1.7f);
    }
}
