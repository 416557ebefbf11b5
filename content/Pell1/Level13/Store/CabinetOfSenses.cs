/*
 * Opens the cabinet with its key and gives out five flasks. AtCabinetOfSenses makes the flasks
 * hidden, and one step shows them, changes doors for flaps and updates the store. CabinetOfSenses
 * models the cabinet and paints one flask for each sense.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level13;

public sealed partial class Level13Scene
{
    private void AtCabinetOfSenses()
    {
        var (open, coloured) = (store.Part(StoreRoom.CabinetOpen).Hidden(), store.Part(StoreRoom.LightOnTheDrawers).Hidden());
        var cabinet = ZoomShot(2, store.Area("cabinet of senses", 618, 380, 330, 380), CabinetOfSenses.Ground);
        var unlock = StepsIn(1, cabinet);
        var flaps = cabinet.Part(CabinetOfSenses.Flaps).Hidden();
        // The items are matched to the paintings by place alone, so this list must keep the order
        // of Senses.All. They become Things to fit in one list with the store's parts further
        // down.
        var flasks = new[] { GreenFlask, BlueFlask, YellowFlask, ChilliFlask, PinkFlask }
            .Select((flask, i) => (Thing)cabinet.Collectable(flask, CabinetOfSenses.Flasks[i]).Hidden()).ToArray();
        store.FromAfar(618, 362, width: 333, flasks);
        var doors = cabinet.Part(CabinetOfSenses.Doors);
        unlock.Drop(CabinetKey, CabinetOfSenses.Doors).Says(Line(0)).Sounds(HouseSounds.LockOpens)
            .Plays(1.1f, clip =>
            {
                foreach (var flask in flasks)        // they have stood there all the time
                    clip.Show(flask);
                // The flaps come in from 0.5 s with the sound, and the doors go from 0.6, so the
                // two overlap and the cabinet is not without either.
                clip.At(0.5f, Sound(HouseSounds.DoorOpen).Play).Appear(flaps, 0.5f, 0.8f).Vanish(doors, 0.6f, 0.9f);
            }).Shows([open, coloured, .. flasks]);
    }
}

/// <summary>Five flasks on green felt, one for each sense.</summary>
internal sealed class CabinetOfSenses() : SmallSet(LabLight.Store, centimetre: 9, above: 5, far: 230)
{
    private static readonly CabinetOfSenses View = new();
    public static Painting Ground { get; } = View.Background("cabinet-of-senses");
    public static IReadOnlyList<Painting> Flasks { get; } = [.. Senses.All.Select(sense => View.Part(NameOf(sense)))];
    public static Painting Flaps { get; } = View.Part("flaps-of-the-senses");
    public static Painting Doors { get; } = View.Part("doors-of-the-senses");

    protected override void Behind(Painter p) => p.Blurred(StoreRoom.Ground, -1230, -1060, 2.4f);

    /// <summary>
    /// Flasks and Build both take their names from here, so they cannot drift apart. The invariant
    /// form keeps the name the same under any language setting.
    /// </summary>
    private static string NameOf(Sense sense) => $"flask-for-the-{sense}".ToLowerInvariant();

    protected override void Build(Set set)
    {
        const float ground = 132;
        set.Put(StoreFurniture.CabinetBody, 0, ground, -20);
        set.Apart("flaps-of-the-senses", StoreFurniture.CabinetFlaps, 0, ground, -20);
        // The index picks the compartment, so the order of Senses.All also decides where each
        // flask stands.
        foreach (var (i, sense) in Senses.All.Index())
            set.Apart(NameOf(sense), LabGlass.Flask(sense), StoreFurniture.Compartment(i), ground - StoreFurniture.CompartmentFloor, -10, scale: 1.5f);
        set.Apart("doors-of-the-senses", StoreFurniture.CabinetDoors, 0, ground, -20);
    }
}
