/*
 * Lets the player pick up the charger box and fill it with four items, in any order, until the
 * finished charger can be taken. AtChargerBox wires the close-up: each drop shows its part and
 * opens one of four nested groups. ChargerOnTheBench models the box, its four parts and the
 * finished charger on the workbench, all on one spot so that they cover each other exactly.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level25;

public sealed partial class Level25Scene
{
    /// <summary>It has two eyes and no heart.</summary>
    private void AtChargerBox()
    {
        bay.Collectable(ChargerBox, BayRoom.Charger);
        var charger = Container(2, ChargerBox, ChargerOnTheBench.Ground);
        var put = StepsIn(6, charger);
        Place whole = charger;
        foreach (var (item, look, at, line, sound) in new[]
        {
            (Dynamo, ChargerOnTheBench.Dynamo, SkiaSharp.SKRectI.Create(360, 130, 280, 260), 10, HouseSounds.LockNotch), (Fuse, ChargerOnTheBench.Fuse, SkiaSharp.SKRectI.Create(640, 130, 280, 260), 11, HouseSounds.GlassClink),
            (RedCable, ChargerOnTheBench.Red, SkiaSharp.SKRectI.Create(130, 390, 420, 360), 12, HouseSounds.Sparks), (BlackCable, ChargerOnTheBench.Black, SkiaSharp.SKRectI.Create(710, 390, 420, 360), 13, HouseSounds.Sparks),
        })
        {
            // Each group is put inside the one before and starts hidden, so the innermost is seen
            // when all four are shown. After the first and fourth item, groups 2 and 3 still hide
            // what is within them.
            whole = whole.Group($"with item {item}").Hidden();
            var part = charger.Part(look).Hidden();
            // The drop area, the line, the sound, the part and the group all belong to this round
            // of the loop, so each item opens its own group whatever the order.
            put.Drop(item, at).Says(Line(line)).Sounds(sound).Plays(0.4f, clip => clip.Appear(part, until: 0.3f)).Shows(part, whole);
        }
        // After the loop, whole is the innermost group. The charger placed in it therefore cannot
        // be reached before the last item is in.
        Empties(ChargerBox, whole.Collectable(Charger, ChargerOnTheBench.Ready));
    }
}

/// <summary>Two gaps above, two clips below.</summary>
internal sealed class ChargerOnTheBench : BenchTop
{
    /// <summary>
    /// One scale for box, parts and finished charger; a part with another would miss its gap.
    /// </summary>
    private const float Size = 1.05f;

    private static readonly ChargerOnTheBench View = new();
    public static Painting Ground { get; } = View.Background("charger-on-the-bench");
    public static Painting Dynamo { get; } = View.Part("dynamo-in-the-charger");
    public static Painting Fuse { get; } = View.Part("fuse-in-the-charger");
    public static Painting Red { get; } = View.Part("red-cable-at-the-charger");
    public static Painting Black { get; } = View.Part("black-cable-at-the-charger");
    public static Painting Ready { get; } = View.Part("whole-charger");

    protected override void Lay(Set set)
    {
        set.Put(BayFinds.ChargerBox, 0, Top, 0, scale: Size);
        set.Apart("dynamo-in-the-charger", new(BayFinds.DynamoInIt), 0, Top, 0, scale: Size);
        set.Apart("fuse-in-the-charger", new(BayFinds.FuseInIt), 0, Top, 0, scale: Size);
        // The number is the side: -1 is the left cable and 1 the right, matching the drop areas at
        // x 130 and x 710.
        set.Apart("red-cable-at-the-charger", new(c => BayFinds.CableOfIt(c, -1)), 0, Top, 0, scale: Size);
        set.Apart("black-cable-at-the-charger", new(c => BayFinds.CableOfIt(c, 1)), 0, Top, 0, scale: Size);
        set.Apart("whole-charger", BayFinds.Charger, 0, Top, 0, scale: Size);
    }
}
