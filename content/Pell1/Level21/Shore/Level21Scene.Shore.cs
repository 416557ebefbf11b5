using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level21;

// The shore: the map against the sun, a shovel in two pieces, and a torch without a battery.
public sealed partial class Level21Scene
{
    private void Shore()
    {
        var (stranger, neighbour) = (Mountain("mountain from behind", Line(59)), Mountain("mountain of home", "Pell_L21_AllMyLife").Hidden());
        script.Home.Hides(stranger).Shows(neighbour);
        shore.Area(ShoreRoom.Crab).Says("Pell_L21_Crab");
        shore.Area(ShoreRoom.Anchor).Says("Pell_L21_Anchor");
        shore.Area(ShoreRoom.Gull).Says("Pell_L21_Gull");
        AtFlotsam();
        AtOldBoat();
        PoleAndBlade();
        AtSandCastle();
        AtDeckchair();
        AtThreeStones();
        AtIronHatch();
        shore.Part(ShoreRoom.Giggler).Says(Line(40)).Talks();        // he sits before it
    }

    private Thing Mountain(string name, string says) => shore.Area(name, 870, 250, 480, 230).Says(says).Refuses("Pell_L21_TheyKnowEachOther", Map);
}
