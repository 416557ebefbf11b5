using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_14;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>A dog's paw above four digits.</summary>
public sealed class PawLock() : Keypad(Code, LevelManager_14.PawLockSolved, hint: 81)
{
    public const string Code = "4273";

    protected override Painting Plate { get; } = PlateOf("paw-plate", CatcherLight.Gorge, Material.Steel.Of(new(74, 108, 164)), "paw", "paw", "paw", "paw");
}
