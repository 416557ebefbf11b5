using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using BrindleCove.Game.Interface;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_1;

namespace BrindleCove.Content.Pell1.Level01;

// The kitchen: the first light, the tonic, the lift and the way down to the cellar.
public sealed partial class Level01Scene
{
    private Thing recipeRoll = null!, tilesButton = null!, lever = null!, upperButton = null!, cellarStairs = null!;
    private Puzzle tiles = null!;
    private Solving lineLock = null!, liftCode = null!;

    private void Kitchen()
    {
        UmbrellaStand();
        WallCupboard();
        Lantern();
        Sideboard();
        DryingRack();
        Alcove();
        HarbourPainting();
        CellarDoor();

        script.DetectWhetherObjectDragAndReuse = Hook(kitchen, Level01Paintings.KitchenHook, Level01Paintings.KitchenLamp, Level01Paintings.KitchenChandelier, script.BG1LightIsthere, script.BG1LightNotThere);
        kitchen.Hang.Started.Calls(script.BG1LampOneHasDroppedFirst);
        kitchen.Hang.Completed.Calls(script.BG1DroppedLamp);
        kitchen.HungLamp.Clicked.Calls(script.BG1LampOneHasColleted);
        Sequence(21, kitchen.Bulb).Automatic().Plays(1.2f, clip => clip.Fade(kitchen.Bulb.Object, 0, until: 0).Fade(kitchen.Bulb.Object, 1, ease: Ease.OutElastic));
        TapDecoration<TapandPlay_1>(kitchen.ByLight.Part(Level01Paintings.KitchenPan), ShakeEffect.ShakeRotation, HouseSounds.MetalClang);
        TapDecoration<TapandPlay_1>(kitchen.ByLight.Part(Level01Paintings.KitchenTeapot), ShakeEffect.Shakeposition, HouseSounds.GlassClink);
    }

    private void UmbrellaStand()
    {
        var stand = ZoomShot(0, kitchen.ByMoon.Area("umbrella stand", 250, 640, 110, 260), Level01Paintings.UmbrellaStand);
        stand.Opened.Calls(script.BG1MaskhasOpend);
        stand.Collectable(Mask, Level01Paintings.UmbrellaStandMask);
        script.ShowGlowIndication.Add(Sparkle(kitchen.ByMoon, 305, 730).Object);
    }

    /// <summary>Two shutters with a hollow between them that waits for the mask.</summary>
    private void WallCupboard()
    {
        var coatShutter = kitchen.ByLight.Shutter(Level01Paintings.KitchenCoatShutter);
        var shelfShutter = kitchen.ByLight.Shutter(Level01Paintings.KitchenShelfShutter);
        var maskInWall = kitchen.ByLight.Part(Level01Paintings.KitchenMask).Hidden();
        var niche = CoatNiche();
        var shelf = Shelf();
        script.ShowGlowIndication.AddRange([Sparkle(kitchen.ByMoon, 475, 420).Hidden().Object, Sparkle(kitchen.ByMoon, 800, 350).Hidden().Object]);

        Sequence(0, kitchen.ByMoon.Area("hollow", 560, 300, 140, 160)).Drop(Mask).Says("Pell_L1_Inter_0").Sounds(HouseSounds.LockOpens)
            .Plays(1.4f, clip => clip.Appear(maskInWall, until: 0.3f).Raise(coatShutter, 0.4f).Raise(shelfShutter, 0.4f).At(0.4f, Sound(HouseSounds.GearTurns).Play))
            .Hides(coatShutter, shelfShutter).Shows(maskInWall, niche, shelf)
            .Started.Calls(script.BG1MaskHasDroped);
    }

    private ZoomShot CoatNiche()
    {
        var niche = ZoomShot(1, kitchen.ByMoon.Area("coat niche", 400, 240, 150, 420).Hidden(), Level01Paintings.CoatNiche);
        niche.Opened.Calls(script.BG1RackHasOpened);
        var lantern = niche.Collectable(DeadLantern, Level01Paintings.CoatNicheLantern).Hidden();
        var folded = niche.Part(Level01Paintings.CoatNicheCoatOpen).Hidden();
        var coat = niche.Part(Level01Paintings.CoatNicheCoatShut);
        Sequence(1, niche).Click(coat).Sounds(HouseSounds.Cloth)
            .Plays(0.5f, clip => clip.Show(lantern.Holder.Object).Vanish(coat).Appear(folded))
            .Hides(coat).Shows(folded, lantern);
        return niche;
    }

    private ZoomShot Shelf()
    {
        var shelf = ZoomShot(2, kitchen.ByMoon.Area("shelf", 710, 240, 180, 230).Hidden(), Level01Paintings.KitchenShelf);
        shelf.Opened.Calls(script.BG1ShelfHasopened);
        shelf.Collectable(Screwdriver, Level01Paintings.KitchenShelfScrewdriver);
        shelf.Collectable(OilCan, Level01Paintings.KitchenShelfOilCan);
        shelf.Collectable(Battery, Level01Paintings.KitchenShelfBattery);
        return shelf;
    }

    private void Lantern()
    {
        var panel = Container(0, DeadLantern, Level01Paintings.LanternPanel);
        var battery = Sequence(2, panel).Drop(Battery, Level01Paintings.LanternPanelDead).Says("Pell_L1_Inter_54").Sounds(HouseSounds.LockNotch);
        var dead = panel.Part(Level01Paintings.LanternPanelDead);
        var inHatch = panel.Part(Level01Paintings.LanternPanelBattery).Hidden();
        var lamp = Empties(DeadLantern, panel.Collectable(Lamp, Level01Paintings.LanternPanelLamp).Hidden());
        battery.Plays(1.1f, clip => clip.Appear(inHatch, until: 0.25f).Appear(lamp, 0.5f).At(0.5f, Sound(HouseSounds.LampOn).Play))
            .Hides(dead, inHatch).Shows(lamp);
    }

    // ---- by light

    private void Sideboard()
    {
        var open = kitchen.ByLight.Part(Level01Paintings.KitchenSideboardOpen).Hidden();
        var sideboard = ZoomShot(3, kitchen.ByLight.Area("sideboard", 560, 640, 260, 230), Level01Paintings.Sideboard).Shows(open);
        sideboard.Area("sugar bowl", 825, 510, 230, 195).Says("Pell_L1_Sugar");
        sideboard.Collectable(Hawthorn, Level01Paintings.SideboardHawthorn);
        sideboard.Collectable(Fuse, Level01Paintings.SideboardFuse);
    }

    /// <summary>It hangs across the gate of the lift.</summary>
    private void DryingRack()
    {
        var gate = kitchen.ByMoon.Area("lift", 1210, 300, 210, 560).Hidden();
        var folded = kitchen.ByLight.Part(Level01Paintings.KitchenDryingRackFolded).Hidden();
        var hanging = kitchen.ByLight.Part(Level01Paintings.KitchenDryingRack);
        var blocked = kitchen.ByLight.Area("blocked lift", 1210, 500, 210, 360).Says("Pell_L1_Inter_31");
        var rack = ZoomShot(4, kitchen.ByLight.Area("drying rack", 1215, 330, 200, 170), Level01Paintings.DryingRack).Hides(hanging, blocked).Shows(folded, gate);
        rack.Collectable(Hawthorn, Level01Paintings.DryingRackHawthorn);
        Lift(gate);
    }

    /// <summary>Below, a lever that needs no power; above, the way to the workshop, behind a code.</summary>
    private void Lift(Thing gate)
    {
        var lift = ZoomShot(26, gate, Level01Paintings.Lift);
        lift.Part(Level01Paintings.LiftLeverUp);
        lever = lift.Over(Level01Paintings.LiftLeverUp);
        script.liftOn_s = [LiftTo(attic: true), LiftTo(attic: false)];
        lever.Clicked.Calls(script.liftOn_s[0].ChangeBG);

        var (light, alive) = (lift.Part(Level01Paintings.LiftKeypadLit).Hidden(), lift.Part(Level01Paintings.LiftButtonLit).Hidden());
        var dead = lift.Area("dead button", 700, 150, 130, 130).Says("Pell_L1_Inter_19");
        upperButton = lift.Area("upper button", 700, 150, 130, 130).Hidden();
        upperButton.Clicked.Calls(script.liftOn_s[1].ChangeBG);

        var view = ZoomShot(11, lift.Area("keypad", 440, 100, 240, 110).Hidden(), Level01Paintings.LiftKeypad);
        var keypad = new LiftKeypad();
        liftCode = Riddle(1, view, keypad).Lacks("Pell_L1_NoCode_Lift");
        liftCode.Manager.OnSolvingCompleted.Calls(script.BG1Solving1HasCopmpleted);
        keypad.Board.OnSideClueViewed.Calls(Hub.AddCustomStringToSaveData, "BG1NumSolvingSideHintViewd");
        script.numberSolving1 = script.Numbersolving2 = rules.BG1Solving1Num = keypad.Board;
        script.puzzleBg1TriggerOff = view.Trigger.Object;
        script.TurnOnAllLights.Shows(light, view);
        script.SolvingNumberSolved.Hides(light, dead).Shows(alive, upperButton);
    }

    private const float RideSeconds = 1.7f;

    private LiftOn_1 LiftTo(bool attic)
    {
        var lift = script.Object.AddChild(attic ? "lift to the attic" : "lift to the workshop").Add<LiftOn_1>();
        (lift.LevelManager, lift.isecond, lift.Animator) = (Hub, attic, lift.Object.Add<Animator>());
        Ride(lift.Animator.Clip("0", RideSeconds), up: true);
        Ride(lift.Animator.Clip("1", RideSeconds), up: false);
        return lift;
    }

    /// <summary>The shaft passes by, in front of the room that the player comes to.</summary>
    private void Ride(AnimationClip clip, bool up)
    {
        const float Way = 480, Arrival = RideSeconds - 0.4f;
        var shaft = Shaft;
        clip.Show(shaft).Fade(shaft, 1, until: 0).Move(shaft, new(0, up ? Way : -Way), until: 0)
            .Move(shaft, new(0, up ? -Way : Way), 0, Arrival, Ease.InOutSine).Fade(shaft, 0, Arrival).Hide(shaft, RideSeconds)
            .At(0, Sound(HouseSounds.GearTurns).Play).At(0.8f, Sound(HouseSounds.GearTurns).Play).At(Arrival, Sound(HouseSounds.MetalClang).Play);
    }

    private SceneObject Shaft
    {
        get
        {
            var canvas = Below("lift shaft", LevelLayer.Backgrounds);
            if (canvas.Child("wall") is { } known)
                return known;
            var wall = canvas.Put<Image>("wall").Sized(4 * LiftShaft.Width, 4 * LiftShaft.Height);
            wall.Picture = Use(Level01Paintings.LiftShaft);
            wall.Object.Hide();
            return wall.Object;
        }
    }

    /// <summary>Desk and stove, behind a shutter that something in the junk cupboard holds down.</summary>
    private void Alcove()
    {
        var shutter = kitchen.ByLight.Part(Level01Paintings.KitchenAlcoveShutter).Says("Pell_L1_Inter_32");
        var desk = WritingDesk();
        RecipeSheet();
        TinBoxFromTheAttic();
        var stove = Stove();
        script.HiddenGameCompleted.Hides(shutter).Shows(desk, stove);
    }

    private ZoomShot WritingDesk()
    {
        var desk = ZoomShot(5, kitchen.ByLight.Area("writing desk", 1035, 560, 140, 300).Hidden(), Level01Paintings.WritingDesk);
        Reads(41, desk.Area("letter", 810, 490, 160, 130), "Pell_L1_Letter_Desk");
        var recipe = desk.Collectable(Recipe, Level01Paintings.WritingDeskRecipe).Hidden();
        var flap = desk.Shutter(Level01Paintings.WritingDeskFlap);
        Sequence(3, desk).Click(flap).Sounds(HouseSounds.DrawerOpen)
            .Plays(0.8f, clip => clip.Show(recipe.Holder.Object).Raise(flap)).Hides(flap).Shows(recipe);
        return desk;
    }

    private void RecipeSheet()
    {
        var panel = InnerPanel(6, Recipe, Level01Paintings.RecipePanel);
        var sheet = panel.Part(Level01Paintings.RecipePanelSheet).Hidden();
        Letter(sheet, "Pell_L1_Recipe", by: TextStyles.OldHand, width: 450);
        recipeRoll = panel.Part(Level01Paintings.RecipePanelFolded).Sounds(HouseSounds.Paper);
        var unfold = panel.Object.Add<Animator>();
        unfold.Clip("unfold", 0.6f).Vanish(recipeRoll).Appear(sheet).Hide(recipeRoll.Object, at: 0.6f);
        recipeRoll.Clicked.Calls(unfold.Play, "unfold").Calls(script.BG1InnerFileHasViewd);
    }

    private void TinBoxFromTheAttic()
    {
        var box = Container(3, TinBox, Level01Paintings.TinBoxPanel);
        var unscrew = Sequence(4, box).Drop(Screwdriver, Level01Paintings.TinBoxPanelLid).Says("Pell_L1_Inter_7").Sounds(HouseSounds.GearTurns);
        var herb = Empties(TinBox, box.Collectable(Hawthorn, Level01Paintings.TinBoxPanelHawthorn).Hidden());
        var fuse = box.Collectable(Fuse, Level01Paintings.TinBoxPanelFuse).Hidden();
        herb.Below(fuse);
        var lid = box.Part(Level01Paintings.TinBoxPanelLid);
        Thing[] holes = [.. TinBoxPanel.Screws.Select(at => box.Part(Level01Paintings.ScrewHole, at.X - Level01Paintings.ScrewHole.Width / 2, at.Y - Level01Paintings.ScrewHole.Height / 2).Hidden())];
        var tool = box.Part(Level01Paintings.ScrewdriverAtWork, 0, 0).Hidden();
        tool.Object.Box!.MovePivot(new(0.5f, 1));
        unscrew.Plays(3, clip =>
        {
            clip.Show(tool.Object);
            for (var i = 0; i < holes.Length; i++)
            {
                var (start, (x, y)) = (i * 0.6f, TinBoxPanel.Screws[i]);
                clip.Move(tool.Object, new(x, -y), start, start + (i == 0 ? 0 : 0.15f)).Turn(tool.Object, 30, start, start)
                    .Turn(tool.Object, 62, start + 0.15f, start + 0.3f).Turn(tool.Object, 30, start + 0.3f, start + 0.45f).Appear(holes[i], start + 0.45f, start + 0.5f)
                    .At(start + 0.1f, Sound(HouseSounds.LockNotch).Play);
                clip.Vanish(holes[i], 2.6f);
            }
            clip.Vanish(tool, 2.4f, 2.5f).Show(herb.Holder.Object).Show(fuse.Holder.Object).Vanish(lid, 2.6f);
        }).Hides([lid, tool, .. holes]).Shows(fuse, herb);
    }

    private ZoomShot Stove()
    {
        var spot = kitchen.ByLight.Group("stove spot");
        var tonic = kitchen.ByLight.Part(Level01Paintings.KitchenTonic).Hidden();
        var stove = ZoomShot(7, spot.Area("stove", 850, 560, 180, 300).Hidden(), Level01Paintings.Stove);
        var range = stove.Group("range");
        var (pipe, pot) = (range.Over(Level01Paintings.StoveValveWheel), range.Spot("pot", 560, 300, 520, 420));
        var wheel = stove.Part(Level01Paintings.StoveValveWheel).Hidden();
        var water = stove.Part(Level01Paintings.StoveWater).Hidden();
        Thing[] sprigs = [stove.Part(Level01Paintings.StoveSprig1).Hidden(), stove.Part(Level01Paintings.StoveSprig2).Hidden(), stove.Part(Level01Paintings.StoveSprig3).Hidden()];
        var steam = stove.Part(Level01Paintings.StoveSteam).Hidden();

        var brewing = Sequence(31, range, inOrder: true);
        brewing.Drop(ValveWheel, pipe).Later().Says("Pell_L1_Inter_4").Sounds(HouseSounds.GearTurns)
            .Plays(1.4f, clip => clip.Appear(wheel, until: 0.2f).Spin(wheel.Object, -180, 0.3f, 1).Appear(water, 0.9f).At(0.9f, Sound(HouseSounds.WaterDrop).Play))
            .Shows(wheel, water).SaysFirst("Pell_L1_Inter_4").Refuses("Pell_L1_Inter_3");
        for (var i = 0; i < 2; i++)
            AddSprig(i);
        AddSprig(2).Hides(spot).Shows(steam, tonic).ThenCloses(1.2f).Started.Calls(script.ShowTaskOneCompleted);
        return stove;

        Step AddSprig(int i) => brewing.Drop(Hawthorn, pot).Says("Pell_L1_Inter_53").Sounds(HouseSounds.WaterDrop).Plays(0.5f, clip => clip.Appear(sprigs[i])).Shows(sprigs[i]);
    }

    /// <summary>The clue for the lift. Its tiles can be put in order once its lamp is on.</summary>
    private void HarbourPainting()
    {
        var lamp = kitchen.ByLight.Part(Level01Paintings.KitchenPictureLamp).Hidden();
        var inOrder = kitchen.ByLight.Part(Level01Paintings.KitchenHarbourOrdered).Hidden();
        var view = ZoomShot(6, kitchen.ByLight.Area("painting", 1450, 180, 190, 150).Hidden(), Level01Paintings.HarbourPicture);
        script.TurnOnAllLights.Shows(lamp, view);
        script.FXinFirstBG = [Dust(kitchen.ByLight, 1545, 255, 190, 150).Hidden().Object];
        script.TurnOnAllLights.objectsToShow.AddRange(script.FXinFirstBG);

        var mixed = view.Part(Level01Paintings.HarbourPictureMixed);
        var harbour = view.Part(Level01Paintings.HarbourPictureOrdered).Hidden();
        tilesButton = view.Over(Level01Paintings.HarbourPictureMixed);
        tiles = Puzzle(2, tilesButton, Level01Paintings.HarbourPicture, new PictureTiles()).Tips("Pell_L1_Hint_Tiles", "Pell_L1_Hint_Tiles_2", PuzzleTips.UpperRow, PuzzleTips.WholeHarbour)
            .AgainstTheClock(seconds: 180, script.ChallengeCameselected);
        tiles.Manager.OnPuzzleCompleted.Calls(script.BG1PuzzleHasCompleted);
        tiles.Manager.OnPuzzleClosed.Calls(script.BG1AfterPuzzleFXHide);
        script.ChallengeScript = tiles.Limits;
        script.PuzzleHasCompleted.Hides(mixed, tilesButton).Shows(harbour, inOrder);
    }

    private void CellarDoor()
    {
        cellarStairs = LeadsOn(kitchen.ByMoon.Way("cellar stairs", cellar.Room, 1450, 380, 190, 480), 180).Sounds(HouseSounds.Footstep1).Hidden();
        cellarStairs.Clicked.Calls(script.FloorChangeBTN);
        var openInRoom = kitchen.ByLight.Part(Level01Paintings.KitchenCellarDoorOpen).Hidden();
        var shutterInRoom = kitchen.ByLight.Part(Level01Paintings.KitchenCellarShutter);
        var door = ZoomShot(25, kitchen.ByLight.Area("cellar door", 1450, 380, 190, 480), Level01Paintings.CellarDoor);
        var winder = Sequence(22, door);
        var plate = ZoomShot(12, door.Area("line lock", 340, 270, 390, 290).Hidden(), Level01Paintings.LineLock);
        var open = door.Part(Level01Paintings.CellarDoorOpen).Hidden();
        var shutter = door.Shutter(Level01Paintings.CellarDoorShutter);
        var crank = door.Part(Level01Paintings.CellarDoorCrank).Hidden();

        winder.Drop(Crank, Level01Paintings.CellarDoorCrank).Says("Pell_L1_Inter_5").Sounds(HouseSounds.GearTurns)
            .Plays(2, clip => clip.Appear(crank, until: 0.2f).Spin(crank.Object, -540, 0.2f).Raise(shutter, 0.3f).At(0.9f, Sound(HouseSounds.GearTurns).Play))
            .Hides(shutter, shutterInRoom).Shows(crank, plate);
        winder.Automatic().Sounds(HouseSounds.DoorOpen).Plays(0.9f, clip => clip.Appear(open))
            .Hides(door, plate).Shows(open, openInRoom, cellarStairs).ThenCloses(0.6f);

        var board = new LineLock();
        lineLock = Riddle(2, plate, board, tips: 1);
        lineLock.Manager.CanShowSolvingCanvas = true;
        lineLock.Manager.OnSolvingOpened.Calls(script.OpenSolvingTutorialCanvasDelayed);
        lineLock.Manager.OnSolvingSideHint.Calls(Hub.AddCustomStringToSaveData, "BG1Solving2SideHintHasViewd");
        lineLock.Manager.OnSolvingCompleted.Calls(script.BG1Solving2HasCompleted);
        board.Board.sideHintEvent.Calls(script.BG2Solving2IssidehintHasviewd);
        (script.L1S2_Manager, script.SolvingManager1, rules.BG1Solving2) = (board.Board, lineLock.Manager, lineLock.Manager);
    }
}
