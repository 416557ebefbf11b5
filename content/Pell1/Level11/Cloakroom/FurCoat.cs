using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level11;

/// <summary>A pocket as deep as a sack.</summary>
internal sealed class FurCoat() : SmallSet(MuseumLight.Cloakroom, centimetre: 24, above: 4, far: 130)
{
    private static readonly FurCoat View = new();
    public static Painting Ground { get; } = View.Background("fur-coat");
    public static Painting PocketKnob { get; } = View.Part("pocket-knob");

    protected override void Behind(Painter p) => p.Blurred(CloakroomRoom.Ground, -900, -1400, 3);

    protected override void Build(Set set)
    {
        Material fur = new(new(150, 100, 70), Grain.Cloth, 2.4f), tuft = new(new(176, 126, 90), Grain.Cloth, 2);
        set.Put(Coats.Of(new(86, 74, 112)), -38, 52, -14, turn: 20, scale: 1.2f);
        set.Put(Coats.Of(new(70, 86, 110)), 38, 52, -16, turn: -14, scale: 1.2f);
        set.Shape(c =>
        {
            c.Garment(fur, 2.4f, 0, (new(0, -30, 0), 22, 11), (new(0, -10, 0), 22.6f, 12), (new(0, 34, 0), 27, 14));
            c.Rod(fur.Lit(-0.45f), 0.7f, 0.7f, 0, new(-13, -24, 12), new(-13, 24, 14));
            foreach (var y in new[] { -13f, 4, 20 })
                c.Rod(Material.Walnut.Lit(0.1f), 1.3f, 1.3f, 0, new(-16, y, 14), new(-10, y + 0.6f, 14.6f));
        });
        set.Shape(c =>
        {
            var dark = fur.Lit(-0.62f);
            c.Block(dark, new(5, -2, 12.4f), new(19, 4, 4), 1.4f);
            c.Rod(tuft, 2, 2, 0, new(-5, 1.4f, 15), new(5, 1.9f, 16.2f), new(15, 0.4f, 14.4f));
        });
        set.Apart("pocket-knob", MuseumThings.Knob, 5, 2, 13.4f, turn: 10, roll: -12, scale: 0.9f);
    }

    /// <summary>Long hair, combed down.</summary>
    protected override void Air(Scenery s) => s.OnBack(p =>
    {
        var dice = p.Dice(Whole);
        using var buttons = Paths.Box(new SKRect(180, 0, 350, 860));
        for (var i = 0; i < 5200; i++)
        {
            var (x, y) = (dice.Between(40, 1220), dice.Between(-30, 850));
            if (buttons.Contains(x, y) || y is > 330 and < 440 && x is > 500 and < 1000)
                continue;
            p.Line(Paths.Parse($"M{x} {y}q{dice.Between(-5, 5)} 14 {dice.Between(-9, 9)} {dice.Between(24, 46)}"),
                new SKColor(150, 100, 70).Lit(dice.Between(-0.45f, 0.4f)).Fade(0.5f), 2.6f);
        }
    });
}
