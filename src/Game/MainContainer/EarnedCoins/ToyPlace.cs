using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>A place of the toy cupboard, with its toy or with a parcel.</summary>
public sealed class ToyPlace : Component
{
    /// <summary>In <see cref="EarnCoinGame.All"/>.</summary>
    public int Number;

    public PushButton? Button;
    public Skin? Ground;
    public Image? Toy;
    public SceneObject? Parcel;

    /// <summary>Stands under the toy; a parcel tells only who asks.</summary>
    public SceneObject? Name;

    /// <summary>How far the player is.</summary>
    public SceneObject? Tag;

    [Runtime] public EarnCoinGame Game => EarnCoinGame.All[Number];

    public void UpdateUi(bool isChosen)
    {
        Ground!.IsLit = isChosen;
        var isThere = Game.IsThere;
        Toy!.Object.SelfShown = isThere;
        Parcel!.SelfShown = !isThere;
        Name?.SelfShown = isThere;
        Object.Require<Tip>().IsOn = !isThere;
        var levels = isThere ? Game.LevelsOf(DataManager.Instance) : null;
        Tag!.SelfShown = levels is not null;
        Tag.GetBelow<Label>(includeHidden: true)!.Text = $"{levels?.Done}/{levels?.Of}";
    }
}
