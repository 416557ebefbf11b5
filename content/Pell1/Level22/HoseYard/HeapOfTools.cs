using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    private Thing search = null!;

    /// <summary>Whatever thirty guards have promised to put back. The pump's handle comes last.</summary>
    private void SearchTheHeap()
    {
        search = yard.Area("heap of tools", YardRoom.Heap.Area);
        var heap = Search(1, "OnHiddenGameCompleted", search, HeapOfTools.Ground);
        foreach (var group in new[] { 0..4, 4..7, 7..10 })
            heap.Group(HeapOfTools.View, [.. HeapOfTools.Wanted.Select((thing, i) => ($"heap-{thing.Name}", $"L22HO{i + 1}")).Take(group)]);
        heap.Named("Pell_L22_Find_");
        heap.NextTime(new HeapOfTools(visit: 2));
        heap.Completed.Calls(script.HiddenGamePlayCompleted);
        Gift(PumpHandle);
        (script.hiddengame, script.HiddenGameBTN) = (heap.Manager, search.Object);
    }
}

/// <summary>Under the canteen's window, on a tarpaulin: hoses, pots, and the band of the guards.</summary>
internal sealed class HeapOfTools(int visit = 1) : CrowdedPlace(YardView.Light, centimetre: 7.7f, above: 54, wanted: 10, visit)
{
    private static Sculpture Kettle { get; } = new(c =>
    {
        var enamel = Glaze(new(70, 150, 190));
        c.Turned(enamel, "M0 0L9 0C12.4 -3 12 -9 8 -12L6 -13L0 -13Z", 0.6f);
        c.Turned(enamel.Lit(0.14f), "M0 -12.4L6 -12.6L5 -14.4L0 -15Z", 0.3f);
        c.Ball(Brass, new(0, -16, 0), 1.3f);
        c.Bend(enamel, 2, 1.1f, 0.6f, new(9, -4, 0), new(13, -7, 0), new(15, -12, 0));
        c.Bend(Oak, 0.9f, 0.9f, 0, new(-8, -11, 0), new(-9, -20, 0), new(0, -23.6f, 0), new(9, -20, 0), new(8, -11, 0));
    });

    /// <summary>In the order of the list.</summary>
    public static IReadOnlyList<(string Name, Sculpture Thing)> Wanted { get; } =
    [
        ("ladle", Finds.Ladle), ("duck", Finds.RubberDuck), ("lantern", Finds.Lantern), ("spanner", Finds.Spanner), ("trumpet", Finds.Trumpet), ("boot", Finds.Boot), ("umbrella", Finds.Umbrella),
        ("kettle", Kettle), ("accordion", Finds.Accordion), ("pump-handle", YardFinds.PumpHandle),
    ];

    internal static readonly HeapOfTools View = new();
    public static Painting Ground { get; } = View.Background("heap-of-tools");

    protected override Finish Finish { get; } = new(new SKColor(16, 38, 84), Contrast: 0.22f, Bloom: 0.45f, Corners: 0.46f, Grain: 2);

    protected override void Fill(Crowd c)
    {
        c.OnBack(p =>
        {
            p.Blocks(new SKRect(-30, -30, 1960, 1120), YardClay.Cobble.Lit(-0.1f), 170, 110);
            using var sheet = Paths.Parse("M60 210C420 120 1500 150 1850 190C1890 480 1880 760 1840 1000C1300 1060 500 1040 90 1010C40 760 30 480 60 210Z");
            p.Shadow(sheet, 14);
            p.Shape(sheet, Cloth(new(84, 128, 112)));
        });
        c.Boards = Cloth(new(84, 128, 112));
        c.Heap(new SKRect(110, 250, 1810, 900),
            YardFinds.CoiledHose, Finds.Broom, Finds.Bucket, Finds.Colander, Finds.Shovel, Finds.Pot, Finds.Plunger, Finds.Lifebelt, Finds.Helmet,
            Want(0), Want(1), Want(2), Want(3), Want(4), Want(5), Want(6), Want(7), Want(8), Want(9),
            Finds.Sponge, Finds.Glove, Finds.Sock, Finds.Drum, Finds.Padlock, Finds.Hook, Finds.Mug, Finds.Tin, Finds.Bell, Finds.Spoon);
    }

    private static Belonging Want(int thing) => Wanted[thing].Thing.Wanted($"heap-{Wanted[thing].Name}");
}
