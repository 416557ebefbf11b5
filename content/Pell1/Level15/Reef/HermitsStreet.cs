using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>White sand before somebody's front door. He keeps it tidy.</summary>
internal sealed class HermitsStreet() : ReefGround(785, 840, centimetre: 22, above: 17, far: 96)
{
    private const float Soil = 11;

    private static readonly HermitsStreet View = new();
    public static Painting Ground { get; } = View.Background("hermits-street");
    public static Painting Knob { get; } = View.Part("knob-of-a-hermit");
    public static Painting AtHome { get; } = View.Part("hermit-at-home");
    public static Painting Measures { get; } = View.Part("hermit-measures");
    public static Painting Cup { get; } = View.Part("cup-to-let");
    public static Painting Moved { get; } = View.Part("hermit-in-a-cup");

    protected override float RippledFrom => 470;

    protected override void Build(Set set)
    {
        Sand(set, Soil, 84, 60);
        set.Put(ReefClay.Branches(ReefClay.Pink, 0.34f), -25, Soil, -14, 20);
        set.Put(ReefClay.Fan(ReefClay.Violet.Lit(0.1f), 0.44f), 23, Soil, -17, -12);
        set.Put(ReefClay.Kelp(4, 12, 30, 3, 3), 29, Soil, -12);
        set.Put(ReefClay.Star, 19, Soil, 13, 20, scale: 0.42f);
        // A garden path of shells, a mat, and his post.
        for (var i = 0; i < 6; i++)
            foreach (var side in new[] { -1, 1 })
                set.Put(Finds.Shell, -6 + side * (5.4f + i * 0.5f), Soil, 3 + i * 3, side * 30, scale: 0.17f);
        set.Shape(c =>
        {
            using var mat = c.At(-6, Soil - 0.1f, 6.4f, 4);
            c.Block(ReefClay.Weed.Lit(0.1f), default, new(7.4f, 0.7f, 4.4f), 0.3f);
            foreach (var side in new[] { -1, 1 })
                for (var i = 0; i < 5; i++)
                    c.Rod(ReefClay.Weed.Lit(0.3f), 0.25f, 0.15f, 0, new(side * 3.6f, 0, i * 0.9f - 1.8f), new(side * 4.6f, 0, i * 0.9f - 1.8f));
        });
        set.Shape(c =>
        {
            using var post = c.At(-17, Soil, 3, 12);
            c.Rod(ReefClay.Hull.Lit(0.2f), 0.6f, 0.7f, 0, new(0, 1, 0), new(0, -8, 0));
            c.Block(Makings.Glaze(new(226, 84, 66)), new(0, -9.4f, 0), new(6.4f, 3.8f, 4), 1.4f);
            c.Block(Makings.Dark, new(0, -9.8f, 2), new(4, 0.5f, 0.4f), 0.1f);
            using (c.At(0.4f, -9.9f, 2.8f, 0, 20, 8))
                c.Block(Makings.Paper, default, new(3.4f, 2.4f, 0.2f), 0.1f);
        });
        set.Apart("knob-of-a-hermit", new(HermitCrab.House), -6, Soil, -5, 10);
        set.Apart("hermit-at-home", new(c => ReefClay.Hermit(c, 0.92f, isGlad: false)), -6, Soil - 0.6f, 0.4f, 10);
        set.Apart("hermit-measures", new(c => ReefClay.Hermit(c, 0.92f, isGlad: true)), 3.4f, Soil, 4, 40);
        set.Apart("cup-to-let", ReefClay.EggCup, 12, Soil, -1, -10, scale: 1.05f);
        set.Apart("hermit-in-a-cup", new(HermitCrab.InCup), 12, Soil, -1, -14, scale: 1.05f);
    }
}
