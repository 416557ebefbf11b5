/*
 * Sets up the hold as a place to visit: its sound, the way up, dust and the areas that answer with
 * words. Hold then calls AtSlippers, AtStowagePlan and AtLocker, which add the close views and
 * their steps.
 */
namespace BrindleCove.Content.Pell1.Level15;

// The hold: quiet cargo before a rack of rockets, and a locker that counts nods.
public sealed partial class Level15Scene
{
    private void HoldBar()
    {
        // The same ToyCrate is what AtSlippers lets the player collect, so bar and close view show
        // one model.
        Item(ToyCrate, HoldThings.ToyCrate);
        Item(Rocket, HoldThings.Rocket, turn: 20);
    }

    private void Hold()
    {
        Air(hold, QuietSounds.Snoring);
        LeadsOn(hold.Way("up the ladder", library, 210, 60, 160, 800), 0);
        Dust(hold, 760, 160, 480, 760);
        hold.Area("sleeper in a hammock", 340, 600, 480, 200).Talks().Says(Line(28), "Pell_L15_Sleeper", "Pell_L15_Sleeper_2", Line(28)).Refuses(Line(28));
        hold.Area("empty cages", 1330, 150, 480, 660).Says(Line(55));
        hold.Area("bales", 820, 670, 200, 170).Says("Pell_L15_Bales");
        hold.Area("cocoa on a barrel", 1100, 680, 155, 245).Says("Pell_L15_Cocoa");
        hold.Area("bucket with a towel", 855, 905, 145, 130).Says("Pell_L15_Bucket");
        hold.Area("net of pillows", 1180, 30, 170, 220).Says("Pell_L15_Pillows");
        AtSlippers();
        AtStowagePlan();
        AtLocker();
    }
}
