namespace BrindleCove.Content.Kit;

/// <summary>What a small game costs when something goes wrong.</summary>
internal static class Hearts
{
    public const int Size = 56;

    public static Painting Red { get; } = Cutout.Of("heart", 2 * Size, 2 * Size, p =>
    {
        using var heart = Paths.Mirrored("M0 -20C10 -46 46 -42 46 -10C46 12 22 28 0 44", Size, Size);
        p.Shadow(heart, 4, 0.6f);
        p.Shape(heart, new Material(new(196, 42, 54), Grain.None, Gloss: 0.5f));
        p.Raise(heart, 7);
    }, brightness: 1);

    /// <summary>Something else that can be lost: a cup, a sock, a sandwich.</summary>
    public static Painting Of(string name, Prop prop) => Cutout.Of(name, 2 * Size, 2 * Size, p => p.Put(prop, Size, 2 * Size - 8, 2 * Size - 20, Footing.Free), brightness: 1);
}
