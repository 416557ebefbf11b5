/*
 * Lays out the kitchen and ties its events to the level script. Kitchen places the spots that
 * merely answer with a line, calls one method for each richer place, and then connects the hanging
 * lamp and two things that react to a tap. WallCupboard and Alcove follow one pattern: what lies
 * behind a shutter is built at once but kept back, and a drop or a script event later hides the
 * shutter and shows it. The fields carry things that are made here or in AtLift.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using Pell_Common.LevelKit;
using Pell_Common.Pell_Level_1;

namespace BrindleCove.Content.Pell1.Level01;

// The kitchen: the first light, the tonic, the lift and the way down to the cellar.
public sealed partial class Level01Scene
{
    /// <summary>
    /// The null! merely quiets the compiler. wayByCar is empty until Kitchen has set it, and lever,
    /// upperButton and liftCode until AtLift has run, so nothing may read them earlier.
    /// </summary>
    private Thing recipeRoll = null!, tilesButton = null!, lever = null!, upperButton = null!, wayByCar = null!, cellarStairs = null!;
    private Puzzle tiles = null!;
    private Solving lineLock = null!, liftCode = null!;

    private void Kitchen()
    {
        kitchen.ByLight.Area("front door", 160, 306, 110, 590).Says("Pell_L1_Inter_41");
        // Covers the same rectangle as the front door above, with another line. It starts hidden
        // so that the two don't compete for the click.
        wayByCar = kitchen.ByLight.Area("front door in the morning", 160, 306, 110, 590).Says("Pell_L1_ByCar").Hidden();
        kitchen.ByLight.Area("dark painting", 1450, 180, 190, 150).Says("Pell_L1_Inter_42");
        kitchen.ByLight.Area("apples", 1380, 930, 220, 150).Says("Pell_L1_Apples");
        kitchen.ByLight.Area("dresser", 1690, 220, 230, 390).Says("Pell_L1_Inter_43");
        kitchen.ByLight.Area("dresser drawers", 1680, 610, 240, 290).Says("Pell_L1_Drawers");
        kitchen.ByLight.Area("boots", 394, 668, 158, 190).Says("Pell_L1_Boots");
        kitchen.ByLight.Area("cocoa", 1730, 600, 90, 76).Says("Pell_L1_Cocoa");
        kitchen.ByLight.Area("wall clock", 305, 284, 74, 74).Says("Pell_L1_WallClock");
        kitchen.ByLight.Area("window", 990, 160, 208, 316).Says("Pell_L1_Window");
        kitchen.ByLight.Area("pans", 1216, 145, 204, 130).Says("Pell_L1_Pans");
        kitchen.ByLight.Area("bread", 696, 582, 96, 56).Says("Pell_L1_Bread");
        kitchen.ByLight.Area("rug", 590, 920, 765, 118).Says("Pell_L1_Rug");
        AtUmbrellaStand();
        WallCupboard();
        Lantern();
        AtSideboard();
        AtDryingRack();
        Alcove();
        AtHarbourPicture();
        AtCellarDoor();

        script.DetectWhetherObjectDragAndReuse = Hook(kitchen, KitchenRoom.Hook, KitchenRoom.Lamp, KitchenRoom.Chandelier,
            script.BG1LightIsthere, script.BG1LightNotThere);
        kitchen.Hang.Started.Calls(script.BG1LampOneHasDroppedFirst);
        kitchen.Hang.Completed.Calls(script.BG1DroppedLamp);
        kitchen.HungLamp.Clicked.Calls(script.BG1LampOneHasColleted);
        // The first fade sets the bulb to nothing at once, and the second brings it back over the
        // clip's 1.2 s. Without the first there would be no rise to see.
        StepsOn(21, kitchen.Bulb).Automatic()
            .Plays(1.2f, clip => clip.Fade(kitchen.Bulb, 0, until: 0).Fade(kitchen.Bulb, 1, ease: Ease.OutElastic));
        TapDecoration<TapandPlay_1>(kitchen.ByLight.Part(KitchenRoom.Pan).Says("Pell_L1_Pans"), ShakeEffect.ShakeRotation, HouseSounds.MetalClang);
        TapDecoration<TapandPlay_1>(kitchen.ByLight.Part(KitchenRoom.Teapot).Says("Pell_L1_Teapot"), ShakeEffect.Shakeposition,
            HouseSounds.GlassClink);
    }

    /// <summary>Two shutters with a hollow between them that waits for the mask.</summary>
    private void WallCupboard()
    {
        var coatShutter = kitchen.ByLight.Shutter(KitchenRoom.CoatShutter);
        var shelfShutter = kitchen.ByLight.Shutter(KitchenRoom.ShelfShutter);
        var maskInWall = kitchen.ByLight.Part(KitchenRoom.Mask).Hidden();
        // While the cupboard is shut, these two areas answer for the shutters in moonlight. They
        // form one group so that the mask step can remove them in one go.
        var shut = kitchen.ByMoon.Group("shut cupboard");
        foreach (var shutter in new[] { KitchenRoom.CoatShutter, KitchenRoom.ShelfShutter })
            shut.Area(shutter.Name, shutter.Area).Says("Pell_L1_MaskFirst");
        // Both places have to exist before the step below, which names them in Shows.
        var niche = AtCoatNiche();
        var shelf = AtKitchenShelf();
        script.ShowGlowIndication.AddRange(
            [Sparkle(kitchen.ByMoon, 475, 420).Hidden(), Sparkle(kitchen.ByMoon, 800, 350).Hidden()]);

        // The mask is in the wall by 0.3 s, and at 0.4 s both shutters begin to rise with the
        // sound of gears. Hides and Shows then settle the open state: shutters and their moonlight
        // answers gone, niche and shelf open. The script hears of the drop when the step starts,
        // not when the clip ends.
        StepsOn(0, kitchen.ByMoon.Area("hollow", 560, 300, 140, 160).SaysAfterwards("Pell_L1_MaskHome")).Drop(Mask).Says("Pell_L1_Inter_0")
            .Sounds(HouseSounds.LockOpens)
            .Plays(1.4f, clip => clip.Appear(maskInWall, until: 0.3f).Raise(coatShutter, 0.4f).Raise(shelfShutter, 0.4f)
                .At(0.4f, Sound(HouseSounds.GearTurns).Play))
            .Hides(coatShutter, shelfShutter, shut).Shows(niche, shelf)
            .Started.Calls(script.BG1MaskHasDroped);
    }

    /// <summary>Desk and stove, behind a shutter that something in the junk cupboard holds down.</summary>
    private void Alcove()
    {
        // Until HiddenGameCompleted fires, the shutter answers with its line. Desk and stove are
        // kept in variables because that event has to reveal them.
        var shutter = kitchen.ByLight.Part(KitchenRoom.AlcoveShutter).Says("Pell_L1_Inter_32");
        var desk = AtWritingDesk();
        RecipeSheet();
        TinBoxFromTheAttic();
        var stove = AtStove();
        script.HiddenGameCompleted.Hides(shutter).Shows(desk, stove);
    }
}
