using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>White sand before somebody's front door.</summary>
internal static class HermitCrab
{
    /// <summary>It was a door knob.</summary>
    public static void InKnob(Clay c)
    {
        House(c);
        using (c.At(0, -0.6f, 5))
            ReefClay.Hermit(c, 0.92f, isGlad: false);
    }

    /// <summary>The knob on its side, with its neck to the front.</summary>
    public static void House(Clay c)
    {
        using var lying = c.At(0, -8.4f, 6, 8, 84, 0, 1.1f);
        c.Put(ReefClay.Knob);
    }

    /// <summary>It has a view.</summary>
    public static void InCup(Clay c)
    {
        c.Put(ReefClay.EggCup);
        using (c.At(0, -9.6f, 0))
            ReefClay.Hermit(c, 0.92f, isGlad: true);
    }
}
