using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.Pell_Level_3;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>The lamp cabinet: three lighthouses, two beams each, six buoys that want light.</summary>
public sealed class LampBoard : PuzzleDesign
{
    private const int LighthouseSize = 120, BuoySize = 92, BeamWidth = 54;

    private static readonly SKColor Light = new(255, 226, 150);

    /// <summary>Where they stand, and how far clockwise the second beam follows the first.</summary>
    private static readonly (SKPoint Place, float Second, int Answer)[] Lighthouses =
        [(new(414, 329), 120, 37), (new(883, 300), 60, 60), (new(606, 600), 105, 108)];

    private static readonly SKPoint[] Buoys =
        [new(313, 591), new(247, 123), new(641, 300), new(785, 131), new(735, 506), new(669, 765)];

    private static readonly Painting Sea = BoardPlate.Of("lamp-board-sea", QuayLight.Passage, p =>
    {
        var frame = p.Frame(new SKRect(86, 20, 1174, 840), Material.Brass.Lit(-0.12f), 34);
        p.Blend(frame, new(30, 56, 94), new(20, 38, 74), new(14, 26, 58));
        using (p.Inside(frame))
            for (var i = 0; i < 60; i++)
            {
                var dice = p.Dice(Paths.Rect(i * 7, i * 13, 30, 10));
                p.Line(Paths.Parse("M-16 0C-8 -6 0 -6 0 0C0 -6 8 -6 16 0", dice.Between(frame.Left, frame.Right),
                    dice.Between(frame.Top, frame.Bottom)),
                    new SKColor(150, 190, 240).Fade(0.16f), 2.4f);
            }
        p.Hollow(frame, 40);
    });

    private static readonly Painting Lighthouse = Cutout.Of("lamp-board-lighthouse", LighthouseSize, LighthouseSize, p =>
    {
        p.Ball(60, 60, 46, Material.Brass);
        p.MetalRing(60, 60, 44, 30, new(new(176, 54, 46), Grain.None, Gloss: 0.4f));
        p.Ball(60, 60, 22, Material.Brass.Lit(0.1f));
        using var lamp = Paths.Circle(60, 60, 13);
        p.Fill(lamp, Light.Lit(0.6f));
        p.Shining(lamp);
    }, brightness: 1);

    private static readonly Painting Buoy = Cutout.Of("lamp-board-buoy", BuoySize, BuoySize, p =>
    {
        p.Ball(46, 46, 38, new(new(120, 48, 50), Grain.None, Gloss: 0.3f));
        p.MetalRing(46, 46, 36, 27, Material.Iron.Lit(0.2f));
        p.Ball(46, 46, 12, Material.Iron.Lit(0.3f));
    }, brightness: 0.85f);

    private static readonly Painting Glow = Cutout.Of("lamp-board-glow", 2 * BuoySize, 2 * BuoySize, p =>
    {
        p.Ball(BuoySize, BuoySize, 28, new(new(255, 196, 96), Grain.None));
        p.Shining(Paths.Circle(BuoySize, BuoySize, 30));
        p.Later(q => q.Glow(BuoySize, BuoySize, BuoySize * 0.9f, Light, 0.85f));
    }, brightness: 1);

    private static readonly Painting Beam = Cutout.Of("lamp-board-beam", 256, BeamWidth, p => p.Later(q =>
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
            Put("tower", Lighthouse, new(LighthouseSize / 2f, LighthouseSize / 2f), on: lighthouse.Object);
        }
    }

    /// <summary>It begins in the middle of its lighthouse and turns about that.</summary>
    private Rays BeamOf(SceneObject lighthouse, float degrees)
    {
        var picture = Put($"beam {degrees}", Beam, new(LighthouseSize / 2f, LighthouseSize / 2f), on: lighthouse);
        picture.Object.Box!.MovePivot(new(0, 0.5f));
        (picture.Object.LocalPosition, picture.Object.LocalAngle) = (default, degrees);
        var beam = picture.Object.Add<Rays>();
        (beam.Degrees, beam.lineofsight) = (degrees, picture);
        return beam;
    }
}
