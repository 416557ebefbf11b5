/*
 * Paints the theft seen close: Velmira with an open hand, and a gatepost for the monkey. She, the
 * post and the blurred gate belong to the background, while the lock and four poses of the monkey
 * are parts that the clip in Level08Scene moves and exchanges. Velmira and Lock are public static
 * painters with the scale in Centimetre, so another picture can draw the same figure and lock in
 * the same size.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Pell1.Common;
using SkiaSharp;
using static BrindleCove.Content.Pell1.Level08.GardenMaterials;

namespace BrindleCove.Content.Pell1.Level08;

/// <summary>At the gate: a lock in an open hand, and a gatepost that is just high enough for somebody.</summary>
internal sealed class Theft : OpenAir
{
    /// <summary>
    /// Picture coordinates of the monkey's seat: Post is its height, Seat its place from the left.
    /// </summary>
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
        s.OnBack(p =>
        {
            p.Blurred(RiverGate.Ground, -1240, -180, 1.9f, 7);
            p.Recede(Whole, new(48, 84, 112), 0.42f, 0.7f);
        });
        // The capstone's upper face lies 6.5 above its foot, about 56 at this scale, so a foot at
        // Post + 50 brings the face close to Post, where the monkey sits.
        s.OnBack(p =>
        {
            p.PutAt(GardenClay.StoneWall(42, 48, new(136, 146, 152), 13, 3), Seat, 1150, Centimetre, Footing.Free);
            p.PutAt(Capstone, Seat, Post + 50, Centimetre, Footing.Free);
            p.FernAt(1720, 1110, 300, Fern, 9);
        });
        s.OnBack(p => Velmira(p, Feeling.Surprised));
        s.Apart("theft-lock", p => Lock(p, 906, 658));
        // The first three poses share Seat and Post, so one can fade into the next without a jump.
        s.Apart("theft-monkey", p => p.PutAt(Thief.Sits.Seen(-24), Seat, Post, Centimetre));
        s.Apart("theft-monkey-reaches", p => p.PutAt(Thief.Asks.Mirrored(), Seat, Post, Centimetre));
        s.Apart("theft-monkey-has-it", p => p.PutAt(Thief.HugsTheLock.Seen(12), Seat, Post, Centimetre));
        // The leap is turned about a point 330 above the seat, so the figure is put at 0, 0 within
        // that frame.
        s.Apart("theft-monkey-leaps", p =>
        {
            using (p.At(Seat, Post - 330, 38))
                p.PutAt(Thief.InTheTree, 0, 0, Centimetre, Footing.Free);
        });
    }

    private static readonly Sculpture Capstone = new Sculpture(c =>
    {
        c.Block(Slate.Of(new(152, 164, 168)), new(0, -3, 0), new(54, 7, 20), 2.4f);
        for (var i = 0; i < 9; i++)
            c.Ball(GardenClay.Moss.Lit(i % 3 * 0.06f), new(8 + i * 2.1f, -6.2f, 6 + i * 5 % 4), new Vector3(2.6f, 1.2f, 2.2f), i == 0 ? 0 : 1);
    }).Seen(0, 12);

    /// <summary>In both pictures of this trade all have their true sizes.</summary>
    public const float Centimetre = 8.6f;

    /// <summary>An open hand, and a lock in it.</summary>
    public static void Velmira(Painter p, Feeling face) => p.PutAt(Puppets.Velmira.In(Pose.Standing with
    {
        RightHand = new(12, -117, 45), RightGrip = 0.16f, LeftHand = new(-17, -92, 14), Lean = 3,
        Nod = 4, Look = -20, Face = face,
    }).Seen(54), 500, 1640, Centimetre, Footing.Free);

    /// <summary>
    /// The lock is drawn a fifth larger than the figures, 8.6 * 1.2 = 10.32 to the centimetre.
    /// </summary>
    public static void Lock(Painter p, float x, float foot) =>
        p.PutAt(FathersLock.Shut, x, foot, Centimetre * 1.2f, Footing.Free);
}
