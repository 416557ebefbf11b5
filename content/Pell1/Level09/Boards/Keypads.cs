using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level09.Boards;

/// <summary>The nesting box opens at the hours of four birds.</summary>
public sealed class BirdKeypad() : Keypad("4817", "SolvingBg_1Completed", hint: 24, clues: 2)
{
    private static readonly string[] Birds = ["rooster", "peacock", "owl", "duck"];

    /// <summary>The lock as its close-up shows it, to be painted small.</summary>
    internal static Painting Small { get; } = PlateOf("bird-keypad-plate", VillaLight.Garden, Material.Brass.Lit(-0.05f), Birds.Length, (p, i, x, y) =>
    {
        p.Ball(x, y, 56, VillaThings.Enamel(new(244, 240, 230)));
        p.Put(new Prop(Birds[i]) { Relief = 0.3f }, x, y + 40, 80, Footing.Free);
        if (i == 0)
            p.Swallow(x - 96, y - 10, 40, Material.Brass.Color.Lit(0.25f), 2);
    });

    protected override Painting Plate => Small;
}

/// <summary>The white cupboard asks about a child: how many bows, brushes, lines.</summary>
public sealed class ChildKeypad() : Keypad("538", "SolvingBg_2Completed", hint: 39, clues: 3)
{
    internal static Painting Small { get; } = PlateOf("child-keypad-plate", VillaLight.Hall, Material.Copper.Lit(0.1f), wheels: 3, (p, i, x, y) =>
    {
        p.Ball(x, y, 58, VillaThings.Enamel(new(244, 240, 230)));
        using (p.At(x, y))
            Sign(p, i);
        if (i == 0)
            p.Swallow(x - 110, y - 10, 40, Material.Brass.Color.Lit(0.25f), 2);
    });

    protected override Painting Plate => Small;

    /// <summary>A bow, a brush, a line of pencil on white wood; about 80 wide.</summary>
    internal static void Sign(Painter p, int number)
    {
        switch (number)
        {
            case 0:
                VillaThings.Bow(p, 0.74f, VillaThings.Red);
                break;
            case 1:
                using (p.At(-30, 30, -45, 0.145f))
                    VillaThings.Brush(p, new(64, 112, 190));
                break;
            default:
                p.Line(-28, 0, 28, 0, new(88, 80, 104), 7);
                break;
        }
    }
}
