/*
 * Furnishes the treasury: click areas with their remarks, the puzzles of the room, and the beam
 * that must reach the glass case by way of two stands. Treasury calls the set-up methods one after
 * another, and what is added later lies in front. Light joins both stands to the case without
 * counting what is solved: the shut case and its shutters come in pairs, and each stand removes
 * its own half.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;

namespace BrindleCove.Content.Pell1.Level12;

// One beam of light, which two mirrors lead to a glass case. In the case a book, in the book a recipe, in the chest a lamp that
// can't burn it.
public sealed partial class Level12Scene
{
    /// <summary>
    /// The null! only quiets the compiler. These are null until the set-up assigns them, so nothing
    /// may read them earlier.
    /// </summary>
    private Thing beetle = null!, bookCover = null!, firstCorner = null!, secondCorner = null!;
    private Solving chestLock = null!;

    private void Treasury()
    {
        backToStacks = LeadsOn(treasury.Way("back to the stacks", stacks, 196, 260, 130, 500), 90);
        treasury.Area("bust without a nose", 1440, 230, 100, 180).Says(Line(22), "Pell_L12_NoNose");
        treasury.Area("globe in its rings", 840, 240, 290, 230).Says("Pell_L12_Rings");
        treasury.Area("stand for a coat", 1446, 420, 110, 210).Says("Pell_L12_CoatStand");
        treasury.Area("sugar bowl", 736, 566, 78, 82).Says("Pell_L12_SugarBowl").Sounds(HouseSounds.GlassClink);
        treasury.Area("shield", 1220, 636, 114, 116).Says("Pell_L12_Shield").Sounds(HouseSounds.MetalClang);
        treasury.Area("crate with an arrow", 720, 630, 134, 134).Says("Pell_L12_ThisWayUp");
        AtDarkroomDoor();
        AtSmallWindow();
        AtGeneral();
        AtShipsLamp();
        AtArmour();
        AtShowcase();
        AtBeetleCabinet();
        Light();
        DustyGlass();
        AtGloveBox();
        AtGramophone();
        AtBookPress();
        AtChest();
        TheBook();
        // Before all that stands behind them.
        treasury.Area("stopped clock", 450, 790, 92, 92).Says("Pell_L12_StoppedClock");
        treasury.Area("books on their steps", 662, 770, 104, 130).Says("Pell_L12_QuietBooks").Sounds(HouseSounds.Paper);
        treasury.Area("suitcase with a sock", 1504, 800, 170, 120).Says("Pell_L12_SockLooksOut").Sounds(HouseSounds.Cloth);
    }

    /// <summary>From the slit to the first mirror, to the second, to the case. Whichever is ready first waits for the
    /// other.</summary>
    private void Light()
    {
        // The open case lies lowest, then its contents, then the shut case. Hiding what is on top
        // is what opens it.
        treasury.Part(TreasuryRoom.CaseOpen);
        var inTheCase = treasury.Group("in the glass case");
        var uncovered = treasury.Group("book without velvet").Hidden();
        var onCushion = uncovered.Part(TreasuryRoom.BookOnItsCushion);
        // Two equal pictures, one for each stand. With only the second stand solved, secondShut is
        // gone and firstShut still keeps the case closed.
        var (firstShut, secondShut) = (treasury.Part(TreasuryRoom.CaseShut), treasury.Part(TreasuryRoom.CaseShut));
        var (noMirror, mirrorIn) =
            (treasury.Part(TreasuryRoom.FirstStandEmpty), treasury.Part(TreasuryRoom.FirstStandMirror).Hidden());
        var (covered, bare) =
            (treasury.Part(TreasuryRoom.SecondStandCovered), treasury.Part(TreasuryRoom.SecondStandMirror).Hidden());
        // The third beam sits inside this group. If the second stand is solved first, third is
        // switched on but stays unseen with its hidden group, until the first stand shows both.
        var second = treasury.Group("beam to the second stand").Hidden();
        Dawns(second.Part(TreasuryRoom.SecondBeam));
        var third = Dawns(second.Part(TreasuryRoom.ThirdBeam)).Hidden();

        foreach (var x in new[] { 352, 1120 })
            treasury.Area($"mirror in its place at {x}", x, 446, 150, 310).Says("Pell_L12_MirrorStays", "Pell_L12_MirrorStays_2");

        // Has to return two shutters at least: index 0 goes with the first stand, index 1 with the
        // second.
        var shutters = AtGlassCase(onCushion, uncovered, inTheCase);
        AtFirstStand().Hides(shutters[0], firstShut, noMirror).Shows(second, mirrorIn).ThenCloses();
        AtSecondStand(covered, bare).Hides(shutters[1], secondShut).Shows(third).ThenCloses();
    }

    /// <summary>Light that comes up once somebody looks.</summary>
    private static Thing Dawns(Thing light)
    {
        var dawn = light.Object.Add<Animator>();
        // Must equal the name of the clip below.
        dawn.Entry = "dawns";
        // Set to 0 at once, dark until 0.7, full at 1.8 seconds: the rise itself takes 1.1.
        dawn.Clip("dawns", 1.8f).Fade(light, 0, until: 0).Fade(light, 1, 0.7f, 1.8f, Ease.InOutSine);
        return light;
    }
}
