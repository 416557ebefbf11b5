/*
 * Fills the laboratory: first the way back to the store and the spots that merely answer with a
 * remark or a clink, then the other places, each set up by a method of its own. The laboratory and
 * store fields must be set before this runs.
 */
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level16;

// Father's laboratory. He isn't here, but his bed is, and below it lie seven cards.
public sealed partial class Level16Scene
{
    private void Laboratory()
    {
        laboratory.Way("back to the fish store", store, 90, 286, 226, 500);
        laboratory.Area("jars", 700, 650, 370, 110).Says("Pell_L16_Jars");
        laboratory.Area("blackboard", 376, 204, 262, 170).Says(Line(45));
        laboratory.Area("swan's neck", 660, 130, 260, 270).Says("Pell_L16_Swan").Sounds(HouseSounds.GlassClink);
        laboratory.Area("washed flasks", 1180, 290, 250, 130).Says("Pell_L16_Flasks").Sounds(HouseSounds.GlassClink);
        laboratory.Area("rainbow", 1634, 230, 150, 430).Says("Pell_L16_Rainbow");
        laboratory.Area("rug", 950, 880, 510, 150).Says("Pell_L16_Rug");
        AtHatShelf();
        AtDeskDrawer();
        AtCoatStand();
        AtCupCabinet();
        UnderTheBunk();
        AtBench();
    }
}
