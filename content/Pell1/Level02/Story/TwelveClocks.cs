using System.Numerics;
using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>Grandfather looks at the wall of the surgery and counts. Each clock lights up when its turn comes.</summary>
internal sealed class TwelveClocks : Room
{
    private const float Radius = 66, Nearer = 1.7f;

    private static readonly SKPoint Wall = new(-196, -174);

    /// <summary>In the order in which he counts: along the upper row and back along the lower one. He passes by the one that
    /// stands at noon, and comes back to it.</summary>
    public static readonly SKPoint[] Places =
    [
        .. new[] { SurgeryRoom.Clocks[0], SurgeryRoom.Clocks[1], SurgeryRoom.Cuckoo, SurgeryRoom.Clocks[2], SurgeryRoom.Clocks[3],
            SurgeryRoom.Clocks[4], SurgeryRoom.Clocks[9],
            SurgeryRoom.Clocks[8], SurgeryRoom.Clocks[7], SurgeryRoom.Clocks[6], SurgeryRoom.Clocks[5], SurgeryRoom.Noon }
            .Select(at => new SKPoint(Wall.X + at.X * Nearer, Wall.Y + at.Y * Nearer)),
    ];

    /// <summary>A biscuit in one hand; a finger of the other one goes along the wall.</summary>
    private static readonly Sculpture Counting = TreatmentChairs.With(Pose.Sitting with { LeftHand = new(-19, -86, 24),
        LeftGrip = 0.7f, RightHand = new(13, -106, 28), RightElbow = new(0.3f, 1, 0.2f), RightGrip = 1, IsLeaning = false, Nod = -10, Face = Mouth.ClosedSmile },
        (c, pose) =>
        {
            var hand = pose.Fist(-1);
            using (c.At(hand.X, hand.Y - 3, hand.Z + 2, -60, 0, 0, 0.6f))
                c.Put(OriskasThings.Biscuit);
            // the forefinger, along the upper edge of the hand
            var way = Vector3.Normalize(pose.RightHand - pose.Elbow(1));
            var edge = pose.RightHand - Vector3.Normalize(Vector3.UnitY - way * way.Y) * 3.3f;
            c.Rod(Puppets.Grandfather.Skin, 2, 1.5f, 0, edge + way * 4, edge + way * 11, edge + way * 18);
        });

    private static readonly TwelveClocks View = new();
    public static Painting Ground { get; } = View.Background("twelve-clocks");
    public static Painting People { get; } = View.Part("twelve-clocks-people");

    /// <summary>Lies about a clock that was counted.</summary>
    public static Painting Light { get; } = Cutout.Of("twelve-clocks-light", 300, 300, p =>
    {
        using (var face = Paths.Circle(150, 150, Radius - 12))
            p.Fill(face, new SKColor(255, 206, 110).Fade(0.5f));
        p.Later(q => q.Glow(150, 150, 148, new(255, 206, 120), 1));
    }, brightness: 1);

    protected override Stage Stage { get; } = Stage.Flat(1920, 1080);

    protected override Finish Finish { get; } = new(new SKColor(30, 52, 84), Contrast: 0.24f, Bloom: 0.45f, Corners: 0.55f);

    protected override void Furnish(Scenery s)
    {
        s.Ambient = (new(126, 138, 164), new(108, 116, 150));
        s.Lamp(1500, -80, 620, new(255, 226, 176), 0.7f, reach: 1100, size: 120);
        s.Lamp(640, 420, 620, new(255, 204, 146), 0.62f, reach: 760, size: 90);        // the lamp of the chair, on his face
        s.InAir(p =>        // the skylight, still open
        {
            using var shaft = Paths.Polygon(new(1180, -40), new(1560, -40), new(900, 1120), new(160, 1120));
            using var paint =
                new SKPaint { BlendMode = SKBlendMode.Plus, MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 34) };
            paint.Shader = SKShader.CreateLinearGradient(new(1380, 0), new(560, 1080),
                [new SKColor(255, 214, 150).Fade(0.3f), new SKColor(255, 206, 150).Fade(0.12f),
                    new SKColor(255, 206, 150).Fade(0)],
                SKShaderTileMode.Clamp);
            p.Canvas.DrawPath(shaft, paint);
        });
        s.OnBack(p =>
        {
            p.Shape(SKRect.Create(1920, 1080), SurgeryMaterials.Cream.Lit(-0.1f), depth: 0.4f);
            p.Form(new SKRect(-20, 466, 1940, 490), SurgeryMaterials.PinkEnamel, 5);
            p.Blocks(new SKRect(0, 490, 1920, 880), SurgeryMaterials.Mint, 110, 90, 5, 0, 0.05f, 6);
            p.Form(new SKRect(-20, 860, 1940, 884), SurgeryMaterials.Chrome, 5);
            p.FloorGround(new SKRect(0, 880, 1920, 1080), 220,
                (q, r) => q.Blocks(r, SurgeryMaterials.Pink.Lit(-0.1f), 150, 90, 5, 0, 0.05f, 4));
            using (p.At(Wall.X, Wall.Y, 0, Nearer))
                SurgeryRoom.TwelveClocks(p, hasCalled: true);
        });
        s.Apart("twelve-clocks-people", p =>
        {
            p.Put(Counting.Seen(64, 6), 340, 1010, 730);
            p.Put(Puppets.Velmira.Standing.Seen(180, 6), 1130, 1040, 700);
        });
    }
}
