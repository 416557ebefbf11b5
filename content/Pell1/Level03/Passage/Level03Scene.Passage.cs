/*
 * Lays out the passage in two layers: what is there from the start, and a group behind the swing
 * door that is made hidden and filled by one method for each close-up.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.LevelKit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

// The watchmen's passage. What lies behind the swing door comes as one.
public sealed partial class Level03Scene
{
    /// <summary>
    /// The null! only quiets the compiler: lamps, for one, holds nothing until AtLampCabinet has
    /// run.
    /// </summary>
    private Thing pushPlate = null!, corner = null!, lamps = null!;

    private void Passage()
    {
        // Taken from the passage, not from the hidden group, and handed on so that AtTimeClock can
        // hide this door when the locker in the close-up opens.
        var lockerInRoom = passage.Part(PassageRoom.LockerDoor);
        var hanging = passage.Part(PassageRoom.CapsOnWheel);
        var inside = passage.Group("behind the swing door").Hidden();
        LeadsOn(inside.Way("to the hall", hall, 820, 410, 175, 280), 0);
        var laughing = inside.Part(PassageRoom.LaughingSilhouettes).AlsoTouchedAt(SKRectI.Create(1545, 150, 365, 780));
        TapDecoration(laughing.Says(Line(13)), ShakeEffect.Shakeposition, QuaySounds.Giggle);
        TapDecoration(inside.Area("soup pot", 1265, 655, 150, 115).Says("Pell_L3_Pot"),
            ShakeEffect.Shakeposition, HouseSounds.MetalClang);
        AtTideMap(inside);
        AtTimeClock(inside, lockerInRoom);
        AtCapRack(inside, hanging);
        AtLampCabinet(inside);
        SwingDoor(inside);
        LeadsOn(passage.Way("out to the yard", yard, 250, 940, 300, 140), 180);
    }
}
