/*
 * Lets the player saw down a stand of bamboo and collect the sticks. Bamboo sets up the single
 * step: the saw tips the canes over, then the sticks appear in the close-up and stumps replace the
 * green canes in the room. BambooNear models the scene, and its Stems list places stumps and canes
 * alike, so that the stumps are already right when the canes go.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

public sealed partial class Level08Scene
{
    private void Bamboo()
    {
        var (green, stumps) = (waterfall.Part(WaterfallRoom.GreenCanes), waterfall.Part(WaterfallRoom.Stumps).Hidden());
        var bamboo = ZoomShot(30, waterfall.Area("bamboo", 1480, 200, 200, 530), BambooNear.Ground);
        var saw = StepsIn(27, bamboo);
        var sticks = bamboo.Collectable(Sticks, BambooNear.BambooSticks).Hidden();
        var canes = bamboo.Framed("canes").Part(BambooNear.BambooCanes);
        // Puts the pivot halfway across, on the edge, so the turn below tips the canes like
        // something falling instead of spinning them about their middle.
        canes.Object.Box!.MovePivot(new(0.5f, 0));
        // The canes tip from 0.9 to 1.5 but begin to vanish at 1.2, so they are fading before the
        // fall has ended.
        saw.Drop(Saw, BambooNear.Canes).Says(Line(49)).Refuses(Line(49), Shears).Sounds(GardenSounds.Sawing)
            .Plays(1.7f, clip => clip.Turn(canes, -14, 0.9f, 1.5f, Ease.InQuad).Vanish(canes, 1.2f))
            .Hides(green).Shows(sticks, stumps);
    }
}

/// <summary>Six green canes, as thick as a wrist.</summary>
internal sealed class BambooNear() : WaterfallNear(centimetre: 11, above: 12)
{
    /// <summary>
    /// Where the saw may be dropped; wide enough for the whole group, so no single cane has to be
    /// hit.
    /// </summary>
    public static readonly SKRectI Canes = SKRectI.Create(240, 60, 800, 760);

    private static readonly BambooNear View = new();
    public static Painting Ground { get; } = View.Background("bamboo-near-close-up");
    public static Painting BambooSticks { get; } = View.Part("bamboo-sticks");
    public static Painting BambooCanes { get; } = View.Part("bamboo-canes");

    protected override void Build(Set set)
    {
        set.Put(GardenClay.Turf(150, 80, 46, new(88, 130, 86), 5), 0, 30, -8);
        set.Shape(c =>
        {
            foreach (var (i, (x, z, size)) in new[] { (-44f, 12f, 7f), (-36, 18, 4.6f), (40, 14, 8),
                (49, 8, 5), (2, 22, 4) }.Index())
                using (c.At(x, 30, z, i * 30))
                    c.Block(Slate.Of(new SKColor(98, 132, 138).Lit(i % 3 * 0.08f - 0.06f)), default,
                        new(size * 1.6f, size * 1.4f, size * 1.3f), size * 0.35f);
        });
        // Canes for the background only. They stand further back than Stems and in darker shades
        // (-0.34 or -0.26 against -0.06 or 0.02), so they don't pass for the ones to be sawn.
        foreach (var (i, (x, z)) in new[] { (-52f, -26f), (-33, -36), (-8, -32), (20, -37), (45, -28), (56, -16) }.Index())
            set.Put(GardenClay.Cane(110, 2.2f + i % 3 * 0.5f, WaterfallThings.Bamboo.Lit(-0.34f + i % 2 * 0.08f), 6, i + 30),
                x, 31, z);
        set.Put(GardenClay.FernBush(22, 8), -47, 31, -6);
        set.Put(GardenClay.FernBush(18, 9), 50, 31, -4);
        // What stays of them is there from the start, inside the canes.
        foreach (var (x, z, high, i) in Stems)
            set.Put(WaterfallThings.Stump(high, i), x, 31, z);
        // One separate picture for all six, since they fall together. The stem's height is ignored
        // here, as it belongs to the stump.
        set.Apart("bamboo-canes", new(c =>
        {
            foreach (var (x, z, _, i) in Stems)
                using (c.At(x, 31, z))
                    c.Put(GardenClay.Cane(104, 3.2f, WaterfallThings.Bamboo.Lit(i % 2 * 0.08f - 0.06f), 7, i + 10));
        }), 0, 0, 0);
        set.Apart("bamboo-sticks", WaterfallThings.Sticks, 15, 27, 17, nod: 16, roll: -72, scale: 1.5f);
    }

    /// <summary>
    /// Built anew on every read, always with the same values. Number is the place in the list, 0 to
    /// 5, and varies shade and shape.
    /// </summary>
    private static IEnumerable<(float X, float Z, float High, int Number)> Stems =>
        new[] { (-28f, 2f, 7f), (-17, -7, 10), (-6, 4, 6), (6, -6, 11), (17, 3, 7),
            (29, -4, 9) }.Select((stem, i) => (stem.Item1, stem.Item2, stem.Item3, i));
}
