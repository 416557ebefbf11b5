/*
 * Runs the search through a heap of tools and paints the heap. SearchTheHeap lists twelve things
 * in three groups, gives the pump handle as the reward and passes the search on to the level's
 * script. Wanted is the single source of those things: the groups take their names from it, and
 * Fill lays the same things through Want. The names have to agree on both sides, each being
 * "heap-" and the name in the list.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_22;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level22;

public sealed partial class Level22Scene
{
    /// <summary>
    /// Null until SearchTheHeap has run, so whatever uses it must come later.
    /// </summary>
    private Thing search = null!;

    /// <summary>Whatever thirty guards have promised to put back, and the handle of a pump.</summary>
    private void SearchTheHeap()
    {
        var toBeFound = yard.Group("what lies on the heap");
        toBeFound.Part(YardRoom.Found);
        search = toBeFound.Area("heap of tools", YardRoom.Heap).Refuses("Pell_L22_PutBack");
        var heap = Search(1, LevelManager_22.SearchDone, search, HeapOfTools.Ground);
        // Numbers are given before the list is cut, so they run on through the groups: 4..8 takes
        // trumpet to kettle, as L22HO5 to L22HO8. The end of a range is left out. A longer list
        // needs another range here.
        foreach (var group in new[] { 0..4, 4..8, 8..12 })
            heap.Group(HeapOfTools.View, [.. HeapOfTools.Wanted.Select((thing, i) => ($"heap-{thing.Name}", $"L22HO{i + 1}")).Take(group)]);
        heap.Named("Pell_L22_Find_");
        // The name must be one that Want gives; this is thing 10 of the list.
        heap.Covers("heap-timer", HeapOfTools.TeaTowel);
        // A second HeapOfTools serves the next visit; View keeps the default, visit 1.
        heap.NextTime(new HeapOfTools(visit: 2));
        heap.Completed.Says("Pell_L22_PumpHandle").Calls(script.HiddenGamePlayCompleted);
        Gift(PumpHandle);
        (script.hiddengame, script.HiddenGameBTN) = (heap.Manager, toBeFound.Object);
    }
}

/// <summary>Under the canteen's window, on what was a door: pots, tools, and the band of the guards.</summary>
internal sealed class HeapOfTools(int visit = 1) : CrowdedPlace(YardView.Light, centimetre: 9f, above: 54, wanted: 12, visit)
{
    private static Sculpture Kettle { get; } = new(c =>
    {
        var enamel = Glaze(new(70, 150, 190));
        c.Turned(enamel, "M0 0L9 0C12.4 -3 12 -9 8 -12L6 -13L0 -13Z", 0.6f);
        // The lid starts 0.6 below the top of the body, so no gap shows between them.
        c.Turned(enamel.Lit(0.14f), "M0 -12.4L6 -12.6L5 -14.4L0 -15Z", 0.3f);
        c.Ball(Brass, new(0, -16, 0), 1.3f);
        c.Bend(enamel, 2, 1.1f, 0.6f, new(9, -4, 0), new(13, -7, 0), new(15, -12, 0));
        c.Bend(Oak, 0.9f, 0.9f, 0, new(-8, -11, 0), new(-9, -20, 0), new(0, -23.6f, 0), new(9, -20, 0), new(8, -11, 0));
    });

    /// <summary>What is large lies here small, so that twelve things can be found.</summary>
    private static Sculpture Small(Sculpture thing, float scale) => new(c =>
    {
        using (c.At(0, 0, 0, scale: scale))
            c.Put(thing);
    });

    /// <summary>In the order of the list.</summary>
    public static IReadOnlyList<(string Name, Sculpture Thing)> Wanted { get; } =
    [
        ("ladle", Small(Finds.Ladle, 0.8f)), ("duck", Small(Finds.RubberDuck, 0.9f)), ("lantern", Small(Finds.Lantern, 0.8f)), ("spanner", Finds.Spanner), ("trumpet", Small(Finds.Trumpet, 0.75f)), ("boot", Small(Finds.Boot, 0.75f)), ("umbrella", Small(Finds.Umbrella.Dyed(70, 0.3f), 0.6f)),
        ("kettle", Kettle), ("accordion", Small(Finds.Accordion, 0.66f)), ("pump-handle", Small(YardFinds.PumpHandle, 0.4f)),
        ("timer", Finds.Timer), ("compass", Finds.Compass),
    ];

    /// <summary>What lies over one of them.</summary>
    public static Painting TeaTowel { get; } = Blankets.Of("heap-tea-towel", new(226, 222, 206), new(206, 70, 64));

    /// <summary>
    /// Must stay above Ground, which is painted from it as the static members are initialised in
    /// order.
    /// </summary>
    internal static readonly HeapOfTools View = new();
    public static Painting Ground { get; } = View.Background("heap-of-tools");

    protected override Finish Finish { get; } = new(new SKColor(16, 38, 84), Contrast: 0.22f, Bloom: 0.45f, Corners: 0.4f, Grain: 2);

    /// <summary>The canteen's window picks out the middle; the rest is night.</summary>
    protected override void Light(Scenery s)
    {
        s.Ambient = (new(166, 172, 210), new(134, 136, 174));
        // A warm lamp against a bluish ambient. The glow in Air hangs at nearly the same place, so
        // move them together.
        s.Lamp(900, 430, 480, new(255, 216, 158), 2.8f, reach: 860, size: 90);
    }

    protected override void Air(Scenery s) => s.InAir(p => p.Glow(900, 500, 760, new(255, 206, 140), 0.2f));

    protected override void Fill(Crowd c)
    {
        c.OnBack(p =>
        {
            p.Blocks(new SKRect(-30, -30, 1960, 1120), YardClay.Cobble.Lit(-0.1f), 132, 92, 7, 0.5f, 0.12f, 18);
            // The shadow follows the hose's own points, 8 to the right and 18 down. The 960 and
            // the 9 repeat the place and scale at which FireHose is put below: change them
            // together. Circles of 30 about 50 apart overlap into one band.
            foreach (var at in Hose)
            {
                using var shadow = Paths.Circle(960 + at.X * 9 + 8, 118 + at.Y * 9, 30);
                p.SoftFill(shadow, new SKColor(8, 10, 30).Fade(0.22f), 12);
            }
            // Wider than the nest on every side, so that the dark shows round the heap.
            using (var table = Paths.Box(new SKRect(96, 330, 1850, 1080)))
                p.SoftFill(table, new SKColor(8, 10, 30).Fade(0.62f), 34);
            p.PutAt(FireHose.Seen(0, 0), 960, 100, 9, Footing.Free);
            p.PutAt(Critter.BlackCat.Sitting.Seen(-16, 40), 1330, 236, 6.4f, Footing.Free);       // she was here first
        });
        c.Cloths = [new(122, 132, 122), new(108, 118, 112)];
        c.Boards = Material.Oak.Lit(-0.06f);
        // Things with Laid have a set place; the others are left to Nest. Each index of Wanted has
        // to appear once, or something on the list could not be found. The second glove is dyed
        // and gets a name of its own, to tell it from the first.
        c.Nest(new SKRect(110, 350, 1810, 1010), 24,
            StoreFinds.Peas.Sized(0.8f).Called("peas").Laid(430, 470, turn: -10, nod: -30), GateClay.VegetableCrate.Sized(0.56f).Called("vegetables").Laid(1430, 500, turn: -14, nod: -6), Finds.Colander.Laid(880, 480, turn: 14, nod: -10),
            YardFinds.CoiledHose.Laid(1120, 800, turn: 10, nod: -80), Bedding.Sack(new(206, 172, 118), new(92, 128, 92)).Called("sack").Laid(220, 860, nod: -70, roll: 60), FenceFinds.Canister.Laid(1690, 830, turn: -20, nod: -50),
            Bedding.Blanket(new(196, 92, 74), new(238, 224, 190)).Called("blanket").Laid(690, 930, turn: -16, nod: -4), Finds.WasteBasket, Finds.Pot, Finds.Wheel,
            Finds.Broom, Finds.Shovel, Finds.Helmet, GateFinds.TinBowl, YardFinds.Mallet, YardFinds.Slate, FenceFinds.Pump, StoreFinds.Crowbar,
            Want(0), Want(1), Want(2), Want(3), Want(4), Want(5), Want(6), Want(7), Want(8), Want(9), Want(10), Want(11),
            Finds.Sponge, Finds.Glove, Finds.Tin, Finds.Hook, Finds.Paintbrush, Finds.Bell, Finds.Torch, Finds.Maracas, Finds.Plug, Finds.RollingPin, Finds.Plunger, Finds.OilCan, Finds.Saw, Finds.Clamp,
            Finds.Carrot, Finds.Onion, Finds.Garlic, Finds.HandDrill, Finds.Glove.Dyed(150).Called("other-glove"));
    }

    /// <summary>It runs past behind the table, and would like to be rolled up.</summary>
    private static readonly Vector3[] Hose = [.. Enumerable.Range(0, 41).Select(i => new Vector3(i * 5.6f - 112, MathF.Sin(i * 0.31f) * 5 + MathF.Sin(i * 0.13f) * 3, 0))];

    /// <summary>
    /// Bent along the same points as its shadow. They run from x -112 to 112, which at scale 9 is
    /// -48 to 1968, so no end of the hose is seen.
    /// </summary>
    private static Sculpture FireHose { get; } = new(c => c.Bend(Glaze(Red).Lit(-0.1f), 2.3f, 2.3f, 0, Hose));

    /// <summary>
    /// Counts from 0, while the labels count from 1: Want(0) is "heap-ladle", labelled L22HO1. An
    /// index beyond the list throws.
    /// </summary>
    private static Belonging Want(int thing) => Wanted[thing].Thing.Wanted($"heap-{Wanted[thing].Name}");
}
