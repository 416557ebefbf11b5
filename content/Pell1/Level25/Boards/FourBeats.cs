using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_25.MiniGame_01;

namespace BrindleCove.Content.Pell1.Level25;

/// <summary>Two outlines on a cliff, their sticks crossed. Grandfather has taught them both: four beats, high or low.</summary>
public sealed class FourBeats : MiniGameDesign
{
    protected override void Arrange()
    {
        var fight = Field.Add<FightManager>();
        fight.Waves = 4;
        (fight.AudioManager, fight.WinSound) = (Audio(InterfaceSounds.Refused, InterfaceSounds.WoodKnock), Use(InterfaceSounds.Hint));
        fight.Hero = Put("Velmira", Blank.Part("velmira-with-a-stick", width: 200, height: 420), new(430, 380));
        Put("Maltrave", Blank.Part("maltrave-with-a-stick", width: 200, height: 460), new(830, 360));
        foreach (var (name, x) in new[] { ("high", 430), ("low", 830) })
        {
            var button = Put(name, Blank.Part(name, width: 260, height: 130), new(x, 720), takesHits: true).Object.Add<AttackButton>();
            button.Glow = Unlit($"{name} glows", Blank.Part($"{name}-now", width: 280, height: 150), new(x, 720));
            fight.Buttons.Add(button);
        }
    }
}
