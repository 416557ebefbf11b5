/*
 * Builds the chain of finds in the cellar that ends with the padlock key. The knife from the tool
 * drawer opens the food tin from the coal scuttle, and the dog food lures the dog off a bolt; wash
 * tub and barrel hold the other two. With all three in the brass box, the riddle of the strips
 * comes up, and the key lies behind the plate. KeySide calls the methods that build this, except
 * Biscuit, which must have run before it. NoUse serves the saw's side as well.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common;

namespace BrindleCove.Content.Pell1.Level01;

// One way to get the padlock off: its key, in a brass box with three bolts. Biscuit lies on the third one.
public sealed partial class Level01Scene
{
    private const int KeySideSteps = 90;
    /// <summary>
    /// Positions in the AudioClips that Biscuit fills, so the order there must stay bark first,
    /// whine second.
    /// </summary>
    private const int HappyBark = 0, Whine = 1;

    /// <summary>
    /// The dog as the cellar shows it, before and after its meal. Biscuit sets both; DogBasket
    /// hands them to its last step while it builds it, so they would still be null if Biscuit came
    /// later.
    /// </summary>
    private Thing dogAsleep = null!, dogFed = null!;
    private Solving signStrips = null!;

    private void KeySide()
    {
        var answers = cellar.ByLight.Group("nothing that cuts");
        var things = cellar.ByLight.Group("key things");
        CoalAndNiche(things);
        ToolDrawer(things);
        DogBasket(things);
        // This sets a new list, while CutterSide only adds to it. If CutterSide ran first, its
        // answers would be lost here.
        script.CutterWay = [things.Object];
        // NoUse looks the zooms up by number, so it has to follow the methods that make them. The
        // dog basket, 27, is not among them.
        script.KeySideWay.Add(NoUse(answers, _ => "Pell_L1_Inter_40", 19, 20, 21, 22, 24));
        OpenFoodTin();
        BrassBoxWithKey();
    }

    /// <summary>What isn't wanted yet, or only on the other way, says so instead of being opened.</summary>
    private SceneObject NoUse(Place answers, Func<int, string> text, params int[] zooms)
    {
        // The answer starts as a box of 1 by 1 and then takes size and offset from the zoom's
        // trigger, so that a place is measured in one spot only: for zoom 19 it becomes the 150 by
        // 150 of the coal scuttle. The answers share one group, which is returned so that they can
        // be switched together.
        foreach (var zoom in zooms)
        {
            var (thing, box) = (Zoom(zoom).Trigger.Object, answers.Area($"no use {zoom}", 0, 0, 1, 1).Says(text(zoom)).Object.Box!);
            (box.Size, box.Offset) = (thing.Box!.Size, thing.Box.Offset);
        }
        return answers.Object;
    }

    private void Biscuit()
    {
        dogAsleep = cellar.ByLight.Part(Level01Paintings.BiscuitAsleep).Talks().Says("Pell_L1_Inter_17");
        dogAsleep.Clicked.Calls(script.DogIntractionSoundAdd, Whine);
        dogFed = cellar.ByLight.Part(Level01Paintings.BiscuitFed).Talks().Hidden();
        dogFed.Clicked.Calls(script.DogIntractionSoundAdd, HappyBark);
        // The player of the sounds is a child of the room's parent and not of the room, so the
        // room must already have been put in its place.
        script.level1Audiomanger = cellar.Room.Object.Parent!.AddChild("dog").Add<AudioManager>();
        script.level1Audiomanger.AudioClips = [Use(DogSounds.HappyBark), Use(DogSounds.Whine)];
    }

    private void CoalAndNiche(Place things)
    {
        var niche = ZoomShot(24, things.Area("wall niche", 420, 600, 120, 120), Level01Paintings.WallNiche);
        niche.Collectable(BrassBox, Level01Paintings.WallNicheBrassBox);
        // Made after the group with the niche, the sack lies over it and answers first. Looking
        // into the coal scuttle takes it away.
        var sack = cellar.ByLight.Part(Level01Paintings.CellarCoalSack).Says("Pell_L1_Inter_38");
        ZoomShot(19, things.Area("coal scuttle", 400, 760, 150, 150), Level01Paintings.CoalScuttle).Hides(sack)
            .Collectable(FoodTin, Level01Paintings.CoalScuttleFoodTin);
    }

    private void ToolDrawer(Place things)
    {
        var drawer = ZoomShot(20, things.Area("tool drawer", 600, 520, 190, 120), Level01Paintings.ToolDrawer);
        var knife = drawer.Collectable(TinKnife, Level01Paintings.ToolDrawerTinKnife).Hidden();
        var shut = drawer.Part(Level01Paintings.ToolDrawerShut);
        // The knife is shown at once and without a fade, because it lies under the front of the
        // drawer, which is still vanishing. Barrel and brass box do the same with what they hold.
        Sequence(11, drawer).Click(shut).Sounds(HouseSounds.DrawerOpen).Plays(0.6f, clip => clip.Show(knife.Holder.Object).Vanish(shut)).Hides(shut).Shows(knife);
    }

    /// <summary>Washboard and barrel lid stand around it until tub and barrel were looked at.</summary>
    private void DogBasket(Place things)
    {
        var basket = ZoomShot(27, things.Area("dog basket", 730, 740, 220, 180), Level01Paintings.DogBasket);
        basket.Opened.Calls(script.DogFoodHasDropedOutAndCome);
        // Two areas of the basket's own size lie over it, and each goes with its obstacle: the
        // board's when the tub is opened, the lid's when the barrel is. The basket can be reached
        // only when both are gone, in whatever order. While both are there, the lid's lies on top
        // and speaks.
        var (behindBoard, behindLid) = (Behind("Pell_L1_Inter_48"), Behind("Pell_L1_Inter_49"));
        var washboard = Whines(cellar.ByLight.Part(Level01Paintings.CellarWashboard).Says("Pell_L1_Inter_48"));
        var lid = Whines(cellar.ByLight.Part(Level01Paintings.CellarBarrelLid).Says("Pell_L1_Inter_49"));
        var tub = ZoomShot(21, things.Area("wash tub", 560, 700, 160, 170), Level01Paintings.WashTub).Hides(washboard, behindBoard);
        Foam(tub);
        tub.Collectable(Bolt, Level01Paintings.WashTubBolt);
        Barrel(ZoomShot(22, things.Area("barrel", 960, 650, 150, 230), Level01Paintings.Barrel).Hides(lid, behindLid));

        var steps = Sequence(14, basket);
        var bolt = basket.Collectable(Bolt, Level01Paintings.DogBasketBolt).Hidden();
        var lying = basket.Part(Level01Paintings.DogBasketLying).Talks().Says("Pell_L1_Inter_17");
        lying.Clicked.Calls(script.DogIntractionSoundAdd, Whine);
        var (food, eating) = (basket.Part(Level01Paintings.DogBasketFood).Hidden(), basket.Part(Level01Paintings.DogBasketEating).Hidden());
        var bowl = basket.Over(Level01Paintings.DogBasketFood);
        // The first step is a tap on the empty bowl: the dog stirs by 1.5 degrees and lies as
        // before. The tap area then goes and leaves the same spot to the drop of the food.
        steps.Click(bowl).Sounds(HouseSounds.MetalClang).Plays(0.5f, clip => clip.Turn(lying.Object, 1.5f, until: 0.2f).Turn(lying.Object, 0)).Hides(bowl);
        steps.Drop(DogFood, Level01Paintings.DogBasketFood).Says("Pell_L1_Inter_17").Sounds(HouseSounds.GlassClink)
            .Plays(0.4f, clip => clip.Appear(food)).Shows(food).ThenNext();
        // Follows the drop by itself, through ThenNext. The bolt is shown at 0.4 seconds, just as
        // the dog above it starts to fade; the eating dog comes at 0.6, before the lying one is
        // gone at 0.9. The food lasts until 4 and the bark follows at 4.2, within the 5 seconds.
        // The dog in the cellar changes in the same step.
        steps.Automatic().Plays(5, clip => clip.Vanish(lying, 0.4f, 0.9f).Show(bolt.Holder.Object, 0.4f).Appear(eating, 0.6f, 1.1f)
                .Vanish(food, 2.5f, 4).At(4.2f, script.DogIntractionSoundAdd, HappyBark))
            .Hides(lying, food, dogAsleep).Shows(eating, bolt, dogFed)
            .Started.Calls(script.ShowDogAfterEat);

        Thing Behind(string text) => Whines(cellar.ByLight.Area("before the dog", 730, 740, 220, 180).Says(text));

        Thing Whines(Thing before)
        {
            before.Clicked.Calls(script.DogIntractionSoundAdd, Whine);
            return before;
        }
    }

    private void Barrel(ZoomShot barrel)
    {
        var bolt = barrel.Collectable(Bolt, Level01Paintings.BarrelBolt).Hidden();
        var aside = barrel.Part(Level01Paintings.BarrelLidAside).Hidden();
        var lid = barrel.Part(Level01Paintings.BarrelLid);
        Sequence(15, barrel).Click(lid).Sounds(HouseSounds.DrawerShut)
            .Plays(0.6f, clip => clip.Show(bolt.Holder.Object).Vanish(lid).Appear(aside)).Hides(lid).Shows(aside, bolt);
    }

    private void OpenFoodTin()
    {
        var tin = Container(9, FoodTin, Level01Paintings.FoodTinPanel);
        var cut = Sequence(16, tin).Drop(TinKnife, Level01Paintings.FoodTinPanelShut).Says("Pell_L1_Inter_13").Sounds(HouseSounds.MetalClang);
        var open = tin.Part(Level01Paintings.FoodTinPanelOpen).Hidden();
        var food = Empties(FoodTin, tin.Collectable(DogFood, Level01Paintings.FoodTinPanelFood).Hidden());
        // Made last, so that the shut tin covers the open one and the food until the knife is
        // used.
        var shut = tin.Part(Level01Paintings.FoodTinPanelShut);
        cut.Plays(0.9f, clip => clip.Vanish(shut, 0.4f).Appear(open, 0.4f).Appear(food, 0.4f)).Hides(shut).Shows(open, food);
    }

    /// <summary>Its plate turns when all bolts are in, and shows the strips behind.</summary>
    private void BrassBoxWithKey()
    {
        var box = Container(11, BrassBox, Level01Paintings.BrassBoxPanel);
        box.Opened.Calls(script.BG3SolvingHasInnerOpened);
        var steps = Sequence(20, box);
        var key = Empties(BrassBox, box.Collectable(PadlockKey, Level01Paintings.BrassBoxPanelKey).Hidden());
        // Plate and bolts share a group, so that the bolts vanish with the plate in the last step.
        var plate = box.Group("plate");
        plate.Part(Level01Paintings.BrassBoxPanelPlate);
        foreach (var look in new[] { Level01Paintings.BrassBoxPanelBolt1, Level01Paintings.BrassBoxPanelBolt2, Level01Paintings.BrassBoxPanelBolt3 })
        {
            var bolt = plate.Part(look).Hidden();
            steps.Drop(Bolt, look).Says("Pell_L1_Inter_14").Sounds(HouseSounds.LockNotch).Plays(0.4f, clip => clip.Appear(bolt)).Shows(bolt)
                .Started.Calls(script.BG3InnerTapDropCount);
        }
        // Must stay between the drops and the automatic steps: at this point the sequence holds
        // just the three drops, and further down the list would take in the other two steps as
        // well.
        script.TapHideObjects = [.. steps.Steps.Select(step => step.Thing.Object)];

        var strips = InnerPanel(12, null, Level01Paintings.SignStripsPanel);
        strips.Record.InnerPanelHintID = 87;        // who comes here is still busy with the box
        // The clip is empty: it only gives the gears 0.9 seconds to sound before the strips open.
        steps.Automatic().Sounds(HouseSounds.GearTurns).Plays(0.9f, _ => { }).ThenOpens(strips);
        steps.Automatic().Sounds(HouseSounds.LockOpens).Plays(0.8f, clip => clip.Vanish(plate).Show(key.Holder.Object)).Hides(plate).Shows(key);

        var board = new SignStrips();
        signStrips = Riddle(3, strips, board, tips: 3);
        signStrips.Manager.CanShowSolvingCanvas = true;
        signStrips.Manager.OnSolvingSideHint.Calls(Hub.AddCustomStringToSaveData, "BG3InnerSolvingSideHintHasViewd");
        signStrips.Manager.OnSolvingCompleted.Calls(script.BG3InnerSolvingHasCompleted);
        (script.CylinderSolving, script.ManagerBG3InnerSolving, rules.BG3InnerSolving) = (board.Board, signStrips.Manager, signStrips.Manager);
    }
}
