namespace Pell_Common;

/// <summary>Plays the sequences of a level and remembers which steps were played.</summary>
public sealed class AnimationManager : SequencePlayer
{
    public List<Animations> Animations = [];

    // ---- set-up and restore, by the hub

    public void SetUpAnimationManager()
    {
        foreach (var sequence in Animations)
        {
            foreach (var step in sequence.AnimationTypes.Where(step => step.AnimationTriggerType == AnimationTriggerType.Clicking))
            {
                step.TriggerButton?.Clicked.Add(() => StepClicked(sequence, step));
                step.TriggerButton?.Object.GetOrAdd<PulledButton>();
            }
            sequence.AnimationsControllerScript?.SetUp(this, sequence);
        }
        Hub.OnZoomShotFullyOpened += PlayWhatIsShown;
        foreach (var view in Hub.CloseUps)
            view.Closed.Add(PlayWhatIsShown);
    }

    /// <summary>
    /// Shows everything as the played steps have left it, without a word. A step that was left while it played has its
    /// consequences now, as soon as the level has started.
    /// </summary>
    public void LoadAnimationSaveData()
    {
        var data = SaveManager.LevelData;
        foreach (var played in data.JSONCompletedAnimationTypesID)
        {
            foreach (var id in played.values)
                Restore(FindAnimations(played.key), FindAnimationTypes(played.key, id));
        }
        // Only with all its steps: two sequences may have had the same number when the level was left.
        foreach (var id in data.completedAnimationsID)
            if (FindAnimations(id) is { } sequence && sequence.AnimationTypes.TrueForAll(step => step.IsDone))
                sequence.IsDone = true;
        if (data.JSONRunningAnimationTypesID.Count > 0)
            After(0, CompleteWhatWasLeft);
    }

    private static void Restore(Animations? sequence, AnimationType? step)
    {
        if (sequence is null || step is null)
            return;
        step.IsDone = true;
        step.SetCompletedState();
        sequence.CurrentIndex++;
        sequence.ShowEndOf(step);
        // A step that was left while it played leads on when it is completed, and not a second time before.
        if (step.DoNextOnComplete == DoNextOnComplete.CanDoNextAnim && !IsPlaying(sequence, step))
            sequence.StepAfter(step)?.Arm();
    }

    /// <summary>Or did when the level was left.</summary>
    private static bool IsPlaying(Animations sequence, AnimationType step) =>
        SaveManager.LevelData.JSONRunningAnimationTypesID.Holds(sequence.UniqueID, step.UniqueID);

    private void CompleteWhatWasLeft()
    {
        foreach (var left in SaveManager.LevelData.JSONRunningAnimationTypesID.ToArray())
        {
            foreach (var id in left.values.ToArray())
            {
                if (FindAnimations(left.key) is not { } sequence || FindAnimationTypes(left.key, id) is not { } step)
                    continue;
                if (step.IsSetPiece && sequence.Animator is { Object.IsShown: true })
                    PlayAgain(sequence, step);
                else
                    Complete(sequence, step);
            }
        }
    }

    /// <summary>It was recorded when it began, and has its consequences already. So only its clip plays, and what follows waits for that.</summary>
    private void PlayAgain(Animations sequence, AnimationType step)
    {
        var play = new object();
        Hub.Block(play, LevelCover.Animation);
        var seconds = sequence.PlayClip(step);
        Hub.Film(seconds);
        After(seconds, () =>
        {
            step.SetCompletedState();
            Hub.Free(play, LevelCover.Animation);
            Complete(sequence, step);
        });
    }

    // ---- playing

    /// <summary>Plays a step now, or lets it play when its thing is looked at next. Step -1 is the one whose id is the current index.</summary>
    public void PlayAnimation(int animationUniqueID, int animationTypeUniqueID, bool PlayNow)
    {
        if (FindAnimations(animationUniqueID) is not { } sequence)
            return;
        var id = animationTypeUniqueID == -1 ? sequence.CurrentIndex : animationTypeUniqueID;
        if (FindAnimationTypes(animationUniqueID, id) is not { } step)
            return;
        if (!PlayNow)
            step.CanPlay = true;
        else if (!sequence.IsDone)
            Play(sequence, step);
    }

    /// <summary>Plays the step of a thing that waits to be looked at.</summary>
    public void PlayAutomatic(Animations sequence)
    {
        if (sequence.FindStep(step => step.CanPlay) is { } step)
            Play(sequence, step);
    }

    private void StepClicked(Animations sequence, AnimationType step)
    {
        // Whoever touches again what is still on its way means no second step.
        if (step.CanClick && !IsPlaying(sequence, step) && !sequence.IsDone && (!sequence.FollowOrder || IsItsTurn(sequence, step)))
            Play(sequence, step);
    }

    /// <summary>Switches side by side are pressed in any order. What waits for a thing comes first.</summary>
    private static bool IsItsTurn(Animations sequence, AnimationType step) =>
        sequence.AnimationTypes.TakeWhile(other => other != step).All(other => other.IsDone || other.CanClick);

    /// <summary>A close-up was opened, or the player looks up from it: what waits there is looked at, and whatever else is seen around it.</summary>
    private void PlayWhatIsShown()
    {
        foreach (var sequence in Animations)
        {
            if (sequence.AnimationsControllerScript is { Object.IsShown: true })
                PlayAutomatic(sequence);
        }
    }

    protected override void Record(Animations sequence, AnimationType step)
    {
        Hub.ProgressManager!.SetProgressPercent();
        var data = SaveManager.LevelData;
        data.JSONCompletedAnimationTypesID.AddOnce(sequence.UniqueID, step.UniqueID);
        data.JSONRunningAnimationTypesID.AddOnce(sequence.UniqueID, step.UniqueID);
        if (sequence.CurrentIndex == sequence.AnimationTypes.Count)
            data.completedAnimationsID.AddOnce(sequence.UniqueID);
        Hub.Save();
    }

    protected override void Complete(Animations sequence, AnimationType step)
    {
        SaveManager.LevelData.JSONRunningAnimationTypesID.Remove(sequence.UniqueID, step.UniqueID);
        Hub.Save();
        base.Complete(sequence, step);
    }

    // ---- finding and switching steps

    public Animations? FindAnimations(int uniqueID) => Animations.Find(sequence => sequence.UniqueID == uniqueID);
    public Animations? FindAnimations(string AnimName) => Animations.Find(sequence => sequence.Name == AnimName);

    public AnimationType? FindAnimationTypes(int animationUniqueID, int animationTypeUniqueID) =>
        FindAnimations(animationUniqueID)?.AnimationTypes.Find(step => step.UniqueID == animationTypeUniqueID);

    public AnimationType? FindAnimationTypes(int animationUniqueID, string animationTypeName) =>
        FindAnimations(animationUniqueID)?.AnimationTypes.Find(step => step.Name == animationTypeName);

    public AnimationType? FindAnimationTypes(string animationName, int animationTypeUniqueID) =>
        FindAnimations(animationName)?.AnimationTypes.Find(step => step.UniqueID == animationTypeUniqueID);

    public AnimationType? FindAnimationTypes(string animationName, string animationTypeName) =>
        FindAnimations(animationName)?.AnimationTypes.Find(step => step.Name == animationTypeName);

    /// <summary>The place of a step in its sequence; -1 if there is none.</summary>
    public int FindAnimationTypeIndex(int animationUniqueID, int animationTypeUniqueID) =>
        FindAnimations(animationUniqueID)?.AnimationTypes.FindIndex(step => step.UniqueID == animationTypeUniqueID) ?? -1;

    public void SetFollowOrder(int animationUniqueID, bool newValue) => FindAnimations(animationUniqueID)?.FollowOrder = newValue;

    public void SetCanPlay(int animationUniqueID, int animationTypeUniqueID, bool newValue) =>
        FindAnimationTypes(animationUniqueID, animationTypeUniqueID)?.CanPlay = newValue;

    public void SetCanDragDrop(int animationUniqueID, int animationTypeUniqueID, bool newValue) =>
        FindAnimationTypes(animationUniqueID, animationTypeUniqueID)?.CanDragDrop = newValue;

    public void SetCanClick(int animationUniqueID, int animationTypeUniqueID, bool newValue) =>
        FindAnimationTypes(animationUniqueID, animationTypeUniqueID)?.CanClick = newValue;

    public void SetCanShowText(int animationUniqueID, int animationTypeUniqueID, bool newValue) =>
        FindAnimationTypes(animationUniqueID, animationTypeUniqueID)?.CanShowText = newValue;

    public void SetCanShowMultipleText(int animationUniqueID, int animationTypeUniqueID, bool newValue) =>
        FindAnimationTypes(animationUniqueID, animationTypeUniqueID)?.ShowMultipleText = newValue;
}
