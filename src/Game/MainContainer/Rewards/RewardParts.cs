using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Makes what shows a reward, in a scene as well as while the game runs.</summary>
public static class RewardParts
{
    private const int Icons = 5;
    private const float IconSize = 88, Apart = 96;

    /// <summary>Adds a hidden effect over a page.</summary>
    /// <param name="kind">What is earned, by the tab of the store that sells it.</param>
    /// <param name="counter">Where it flies to.</param>
    public static CollectEffect Reward(this SceneObject page, StorePageID kind, SceneObject counter)
    {
        var item = page.AddChild($"reward {kind} for {counter.Name}").Free();
        item.Hide();
        item.AddBox().Stretch();
        var effect = item.Add<CollectEffect>();
        (effect.targetPosition, effect.LocalizationKey) = (counter, $"Collect_{kind}");
        for (var i = 0; i < Icons; i++)
            effect.m_gameObject.Add(item.Icon(kind).At(Side.Middle, (i - Icons / 2) * Apart, i % 2 * 40, IconSize, IconSize));
        var plate = item.Surface(Skins.NightPlate).At(Side.Middle, 0, 0, 560, 120);
        plate.Object.Icon(kind).At(Side.Start, 32, 0, 72, 72);
        effect.CollectText = plate.Object.Write("", TextStyles.Heading.Centred().Shrinking(0.6f)).At(Side.End, 32, 0, 408, 96);
        effect.CollectFrame = plate.Object;
        return effect;
    }

    /// <summary>A button that says what it takes.</summary>
    public static PushButton PriceButton(this SceneObject parent, StorePageID kind, int price)
    {
        var button = parent.Button("");
        var row = button.Object.Require<Feel>().Face!.Row(12, align: Align.Center);
        row.Icon(kind).Sized(52, 52);
        row.Write($"{price}", TextStyles.Figure.At(34)).Sized(40, 52).Fitting();
        return button;
    }

    /// <summary>"+5", also where one reads from right to left.</summary>
    public static string Gain(int amount) => $"\u200E+{amount}";

    /// <summary>The picture, which says what that is good for while the pointer rests on it.</summary>
    public static SceneObject ToldIcon(this SceneObject parent, StorePageID kind)
    {
        var icon = parent.Icon(kind).Tells($"Use_{kind}");
        icon.Require<CanvasElement>().TakesHits = true;
        return icon;
    }

    /// <summary>The picture of what a tab of the store sells.</summary>
    public static SceneObject Icon(this SceneObject parent, StorePageID kind) => kind switch
    {
        StorePageID.Key => parent.Thing(Things.Key).Object,
        StorePageID.Hint => parent.Thing(Things.Bulb).Object,
        StorePageID.Skip => parent.Symbol(Signs.Skip).Object,
        StorePageID.Video => parent.Symbol(Signs.Film).Object,
        StorePageID.SilverCoin => parent.Thing(Things.SilverCoin).Object,
        StorePageID.SilverKey => parent.Thing(Things.SilverKey).Object,
        StorePageID.EarnedCoins => parent.Thing(Things.Star).Object,
        _ => parent.Thing(Things.Coin).Object,
    };
}
