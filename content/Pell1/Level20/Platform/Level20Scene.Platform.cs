namespace BrindleCove.Content.Pell1.Level20;

// The platform: an engine that wants to go home, a conductor of tin, and a machine that has Velmira's ticket ready.
public sealed partial class Level20Scene
{
    private void Platform()
    {
        Air(platform, PlatformSounds.Air);
        platform.Way("up to the hall", hall, 190, 380, 150, 400);
        platform.Area("suitcase and umbrella", PlatformRoom.LeftBehind).Says("Pell_L20_LeftBehind", "Pell_L20_LeftBehind_1");
        AtSignalCabinet();
        AtLamp();
        AtCrate();
        AtDrinksMachine();
        AtSignal();
        AtToolBox();
        AtRoster();
        AtBoardOfTrains();
        AtGuardsLocker();
        AtIronDoor();
        platform.Area(PlatformRoom.PaySign).Says(Line(64), "Pell_L20_NobodyAsked");
        AtTicketMachine();
        AtConductor();        // he stands before it
    }
}
