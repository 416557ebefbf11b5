using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_3;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The lamp cabinet: three lighthouses, two beams each, six buoys that want light.</summary>
public sealed class LampBoard : PuzzleDesign
{
    private const int LighthouseSize = 120, BuoySize = 92, BeamWidth = 54, LampHigh = 54;

    private static readonly SKColor Light = new(255, 226, 150);

    /// <summary>Where they stand, and how far clockwise the second beam follows the first.</summary>
    private static readonly (SKPoint Place, float Second, int Answer)[] Lighthouses =
        [(new(414, 329), 120, 37), (new(883, 300), 60, 60), (new(606, 600), 105, 108)];

    private static readonly SKPoint[] Buoys =
        [new(313, 591), new(247, 123), new(641, 300), new(785, 131), new(735, 506), new(669, 765)];

    private static readonly Sculpture Tower = new(c =>
    {
        c.Ball(new(new(150, 138, 128), Grain.Stone), new(0, 1.6f, 0), new Vector3(13, 4.4f, 10));
        c.Put(QuayThings.Lighthouse(hasLens: true));
    });

    private static readonly Sculpture Float = new(c =>
    {
        c.Turned(Makings.Glaze(new(66, 84, 104)), "M0 0L9 0L7.6 -4.4L0 -4.4Z", 0.8f);
        foreach (var (i, colour) in new[] { Makings.Red, new SKColor(232, 226, 210), Makings.Red }.Index())
            c.Turned(Makings.Glaze(colour), FormattableString.Invariant(
                $"M0 {-4 - i * 3.4f}L{5.8f - i} {-4 - i * 3.4f}L{4.8f - i} {-7.6f - i * 3.4f}L0 {-7.6f - i * 3.4f}Z"), 0.3f);
        c.Ball(new(new(96, 104, 116), Grain.None, 1, 0, 0.9f), new(0, -17, 0), 2.8f);
    });

    /// <summary>Three houses of a village that sleeps.</summary>
    private static readonly Sculpture Village = new(c =>
    {
        foreach (var (x, z, wall, roof) in new[] { (-9f, 4f, new SKColor(226, 206, 170), new SKColor(188, 82, 62)),
            (2, -7, new(150, 186, 190), new(126, 72, 92)), (11, 5, new(230, 170, 130), new(74, 96, 124)) })
        {
            c.Block(Makings.Glaze(wall), new(x, -3.5f, z), new(8, 7, 7), 0.6f);
            using (c.At(x, -7, z))
                c.Cut(Makings.Glaze(roof), "M-5.4 0L0 -5L5.4 0Z", 8.4f, 0.5f);
            c.Block(new(new(255, 208, 120), Grain.None) { Glow = 0.7f }, new(x + 1, -3.6f, z + 3.5f), new(2, 2.4f, 0.5f), 0.2f);
        }
    });

    private static readonly Painting Sea = BoardPlate.Of("lamp-board-sea", QuayLight.Passage, p =>
    {
        var frame = new SKRect(86, 20, 1174, 840).Shrink(34);
        p.Sculpt((c, plan) =>
        {
            c.Reach = 7;
            var water = Makings.Glaze(new(58, 140, 190)) with { Gloss = 0.25f };
            plan.Slab(c, ClayPlates.Gold, frame.Shrink(-34), -2, 4, 1);
            plan.Slab(c, water, frame, 0, 12, 0.6f, cut: true);
            for (var i = 0; i < 54; i++)
            {
                var (x, y) = (frame.Left + 30 + i % 6 * 168 + i / 6 % 2 * 80, frame.Top + 40 + i / 6 * 84f);
                if (x < frame.Right - 90)
                    plan.Bend(c, water.Lit(0.26f), 4, (x, y, 0.1f), (x + 18, y - 9, 0.4f), (x + 36, y, 0.2f), (x + 54, y - 9, 0.4f), (x + 72, y, 0.1f));
            }
        });
        using (p.Inside(frame))
        {
            foreach (var coast in new[]
            {
                "M1180 20L1040 20C1010 90 1060 150 1034 214C1010 270 1050 330 1030 400C1004 470 1046 540 1020 610"
                    + "C996 690 1040 760 1010 860L1180 860Z",
                "M80 860L80 690C130 676 150 720 196 716C260 716 270 770 330 776C380 786 390 830 400 860Z",
                "M390 20C400 84 450 70 486 96C530 120 570 80 600 20Z",
            })
                using (var land = Paths.Parse(coast))
                {
                    p.Line(land, new SKColor(196, 230, 236).Fade(0.35f), 34);
                    p.Form(land, new(new(222, 190, 134), Grain.Cloth, 0.5f, 0.5f), 4, 5);
                    using (p.Inside(land))
                        p.Line(land, new SKColor(240, 214, 164).Fade(0.5f), 12);
                }
            foreach (var meadow in new[]
            {
                "M1180 20L1076 20C1050 90 1094 150 1068 214C1046 270 1084 330 1064 400C1040 470 1080 540 1056 610"
                    + "C1034 690 1074 760 1048 860L1180 860Z",
                "M80 860L80 722C130 712 150 752 196 750C250 750 256 800 320 812L340 860Z",
            })
                using (var grass = Paths.Parse(meadow))
                    p.Form(grass, new(new(118, 152, 92), Grain.Cloth, 0.5f, 0.6f), 4, 3);
            p.Put(Village.Seen(-14, 34), 1080, 236, 92);
            p.Put(Village.Seen(24, 34), 1078, 560, 84);
            p.Put(Village.Seen(10, 34), 172, 800, 76);
            p.Put(SteamerPieces.Steamer.Seen(18, 20), 500, 520, 74, Footing.Free);
            p.Put(SteamerPieces.Steamer.Seen(-160, 20), 872, 668, 70, Footing.Free);
        }
        p.Hollow(frame, 22);
    });

    /// <summary>Its lamp is where the beams begin, <see cref="LampHigh"/> below the upper edge.</summary>
    private static readonly Painting Lighthouse = Cutout.Piece("lamp-board-lighthouse", 160, 200, p =>
    {
        p.Put(Tower, 80, 188, 185, Footing.Free);
        p.Later(q => q.Glow(80, LampHigh, 58, Light, 0.9f));
    }, brightness: 1);

    private static readonly Painting Buoy = Cutout.Piece("lamp-board-buoy", BuoySize, BuoySize, p =>
        p.Put(Float.Seen(0, 18), 46, 91, 62, Footing.Free), brightness: 0.95f);

    private static readonly Painting Glow = Cutout.Piece("lamp-board-glow", 2 * BuoySize, 2 * BuoySize, p =>
    {
        p.Ball(BuoySize, BuoySize - 6, 13, new(new(255, 196, 96), Grain.None));
        p.Shining(Paths.Circle(BuoySize, BuoySize - 6, 14));
        p.Later(q => q.Glow(BuoySize, BuoySize - 6, BuoySize * 0.9f, Light, 0.85f));
        p.Later(q => q.Glow(BuoySize, BuoySize - 6, 58, Light, 1));
    }, brightness: 1);

    private static readonly Painting Beam = Cutout.Piece("lamp-board-beam", 256, BeamWidth, p => p.Later(q =>
    {
        using var paint = new SKPaint();
        paint.Shader = SKShader.CreateLinearGradient(new(0, 0), new(0, BeamWidth),
            [Light.Fade(0), Light.Fade(0.7f), Light.Fade(0)], SKShaderTileMode.Clamp);
        q.Canvas.DrawRect(0, 0, 256, BeamWidth, paint);
    }), brightness: 1);

    protected override void Arrange()
    {
        Put(Sea);
        var glass = Field.Area("glass", SKRectI.Create(120, 54, 1020, 752));     // beams end at its frame
        glass.Add<ClipArea>();
        var board = Field.Add<Manager>();
        (board.AudioManager, board.WinSound) = (Audio(InterfaceSounds.SmallClick), Use(HouseSounds.LampOn));
        for (var i = 0; i < Buoys.Length; i++)
        {
            var buoy = Put($"buoy {i}", Buoy, Buoys[i]).Object.Add<AdjustColor>();
            buoy.GlowParticles = Unlit("glow", Glow, new(BuoySize / 2f, BuoySize / 2f), buoy.Object);
            board.adjustColors.Add(buoy);
        }
        for (var i = 0; i < Lighthouses.Length; i++)
        {
            var (place, second, answer) = Lighthouses[i];
            var lighthouse = Touchable($"lighthouse {i}", place, LighthouseSize, LighthouseSize).Add<RotateOnMouseClick>();
            lighthouse.Object.SetParent(glass, keepPlace: true);
            (lighthouse.Home, lighthouse.Answer) = (5, answer);
            lighthouse.Beams = [BeamOf(lighthouse.Object, 0), BeamOf(lighthouse.Object, -second)];
        }
        // They don't turn with their beams.
        foreach (var (i, lighthouse) in Lighthouses.Index())
            Put($"tower {i}", Lighthouse, new(lighthouse.Place.X, lighthouse.Place.Y + Lighthouse.Height / 2f - LampHigh));
    }

    /// <summary>It begins in the middle of its lighthouse and turns about that.</summary>
    private Rays BeamOf(SceneObject lighthouse, float degrees)
    {
        var picture = Put($"beam {degrees}", Beam, new(LighthouseSize / 2f, LighthouseSize / 2f), takesHits: true, on: lighthouse);
        picture.Object.Box!.MovePivot(new(0, 0.5f));
        (picture.Object.LocalPosition, picture.Object.LocalAngle) = (default, degrees);
        var beam = picture.Object.Add<Rays>();
        (beam.Degrees, beam.lineofsight) = (degrees, picture);
        return beam;
    }
}
