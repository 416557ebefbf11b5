/*
 * Sets up the car's hidden-object search and its locked glove box. SearchTheCar creates the parts
 * and nine finds, splits the finds by their place in the list, gives the script the objects it
 * switches, and then prepares the hints; GloveBox, called in between, lets the key open the box by
 * drag or by click. The order of the Group calls is the order of the list, and the split, the
 * icons and the key's hint depend on it.
 */
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;

namespace BrindleCove.Content.Pell1.Level02;

// The search in Oriska's car. Three of its nine things lie in the glove box, whose key lies behind the umbrella.
public sealed partial class Level02Scene
{
    /// <summary>
    /// The first six finds, places 0 to 5, lie in the open; places 6 to 8 are the key ring, pencil
    /// and pen.
    /// </summary>
    private const int KeyHint = 10, InGloveBox = 6;

    private void SearchTheCar()
    {
        var search = Search(1, "HiddenGameCompleted", carSeat, InsideCar.Ground);
        script.hiddenGameManager = search.Manager;
        var open = search.Part(InsideCar.GloveOpen).Hidden();
        var shut = search.Part(InsideCar.GloveShut);
        search.Group(
            (InsideCar.Glasses, InsideCar.Icons[0], "Glass"), (InsideCar.Cup, InsideCar.Icons[1], "Cup"), (InsideCar.Bottle, InsideCar.Icons[2], "WaterBottle"),
            (InsideCar.Lotion, InsideCar.Icons[3], "Sanitizer"), (InsideCar.Headphones, InsideCar.Icons[4], "HeadPhone"));
        var home = search.Over(InsideCar.SmallKey);
        var key = search.Part(InsideCar.SmallKey).Hidden();
        var near = search.Part(InsideCar.GloveNear).Hidden();
        search.Group(
            (InsideCar.Umbrella, InsideCar.Icons[5], "Umberlla"), (InsideCar.KeyRing, InsideCar.Icons[6], "KeyChain"),
            (InsideCar.Pencil, InsideCar.Icons[7], "Pencil"), (InsideCar.Pen, InsideCar.Icons[8], "Pen"));

        var finds = search.Manager.HiddenGameObjects;
        foreach (var find in finds[..InGloveBox])
            find.HiddenGameObject!.Get<PushButton>()!.Clicked.Calls(script.EnableKeyForHiddengame);
        // Runs to the end of the list, so a find grouped after the pen would be hidden too and
        // counted among the script's Inside.
        foreach (var find in finds[InGloveBox..])
            find.HiddenGameObject!.Hide();
        (script.DrawEnbale, script.DrawDisable, script.hiddenDraw, script.keyForHiddenGame) = (open.Object, shut.Object, near.Object, key.Object);
        script.Inside = [.. finds[InGloveBox..].Select(find => find.HiddenGameObject!)];
        GloveBox(shut.Object, key.Touchable().Object, home.Object);

        var hints = search.Manager.BaseHiddenGameHintManager!;
        // The right side is worked out before anything is assigned, so both values start from the
        // old number and the shift is not added twice.
        foreach (var clue in hints.HintClueObjects)
            (clue.UniqueID, clue.OrderIDs) = (clue.UniqueID + FirstNumber, [clue.UniqueID + FirstNumber]);
        hints.FinalPos.Add(shut.Object);
        // Added after the loop, so KeyHint stays 10 while the others are shifted.
        hints.HintClueObjects.Insert(InGloveBox, new() { Name = "key", UniqueID = KeyHint, Button = key.Button, HintType = HintType.Custom, DirectCollectID = 0, OrderIDs = [KeyHint] });
        search.Completed.Calls(script.CollectitemFromHiddenGame);
    }

    private void GloveBox(SceneObject box, SceneObject key, SceneObject home)
    {
        var drag = key.Add<HiddenObjectItemDrag>();
        (drag.CanDrag, drag.HiddenObjectItemImage, drag.HiddenObjectItemInitialPosition) = (true, key.Get<Image>(), home);
        box.Get<Image>()!.TakesHits = true;
        var area = script.dropArea = box.Add<HiddenObjectItemDropArea>();
        (area.HiddenObjectItemDrag, area.Animations.Name) = (drag, "glove box");
        var opens = new AnimationType { UniqueID = FirstNumber, Name = "opens", AnimationTriggerType = AnimationTriggerType.DragDrop, CanDragDrop = true };
        area.Animations.AnimationTypes.Add(opens);
        // Dropping the key and clicking it must end alike, so these two calls are repeated for the
        // key's button below.
        opens.OnStarted.Calls(script.CompleteKeyDrag).Calls(Sound(HouseSounds.KeyInLock).Play);
        key.Get<PushButton>()!.Clicked.Calls(script.CompleteKeyDrag).Calls(Sound(HouseSounds.KeyInLock).Play);
    }
}
