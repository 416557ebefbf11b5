using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level01;

// The workshop and what changes in it, the farthest first.
public static partial class Level01Paintings
{
    private static readonly WorkshopRoom WorkshopView = new();

    /// <summary>The workshop, with the steel door shut.</summary>
    public static Painting Workshop { get; } = WorkshopView.Background("workshop");

    /// <summary>The cable to the steel door, torn.</summary>
    public static Painting WorkshopCableTorn { get; } = WorkshopView.Part("workshop-cable-torn", SKRectI.Create(1080, 628, 98, 87));

    /// <summary>The sparks at its end.</summary>
    public static Painting WorkshopSparks { get; } = WorkshopView.Part("workshop-sparks", SKRectI.Create(1081, 654, 100, 100));

    /// <summary>The same cable with tape around it.</summary>
    public static Painting WorkshopCableMended { get; } = WorkshopView.Part("workshop-cable-mended", SKRectI.Create(1080, 628, 98, 49));

    /// <summary>The steel door open.</summary>
    public static Painting WorkshopSteelDoorOpen { get; } = WorkshopView.Part("workshop-steel-door-open", SKRectI.Create(1206, 260, 220, 593));

    /// <summary>Grandfather in his chair behind it.</summary>
    public static Painting WorkshopGrandfather { get; } = WorkshopView.Part("workshop-grandfather", SKRectI.Create(1231, 574, 147, 211));

    /// <summary>The key cabinet open, with one key less.</summary>
    public static Painting WorkshopKeyCabinetOpen { get; } = WorkshopView.Part("workshop-key-cabinet-open", SKRectI.Create(1022, 368, 106, 94));

    /// <summary>The clock on the desk. It can be nudged.</summary>
    public static Painting WorkshopMantelClock { get; } = WorkshopView.Part("workshop-mantel-clock", SKRectI.Create(412, 528, 133, 109));

    /// <summary>The hanging lamp. It swings about the middle of its upper edge.</summary>
    public static Painting WorkshopHangingLamp { get; } = WorkshopView.Part("workshop-hanging-lamp", SKRectI.Create(684, 0, 310, 323));
}
