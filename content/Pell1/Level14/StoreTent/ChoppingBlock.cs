using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private void AtChoppingBlock() =>
        Holds(12, SKRectI.Union(SKRectI.Create(570, 550, 273, 268), StoreTentRoom.KnifeInTheOnion.Area), ChoppingBlock.Ground, Knife, ChoppingBlock.KnifeInTheOnion, StoreTentRoom.KnifeInTheOnion, uses: 2, around: near =>
        {
            near.Area(ChoppingBlock.Goggles).Says("Pell_L14_Goggles");
            near.Area(ChoppingBlock.Carrot).Says("Pell_L14_BlockCarrot");
            near.Area(ChoppingBlock.Onion).Says("Pell_L14_OtherOnion");
        }).Says(Line(27));
}

/// <summary>Whoever cuts onions here wears goggles, and has a handkerchief ready.</summary>
internal sealed class ChoppingBlock() : SmallSet(CatcherLight.StoreTent, centimetre: 16, above: 30, far: 120)
{
    private static readonly ChoppingBlock View = new();
    public static Painting Ground { get; } = View.Background("chopping-block");
    public static Painting KnifeInTheOnion { get; } = View.Part("knife-in-the-onion-near");
    public static Painting Goggles { get; } = View.Detail("goggles-against-onions", Finds.Goggles);
    public static Painting Carrot { get; } = View.Detail("carrot-on-the-block", Finds.Carrot);
    public static Painting Onion { get; } = View.Detail("other-onion", Finds.Onion);

    protected override void Behind(Painter p) => StoreTentRoom.Behind(p, -1150, -1500);

    protected override void Build(Set set)
    {
        set.Put(StoreClay.ChoppingBlock, 0, 67, 0, scale: 1.1f);
        set.Put(StoreClay.HalfOnion, 1, 15.4f, 4, turn: -70);
        set.Put(Finds.Onion, -14, 15.4f, -6, turn: 20);
        set.Put(Finds.Goggles, 13, 15.4f, -9, turn: -24, scale: 0.8f);
        set.Put(StoreClay.Handkerchief, -13, 15.4f, 10, turn: 14);
        set.Put(Finds.Carrot, 15, 15.4f, 9, turn: 30, scale: 0.8f);
        set.Apart("knife-in-the-onion-near", StoreClay.KnifeInWood, -1.4f, 12, 4, turn: 24);
    }
}
