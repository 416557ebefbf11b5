/*
 * Plays the search in the leaves at the railing and models its close-up. AtRailing lets the picker
 * pull the heap through the bars and then the hand brush sweep it aside; only then is the fuse
 * there to collect, and the heap in the room changes along with it. BehindTheRailing builds the
 * set once, and its static paintings are fetched from View by name, so each name there has to
 * match one given in Build.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level18;

public sealed partial class Level18Scene
{
    /// <summary>Leaves, and something white in them. First near, then away.</summary>
    private void AtRailing(Thing heap)
    {
        var bars = ZoomShot(4, office.Area("railing", 1536, 520, 270, 320), BehindTheRailing.Ground);
        var nearAfar = office.Part(TicketOffice.LeavesWithinReach).Hidden();
        var sweep = StepsIn(2, bars, inOrder: true);
        bars.Area(BehindTheRailing.Peacock).Says("Pell_L18_Peacock");
        var far = bars.Part(BehindTheRailing.Far);
        var fuse = bars.Collectable(Fuse, BehindTheRailing.Fuse).Hidden();
        var near = bars.Part(BehindTheRailing.Near).Hidden();
        sweep.Drop(Picker, BehindTheRailing.Far).Says(Line(5)).Sounds(ZooSounds.Leaves).Plays(1, clip => clip.Vanish(far, 0.2f, 0.7f).Appear(near, 0.3f, 0.8f)).Hides(heap).Shows(nearAfar);
        // The fuse is fully there at 0.2, while the heap only begins to fade at 0.4, so it comes
        // to light from under the leaves.
        sweep.Drop(HandBrush, BehindTheRailing.Near).Says(Line(6)).Sounds(ZooSounds.Leaves).Plays(1, clip => clip.Appear(fuse, 0, 0.2f).Shift(near, -160, 10, 0.1f, 0.8f).Vanish(near, 0.4f, 0.9f)).Hides(nearAfar);
    }
}

/// <summary>Iron bars, an arm's length, and then some more.</summary>
internal sealed class BehindTheRailing() : OfficeView(1600, 700, centimetre: 7.2f, above: 15, far: 240)
{
    private const float Soil = 40;

    /// <summary>
    /// Stays above the paintings: static initialisers run from top to bottom, and View would still
    /// be null for them otherwise.
    /// </summary>
    private static readonly BehindTheRailing View = new();
    public static Painting Ground { get; } = View.Background("behind-the-railing");
    public static Painting Far { get; } = View.Part("leaves-out-of-reach");
    public static Painting Near { get; } = View.Part("leaves-within-reach");
    public static Painting Fuse { get; } = View.Part("fuse-below-the-leaves");
    public static Painting Peacock { get; } = View.Detail("feather-behind-bars");

    protected override void Build(Set set)
    {
        Paving(set, Soil, middle: 40, deep: 200);
        // It is 20 high around Soil - 4 and y grows downwards, so its top is at Soil - 14. What
        // lies on it is put at Soil - 13 and sinks in by 1.
        set.Shape(c => c.Block(new(new(112, 146, 98), Grain.Cloth, 1, 1.2f), new(0, Soil - 4, -110), new(420, 20, 160), 3));
        set.Shape(c =>
        {
            c.Block(OfficeClay.Stone, new(0, Soil - 7, -14), new(400, 14, 18), 2);
            c.Block(OfficeClay.Bars, new(0, Soil - 24, -14), new(400, 4, 4), 1);
            for (var i = -7; i <= 7; i++)
                c.Rod(OfficeClay.Bars, 1.9f, 1.9f, 0, new(i * 15, Soil - 10, -14), new(i * 15, Soil - 200, -14));
        });
        set.Named("feather-behind-bars", Finds.Peacock, -66, Soil - 13, -64, 24, scale: 1.7f);
        set.Put(Finds.Football, 74, Soil - 13, -70, 20, scale: 1.1f);
        set.Put(Finds.Toadstool, 46, Soil - 13, -92, scale: 1.2f);
        set.Apart("leaves-out-of-reach", new(c =>
        {
            c.Put(Heap);
            using (c.At(9, -9, 15, 0, 0, 54, 1.1f))
                c.Put(OfficeFinds.Fuse);
        }), 2, Soil - 13, -56, scale: 1.1f);
        // The same heap, now in front of the bars: they stand at z -14, and it lay at -56 before.
        set.Apart("leaves-within-reach", Heap, 2, Soil, 34);
        set.Apart("fuse-below-the-leaves", Set.Lying(OfficeFinds.Fuse, 66), 6, Soil, 34, scale: 1.25f);
    }

    /// <summary>On the way through the bars what shone in it has slipped to the bottom.</summary>
    private static Sculpture Heap { get; } = new(c => c.LeafHeap(28, 17));
}
