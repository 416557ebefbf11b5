/*
 * Builds a hidden CollectEffect on a page, with a fan of icons, a plate for the amount and the
 * object they fly to, and returns it for the caller to play.
 */
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Content.Shell;

/// <summary>Makes what flies to the wallet.</summary>
internal static class Rewards
{
    private const int Icons = 5;
    private const float IconSize = 88, Apart = 96;

    /// <param name="name">Key of the words behind the amount.</param>
    /// <param name="counter">Where it flies to.</param>
    public static CollectEffect Reward(this SceneObject page, Picture thing, string name, SceneObject counter)
    {
        var item = page.AddChild($"reward {name}").Free();
        item.AddBox().Stretch();
        var effect = item.Add<CollectEffect>();
        (effect.targetPosition, effect.LocalizationKey) = (counter, name);
        for (var i = 0; i < Icons; i++)
        {
            // Integer division makes the middle icon 2, so the five stand at -192, -96, 0, 96 and
            // 192. At 88 wide they have gaps of 8, and the odd ones are shifted by 40 to form a
            // zigzag.
            var icon = item.Thing(thing).At(Side.Middle, (i - Icons / 2) * Apart, i % 2 * 40, IconSize, IconSize);
            effect.m_gameObject.Add(icon.Object);
        }
        var plate = item.Surface(Skins.NightPlate).At(Side.Middle, 0, 0, 560, 120);
        plate.Object.Thing(thing).At(Side.Start, 32, 0, 72, 72);
        effect.CollectText = plate.Object.Write("", TextStyles.Heading.Centred().Shrinking(0.6f)).At(Side.End, 32, 0, 408, 96);
        effect.CollectFrame = plate.Object;
        item.Hide();
        return effect;
    }
}
