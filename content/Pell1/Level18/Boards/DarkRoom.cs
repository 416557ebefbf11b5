/*
 * Builds a mini-game with two lamps to press and a shadow with eyes between them. The lamps and
 * figures are created here and handed to the Gorilla component, which needs both lamps, the shadow
 * and the eyes.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using Pell_Common.Pell_Level_18;
using Gorilla = Pell_Common.Pell_Level_18.Gorilla;

namespace BrindleCove.Content.Pell1.Level18;

/// <summary>A nest between two lamps, and a large round shadow with two eyes.</summary>
public sealed class DarkRoom : MiniGameDesign
{
    public override Painting Heart => Blank.Part("cup-of-cocoa", width: 64, height: 64);

    protected override void Arrange()
    {
        var game = Field.Add<Gorilla>();
        (game.AudioManager, game.WinSound) = (Audio(InterfaceSounds.Refused, HouseSounds.LampOn), Use(HouseSounds.LockOpens));
        // Index supplies the side: 0 is the snail lamp at 180, 1 the duck lamp at 1080. Lamps are
        // added in that order, so list position and Side agree.
        foreach (var (side, x) in new[] { 180, 1080 }.Index())
        {
            var lamp = Put($"lamp {side}", Blank.Part(side == 0 ? "snail-lamp" : "duck-lamp", width: 220, height: 260), new(x, 500), takesHits: true).Object.Add<LightButton>();
            (lamp.Side, lamp.Light) = (side, Unlit("light", Blank.Part("light", width: 120, height: 120), new(110, 130), lamp.Object));
            game.Lamps.Add(lamp);
        }
        game.Shadow = Put("gorilla", Blank.Part("large-shadow", width: 260, height: 300), new(630, 480)).Object;
        // Placed on the shadow, which must therefore exist first.
        game.Eyes = Put("eyes", Blank.Part("two-eyes", width: 100, height: 40), new(130, 90), on: game.Shadow).Object;
    }
}
