/*
 * Takes the player from a cold tap to a finished cup of coffee, and models the sink where that
 * happens. The tap step closes the pipe's zoom and opens the sink's; after that, brew wants the
 * washed cup, a touch of the tap and the coffee, in this order. The parts for later stages are
 * built hidden, and the clip of each step brings them in or takes them away. SinkView makes these
 * parts from the same measures, so that one can replace another on the spot.
 */
using System.Numerics;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

public sealed partial class Level10Scene
{
    private void AtSink(Place free, ZoomShot pipe)
    {
        var steam = free.Part(CellarRoom.SteamAtTheTap).Hidden();
        // The zoom and the two tap texts share one rectangle. The texts are sent behind it, hot
        // first, so that cold ends up rearmost.
        var sink = ZoomShot(39, free.Area("sink", 980, 520, 240, 230).Hidden(), SinkView.Ground);
        var cold = free.Area("cold tap", 980, 520, 240, 230).Says("Pell_L10_ColdTap");
        var hot = free.Area("hot tap", 980, 520, 240, 230).Says("Pell_L10_HotTap").Hidden();
        hot.Object.MoveToBack();
        cold.Object.MoveToBack();
        // Changes everything over at once: the pipe's zoom and the cold text go, the sink's zoom
        // and the hot text come. The steam is fully there at 1.2, within the 1.6 of the clip.
        StepsOn(18, free.Group("tap")).Automatic().Sounds(HouseSounds.WaterDrop)
            .Plays(1.6f, clip => clip.Appear(steam, 0.2f, 1.2f)).Hides(pipe, cold).Shows(sink, hot);
        var brew = StepsIn(32, sink);
        Steam(sink, 380, 300, 520, 380);
        sink.Area(SinkView.Sponge).Says("Pell_L10_Sponge");
        sink.Area(SinkView.Soap).Says("Pell_L10_Sponge");
        var water = sink.Part(SinkView.Water).Hidden();
        var spoon = sink.Part(SinkView.Spoon).Hidden();
        var empty = sink.Part(SinkView.EmptyCup).Hidden();
        var filled = sink.Part(SinkView.CupOfWater).Hidden();
        var cup = sink.Collectable(SecondCup, SinkView.FullCup).Hidden();
        // Three areas lie on the same tap and handle. idle answers until the cup is in place, tap
        // until the water has run, and hasRun, which is there all along, is left over once both
        // are hidden. The last step hides it too.
        var hasRun = sink.Area("tap that has run", SinkView.Tap).AlsoTouchedAt(SinkView.HotHandle).Says(Line(52));
        var idle = sink.Area("tap without a cup", SinkView.Tap).AlsoTouchedAt(SinkView.HotHandle).Says(Line(51));
        var tap = sink.Area("tap", SinkView.Tap).AlsoTouchedAt(SinkView.HotHandle).Hidden();
        sink.Area("cold handle", SinkView.ColdHandle).Says("Pell_L10_ColdHandle");
        brew.Drop(WashedCup, SinkView.BelowTheTap).Says(Line(51)).Sounds(HouseSounds.GlassClink)
            .Plays(0.4f, clip => clip.Appear(empty)).Hides(idle).Shows(tap);
        // The water is still running when the cup is full at 2, and fades only from 2.2 to 2.4, so
        // the cup never fills without a stream.
        brew.Click(tap).Sounds(HouseSounds.WaterDrop)
            .Plays(2.6f, clip => clip.Appear(water, 0.1f, 0.2f).Appear(filled, 0.9f, 2).Vanish(water, 2.2f, 2.4f))
            .Hides(tap).ThenNext();
        // The coffee shares its drop area with the cup, and SaysFirst holds the answer for coffee
        // that comes before the water.
        brew.Drop(GoodCoffee, SinkView.BelowTheTap).Later().Says(Line(52)).SaysFirst("Pell_L10_WaterFirst")
            .Sounds(HouseSounds.Cloth).Plays(2.8f, clip =>
            {
                // A heaped spoon, and three times round.
                clip.Shift(spoon, 0, 190, until: 0).Appear(spoon, 0, 0.2f).Shift(spoon, 0, 0, 0.2f, 0.7f, Ease.InQuad)
                    .At(0.9f, Sound(HouseSounds.GlassClink).Play).At(1.5f, Sound(HouseSounds.GlassClink).Play);
                // Six swings of 0.2 each, to 34 and -34 in turn, make three rounds. They fill the
                // time from 0.7 to 1.9, so the spoon is done before it leaves at 2.
                for (var i = 0; i < 6; i++)
                    clip.Shift(spoon, i % 2 == 0 ? 34 : -34, 0, 0.7f + i * 0.2f, 0.9f + i * 0.2f, Ease.InOutSine);
                // The full cup is wholly there at 1.8, while the empty one and the filled one go
                // only from 2.5 on. With this overlap the board is not bare for a moment.
                clip.Appear(cup, 0.8f, 1.8f).Shift(spoon, 0, 210, 2, 2.4f).Vanish(spoon, 2.3f, 2.5f)
                    .Vanish(empty, 2.5f, 2.6f).Vanish(filled, 2.5f, 2.6f);
            }).Hides(hasRun);
    }
}

/// <summary>A stone sink, a board across it, and steam. Water, a cup, coffee.</summary>
internal sealed class SinkView() : SmallSet(PensionLight.Cellar, centimetre: 15, above: 23, far: 120)
{
    private static readonly SinkView View = new();
    public static Painting Ground { get; } = View.Background("sink-view");
    public static Painting Sponge { get; } = View.Detail("sink-sponge");
    public static Painting Soap { get; } = View.Detail("sink-soap");
    public static Painting EmptyCup { get; } = View.Part("sink-empty-cup");
    public static Painting Water { get; } = View.Part("sink-water");
    public static Painting Spoon { get; } = View.Part("sink-spoon");
    public static Painting CupOfWater { get; } = View.Part("sink-cup-of-water");
    public static Painting FullCup { get; } = View.Part("sink-full-cup");

    /// <summary>
    /// The handles meet the tap edge to edge, at x = 535 and x = 725, without overlapping it. The
    /// hot one counts as part of the tap, while the cold one has a text of its own.
    /// </summary>
    public static readonly SKRectI BelowTheTap = SKRectI.Create(430, 380, 420, 360), Tap = SKRectI.Create(535, 20, 190, 220),
        HotHandle = SKRectI.Create(385, 20, 150, 150), ColdHandle = SKRectI.Create(725, 20, 150, 150);

    /// <summary>
    /// Rim is the height of the basin's upper edge, with y growing downwards. Raised lifts the tap,
    /// its pipe and the start of the water together.
    /// </summary>
    private const float Rim = 6, Raised = 3;

    /// <summary>Low enough for the water to be seen.</summary>
    private const float CupSize = 1.06f;

    protected override void Behind(Painter p) => p.Shape(Whole, PensionLight.Slate.Lit(-0.4f));

    protected override void Build(Set set)
    {
        set.Shape(c => c.BrickWall(new(0, -10, -24), columns: 9, rows: 18, new(12.4f, 5.6f)));
        set.Shape(c =>
        {
            var stone = new Material(new(176, 160, 146), Grain.Stone, 1, 0.5f, 0.1f);
            // The stone reaches from Rim down to Rim + 26. The cut after it goes from Rim - 5 to
            // Rim + 17, so it opens the top and leaves a floor 9 thick.
            c.Block(stone, new(0, Rim + 13, -1), new(76, 26, 42), 3.4f);
            c.Block(stone.Lit(-0.2f), new(0, Rim + 6, -1), new(64, 22, 30), 3, cut: true);
        });
        set.Shape(c =>
        {
            c.Block(Glaze(new(112, 164, 182)), new(0, Rim + 9, -1), new(65, 4, 31), 0.6f);
            // The remainders scatter the foam without chance, so it looks the same each time. For
            // i = 1 they give x = 7, z = 9 and a size of 2; the sizes run from 1 to 3.
            for (var i = 0; i < 34; i++)
                c.Ball(new(new(232, 236, 238), Grain.None, 1, 0, 0.4f), new(i * 37 % 61 - 30, Rim + 6.6f, i * 23 % 27 - 14),
                    1 + i * 7 % 5 * 0.5f, i == 0 ? 0 : 0.4f);
        });
        set.Shape(c =>
        {
            for (var i = 0; i < 5; i++)
                c.Block(PensionLight.Wood.Lit(0.16f + i % 2 * 0.06f), new(i * 4.6f - 9.2f, Rim - 1, 0),
                    new(4.2f, 1.8f, 39), 0.5f);
            foreach (var z in new[] { -17f, 17 })
                c.Block(PensionLight.Wood, new(0, Rim - 2.2f, z), new(24, 1, 3), 0.3f);
        });
        set.Shape(c =>
        {
            var copper = Material.Copper;
            c.Rod(copper, 2, 2, 0, new(0, -44, -20), new(0, -17 - Raised, -20));
            c.Block(copper.Lit(0.1f), new(0, -30, -21), new(8, 2.4f, 5), 0.8f);
            using (c.At(0, -Raised, -20))
                c.Turned(Material.Brass, "M0 -13L4 -13L4.4 -20L0 -20Z", 0.6f);
            using (c.At(0, -17 - Raised, -18))
            {
                c.Ball(Material.Brass, default, 3.4f);
                c.Rod(Material.Brass, 1.7f, 1.7f, 0, new(-11, 0, 0), new(11, 0, 0));
                // Hot is on the left, which has to agree with HotHandle and ColdHandle above.
                foreach (var (side, cap) in new[] { (-1, Red), (1, new SKColor(64, 112, 190)) })            // hot, and less hot
                {
                    for (var arm = 0; arm < 2; arm++)
                        using (c.At(side * 12, 0, 2.4f, roll: 45 + arm * 90))
                            c.Rod(Material.Brass.Lit(0.1f), 1.1f, 1.1f, 0, new(-4.6f, 0, 0), new(4.6f, 0, 0));
                    c.Ball(Glaze(cap), new(side * 12, 0, 3), new Vector3(2.4f, 2.4f, 1.6f));
                }
                c.Bend(Material.Brass, 2.1f, 1.9f, 1, new(0, 0, 0), new(0, -1.6f, 8), new(0, -0.6f, 14), new(0, 4, 16.4f));
                c.Hoop(Material.Brass.Lit(0.1f), 4.4f, 2, 0.7f, 0, 16.4f);
                c.Rod(Material.Brass, 1, 1, 0, new(0, -2, 2), new(0, -7, 2));
                c.Rod(Material.Brass, 1, 1, 0, new(-5.4f, -7, 2), new(5.4f, -7, 2));
                foreach (var side in new[] { -1, 1 })
                    c.Ball(Glaze(Red), new(side * 5.6f, -7, 2), 1.7f);
            }
        });
        set.Named("sink-soap", Finds.Soap, 27, Rim + 0.2f, 13, turn: -24, scale: 0.55f);
        set.Named("sink-sponge", Finds.Sponge, -28, Rim + 0.2f, 13, turn: 20, scale: 0.6f);
        // One position for the empty cup, the cup of water and the full cup, which also share turn
        // and scale, so that a change of cup shows no jump. Rim - 2 is 4, and the boards have
        // their top at 4.1.
        var (x, y, z) = (0.6f, Rim - 2, 0.4f);
        set.Apart("sink-empty-cup", PensionThings.WashedCup, x, y, z, turn: -14, scale: CupSize);
        set.Apart("sink-water", new(c =>
        {
            var water = new Material(new(196, 226, 240), Grain.None, 1, 0, 1) { Glow = 0.2f };
            // Starts at -18.4, a little above the spout's end at -16, so that no gap shows, and
            // ends at 0, which is 4 above the foot of the cup.
            c.Bend(water, 1.3f, 1, 0, new(0, -15.4f - Raised, -1.4f), new(0.2f, -8, -1), new(0, Rim - 6, -0.6f));
            c.Ball(water, new(0, Rim - 6, -0.6f), new Vector3(2, 0.8f, 2), 0.8f);
        }), 0, 0, 0);
        set.Apart("sink-spoon", new(c =>
        {
            // Placed from the cup's x, y and z, so the spoon follows if the cup is moved.
            using var spoon = c.At(x + 1, y - 22, z - 1, roll: 172);
            c.Put(PensionThings.Spoon.Sculpture!);
            c.Ball(new(new(92, 52, 36), Grain.Stone, 1, 1), new(0, -18, 1), new Vector3(2.6f, 3.6f, 1.8f));
        }), 0, 0, 0);
        set.Apart("sink-cup-of-water", PensionThings.CupOfWater, x, y, z, turn: -14, scale: CupSize);
        set.Apart("sink-full-cup", PensionThings.FullCup, x, y, z, turn: -14, scale: CupSize);
    }
}
