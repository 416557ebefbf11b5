using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>At the gate: a lock in an open hand, and a gatepost that is just high enough for somebody.</summary>
internal sealed class Theft : OpenAir
{
    private const float Post = 720, Seat = 1110;

    private static readonly Theft View = new();
    public static Painting Ground { get; } = View.Background("theft");
    public static Painting TheftLock { get; } = View.Part("theft-lock");
    public static Painting TheftMonkey { get; } = View.Part("theft-monkey");
    public static Painting TheftMonkeyReaches { get; } = View.Part("theft-monkey-reaches");
    public static Painting TheftMonkeyHasIt { get; } = View.Part("theft-monkey-has-it");
    public static Painting TheftMonkeyLeaps { get; } = View.Part("theft-monkey-leaps");

    protected override Finish Finish { get; } = new(new SKColor(18, 34, 66), Contrast: 0.24f, Bloom: 0.4f, Corners: 0.5f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(178, 190, 204), new(146, 158, 178));
        s.Lamp(1500, 60, 700, new(255, 240, 204), 0.5f, reach: 1100, size: 90);
        s.OutOfFocus(4, () => s.OnBack(p =>
        {
            p.Blend(Whole, new(156, 180, 196), new(206, 216, 214), new(150, 172, 160));
            for (var layer = 0; layer < 3; layer++)
                p.Firs(-40, 1960, 700 + layer * 90, 420 - layer * 40,
                    new SKColor(96, 126, 136).Mix(new(206, 216, 216), 0.6f - layer * 0.2f), p.Dice(Whole, layer));
            p.Mist(new SKRect(-200, 500, 2100, 1100), 0.6f);
        }));
        s.OnBack(p =>
        {
            p.Form(Paths.Rect(Seat - 190, Post + 30, 380, 400), Slate.Of(new(112, 130, 144)), 8, upright: true);
            p.Form(Paths.Rect(Seat - 240, Post - 10, 480, 70), Slate.Of(new(140, 158, 168)), 9);
            p.FernAt(1720, 1110, 300, Fern, 9);
        });
        s.OnBack(p => Velmira(p, Feeling.Surprised));
        s.Apart("theft-lock", p => Lock(p, 906, 658));
        s.Apart("theft-monkey", p => p.PutAt(Thief.Sits.Seen(-24), Seat, Post, Centimetre));
        s.Apart("theft-monkey-reaches", p => p.PutAt(Thief.Asks.Mirrored(), Seat, Post, Centimetre));
        s.Apart("theft-monkey-has-it", p => p.PutAt(Thief.HugsTheLock.Seen(12), Seat, Post, Centimetre));
        s.Apart("theft-monkey-leaps", p =>
        {
            using (p.At(Seat, Post - 330, 38))
                p.PutAt(Thief.InTheTree, 0, 0, Centimetre, Footing.Free);
        });
    }

    /// <summary>In both pictures of this trade all have their true sizes.</summary>
    public const float Centimetre = 8.6f;

    /// <summary>An open hand, and a lock in it.</summary>
    public static void Velmira(Painter p, Feeling face) => p.PutAt(Puppets.Velmira.In(Pose.Standing with
    {
        RightHand = new(12, -117, 45), RightGrip = 0.16f, LeftHand = new(-17, -92, 14), Lean = 3,
        Nod = 4, Look = -20, Face = face,
    }).Seen(54), 500, 1640, Centimetre, Footing.Free);

    public static void Lock(Painter p, float x, float foot) =>
        p.PutAt(FathersLock.Shut, x, foot, Centimetre * 1.2f, Footing.Free);
}
