using BrindleCove.Engine;
using Pell_Common.LevelKit;

namespace Pell_Common;

/// <summary>Finds out what a click on a thing would do now, from all that the scene has bound to it.</summary>
internal sealed class Invitation(BaseLevelManager hub)
{
    /// <summary>What the pointer becomes over a thing: an arrow, if the thing only has something to say; none, if nothing comes of a click.</summary>
    public PointerLook? Of(SceneObject thing) =>
        Find(thing) is var look && look is PointerLook.Hand or PointerLook.Arrow && thing.Get<Talker>() is not null ? PointerLook.Speech : look;

    private PointerLook? Find(SceneObject thing)
    {
        if (thing.GetAbove<Board>() is { } board)
            return board.IsReady ? PointerLook.Hand : null;
        if (thing.GetAbove<BaseNumberSolving>() is { } padlock)
            return padlock.CanBePlayed && padlock.Object != thing ? PointerLook.Hand : null;
        if (thing.GetAbove<SmallGame>() is { } game)
            return game.IsReady ? PointerLook.Hand : null;
        if (thing.Get<PushButton>() is { IsOn: true, Answers: true } button && Of(button) is { } look)
            return look;
        if (thing.Get<IDragHandler>() is { } drag)
            return drag is ScrollView or BusyCover ? null : PointerLook.Hand;
        return HasWords(thing) ? PointerLook.Arrow : null;
    }

    private PointerLook? Of(PushButton button)
    {
        if (button.Get<Passage>() is { } passage)
            return passage.Look;
        if (Opens(hub.ZoomShotManager!.ZoomShots, button) || Opens(hub.InnerPanelManager!.InnerPanels, button))
            return PointerLook.Lens;
        if (hub.InventoryObjectManager!.InventoryObject.Exists(item => item.Collectables.Exists(piece => piece.TriggerButton == button && piece.CanClick))
            || hub.AnimationManager!.Animations.Exists(sequence => !sequence.IsDone && sequence.AnimationTypes.Exists(step => step.TriggerButton == button && step.CanClick)))
            return PointerLook.Hand;
        PointerLook? found = null;
        foreach (var call in button.Clicked.AuthoredCalls)
        {
            PointerLook? look = call.Target switch
            {
                // Who searches a picture finds things by himself.
                HiddenGameManager => call.Method.Name == nameof(HiddenGameManager.HiddenGameOpen) ? PointerLook.Lens : null,
                PuzzleManager => PointerLook.Lens,
                BaseDialogueManager => PointerLook.Speech,
                AudioSource or AudioManager or TapMotion or Animator => PointerLook.Arrow,
                BaseLevelManager when call.Method.Name == nameof(BaseLevelManager.Answer) => PointerLook.Arrow,
                _ => PointerLook.Hand,
            };
            if (look is null)
                return null;
            if (found is null || look > found)
                found = look;
        }
        return found;
    }

    private static bool Opens<T>(List<T> views, PushButton button) where T : CloseUp => views.Exists(view => view.TriggerButton == button && view.CanClick);

    private static bool HasWords(SceneObject thing)
    {
        foreach (var component in thing.Components)
        {
            if (component.IsOn && component is OnClickShowText { CanShowText: true } or OnClickShowMultipleTexts { CanShowText: true })
                return true;
            if (component.IsOn && ((component as AnimationController)?.Animations ?? (component as DropTarget)?.Animations)?.FindStep(step => step is { CanShowText: true, IsPlaceFree: true }) is not null)
                return true;
        }
        return false;
    }
}
