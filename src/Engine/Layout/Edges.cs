namespace BrindleCove.Engine;

/// <summary>Free room between a box and its content.</summary>
public readonly record struct Edges(float Start, float Top, float End, float Bottom)
{
    public Edges(float all) : this(all, all, all, all) { }

    public Edges(float sides, float ends) : this(sides, ends, sides, ends) { }

    public float Wide => Start + End;
    public float High => Top + Bottom;
}
