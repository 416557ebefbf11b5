using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>A dog's paw above four digits.</summary>
public sealed class PawLock() : Keypad(Code, "BG3SolvingCompleted", hint: 81)
{
    public const string Code = "4273";

    protected override Painting Plate { get; } = PlateOf("paw-plate", CatcherLight.Gorge, Material.Steel.Of(new(74, 108, 164)), "paw", "paw", "paw", "paw");
}
