using BrindleCove.Content.Kit;
using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level20;

// The pump house: four bath ducks with hats, and a stair full of water.
public sealed partial class Level20Scene
{
    private void PumpHouse()
    {
        Air(pumpHouse, MarshSounds.Drops);
        TheStair();
        RingsOfLight();
        TapDecoration(pumpHouse.Part(PumpRoom.Captain).Says("Pell_L20_Captain", "Pell_L20_Captain_1"), ShakeEffect.ShakeRotation, MarshSounds.Quack);
        pumpHouse.Area("bucket", 524, 746, 116, 104).Says("Pell_L20_OffDuty", "Pell_L20_Bucket");
        pumpHouse.Area("boots", 372, 736, 160, 150).Says("Pell_L20_Boots", "Pell_L20_Boots_1");
        AtGauges();
        AtHatLocker();
        AtPump();
        pumpHouse.Collectable(Glue, PumpRoom.Glue);
    }

    /// <summary>What the water does with the morning moves over walls and vault.</summary>
    private void RingsOfLight()
    {
        foreach (var (i, rings) in PumpRoom.Rings.Index())
        {
            var light = pumpHouse.Part(rings);
            var drifts = light.Object.Add<Animator>();
            drifts.Entry = "drifts";
            drifts.Clip("drifts", 7 + 2 * i).Looping().Fade(light, 0.15f, 0, 0).Shift(light, 0, 0, 0, 0).Fade(light, 1, 0, 3, Ease.InOutSine).Shift(light, i == 0 ? 34 : -30, 16, 0, 7 + 2 * i, Ease.Linear).Fade(light, 0.15f, 4, 7 + 2 * i, Ease.InOutSine);
        }
    }
}
