using Pell_Common.LevelKit;

namespace Pell_Common.Pell_Level_1;

// One lamp for three dark rooms. It can be hung up and taken along any number of times, until the power is back. After its second
// trip it comes along by itself.
public sealed partial class LevelManager_1
{
    private const int Lamp = 5;
    private const string LampInHand = "IslightPickuped", LampComesAlong = "LampComesAlong";

    public OnPlayAnimation DetectWhetherObjectDragAndReuse = null!, BG2LightObject = null!, BG3LightObject = null!;
    public InteractionState BG1LightIsthere = new(), BG2LightIsthere = new(), BG3LightIsthere = new();
    public InteractionState BG1LightNotThere = new(), BG2LightNotThere = new(), BG3LightNotThere = new();

    private Hook Kitchen => new(
        DetectWhetherObjectDragAndReuse, BG1LightIsthere, BG1LightNotThere, 54, 58, "BG1LampOneHasDroppedFirst", "BG1LampOneAgainCollected");

    private Hook Attic => new(
        BG2LightObject, BG2LightIsthere, BG2LightNotThere, 59, 156, "BG2LampOneHasDroppedFirst", "BG2LampOneAgainCollected");

    private Hook Cellar => new(
        BG3LightObject, BG3LightIsthere, BG3LightNotThere, 67, 158, "BG3LampOneHasDroppedFirst", "BG3LampOneAgainCollected");

    /// <summary>By the numbers of their rooms.</summary>
    private Hook[] Hooks => [Kitchen, Attic, Cellar];

    /// <summary>The player has taken the lamp along from the kitchen.</summary>
    public bool Islamp1HasCollected => Has(Kitchen.Taken);

    /// <summary>The hint that takes the lamp down from where it hangs, if it hangs anywhere.</summary>
    internal int? HintToTakeLamp => Hooks.FirstOrDefault(hook => Has(hook.Hanging))?.TakeHint;

    public void BG1LampOneHasDroppedFirst() => Hang(Kitchen);
    public void BG2LampOneHasDroppedFirst() => Hang(Attic);
    public void BG3LampOneHasDroppedFirst() => Hang(Cellar);

    public void BG1DroppedLamp() => Shine(Kitchen);
    public void BG2DroppedLamp() => Shine(Attic);
    public void BG3DroppedLamp() => Shine(Cellar);

    public void BG1LampOneHasColleted() => TakeDown(Kitchen);
    public void BG2LampHasCollected() => TakeDown(Attic);
    public void BG3LampHasCollected() => TakeDown(Cellar);

    private void RestoreLamp(RestoreRows rows)
    {
        foreach (var hook in Hooks)
            RestoreLamp(rows, hook);
        rows.Always(() =>
        {
            Hub.Arrived += BringLamp;
            if (HintToTakeLamp is not null)       // he may have left on his way to another room
                BringLamp(Hub.CurrentBGIndex);
        });
    }

    private void RestoreLamp(RestoreRows rows, Hook hook)
    {
        rows.On(hook.Hanging, unless: PowerIsBack, () =>
        {
            Point(hook, isHanging: true);
            Shine(hook);
        });
        rows.On(hook.Taken, unless: PowerIsBack, () =>
        {
            Point(hook, isHanging: false);
            hook.Rearm();
        });
    }

    /// <summary>Who has carried it out of another room than the kitchen, and hangs it up again, knows how it goes.</summary>
    private void LearnTheWay(Hook hook)
    {
        if (Has(LampComesAlong) || !Hooks.Skip(1).Any(other => other != hook && Has(other.Taken)))
            return;
        Mark(LampComesAlong);
        Caption("Pell_L1_LampComesAlong");
    }

    /// <summary>The player comes into a room, and the lamp with him.</summary>
    private void BringLamp(int room)
    {
        if (!Has(LampComesAlong) || Has(PowerIsBack) || Hooks.ElementAtOrDefault(room) is not { } here || Has(here.Hanging))
            return;
        if (Hooks.FirstOrDefault(hook => Has(hook.Hanging)) is { } there)
            Leave(there);
        else
            Take(Lamp);
        Hang(here);
        Shine(here);
    }

    private void Hang(Hook hook)
    {
        LearnTheWay(hook);
        Mark(hook.Hanging);
        Unmark(hook.Taken);
        Unmark(LampInHand);
        Point(hook, isHanging: true);
    }

    private void Shine(Hook hook)
    {
        Apply(hook.Lit);
        hook.Rearm();
    }

    private void TakeDown(Hook hook)
    {
        Leave(hook);
        Mark(LampInHand);
        GiveBack(Lamp);
    }

    /// <summary>The hook is empty, and its room dark.</summary>
    private void Leave(Hook hook)
    {
        Unmark(hook.Hanging);
        Mark(hook.Taken);
        Point(hook, isHanging: false);
        Apply(hook.Dark);
        hook.Empty();
        hook.Rearm();
    }

    /// <summary>Hints tell to hang the lamp here, or to take it along, unless it comes by itself.</summary>
    private void Point(Hook hook, bool isHanging)
    {
        SetHintDone(hook.HangHint, isHanging);
        SetHintDone(hook.TakeHint, !isHanging || Has(LampComesAlong));
    }

    /// <summary>Where the lamp can hang in a room. Its last step shows it empty, the one before shows the lamp.</summary>
    private sealed record Hook(
        OnPlayAnimation Spot, InteractionState Lit, InteractionState Dark, int HangHint, int TakeHint, string Hanging, string Taken)
    {
        /// <summary>The lamp can be dropped here again, and an empty hook says so.</summary>
        public void Rearm()
        {
            var steps = Spot.Animations;
            (steps.IsDone, steps.CurrentIndex) = (false, 0);
            steps.AnimationTypes.ForEach(step => step.IsDone = false);
            steps.AnimationTypes[0].Arm();
            steps.AnimationTypes[0].CanShowText = true;
        }

        public void Empty()
        {
            var steps = Spot.Animations.AnimationTypes;
            steps[^2].InteractionState.Revert();
            steps[^1].InteractionState.SetInteractionState();
            Spot.SetAnimationEndState(steps.Count - 1);
        }
    }
}
