using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private Solving salts = null!;

    private void AtSaltOrgan()
    {
        var organ = ZoomShot(7, mixing.Area("salt organ", 880, 150, 280, 330), Blank.View("organ-view"));
        StepsIn(2, organ).Drop(Cup, Blank.Part("spout", 200, 600)).Says(Line(12)).Started.Calls(script.Cupdropped);
        var spoons = new SaltLock();
        salts = Lock(2, organ, spoons, script.SaltSolving, tips: 2).Lacks("Pell_L13_NoSalts");
        ((Thing)salts).Hidden();
        spoons.Board.KeyLockButtonPress = "Pell_L13_WrongSalts";
        script.saltSolving = spoons.Board;
        script.CupIsThere.Shows(salts);
        script.CupIsFull.Hides(organ);
    }
}

/// <summary>How many spoons of each? Above the wheels lavender, lemon, mint and pine.</summary>
public sealed class SaltLock() : Keypad("4132", "SaltSolving", hint: 141, clues: 2)
{
    protected override Painting Plate { get; } = PlateOf("salts-plate", Mood.Lamplight, Material.Brass, "flowers", "lemon", "curled-leaf", "pine-tree");
}
