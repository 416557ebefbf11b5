using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level15;

/// <summary>An old bow on the rail of the wreck. It threw lines to people in need.</summary>
internal sealed class LineThrower() : ReefGround(700, 380, centimetre: 8.4f, above: 13, far: 200)
{
    private const float Deck = 36;

    private static readonly LineThrower View = new();
    public static Painting Ground { get; } = View.Background("line-thrower");
    public static Painting Bare { get; } = View.Part("bow-without-a-cord");
    public static Painting Strung { get; } = View.Part("bow-with-a-cord");
    public static Painting Loaded { get; } = View.Part("bow-with-an-arrow");

    protected override float RippledFrom => 860;

    protected override void Build(Set set)
    {
        set.Floor(ReefClay.Hull.Lit(0.1f), 0, Deck, 0, 190, 66);
        set.Shape(c =>
        {
            foreach (var x in new[] { -64f, -22, 22, 64 })
            {
                c.Rod(ReefClay.Brass.Lit(-0.1f), 1.8f, 1.8f, 0, new(x, Deck, -26), new(x, Deck - 40, -26));
                c.Ball(ReefClay.Brass, new(x, Deck - 41, -26), 2.6f);
            }
            c.Bend(ReefClay.Brass.Lit(-0.1f), 2, 2, 0, new(-90, Deck - 38, -26), new(-20, Deck - 40, -26), new(30, Deck - 39, -26), new(90, Deck - 43, -26));
        });
        set.Put(Finds.Lifebelt, -58, Deck, -18, 14, -12, scale: 1.1f);
        set.Put(ReefClay.Branches(ReefClay.Pink, 0.4f), 58, Deck, -14);
        set.Put(ReefClay.Kelp(4, 22, 52, 3, 6), -72, Deck, -8);
        set.Put(ReefClay.Star, 44, Deck, 18, 12, scale: 0.5f);
        set.Put(Finds.Mug, 62, Deck, 12, 40, 0, 84);
        set.Put(ReefClay.Fish(new(255, 206, 110)), 52, -26, 6, 10);
        set.Put(ReefClay.Fish(new(255, 206, 110)), 64, -16, -6, 14, scale: 0.8f);
        foreach (var (name, hasCord, hasArrow) in new[] { ("bow-without-a-cord", false, false), ("bow-with-a-cord", true, false), ("bow-with-an-arrow", true, true) })
            set.Apart(name, ReefWreck.Thrower(hasCord, hasArrow), 0, Deck, 2, 20, scale: 1.12f);
    }
}
