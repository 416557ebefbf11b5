using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level19;

public sealed partial class Level19Scene
{
    private void AtBlackboard() => ZoomShot(29, chemistry.Area("blackboard", 688, 190, 206, 152), BlackboardNear.Ground).Greets(Line(13));

    private void AtSink()
    {
        const string Taps = "Pell_L19_Sink_Taps";
        var far = chemistry.Part(ChemistryRoom.Sponge);
        var sink = ZoomShot(28, chemistry.Area("sink", 528, 470, 170, 110).SaysAfterwards("Pell_L19_Sink_Later"), SinkNear.Ground).Refuses(Taps, Beaker, Jug);
        Words(sink, ("Captain", 1060, 55, 195, 190), ("LargeToothbrush", 450, 700, 400, 140));
        var drop = sink.Part(SinkNear.Drop).Hidden();
        var drips = sink.Group("drips").Object.Add<Animator>();
        drips.Clip("drips", 0.5f).Show(drop).Shift(drop, 0, 0, 0, 0).Shift(drop, 0, -90, 0.1f, 0.45f, Ease.InQuad).Hide(drop, 0.45f);
        foreach (var (tap, x, y, width, height) in new[] { ("red tap", 433, 68, 104, 138), ("blue tap", 768, 68, 109, 138), ("spout", 622, 0, 61, 225) })
            sink.Area(tap, x, y, width, height).Says(Taps).Sounds(HouseSounds.WaterDrop).Clicked.Calls(drips.Play, "drips");
        var plug = sink.Collectable(Plug, SinkNear.Plug).Hidden();
        var sponge = sink.Part(SinkNear.Sponge);
        StepsIn(22, sink).Click(sponge).Sounds(ChemistrySounds.Squelch).Plays(1.1f, clip => clip.Show(plug).Shift(sponge, 0, 26, 0, 0.2f).Shift(sponge, 330, -40, 0.2f, 0.8f).Turn(sponge, 12, 0.2f, 0.8f).Vanish(sponge, 0.8f, 1.1f)).Hides(far);
    }
}

/// <summary>Somebody explains to himself who gets on with whom.</summary>
internal sealed class BlackboardNear() : ChemistryNear(790, 268, centimetre: 12.2f, above: 0, far: 260)
{
    private static readonly BlackboardNear View = new();
    public static Painting Ground { get; } = View.Background("blackboard-near");

    protected override void Build(Set set) => set.Put(ChemistryClay.Blackboard, 0, -1, 0);
}

/// <summary>The flasks are washed. The sponge did it alone, by its size.</summary>
internal sealed class SinkNear() : ChemistryNear(610, 500, centimetre: 12, above: 44, far: 170)
{
    private const float Top = -4;

    private static readonly SinkNear View = new();
    public static Painting Ground { get; } = View.Background("sink-near");
    public static Painting Plug { get; } = View.Part("plug");
    public static Painting Drop { get; } = View.Part("drop-from-the-spout");
    public static Painting Sponge { get; } = View.Part("huge-sponge");

    protected override void Build(Set set)
    {
        var tile = ChemistryClay.Pale.Lit(-0.24f);
        set.Shape(c =>
        {
            c.Block(tile, new(0, Top + 12, 0), new(150, 24, 104), 1.4f);
            c.Block(tile, new(2, Top + 8, 6), new(66, 30, 48), 9, cut: true);
            c.Block(tile.Lit(-0.16f), new(2, Top + 22, 6), new(66, 3, 48), 1);
            c.Rod(tile.Lit(0.08f), 1.9f, 1.9f, 0, [.. Enumerable.Range(0, 33).Select(i => MathF.SinCos(i * MathF.Tau / 32)).Select(way => new Vector3(2 + MathF.CopySign(MathF.Pow(MathF.Abs(way.Sin), 0.4f), way.Sin) * 34, Top, 6 + MathF.CopySign(MathF.Pow(MathF.Abs(way.Cos), 0.4f), way.Cos) * 25))]);        // its lip
            c.Turned(new(2, Top + 20.6f, 6), Makings.Steel.Lit(-0.2f), "M0 0L5.4 0L5.4 -0.8L4.4 -1.2L0 -1.2Z", 0.3f);
            c.Turned(new(2, Top + 19.6f, 6), Makings.Dark, "M0 0L4 0L4 -0.6L0 -0.6Z", 0.1f);
            foreach (var (x, z) in new[] { (4f, 0f), (0, 4) })
                c.Rod(Makings.Steel.Lit(-0.2f), 0.6f, 0.6f, 0, new(2 - x, Top + 18.8f, 6 - z), new(2 + x, Top + 18.8f, 6 + z));
            c.Bend(Makings.Steel.Lit(0.2f), 2.6f, 2, 0, new(2, Top, -28), new(2, Top - 20, -28), new(2, Top - 25, -18), new(2, Top - 18, -9), new(2, Top - 14, -8));
            foreach (var (i, side) in AnimalParts.Sides.Index())
            {
                c.Turned(new(2 + side * 15, Top, -28), Makings.Steel, "M0 0L2.4 0L2 -6L0 -6Z");
                c.Ball(Makings.Glaze(ChemistryClay.Clear[i == 0 ? 1 : 3]), new(2 + side * 15, Top - 8, -28), new Vector3(4.6f, 3, 4.6f));
            }
        });
        for (var i = 0; i < 3; i++)        // upside down, to dry
            set.Put(ChemistryClay.Flask(i == 1 ? 0 : 1, i + 1), -48 + i % 2 * 11, Top, -22 + i * 17, scale: 1.1f);
        set.Put(Finds.Soap, 48, Top, 26, -24, scale: 1);
        set.Put(Finds.Toothbrush, -12, Top, 39, -50, -90, scale: 1);
        set.Put(Finds.RubberDuck, 46, Top, -24, -30, scale: 0.8f);
        set.Apart("drop-from-the-spout", new(c =>
        {
            Material water = new(new(150, 216, 240), Grain.None, 1, 0, 0.9f);
            c.Ball(water, default, 2);
            c.Rod(water, 1.6f, 0.2f, 0.8f, default, new(0, -4.4f, 0));
        }), 2, Top - 8, -4);
        set.Apart("plug", ChemistryFinds.Plug, -2, Top + 20, 0, 20, scale: 1.4f);
        set.Apart("huge-sponge", new(c =>
        {
            Material sponge = new(new(246, 204, 84), Grain.Stone, 0.4f);
            c.Block(sponge, new(0, -9, 0), new(52, 18, 33), 6);
            for (var i = 0; i < 44; i++)        // pits above and before
            {
                var (x, way, size) = (i * 0.7549f % 1 * 44 - 22, i * 0.5698f % 1, 1.1f + i * 7 % 5 * 0.4f);
                var at = i % 4 == 0 ? new Vector3(x, -13 + way * 9, 16.6f) : new(x, -18, way * 26 - 13);
                c.Ball(sponge.Lit(-0.34f), at, new Vector3(size * 1.2f, size * 1.4f, size * 1.1f), cut: true);
            }
            for (var i = 0; i < 9; i++)
                c.Ball(ChemistryClay.Pale.Lit(0.2f), new(-22 + i * 5.4f, -2 - i % 2, 16.4f), 2.6f + i % 3 * 0.8f, i == 0 ? 0 : 0.6f);
        }), 2, Top + 15, 7, -8);
    }
}
