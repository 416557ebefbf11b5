/*
 * Builds the close-up of the washing line and ties it to its place in the tent. The net is a part
 * of its own both here and in the room, so AtWashingLine hands over both pictures of it.
 */
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private void AtWashingLine() =>
        Holds(15, SKRectI.Create(1090, 230, 330, 150), WashingDay.Ground, Net, WashingDay.CleanNet, StoreTentRoom.NetOnTheLine).Says(Line(30));
}

/// <summary>Socks, and a net that is softer than they are.</summary>
internal sealed class WashingDay() : SmallSet(CatcherLight.StoreTent, centimetre: 11, above: 4, far: 190)
{
    private static readonly WashingDay View = new();
    public static Painting Ground { get; } = View.Background("washing-day");
    public static Painting CleanNet { get; } = View.Part("clean-net");

    protected override void Behind(Painter p) => StoreTentRoom.Behind(p, -2620, -420);

    protected override void Build(Set set)
    {
        set.Put(StoreClay.WashingLine(3), 4, 158, 0);
        set.Put(StoreClay.PawCrate, -30, 94, -6, turn: 8, scale: 1.1f);
        // Both soaps stand at 40.5, which is 53.5 above the foot of the crate at 94. Moving or
        // scaling the crate means moving them as well.
        set.Put(Finds.Soap, -40, 40.5f, -4, turn: 10, scale: 1.1f);
        set.Put(StoreClay.WoolSoap, -18, 40.5f, -4, turn: -12);
        set.Apart("clean-net", StoreClay.HangingNet, 22, -16, 3, scale: 1.04f);
    }
}
