/*
 * Wires up the room at the back door: the way to the cellar, two areas that speak, and teeth to
 * collect. The glove cabinet and the iron door have methods of their own, called from here. The
 * last step trades a click on Button for a tooth.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level10;

// An iron door, and the teeth of its key.
public sealed partial class Level10Scene
{
    /// <summary>
    /// The null! only quiets the compiler: heights is null until AtKeyMachine has run.
    /// </summary>
    private Solving gloves = null!, heights = null!;

    private void BackDoor()
    {
        LeadsOn(backDoor.Way("back to the cellar", cellar, 90, 190, 270, 650), 90);
        Dust(backDoor, 500, 150, 900, 800);
        backDoor.Area("boiler", 1530, 380, 290, 480).Says("Pell_L10_Boiler");
        backDoor.Area("bottles", 200, 860, 300, 160).Says("Pell_L10_Bottles");
        AtDoormat();
        backDoor.Collectable(Tooth, BackDoorRoom.ToothOnTheLamp);

        AtGloveCabinet();

        AtIronDoor();

        // All night he has been asked nicely.
        var button = backDoor.Part(BackDoorRoom.ButtonInTheUmbrellaStand);
        // This picture and the tooth start hidden, because the click below brings them in while
        // Button fades.
        var gives = backDoor.Part(BackDoorRoom.ButtonGives).Talks().Says("Pell_L10_ButtonGave").Hidden();
        var fourth = backDoor.Collectable(Tooth, BackDoorRoom.ToothInHisHand).Hidden();
        StepsOn(36, backDoor.Group("asking Button")).Click(button.Talks())
            .Plays(0.7f, clip => clip.Fade(button, 0, 0.3f, 0.5f).Appear(gives, 0.3f, 0.6f).Appear(fourth, 0.5f))
            .Hides(button).Started.Says(Line(64));
    }
}
