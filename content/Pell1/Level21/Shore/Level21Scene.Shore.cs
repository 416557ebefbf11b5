namespace BrindleCove.Content.Pell1.Level21;

// The shore: the map against the sun, a shovel in two pieces, and a torch without a battery.
public sealed partial class Level21Scene
{
    private void Shore()
    {
        shore.Area("mountain from behind", 870, 250, 480, 230).Says(Line(59)).Refuses("Pell_L21_TheyKnowEachOther", Map);
        AtFlotsam();
        AtOldBoat();
        PoleAndBlade();
        AtSandCastle();
        AtDeckchair();
        AtThreeStones();
        AtIronHatch();
        shore.Part(ShoreRoom.Giggler).Says(Line(40)).Talks();        // he sits before it
    }
}
