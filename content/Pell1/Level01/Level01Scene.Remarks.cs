/*
 * Makes parts of the rooms that only look useful clickable, each with a text key to answer with.
 * The rooms must exist before Remarks runs.
 */
namespace BrindleCove.Content.Pell1.Level01;

// What looks useful and isn't.
public sealed partial class Level01Scene
{
    /// <summary>All else lies over it.</summary>
    private void Remarks()
    {
        kitchen.ByLight.Area("front door", 160, 306, 110, 590).Says("Pell_L1_Inter_41");
        kitchen.ByLight.Area("dark painting", 1450, 180, 190, 150).Says("Pell_L1_Inter_42");
        kitchen.ByLight.Area("dresser", 1690, 220, 230, 680).Says("Pell_L1_Inter_43");
        attic.ByLight.Area("books", 160, 450, 125, 430).Says("Pell_L1_Inter_44");
        attic.ByLight.Area("tools", 680, 400, 220, 120).Says("Pell_L1_Inter_45");
        // Garage is a plain Background, not a DarkRoom, so its areas hang on it directly.
        garage.Area("tools", 422, 190, 218, 258).Says("Pell_L1_Inter_45");
        garage.Area("gate", 710, 134, 780, 640).Says("Pell_L1_Inter_46");
    }
}
