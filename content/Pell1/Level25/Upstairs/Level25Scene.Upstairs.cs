/*
 * Furnishes the expedition store and the control room with air, things that answer a click and
 * small animations, and registers the looks of the items. Each room calls its puzzles from here.
 * In the control room their order counts: AtRedBox makes the daylight group that AtDesk brings to
 * the front and shows.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level25;

// The expedition store, where a small girl once packed herself, and the control room, which has waited for her thumb.
public sealed partial class Level25Scene
{
    private void Store()
    {
        Air(store, AirSounds.Wind, 0.3f);
        store.Area("dawn", StoreRoom.SkylightAt).Says("Pell_L25_Dawn");
        Dust(store, 560, 300, 640, 640);
        TiredGiraffe();
        store.Area("snowshoes", StoreRoom.SnowshoesAt).Says("Pell_L25_Snowshoes");
        store.Area("four cups", StoreRoom.CupsAt).Says(Line(34));
        store.Area(StoreRoom.Rucksack).Says("Pell_L25_Rucksack");
        store.Area(StoreRoom.Mats).Says("Pell_L25_Mats");
        store.Area(StoreRoom.Boat).Says("Pell_L25_Boat");
        store.Area(StoreRoom.Crate).Says("Pell_L25_Crate");
        store.Area(StoreRoom.Globe).Says("Pell_L25_Globe");
        AtLargestTrunk();
        AtWinch();
        AtSmallTrunk();
    }

    /// <summary>Eight trunks on top of each other. The uppermost would rather be left in peace.</summary>
    private void TiredGiraffe()
    {
        var eyes = Unlit(store.Part(StoreRoom.TowersEyes));
        var life = eyes.Object.Add<Animator>();
        // Equal start and end times make a jump: the eyes shut at 1.5 and open at 1.62, which is
        // the blink. They are dark again by 3.1, before the clip ends at 3.4.
        life.Clip("looks", 3.4f).Fade(eyes, 1, 0.25f, 0.35f).Fade(eyes, 0, 1.5f, 1.5f).Fade(eyes, 1, 1.62f, 1.62f).Fade(eyes, 0, 2.8f, 3.1f);
        store.Area("tower of trunks", StoreRoom.TowerAt).Says("Pell_L25_Giraffe").Sounds(UpstairsSounds.TowerSighs).Clicked.Calls(life.Play, "looks");
    }

    /// <summary>One lamp of the small town blinks, as a certain kitchen does.</summary>
    private void KitchenBlinks()
    {
        var kitchen = Unlit(control.Part(Level25.ControlRoom.Kitchen));
        var life = kitchen.Object.Add<Animator>();
        life.Entry = "blinks";
        var clip = life.Clip("blinks", 7).Looping();
        // Four blinks, 0.9 seconds apart, the first at 1 and the last dark by 4.36. The rest of
        // the 7 seconds is a pause before the loop starts over.
        for (var blink = 0; blink < 4; blink++)
            clip.Fade(kitchen, 1, 1 + blink * 0.9f, 1.12f + blink * 0.9f).Fade(kitchen, 0, 1.5f + blink * 0.9f, 1.66f + blink * 0.9f);
    }

    /// <summary>It is there, but nobody sees it yet.</summary>
    private static Thing Unlit(Thing thing)
    {
        // Only the opacity changes, so the object stays active and an animator on it can run. The
        // thing must have an Image, or this line throws.
        thing.Object.Get<Image>()!.Opacity = 0;
        return thing;
    }

    private void ControlRoom()
    {
        Air(control, AirSounds.Wind, 0.3f);
        control.Area("thirty letters", Level25.ControlRoom.LettersAt).Says("Pell_L25_Letters");
        var (chair, chairByDay) = (control.Area("chair", Level25.ControlRoom.ChairAt).Says("Pell_L25_HighChair"), control.Area("chair by day", Level25.ControlRoom.ChairAt).Says("Pell_L25_HighChair_Day").Hidden());
        KitchenBlinks();
        AtRedBox();
        // The chairs change with the step that raises the shutters, so the one by day comes with
        // the daylight.
        AtDesk().Hides(chair).Shows(chairByDay);
    }

    private void UpstairsItems()
    {
        Item(Notes, UpstairsFinds.Notes, turn: 16);
        Item(Strap, UpstairsFinds.Strap, turn: 20);
        Item(EmptyGun, UpstairsFinds.FlareGun(isLoaded: false), turn: -50);
        Item(Book, UpstairsFinds.SelasBook, turn: 24);
        Item(Thumbprint, UpstairsFinds.Thumbprint, turn: 8);
        Item(Cake, ControlClay.Cake, turn: 10);
        Item(RedBox, UpstairsFinds.RedBox, turn: 14);
    }
}
