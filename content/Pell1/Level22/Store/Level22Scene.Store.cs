namespace BrindleCove.Content.Pell1.Level22;

// The store: four hundred tins before a doorway, and a fork-lift that only starts under somebody heavy.
public sealed partial class Level22Scene
{
    private void Store()
    {
        Air(store, TinSounds.Settling);
        store.Way("back to the switch room", switches, TinCity.WayBackAt.Left, TinCity.WayBackAt.Top, TinCity.WayBackAt.Width, TinCity.WayBackAt.Height);
        store.Area("signpost", 612, 470, 174, 84).Says("Pell_L22_Street", "Pell_L22_Street_1");
        AtForkLift();
        AtLoadTable();
        AtKeyCabinet();
        AtChainHoist();
        AtSpiceBarrel();
        AtToolLocker();
        AtOilCage();
        store.Collectable(Peas, TinCity.Peas);
    }
}
