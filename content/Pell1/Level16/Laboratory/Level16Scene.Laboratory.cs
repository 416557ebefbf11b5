namespace BrindleCove.Content.Pell1.Level16;

// Father's laboratory. He isn't here, but his bed is, and below it lie seven cards.
public sealed partial class Level16Scene
{
    private void Laboratory()
    {
        laboratory.Way("back to the fish store", store, 90, 286, 226, 500);
        laboratory.Area("blackboard", 376, 204, 262, 170).Says(Line(45));
        AtHatShelf();
        AtDeskDrawer();
        AtCoatStand();
        AtCupCabinet();
        UnderTheBunk();
        AtBench();
    }
}
