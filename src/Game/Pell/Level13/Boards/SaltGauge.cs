using BrindleCove.Engine;

namespace Pell_Common.Pell_Level_13;

/// <summary>The glass of the salt organ: as many spoons of each salt as its wheel says, in layers.</summary>
public sealed class SaltGauge : Component
{
    private const float Quick = 9;

    /// <summary>Nearer than that nobody sees it move, and the picture can rest.</summary>
    private const float Still = 0.2f;

    public BaseNumberSolving? Wheels;

    /// <summary>From the bottom: what is seen, and the number of its wheel.</summary>
    public List<SceneObject> Layers = [];

    public List<int> Order = [];

    /// <summary>Where the lowest begins, and how high a spoon is.</summary>
    public float Foot, Spoon;

    protected override void LateFrame()
    {
        var foot = Foot;
        foreach (var (i, layer) in Layers.Index())
        {
            var box = layer.Box!;
            var high = Wheels!.ObjButtons[Order[i]].thisObjects.currentIndex * Spoon;
            var left = high - box.Height;
            box.Height = MathF.Abs(left) < Still ? high : box.Height + left * MathF.Min(1, Clock.Delta * Quick);
            box.Offset = box.Offset with { Y = foot + box.Height / 2 };
            foot += box.Height;
        }
    }
}
