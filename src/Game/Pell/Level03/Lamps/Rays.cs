using BrindleCove.Engine;

namespace Pell_Common.Pell_Level_3;

/// <summary>A beam of a lighthouse, which turns with it.</summary>
public sealed class Rays : Component
{
    /// <summary>How far it reaches where nothing is in its way.</summary>
    public float visionDistance = 900;

    /// <summary>From the first beam.</summary>
    public float Degrees;

    public Image lineofsight = null!;

    internal void Reach(float length) => lineofsight.Object.Box!.Size = new(length, lineofsight.Object.Box.Size.Y);
}
