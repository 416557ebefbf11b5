using BrindleCove.Engine;

namespace Pell_Common;

/// <summary>Plays the sounds of one object; clip 0 is its click.</summary>
[RunOrder(RunOrder.Framework)]
public sealed class AudioManager : Component
{
    public void ChangeBGMusicVolume(bool isLow) { }
}
