using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level02;

/// <summary>The lock of the toolbox: what Oriska wrote on her notepad.</summary>
public sealed class ToolboxKeypad() : Keypad("2741", "ToolBoxSolvingCompleted", hint: 66)
{
    internal static readonly Painting Front = PlateOf("toolbox-code-plate", SurgeryLight.Garage, Material.Brass.Lit(-0.04f), wheels: 4, (p, i, x, y) =>
    {
        if (i == 1)
            p.Engrave("game-icons:notebook", x + 83, y, 92, Material.Brass.Color.Lit(-0.7f));
    });

    protected override Painting Plate => Front;
}

/// <summary>The lock of the drawer: fingers on an X-ray.</summary>
public sealed class DrawerKeypad() : Keypad("3514", "DrawyerSolvingCompleted", hint: 79)
{
    internal static readonly Painting Front = PlateOf("drawer-code-plate", SurgeryLight.Garage, SurgeryMaterials.MintEnamel.Lit(-0.16f), "hand", "hand", "hand", "hand");

    protected override Painting Plate => Front;
}

/// <summary>What the telephone asks in its cradle: line four of the eye test.</summary>
public sealed class EyeTestKeypad() : Keypad("6083", "MoblieSolving_2Completed", hint: 109)
{
    private static readonly SKColor Glass = new(150, 226, 206), Lit = new(255, 216, 120);

    protected override Painting Plate { get; } = PlateOf("eye-test-plate", SurgeryLight.Neon, new(new(70, 62, 96), Grain.None, Gloss: 0.2f), wheels: 4, (p, i, x, y) =>
    {
        if (i == 1)
            p.Eye(x - 60, y, 90, Glass);
        if (i != 2)
            return;
        for (var line = 0; line < 4; line++)      // four lines, the last one lit
            p.Line(x - 96, y - 36 + line * 24, x + 20 + line * 24, y - 36 + line * 24, line == 3 ? Lit : Glass.Fade(0.4f), 9);
    });
}
