using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private void AtGymnasium() =>
        Holds(16, StoreTentRoom.Mat.Area, Gymnasium.Ground, Dumbbells, Gymnasium.WithACobweb, StoreTentRoom.DumbbellsOnTheMat, around: near =>
        {
            near.Area(Gymnasium.Doughnut).Says("Pell_L14_Doughnut");
            near.Area(Gymnasium.Timer).Says("Pell_L14_Timer");
            near.Area(Gymnasium.Poster).Says("Pell_L14_StrongMan");
        }).Says(Line(31));
}

/// <summary>A mat, a doughnut, and dumb-bells that weren't touched.</summary>
internal sealed class Gymnasium() : SmallSet(CatcherLight.StoreTent, centimetre: 11.4f, above: 27, far: 130)
{
    private static readonly Gymnasium View = new();
    public static Painting Ground { get; } = View.Background("gymnasium");
    public static Painting WithACobweb { get; } = View.Part("dumbbells-with-a-cobweb");
    public static Painting Doughnut { get; } = View.Detail("doughnut-on-the-mat", Finds.Doughnut);
    public static Painting Timer { get; } = View.Detail("timer-on-the-mat", Finds.Timer);
    public static Painting Poster { get; } = View.Detail("strong-man", StoreClay.Poster);

    protected override void Behind(Painter p) => StoreTentRoom.Behind(p, -360, -1660);

    protected override void Build(Set set)
    {
        set.Shape(c => c.Block(new(new(206, 156, 106), Grain.Stone, 1.6f), new(0, 35, -10), new(260, 10, 170), 1));
        set.Put(StoreClay.Mat, -4, 30, 4, turn: 4);
        set.Put(Finds.Doughnut, 24, 26.6f, 12, turn: -20, scale: 0.9f);
        set.Put(Finds.Timer, -34, 26.6f, -8, turn: 16, scale: 0.9f);
        set.Put(StoreClay.Poster, 2, 31, -36, nod: -8);
        set.Apart("dumbbells-with-a-cobweb", StoreClay.DustyDumbbells, -8, 26.6f, 8, turn: 8);
    }
}
