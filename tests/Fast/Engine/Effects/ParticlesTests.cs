using BrindleCove.Engine;
using SkiaSharp;
using Xunit;

namespace BrindleCove.Tests;

/// <summary>When particles are to be seen, and that the same seed shows the same.</summary>
public sealed class ParticlesTests
{
    public static TheoryData<ParticlePreset> Presets => [.. Enum.GetValues<ParticlePreset>()];

    [Theory]
    [MemberData(nameof(Presets))]
    public void APresetIsSeenWhilePlayingAndClearsUp(ParticlePreset preset)
    {
        using var host = Open(preset, out var particles);
        Run(host, 0.3);
        var picture = Draw(host);
        Assert.True(IsLit(picture));
        using (var other = Open(preset, out _))
        {
            Run(other, 0.3);
            Assert.True(picture.AsSpan().SequenceEqual(Draw(other)), "The same seed shows another picture.");
        }
        host.Enter();

        particles.Stop();
        Run(host, 12);
        Assert.False(IsLit(Draw(host)));
        particles.Restart();
        for (var i = 0; i < 20 && !IsLit(Draw(host)); i++)
            Run(host, 0.1);
        Assert.True(IsLit(Draw(host)));
        particles.Object.Hide();
        particles.PlaysWhenShown = false;
        particles.Object.Show();
        Assert.False(IsLit(Draw(host)));
    }

    private static GameHost Open(ParticlePreset preset, out Particles particles)
    {
        var host = new GameHost(new() { IsTest = true, Seed = 7 });
        host.Resize(192, 108);
        var camera = new SceneObject("camera");
        camera.Add<Camera>();
        var item = new SceneObject("particles");
        var made = item.Add<Particles>();
        (made.Preset, made.StartSize) = (preset, 3);
        host.Scenes.Open("test", SceneReader.Read(SceneWriter.Write([camera, item]), _ => null!, _ => []).Build(host));
        particles = host.Scenes.Find<Particles>()!;
        return host;
    }

    private static void Run(GameHost host, double seconds)
    {
        for (var i = 0; i < seconds / 0.05; i++)
            host.Step(0.05);
    }

    private static byte[] Draw(GameHost host)
    {
        using var bitmap = new SKBitmap(192, 108);
        using var canvas = new SKCanvas(bitmap);
        host.Draw(canvas);
        return bitmap.Bytes;
    }

    private static bool IsLit(byte[] pixels) => pixels.Where((_, i) => i % 4 != 3).Any(value => value > 8);
}
