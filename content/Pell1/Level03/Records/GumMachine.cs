/*
 * Wires the close view of the gum machine into the scene and builds the small set from which its
 * paintings come. Dropping the coin on the slot plays a clip that takes the button out of the
 * glass and brings up one that can be collected. The names given to Set in Build must match those
 * asked of View.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtGumMachine()
    {
        var gum = ZoomShot(29, records.Area("gum machine", 495, 530, 125, 285), GumMachine.Ground);
        var pay = StepsIn(21, gum);
        var inGlass = gum.Part(GumMachine.InTheGlass);
        // Hidden until the coin's clip makes it appear; shown earlier, the button could be taken
        // without paying.
        var last = gum.Collectable(ThreeEighths, GumMachine.Button).Hidden();
        pay.Drop(Coin, GumMachine.Slot).Says(Line(37)).Sounds(HouseSounds.GearTurns)
            .Plays(1.1f, clip => clip.Vanish(inGlass, 0.2f, 0.6f).Appear(last, 0.8f))
            .Completed.Says("Pell_L3_Gum");
    }
}

/// <summary>Sold out, but for a button.</summary>
internal sealed class GumMachine() : SmallSet(QuayLight.Records, centimetre: 12.2f, above: 8, far: 150)
{
    private static readonly GumMachine View = new();
    public static Painting Ground { get; } = View.Background("gum-machine");
    public static Painting Slot { get; } = View.Detail("gum-machine-slot");
    public static Painting InTheGlass { get; } = View.Part("gum-machine-in-the-glass");
    public static Painting Button { get; } = View.Part("gum-machine-button");

    /// <summary>
    /// Uses the room without its gum machine, or a blurred second one would stand behind this one.
    /// </summary>
    protected override void Behind(Painter p) => p.Blurred(RecordsRoom.WithoutGum, -860, -1040, 2.4f, 8);

    protected override void Build(Set set)
    {
        set.Put(OfficeMachines.GumMachine, 0, 38, 0);
        set.Named("gum-machine-slot", OfficeMachines.GumSlot, 0, 38, 0);
        set.Apart("gum-machine-in-the-glass", QuayThings.TurnButton(0.375f), 3, 0.4f, 2, 16, -26, 14, 0.9f);
        set.Apart("gum-machine-button", QuayThings.TurnButton(0.375f), 8, 20.6f, 15, -10, -14, scale: 0.9f);
    }
}
