using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Game.Toys.LighthouseQuilt;

/// <summary>A sewing box with hints in it. The first touch opens it, the next one closes it again.</summary>
public sealed class GiftDialog : Component
{
    private bool isOpeningBox;

    /// <summary>The box, shut and open, and what lay in it.</summary>
    public SceneObject? before, after;

    public Label? multipleHintText;

    /// <summary>How many hints there may be.</summary>
    public int minHint = 1, maxHint = 2;

    /// <summary>Takes the hints.</summary>
    [Runtime] public Action<int>? Given;

    protected override void Enabled()
    {
        isOpeningBox = false;
        before!.Show();
        after!.Hide();
        before.PunchScale(0.12f, 0.5f, 2);
    }

    public void OnOkDialog()
    {
        if (isOpeningBox)
            Object.Hide();
        else
            OpenBox();
    }

    private void OpenBox()
    {
        isOpeningBox = true;
        var hints = Host.Random.Next(minHint, maxHint + 1);
        multipleHintText!.Text = hints == 1 ? LocalizationManager.Localize("Mini_10_Gift_One") : LocalizationManager.Localize("Mini_10_Gift_Many", hints);
        before!.Hide();
        after!.Show();
        after.PunchScale(0.1f, 0.3f, 1);
        Host.Sound(Sounds.ItemTaken);
        Given?.Invoke(hints);
    }
}
