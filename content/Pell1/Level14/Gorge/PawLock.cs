using BrindleCove.Content.Kit;
using Pell_Common.Pell_Level_14;

namespace BrindleCove.Content.Pell1.Level14;

/// <summary>A dog's paw above four digits.</summary>
public sealed class PawLock() : Keypad(Code, LevelManager_14.PawLockSolved, hint: 81)
{
    public const string Code = "4273";

    protected override Painting Plate { get; } = PlateOf("paw-plate", CatcherLight.Gorge, Makings.Glaze(new(72, 128, 196)), Code.Length, (p, _, x, y) =>
        p.Sculpt(x, y, (c, _) => c.Paw(Makings.Glaze(new(112, 66, 50)), default, 4)), floor: new(244, 196, 116), relief: "sitting-dog", body: KeypadBody.Round);
}
