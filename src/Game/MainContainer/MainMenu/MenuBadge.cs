using BrindleCove.Engine;
using BrindleCove.Game.Interface;

namespace Orvel_Kestrin;

/// <summary>Tells on a button of the menu how much waits behind it.</summary>
public abstract class MenuBadge : Component
{
    public Counter? Count;

    protected static DataManager Data => DataManager.Instance;

    protected abstract int Waiting { get; }

    public virtual void UpdateUI() => Count!.Value = Waiting;

    protected override void Created()
    {
        Data.OnUIUpdate += UpdateUI;
        UpdateUI();
    }

    protected override void Destroyed() => BaseDataManager.Instance?.OnUIUpdate -= UpdateUI;
}
