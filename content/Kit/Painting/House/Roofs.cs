using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>The inside of a pitched roof.</summary>
public static class Roofs
{
    /// <summary>Boards and rafters from both side walls up to the ridge. Use it instead of a ceiling, after the back wall.</summary>
    /// <param name="eaves">Height at which the roof meets the side walls.</param>
    public static void PitchedRoof(this Scenery s, float eaves, Material m, float rafters = 190)
    {
        var stage = s.Stage;
        var ridge = new SKPoint((stage.Left + stage.Right) / 2, stage.Ceiling);
        foreach (var wall in new[] { stage.Left, stage.Right })
        {
            var foot = new SKPoint(wall, eaves);
            var area = new SKRect(0, 0, SKPoint.Distance(foot, ridge), 900);
            s.On(stage.Slope(foot, ridge), area, p =>
            {
                p.Planks(area, m.Lit(-0.25f), 64, upright: true, length: 500);
                for (var z = 30f; z < area.Bottom; z += rafters)
                {
                    var beam = new SKRect(0, z, area.Right, z + 34);
                    p.Shadow(beam, 14, 0.7f);
                    p.Shape(beam, m);
                    p.Raise(beam, 3);
                }
            });
        }
    }

    /// <summary>Beams under a ceiling, running away from the viewer.</summary>
    public static void Joists(this Scenery s, Material m, int count, float width = 34, float height = 30)
    {
        var (stage, step) = (s.Stage, (s.Stage.Right - s.Stage.Left) / count);
        for (var i = 0; i < count; i++)
            s.Add(new Box(Paths.Rect(stage.Left + step * (i + 0.5f) - width / 2, stage.Ceiling, width, height), 900, 900, m));
    }

    /// <summary>A round window with four panes.</summary>
    public static void RoundWindow(this Painter p, float x, float y, float radius, Material frame, Action<Painter, SKRect> view)
    {
        using var rim = Paths.Circle(x, y, radius * 1.2f);
        using var glass = Paths.Circle(x, y, radius);
        p.Shadow(rim, 10);
        p.Shape(rim, frame);
        p.Raise(rim, 5);
        using (p.Inside(glass))
            view(p, SKRect.Create(x - radius, y - radius, radius * 2, radius * 2));
        p.Shining(glass);
        p.Shape(Paths.Rect(x - 5, y - radius, 10, radius * 2), frame.Lit(-0.3f), upright: true);
        p.Shape(Paths.Rect(x - radius, y - 5, radius * 2, 10), frame.Lit(-0.3f));
        p.Hollow(glass, 10, 0.8f);
    }
}
