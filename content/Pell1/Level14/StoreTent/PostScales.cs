using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

public sealed partial class Level14Scene
{
    private void AtPostScales() =>
        Holds(13, SKRectI.Create(1180, 430, 340, 130), PostScales.Ground, VioletLamp, PostScales.LampOnAClip, StoreTentRoom.VioletLampOnTheTable, around: table =>
        {
            table.Area("parcel", 912, 190, 348, 382).Says("Pell_L14_KindPost");
            table.Area("letter", 0, 455, 250, 225).Says("Pell_L14_KindPost");
        }).Says(Line(68));
}

/// <summary>Who sends forty animals needs forty stamps. Or a steady hand, and a lamp that shows if it was one.</summary>
internal sealed class PostScales() : SmallSet(CatcherLight.StoreTent, centimetre: 17, above: 32, far: 120)
{
    private static readonly PostScales View = new();
    public static Painting Ground { get; } = View.Background("post-scales");
    public static Painting LampOnAClip { get; } = View.Part("lamp-on-a-clip");

    protected override void Behind(Painter p) => StoreTentRoom.Behind(p, -2700, -1000);

    protected override void Build(Set set)
    {
        set.Boards(StoreClay.Olive.Lit(0.18f), 0, 9, 6, 110, 66, 3, 5);
        set.Put(Finds.LetterScale, -18, 9, -8, turn: 8, scale: 1.15f);
        set.Put(StoreClay.Stamps, 9, 9, 9, turn: -8);
        set.Put(Finds.RubberStamp, -5, 9, 12, turn: 20, scale: 0.8f);
        set.Put(Finds.Envelope, -29, 9, 10, turn: 16, scale: 0.8f);
        set.Put(StoreClay.Parcel, 30, 9, -8, turn: -14);
        set.Apart("lamp-on-a-clip", CatcherFinds.VioletLamp, 13, 7, -5, turn: -16, scale: 1.1f);
    }
}
