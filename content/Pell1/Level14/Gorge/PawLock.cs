using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_14;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>A dog's paw above four digits.</summary>
public sealed class PawLock() : Keypad(Code, "BG3SolvingCompleted", hint: 81)
{
    public const string Code = "4273";

    protected override Painting Plate { get; } = PlateOf("paw-plate", Mood.Lamplight, Material.Steel, "paw", "paw", "paw", "paw");
}
