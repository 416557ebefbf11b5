using BrindleCove.Content.Kit;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level20;

public sealed partial class Level20Scene
{
    private void AtGauges()
    {
        var gauges = ZoomShot(4, pumpHouse.Area("gauge glasses", PumpRoom.GaugesAt), GaugeGlasses.Ground).Greets(Line(10)).Refuses("Pell_L20_DucksAtWork");
        for (var i = 0; i < PumpClay.Ducks.Length; i++)
            TapDecoration(gauges.Part(GaugeGlasses.Ducks[i]), ShakeEffect.ShakeRotation, MarshSounds.Quack);
    }
}

/// <summary>Four glasses, four water marks, and four gentlemen who keep them.</summary>
internal sealed class GaugeGlasses() : PumpView(600, 600, centimetre: 9.2f, above: 2, far: 320)
{
    private const float Apart = 33, Mark = 7.6f, Zero = 34;

    private static readonly GaugeGlasses View = new();
    public static Painting Ground { get; } = View.Background("gauge-glasses-near");
    public static Painting[] Ducks { get; } = [.. Enumerable.Range(0, 4).Select(i => View.Part($"duck-{i}"))];

    protected override void Build(Set set)
    {
        set.Shape(c =>
        {
            c.Block(PumpClay.Tile.Lit(-0.6f), new(0, 0, -33), new(260, 160, 4), 1);
            for (var row = 0; row < 5; row++)
                for (var i = -3; i <= 3; i++)
                    c.Block((row == 4 ? PumpClay.Verdigris.Lit(-0.2f) : PumpClay.Tile).Lit((i * 7 + row * 5 + 200) % 6 * 0.03f - 0.2f), new(i * 30 + row % 2 * 15, row * 26 - 54, -30), new(29, 25, 8), 1.4f);
        });
        for (var i = 0; i < 4; i++)
        {
            var (x, mark) = (i * Apart - 1.5f * Apart - 5, PumpClay.Ducks[i].Mark);
            var (level, metal) = (Zero - mark * Mark, new[] { PumpClay.Red, Makings.Brass, PumpClay.Ivory, PumpClay.Copper }[i]);
            set.Shape(c =>
            {
                c.Rod(metal, 9, 9, 0, new(x, 70, -8), new(x, 41, -8));
                c.Rod(metal, 9, 9, 0, new(x, -42, -8), new(x, -70, -8));
                foreach (var y in new[] { 41f, -42 })
                    c.Hoop(PumpClay.Steel, y, 10, 2.8f, x, -8);
                c.Rod(new Material(new(84, 176, 196), Grain.None, 1, 0, 0.6f), 7.4f, 7.4f, 0, new(x, 38, -8), new(x, level + 7.4f, -8));
                c.Block(PumpClay.Ivory, new(x + 15.4f, 0, -6), new(9, 80, 2), 0.8f);
                for (var digit = 0; digit < 10; digit++)
                {
                    c.Block(Makings.Dark, new(x + 11.6f, Zero - digit * Mark, -4.8f), new(2.6f, 0.7f, 1), 0.2f);
                    c.Raise(digit == mark ? PumpClay.Red : Makings.Dark, $"{digit}", new(x + 16.4f, Zero - digit * Mark + 2.2f, -4.8f), 6.2f, 0.5f);
                }
            });
            var number = i;
            set.Apart($"duck-{i}", new(c => PumpClay.Duck(c, number)), x, level, -5);
            set.Shape(c =>
            {
                c.Hoop(PumpClay.Red, level, 9.6f, 0.8f, x, -8);
                c.Bend(Makings.Glaze(new(236, 250, 250)), 0.5f, 0.3f, 0, new(x - 6.6f, 34, 0), new(x - 6.8f, 0, 0), new(x - 6.6f, -34, 0));
            });
        }
    }
}
