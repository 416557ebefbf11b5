using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Orvel_Kestrin;

namespace BrindleCove.Game.Toys.LighthouseQuilt;

/// <summary>A sewing box with hints in it. It opens and closes by itself; each touch hurries it.</summary>
public sealed class GiftDialog : Component
{
    private const float ShutSeconds = 0.5f, OpenSeconds = 1.4f;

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
        before.PunchScale(0.12f, ShutSeconds, 2);
        Run(GoOn(ShutSeconds));
    }

    protected override void Disabled() => StopRoutines();

    public void OnOkDialog()
    {
        StopRoutines();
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
        Run(GoOn(OpenSeconds));
    }

    private IEnumerator<Wait> GoOn(float after)
    {
        yield return Wait.Seconds(after);
        OnOkDialog();
    }
}
