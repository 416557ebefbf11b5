/*
 * Paints a dozing driver in a deckchair, with a blurred station and a car behind. One View gives
 * the background, the car and three states of the sleeper. The states differ only in what they
 * change in the shared pose Dozes, and Sits draws each at the same place, so one can replace
 * another without a jump.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level06;

/// <summary>In the shade of the filling station, very near. Behind the deckchair somebody purrs.</summary>
internal sealed class Waking : OpenAir
{
    /// <summary>
    /// Hips, feet and elbows are never changed by the three states. Only the waking one alters Lean
    /// and the hands.
    /// </summary>
    private static readonly Pose Dozes = new()
    {
        Hips = new(0, -36, 4), Lean = -32, LeftFoot = (new(-10, -8, 72), 0), RightFoot = (new(9, -10, 80), -24),
        LeftHand = new(-8, -62, 4), RightHand = new(9, -60, 6), LeftElbow = new(-1, 0, 0), RightElbow = new(1, 0, 0), Grip = 0.3f,
    };

    private static readonly Waking View = new();
    public static Painting Ground { get; } = View.Background("waking");
    public static Painting Car { get; } = View.Part("waking-car");
    public static Painting Asleep { get; } = View.Part("waking-asleep");
    public static Painting Listens { get; } = View.Part("waking-listens");
    public static Painting Awake { get; } = View.Part("waking-awake");

    protected override Finish Finish { get; } = new(new SKColor(40, 58, 116), Contrast: 0.16f, Bloom: 0.34f, Corners: 0.4f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(226, 224, 224), new(204, 200, 204));
        s.Lamp(300, 60, 700, new(255, 240, 206), 0.4f, reach: 1500, size: 70);
        s.OnBack(p =>
        {
            p.Blurred(StationRoom.Ground, -1160, -1060, 2.1f);
            p.Recede(Whole, new(78, 70, 112), 0.42f, 0.6f);         // she has put her chair into the shade
        });
        s.OutOfFocus(3, () => s.Apart("waking-car", p => p.PutAt(DesertCars.Mended, 470, 760, 6.4f)));
        // The expression's own Nod and Tilt are cleared, which leaves the head to the 24 and 6 of
        // the pose. Lids = 1 here against 0.5 for the listening face.
        s.Apart("waking-asleep", p => Sits(p, Dozes with { Nod = 24, Look = 8, Tilt = 6,
            Face = Expression.Of(Feeling.Glad) with { Lids = 1, Gape = 0, Nod = 0, Tilt = 0 } }));
        s.Apart("waking-listens", p => Sits(p, Dozes with { Nod = 16, Look = -10, Tilt = 2,
            Face = Expression.Of(Feeling.Calm) with { Lids = 0.5f, Gaze = new Vector2(-1, 0), Brows = 2 } }));
        s.Apart("waking-awake", p => Sits(p, Dozes with { Lean = -20, Nod = 0, Look = -6, Tilt = -6, LeftHand = new(-17, -58, 33),
            RightHand = new(17, -58, 33), Grip = 0.2f, Face = Mouth.Laugh }));
    }

    /// <summary>
    /// The chair is put in through the puppet's own callback, so it turns and scales with the
    /// sitter.
    /// </summary>
    private static void Sits(Painter p, Pose pose) =>
        p.PutAt(Puppets.Driver.In(pose, (c, _) => c.Put(Furniture.DeckChair)).Seen(-40, 9), 1330, 1200, 7.6f);
}
