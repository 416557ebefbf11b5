/*
 * Builds the search in the catchers' heap: the scene's half ties a clickable area to the search,
 * and CatchersHeap paints the crowded picture that is searched. Both halves rest on Wanted, whose
 * order decides the groups, the index given to Want and the name each thing carries in the
 * picture. SearchTheHeap and Want must make the same name, "catchers-" and the name of the entry,
 * for a thing on the list to be matched with one in the picture. Another picture, made with visit
 * 2, is handed over for the next time.
 */
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_23;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level23;

public sealed partial class Level23Scene
{
    /// <summary>
    /// Set by SearchTheHeap, so it is null for anything that reads it sooner.
    /// </summary>
    private Thing heap = null!;

    /// <summary>What one needs for a winter in June, and a hand that nobody has missed.</summary>
    private void SearchTheHeap()
    {
        // Assigned before the search is made, because Search and the script below both take this
        // Thing.
        heap = cage.Area("catchers' heap", 1272, 640, 380, 265).Refuses("Pell_L23_Heap");
        var search = Search(1, LevelManager_23.SearchDone, heap, CatchersHeap.Ground);
        // Ranges leave out their end, so these take entries 0 to 2, 3 to 6 and 7 to 11: three,
        // four and five things, twelve in all. A thing added to Wanted is not listed until a range
        // takes it in.
        foreach (var group in new[] { 0..3, 3..7, 7..12 })
            search.Group(CatchersHeap.View, [.. CatchersHeap.Wanted.Select(thing => ($"catchers-{thing.Name}", thing.Marker)).Take(group)]);
        search.Named("Pell_L23_Find_");
        // The key is that of a wanted thing, prefix included; renaming the bell in Wanted means
        // renaming it here.
        search.Covers("catchers-bell", CatchersHeap.Blanket);
        search.Covers("catchers-padlock", CatchersHeap.Rug);
        search.NextTime(new CatchersHeap(visit: 2));
        search.Completed.Calls(script.BG3HiddenGameCompleted);
        (script.HiddenGameManager_23, script.heap) = (search.Manager, heap.Object);
    }
}

/// <summary>On a spread net, by one hard lamp.</summary>
internal sealed class CatchersHeap(int visit = 1) : CrowdedPlace(CageView.Light, centimetre: 9.4f, above: 52, wanted: 12, visit)
{
    /// <summary>What is large lies here small, so that twelve things can be found.</summary>
    private static Sculpture Small(Sculpture thing, float scale) => new(c =>
    {
        // The scale holds only until the using ends, so it doesn't leak into whatever is modelled
        // after it.
        using (c.At(0, 0, 0, scale: scale))
            c.Put(thing);
    });

    private static Sculpture IceAxe { get; } = new(c =>
    {
        // The shaft runs from 0 up to -32, since up is negative here; the head sits on its upper
        // end.
        c.Rod(Oak.Lit(0.14f), 1.3f, 1.2f, 0, new(0, 0, 0), new(0, -32, 0));
        c.Rod(Steel, 1.3f, 0.3f, 0, new(0, 1, 0), new(0, 6, 0));
        c.Bend(Steel.Lit(0.2f), 1.8f, 0.5f, 0, new(0, -32, 0), new(8, -33, 0), new(15, -29, 0));
        c.Cut(Steel.Lit(0.2f), "M0 -34L-8 -36L-9 -29L0 -31Z", 1.6f, 0.4f);
        c.Hoop(Glaze(Red), -10, 1.5f, 0.5f);
    });

    /// <summary>It has pointed to the mountain for so long that it can't do anything else.</summary>
    private static Sculpture Arrow { get; } = new(c =>
    {
        c.Cut(CliffClay.Sap, "M-16 -4L10 -4L10 -9L20 0L10 9L10 4L-16 4L-12 0Z", 2.6f, 0.8f);
        using (c.At(-1, 0, 1.4f))
            c.Cut(new(new(92, 58, 72), Grain.None), "M-8 2.6L-3 -3L-0.6 -0.4L2.4 -2.4L7 2.6Z", 1, 0.3f);
    });

    private static Sculpture FoldingChair { get; } = new(c =>
    {
        foreach (var side in AnimalParts.Sides)
        {
            c.Rod(Steel, 0.8f, 0.8f, 0, new(side * 9, 0, 8), new(side * 9, -26, -7));
            c.Rod(Steel, 0.8f, 0.8f, 0, new(side * 8, 0, -8), new(side * 8, -13, 7));
        }
        // Four strips, centred at -6.6, -2.2, 2.2 and 6.6; each is 4.3 wide on a pitch of 4.4,
        // which leaves a seam of 0.1.
        for (var i = 0; i < 4; i++)
            c.Block(Cloth(i % 2 == 0 ? Teal : Cream), new(i * 4.4f - 6.6f, -12.6f, 0), new(4.3f, 0.9f, 15), 0.4f);
        for (var i = 0; i < 4; i++)
            c.Block(Cloth(i % 2 == 0 ? Teal : Cream), new(i * 4.4f - 6.6f, -22, -5), new(4.3f, 8, 0.9f), 0.4f);
    });

    private static Sculpture FlowerPot { get; } = new(c =>
    {
        var clay = new Material(new(206, 116, 78), Grain.Stone, 1, 0.4f);
        c.Turned(clay, "M0 0L5.6 0L8 -12L0 -12Z", 0.5f);
        c.Turned(clay.Lit(0.1f), "M0 -11L9.2 -11L9.4 -15L0 -15Z", 0.6f);
        // Hollows the pot: the cut goes from -5 past the rim at -15 to -16, so no skin is left
        // across the opening.
        c.Turned(Makings.Dark, "M0 -5L6 -5L7.6 -16L0 -16Z", cut: true);
    });

    private static Sculpture ButterKnife { get; } = new(c =>
    {
        c.Rod(Glaze(Cream), 1.4f, 1.1f, 0, new(0, 0, 0), new(0, -9, 0));
        c.Cut(Steel.Lit(0.3f), "M-1 -9L1 -9L2.4 -13C3 -18 1.4 -21 -1.6 -21C-0.6 -17 -1.4 -13 -1 -9Z", 0.7f, 0.3f);
    });

    /// <summary>In the order of the list.</summary>
    public static IReadOnlyList<(string Name, Sculpture Thing, string Marker)> Wanted { get; } =
    [
        ("hand", Small(CageFinds.WoodenHand, 0.8f), "WoodCollectedHG"), ("ice-axe", Small(IceAxe, 0.7f), "AxeCollecttedHidden"), ("arrow", Small(Arrow, 0.85f), "ArrowCollectedHG"),
        ("chair", Small(FoldingChair, 0.8f), "ChairCollectedHG"), ("pot", FlowerPot, "PotCollectedHG"), ("knife", ButterKnife, "KniefCollectedHG"), ("syringe", Small(Finds.IcingSyringe, 0.8f), "InjecttionCollectedHG"),
        ("thermometer", Small(Finds.Thermometer, 0.8f), "ThermometerCollectedHG"), ("skate", Small(Finds.Skate, 0.75f), "SkateCollectedHG"), ("sunglasses", Finds.Sunglasses, "SunglassesCollectedHG"),
        ("bell", Finds.Bell, "BellCollectedHG"), ("padlock", Finds.Padlock, "PadlockCollectedHG"),
    ];

    /// <summary>What lies over two of them: a blanket for the bear, which he never got, and a rug for the sledge.</summary>
    public static Painting Blanket { get; } = Blankets.Of("catchers-blanket", new(74, 128, 132), new(222, 220, 206));
    public static Painting Rug { get; } = Blankets.Of("catchers-rug", new(176, 70, 72), new(232, 190, 120));

    /// <summary>
    /// Static initialisers run from top to bottom: the sculptures come before Wanted, which reads
    /// them, and View before Ground, which calls it.
    /// </summary>
    internal static readonly CatchersHeap View = new();
    public static Painting Ground { get; } = View.Background("catchers-heap");

    protected override Finish Finish { get; } = new(new SKColor(18, 26, 84), Contrast: 0.22f, Bloom: 0.45f, Corners: 0.4f, Grain: 2);

    protected override void Light(Scenery s)
    {
        s.Ambient = (new(178, 176, 208), new(146, 138, 172));
        s.Lamp(800, 360, 560, new(255, 212, 148), 2.7f, reach: 960, size: 90);
    }

    protected override void Air(Scenery s) => s.InAir(p => p.Glow(860, 480, 820, new(255, 206, 140), 0.2f));

    protected override void Fill(Crowd c)
    {
        c.OnBack(p =>
        {
            // Larger than the picture on each side, so that its edges stay out of sight.
            var floor = new SKRect(-30, -30, 1960, 1120);
            p.Shape(floor, CageClay.Ground.Of(new(116, 92, 70)));
            var dice = p.Dice(floor);
            for (var i = 0; i < 1100; i++)         // needles, all of them from this year
            {
                // One turn gives both ends: a needle is up to 19 long across but only 12 down,
                // which flattens them to the floor.
                var (x, y, turn) = (dice.Between(0, 1920), dice.Between(0, 1080), dice.Between(-3, 3));
                p.Line(x, y, x + MathF.Sin(turn) * 19, y + MathF.Cos(turn) * 12, (i % 3 == 0 ? new SKColor(176, 126, 78) : new SKColor(84, 74, 58)).Fade(0.5f), 3.4f);
            }
            for (var i = 0; i < 34; i++)            // the wood lets the evening through
            {
                var size = dice.Between(24, 90);
                // Ovals 1.7 times as wide as high, from about 41 by 24 to 153 by 90; each path is
                // disposed before the next round.
                using var dapple = Paths.Oval(Paths.Rect(dice.Between(-60, 1900), dice.Between(-40, 1040), size * 1.7f, size));
                p.SoftFill(dapple, new SKColor(255, 196, 110).Fade(0.34f), 14);
            }
            // Index supplies the running number, which turns each bush 40 further than the one
            // before.
            foreach (var (i, (x, y, size)) in new[] { (330f, 120f, 46f), (560, 60, 60), (820, 130, 40), (1130, 70, 58), (1390, 140, 44), (1610, 60, 52), (60, 560, 50), (1880, 470, 56) }.Index())
                p.PutAt(CliffClay.Bracken(size, i).Seen(i * 40, 52), x, y, 4.4f, Footing.Free);
            foreach (var (i, (x, y)) in new[] { (690f, 140f), (986, 96), (1260, 150), (1500, 130), (446, 176) }.Index())
                p.PutAt((i % 2 == 0 ? Finds.Toadstool : Finds.Acorn).Seen(i * 50, 52), x, y, 5, Footing.Free);
        });
        c.Cloths = [new(104, 118, 166), new(92, 106, 154)];
        // What is Laid has a fixed place; the rest, the twelve Want calls among them, is given
        // without one. Those twelve have to agree with the wanted: 12 of the constructor and with
        // the length of Wanted.
        c.Nest(new SKRect(160, 350, 1760, 1020), 26,
            Finds.Sled.Laid(1000, 440, turn: -24, nod: -30), Finds.Coat.Dyed(150, -0.05f).Called("coat").Laid(520, 560, turn: -18, nod: -74), Finds.OilDrum.Laid(1560, 480, turn: 10, nod: -40),
            Bedding.Roll(new(206, 108, 66), new(84, 56, 44)).Called("sleeping-bag").Laid(1300, 820, turn: -14), Bedding.Coil(new(226, 196, 140)).Called("rope").Laid(260, 850), Bedding.Blanket(new(86, 130, 118), new(232, 220, 190)).Called("blanket").Laid(800, 900, turn: 14, nod: -4),
            Bedding.Sack(new(164, 140, 116), new(206, 92, 70)).Called("sack").Laid(1700, 860, nod: -70, roll: -40), Bedding.Roll(new(92, 108, 82), new(84, 56, 44)).Called("tent-roll"),
            Finds.Skis, Finds.Bucket, Finds.Megaphone, Finds.Backpack, Finds.Ladder, Finds.Firewood, Finds.FishingRod,
            Want(0), Want(1), Want(2), Want(3), Want(4), Want(5), Want(6), Want(7), Want(8), Want(9), Want(10), Want(11),
            Finds.Flask, Finds.Boot, Finds.Boot.Dyed(200).Called("other-boot"), Finds.Honey, Finds.Torch, Finds.Dice, Finds.Compass, Finds.Hook, Finds.Goggles, Finds.Pretzel, Finds.Thread, Finds.Salt,
            Finds.Saw, Finds.LongBow, Finds.Carrot, Finds.Loaf, Finds.TinOpener, Finds.HandDrill, Finds.Plaster, Finds.Toadstool, Finds.Acorn);
    }

    /// <summary>
    /// Looks up by position, so an index outside 0 to 11 throws.
    /// </summary>
    private static Belonging Want(int thing) => Wanted[thing].Thing.Wanted($"catchers-{Wanted[thing].Name}");
}
