namespace BrindleCove.Content.Pell1.Level16;

// The boiler hut: it shares a chimney with the house, and a closet with a fitter who talked to doors.
public sealed partial class Level16Scene
{
    private void BoilerHut()
    {
        hut.Way("back to the ice", front, 222, 390, 200, 290);
        hut.Area("dry wood", 232, 680, 170, 110).Says("Pell_L16_DryWood");
        hut.Area("bucket", 350, 785, 115, 110).Says("Pell_L16_Bucket");
        AtFrostedWindow();
        AtLocker();
        AtSoupPot();
        AtGrate();
        AtChimneyFlap();
        hut.Area(BoilerHutRoom.Cat).Talks().Says("Pell_L16_Cat").Refuses("Pell_L16_Cat").Refuses("Pell_L16_OneNostril", Fish, Breakfast);
        AtCloset();
        Air(hut, StationSounds.Boiler);
        Flickers(hut.Part(BoilerHutRoom.Glow));
    }
}
