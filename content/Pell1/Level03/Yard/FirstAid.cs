/*
 * Sets up the first-aid cupboard in the yard as a close-up: a click on its door uncovers the
 * syringe and the spirit. The FirstAid class models the cupboard and offers door, open door and
 * contents as separate pictures, which the scene method shows or hides.
 */
using System.Numerics;
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtFirstAid()
    {
        var cupboard = ZoomShot(0, yard.Area("first-aid cupboard", 924, 324, 122, 150), FirstAid.Ground);
        var open = StepsIn(0, cupboard);
        var openInRoom = yard.Part(YardRoom.FirstAidOpen).Hidden();
        // Both finds stay hidden behind the shut door until the opening step shows them; the
        // syringe is good for two uses.
        var syringe = cupboard.Collectable(Syringe, FirstAid.Syringe, uses: 2).Hidden();
        var spirit = cupboard.Collectable(Spirit, FirstAid.Spirit).Hidden();
        var swung = cupboard.Part(FirstAid.OpenDoor).Hidden();
        var door = cupboard.Part(FirstAid.Door);
        // The contents are shown first and the doors change places by 0.2 of the 0.6 clip, so the
        // cupboard is already filled when the door gives way. The open cupboard in the yard is
        // then shown to match.
        open.Click(door).Sounds(HouseSounds.DoorOpen)
            .Plays(0.6f, clip => clip.Show(syringe).Show(spirit).Vanish(door, until: 0.2f).Appear(swung, until: 0.2f)).Shows(openInRoom);
    }
}

/// <summary>The white cupboard by the door: for people, and tonight for a lock.</summary>
internal sealed class FirstAid() : SmallSet(QuayLight.Yard, centimetre: 15, above: 6, far: 130)
{
    /// <summary>
    /// Read by the initialisers below, so it has to stay above them.
    /// </summary>
    private static readonly FirstAid View = new();
    public static Painting Ground { get; } = View.Background("first-aid");
    public static Painting Syringe { get; } = View.Part("first-aid-syringe");
    public static Painting Spirit { get; } = View.Part("first-aid-spirit");
    public static Painting Door { get; } = View.Part("first-aid-door");
    public static Painting OpenDoor { get; } = View.Part("first-aid-door-open");

    protected override void Behind(Painter p) => p.Blocks(Whole, QuayMaterials.Brick, 230, 96, 13);

    protected override void Build(Set set)
    {
        set.Put(OfficeMachines.FirstAid.Body, 0, 24, 0);
        set.Apart("first-aid-syringe", QuayThings.Syringe, -20, 19.6f, 3, 0, 0, 74, 0.86f);
        set.Apart("first-aid-spirit", QuayThings.Spirit, 17, 21, 3, -8, scale: 0.92f);
        // Both doors use the body's own position, 0, 24, 0, so they fit it without any offset.
        set.Apart("first-aid-door", new(Weathered), 0, 24, 0);
        set.Apart("first-aid-door-open", OfficeMachines.FirstAid.Open, 0, 24, 0);
    }

    /// <summary>Years of salt: rust runs down from its hinges and its lock, and the paint has chipped.</summary>
    private static void Weathered(Clay c)
    {
        // Depth of the door's face. Rust is sunk 0.3 behind it and salt set 0.1 before it, so both
        // show as thin crusts.
        const float front = 10.6f;
        var (rust, salt) = (new Material(new(158, 94, 60), Grain.Stone, 1, 0.6f), new Material(new(232, 232, 228), Grain.Stone, 1, 0.8f));
        // The plain shut door comes first; hinges, stains, chips and salt are then laid on it.
        c.Put(OfficeMachines.FirstAid.Shut);
        foreach (var y in new[] { -41f, -8 })
            c.Rod(Material.Steel.Lit(-0.1f), 1.1f, 1.1f, 0, new(-24.6f, y - 3, front), new(-24.6f, y + 3, front));
        // Stains are applied once for every paint in the list, at the same eleven spots, so the
        // rust runs on across differently painted areas.
        foreach (var paint in OfficeMachines.FirstAidPaint)
            foreach (var (x, y, reach) in new[] { (-24f, -39f, 7f), (-23.4f, -34, 4), (-24, -6, 7), (-23, -2, 5), (20.4f, -21, 6), (20, -15, 4.4f), (20.4f, -10, 3), (-12, -47, 4), (23.6f, -45, 5), (6, -1, 6), (24, -3, 5) })
                c.Blush(paint, new(166, 90, 50, 190), new(x, y, front), reach);
        foreach (var (x, y, size) in new[] { (-12f, -45.8f, 0.8f), (-10.4f, -46.2f, 0.5f), (23.8f, -44, 0.8f), (4, -1.8f, 0.9f), (6, -1.6f, 0.5f), (23.8f, -4, 0.8f) })
            c.Ball(rust, new(x, y, front - 0.3f), new Vector3(size * 1.4f, size * 0.8f, 0.4f));
        for (var i = 0; i < 16; i++)
        {
            // A turn of 2.4 radians per grain, about 137.5 degrees, scatters the sixteen grains
            // without lining them up. The spiral around 20, -23.4 widens from 1.6 to 4 across and
            // from 1 to 2.5 up and down, while i % 3 varies the grain between 0.34, 0.48 and 0.62.
            var (sin, cos) = MathF.SinCos(i * 2.4f);
            c.Ball(salt, new(20 + sin * (1.6f + i * 0.16f), -23.4f + cos * (1 + i * 0.1f), front + 0.1f), 0.34f + i % 3 * 0.14f);
        }
    }
}
