/*
 * Builds the yard by running the methods of its puzzles and then adding remarks and small
 * decorations. AtSeizedLock has to run before AtPianoLegs and AtOilDrum because it returns what
 * they need: the piano step shows seized, and the drum step hides dry.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;

namespace BrindleCove.Content.Pell1.Level03;

// The yard: a piano on the crane, and three drops for a lock.
public sealed partial class Level03Scene
{
    /// <summary>
    /// AtSeizedLock fills toPassage; until then it is null in spite of its type.
    /// </summary>
    private Thing toPassage = null!, insideOfBag = null!;

    private void Yard()
    {
        GrandfathersBag();
        var (seized, dry) = AtSeizedLock();
        AtPianoLegs(seized);
        AtFirstAid();
        AtOilDrum(dry);
        TapDecoration(yard.Part(YardRoom.Gull).Says(Line(9)), ShakeEffect.Shakeposition, QuaySounds.Gull);
        TapDecoration(yard.Part(YardRoom.Biscuit).Says("Pell_L3_Biscuit"), ShakeEffect.ShakeScale, DogSounds.Whine);
        yard.Area("neon sign", 1335, 110, 390, 120).Says("Pell_L3_Sign");
        yard.Area("puddle", 1165, 925, 490, 100).Says("Pell_L3_Sign");
        yard.Area("car", 0, 720, 460, 330).Says("Pell_L3_Car");
        yard.Area("van", 1450, 390, 470, 440).Says(Line(10));
        Dust(yard, 1320, 60, 400, 180);
    }
}
