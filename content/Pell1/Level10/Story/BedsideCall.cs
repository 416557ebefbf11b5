/*
 * Paints the bedside during the telephone call: one background with the calm figure, and overlays
 * that the story fades in above it. Furnish draws them all, and the names given to Apart must
 * match those asked of View.Part. Bedside models bed, suitcase and sitter in one sculpture, made
 * twice with another look and face, so that the startled picture can cover the calm one. The light
 * spots are pixel points set by hand to match places in that clay.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;
using static BrindleCove.Content.Kit.Makings;

namespace BrindleCove.Content.Pell1.Level10;

/// <summary>Mum is on the telephone. In the open suitcase lies a pullover, folded as in a shop, and nothing under it.</summary>
internal sealed class BedsideCall : Room
{
    /// <summary>
    /// View must stay first: static fields are filled in text order, and the paintings below call
    /// it. While they do, Rose, Pullover, Calm and the other fields further down still hold their
    /// defaults.
    /// </summary>
    private static readonly BedsideCall View = new();
    public static Painting Ground { get; } = View.Background("bedside-call");
    public static Painting Lamp { get; } = View.Part("bedside-lamplight");
    public static Painting Startled { get; } = View.Part("bedside-startled");
    public static Painting GreenLamp { get; } = View.Part("bedside-green-lamp");

    /// <summary>At the other end of the line: a telephone, and her knitting beside it.</summary>
    public static Painting MumsTelephone { get; } = Cameo.Of("mums-telephone", new Sculpture(c =>
    {
        c.Put(Finds.Telephone);
        using (c.At(11, 0, 7, scale: 0.5f))
            c.Put(Finds.Yarn);
    }).Seen(-14, 16), new(196, 116, 92));

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(34, 22, 84), Contrast: 0.28f, Bloom: 0.55f, Corners: 0.55f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(124, 108, 140), new(108, 92, 130));
        // Rose places this light, the nightstand and the lamp itself, so the three move together.
        s.Lamp(Rose.X, Rose.Y - 330, 260, new(255, 164, 140), 1, reach: 900, size: 70);
        s.OnBack(p =>
        {
            p.Papered(new SKRect(0, 0, 1920, 1080), PensionLight.Mustard, 190);
            p.Wainscot(new SKRect(0, 600, 1920, 890), PensionLight.Navy, 240);
            p.Planks(new SKRect(0, 880, 1920, 1080), PensionLight.DarkWood.Lit(0.1f), 100);
        });
        // It runs 40 pixels past the right edge of the picture, which cuts off that side of its
        // frame.
        s.Window(new SKRect(1640, 90, 1960, 520), PensionLight.Navy, BedroomRoom.WetStreet, 2, 2);
        s.OnBack(p =>
        {
            p.PutAt(BedroomFurniture.Sun.Seen(0, 6), Pullover.X - 20, 880, 4.7f, Footing.Free);
            p.PutAt(BedroomFurniture.Nightstand.Seen(0, 13), Rose.X, Rose.Y + 420, Centimetre, Footing.Free);
            Furnishings.RoseLamp(p, Rose.X, Rose.Y, 440);
            p.PutAt(Calm.Seen(0, 13), Middle, Foot, Centimetre);
        });
        // The same place and scale as Calm in the background, so bed and suitcase fall on
        // themselves and the eye sees just the head and face change.
        s.Apart("bedside-startled", p => p.PutAt(Surprised.Seen(0, 13), Middle, Foot, Centimetre, Footing.Free));
        s.Apart("bedside-lamplight", p => p.Later(q =>
        {
            q.Glow(Pullover.X, Pullover.Y, 380, new(255, 214, 150), 0.6f);
            q.Glow(Pullover.X, Pullover.Y, 190, new(255, 236, 190), 0.4f);
        }));
        // The glow belongs to the tiny ball at her ear in Bedside. Nothing ties the two: if her
        // pose changes, Blinking has to be moved by hand.
        s.Apart("bedside-green-lamp", p => p.Later(q => q.Glow(Blinking.X, Blinking.Y, 32, new(110, 255, 140), 1)));
    }

    private static readonly Material Cover = Cloth(new(84, 112, 182));

    private const float Centimetre = 5.72f, Middle = 1170, Foot = 915;

    /// <summary>
    /// Pixels. Pullover follows from the suitcase in Bedside: 1170 - 30 * 5.72 is about 998, and
    /// 915 - 59 * 5.72 about 577.
    /// </summary>
    private static readonly SKPoint Rose = new(210, 640), Pullover = new(999, 574), Blinking = new(1526, 245);

    /// <summary>It lies over both knees in one piece, and its lining shows at the hem.</summary>
    private static void SkirtOfHerCoat(Clay c, Pose j)
    {
        var (ochre, lining, knee) = (Cloth(new(206, 142, 70)), Cloth(new(122, 72, 52)), (j.Knee(-1) + j.Knee(1)) / 2);
        // Three rods from hips to knees, 11 apart at the knee and 10.4 in radius, so they overlap
        // and leave no gap between the legs. The first has nothing to melt into yet and takes 0.
        foreach (var x in new[] { -11f, 0, 11 })
            c.Rod(ochre, 10.4f, 10.4f, x < 0 ? 0 : 7, j.Hips + new Vector3(x * 0.7f, 0.6f, 4), knee + new Vector3(x, -1, -2));
        c.Garment(ochre, 3.4f, 6, (knee + new Vector3(0, 1, -1), 19, 8), (knee + new Vector3(0, 10, 1), 22, 11), (knee + new Vector3(0, 36, 9), 26, 22));
        // Finds the cloth's surface towards the viewer, so seam and buttons lie on the skirt
        // whatever the pose. It is asked after the skirt is in place.
        Vector3 Front(float y, float z) => c.Skin(knee + new Vector3(3, y, z), Vector3.UnitZ);
        c.Rod(lining, 0.7f, 0.9f, 0, Front(4, 0), Front(14, 2), Front(26, 6), Front(34, 9));        // where it is buttoned
        foreach (var (y, z) in new[] { (8f, 1f), (20, 4) })
            c.Ball(Brass, Front(y, z) + new Vector3(4, 0, 0), new Vector3(1.5f, 1.5f, 0.9f));
        // Starts at 35, one above the skirt's end at 36, and ends at 39: three centimetres of
        // lining show.
        c.Garment(lining, 2.4f, 0, (knee + new Vector3(0, 35, 9), 26, 22), (knee + new Vector3(0, 39, 9), 26.4f, 22.4f));
    }

    /// <summary>She is told to eat. Then she sees her suitcase.</summary>
    private static readonly Sculpture Calm = Bedside(-16, Expression.Of(Feeling.Calm)), Surprised = Bedside(-22, Expression.Of(Feeling.Surprised));

    /// <summary>The bed, a suitcase on it, and she on its edge.</summary>
    private static Sculpture Bedside(float look, Expression face) => new(c =>
    {
        var (blanket, leather) = (Cloth(new(52, 70, 142)), Hide.Of(new(178, 114, 66)));
        c.Block(blanket, new(0, -26, 0), new(250, 40, 96), 7);
        // The bed's top is at -46 and the hollow reaches -41, so she sinks in by 5. Its x of 50 is
        // where she is put further down.
        c.Ball(blanket, new(50, -54, 34), new Vector3(44, 13, 40), 4, cut: true);             // it gives way where she sits
        for (var i = 0; i < 27; i++)                      // a cover that hangs over the edge, and its hem
        {
            // Folds 17 to 20 lie at x 38 to 66, around the place where she sits, and drop by the
            // same 5 as the hollow.
            var (x, low) = (i * 9.4f - 122, i is > 16 and < 21 ? 5f : 0);
            c.Bend(Cover.Lit(i % 2 * 0.08f), 4.6f, 5.8f, i == 0 ? 0 : 4.6f, new(x, -46 + low, 36), new(x, -44 + low, 47), new(x + i % 3, -30, 50), new(x, -17, 50 + i % 2 * 2));
        }
        c.Bend(Cloth(new(244, 190, 104)), 2, 2, 0, [.. Enumerable.Range(0, 28).Select(i => new Vector3(i * 9.2f - 124, -13 + i % 2, 51.4f + i % 2 * 2))]);
        for (var i = 0; i < 7; i++)                       // stars are sewn on it
            using (c.At(i * 36 - 112, -32 + i % 2 * 7, 56.6f, 0, 0, i * 23))
                c.Cut(Cloth(new(240, 192, 96)), "M0 -6L1.5 -1.5L6 0L1.5 1.5L0 6L-1.5 1.5L-6 0L-1.5 -1.5Z", 1.4f, 0.4f);
        using (c.At(-94, -50, -16, 14, -52, 4))
            c.Put(LaundryFinds.LargeRosePillow);
        using (c.At(-30, -46, 6, 8))
        {
            c.Block(leather, new(0, -7, 12), new(66, 14, 44), 2);
            // Hollows the case and leaves walls 3 thick and a floor of 6.
            c.Block(Cloth(new(206, 186, 160)), new(0, -12, 12), new(60, 12, 38), 1, 0.2f, cut: true);
            // The frame sits on the back edge of the case, so the lid leans back from its hinge.
            using (c.At(0, -13, -10, nod: -16))
            {
                c.Block(leather, new(0, -21, -3), new(66, 42, 8), 2);
                c.Block(Cloth(new(206, 186, 160)), new(0, -21, 1.2f), new(58, 34, 1.4f), 1);
                c.Block(Cloth(new(180, 156, 130)), new(0, -14, 2.4f), new(56, 16, 1.6f), 0.8f);
            }
            using (c.At(0, -13, 9, nod: 22))
                c.Put(PensionThings.FoldedPullover);
        }
        using (c.At(50, 0, 30, -18))
            c.Put(Puppets.Velmira.In(Pose.Sitting with
            {
                IsLeaning = false, LeftHand = new(-25, -52, 8), LeftWrist = (new(-0.3f, 0.1f, 1), Vector3.UnitY),
                RightHand = new(22, -116, 8), RightGrip = 0.7f, RightElbow = new(1, 1, 0.2f), Lean = 2, Look = look, Nod = 8, Face = face,
            }, (c, j) =>
            {
                SkirtOfHerCoat(c, j);
                // Fixed to the head, so the telephone and its green light turn with her look.
                using var ear = c.OnHead(j);
                c.Block(Glaze(new(70, 60, 96)), new(17.4f, 2, 5), new(3, 16, 8), 1.2f);
                c.Ball(new(new(126, 255, 150), Grain.None) { Glow = 0.7f }, new(19, -4, 5), 0.9f);
            }));
    });
}
