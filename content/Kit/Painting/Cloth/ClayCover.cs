using System.Numerics;

namespace BrindleCove.Content.Kit;

/// <summary>
/// A thin cloth over a thing. Whatever lies below a part of the thing lies below the cloth, too: so it falls straight down from what
/// is widest, and its folds grow on the way to the hem.
/// </summary>
/// <param name="ends">Between which heights it is seen.</param>
internal sealed class ClayCover : ClayPlaced
{
    /// <summary>What is smaller than this doesn't press through.</summary>
    private const float Soft = 1.6f;

    private readonly IReadOnlyList<Lump> thing;
    private readonly float thick, folds, from, to, step;
    private readonly Vector3 low, high;

    public ClayCover(Matrix4x4 place, IReadOnlyList<Lump> thing, float thick, float folds, (float From, float To) ends) : base(place)
    {
        (this.thing, this.thick, this.folds, from, to) = (thing, thick, folds, ends.From, ends.To);
        (low, high) = (thing.Select(lump => lump.Middle - new Vector3(lump.Radius)).Aggregate(Vector3.Min),
            thing.Select(lump => lump.Middle + new Vector3(lump.Radius)).Aggregate(Vector3.Max));
        low.Y = TopOf();
        step = MathF.Max(0.5f, (to - low.Y) / 40);
    }

    protected override (Vector3, Vector3) Extent
    {
        get
        {
            var (top, foot) = (low with { Y = MathF.Max(low.Y, from) }, high with { Y = to });
            return ((foot - top) / 2 + new Vector3(thick + folds + Soft), (foot + top) / 2);
        }
    }

    protected override Vector<float> Straight(in Points p)
    {
        var (nearest, up) = (new Vector<float>(1e9f), Vector.Max(p.Y - new Vector<float>(to), default));
        // Up from here, in steps that leave nothing out, to the part that carries the cloth.
        do
        {
            var distance = Distance(new(p.X, p.Y - up, p.Z), nearest);
            nearest = Vector.Min(nearest, distance);
            up += Vector.Max(distance * 0.9f, new Vector<float>(step));
        }
        while (Vector.GreaterThanAny(p.Y - up, new Vector<float>(low.Y)));
        var end = Vector.Max(new Vector<float>(from) - p.Y, p.Y - new Vector<float>(to));
        return Vector.Max(nearest - new Vector<float>(thick) - Folds(p), end) * 0.65f;
    }

    /// <param name="most">What is further away doesn't matter.</param>
    private Vector<float> Distance(in Points p, Vector<float> most)
    {
        var all = most + new Vector<float>(Soft);
        foreach (var lump in thing)
            if (!lump.IsBeyond(p, all))
                all = Points.Join(all, lump.Distance(p, all), Soft);
        return all;
    }

    /// <summary>Two rows of waves that don't keep time. There are none where it lies flat.</summary>
    private Vector<float> Folds(in Points p)
    {
        var (middle, half) = ((low + high) / 2, (high - low) / 2);
        var (x, z) = (p.X - new Vector<float>(middle.X), p.Z - new Vector<float>(middle.Z));
        var far = Vector.Max(Vector.SquareRoot(x * x + z * z), new Vector<float>(1e-3f));
        var down = Points.Clamp((p.Y - new Vector<float>(low.Y)) * (1.25f / (to - low.Y)) - new Vector<float>(0.25f), 0, 1) * Points.Clamp(far * (2 / MathF.Min(half.X, half.Z)), 0, 1);
        var (cos, sin) = (x / far, z / far);
        return (ClayGarment.Waves(cos * cos - sin * sin, 2 * cos * sin) * 0.5f + ClayGarment.Waves(sin, cos) * down * 0.5f + new Vector<float>(0.7f)) * down * folds;
    }

    private float TopOf()
    {
        var top = high.Y;
        for (var i = 0; i < 400; i++)
        {
            var (x, z) = (low.X + (high.X - low.X) * (i % 20 + 0.5f) / 20, low.Z + (high.Z - low.Z) * (i / 20 + 0.5f) / 20);
            for (var y = low.Y; y < top;)
            {
                var distance = Distance(new(new(x), new(y), new(z)), new(1e9f))[0];
                if (distance < 0.2f)
                    top = y;
                y += MathF.Max(0.2f, distance * 0.8f);
            }
        }
        return top;
    }
}
