using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level23;

// The foot of the cliff: a hoist without a floor, a wheel, a rope, and somebody to pull.
public sealed partial class Level23Scene
{
    /// <summary>The farthest places first: they lie behind each other.</summary>
    private void Cliff()
    {
        cliff.Way("to the clearing", clearing, 1640, 470, 180, 290);
        cliff.Way("to the cage", cage, 1006, 430, 104, 260);
        cliff.Area("soup boat", 560, 332, 62, 52).Says("Pell_L23_SoupBoat");
        cliff.Area("sign with a snowflake", 928, 598, 108, 66).Says("Pell_L23_SnowSign");
        cliff.Area("sign with an oak leaf", 1564, 660, 118, 66).Says("Pell_L23_OakSign");
        AtOldBoat();
        AtFelledLime();
        AtWillow();
        AtHoist();
        AtGrindstone();
        AtStump();
        InTheUndergrowth();
        InTheParcel();
        InTheBark();
        Air(cliff, AirSounds.Sea, 0.45f);
    }

    private void CliffItems()
    {
        Item(Knife, CliffFinds.Knife, turn: 40);
        Item(Hook, CliffFinds.Hook, turn: 10);
        Item(Crank, CliffFinds.Crank.Seen(76, 14));
        Item(Parcel, CliffFinds.Parcel);
        Item(Bark, CliffFinds.Bark.Seen(52, 24), turn: -14);
        Item(Bast, CliffFinds.Bast, turn: 16);
        Item(Rods, CliffFinds.Rods, turn: 24);
        Item(Nettles, CliffFinds.Nettles);
        Item(Mushrooms, CliffFinds.Mushrooms);
    }
}
